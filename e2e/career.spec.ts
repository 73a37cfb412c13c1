/*
 * Plays one career from the first launch to a CSV export in a single test, mostly by clicking as a
 * player would. The helpers carry the player through the terms, the pilot wizard and the first
 * charter; a simulator then flies the job. Since the job is random, it is read once through the
 * API, and later expectations about route, pay and callsign are built from that reading. The steps
 * depend on each other and on their order, because each continues on the screen and the stored
 * data of the one before.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { formatCurrency } from '#renderer/format/numbers.ts';
import { drawAsOn } from './support/drawAsOn.ts';
import { openView } from './support/openView.ts';
import { expect, test } from './support/test.ts';

const BASE = 'EHAM';
/** True of a job that is taken at short notice and flown without a plan. */
const FAIR_WARNINGS = ['No flight plan on file', 'No link to the simulator', 'Charter window closing'];

/**
 * Exact names matter, as a plain string would match any part of a label: "Accept" would also find
 * "Accept flight →". A regular expression is not affected by `exact`.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const wallet = (page: Page) => page.getByRole('button', { name: 'Open finance' });

async function acceptTerms(page: Page): Promise<void> {
  await button(page, 'Get started').click();
  await page.getByRole('checkbox').check();
  // The wait for `load` is set up together with the click, because a page that loads quickly could
  // finish before a later wait began.
  await Promise.all([page.waitForEvent('load'), button(page, 'Agree and continue').click()]);
}

async function makePilot(page: Page): Promise<void> {
  // Waiting for the next heading keeps the following input from landing on the page being left,
  // which has a Continue button as well.
  async function continueTo(title: string) {
    await button(page, 'Continue').click();
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
  }
  await continueTo('Who are you?');
  await drawAsOn(page, 'win32');
  await page.getByLabel('Full name').fill('Maren de Wit');
  await continueTo('Which sim do you fly?');
  await continueTo("What's in your hangar?");
  await continueTo('How will you start?');
  await button(page, /Flight school graduate/).click();
  await continueTo('Where will you be based?');
  await page.getByRole('searchbox').fill(BASE);
  await page.getByText(BASE, { exact: true }).click();
  await continueTo('Ready to go?');
  await button(page, 'Begin career').click();
  await button(page, "I'll explore myself").click();
}

/** The board is random, but a new pilot's always has jobs from the base, and those cost nothing to reach. */
async function acceptLocalCharter(page: Page): Promise<void> {
  await openView(page, 'charter');
  await button(page, `From ${BASE}`).click();
  await button(page, 'Accept flight →').click();
  // Checked before confirming, so that a job needing travel is never accepted here.
  await expect(page.getByRole('dialog')).toContainText("You're already at the departure airport.");
  await button(page, 'Accept').click();
}

/** The titles of the toasts by which Operations asks for action from now on, however briefly they are drawn. */
async function collectCallsForAction(page: Page): Promise<() => Promise<string[]>> {
  // The array lives in the page and the listener keeps adding to it; the test holds only a handle.
  // `jsonValue` copies what has gathered by the time it is called, so it has to be read before a
  // reload or restart discards the page.
  const titles = await page.evaluateHandle(() => {
    const raised: string[] = [];
    window.api.occ.onMessage((messages) => {
      for (const { severity, title } of messages) if (severity === 'actionRequired') raised.push(title);
    });
    return raised;
  });
  return () => titles.jsonValue();
}

