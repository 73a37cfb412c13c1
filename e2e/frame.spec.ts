/*
 * Exercises what surrounds the views: the sidebar, the command palette, the toasts, the dialogs
 * and the screens shown after a failure. Before each test the app is launched and a career
 * started, so the tests do not depend on each other. Within a test the order matters, above all
 * for the toasts, where later steps count on those that earlier ones left. Changes are made
 * through the api with `app.call`, while the results are read from the page.
 */
import { AxeBuilder } from '@axe-core/playwright';
import type { Locator, Page } from '@playwright/test';
import type { ViewId } from '#shared/navigation.ts';
import { acceptCharter } from './support/acceptCharter.ts';
import { crashPage } from './support/crashPage.ts';
import { expectInSight } from './support/expectInSight.ts';
import { openView } from './support/openView.ts';
import { REFUSAL, refuseRequests } from './support/refuseRequests.ts';
import { startCareer } from './support/startCareer.ts';
import { expect, test } from './support/test.ts';

/**
 * Confined to the sidebar and matched exactly, so that a button of the same name in a view, or a
 * longer one such as "Charter board", is not taken instead.
 */
const sidebarButton = (page: Page, name: string | RegExp) =>
  page.getByRole('complementary', { name: 'Sidebar' }).getByRole('button', { name, exact: true });
const palette = (page: Page) => page.getByRole('dialog', { name: 'Command palette' });
const toasts = (page: Page) => page.getByRole('region', { name: 'Notifications' }).getByRole('listitem');
/**
 * Returns the pending assertion, so callers must await it. The locator has to match a single
 * element, which means that two views drawn at once would fail as well.
 */
const expectView = (page: Page, view: ViewId) => expect(page.locator('[data-view]')).toHaveAttribute('data-view', view);

test.beforeEach(async ({ app }) => {
  await app.launch({ development: true });
  await startCareer(app);
});

test('the sidebar opens views by mouse and keyboard and remembers its folded sections', async ({ app, page }) => {
  await sidebarButton(page, 'Charter').click();
  await expectView(page, 'charter');
  await expect(sidebarButton(page, 'Charter')).toHaveAttribute('aria-current', 'page');
  await sidebarButton(page, 'Open pilot profile').press('Enter');
  await expectView(page, 'career');

  // This click folds the World section. Two changes of view follow before Airports is found
  // hidden, so moving about must not unfold it; the second click on World does.
  await sidebarButton(page, 'World').click();
  await sidebarButton(page, 'Open finance').click();
  await expectView(page, 'finance');
  await sidebarButton(page, 'Open pilot profile').click();
  await expect(sidebarButton(page, 'Airports')).toBeHidden();
  await sidebarButton(page, 'World').click();
  await sidebarButton(page, 'Airports').click();
  await expectView(page, 'airports');

  await sidebarButton(page, 'Operations').press('Space');
  await app.reload();
  await expect(sidebarButton(page, 'Operations')).toHaveAttribute('aria-expanded', 'false');
  await expect(sidebarButton(page, 'Charter')).toBeHidden();

  // The stored value is no longer JSON. The page must still start, and with its sections open:
  // Charter is visible again although Operations had been folded.
  await page.evaluate(() => localStorage.setItem('sidebar.collapsedSections.v1', '{not json'));
  await app.reload();
  await expect(sidebarButton(page, 'Charter')).toBeVisible();
});

