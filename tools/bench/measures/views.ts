/*
 * Measures how long views take from click to drawn while the program follows a simulated cruise,
 * and then how busy the page is as the flight goes on. One fake simulator runs throughout. Each
 * round starts the program and a browser afresh for either career, connects the program to that
 * simulator and walks through the views. The times are collected per view and career, and their
 * medians become the figures.
 */
import { setTimeout as delay } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import type { ViewId } from '#shared/navigation.ts';
import { FakeSim } from '#tools/fake-sim/FakeSim.ts';
import { scriptedFlight } from '#tools/fake-sim/scriptedFlight.ts';
import type { Careers } from '../careers/prepareCareers.ts';
import type { Figures } from '../figures.ts';
import { BenchBrowser } from '../rig/BenchBrowser.ts';
import { BuiltProgram } from '../rig/BuiltProgram.ts';
import { FRAME_MS } from '../rig/ClockedProgram.ts';
import { median } from '../statistics.ts';

const ROUNDS = 3;
/** How long the player looks at the dashboard after a launch, and at each view before the next click. */
const FIRST_LOOK_MS = 2000;
const GLANCE_MS = 700;
const CRUISE_SAMPLE_MS = 15_000;

/** The views in the order of their visits, each with the place in the sidebar that opens it. */
const PLACES: Record<ViewId, 'sidebar' | 'world list' | 'pilot'> = {
  logbook: 'sidebar',
  inbox: 'sidebar',
  news: 'sidebar',
  flights: 'sidebar',
  charter: 'sidebar',
  'operations-center': 'sidebar',
  contracts: 'sidebar',
  training: 'sidebar',
  fleet: 'sidebar',
  finance: 'sidebar',
  career: 'pilot',
  airports: 'world list',
  airlines: 'world list',
  aircraft: 'world list',
  careers: 'sidebar',
  help: 'sidebar',
  settings: 'sidebar',
  dashboard: 'sidebar',
  'live-flight': 'sidebar',
};
/**
 * Keys come out in the order they are written above, so that table sets the order of the visits.
 * The live page has to stay last, because the load is sampled on the page that the last visit
 * leaves open.
 */
const VIEWS = Object.keys(PLACES) as ViewId[];

type ViewFigures = Pick<Figures, 'slowestViewMs' | 'viewGrowth' | 'livePageCpuPercent'>;

/**
 * Visits every view for the first time since a launch, in the middle of the haul, and then stays on the live page.
 * The two careers take turns, so that both meet the same load.
 */
export async function measureViews(careers: Careers): Promise<ViewFigures> {
  await using sim = await startCruise(careers);
  const visits = VIEWS.map((view) => ({ view, youngCruising: [] as number[], cruising: [] as number[] }));
  let livePageCpuPercent = 0;
  for (let round = 1; round <= ROUNDS; round++) {
    for (const career of ['youngCruising', 'cruising'] as const) {
      // Declared inside the loop, so the browser and then the program are closed before the next
      // career is launched.
      await using program = new BuiltProgram(careers[career]);
      await using browser = await BenchBrowser.open(careers[career], await program.launchAddress);
      await browser.whenDrawn('dashboard');
      await browser.page.evaluate(`api.sim.applyConfig(${JSON.stringify(sim.config)})`);
      await delay(FIRST_LOOK_MS);
      for (const timesMs of visits) timesMs[career].push(await visit(browser, timesMs.view));
      if (round === ROUNDS && career === 'cruising') livePageCpuPercent = await scriptAndLayoutPercent(browser.page);
    }
  }
  const listed = (timesMs: number[]) => timesMs.map(Math.round).join(', ');
  for (const { view, youngCruising, cruising } of visits) {
    console.log(`${view.padEnd(18)} ${listed(youngCruising)} ms with 10 flights; ${listed(cruising)} ms with 5,000`);
  }
  // The slowest view is found for each career separately, so the growth may compare two different
  // views. Medians of 150 and 120 ms give 1.25.
  const slowestViewMs = Math.max(...visits.map(({ cruising }) => median(cruising)));
  const slowestYoungMs = Math.max(...visits.map(({ youngCruising }) => median(youngCruising)));
  return { slowestViewMs, viewGrowth: slowestViewMs / slowestYoungMs, livePageCpuPercent };
}

/** Takes the haul up where the cruising careers left it, in real time. */
async function startCruise({ haul, haulStartsAt }: Careers) {
  const sim = await FakeSim.start('bridge');
  // The haul began seven hours before the careers were prepared. At ten frames a second that alone
  // is 252,000 frames to pass over, and the time spent since then comes on top.
  const skipped = Math.floor((Date.now() - haulStartsAt) / FRAME_MS);
  const frames = scriptedFlight(haul, { frameIntervalMs: FRAME_MS }).drop(skipped);
  const showNext = () => {
    const { value: frame } = frames.next();
    if (frame) sim.show(frame);
  };
  // Shown at once, so that the simulator has a frame before the first tick of the timer.
  showNext();
  const pace = setInterval(showNext, FRAME_MS);
  return {
    config: sim.config,
    // The timer stops first, so that no frame is shown on a simulator that is closing.
    [Symbol.asyncDispose]() {
      clearInterval(pace);
      return sim.close();
    },
  };
}

async function visit(browser: BenchBrowser, view: ViewId): Promise<number> {
  const { page } = browser;
  // These entries are reached through the world list, which has to be opened first.
  if (PLACES[view] === 'world list') await page.click('[data-tour="nav-world"]');
  await delay(GLANCE_MS);
  const entry = PLACES[view] === 'pilot' ? '[aria-label="Open pilot profile"]' : `[data-tour="nav-${view}"]`;
  // The wait is set up before the click, so that a view drawn at once is not missed.
  const [{ sinceClickMs }] = await Promise.all([browser.whenDrawn(view), page.click(entry)]);
  return sinceClickMs;
}

async function scriptAndLayoutPercent(page: Page): Promise<number> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Performance.enable');
  const busyMs = async () => {
    const { metrics } = await devTools.send('Performance.getMetrics');
    // These counters are running totals in seconds, hence the factor of 1000 here and the
    // difference of two readings below.
    const work = metrics.filter(({ name }) => /^(Script|RecalcStyle|Layout)Duration$/.test(name));
    return work.reduce((ms, { value }) => ms + value * 1000, 0);
  };
  // Lets the live page settle, so that drawing it is not counted as part of its steady load.
  await delay(GLANCE_MS);
  const before = await busyMs();
  await delay(CRUISE_SAMPLE_MS);
  // 300 ms of work within the 15,000 ms sample is 2 percent.
  return (((await busyMs()) - before) / CRUISE_SAMPLE_MS) * 100;
}