test('from the first launch to an exported logbook', async ({ app, page, simulator }) => {
  const status = page.getByRole('main').getByText(/^(Briefing|In flight)$/);
  const aircraft = page.getByRole('img', { name: 'Your aircraft' });

  await test.step('a new player makes a pilot and takes a job', async () => {
    await app.launch();
    await acceptTerms(page);
    await makePilot(page);
    await acceptLocalCharter(page);
    await expect(status).toHaveText('Briefing');
  });

  // Read only to know what the screens must show of whichever job that was.
  const [job, pilot] = await app.call((api) => Promise.all([api.activeFlight.get(), api.pilot.get()]));
  if (!job || !pilot) throw new Error('No flight is held.');
  const route = `${BASE} → ${job.arrivalIcao}`;
  const balanceAfter = formatCurrency(pilot.money + job.payout);

  await test.step('the flight starts by itself and moves on the map', async () => {
    await expect(wallet(page)).toContainText(formatCurrency(pilot.money));
    const callsForAction = await collectCallsForAction(page);
    await simulator.park();
    // Measured once the aircraft is parked, as the position that the later one must differ from.
    const atTheGate = await aircraft.boundingBox();
    let watched = false;
    await simulator.flyHeldLeg({
      touchdownFpm: 142,
      async onFrame({ verticalSpeedFpm }) {
        // Skips frames until the aircraft sinks at 100 fpm or more: -90 is passed over, -500 is
        // not. The flag is set before the first await, so the checks run once even if another
        // frame arrives meanwhile.
        if (watched || verticalSpeedFpm > -100) return;
        watched = true;
        await expect(status).toHaveText('In flight');
        await expect.poll(() => aircraft.boundingBox()).not.toEqual(atTheGate);
      },
    });
    // Without this, a flight that never reached the descent would pass with its checks unrun.
    expect(watched).toBe(true);
    expect((await callsForAction()).filter((title) => !FAIR_WARNINGS.includes(title))).toEqual([]);
  });

  await test.step('the debrief shows the landing, and the pay reaches the balance', async () => {
    const debrief = page.getByRole('dialog', { name: 'Flight complete' });
    // The touchdown rate is given as 142 and shown as negative. The debrief uses a true minus
    // sign, whereas the logbook and the CSV use a hyphen, so the two spellings are not
    // interchangeable.
    for (const text of [job.callsign, '−142 fpm', `+${formatCurrency(job.payout)}`]) {
      await expect(debrief).toContainText(text);
    }
    await debrief.getByText('Close', { exact: true }).click();
    await expect(wallet(page)).toContainText(balanceAfter);
  });

  const report = page.getByRole('dialog', { name: 'Flight report' });
  await test.step('after a restart the logbook holds the flight', async () => {
    await app.restart();
    await expect(wallet(page)).toContainText(balanceAfter);
    await openView(page, 'logbook');
    await page.getByRole('row').filter({ hasText: route }).click();
    for (const text of [`${job.callsign} ${route}`, formatCurrency(job.payout), '-142 fpm', 'Top of climb']) {
      await expect(report).toContainText(text);
    }
  });

  await test.step('the track replays from the departure to the arrival', async () => {
    const atDeparture = await aircraft.boundingBox();
    await expect(button(page, 'Restart')).toBeDisabled();
    await button(page, 'Play').click();
    // The back-reference demands the same time on both sides: "12:34 / 12:34" matches, "00:10 /
    // 12:34" does not. The step thus waits until the replay has reached its end.
    await expect(report.getByRole('slider')).toHaveAttribute('aria-valuetext', /^(\S+) \/ \1$/);
    await expect(button(page, 'Play')).toBeVisible();
    await expect.poll(() => aircraft.boundingBox()).not.toEqual(atDeparture);
    await button(page, 'Restart').click();
    await expect(report).toContainText('00:00 /');
    await page.keyboard.press('Escape');
  });

  await test.step('the logbook is exported where the player chooses', async () => {
    await button(page, 'Export').click();
    await page.getByRole('menuitem', { name: /^CSV/ }).click();
    const chooser = page.getByRole('dialog', { name: 'Export logbook' });
    await chooser.getByRole('textbox', { name: 'Folder' }).fill(app.userDataDir);
    await chooser.getByLabel('File name').fill('flights.csv');
    await button(page, 'Save').click();

    const file = join(app.userDataDir, 'flights.csv');
    await expect(page.getByText('Saved to')).toContainText(file);
    // Trimming removes a final line break that would otherwise count as an extra empty row, and
    // the destructuring drops the header line.
    const [, ...flights] = readFileSync(file, 'utf8').trim().split('\n');
    expect(flights).toHaveLength(1);
    // `arrayContaining` ignores column order and further columns, but each value must fill a whole
    // field.
    expect(flights[0]?.split(',')).toEqual(expect.arrayContaining([job.callsign, BASE, job.arrivalIcao, '-142']));
  });
});
