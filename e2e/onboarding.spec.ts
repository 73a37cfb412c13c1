/*
 * Walks new pilots through the first-run wizard in the running app, then reads back through the
 * app's own API what was stored. The helpers above the tests cover the stretches they share, and
 * each one waits for the step it leads to, so calls must follow the order of the wizard. The first
 * test takes the long route with simulator, Bridge and tour; the second adds failing storage, a
 * folder scan and a refused request; the third covers the tour of a single page and a second
 * career. Anything the app must find at start, such as the window size, is arranged before
 * app.launch().
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { drawAsOn } from './support/drawAsOn.ts';
import { expectAccessible } from './support/expectAccessible.ts';
import { expectInSight } from './support/expectInSight.ts';
import { joinAirline } from './support/joinAirline.ts';
import { openView } from './support/openView.ts';
import { startCareer } from './support/startCareer.ts';
import { expect, test } from './support/test.ts';

/**
 * A string name matches any part of the label and ignores case, so 'Continue' would also match
 * "Agree and continue". Where two such labels can be on screen together, pass an anchored pattern
 * or query with exact, because a click on two matches throws.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const tourCard = (page: Page) => page.getByRole('region', { name: 'Guided tour' });

test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * Waiting for the next heading matters because successive steps share the label Continue. Without
 * the wait, a second call could press the button of the step that is just leaving.
 */
async function continueTo(page: Page, title: string): Promise<void> {
  await button(page, 'Continue').click();
  await expect(heading(page, title)).toBeVisible();
}

async function agreeToTerms(page: Page): Promise<void> {
  await page.getByRole('checkbox').check();
  await button(page, 'Agree and continue').click();
}

/**
 * Expects the step before the airport list to be showing with its choice already made, and ends on
 * the review. The airport code must be one that the list can show.
 */
async function reviewWithBase(page: Page, icao: string): Promise<void> {
  await continueTo(page, 'Where will you be based?');
  await expect(button(page, 'Continue')).toBeDisabled();
  // However long the list, it is one Tab stop, and the arrow keys move within it.
  await page.getByRole('searchbox').focus();
  // Tab goes from the search box to the first airport, ArrowDown to the second and Enter picks it,
  // hence nth(1), which counts from zero.
  for (const key of ['Tab', 'ArrowDown', 'Enter']) await page.keyboard.press(key);
  await expect(page.getByRole('list', { name: 'Airports' }).getByRole('button').nth(1)).toHaveAttribute(
    'aria-pressed',
    'true',
  );
  // A single Tab from the second airport has to land on Back. If every airport were a Tab stop,
  // the focus would go to the third one instead.
  await page.keyboard.press('Tab');
  await expect(button(page, /^Back$/)).toBeFocused();
  // This choice replaces the airport picked with the keyboard, so the base that gets stored is the
  // one the caller named.
  await page.getByRole('searchbox').fill(icao);
  await page.getByText(icao, { exact: true }).click();
  await continueTo(page, 'Ready to go?');
}

/** Blanks a text out of the next request that carries it, so that the main process refuses that request. */
async function spoilNextRequestFor(page: Page, text: string): Promise<void> {
  // The patch lives in the page's own WebSocket prototype, so it must be installed after the last
  // page load and before the click that sends the request. A reload drops it.
  await page.evaluate((spoiled) => {
    const { send } = WebSocket.prototype;
    WebSocket.prototype.send = function (data) {
      // The original send is put back before the message goes out, so just one matching message is
      // altered and a retry passes whole. Messages without the text go through unchanged in the
      // meantime, and replace takes out the first occurrence only.
      if (String(data).includes(spoiled)) WebSocket.prototype.send = send;
      send.call(this, String(data).replace(spoiled, ''));
    };
  }, text);
}

