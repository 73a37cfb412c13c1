/*
 * Flies charters against a scripted simulator and checks the live flight view from briefing to
 * debrief. A fresh app and career are set up before each test. The first test leaves starting and
 * filing to the app; the second turns both off and does each by hand, with links that drop, pause
 * or carry the wrong aircraft. Simulator frames drive the page, while money and contracts are read
 * through app.call. In the second test the steps depend on each other, each taking over the flight
 * and the simulator link as the previous one left them.
 */
import type { Page } from '@playwright/test';
import { formatCurrency } from '#renderer/format/numbers.ts';
import { scriptedFlight } from '#tools/fake-sim/scriptedFlight.ts';
import { acceptCharter } from './support/acceptCharter.ts';
import { expectAccessible } from './support/expectAccessible.ts';
import { expectFramed } from './support/expectFramed.ts';
import { openView } from './support/openView.ts';
import { REFUSAL, refuseRequests } from './support/refuseRequests.ts';
import { startCareer } from './support/startCareer.ts';
import { type App, expect, test } from './support/test.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const debrief = (page: Page) => page.getByRole('dialog', { name: 'Flight complete' });
/**
 * The pattern is anchored, so it finds an element whose whole text is one of the two words and
 * passes over sentences that contain them.
 */
const statusPill = (page: Page) => page.getByRole('main').getByText(/^(Briefing|In flight)$/);
const balance = (app: App) => app.call(async (api) => (await api.pilot.get())?.money ?? Number.NaN);

async function takeCharter(app: App) {
  const flight = await acceptCharter(app);
  await openView(app.page, 'live-flight');
  // Waits for the view to show the new flight, so that callers can act on it at once.
  await expect(statusPill(app.page)).toHaveText('Briefing');
  return flight;
}

test.beforeEach(async ({ app }) => {
  await app.launch();
  await startCareer(app);
});

