/*
 * Drives the running app through Playwright in two long scenarios about the flight briefing
 * dialog, reading the page as a player would and using `app.call` to change or read state
 * directly. Both scenarios start from `takeBlock`, which yields an accepted schedule, and look
 * into the dialog through `openTab`. The first briefs a leg straight from the schedule; the second
 * holds one leg from the time it has no plan until it stands flown in the logbook. Steps of a test
 * share one app and page, so each relies on the dialog, canned answers and settings that earlier
 * steps left behind.
 */
import type { Page } from '@playwright/test';
import { scheduleContractId } from '#shared/flights/rotation.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { answerNoPlan, answerPlan, answerWeather, PLAN_DOCUMENT } from './support/dispatchAnswers.ts';
import { expectAccessible } from './support/expectAccessible.ts';
import { joinAirline } from './support/joinAirline.ts';
import { openView } from './support/openView.ts';
import { startCareer } from './support/startCareer.ts';
import { type App, expect, test } from './support/test.ts';

const PENDING = 'Pending, fetch the SimBrief OFP';

/**
 * The pattern is anchored only at the start, so whatever follows in the dialog's name does not
 * matter. As a locator it is resolved anew at each use and survives closing and reopening the
 * dialog.
 */
const briefing = (page: Page) => page.getByRole('dialog', { name: /^Flight briefing/ });

/** Selects a tab and gives its pane. */
async function openTab(page: Page, name: string) {
  // Without `exact`, the button name matches as a substring, so a label may carry extra text, but
  // two matching buttons would make the click fail. The pane's name must match in full.
  await briefing(page).getByRole('navigation').getByRole('button', { name }).click();
  return briefing(page).getByRole('region', { name, exact: true });
}

/**
 * Needs a launched app. The returned block supplies the registration, legs and id parts that the
 * tests later compare with the screen.
 */
async function takeBlock(app: App) {
  await startCareer(app, { careerPath: 'airline', airlineLicense: 'B738', hangarCodes: ['B738'] });
  await joinAirline(app, 'AIE');
  // `accept` is given no schedule to take, so it is called only once `preview` has resolved. The
  // block that comes back is the result of `accept`, not of the preview.
  const block = await app.call((api) => api.schedule.preview({}).then(() => api.schedule.accept()));
  // The career and the schedule were changed behind the page's back, so the page is loaded again
  // before anything is read from it.
  await app.reload();
  return block;
}

