/*
 * Checks that each settings panel takes effect at once and is still in force after a restart, and
 * that resetting the career spares the settings. The first test changes values panel by panel,
 * restarts and reads them back, so its later steps depend on what the earlier ones chose. The
 * second holds back a mandatory update during a flight, then compares the finance page with sums
 * worked out from the ledger. Panels are opened through openPanel, and text fields are left
 * through fillAndLeave because leaving a field is what saves it.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { Locator, Page } from '@playwright/test';
import { sampleSnapshot } from '#main/sim/testing/sampleSnapshot.ts';
import { acceptCharter } from './support/acceptCharter.ts';
import { expectAccessible } from './support/expectAccessible.ts';
import { openView } from './support/openView.ts';
import { REFUSAL, refuseRequests } from './support/refuseRequests.ts';
import { startCareer } from './support/startCareer.ts';
import { expect, test } from './support/test.ts';

const button = (scope: Page | Locator, name: string | RegExp) => scope.getByRole('button', { name, exact: true });
/**
 * Matches only while the button reports itself as pressed, so one locator checks both that the
 * choice exists and that it is the current one.
 */
const chosen = (page: Page, name: string) => page.getByRole('button', { name, exact: true, pressed: true });

async function openPanel(page: Page, name: string): Promise<void> {
  await openView(page, 'settings');
  // Limited to the settings navigation, since a panel's name could also label a button elsewhere
  // on the page.
  await button(page.getByRole('navigation', { name: 'Settings' }), name).click();
  await expect(page.getByRole('heading', { level: 1, name })).toBeVisible();
}

/**
 * Typing alone stores nothing. The blur triggers the check and the save, as the port field further
 * down shows.
 */
async function fillAndLeave(field: Locator, text: string): Promise<void> {
  await field.fill(text);
  await field.blur();
}

