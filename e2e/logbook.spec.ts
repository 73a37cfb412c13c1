import { expectAccessible } from './support/expectAccessible.ts';
import { expectFramed } from './support/expectFramed.ts';
import { openView } from './support/openView.ts';
import { startCareer } from './support/startCareer.ts';
import { expect, test } from './support/test.ts';

test('a pilot searches the logbook, steers a replay, writes a note and deletes a flight', async ({ app, page }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const report = page.getByRole('dialog', { name: 'Flight report' });
  const rows = page.getByRole('row').filter({ hasText: '→' });

  await app.launch({ development: true });
  await startCareer(app, { careerPath: 'airline', airlineLicense: 'A20N' });
  await openView(page, 'logbook');
  await expect(page.getByText('No flights logged yet')).toBeVisible();
  await expect(button('Export')).toBeDisabled();

  await test.step('a completed flight reaches the open page, and its debrief links to the report', async () => {
    await app.call(async (api) => {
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
    await report.getByRole('slider').press('PageUp');
    await expect(button('Play')).toBeVisible();
    await expect(button('Restart')).toBeEnabled();
    const map = report.getByRole('region', { name: 'Ground track' });
    await map.dragTo(map, { sourcePosition: { x: 200, y: 100 }, targetPosition: { x: 300, y: 140 }, steps: 3 });
    await expect(button('Follow aircraft')).toBeVisible();
  });

  await test.step('a moved map is framed again for the size at which its animation ends', async () => {
    const map = report.getByRole('region', { name: 'Ground track' });
    const codes = await map.getByText(/^[A-Z]{4}$/).allTextContents();
    expect(codes).toHaveLength(2);
    await page.emulateMedia({ reducedMotion: 'no-preference' });
    for (const [name, height] of [
      ['Expand map', 700],
      ['Shrink map', 288],
    ] as const) {
      await button(name).click();
      await expect(map).toHaveJSProperty('clientHeight', height);
      await expectFramed(map, codes);
    }
    await page.emulateMedia({ reducedMotion: 'reduce' });
  });

  await test.step('a note is kept', async () => {
    await button('Add').click();
    await page.keyboard.type('  Gusty on final.  ');
    await button('Save').click();
    await expect(button('Edit')).toBeFocused();
    await page.keyboard.press('Escape');
    await rows.first().press('Enter');
    await button('Edit').click();
    await expect(report.getByRole('textbox', { name: 'Notes' })).toHaveValue('Gusty on final.');
    await button('Close').click();
  });

  await test.step('the routes map names what lies under the pointer', async () => {
    const map = page.getByRole('region', { name: 'Routes flown' });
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
    await expect(rows).toHaveCount(20);
    await expectAccessible(page);
  });

  await test.step('a deleted flight leaves the list', async () => {
    await rows.first().click();
    await button('Delete flight').click();
    const question = page.getByRole('alertdialog', { name: 'Delete this flight from your logbook?' });
    await expect(question.getByRole('button', { name: 'Cancel' })).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(button('Delete flight')).toBeFocused();
    await button('Delete flight').click();
    await question.getByRole('button', { name: 'Delete flight' }).click();
    await expect(page.getByText('1–20 of 20')).toBeVisible();
    await expect(report).toBeHidden();
  });

  await test.step('a cancelled export leaves no message', async () => {
    await button('Export').press('Enter');
    await expect(page.getByRole('menuitem', { name: /^CSV/ })).toBeFocused();
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('Enter');
    await expect(page.getByLabel('File name')).toHaveValue(/\.json$/);
    await button('Cancel').click();
    await expect(button('Export')).toBeEnabled();
    await expect(page.getByText('Saved to')).toBeHidden();
  });
});