test('a charter starts by itself, moves on the map, and ends in a debrief and pay', async ({
  app,
  page,
  simulator,
}) => {
  const flight = await takeCharter(app);
  // Worked out before the flight, while the payout is still outstanding: 10,000 held and 2,400 to
  // come are expected as 12,400 in the debrief and on the finance button.
  const paid = formatCurrency((await balance(app)) + flight.payout);
  // No simulator is connected yet, and the start button says so instead of offering a start.
  // Parking the aircraft further down turns it into an enabled one.
  await expect(button(page, 'Sim not connected')).toBeDisabled();

  await test.step('each end of the leg opens its own airport', async () => {
    const sheet = page.getByRole('dialog');
    await page.getByRole('button', { name: 'EHAM', exact: true }).click();
    await expect(sheet).toContainText(/^Departure.*Schiphol.*Netherlands.*Scheduled service/);
    // The text of neighbouring elements runs together without a space, hence the length directly
    // followed by the number of runways.
    await expect(sheet).toContainText(/Longest runway12,467 ft6 runways.*52\.3\d\d°N, 4\.76\d°E/);
    // Row 0 is the header, so nth(1) is the first runway.
    await expect(sheet.getByRole('row').nth(1)).toContainText('18R / 36L12,467 ft');
    // Accepts values from 110.000 to 139.999 with three decimals, such as 118.100.
    await expect(sheet.getByText(/^1[1-3]\d\.\d{3}$/).first()).toBeVisible();
    await expectAccessible(page);
    await page.keyboard.press('Escape');
    await page.getByRole('button', { name: flight.arrivalIcao, exact: true }).click();
    await expect(sheet).toContainText(`Arrival${flight.arrivalIcao}`);
    // The second sheet must have replaced the contents of the first, not just its heading.
    await expect(sheet).not.toContainText('18R / 36L12,467 ft');
    await sheet.getByRole('button', { name: 'Close' }).click();
  });

  await simulator.park();
  await expect(button(page, 'Start flight →')).toBeEnabled();

  await test.step('the untouched map keeps both airports in view when the window changes size', async () => {
    const map = page.getByRole('region', { name: 'Live flight map' });
    for (const size of [
      { width: 1024, height: 640 },
      { width: 1600, height: 1000 },
    ]) {
      await page.setViewportSize(size);
      // The first callback runs before the next paint and the second one a frame later, so the map
      // has had a frame to react to the new size before it is measured.
      await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))));
      await expectFramed(map, [flight.departureIcao, flight.arrivalIcao]);
    }
  });

  const aircraft = page.getByRole('img', { name: 'Your aircraft' });
  const atTheGate = await aircraft.boundingBox();
  // A handle stays with this very DOM node, whereas the locator would find a marker drawn in its
  // place. That is how the check during the flight tells moving from redrawing.
  const gateMarker = await aircraft.elementHandle();

  let watched = false;
  await simulator.flyHeldLeg({
    touchdownFpm: 182,
    async onFrame({ verticalSpeedFpm }) {
      // The checks run once, at the first frame that sinks at 100 fpm or more: −99 returns, −100
      // goes on. The flag is set before the first await, so no further frame can start them again.
      if (watched || verticalSpeedFpm > -100) return;
      watched = true;
      await expect(statusPill(page)).toHaveText('In flight');
      await expect(page.getByRole('region', { name: 'Telemetry' })).toContainText(/VS-[\d,]+fpm/);
      // Two digits in a row mean a progress of at least 10.
      await expect(page.getByRole('progressbar', { name: 'Route progress' })).toHaveAttribute('aria-valuenow', /\d\d/);
      // A path with a single point has just a move command. An L shows that a stretch has been
      // drawn.
      await expect(page.locator('path[stroke="var(--flown)"]').first()).toHaveAttribute('d', /L/);
      expect(await aircraft.boundingBox()).not.toEqual(atTheGate);
      expect(await gateMarker?.evaluate((element) => element.isConnected), 'moved, not drawn anew').toBe(true);
      await expect(button(page, 'End flight →')).toBeDisabled();
      await expect(page.getByText(/^Aircraft is \d+ NM from \w{4}\. Taxi to the gate at \w{4} first\.$/)).toBeVisible();
      await expect(button(page, 'Restart flight')).toBeHidden();

      await button(page, 'Follow aircraft').click();
      await expect(button(page, 'Following')).toBeVisible();
      await expectAccessible(page);
      // Forced, because hover otherwise waits for its target to hold still, and the marker may be
      // moving with the flight.
      await aircraft.hover({ force: true });
      await page.mouse.down();
      // Moving in three steps sends moves in between, so the map sees a drag and gives up
      // following.
      await page.mouse.move(900, 400, { steps: 3 });
      await page.mouse.up();
      await expect(button(page, 'Follow aircraft')).toBeVisible();
    },
  });
  // Without this, a flight that never sank fast enough would pass with none of the checks above
  // having run.
  expect(watched).toBe(true);

  // The rate is the touchdownFpm given to flyHeldLeg, written with a true minus sign and not a
  // hyphen.
  for (const text of ['Auto-filed', flight.callsign, '−182 fpm', `+${formatCurrency(flight.payout)}`, paid]) {
    await expect(debrief(page)).toContainText(text);
  }
  await expect(debrief(page)).toContainText(/Grade \S+ · \d+\/100/);
  await expectAccessible(page);
  // Escape must leave the debrief open, or the click on Close below would find nothing.
  await page.keyboard.press('Escape');
  await debrief(page).getByText('Close', { exact: true }).click();
  await expect(page.getByRole('heading', { name: 'No active flight' })).toBeVisible();
  await expect(button(page, 'Open finance')).toContainText(paid);
});

