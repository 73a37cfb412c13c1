/*
 * Walks one pilot through the logbook: flights are inserted through the app's API, then the
 * report, the map, the list, the export and the debrief are used as a person would. It is one long
 * test whose steps share the same 21 flights, so their order matters: the report opened first
 * stays open for the replay and map steps, the paging needs all 21, and the deletion leaves the 20
 * that later steps count. Expected values are taken from the app's API and formatted with the
 * app's own functions before they are compared with the page.
 */
import { formatCareerTime } from '#renderer/format/careerTime.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import { formatBlockMinutes } from '#shared/text/blockTime.ts';
import { expectAccessible } from './support/expectAccessible.ts';
import { expectFramed } from './support/expectFramed.ts';
import { expectInSight } from './support/expectInSight.ts';
import { holdAnimations } from './support/holdAnimations.ts';
import { openView } from './support/openView.ts';
import { startCareer } from './support/startCareer.ts';
import { expect, test } from './support/test.ts';

test('a pilot searches the logbook, steers a replay, writes a note and deletes a flight', async ({ app, page }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const report = page.getByRole('dialog', { name: 'Flight report' });
  // The arrow stands in every route, so filtering by it leaves out the header row.
  const rows = page.getByRole('row').filter({ hasText: '→' });

  await app.launch({ development: true });
  await startCareer(app, { careerPath: 'airline', airlineLicense: 'A20N' });
  await openView(page, 'logbook');
  await expect(page.getByText('No flights logged yet')).toBeVisible();
  await expect(button('Export')).toBeDisabled();

  await test.step('a completed flight reaches the open page, and its debrief links to the report', async () => {
    await app.call(async (api) => {
      // One more than the 20 rows of a page, so there is a second page with a single flight. The
      // replayed completion shows a debrief and adds no flight: the list still counts 21.
      for (let flown = 0; flown < 21; flown++) await api.logbook.insertSample();
      await api.logbook.replayCompletion();
    });
    await button('Open in logbook').click();
    await button('Show all 50').click();
    await expectAccessible(page);
  });

  await test.step('a key on the slider stops the replay, and a drag stops the following', async () => {
    await button('Follow aircraft').click();
    await button('Play').click();
    // The key has to stop the replay by itself: the button turns back into Play without a click.
    // Following stays on and ends with the drag below.
    await report.getByRole('slider').press('PageUp');
    await expect(button('Play')).toBeVisible();
    await expect(button('Restart')).toBeEnabled();
    const map = report.getByRole('region', { name: 'Ground track' });
    await map.dragTo(map, { sourcePosition: { x: 200, y: 100 }, targetPosition: { x: 300, y: 140 }, steps: 3 });
    await expect(button('Follow aircraft')).toBeVisible();
  });

  await test.step('a moved map is framed again for the size at which its animation ends', async () => {
    const map = report.getByRole('region', { name: 'Ground track' });
    // The sample flight's airports are not known beforehand, so their codes are read from the
    // map's labels.
    const codes = await map.getByText(/^[A-Z]{4}$/).allTextContents();
    expect(codes).toHaveLength(2);
    // Motion has to be allowed here, or the change of size would have no animation to wait for.
    // The map was moved by the drag in the step before.
    await page.emulateMedia({ reducedMotion: 'no-preference' });
    for (const [name, height] of [
      ['Expand map', 700],
      ['Shrink map', 288],
    ] as const) {
      await button(name).click();
      // Retries until the map has its final height. Measuring the frame during the animation would
      // test a size that does not last.
      await expect(map).toHaveJSProperty('clientHeight', height);
      await expectFramed(map, codes);
    }
    await page.emulateMedia({ reducedMotion: 'reduce' });
  });

  await test.step('a note is kept', async () => {
    await button('Add').click();
    // The spaces at both ends are typed on purpose: the kept note must come back without them.
    await page.keyboard.type('  Gusty on final.  ');
    await button('Save').click();
    await expect(button('Edit')).toBeFocused();
    // Closing the report and opening it again shows that the note was stored and not merely left
    // in the text field.
    await page.keyboard.press('Escape');
    await rows.first().press('Enter');
    await button('Edit').click();
    await expect(report.getByRole('textbox', { name: 'Notes' })).toHaveValue('Gusty on final.');
    await button('Close').click();
  });

  await test.step('the routes map names what lies under the pointer', async () => {
    const map = page.getByRole('region', { name: 'Routes flown' });
    // Without a box, both sizes are 0, the loop does not run and the check for the tooltip fails.
    const { width = 0, height = 0 } = (await map.boundingBox()) ?? {};
    // The flights join up, so some route crosses the middle.
    for (let y = 20; y < height && (await map.getByRole('tooltip').count()) === 0; y += 6) {
      await map.hover({ position: { x: width / 2, y } });
    }
    await expect(map.getByRole('tooltip')).toHaveText(/^[A-Z]{4}.* · \d+ flights?$/s);
    await page.mouse.move(0, 0);
    await expect(map.getByRole('tooltip')).toBeHidden();
  });

  await test.step('the list pages and searches', async () => {
    await button('Next page').click();
    await expect(page.getByRole('navigation', { name: 'Pages' })).toContainText(/21–21 of 21\s*Page 2 \/ 2/);
    await page.getByRole('searchbox').fill('nowhere');
    await expect(page.getByText('No flights match your search.')).toBeVisible();
    await button('Clear search').click();
    // Clearing the search shows a full first page again, although the search began on page 2.
    await expect(rows).toHaveCount(20);
    await expectAccessible(page);
  });

  await test.step('a sort starts again at the first page, and a second click turns it round', async () => {
    const flights = await app.call((api) => api.logbook.list());
    const column = (index: number) => rows.locator(`td:nth-child(${index})`);
    const routes = flights.map(({ departureIcao, arrivalIcao }) => `${departureIcao} → ${arrivalIcao}`).sort();
    // This sorts the formatted text, so it fits the page only as long as the texts sort in the
    // same order as their minutes.
    const blocks = flights.map(({ blockMinutes }) => formatBlockMinutes(blockMinutes)).sort();
    // Leaves the first page on purpose, so that the sort has to lead back to it.
    await button('Next page').click();
    await button('Route').click();
    await expect(column(3)).toHaveText(routes.slice(0, 20));
    await button('Block').click();
    // The first click on Block sorts downwards, the second upwards. toReversed returns a copy,
    // which leaves blocks ascending for the second check.
    await expect(column(5)).toHaveText(blocks.toReversed().slice(0, 20));
    await button('Block').click();
    await expect(column(5)).toHaveText(blocks.slice(0, 20));
    await expect(page.getByRole('columnheader', { name: 'Block' })).toHaveAttribute('aria-sort', 'ascending');
  });

  await test.step('a deleted flight leaves the list, and its hours the sidebar', async () => {
    await rows.first().click();
    await button('Delete flight').click();
    const question = page.getByRole('alertdialog', { name: 'Delete this flight from your logbook?' });
    // The harmless answer has the focus, and Escape gives the focus back to the button that asked.
    await expect(question.getByRole('button', { name: 'Cancel' })).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(button('Delete flight')).toBeFocused();
    await button('Delete flight').click();
    await question.getByRole('button', { name: 'Delete flight' }).click();
    await expect(page.getByText('1–20 of 20')).toBeVisible();
    await expect(report).toBeHidden();
    // Read after the deletion has shown in the list, so the total no longer contains the deleted
    // flight.
    const minutes = await app.call((api) => api.pilot.flightMinutes());
    await expect(button('Open pilot profile')).toContainText(formatCareerTime(minutes));
  });

  await test.step('a cancelled export leaves no message', async () => {
    await button('Export').press('Enter');
    await expect(page.getByRole('menuitem', { name: /^CSV/ })).toBeFocused();
    // The menu opens on CSV, and one step down picks JSON, which the suggested file name confirms.
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('Enter');
    await expect(page.getByLabel('File name')).toHaveValue(/\.json$/);
    await button('Cancel').click();
    // Waits for the export to be over. Before that, a missing message would prove nothing.
    await expect(button('Export')).toBeEnabled();
    await expect(page.getByText('Saved to')).toBeHidden();
  });

  await test.step('with motion on, a debrief counts the touchdown rate up over a second, fast at first', async () => {
    const debrief = page.getByRole('dialog', { name: 'Flight complete' });
    const rate = debrief.getByText(/^−\d+$/).first();
    const [latest] = await app.call((api) => api.logbook.list());
    // The stored rate is negative on landing: −240 becomes 240, to match the digits after the
    // sign.
    const fpm = -Number(latest?.landingRateFpm);
    const release = await holdAnimations(page);
    await app.call((api) => api.logbook.replayCompletion());
    await expect(rate).toHaveText('−0');
    await page.clock.runFor(500);
    // slice(1) drops the minus sign. One decimal of precision allows a difference below 0.05, so
    // at 240 fpm the count must be between about 197 and 221 halfway through. An even count would
    // be at 120 and fail.
    await expect.poll(async () => Number((await rate.innerText()).slice(1)) / fpm).toBeCloseTo(0.87, 1);
    // Together with the 500 ms before, this passes the full second, and the count must rest at the
    // exact rate.
    await page.clock.runFor(550);
    await expect(rate).toHaveText(`−${fpm}`);
    await release();
    await debrief.getByText('Close', { exact: true }).click();
  });

  await test.step('next month, these flights are no longer this month’s', async () => {
    // No month has more than 31 days, so 32 days ahead is in a later month whatever today's date.
    await page.clock.setFixedTime(Date.now() + 32 * DAY_MS);
    // Leaving the logbook and coming back makes it open under the new date.
    await openView(page, 'dashboard');
    await openView(page, 'logbook');
    await button('This month').click();
    await expect(page.getByText('No flights match this filter.')).toBeVisible();
    await button('Top rated').click();
    // The flights are still there under another filter, so the empty list came from the date.
    await expect(rows).toHaveCount(20);
  });

  await test.step('toasts over the report leave the note’s button free', async () => {
    await app.call((api) => api.settings.set('notifications.persist_until_clicked', 'on'));
    await app.reload();
    await openView(page, 'logbook');
    await app.call((api) => api.pilot.adjustMoney(1).then(() => api.pilot.adjustMoney(1)));
    await rows.first().press('Enter');
    // The first row may or may not be the flight with the note, so either button will do.
    const add = report.getByRole('button', { name: /^(Add|Edit)$/ });
    await add.scrollIntoViewIfNeeded();
    // Waits for a toast to be there. Without one, nothing could cover the button and the last
    // check would be empty.
    await expect(page.getByRole('region', { name: 'Notifications' }).getByRole('listitem')).not.toHaveCount(0);
    await expectInSight(add);
  });
});
