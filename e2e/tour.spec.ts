/*
 * Walks the guided tour in a running program and compares the card on screen with the renderer's
 * own step lists. `follow` checks each card and presses its last button, and `walk` also wants the
 * card gone afterwards. The steps of the first test share one career and build on the page left
 * open before them. The second test makes the settings request fail and checks that the stored
 * progress survives.
 */
import type { Page } from '@playwright/test';
import { TUTORIAL_STEPS } from '#renderer/features/tour/steps/arcSteps.ts';
import { PAGE_TOURS } from '#renderer/features/tour/steps/pageTours.ts';
import { STANDALONE_STEPS } from '#renderer/features/tour/steps/standaloneSteps.ts';
import type { TutorialStep } from '#renderer/features/tour/steps/tutorialStep.ts';
import { acceptCharter } from './support/acceptCharter.ts';
import { expectInSight } from './support/expectInSight.ts';
import { joinAirline } from './support/joinAirline.ts';
import { openView, sidebarEntry } from './support/openView.ts';
import { startCareer } from './support/startCareer.ts';
import { type App, expect, test } from './support/test.ts';

// The smallest window is where an anchor is likeliest to be out of sight.
test.use({ viewport: { width: 1024, height: 640 } });

const tourCard = (page: Page) => page.getByRole('region', { name: 'Guided tour' });

/**
 * Keeps the order of the remaining steps. An id that matches no step takes out nothing.
 */
function arcWithout(...skipped: string[]): TutorialStep[] {
  return TUTORIAL_STEPS.filter(({ id }) => !skipped.includes(id));
}

async function follow(page: Page, steps: readonly TutorialStep[]): Promise<void> {
  // Looked up afresh at each use, so it is the last button of whichever card is up.
  const forward = tourCard(page).getByRole('button').last();
  for (const { id, body, view, anchor } of steps) {
    await expect(tourCard(page), id).toContainText(body);
    if (view) await expect(page.locator(`[data-view="${view}"]`), id).toBeVisible();
    if (anchor) await expect(page.locator(anchor).first(), id).toBeInViewport();
    await expect(tourCard(page), id).toBeInViewport({ ratio: 1 });
    // `press` would focus the button by itself, so only a check ahead of it proves that the tour
    // moved the focus.
    await expect(forward, id).toBeFocused();
    await expect.poll(() => page.evaluate(() => document.getAnimations().length), 'reduced motion').toBe(0);
    await forward.press('Enter');
  }
}

async function walk(page: Page, steps: readonly TutorialStep[]): Promise<void> {
  await follow(page, steps);
  await expect(tourCard(page)).toBeHidden();
}

/**
 * `startCareer` stores the steps as seen under this same key, and the reload has the page load its
 * settings again.
 */
async function forgetSeenSteps(app: App): Promise<void> {
  await app.call((api) => api.settings.set('tutorial.seen_steps', ''));
  await app.reload();
}

test('every step of the tour finds what it points at', async ({ app, page }) => {
  await app.launch({ development: true });
  await startCareer(app, { careerPath: 'airline', airlineLicense: 'A20N', ladderLicenses: ['DH8D'] });
  await joinAirline(app, 'WIF');
  await app.call((api) => api.logbook.insertSample().then(() => api.pilot.adjustMoney(100_000)));
  await acceptCharter(app);

  await test.step('the arc', async () => {
    await forgetSeenSteps(app);
    await walk(page, arcWithout('welcome.zero', 'charter-board'));
    await page
      .getByRole('status')
      .filter({ hasText: 'Tour complete' })
      .getByRole('button', { name: 'Dismiss' })
      .click();
  });

  await test.step('an anchor is followed when late content pushes it away, and the focus comes back', async () => {
    await openView(page, 'contracts');
    const help = page.getByRole('button', { name: 'Explain this page' });
    await help.click();
    const anchor = page.locator(PAGE_TOURS.get('contracts')?.[0]?.anchor ?? '');
    await expect(anchor).toBeInViewport();
    // At this viewport 200vh is 1280 pixels, two window heights, so the anchor comes back in sight
    // only if something scrolls to it.
    await anchor.evaluate((element) => element.insertAdjacentHTML('beforebegin', '<p style="min-height: 200vh">'));
    await expect(anchor).toBeInViewport();
    await tourCard(page).getByRole('button', { name: 'Exit' }).click();
    await expect(help).toBeFocused();
  });

  await test.step('the first special charter is introduced between two pages, and over no button', async () => {
    const [letter, ...rest] = STANDALONE_STEPS.filter(({ autoFire }) => autoFire);
    if (!letter) throw new Error('No step opens by itself.');
    const unread = sidebarEntry(page, 'inbox');
    const before = await unread.innerText();
    await app.call((api) => api.inbox.debugSpawn('mail-offer-special'));
    await expect(unread).not.toHaveText(before);
    // The page has asked for the letters by now, and is answered in turn.
    await app.call((api) => api.inbox.list('mail'));
    // The first callback runs ahead of one paint and the second ahead of the next, so a whole
    // frame has been drawn in between.
    await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))));
    await expect(page.locator('[data-view="contracts"]')).toBeVisible();

    await sidebarEntry(page, 'charter').click();
    await expect(tourCard(page)).toContainText(letter.body);
    await expectInSight(page.getByRole('button', { name: 'Accept the job' }));
    // `walk` would not do here: the next standalone step follows at once, so the card stays up.
    await follow(page, [letter]);
    await expect(tourCard(page)).toContainText(rest[0]?.body ?? '');
    await openView(page, 'charter');
    await expect(tourCard(page)).toBeHidden();
  });

  // An entry added to `PAGE_TOURS` is walked here without a change to this test.
  for (const [view, stops] of PAGE_TOURS) {
    await test.step(`the ${view} page explains itself`, async () => {
      await openView(page, view);
      await page.getByRole('button', { name: 'Explain this page' }).click();
      await walk(page, stops);
    });
  }
});

test('settings that fail to load cost the career none of its seen steps', async ({ app, page }) => {
  await app.launch();
  await startCareer(app);
  await app.call((api) => api.settings.set('tutorial.seen_steps', '["building"]'));
  // Takes effect at the reload below, since an init script does not touch the page already loaded.
  await page.addInitScript(() => {
    const { send } = WebSocket.prototype;
    WebSocket.prototype.send = function (data) {
      // Looked up at each send: the flag outlives the reload, and clearing it lets requests
      // through again without another one.
      const unreadable = sessionStorage.getItem('settings') === 'unreadable';
      send.call(this, unreadable ? String(data).replace('settings:get-all', 'settings:unheard-of') : data);
    };
  });
  await page.evaluate(() => sessionStorage.setItem('settings', 'unreadable'));
  await app.reload();
  await expect(app.call((api) => api.settings.getAll())).rejects.toThrow();

  await openView(page, 'training');
  await expect(tourCard(page)).toBeHidden();
  await page.getByRole('button', { name: 'Explain this page' }).click();
  await walk(page, PAGE_TOURS.get('training') ?? []);
  await page.evaluate(() => sessionStorage.clear());
  // The training tour was walked in between, yet the list holds only what was set before the
  // failure.
  expect(await app.call((api) => api.settings.getAll())).toMatchObject({ 'tutorial.seen_steps': '["building"]' });

  await test.step('whereas a list that really is empty starts the arc', async () => {
    await acceptCharter(app);
    await forgetSeenSteps(app);
    // This pilot has the default path, `zero`, so other steps are left out than for the airline
    // pilot of the first test.
    await walk(page, arcWithout('welcome.airline', 'contracts', 'roster'));
  });
});