test('a new player on a Mac accepts the terms, finds a Bridge, starts from zero, takes the tour and comes back', async ({
  app,
  page,
  startSim,
}) => {
  // Two Bridges run side by side: one is reached by typing its address, the other stays unknown to
  // the app until it is announced on the network.
  const [typed, announced] = [await startSim('bridge'), await startSim('bridge')];
  await page.setViewportSize({ width: 1024, height: 640 });
  await app.launch();
  // The wizard asks for no port, and the usual one may be taken on this machine.
  await app.call((api, port) => api.settings.set('sim.bridge_port', port), String(typed.config.port));
  await expectInSight(page.getByTitle('Status: '));
  await button(page, 'Get started').click();
  await button(page, 'Privacy Policy').click();
  await expect(page.getByRole('dialog', { name: 'Privacy Policy' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Agree and continue')).toBeDisabled();
  // Agreeing loads the page anew. The wait is set up together with the click, since a load that
  // finished before anyone listened would be missed.
  await Promise.all([page.waitForEvent('load'), agreeToTerms(page)]);

  await continueTo(page, 'Who are you?');
  await page.getByLabel('Callsign').fill('Kite');
  // Three characters, but a single letter once the blanks are trimmed, which is too short to go
  // on.
  await page.getByLabel('Full name').fill(' M ');
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.getByLabel('Full name').fill(' Maren de Wit ');
  await page.getByLabel('Country').selectOption('NL');
  await page.getByLabel('SimBrief ID').fill(' 123456 ');
  // The passport line takes the last word as the surname: " Maren de Wit " gives WIT, then << and
  // the other names as MAREN<DE, with < for each space. Being attached is enough here; the line
  // need not be visible.
  await expect(page.getByText('P<NLWIT<<MAREN<DE<<<')).toBeAttached();
  await expectAccessible(page);
  await drawAsOn(page, 'darwin');
  await continueTo(page, 'Which sim do you fly?');

  await test.step('each simulator brings its stock fleet, and only MSFS needs a Bridge', async () => {
    await button(page, /X-Plane 12/).click();
    await continueTo(page, "What's in your hangar?");
    await expect(page.getByText('8 of 164 selected')).toBeVisible();
    await expect(page.getByText('Bridge to your PC')).toBeHidden();
    // The main process already knows the choice while the wizard is still open, so going back and
    // picking again has to replace it there as well.
    expect(await app.call((api) => api.sim.getState())).toMatchObject({ simulator: 'xplane' });
    await page.getByRole('button', { name: 'Back', exact: true }).click();
    await button(page, /Microsoft Flight Simulator/).click();
    await continueTo(page, "What's in your hangar?");
    await expect(page.getByText('24 of 164 selected')).toBeVisible();
    await continueTo(page, 'Connect to your simulator');
  });

  // The locator is evaluated afresh at each use. Both the connected and the failed banner begin
  // with "Connect", so the filter finds it in either state.
  const banner = page.getByRole('status').filter({ hasText: /^Connect/ });
  await test.step('a search that finds nothing asks for the address', async () => {
    await expect(page.getByLabel('Bridge address')).toBeHidden();
    await button(page, 'Search my network').click();
    await expect(page.getByText('Nothing turned up.')).toBeVisible();
    const connect = page.getByRole('button', { name: 'Connect', exact: true });
    await expect(connect).toBeDisabled();
    // Only the host is typed. The port comes from the setting written right after launch, which is
    // why the failure message further down can name it.
    await page.getByLabel('Bridge address').pressSequentially(typed.config.host);
    await connect.click();
    await expect(banner).toHaveText('Connected via bridge');
    await expectInSight(banner);
    await typed.close();
    await expect(banner).toContainText(`Could not reach bridge at ${typed.config.host}:${typed.config.port}.`);
  });

  await test.step('a Bridge that answers is listed after the typed one, and takes over when picked', async () => {
    app.internet.announceBridge('Sim PC', announced.config);
    // The label depends on whether a search has been made before, so the pattern takes both.
    await button(page, /^Search (my network|again)/).click();
    const bridges = button(page, announced.config.host);
    // Both Bridges share one host, so the locator finds two entries. The second pattern allows
    // nothing but digits and dots after the name, which proves that the announced one is not
    // active yet.
    await expect(bridges).toHaveText([/^Manual address.*Active$/, /^Sim PC[\d.]+$/]);
    await expectAccessible(page);
    await bridges.last().click();
    // Once the announced Bridge is picked, the typed address leaves the list.
    await expect(bridges).toHaveText([/^Sim PC.*Active$/]);
    await expect(banner).toHaveText('Connected via bridge');
  });

  await continueTo(page, 'How will you start?');
  await expectInSight(page.getByText('-$50,000').first());
  await expect(button(page, 'Continue')).toBeDisabled();
  await button(page, 'Flight school graduate').click();
  await reviewWithBase(page, 'EHLE');
  await button(page, 'Begin career').click();

  await button(page, 'Start the tour').click();
  await expect(tourCard(page)).toContainText('THE BUILDING');
  await tourCard(page).getByRole('button', { name: 'Next' }).click();
  await expect(tourCard(page)).toContainText('Your dashboard');
  await button(page, 'Turn narration off').click();
  await expect(button(page, 'Play narration again')).toBeDisabled();
  await tourCard(page).getByRole('button', { name: 'Exit' }).click();
  await expect(page.getByText('Tour complete. Happy landings.')).toBeVisible();

  await app.restart();
  await expect(button(page, 'Open pilot profile')).toContainText('Maren de Wit');
  expect(await app.call((api) => api.pilot.get())).toMatchObject({
    callsign: 'Kite',
    careerPath: 'zero',
    homeBaseIcao: 'EHLE',
  });
  // The blanks around the SimBrief ID are gone, and the steps seen are the welcome and the two
  // stops shown before Exit. With these stored, the tour stays away after the restart.
  expect(await app.call((api) => api.settings.getAll())).toMatchObject({
    'simbrief.pilot_id': '123456',
    'tutorial.seen_steps': '["welcome.zero","building","dashboard"]',
  });
  await expect(tourCard(page)).toBeHidden();
  // Nothing in the test reconnects after the restart, so the link has come back from the stored
  // settings alone.
  await expect(page.getByTitle('Provider: bridge')).toHaveText('Connected');
});

test('an airline pilot scans for add-ons, picks ratings and survives a refused create', async ({ app, page }) => {
  // The add-on has to be on disk before the scan. Its aircraft.cfg names the type B738, which is
  // the one aircraft that the scan offers to add.
  const airframe = join(app.userDataDir, 'Community', 'sample-737', 'SimObjects', 'Airplanes', 'Sample737');
  mkdirSync(airframe, { recursive: true });
  writeFileSync(
    join(airframe, 'aircraft.cfg'),
    '[GENERAL]\nicao_type_designator = "B738"\n[FLTSIM.0]\ntitle = "Sample 737"\n',
  );
  // An init script runs before the page's own scripts, so the very first write to storage already
  // fails.
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new Error('Storage is full');
    };
  });
  await app.launch();
  await button(page, 'Get started').click();
  // The acceptance cannot be stored, and the player gets in all the same.
  await agreeToTerms(page);
  await continueTo(page, 'Who are you?');
  await drawAsOn(page, 'win32');
  await page.getByLabel('Full name').fill('Ines Duarte');
  await continueTo(page, 'Which sim do you fly?');
  await continueTo(page, "What's in your hangar?");

  await page.getByRole('button', { name: 'Scan', exact: true }).click();
  await button(page, 'Choose folder').click();
  const chooser = page.getByRole('dialog');
  await chooser.getByRole('textbox', { name: 'Folder' }).fill(join(app.userDataDir, 'Community'));
  await chooser.getByRole('button', { name: 'Choose this folder' }).click();
  await button(page, 'Add 1 to hangar').click();
  await expect(button(page, 'Choose folder')).toBeEnabled();
  await page.getByRole('searchbox').fill('embraer 175');
  await page.getByRole('checkbox', { name: /E175$/ }).check();
  // The 24 stock types of Microsoft Flight Simulator, one from the scan and the E175 ticked by
  // hand make 26.
  await expect(page.getByText('26 of 164 selected')).toBeVisible();
  await expectAccessible(page);

  // Drawn as on Windows, the wizard goes from the hangar straight to the start of the career, with
  // no Bridge step between.
  await continueTo(page, 'How will you start?');
  await button(page, 'Type-rated and hireable').click();
  await button(page, /^Boeing 737/).click();
  await button(page, /^Daher TBM/).click();
  await button(page, /^Pilatus PC/).click();
  await expectAccessible(page);
  await reviewWithBase(page, 'LPPT');

  await spoilNextRequestFor(page, 'LPPT');
  await button(page, 'Begin career').click();
  await expect(page.getByRole('alert')).toHaveText('Home base is required');
  // The spoiled request was the only one, so the same button now succeeds without the base being
  // entered again.
  await button(page, 'Begin career').click();
  await button(page, "I'll explore myself").click();

  await app.restart();
  // The terms are asked for again because their acceptance could not be stored, while the pilot is
  // still there.
  await agreeToTerms(page);
  await expect(button(page, 'Open pilot profile')).toContainText('Ines Duarte');
  const pilot = await app.call((api) => api.pilot.get());
  expect(pilot).toMatchObject({ careerPath: 'airline', level: 12, homeBaseIcao: 'LPPT' });
  // arrayContaining ignores order and extra entries. The E175 was ticked in the hangar and not
  // among the ratings, yet it has to be licensed too.
  expect(pilot?.licenses).toEqual(expect.arrayContaining(['B738', 'TBM9', 'PC24', 'E175']));
});