test('a roster leg is briefed with its tail, the standing crew and a seated cabin', async ({ app, page }) => {
  let poolRequests = 0;
  // Playwright reports only sockets opened after the listener is attached, so this has to come
  // before `launch`.
  page.on('websocket', (socket) => {
    socket.on('framesent', ({ payload }) => {
      if (payload.includes('crew:pool')) poolRequests++;
    });
  });
  await app.launch({ development: true });
  const block = await takeBlock(app);
  await page.getByRole('button', { name: 'Airline schedule' }).click();
  await page.getByRole('button', { name: 'Details' }).first().click();

  await expect(briefing(page)).toContainText('Scheduled rotation leg');
  await expect(briefing(page)).toContainText(`Tail${block.registration}`);
  await expect(briefing(page)).toContainText(/NM × \$\d+\.\d\d\/nm \+ \$\d+ landing/);

  await test.step('the crew are colleagues from the pool', async () => {
    const crew = await openTab(page, 'Crew');
    // The filters keep every section or div that holds both the heading and a button, outer
    // wrappers included. Matches come in document order, so `last()` picks the innermost. An
    // element without a box gives NaN, which fails the comparison instead of passing as zero.
    const heightOf = async (title: string) =>
      (
        await crew
          .locator('section, div')
          .filter({ has: page.getByRole('heading', { name: title }) })
          .filter({ has: page.getByRole('button') })
          .last()
          .boundingBox()
      )?.height ?? Number.NaN;
    expect(await heightOf('Flight deck')).toBeLessThan(await heightOf('Cabin crew'));
    await crew.getByRole('button', { name: /First Officer$/ }).click();
    // The briefing is a dialog too, so the colleague's card is told apart by its text.
    const card = page.getByRole('dialog').filter({ hasText: 'Hours on type' });
    const pool = await app.call((api) => api.crew.pool());
    expect(pool.map(({ name }) => name)).toContain(await card.getByRole('heading', { level: 2 }).innerText());
    await page.keyboard.press('Escape');
    // Escape must close the card alone, since the next step goes on using the briefing beneath it.
    await expect(card).toBeHidden();
  });

  await test.step('every passenger has a seat', async () => {
    const cabin = await openTab(page, 'Passengers');
    // `parseInt` stops at the first character that is not a digit, so "150 of 162 seats sold"
    // gives 150, and the seat map must then be named "150 of 162 seats taken".
    const sold = Number.parseInt(await cabin.getByText(/of 162 seats sold/).innerText(), 10);
    const seatMap = cabin.getByRole('img', { name: `${sold} of 162 seats taken` });
    const tooltips = await seatMap.locator('title').allTextContents();
    // The lookahead drops free seats: a tooltip starting "12C · empty" is not counted, while "12C
    // · " followed by anything else is. The number left must equal the seats sold.
    expect(tooltips.filter((text) => /^\d+[A-F] · (?!empty)/.test(text))).toHaveLength(sold);
    const sizes = await seatMap
      .locator('text')
      .evaluateAll((texts) => texts.map((text) => getComputedStyle(text).fontSize));
    // Computed sizes are strings such as "9.5px"; `parseFloat` drops the unit, and the smallest
    // label decides.
    expect(Math.min(...sizes.map(Number.parseFloat))).toBeGreaterThanOrEqual(9);
    await expectAccessible(page);
  });

  await test.step('without the weather service both stations say so', async () => {
    const weather = await openTab(page, 'Weather');
    // This test never calls `answerWeather`, so both ends of the leg have to show the fallback
    // text.
    await expect(weather.getByText('No METAR available for this station.')).toHaveCount(2);
    await expect(weather.getByText('No TAF issued for this station.')).toHaveCount(2);
  });

  await test.step('the pool is read again after a flight, when a colleague may have left', async () => {
    // Earlier reads, such as the one in the crew step, may already be counted, so only growth from
    // here on matters. The page sends its request in its own time, hence the poll.
    const before = poolRequests;
    await app.call((api) => api.logbook.insertSample().then(() => api.logbook.replayCompletion()));
    await expect.poll(() => poolRequests).toBeGreaterThan(before);
  });

  await test.step('a double-decker seats its passengers on both decks', async () => {
    await app.call(async (api) => {
      // The rating comes before the refresh, so that the charters are refreshed with it already
      // held.
      await api.debug.grantRating('single:A380');
      await api.contracts.refreshCharter([]);
    });
    await app.reload();
    await openView(page, 'charter');
    await page.getByRole('button', { name: 'All aircraft' }).click();
    await page.getByRole('dialog').getByRole('button', { name: /A380/ }).click();
    await page.getByRole('button', { name: 'Done' }).click();
    await page.getByRole('button', { name: 'Details' }).first().click();
    const cabin = await openTab(page, 'Passengers');
    // An array makes `toHaveText` demand exactly these two headings in this order.
    await expect(cabin.getByText(/^\w+ DECK$/)).toHaveText(['MAIN DECK', 'UPPER DECK']);
  });
});

