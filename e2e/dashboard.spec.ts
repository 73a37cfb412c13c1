/*
 * Checks what the dashboard's cards say as a career moves on: first for a new charter pilot, then
 * for an airline pilot who flies a charter and three rostered legs. Cards are found by their
 * region name and compared with text or patterns, often with labels and values run together.
 * Weather and flight plans are answered by the test, and flights are flown through the simulator
 * helper. In the second test the counts and averages build up from one flight to the next, so
 * adding or moving a flight changes the later expectations.
 */
import type { Locator, Page } from '@playwright/test';
import { scheduleContractId } from '#shared/flights/rotation.ts';
import { acceptCharter } from './support/acceptCharter.ts';
import { answerPlan, answerWeather } from './support/dispatchAnswers.ts';
import { expectAccessible } from './support/expectAccessible.ts';
import { joinAirline } from './support/joinAirline.ts';
import { openView } from './support/openView.ts';
import { REFUSAL, refuseRequests } from './support/refuseRequests.ts';
import { startCareer } from './support/startCareer.ts';
import { type App, expect, test } from './support/test.ts';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * Exact, so that asking for 'Career' does not also find a region whose name merely contains the
 * word.
 */
const card = (page: Page, name: string) => page.getByRole('region', { name, exact: true });

/**
 * Goes through the cards one after another, waiting for each. A string may match anywhere in the
 * card, while a pattern can use ^ and $ to rule out further text.
 */
async function expectCards(page: Page, texts: Record<string, string | RegExp>): Promise<void> {
  for (const [name, text] of Object.entries(texts)) await expect(card(page, name)).toContainText(text);
}

/**
 * Builds the contract's id from the airline, the time the roster was generated and the position of
 * the leg. Positions count from 0, so index 0 is the leg the dashboard calls 'Leg 1'.
 */
async function acceptLeg(app: App, index: number) {
  const block = await app.call((api) => api.schedule.get());
  if (!block) throw new Error('There is no roster.');
  const contractId = scheduleContractId(block.airlineId, block.generatedAt, index);
  return app.call((api, job) => api.activeFlight.accept(job), { contractId, travelConsent: true });
}

/** Presses the button that opens SimBrief, and keeps its request from the main process, which would start a browser. */
async function dispatchedLoad(page: Page, button: Locator): Promise<string | undefined> {
  await page.evaluate(() => {
    // Patched on the prototype, so a socket that is already open is covered too. Other messages
    // are passed on with their own socket as this.
    const { send } = WebSocket.prototype;
    WebSocket.prototype.send = function (data) {
      if (!String(data).includes('simbrief:open-dispatch')) return send.call(this, data);
      // Puts the original back after the first catch, so a later call patches a clean prototype.
      // The caught message is stored and not sent.
      WebSocket.prototype.send = send;
      sessionStorage.setItem('dispatch', String(data));
    };
  });
  await button.click();
  // Reads the passenger count out of the stored message. The result is undefined if there is none.
  return page.evaluate(() => sessionStorage.getItem('dispatch')?.match(/"pax":(\d+)/)?.[1]);
}

test('a new career is pointed at its first job, and briefs it from the dashboard', async ({ app, page }) => {
  const dialog = page.getByRole('dialog');
  // EHAM is the one airport given an answer, which is why the arrival shows 'No report available'
  // once a charter is accepted.
  answerWeather(app, ['EHAM']);
  await app.launch();
  await startCareer(app);

  // The word after 'Good' is left open, so the check does not hang on one particular greeting.
  await expect(page.getByRole('heading', { level: 1 })).toHaveText(/^Good \w+, Maren de Wit$/);
  await expectCards(page, {
    'Next flight': 'No airline contract yet.',
    Weather: /Current locationEHAM.*14°VFR240\/12vis 6\+ SMQ101814\/9/,
    Wallet: 'Not enough activity yet to chart a trend.',
    'Line check': '6 to go',
    'Operations center': /Standing by.*No flight/,
    'Upcoming rotation': 'No rostered schedule yet.',
    'Recent legs': 'Your logbook is empty.',
    Inbox: /[1-9] unread mail/,
    Career: /Charter pilot0 \/ \d+ miles into L2/,
    'Next milestone': 'Unlocks after',
    'Charter board': /from EHAM · \d+ on the board/,
    'Total hours': '0hNo flights this week0 legs flown',
    'Avg landing': 'no landings yet',
  });
  await expectAccessible(page);

  await page.getByRole('button', { name: 'All 7' }).click();
  await expect(dialog).toContainText(/00\/07.*7 ITEMS REMAINING/);
  await expectAccessible(page);
  await dialog.getByRole('button', { name: 'Charter board →' }).first().click();
  await expect(page.getByRole('heading', { level: 1 })).toContainText('Charter');
  await expect(dialog).toBeHidden();

  await app.call((api) => api.settings.set('simbrief.pilot_id', '123456'));
  const { departureIcao, arrivalIcao } = await acceptCharter(app);
  await expect(page.getByText('Active flight in progress')).toBeVisible();
  await expect(page.getByRole('img', { name: `Route from ${departureIcao} to ${arrivalIcao}` })).toBeVisible();
  await expectCards(page, {
    'Next flight': /CharterAccepted.*Block-/,
    Weather: /Here · departure.*Arrival.*No report available/,
    'Line check': /5 to go.*OptionalSettings/,
  });
  await expectAccessible(page);

  // The route is known only once a charter has been accepted, so the plan is prepared here. Its
  // block time then replaces the dash that the card showed before.
  answerPlan(app, departureIcao, arrivalIcao);
  await card(page, 'Next flight').getByRole('button', { name: 'Full briefing' }).click();
  await dialog.getByRole('button', { name: 'Fetch OFP' }).first().click();
  await expectCards(page, { 'Next flight': /Block01:35.*\d\d:\d\dz-\d\d:\d\dz/ });

  await test.step('SimBrief is asked to plan for the same load as from Live Flight', async () => {
    const load = await dispatchedLoad(page, dialog.getByRole('button', { name: 'Open SimBrief' }).first());
    // Without this check, two missing loads would be equal and the comparison below would pass.
    expect(load).toBeDefined();
    await page.keyboard.press('Escape');
    await page.getByRole('button', { name: 'Open live flight' }).click();
    expect(await dispatchedLoad(page, page.getByRole('button', { name: 'Open SimBrief' }))).toBe(load);
  });
});

