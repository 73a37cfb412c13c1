/*
 * Opens each view of a well-filled career twice, first in the launch window and then at 1024 by
 * 640, and checks that it has loaded, draws without console errors and does not overflow sideways.
 * The first pass adds an accessibility check, the second that the main parts are in sight without
 * scrolling. Both passes run through one inner function and share one error list, and between them
 * the test tries two larger screens and a live resize.
 */
import type { Locator, Page } from '@playwright/test';
import type { ViewId } from '#shared/navigation.ts';
import { expectAccessible } from './support/expectAccessible.ts';
import { openView } from './support/openView.ts';
import { startLibraryCareer } from './support/startCareer.ts';
import { expect, test } from './support/test.ts';

/** Every view, with a text that it shows only once its data is in. */
const SHOWN_WHEN_LOADED: Record<ViewId, string> = {
  dashboard: 'Recent legs',
  inbox: 'Your career file',
  news: 'ago',
  flights: 'Boarding pass',
  charter: 'contracts available',
  'live-flight': 'Open SimBrief',
  'operations-center': 'No flight plan on file',
  logbook: 'Recent flights',
  contracts: 'Employment pass',
  training: 'Available type ratings',
  fleet: 'Airbus A220-100',
  finance: 'Cash flow',
  career: 'Favourite routes',
  airports: 'Runway layout',
  airlines: 'Fleet composition',
  aircraft: 'First flight',
  careers: 'The career you have open',
  help: 'Your first flight',
  settings: 'Airbus A220-100',
};

const nextFlightButton = (main: Locator) =>
  main.getByRole('region', { name: 'Next flight' }).getByRole('button').last();
/**
 * Both conditions must hold for the same button: its name starts with "Leg" and it carries
 * `aria-current`.
 */
const legToFly = (main: Locator) => main.getByRole('button', { name: /^Leg / }).and(main.locator('[aria-current]'));

/** What a view is opened for, which the smallest window must show without scrolling. */
const SHOWN_WHEN_SMALL: Partial<Record<ViewId, (main: Locator) => Locator[]>> = {
  dashboard: (main) => [nextFlightButton(main)],
  flights: (main) => [
    legToFly(main),
    main.getByRole('region', { name: 'Selected flight' }).locator('dl'),
    main.getByRole('button', { name: 'On a flight' }),
  ],
  // `nth` counts from zero, so this is the third button, and the offers before it must leave room
  // for it.
  charter: (main) => [main.getByRole('button', { name: 'Details' }).nth(2)],
  logbook: (main) => [main.getByRole('row').nth(2)],
  careers: (main) => [main.getByRole('button', { name: 'Export career file' })],
  aircraft: (main) => [main.getByText('First flight')],
};

/** The classes of every box that scrolls sideways, or that the frame cuts at the side. */
function sidewaysOverflow(page: Page): Promise<string[]> {
  // The callback runs inside the page and can hand back only plain data, hence strings instead of
  // elements. `html` and `main` are measured whatever their overflow style; other boxes only if
  // they can scroll. Content 1,040 pixels wide in a box of 1,000 gets that box listed.
  return page.evaluate(() =>
    [...document.querySelectorAll('*')]
      .filter((box) => box.matches('html, main') || ['auto', 'scroll'].includes(getComputedStyle(box).overflowX))
      .filter((box) => box.scrollWidth > box.clientWidth)
      .map((box) => `${box.tagName} ${box.className}`),
  );
}

test('every view of a seasoned career draws without a console error or an accessibility fault, and fits a small window', async ({
  app,
  page,
}) => {
  // Filled from before the launch until the end of the test, so an error during startup fails the
  // first view's step.
  const errors: string[] = [];
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text());
  });
  await app.launch();
  await startLibraryCareer(app, 'leonor-seixas');

  const main = page.getByRole('main');

  async function visitEveryView(size: string, check: (view: ViewId) => Promise<void>) {
    // The record must name each `ViewId`, so a new view does not compile until it has a text here
    // and is visited. The cast restores the key type that `Object.entries` widens to string.
    for (const [view, text] of Object.entries(SHOWN_WHEN_LOADED) as [ViewId, string][]) {
      await test.step(`${view}, ${size}`, async () => {
        await openView(page, view);
        // Waiting for this text keeps the checks below from passing on a view that is still empty.
        await expect(main.getByText(text).first()).toBeVisible();
        await check(view);
        expect(await sidewaysOverflow(page)).toEqual([]);
        expect(errors).toEqual([]);
      });
    }
  }

  await visitEveryView('large', () => expectAccessible(page));
  await openView(page, 'dashboard');
  // What the title bar and the taskbar leave of a laptop's screen and of a desktop's.
  for (const size of [
    { width: 1366, height: 700 },
    { width: 1920, height: 960 },
  ]) {
    await page.setViewportSize(size);
    await expect(nextFlightButton(main)).toBeInViewport({ ratio: 0.99 });
  }
  // Opened while the window is still 1920 by 960, then shrunk. The small pass below opens the view
  // at its final size and would miss a leg that slips out of sight during a resize.
  await openView(page, 'flights');
  await expect(legToFly(main)).toBeVisible();
  await page.setViewportSize({ width: 1024, height: 640 });
  await expect(legToFly(main), 'kept whole as the window shrinks').toBeInViewport({ ratio: 0.99 });
  await visitEveryView('small', async (view) => {
    // Not quite all of it: an edge may fall between two pixels.
    for (const part of SHOWN_WHEN_SMALL[view]?.(main) ?? []) await expect(part).toBeInViewport({ ratio: 0.99 });
  });
  await openView(page, 'charter');
  await main.getByRole('button', { name: 'Worldwide' }).click();
  await expect(main.getByRole('listbox')).toBeInViewport({ ratio: 0.99 });
  // Measured while the list is still open, since a closed one could not widen the page.
  expect(await sidewaysOverflow(page), 'a menu at the right end of the filters').toEqual([]);
});