test('settings apply at once and outlive a restart, and a reset leaves them alone', async ({ app, page, startSim }) => {
  await app.launch();
  await startCareer(app);
  const skyhawk = page.getByRole('checkbox', { name: /C172/ });

  await test.step('units and theme', async () => {
    await openPanel(page, 'Units & display');
    for (const choice of ['km', 'EUR', 'Dark']) await button(page, choice).click();
    await expect(page.getByText('463 km')).toBeVisible();
    await expect(button(page, 'Open finance')).toContainText('€');
    await expect(page.locator('html')).toHaveClass(/dark/);
  });

  await test.step('profile', async () => {
    await openPanel(page, 'Pilot profile');
    // A lone blank counts as no name at all, while a single letter gets a message of its own.
    await fillAndLeave(page.getByLabel('Name', { exact: true }), ' ');
    await expect(page.getByText('A pilot needs a name.')).toBeVisible();
    await fillAndLeave(page.getByLabel('Name', { exact: true }), 'I');
    await expect(page.getByText('A name needs at least 2 letters.')).toBeVisible();
    await page.getByLabel('Name', { exact: true }).fill('Ines Carvalho');
    // The name was filled in but not left; this click takes the focus away and so commits it.
    await button(page, 'Avatar 03').click();
    await page.getByLabel('Nationality').selectOption('PT');
    await page.getByRole('searchbox').fill('lis');
    // The first match for "lis" is Lisbon's airport, read back after the restart as LPPT.
    await page.getByRole('list', { name: 'Airports' }).getByRole('button').first().click();
    await expect(button(page, 'Open pilot profile')).toContainText('Ines Carvalho');
  });

  await test.step('alerts that depend on a switch follow it', async () => {
    await openPanel(page, 'Alerts');
    // Switched while desktop notifications are still on, because turning those off disables
    // switches that depend on them.
    await page.getByRole('switch', { name: 'New mail' }).click();
    await page.getByRole('switch', { name: 'Desktop notifications' }).click();
    await expect(page.getByRole('switch', { name: 'Operations Center messages' })).toBeDisabled();
    await button(page, '8s').click();
    const keep = page.getByRole('switch', { name: 'Keep notifications until dismissed' });
    await keep.click();
    // The duration stays pressed while it cannot be used, so switching back restores the old
    // choice and 8 is what gets stored.
    await expect(chosen(page, '8s')).toBeDisabled();
    await keep.click();
    await expect(chosen(page, '8s')).toBeEnabled();
    expect(await app.call((api) => api.settings.getAll())).toMatchObject({
      'notifications.native': 'off',
      'notifications.native_mail': 'off',
      'notifications.toast_duration': '8',
    });
  });

  // Evaluated at each use, so it keeps following the first status line of whichever panel is open.
  const link = page.getByRole('main').getByRole('status').first();
  await test.step('a Bridge is reached by its address or from the list, and again with either Reconnect', async () => {
    const [typed, announced] = [await startSim('bridge'), await startSim('bridge')];
    const address = `${typed.config.host}:${typed.config.port}`;
    await openPanel(page, 'Simulator');
    await button(page, 'Bridge').click();
    await expect(page.getByText('No bridges discovered yet')).toBeVisible();
    await button(page, /Advanced network setup/).click();
    // The address may be pasted with its scheme and a closing slash. The failure message below
    // shows it reduced to host and port.
    await fillAndLeave(page.getByLabel('Bridge address'), `ws://${address}/`);
    await expect(link).toContainText('Connected to MSFS via bridge');
    await typed.close();
    await expect(link).toContainText(`Could not reach bridge at ${address}.`);
    // An address where no Bridge answers. Its error names this address, which proves that
    // Reconnect used the new text and not the old value.
    await page.getByLabel('Bridge address').fill('127.0.0.1:1');
    await button(page, 'Reconnect').click();
    await expect(link).toContainText('Could not reach bridge at 127.0.0.1:1.');

    app.internet.announceBridge('Sim PC', announced.config);
    await button(page, 'Rescan network').click();
    await button(page, /^Sim PC/).click();
    // Picking a Bridge from the list overwrites the typed address, so list and field cannot
    // disagree.
    await expect(page.getByLabel('Bridge address')).toHaveValue(`${announced.config.host}:${announced.config.port}`);
    await expect(link).toContainText('Connected to MSFS via bridge');

    // Both buttons do the same job from different places. The names are matched exactly, or
    // "Reconnect" would find the longer one as well.
    for (const name of ['Reconnect', 'Reconnect to the simulator']) {
      // A link that is merely lost would come back by itself.
      await app.call((api) => api.sim.stop());
      await expect(link).toContainText('Not connected');
      await button(page, name).click();
      await expect(link).toContainText('Connected to MSFS via bridge');
    }
    await button(page, 'SimConnect').click();
    await expect(link).toContainText('local');
  });

  await test.step('another simulator, with a hangar of its own', async () => {
    await openPanel(page, 'Simulator');
    await button(page, 'X-Plane 12').click();
    await expect(chosen(page, 'This computer')).toBeVisible();
    // Polled, because the click returns before the main process has necessarily changed simulator.
    await expect.poll(() => app.call((api) => api.sim.getState())).toMatchObject({ simulator: 'xplane' });
    await button(page, /Advanced setup/).click();
    await fillAndLeave(page.getByLabel('Web API port'), '80a');
    await expect(page.getByText('A port is a number')).toBeVisible();
    const xplane = await startSim('xplane');
    xplane.show(sampleSnapshot());
    await page.getByLabel('Web API port').fill(String(xplane.config.port));
    await page.getByLabel('Web API port').press('Enter');
    // Neither the rejected "80a" nor Enter has changed the stored port, which is still 8086. The
    // save comes with the blur that follows.
    expect(await app.call((api) => api.settings.getAll())).toMatchObject({ 'sim.xplane_port': '8086' });
    await page.getByLabel('Web API port').blur();
    await expect(link).toContainText('Connected to X-Plane via local');
    await page.getByRole('switch', { name: 'Taxi speed' }).click();

    await openPanel(page, 'Hangar');
    await expect(page.getByRole('heading', { name: 'Installed in X-Plane' })).toBeVisible();
    await button(page, 'Clear').click();
    await skyhawk.check();
    // Exactly one type is left: Clear emptied the list for this simulator and the tick added the
    // C172. Polling allows for the save that follows the tick.
    await expect.poll(() => app.call((api) => api.hangar.get())).toEqual(['C172']);
  });

  await test.step('after a restart', async () => {
    // Everything below was set before this point and is not touched again, so it can only come
    // from what was stored. The simulated X-Plane is still running for the link to find.
    await app.restart();
    await expect(page.locator('html')).toHaveClass(/dark/);
    expect(await app.call((api) => api.pilot.get())).toMatchObject({
      name: 'Ines Carvalho',
      avatarId: '03',
      nationality: 'PT',
      homeBaseIcao: 'LPPT',
    });
    await openPanel(page, 'Units & display');
    await expect(chosen(page, 'km')).toBeVisible();
    await openPanel(page, 'Simulator');
    await expect(chosen(page, 'X-Plane 12')).toBeVisible();
    await expect(link).toContainText('Connected to X-Plane via local');
    await expect(page.getByRole('switch', { name: 'Taxi speed' })).not.toBeChecked();
    await openPanel(page, 'Hangar');
    await expect(skyhawk).toBeChecked();
  });

  await test.step('what ships with the program', async () => {
    await openPanel(page, 'Account');
    await expect(page.getByText('This copy does not update itself')).toBeVisible();
    await button(page, "What's new").click();
    await expect(page.getByRole('dialog').getByText('Installed', { exact: true })).toBeVisible();
    await page.keyboard.press('Escape');
    await openPanel(page, 'About');
    await button(page, /Open-source notices/).click();
    await button(page, /^react-dom/).click();
    await expect(page.getByText('Permission is hereby granted')).toBeVisible();
    await page.keyboard.press('Escape');
  });

  await test.step('backup and reset', async () => {
    await openPanel(page, 'Danger zone');
    await button(page, 'Back up career').click();
    await page.getByRole('textbox', { name: 'Folder' }).fill(app.userDataDir);
    await page.getByLabel('File name').fill('kept');
    // Looked up inside the dialog, so that a Save button on the page behind it cannot be meant.
    await button(page.getByRole('dialog'), 'Save').click();
    await expect(page.getByRole('status').filter({ hasText: 'Career saved' })).toContainText(
      join(app.userDataDir, 'kept'),
    );

    // The confirmation is case-sensitive: "reset" leaves the button disabled and "RESET" enables
    // it.
    await page.getByLabel('Type RESET').fill('reset');
    await expect(button(page, 'Reset career')).toBeDisabled();
    await page.getByLabel('Type RESET').fill('RESET');
    await button(page, 'Reset career').click();
    // The reset names a file in its dialog, and that file must already exist on disk before a new
    // pilot is set up.
    expect(existsSync(await page.getByRole('dialog').getByRole('code').innerText())).toBe(true);
    await Promise.all([page.waitForEvent('load'), button(page, 'Set up a new pilot').click()]);
    await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
    await expect(button(page, 'Open pilot profile')).toBeHidden();
    // The dark theme chosen in the first step is still on: the pilot is gone, the settings are
    // not.
    await expect(page.locator('html')).toHaveClass(/dark/);
  });
});