test('an airline pilot works through the line check and on to the standing orders', async ({
  app,
  page,
  simulator,
}) => {
  const rotation = card(page, 'Upcoming rotation').getByRole('listitem');
  const refused = await refuseRequests(page);
  await app.launch({ development: true });
  await startCareer(app, { careerPath: 'airline', airlineLicense: 'B738', hangarCodes: ['B738'] });
  await app.call((api) => api.pilot.adjustXp(100_000));
  await joinAirline(app, 'TRA');
  await expect(page.getByText(/Flying for Transavia/)).toBeVisible();
  // The card has taken the first leg, so the rotation list starts at the second.
  await expectCards(page, { 'Next flight': /Leg 1 \/ \d+Ready/ });
  await expect(rotation.first().getByRole('button')).toHaveAccessibleName(/^Leg 2,/);

  await test.step('while a charter is held, the first leg is listed in the rotation', async () => {
    await app.call((api) => api.pilot.adjustMoney(400_000));
    await acceptCharter(app);
    // The charter now fills the 'Next flight' card, which moves the first leg back into the
    // rotation.
    await expect(rotation.first().getByRole('button')).toHaveAccessibleName(/^Leg 1,/);
    await simulator.flyHeldLeg({ touchdownFpm: -120 });
    await expectCards(page, { 'Avg landing': '−120fpmlast 1 · smooth', 'Total hours': '1 legs flown' });
  });

  await test.step('a leg pays what the card quoted', async () => {
    await expectCards(page, { 'Next flight': 'Ready' });
    // The last figure on the card is the pay. Its digits are compared with the payout of the
    // contract that is then accepted.
    const quoted = await card(page, 'Next flight').getByRole('definition').last().innerText();
    expect((await acceptLeg(app, 0)).payout).toBe(Number(quoted.replace(/\D/g, '')));
    await simulator.flyHeldLeg({ touchdownFpm: -180 });
    await expectCards(page, { 'Line check': '1/3' });
  });

  // Flies the second and third legs. The charter and the first leg already make two flights, so
  // index 1 brings the total to 3 and index 2 to 4. Waiting for that total makes sure a flight is
  // in the logbook before the next leg is accepted.
  for (const index of [1, 2]) {
    await acceptLeg(app, index);
    await simulator.flyHeldLeg({ touchdownFpm: -150 });
    await expectCards(page, { 'Total hours': `${index + 2} legs flown` });
  }

  await test.step('a card says nothing of what is not known', async () => {
    // With these reads refused, the patterns ending in $ make sure that a card stops after what it
    // does know and adds no zero or empty message that would pass for a fact.
    const channels = ['logbook:list', 'transactions:list', 'occ:get', 'inbox:list', 'contracts:list-charter'];
    for (const channel of channels) refused.add(channel);
    await app.reload();
    await expectCards(page, {
      Wallet: /available balance$/,
      'Operations center': /^Operations centerConsole$/,
      'Recent legs': /^Recent legsLogbook$/,
      Inbox: /new stories$/,
      'Charter board': /^Charter boardBoard$/,
      'Total hours': /\dh$/,
      'Avg landing': /-$/,
    });
    await openView(page, 'career');
    await expect(page.getByText('Your flights could not be loaded')).toBeVisible();
    // This is the text for a pilot without flights, which would be untrue here: the flights exist
    // and could not be loaded.
    await expect(page.getByText('Stats populate after your first completed flight.')).toBeHidden();
    await openView(page, 'dashboard');
    refused.clear();
  });

  await test.step('a roster that could not be read can be asked for again', async () => {
    refused.add('schedule:get');
    await openView(page, 'flights');
    await expect(page.getByRole('alert')).toContainText(REFUSAL);
    refused.clear();
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByRole('list', { name: 'Legs of the block' })).toBeVisible();
    await openView(page, 'dashboard');
  });

  await app.reload();
  // Three rostered legs are done, so the fourth is next. The average covers all four landings:
  // 120, 180, 150 and 150 add up to 600, which gives 150.
  await expectCards(page, {
    'Standing orders': /\d+\/\d+/,
    'Next flight': /Leg 4 \/ \d+Ready/,
    Wallet: /▲ \+.*last \d+ tx/,
    Career: 'Transavia',
    'Avg landing': '−150fpmlast 4 · smooth',
  });
  await expect(page.getByRole('img', { name: 'Balance over time' })).toBeVisible();
  await expect(card(page, 'Recent legs').getByRole('listitem')).toHaveCount(4);
  await expectAccessible(page);

  // The first entry of the logbook has to be the flight in the first row, so both must list the
  // flights from the same end.
  const [latest] = await app.call((api) => api.logbook.list());
  await card(page, 'Recent legs').getByRole('listitem').first().getByRole('button').click();
  await expect(page.getByRole('dialog')).toContainText(`${latest?.arrivalIcao}`);
});
