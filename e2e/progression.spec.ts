/*
 * Takes a pilot from just below a new level through one special charter, then follows what the
 * flight leaves behind: debrief, celebration, flight report, career record and stamp. The state is
 * prepared through the app's API and the page reloaded before anything is read from it. The steps
 * build on one another, since the record and the stamp both come from the single flight of the
 * first step.
 */
import { totalXpForLevel } from '#shared/pilot/levels.ts';
import { expectAccessible } from './support/expectAccessible.ts';
import { expectInSight } from './support/expectInSight.ts';
import { startCareer } from './support/startCareer.ts';
import { expect, test } from './support/test.ts';

test('a special charter earns a level, celebrated once after the debrief, and a stamp', async ({
  app,
  page,
  simulator,
}) => {
  await app.launch({ development: true });
  await startCareer(app);
  // Adds one point less than level 10 takes in total, so that the XP of the flight itself carries
  // the pilot over the line.
  await app.call((api, xp) => api.pilot.adjustXp(xp), totalXpForLevel(10) - 1);
  await app.call(async (api) => {
    await api.pilot.adjustMoney(100_000);
    const offer = await api.inbox.debugSpawn('mail-offer-special');
    // Stopping here names the real cause. Otherwise the test would fail much later, with no leg to
    // fly.
    if (!offer) throw new Error('No special job was offered.');
    await api.inbox.act(offer.id, 'accept');
  });
  await app.reload();
  const celebration = page.getByRole('dialog', { name: 'Level up' });
  const report = page.getByRole('dialog', { name: 'Flight report' });
  const openCareer = () => page.getByRole('button', { name: 'Open pilot profile' }).click();

  await test.step('keys meant for the debrief do not dismiss the celebration', async () => {
    await openCareer();
    await expect(page.getByText('Stats populate after your first completed flight.')).toBeVisible();
    await expect(page.getByText('4 rated'), 'the types held, not all that they let the pilot fly').toBeVisible();
    // The baseline: no celebration may be open before the flight, or the later checks would prove
    // nothing about it.
    await expect(celebration).toHaveCount(0);
    await simulator.flyHeldLeg();
    const debrief = page.getByRole('dialog', { name: 'Flight complete' });
    await expect(debrief).toBeVisible();
    await expect(page.getByText('Class CPL(A)')).toBeVisible();
    // Space and then Enter go to the debrief while a celebration is due. Neither may close it,
    // although its button holds the focus as soon as the report is open.
    await page.keyboard.press('Space');
    await debrief.getByRole('button', { name: 'Open in logbook' }).press('Enter');
    await expect(report).toBeVisible();
    await expect(celebration.getByRole('button', { name: 'Continue your career' })).toBeFocused();
    await expectInSight(celebration.getByRole('button', { name: 'Continue your career' }));
    await expect(celebration).toContainText('Next milestone: Senior tier · at L20');
    await expectAccessible(page);
    // Three Tabs are meant to run past the last control of the dialog. The focus must still be
    // inside it.
    for (const key of ['Tab', 'Tab', 'Tab']) await page.keyboard.press(key);
    await expect(celebration.locator(':focus')).toHaveCount(1);
    // Each Escape closes one layer: first the celebration, which hands the focus to the report
    // beneath, then the report.
    await page.keyboard.press('Escape');
    await expect(celebration).toHaveCount(0);
    await expect(report).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(report).toHaveCount(0);
  });

  await test.step('the record holds the flight, and the level is not celebrated again', async () => {
    await openCareer();
    await expect(page.getByText('(1 flight)')).toBeVisible();
    await app.reload();
    await openCareer();
    await expect(page.getByText('Across 1 landings')).toBeVisible();
    // A count of zero passes at once on a page that is still loading, so the landing statistics
    // are awaited first.
    await expect(celebration).toHaveCount(0);
    await expectAccessible(page);
  });

  await test.step('the stamp opens its story and leads to the logbook', async () => {
    await page.getByRole('button', { name: 'Special charters 1' }).click();
    await expect(page.getByText('88 still out there')).toBeVisible();
    await expectAccessible(page);
    await page.getByRole('button', { name: 'Stamped' }).click();
    await expect(page.getByText('1 shown')).toBeVisible();
    await page.getByRole('button', { name: /Flown 1×/ }).click();
    await expect(page.getByRole('dialog').getByText('What came back')).toBeVisible();
    await expectAccessible(page);
    await page.getByRole('button', { name: 'Open in logbook' }).click();
    await expect(report).toBeVisible();
  });
});
