/*
 * Drives careers through the real interface: setting them up in numbered slots, switching,
 * exporting, deleting, importing, starting ready-made ones, and leaving one whose page crashes.
 * Most actions go through the page, while app.call prepares or reads state that the test doesn't
 * want to click its way to. The steps of the first test share one running app and depend on their
 * order: the file exported in one step is imported in a later one, and the career it puts in slot
 * 3 is what the last steps switch to. The other two tests each launch an app of their own.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { clearDamageNote, noteDamage } from '#main/store/damageNote.ts';
import { withConnection } from '#main/store/sqlite/connection.ts';
import { acceptCharter } from './support/acceptCharter.ts';
import { drawAsOn } from './support/drawAsOn.ts';
import { expectAccessible } from './support/expectAccessible.ts';
import { expectInSight } from './support/expectInSight.ts';
import { REFUSAL, refuseRequests } from './support/refuseRequests.ts';
import { acceptTerms, PILOT, startCareer } from './support/startCareer.ts';
import { expect, test } from './support/test.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * Playwright applies exact to string names and ignores it for a RegExp. That is why 'Cancel
 * flight' does not also match a button whose name runs on after those words, while a pattern can
 * pick out that longer one.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/**
 * The name is matched as a substring, so a slot's region may carry more text after its number. The
 * fixed zero suits one digit: 2 gives 'Slot 02'.
 */
const slot = (page: Page, number: number) => page.getByRole('region', { name: `Slot 0${number}` });
const slotButton = (page: Page, number: number, name: string) => slot(page, number).getByRole('button', { name });

/**
 * Starts the name with the comma so that the greeting before it doesn't matter. The match is a
 * substring of the level 1 heading.
 */
async function expectDashboardOf(page: Page, name: string): Promise<void> {
  await expect(page.getByRole('heading', { level: 1, name: `, ${name}` })).toBeVisible();
}

/**
 * Serves both export and import. The folder is confirmed with Enter before the file name is typed,
 * and the second Enter confirms the choice.
 */
async function chooseFile(page: Page, folder: string, name: string): Promise<void> {
  await page.getByRole('textbox', { name: 'Folder' }).fill(folder);
  await page.getByRole('textbox', { name: 'Folder' }).press('Enter');
  await page.getByLabel('File name').fill(name);
  await page.getByLabel('File name').press('Enter');
}