test('the palette and the shortcuts reach pages and the world data', async ({ page }) => {
  await page.keyboard.type('gl');
  await expectView(page, 'logbook');

  // The focus is put on Help so that there is a known place for it to return to when the palette
  // closes.
  await sidebarButton(page, 'Help').focus();
  await page.keyboard.press('?');
  await expect(palette(page).getByRole('option')).toHaveCount(16);
  // Outside the palette `g` starts a shortcut and `?` opens the palette. Here all three characters
  // must land in the search field, so nothing matches and the logbook is still the view
  // afterwards.
  await page.keyboard.type('gd?');
  await expect(palette(page).getByText('No matches.')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(sidebarButton(page, 'Help')).toBeFocused();
  await expectView(page, 'logbook');

  await page.keyboard.press('Control+k');
  for (const key of ['ArrowUp', 'ArrowDown', 'ArrowDown', 'Enter']) await page.keyboard.press(key);
  await expectView(page, 'charter');

  await page.keyboard.press('Control+k');
  // The point lies at the left edge of the window, outside the palette, and a click there must
  // close it.
  await page.mouse.click(5, 500);
  await expect(palette(page)).toBeHidden();

  await page.keyboard.press('Control+k');
  await page.keyboard.type('eham');
  await palette(page)
    .getByRole('option', { name: /^EHAM · / })
    .click();
  await expectView(page, 'airports');
  await expect(palette(page)).toBeHidden();
});

test('payments move the balance and queue toasts that open, close and expire', async ({ app, page }) => {
  // Toasts that wait for a click cannot expire while they are being counted. The reload makes the
  // page start with the setting in place.
  await app.call((api) => api.settings.set('notifications.persist_until_clicked', 'on'));
  await app.reload();
  await expect(sidebarButton(page, 'Open finance')).toBeVisible();
  const balance = await app.call(async (api) => {
    // The payments are awaited one by one, which fixes the order of the toasts. The value returned
    // is the balance after the final deduction of 50.
    for (const amount of [100, 200, 300, 400, 500]) await api.pilot.adjustMoney(amount);
    return (await api.pilot.adjustMoney(-50))?.money;
  });
  await expect(sidebarButton(page, 'Open finance')).toContainText(`$${balance?.toLocaleString('en-US')}`);
  // Given an array, toContainText checks the order but accepts further items, so the count is
  // asserted separately. Five credits were paid and four are shown, newest first; the +$100 has to
  // wait.
  await expect(toasts(page)).toContainText(['+$500', '+$400', '+$300', '+$200']);
  await expect(toasts(page)).toHaveCount(4);

  // Removing +$500 makes room for the waiting +$100. The key press must dismiss without also
  // opening the toast, which is why the view is still the dashboard; clicking on +$300 does open
  // finance.
  await toasts(page).first().getByRole('button', { name: 'Dismiss' }).press('Enter');
  await expect(toasts(page)).toContainText(['+$400', '+$300', '+$200', '+$100']);
  await expectView(page, 'dashboard');
  await toasts(page).getByText('+$300').click();
  await expectView(page, 'finance');
  await expect(toasts(page).getByText('+$300')).toBeHidden();

  await test.step('they wait for a debrief and for the tour', async () => {
    await app.call((api) => api.logbook.insertSample().then(() => api.logbook.replayCompletion()));
    const debrief = page.getByRole('dialog', { name: 'Flight complete' });
    await expect(debrief).toBeVisible();
    await expect(toasts(page)).toHaveCount(0);

    // A box that opens over it must be seen, since it takes the keys.
    const backup = app.call((api) => api.careerArchive.write());
    // The write stays pending until its box is answered, so awaiting it any earlier would block
    // the test. Escape must cancel that box alone: the debrief beneath it is still there to be
    // closed two lines further on.
    await expectInSight(page.getByRole('button', { name: 'Cancel' }));
    await page.keyboard.press('Escape');
    expect(await backup).toBeNull();
    await debrief.getByText('Close', { exact: true }).click();
    await expect(toasts(page)).not.toHaveCount(0);
    // The tour hides the toasts just as the debrief did, and they must come back once it ends.
    await page.getByRole('button', { name: 'Explain this page' }).click();
    await expect(toasts(page)).toHaveCount(0);
    await page.getByRole('button', { name: 'Exit', exact: true }).click();
    await expect(toasts(page)).not.toHaveCount(0);
  });

  await test.step("on a laptop they leave a page's main button free", async () => {
    await page.setViewportSize({ width: 1536, height: 864 });
    await sidebarButton(page, 'Charter').click();
    // +$400, +$200 and +$100 are still left from above, yet a window of this height shows just
    // two.
    await expect(toasts(page)).toHaveCount(2);
    await expectInSight(page.getByRole('button', { name: 'Accept flight →' }));
    await expectInSight(page.getByRole('main').locator('dt').filter({ hasText: 'Aircraft' }));
    await page.setViewportSize({ width: 1024, height: 640 });
    await sidebarButton(page, 'Dashboard').click();
    await expectInSight(page.getByRole('region', { name: 'Next flight' }).getByRole('button').last());
  });

  await test.step('in a larger window, all four leave free what the player needs next', async () => {
    // The four payments run at once, so their order is open and only the number of toasts is
    // compared.
    const payFourTimes = () =>
      app.call((api) => Promise.all([100, 200, 300, 400].map((amount) => api.pilot.adjustMoney(amount))));
    await page.emulateMedia({ reducedMotion: 'no-preference' });
    await page.setViewportSize({ width: 1600, height: 940 });
    await payFourTimes();
    await expect(toasts(page)).toHaveCount(4);
    await expectInSight(
      page.getByRole('region', { name: 'Line check' }).getByRole('button', { name: 'Charter board' }),
    );
    // The charter is accepted first, since the buttons looked for below belong to a flight that
    // has been booked.
    await acceptCharter(app);
    await payFourTimes();
    // Each row gives a view, the button that must stay uncovered there, and the window size. `as
    // const` keeps the view names as literal types, which `openView` can take as view ids.
    for (const [view, next, width, height] of [
      ['charter', 'Open live flight', 1440, 960],
      ['charter', 'Open live flight', 1920, 970],
      ['operations-center', 'Open briefing', 1600, 940],
    ] as const) {
      await page.setViewportSize({ width, height });
      await openView(page, view);
      await expect(toasts(page)).toHaveCount(4);
      await expectInSight(page.getByRole('main').getByRole('button', { name: next }));
    }
    // Puts reduced motion back for the rest of the test.
    await page.emulateMedia({ reducedMotion: 'reduce' });
  });

  // Without the setting, toasts expire again.
  await app.call((api) => api.settings.delete('notifications.persist_until_clicked'));
  // The clock is installed before the reload so that the page's timers are created on it and can
  // be controlled.
  await page.clock.install();
  await app.reload();
  await expect(sidebarButton(page, 'Open finance')).toBeVisible();
  // The clock can only be moved forward, so the minute added keeps the target ahead of the page's
  // time. With time standing still, the toast cannot expire before it has been seen.
  await page.clock.pauseAt(Date.now() + 60_000);
  await app.call((api) => api.pilot.adjustMoney(700));
  await expect(toasts(page).getByText('+$700')).toBeVisible();
  // Five seconds pass at once and fire the timers due in them; the clock then runs on for whatever
  // is still needed to remove the toast.
  await page.clock.runFor(5000);
  await page.clock.resume();
  await expect(toasts(page).getByText('+$700')).toBeHidden();
});

test('a dialog or the new-career wizard holds the keyboard until it is closed', async ({ app, page }) => {
  // Presses the keys that would otherwise open the logbook and the palette. Callers check
  // afterwards that neither happened.
  async function pressShortcuts(control: Locator) {
    for (const key of ['g', 'l', 'Control+k']) await control.press(key);
  }

  await sidebarButton(page, 'Settings').focus();
  // Left pending on purpose: the call resolves only when its dialog is closed, here with null
  // after Escape.
  const backup = app.call((api) => api.careerArchive.write());
  const dialog = page.getByRole('dialog');
  // From the last button, Tab would leave the dialog if nothing held the focus. After three
  // presses the focused element must still be inside it.
  await dialog.getByRole('button').last().focus();
  for (let presses = 0; presses < 3; presses++) await page.keyboard.press('Tab');
  await expect(dialog.locator(':focus')).toHaveCount(1);
  await pressShortcuts(dialog.getByRole('button').last());
  await page.keyboard.press('Escape');
  expect(await backup).toBeNull();
  await expect(sidebarButton(page, 'Settings')).toBeFocused();
  await expectView(page, 'dashboard');

  await sidebarButton(page, 'Careers').click();
  await page.getByRole('button', { name: 'Start a new career' }).first().click();
  const back = page.getByRole('button', { name: 'Back to careers' });
  await pressShortcuts(back);
  // As a laptop's window at a zoom of 200%.
  await page.setViewportSize({ width: 720, height: 450 });
  await back.click();
  // No dialog may be open now, which shows that Control+k did not bring up the palette over the
  // wizard.
  await expect(dialog).toHaveCount(0);
  await expectView(page, 'careers');
});

test('a failed load and a failure while drawing both leave a way back', async ({ app, page, context }) => {
  const refused = await refuseRequests(page);
  await app.reload();
  await sidebarButton(page, 'Fleet').click();
  // Only `pilot:get` is refused. The payment still goes through and makes the page read the pilot
  // again, which now fails.
  refused.add('pilot:get');
  await app.call((api) => api.pilot.adjustMoney(-1));
  await expect(page.getByRole('alert')).toHaveText(REFUSAL);
  refused.clear();
  // With the refusals cleared, another payment triggers a reading that succeeds. The page comes
  // back on the dashboard, although Fleet was open before the failure.
  await app.call((api) => api.pilot.adjustMoney(-1));
  await expectView(page, 'dashboard');

  await crashPage(app);
  // Given an array, toHaveText also fixes the number of elements, so these three buttons must be
  // the only ones on the page and nothing of the frame may remain.
  await expect(page.getByRole('button')).toHaveText(['Reload', 'Open Careers', 'Copy details']);
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.getByRole('button', { name: 'Copy details' }).click();
  // The `s` flag lets the dot match line breaks, since more lines may stand between the message
  // and the component stack.
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/unreadable.*\n\nComponent stack:/s);
  await page.getByRole('button', { name: 'Reload' }).press('Enter');
  await expectView(page, 'dashboard');
});

test('the frame fits the smallest window and is accessible in both themes', async ({ app, page }) => {
  await page.setViewportSize({ width: 1024, height: 640 });
  for (const theme of ['light', 'dark']) {
    // The theme is handed over as an argument because the callback runs in the page and cannot see
    // the loop's variable.
    await app.call((api, value) => api.settings.set('display.theme', value), theme);
    await app.reload();
    await expect(page.locator('html')).toHaveCSS('color-scheme', theme);
    // A ratio of 1 asks for the whole button to be within the window, not just a part of it.
    await expect(sidebarButton(page, 'Fleet')).toBeInViewport({ ratio: 1 });
    await expect(sidebarButton(page, 'Open pilot profile')).toBeInViewport({ ratio: 1 });

    // The view inside `main` is left out, so this judges the frame alone. It runs once with the
    // palette closed and once with it open; the reload of the next round closes the palette again.
    const audit = () => new AxeBuilder({ page }).withTags(['wcag2a', 'wcag2aa']).exclude('main').analyze();
    expect((await audit()).violations).toEqual([]);
    await page.keyboard.press('Control+k');
    await expect(palette(page)).toBeInViewport({ ratio: 1 });
    expect((await audit()).violations).toEqual([]);
  }
});