test('a leg is started, restarted, ended, released and cancelled by hand', async ({ app, page, simulator }) => {
  await app.call(async (api) => {
    // Both settings have to be off before the charter is taken. Otherwise the parked or landed
    // aircraft could start or close the leg ahead of the buttons.
    await api.settings.set('flight.auto_start', 'off');
    await api.settings.set('flight.auto_complete', 'off');
  });
  const { departureIcao, arrivalIcao, callsign } = await takeCharter(app);

  await test.step('the wrong aircraft is questioned', async () => {
    await simulator.park({ aircraftIcao: 'CONC', aircraftTitle: 'Concorde' });
    await button(page, 'Start flight →').click();
    await expect(page.getByRole('dialog', { name: 'That is not the aircraft on the plan' })).toContainText('CONC');
    await button(page, 'Start anyway').click();
    await expect(statusPill(page)).toHaveText('In flight');
    await expect(page.getByText('This flight left without a plan.')).toBeVisible();
  });

  await test.step('a lost link allows a restart', async () => {
    await simulator.close();
    await expect(page.getByText('Check that the bridge is still running')).toBeVisible();
    await expect(page.getByTitle(/\nLast update: \d+s ago$/)).toBeVisible();
    await expect(page.getByRole('img', { name: 'Your aircraft' })).toBeHidden();
    // While the link was up in the first test, this button was hidden. Restarting brings the leg
    // back to its briefing, where the next steps need it.
    await button(page, 'Restart flight').click();
    await expect(page.getByRole('dialog', { name: `Restart ${callsign} from ${departureIcao}?` })).toBeVisible();
    await button(page, 'Yes, restart the leg').click();
    await expect(statusPill(page)).toHaveText('Briefing');
  });

  const frames = [...scriptedFlight(await simulator.heldPlan())];
  // Picks the first frame that rolls at 5 knots or more, so single frames can be shown without
  // flying the leg. The check below also rules out undefined for the spread further down.
  const rolling = frames.find(({ groundSpeedKts }) => groundSpeedKts >= 5);
  if (!rolling) throw new Error('The scripted flight never moves.');

  const pill = page.getByTitle('Provider: bridge');
  await test.step('rolling without a start is warned of', async () => {
    const sim = await simulator.connect();
    // Nothing of the earlier link's last frame.
    await expect(pill).toHaveText('Connected');
    sim.show(rolling);
    await button(page, 'Start Flight now').click();
    await expect(statusPill(page)).toHaveText('In flight');
    await expect(page.getByText('Aircraft is moving')).toBeHidden();
  });

  await test.step('a paused simulator says so in place of the phase, and in the title bar', async () => {
    const sim = await simulator.connect();
    const telemetry = page.getByRole('region', { name: 'Telemetry' });
    sim.show({ ...rolling, paused: true });
    // Label and value run together, and the pattern is tied to the end: the last entry reads Sim
    // and Paused now, and Phase and Taxi out once the pause is over.
    await expect(telemetry).toContainText(/SimPaused$/);
    await expect(pill).toHaveText('Paused');
    sim.show(rolling);
    await expect(telemetry).toContainText(/PhaseTaxi out$/);
    // The pill rounds the speed, so 7.6 knots would read 8kt.
    await expect(pill).toHaveText(`${Math.round(rolling.groundSpeedKts)}kt · FL000`);
    // A single digit, so the last frame is less than ten seconds old.
    await expect(pill).toHaveAttribute('title', /\nLast update: \ds ago$/);
  });

  await test.step('the leg is closed at the gate', async () => {
    // The leg is flown to its end, but with automatic completion off it stays open until the
    // button is pressed.
    await simulator.flyHeldLeg();
    await button(page, 'End flight →').click();
    const closing = page.getByRole('dialog');
    await expect(closing.getByRole('listitem')).toContainText([`At ${arrivalIcao}`, '0 kt', '-150 fpm at the flare']);
    await button(page, 'Close the leg').click();
    await expect(debrief(page)).toContainText(callsign);
    await expect(debrief(page)).not.toContainText('Auto-filed');
  });

  await test.step('a flight that cannot be read or shown is not taken for none, and releasing it is free', async () => {
    const refused = await refuseRequests(page);
    await takeCharter(app);
    const before = await balance(app);
    async function reopenWithout(channel: string): Promise<void> {
      refused.add(channel);
      // The page has to load its data again to run into the refusal. Each refusal is cleared
      // before the next, so one channel fails at a time.
      await app.reload();
      await openView(page, 'live-flight');
    }
    await reopenWithout('active-flight:get');
    await expect(page.getByRole('main')).toContainText(REFUSAL);
    refused.clear();
    await reopenWithout('aircraft:list');
    await expect(page.getByText('Missing reference data')).toBeVisible();
    refused.clear();
    await button(page, 'Release flight · no penalty').click();
    await expect(page.getByRole('heading', { name: 'No active flight' })).toBeVisible();
    expect(await balance(app)).toBe(before);
  });

  await test.step('cancelling costs what the button says', async () => {
    // Or the start could meet a frame of the last flight's aircraft.
    await simulator.close();
    // Half the payout, rounded to whole dollars: 2,401 gives 1,200.5 and so 1,201. The button has
    // to name this sum and the balance has to drop by it.
    const penalty = Math.round((await takeCharter(app)).payout / 2);
    const before = await balance(app);
    await simulator.park();
    await button(page, 'Start flight →').click();
    await button(page, `Cancel flight · −${formatCurrency(penalty)} / −3 rep`).click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel flight' }).click();
    await expect(page.getByRole('heading', { name: 'No active flight' })).toBeVisible();
    // The balance is read once, after the empty view has shown that the cancellation went through.
    expect(await balance(app)).toBe(before - penalty);
  });
});