test('the full briefing shows the weather, and fills in when the plan arrives', async ({ app, page, simulator }) => {
  // Registered before launch, so the document is answered locally whenever the page asks for it.
  // The step on the OFP PDF tab looks for this body.
  await page.route(PLAN_DOCUMENT, (route) => route.fulfill({ contentType: 'text/html', body: 'The plan' }));
  await app.launch();
  const block = await takeBlock(app);
  const flight = await app.call(
    (api, contractId) => api.activeFlight.accept({ contractId, travelConsent: true }),
    scheduleContractId(block.airlineId, block.generatedAt, 0),
  );
  const { departureIcao, arrivalIcao } = flight;
  // EBBR is neither end of the leg as asked for here; its METAR is looked for only once the plan
  // has arrived.
  answerWeather(app, [departureIcao, arrivalIcao, 'EBBR']);
  // The weather has been asked for in vain, and the same run would wait a minute before it asked again.
  await app.restart();
  await openView(page, 'live-flight');
  await page.getByRole('button', { name: 'Full briefing' }).click();
  const fetchOfp = briefing(page).getByRole('button', { name: 'Fetch OFP' });

  await test.step('before a plan', async () => {
    await expect(briefing(page)).toContainText('OFP · Pending');
    // Three of the tabs depend on the plan and must say it is pending, while weather, comms, crew
    // and passengers already have content of their own.
    for (const [tab, text] of [
      ['Flight Plan', PENDING],
      ['Weather', 'TEMPO 2615/2620'],
      ['Comms', arrivalIcao],
      ['Crew', 'Pilot in command'],
      ['Passengers', 'Cabin manifest'],
      ['Weight & Fuel', PENDING],
      ['OFP PDF', 'No OFP PDF available yet'],
      ['Overview', PENDING],
    ] as const) {
      await expect(await openTab(page, tab)).toContainText(text);
    }
  });

  await test.step('a fetch that brings nothing says why', async () => {
    await fetchOfp.click();
    await expect(briefing(page).getByRole('alert')).toContainText('Pilot ID is not set');
    // The setting changes while the dialog stays open, so the next fetch has to pick it up without
    // a reload.
    await app.call((api) => api.settings.set('simbrief.pilot_id', '123456'));
    answerNoPlan(app);
    await fetchOfp.click();
    await expect(briefing(page).getByRole('alert')).toContainText('No OFP on file yet');
  });

  await test.step("another route's plan is not applied unasked", async () => {
    answerPlan(app, 'KJFK', 'KBOS');
    await fetchOfp.click();
    const question = page.getByRole('alertdialog');
    await expect(question).toContainText(`is for KJFK → KBOS, but your active flight is ${departureIcao}`);
    await question.getByRole('button', { name: 'Cancel' }).click();
    // The button being enabled again shows that the fetch is over, so the pending state checked
    // next is its outcome and not a moment before it.
    await expect(fetchOfp).toBeEnabled();
    await expect(briefing(page)).toContainText('OFP · Pending');
  });

  await test.step('the question about it goes with its flight, even when the same leg is taken again', async () => {
    // The KJFK to KBOS answer of the previous step still stands, so fetching raises the same
    // question.
    await fetchOfp.click();
    await expect(page.getByRole('alertdialog')).toBeVisible();
    await app.call(
      (api, contractId) =>
        Promise.all([api.activeFlight.release(), api.activeFlight.accept({ contractId, travelConsent: true })]),
      flight.contractId,
    );
    await expect(page.getByRole('alertdialog')).toBeHidden();
    await page.getByRole('button', { name: 'Full briefing' }).click();
  });

  await test.step('with a plan', async () => {
    answerPlan(app, departureIcao, arrivalIcao);
    await fetchOfp.click();
    await expect(briefing(page)).toContainText('SimBrief OFP · Ready');
    await expect(briefing(page).getByText('240/12 · 6+ SM')).toHaveCount(3);
    // Label and value sit in neighbouring elements, so their text runs together, as in "Block
    // time01:35"; `.*` skips what lies between the checked parts. `as const` keeps each pair a
    // tuple, so `tab` is a string and `text` a pattern.
    for (const [tab, text] of [
      ['Overview', /Block time01:35.*63,230kg · below MTOW.*VOLLA UL620 REFSO/],
      ['Flight Plan', /REFSOWaypointUL6205851\.81, 2\.67.*Avg wind045 \/ 32ETOPSNo/],
      ['Weather', /VIS6\+ SM.*SAT-49°C.*METAR EBBR/],
      ['Weight & Fuel', /Ramp \/ Taxi63,460 \/ 79,230Payload14,060 \/ 20,100.*Reserve \+ contingency1,670/],
    ] as const) {
      await expect(await openTab(page, tab)).toContainText(text);
    }
  });

  await test.step("the plan's document is shown, out of reach of the program", async () => {
    const frame = (await openTab(page, 'OFP PDF')).getByTitle('SimBrief OFP').contentFrame();
    await expect(frame.getByText('The plan')).toBeVisible();
    // Runs inside the frame. A barred parent throws, and the error's name is returned; a reachable
    // one would give a `typeof` result such as "object" and fail the check.
    const reach = await frame.locator('body').evaluate(() => {
      try {
        return typeof window.parent.api;
      } catch (error) {
        return (error as Error).name;
      }
    });
    expect(reach).toBe('SecurityError');
  });

  await test.step('the dialog reopens on the tab it was left on', async () => {
    await briefing(page).getByRole('button', { name: '← Live flight' }).click();
    await page.getByRole('button', { name: 'Full briefing' }).click();
    // OFP PDF was the last tab opened, and this button is taken as the sign of it.
    await expect(briefing(page).getByRole('button', { name: 'Open in browser' })).toBeVisible();
    await page.keyboard.press('Escape');
  });

  await test.step('the mail encloses the roster, the flight with its crew, and the plan', async () => {
    const letter = page.getByRole('region', { name: 'Open message' });
    // The leg was accepted twice, so a subject may occur more than once; the first match is read.
    const read = (subject: string) =>
      page.getByRole('region', { name: 'Messages' }).getByRole('button', { name: subject }).first().click();
    await openView(page, 'inbox');
    await read(`Your new schedule: ${block.legs.length} legs`);
    // Given an array, each leg must be found in a row of its own, in roster order.
    await expect(letter.getByRole('table', { name: 'Rostered legs' }).locator('tbody tr')).toContainText(
      block.legs.map(({ dep, arr }) => `${dep} → ${arr}`),
    );
    await read('Crew briefing');
    await expect(letter.getByRole('region', { name: 'Flight details' })).toContainText(
      new RegExp(`${flight.callsign}${departureIcao}.*${arrivalIcao}.*Registration${block.registration}`),
    );
    await expect(letter.getByRole('list', { name: 'Flight deck' })).toContainText(/Captain|First Officer/);
    await expect(letter.getByRole('list', { name: 'Cabin' })).toContainText('Purser');
    await read('Flight plan filed');
    await expect(letter.getByRole('region', { name: 'Filed plan' })).toContainText(
      /24 · VOLLA1S.*27L · LAM3A.*EBBR.*FL350.*Block fuel6,800 kg.*Take-off63,230 kg.*VOLLA UL620 REFSO/,
    );
    await expectAccessible(page);
  });

  await test.step('hours later, a refresh that brings the same reports does not make them new', async () => {
    // Half an hour of slack on either side keeps the label at "5h ago" although the test itself
    // takes some time.
    await page.clock.setSystemTime(Date.now() + 5.5 * HOUR_MS);
    await openView(page, 'live-flight');
    const weather = page.getByRole('main').getByText(/^Weather/);
    await expect(weather).toHaveText('Weather · 5h ago');
    await page.getByRole('button', { name: 'Refresh METAR' }).click();
    // Waiting for the button shows that the refresh has ended; otherwise the next line could pass
    // on the old label.
    await expect(page.getByRole('button', { name: 'Refresh METAR' })).toBeEnabled();
    await expect(weather).toHaveText('Weather · 5h ago');
    // `Date.now()` runs in the test process, so this puts the page back on real time before the
    // flight.
    await page.clock.setSystemTime(Date.now());
  });

  await test.step('the flown leg keeps its plan in the logbook', async () => {
    await simulator.flyHeldLeg();
    await page.getByRole('button', { name: 'Open in logbook' }).click();
    // The `s` flag lets `.*` run across line breaks in the report.
    await expect(page.getByRole('dialog', { name: 'Flight report' })).toContainText(
      /filed plan.*VOLLA UL620 REFSO.*FL350.*6,800 kg.*EBBR.*5 waypoints parsed/s,
    );
  });
});