test('careers are created, switched, exported, deleted and imported', async ({ app, page, simulator }) => {
  const dialog = page.getByRole('dialog');
  const notice = page.getByRole('main').getByRole('status');
  // The returned set holds the channels to refuse. It starts out empty, so requests go through
  // until a step adds a name, and go through again after clear().
  const refused = await refuseRequests(page);
  await app.launch();
  await startCareer(app, { callsign: 'Kite' });

  await test.step('the hint leads to the page, once', async () => {
    // Puts the stored hint state back, and the reload makes the page read it again. Following the
    // hint later stores 'seen'.
    await app.call((api) => api.settings.set('hints.careers_switch', ''));
    await app.reload();
    const hint = page.getByText('Your careers live here');
    await expect(hint).toBeVisible();
    await expectAccessible(page);
    await expectInSight(button(page, 'Help'));
    // Going to another page hides the hint without using it up: back on the dashboard its button
    // can still be pressed.
    await button(page, 'Settings').click();
    await expect(hint).toBeHidden();
    await button(page, 'Dashboard').click();
    await button(page, 'Show my careers').click();
    await expect(slot(page, 1)).toContainText('The career you have open');
    await expect(hint).toBeHidden();
    expect(await app.call((api) => api.settings.getAll())).toMatchObject({ 'hints.careers_switch': 'seen' });
  });

  await test.step('careers that cannot be read are not taken for free slots', async () => {
    await button(page, 'Dashboard').click();
    refused.add('careers:overview');
    await button(page, 'Careers').click();
    await expect(page.getByRole('alert')).toContainText(REFUSAL);
    // This is the text of a free slot. Showing it after a failed read would offer a new career in
    // a slot that is already taken.
    await expect(page.getByText('An empty logbook')).toBeHidden();
    // Has to come before the retry, or the second request would be refused like the first.
    refused.clear();
    await button(page, 'Try again').click();
    await expect(slot(page, 1)).toContainText('Maren de Wit');
  });

  await test.step('a second pilot is set up and exported', async () => {
    await slotButton(page, 2, 'Start a new career').click();
    await page.getByLabel('Full name').fill('Tom Okafor');
    await button(page, 'Continue').click();
    await button(page, /Flight school graduate/).click();
    await button(page, 'Continue').click();
    await page.getByRole('searchbox').fill('DNMM');
    await page.getByText('DNMM', { exact: true }).click();
    await button(page, 'Continue').click();
    await button(page, 'Begin career').click();
    await expectDashboardOf(page, 'Tom Okafor');

    await button(page, 'Careers').click();
    await slotButton(page, 2, 'Export career file').click();
    await chooseFile(page, app.userDataDir, 'tom.vlcareer');
    // join builds the path with the separator of the system the test runs on, so the notice is
    // compared with a native path.
    await expect(notice).toContainText(`Exported to ${join(app.userDataDir, 'tom.vlcareer')}`);
    await expectAccessible(page);
  });

  await test.step('he is deleted from the first career, on his name', async () => {
    // Setting up the second career also opened it, so the first one is opened again before the
    // second is deleted.
    await slotButton(page, 1, 'Fly this career').click();
    await expectDashboardOf(page, 'Maren de Wit');
    await button(page, 'Careers').click();
    await slotButton(page, 2, 'Delete career').click();
    // The two spaces inside the name keep it from matching, so the button stays disabled and the
    // Enter typed at the end deletes nothing.
    await page.keyboard.type('Tom  Okafor\n');
    await expect(dialog.getByRole('button', { name: 'Delete career' })).toBeDisabled();
    await expectAccessible(page);
    // Spaces around the name and lower case are forgiven. fill replaces whatever the field held
    // before.
    await dialog.getByRole('textbox').fill(' tom okafor ');
    await page.keyboard.press('Enter');
    // 'Show' follows the file name without a space because the text of neighbouring elements is
    // joined when it is matched.
    await expect(notice).toContainText(/^Deleted\. A copy was kept at .+\.vlcareerShow$/);
    await expect(slot(page, 2)).toContainText('An empty logbook');
  });

  await test.step('a file that is no career is refused, and his own brings him back', async () => {
    // The extension is right and the content is not, so the refusal has to come from reading the
    // file.
    writeFileSync(join(app.userDataDir, 'notes.vlcareer'), 'Remember the milk.');
    await button(page, 'Import career').click();
    await chooseFile(page, app.userDataDir, 'notes.vlcareer');
    await expect(page.getByRole('alert')).toHaveText('That is not a Velantra career file.');

    await button(page, 'Import career').click();
    await chooseFile(page, app.userDataDir, 'tom.vlcareer');
    // Slots 2 and 3 are both free by now. Choosing 3 shows that an import goes where the user
    // says, not back to the slot the career was exported from.
    await button(page, '03').click();
    await expectAccessible(page);
    await button(page, 'Import into slot 3').click();
    await expect(notice).toHaveText('Tom Okafor imported.');
    await expect(slot(page, 3)).toContainText(/Tom Okafor.*DNMM/);
    await expect(slot(page, 2)).toContainText('An empty logbook');
  });

  await test.step('nobody changes career in the air', async () => {
    const flight = await acceptCharter(app);
    await button(page, 'Careers').click();
    await simulator.park();
    await app.call((api) => api.activeFlight.start());
    await slotButton(page, 3, 'Fly this career').click();
    await expect(page.getByRole('alertdialog', { name: 'Flight in progress' })).toContainText(flight.arrivalIcao);
    await expectAccessible(page);
    await button(page, 'OK').click();
    // The leg is still held after a reload, and starting a career in a free slot is stopped as
    // well as switching to an existing one.
    await app.reload();
    await button(page, 'Careers').click();
    await slotButton(page, 2, 'Start a new career').click();
    await button(page, 'OK').click();

    // In a damaged career the leg may be impossible to end.
    const careerFile = join(app.userDataDir, 'velantra.db');
    noteDamage(careerFile);
    // Leaving and coming back opens the careers page anew with the damage noted. The button that
    // was stopped a moment ago now leads into the setup.
    await button(page, 'Dashboard').click();
    await button(page, 'Careers').click();
    await slotButton(page, 2, 'Start a new career').click();
    await button(page, 'Back to careers').click();
    // The note and the leg are both removed here, so the next step starts without either.
    clearDamageNote(careerFile);
    await app.call((api) => api.activeFlight.cancel());
  });

  await test.step('a career without a pilot can be left from its setup', async () => {
    // Resetting the pilot leaves the career in its slot: it reads 'Being set up' and later offers
    // 'Finish setup' instead of looking empty.
    await app.call((api) => api.pilot.reset());
    await app.reload();
    await button(page, 'Switch career').click();
    await expect(slot(page, 1)).toContainText('Being set up');
    await expectAccessible(page);
    await slotButton(page, 3, 'Fly this career').click();
    await expectDashboardOf(page, 'Tom Okafor');
    await button(page, 'Careers').click();
    await expect(slotButton(page, 1, 'Finish setup')).toBeEnabled();
  });
});

