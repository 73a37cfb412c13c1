/*
 * Times launches up to the drawn dashboard for a short career, a long one and an empty page, which
 * shows what the browser costs by itself. Program launches are counted from before the program is
 * created, so its own startup is included. Medians over the rounds give the two ratios.
 */
import { createServer } from 'node:http';
import { LOOPBACK, listenOnLoopback } from '#tools/fake-sim/wire/loopback.ts';
import type { Careers } from '../careers/prepareCareers.ts';
import { BenchBrowser } from '../rig/BenchBrowser.ts';
import { BuiltProgram } from '../rig/BuiltProgram.ts';
import { median } from '../statistics.ts';

/**
 * An odd number, so that there is a middle launch.
 */
const ROUNDS = 7;
const EMPTY_PAGE = '<!doctype html><div data-view="dashboard"></div>';

/** The three launches take turns, so that all meet the same load. */
export async function measureStart({ young, long }: Careers): Promise<{ startRatio: number; startGrowth: number }> {
  const server = createServer((_, response) =>
    response.writeHead(200, { 'Content-Type': 'text/html' }).end(EMPTY_PAGE),
  );
  // Port 0 lets the system choose a free one.
  const { port, close } = await listenOnLoopback(server, 0);
  const [youngMs, longMs, emptyMs]: [number[], number[], number[]] = [[], [], []];
  for (let round = 0; round < ROUNDS; round++) {
    youngMs.push(await launchProgram(young));
    longMs.push(await launchProgram(long));
    // No program is started here, so the clock starts right before the browser does.
    emptyMs.push(await launchBrowser(young, `http://${LOOPBACK}:${port}`, Date.now()));
  }
  await close();
  const list = (times: number[]) => `${times.map(Math.round).join(', ')} ms`;
  console.log(`Launch: ${list(youngMs)}; with 5,000 flights: ${list(longMs)}; an empty page: ${list(emptyMs)}`);
  return { startRatio: median(youngMs) / median(emptyMs), startGrowth: median(longMs) / median(youngMs) };
}

async function launchProgram(userDataDir: string): Promise<number> {
  const startedAt = Date.now();
  await using program = new BuiltProgram(userDataDir, { window: true });
  // Without this await the program would be shut down as soon as the browser launch had begun,
  // before the dashboard was drawn.
  return await launchBrowser(userDataDir, await program.launchAddress, startedAt);
}

async function launchBrowser(userDataDir: string, address: string, startedAt: number): Promise<number> {
  await using browser = await BenchBrowser.open(userDataDir, address);
  return (await browser.whenDrawn('dashboard')).at - startedAt;
}