test('a mandatory update waits for the landing, and the finance page agrees with the ledger', async ({
  app,
  page,
  simulator,
}) => {
  await app.launch({ development: true, env: { VL_FORCE_UPDATE: 'downloaded' } });
  await startCareer(app);
  await acceptCharter(app);
  const block = page.getByRole('alertdialog', { name: 'This update cannot wait' });
  const reminder = page.getByRole('region', { name: 'Update reminder' });
  await expect(block).toContainText('can damage a saved career');
  await expect(button(block, 'Restart and update')).toBeEnabled();

  // Records that the checks inside the callback have run. Without it, a flight that never
  // descended would pass unnoticed.
  let watched = false;
  await simulator.flyHeldLeg({
    async onFrame({ verticalSpeedFpm }) {
      // Goes on at the first frame with a descent of 100 feet per minute or more: -99 returns,
      // -100 continues.
      if (watched || verticalSpeedFpm > -100) return;
      // Set before the first await, so that a frame arriving during the checks does not start them
      // a second time.
      watched = true;
      await expect(reminder).toContainText('after landing');
      await openPanel(page, 'Account');
      await expect(button(page, 'Restart and update')).toBeDisabled();
    },
  });
  expect(watched).toBe(true);
  const result = page.getByRole('dialog', { name: 'Flight complete' });
  await button(result, 'Close').last().click();
  // It has opened together with the block, above it.
  await button(page.getByRole('dialog', { name: 'Level up' }), 'Continue your career').press('Enter');
  // With the level-up dialog closed, the focus has to pass to the update block and not to the page
  // behind it.
  await expect(block).toBeFocused();
  await button(block, 'Play anyway').click();
  const refused = await refuseRequests(page);
  await app.reload();
  // Playing on holds only until the page loads again; after the reload the block must be answered
  // once more. Once it is, and with no flight in progress, the reminder offers the update.
  await button(block, 'Play anyway').click();
  await expect(button(reminder, 'Restart and update')).toBeEnabled();

  // The set is consulted while the page runs: a name added here makes the next request of that
  // kind fail, and clear() lets them all through again.
  refused.add('updates:get');
  await openPanel(page, 'Account');
  await expect(page.getByRole('main').getByRole('alert')).toHaveText(REFUSAL);

  refused.add('transactions:summary');
  await button(page, 'Open finance').click();
  await expect(page.getByRole('main').getByRole('alert')).toContainText(REFUSAL);
  // Has to come before Try again, or the retry would be refused too.
  refused.clear();
  await button(page, 'Try again').click();
  const rows = page.getByRole('table', { name: 'Ledger' }).locator('tbody tr');
  await expect(rows.filter({ hasText: 'Flight payout' })).toHaveCount(1);
  // The ledger shows this entry without a reload, and in the first row, so the newest comes first.
  await app.call((api) => api.pilot.adjustMoney(-1234));
  await expect(rows.first()).toContainText('-$1,234');

  // Read after the last adjustment, so that it holds the same entries as the table on screen.
  const ledger = await app.call((api) => api.transactions.list({}));
  // Sums the signed amounts and drops the sign, since the page adds its own where it wants one:
  // 5000 and -1234 give "$3,766", and -1234 alone gives "$1,234".
  const total = (entries: typeof ledger) =>
    `$${Math.abs(entries.reduce((sum, { amount }) => sum + amount, 0)).toLocaleString('en-US')}`;
  const income = total(ledger.filter(({ amount }) => amount > 0));
  const expenses = total(ledger.filter(({ amount }) => amount < 0));
  // Narrower than income: only flight payouts and bonuses count as earnings, while income takes
  // every positive amount.
  const earnings = total(ledger.filter(({ category }) => category === 'flight_payout' || category === 'bonus'));
  await expect(rows).toHaveCount(ledger.length);
  // The last cell of the newest row carries the running balance, which must equal the sum of the
  // whole ledger.
  await expect(rows.first().getByRole('cell').last()).toContainText(total(ledger));
  await expect(page.getByRole('region', { name: 'Career totals' })).toContainText(`Earnings+${earnings}`);
  // All entries were made during this test, so the figure for 30 days covers the entire ledger.
  await expect(page.getByRole('region', { name: 'Income' })).toContainText(`30 days${income}`);
  await expect(page.getByRole('region', { name: 'Expenses' })).toContainText(`30 days${expenses}`);
  await expect(page.getByRole('button', { name: `${income} in, ${expenses} out` })).toBeVisible();

  await page.getByLabel('Category').selectOption('Manual adjustment');
  // The -1234 from above is the only manual adjustment, so filtering by that category leaves one
  // row.
  await expect(rows).toHaveCount(1);
  await expectAccessible(page);
});