test('ready-made careers start from the setup and from a free slot', async ({ app, page, simulator }) => {
  // A locator is looked up again at each use, so this one serves the library inside the setup and
  // the one on the careers page.
  const rows = page.getByRole('list', { name: 'Ready-made careers' }).getByRole('listitem');
  await acceptTerms(app);
  await app.launch();
  const { careers } = await app.call((api) => api.careerLibrary.catalog());
  const bush = careers.find(({ category }) => category === 'bush');
  if (!bush) throw new Error('The library has no bush career.');

  await button(page, 'Continue').click();
  await drawAsOn(page, 'win32');
  await page.getByLabel('Full name').fill('Ines Duarte');
  // Each step has a button with the same name. Waiting for the next heading keeps a second click
  // from landing on the step before.
  for (const next of ['Which sim do you fly?', "What's in your hangar?", 'How will you start?']) {
    await button(page, 'Continue').click();
    await expect(page.getByRole('heading', { name: next })).toBeVisible();
  }
  await button(page, /Ready-made/).click();
  await button(page, 'Open the library').click();
  await button(page, 'Airline 3').click();
  await expect(rows).toHaveCount(3);
  await rows.first().getByRole('button', { name: 'Start' }).click();
  // A career started from the setup keeps the name typed there, whereas the one started from a
  // slot further down brings its own pilot.
  await expectDashboardOf(page, 'Ines Duarte');
  await expect(page.getByRole('region', { name: 'Next flight' })).toContainText('Accepted');
  await expect(page.getByRole('region', { name: 'Recent legs' }).getByRole('listitem')).toHaveCount(4);
  await expectAccessible(page);

  await button(page, 'Careers').click();
  await button(page, 'Career library').click();
  await expect(rows).toHaveCount(careers.length);
  await button(page, '03').click();
  await rows.first().getByRole('button', { expanded: false }).click();
  await expect(rows.first()).toContainText('In your hangar');
  await expectAccessible(page);
  // The words come from different fields and are in lower case. The click below fails if more than
  // one matching button is left, so the search has to narrow the list to this career.
  await page.getByRole('searchbox').fill(`${bush.homeBaseIcao} ${bush.pilot.name}`.toLowerCase());
  await button(page, 'Start in slot 03').click();
  await expectDashboardOf(page, bush.pilot.name);
  await expectAccessible(page);

  await simulator.flyHeldLeg();
  await expect(page.getByRole('dialog', { name: 'Flight complete' })).toContainText(bush.next.to);
  // The setup filled slot 1 and the library slot 3, which leaves 2.
  expect((await app.call((api) => api.careers.overview())).freeSlots).toEqual([2]);
});

test('a career that crashes a page can be left, even with a leg in the air', async ({ app, page }) => {
  await app.launch();
  await startCareer(app);
  await app.call(
    async (api, pilot) => {
      // Read before the second career is created, so the first entry is the one to switch back to.
      // The damage done below is then in the open career.
      const [first] = (await api.careers.overview()).careers;
      await api.careers.create({ slot: 2, pilot, tutorialSeen: [] });
      await api.careers.switchTo(first?.id ?? '');
    },
    { ...PILOT, name: 'Tom Okafor' },
  );
  await acceptCharter(app);
  // The app is stopped before its database is edited from outside, and reads the changed rows when
  // it launches again.
  await app.stop();
  // Neither update has a WHERE clause, so every aircraft type gets the category that brings the
  // live flight page down, and the held leg counts as being in the air.
  withConnection(join(app.userDataDir, 'velantra.db'), 'read-write', (db) =>
    db.exec("UPDATE aircraft_type SET category = 'x'; UPDATE active_flight SET status = 'in_flight'"),
  );
  await app.launch();
  await page.getByRole('complementary', { name: 'Sidebar' }).getByRole('button', { name: 'Live Flight' }).click();
  await expect(page.getByRole('heading', { name: 'Velantra has to restart' })).toBeVisible();

  await button(page, 'Open Careers').click();
  await expect(slot(page, 1)).toContainText('Maren de Wit');
  await expectAccessible(page);

  await button(page, /^Cancel flight ·/).click();
  // The first button opens a confirmation and this one gives it. The exact name tells them apart.
  await button(page, 'Cancel flight').click();
  await expect(page.getByText('has a flight in the air')).toBeHidden();

  await slotButton(page, 2, 'Fly this career').click();
  await expectDashboardOf(page, 'Tom Okafor');
});