test('a page explains itself, and a second pilot may ask for the tour after all', async ({ app, page }) => {
  await app.launch({ development: true });
  await startCareer(app, { careerPath: 'airline', airlineLicense: 'A20N', ladderLicenses: ['DH8D'] });
  await joinAirline(app, 'WIF');
  await openView(page, 'flights');
  await button(page, 'Explain this page').click();
  await expect(tourCard(page)).toContainText('ROSTER · 1');
  // Control+K hides the card without ending the tour; after Escape the same stop is back and the
  // loop can go on.
  await page.keyboard.press('Control+k');
  await expect(tourCard(page)).toBeHidden();
  await page.keyboard.press('Escape');
  for (const name of ['Next', 'Next', 'Finish']) await tourCard(page).getByRole('button', { name }).click();
  // The tour of one page ends silently, unlike the full tour, which reports that it is complete.
  await expect(page.getByText(/ROSTER ·|Tour complete/)).toBeHidden();

  await app.call((api) => api.pilot.reset());
  await app.reload();
  await page.getByLabel('Full name').fill('Tom Okafor');
  // A second pilot goes from the name straight to the start of the career: terms, simulator and
  // hangar are not asked for again.
  await continueTo(page, 'How will you start?');
  await button(page, 'Flight school graduate').click();
  await reviewWithBase(page, 'DNMM');
  await spoilNextRequestFor(page, 'DNMM');
  await button(page, 'Begin career').click();
  await expect(page.getByRole('alert')).toBeVisible();
  // The box is ticked after the refusal, so the second attempt must send the current state of the
  // form and not a copy of the first.
  await page.getByRole('checkbox', { name: 'Show me around again' }).check();
  await button(page, 'Begin career').click();
  await expect(button(page, 'Start the tour')).toBeVisible();
});
