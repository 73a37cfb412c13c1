/*
 * Checks the charter board, and the board for owned aircraft, against the job lists that the app
 * returns for them. Expected counts and orders are worked out in the test from those lists, so no
 * fixed numbers of jobs are needed. The first test works through one board step by step, and a
 * filter or sort order left on carries over into the next step. The second buys an aircraft,
 * leaves the pilot almost without money, then grants the quoted price and follows the trip to the
 * job's departure airport.
 */
import type { Locator } from '@playwright/test';
import type { FlightContract, JobTerms } from '#shared/flights/flightContract.ts';
import { worldRegionForCountry } from '#shared/geo/worldRegion.ts';
import { holdAnimations } from './support/holdAnimations.ts';
import { openView } from './support/openView.ts';
import { pickFilter } from './support/pickFilter.ts';
import { REFUSAL, refuseRequests } from './support/refuseRequests.ts';
import { PILOT, startCareer } from './support/startCareer.ts';
import { expect, test } from './support/test.ts';

/** Waits until the list begins with the first few of these jobs. */
async function expectLeading(list: Locator, jobs: JobTerms[]): Promise<void> {
  const rows = list.getByRole('listitem');
  // Checks at most three rows, each waiting for its own name. With fewer jobs it checks fewer
  // rows, and with an empty list it checks nothing.
  for (const [index, { departureIcao, arrivalIcao }] of jobs.slice(0, 3).entries()) {
    await expect(rows.nth(index).getByRole('button', { name: / to / })).toHaveAccessibleName(
      `${departureIcao} to ${arrivalIcao}`,
    );
  }
}

test('a pilot filters, pins and refreshes the board, then accepts a charter', async ({ app, page }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const dialog = page.getByRole('dialog');
  const list = page.getByRole('region', { name: 'Contracts' });
  const rows = list.getByRole('listitem');
  // Asks the app again at each call. Steps that change the board need this, because a list read
  // earlier goes out of date.
  const listJobs = async () => (await app.call((api) => api.contracts.listCharter())).contracts;
  // The anchor keeps a count of 5 from being satisfied by '15 of'.
  const expectShown = (count: number) =>
    expect(list.getByRole('status').first()).toHaveText(new RegExp(`^${count} of`));

  await app.launch({ development: true });
  await startCareer(app);
  await app.call((api) => api.pilot.adjustMoney(100_000));
  // Replaces the page's timers and clock. It is done before the board opens, so that the timers
  // the board sets can be driven by runFor.
  await page.clock.install();
  await openView(page, 'charter');

  await test.step('a job that leaves the board before it is confirmed can no longer be', async () => {
    await button('From EHAM').click();
    await button('Accept flight →').click();
    await expect(button('Accept')).toBeEnabled();
    // Takes the first job from EHAM in the app's order, and the step relies on that being the one
    // the open dialog shows.
    const leaving = (await listJobs()).find(({ departureIcao }) => departureIcao === 'EHAM');
    await app.call(async (api, contractId) => {
      // Accepting takes the job off the board, and releasing it straight away leaves the pilot
      // free for the later steps.
      await api.activeFlight.accept({ contractId, travelConsent: false });
      await api.activeFlight.release();
    }, leaving?.id ?? '');
    // Fires the timers due within a minute without waiting for one, which is how the open dialog
    // gets to notice that the job is gone.
    await page.clock.runFor(60_000);
    await expect(dialog).toHaveText('Flight reference data unavailable.');
    await page.keyboard.press('Escape');
    // The button is a toggle: this second click turns the filter off again.
    await button('From EHAM').click();
  });

  // Read after the job above has left the board. A list taken earlier would be one too long for
  // the counts that follow.
  const jobs = await listJobs();
  await expectShown(jobs.length);

  await test.step('filters add up, and one button clears them', async () => {
    const local = jobs.filter(({ departureIcao }) => departureIcao === 'EHAM');
    await button('From EHAM').click();
    await expectShown(local.length);
    await button('All aircraft').click();
    await dialog.getByRole('searchbox').fill('c172');
    await dialog.getByRole('button', { name: /C172/ }).click();
    await button('Done').click();
    await expectShown(local.filter(({ aircraftCode }) => aircraftCode === 'C172').length);
    // By now the airport, the aircraft and a search that matches nothing are all set, so going
    // back to the full count shows that one button clears the three of them.
    await page.getByRole('searchbox').fill('nowhere at all');
    await button('Clear filters').click();
    await expectShown(jobs.length);
  });

  await test.step('the dropdowns narrow by distance and region, and Escape chooses nothing', async () => {
    // The lower bound is included and the upper is not: a job of 300 NM counts, one of 1500 NM
    // does not.
    const middling = jobs.filter(({ distanceNm }) => distanceNm >= 300 && distanceNm < 1500);
    const countries = await app.call(async (api) =>
      Object.fromEntries((await api.airports.list()).map(({ icao, country }) => [icao, country])),
    );
    // One end in Europe is enough, so a job that leaves or enters the region is counted too.
    const touchesEurope = ({ departureIcao, arrivalIcao }: JobTerms) =>
      [departureIcao, arrivalIcao].some((icao) => worldRegionForCountry(countries[icao]) === 'europe');
    await pickFilter(page, 'Any distance', '300–1500 NM');
    await expectShown(middling.length);
    await pickFilter(page, 'Worldwide', 'Europe');
    await expectShown(middling.filter(touchesEurope).length);
    // The dropdown's button is named after its current choice. That is also how the later call
    // finds it, which works because Escape left 'Europe' chosen.
    await button('Europe').click();
    await expect(page.getByRole('option', { selected: true })).toHaveText('Europe');
    await page.keyboard.press('Escape');
    await expect(page.getByRole('listbox')).toBeHidden();
    // Taking the distance off first leaves the region filter on by itself, so it is now checked
    // against the whole list.
    await pickFilter(page, '300–1500 NM', 'Any distance');
    await expectShown(jobs.filter(touchesEurope).length);
    await pickFilter(page, 'Europe', 'Worldwide');
    await button('In my sim').click();
    await expectShown(jobs.filter(({ aircraftCode }) => PILOT.hangarCodes?.includes(aircraftCode)).length);
    await button('In my sim').click();
  });

  await test.step('each column sorts, a second click turns it round, and the order runs on over the pages', async () => {
    // The order of the entries matters. The first click on Reward puts the highest first and on
    // Distance the shortest, and Distance stands twice in a row because the second click reverses
    // it. Route compares departures alone, so jobs can tie: toSorted is stable and keeps tied jobs
    // in their listed order, and the board has to do the same.
    const orders: [string, (a: FlightContract, b: FlightContract) => number][] = [
      ['Route', (a, b) => a.departureIcao.localeCompare(b.departureIcao)],
      ['Aircraft', (a, b) => a.aircraftCode.localeCompare(b.aircraftCode)],
      ['Reward', (a, b) => b.payout - a.payout],
      ['Distance', (a, b) => a.distanceNm - b.distanceNm],
      ['Distance', (a, b) => b.distanceNm - a.distanceNm],
      ['Deadline', (a, b) => a.deadlineAt - b.deadlineAt],
    ];
    for (const [column, order] of orders) {
      await list.getByRole('button', { name: column }).click();
      // toSorted returns a copy. jobs itself must keep its order, since later checks pick from it
      // by position.
      await expectLeading(list, jobs.toSorted(order));
    }
    await button('Next →').click();
    await expect(list.getByRole('navigation', { name: 'Pages' })).toContainText('Showing 101–');
    // A page holds 100 jobs, so the second begins at index 100, shown as 101. The board is still
    // sorted by deadline here, so comparing it with the unsorted list relies on the app listing
    // jobs in that order.
    await expectLeading(list, jobs.slice(100));
    await button('← Prev').click();
    await expectLeading(list, jobs);
  });

  await test.step('a pin holds a job on top through a sort, a refresh and a reload', async () => {
    // The board is in the order of jobs again, so the fourth row is jobs[3]. The later steps find
    // the pinned job by that index.
    await rows.nth(3).getByRole('button', { name: / to / }).press('Enter');
    await button('Pin').click();
    await list.getByRole('button', { name: 'Reward' }).click();
    await list.getByRole('button', { name: 'Refresh' }).click();
    // Waiting for this text gives the refresh time to finish before the longer list is read.
    await expect(list).toContainText('Resets in');
    expect((await listJobs()).length).toBeGreaterThan(jobs.length);
    await app.reload();
    await openView(page, 'charter');
    // Still pinned after a reload, so the pin is kept somewhere that outlives the page.
    await expect(rows.first().getByRole('img', { name: 'Pinned' })).toBeVisible();
    await expect(rows.first()).toContainText(`${jobs[3]?.departureIcao}`);
  });

  await test.step('a row opens its airports, its aircraft and its briefing', async () => {
    await rows.first().getByRole('button', { name: jobs[3]?.arrivalIcao, exact: true }).click();
    await expect(dialog).toContainText(`Arrival${jobs[3]?.arrivalIcao}`);
    await page.keyboard.press('Escape');
    await rows.first().getByRole('button', { name: jobs[3]?.aircraftCode, exact: true }).click();
    await expect(dialog).toContainText('Min runway');
    await page.keyboard.press('Escape');
    await rows.first().getByRole('button', { name: 'Details' }).click();
    await expect(dialog).toHaveAccessibleName(/^Flight briefing/);
    await page.keyboard.press('Escape');
  });

  await test.step('an airport’s sheet leads to the jobs that touch it', async () => {
    // The refresh added jobs, so the counts in this step need a new list instead of jobs.
    const board = await listJobs();
    await openView(page, 'airports');
    await page.getByRole('searchbox').fill('schiphol');
    await expect(page.getByRole('heading', { name: 'EHAM' })).toBeVisible();
    await button('Fly here').click();
    await expect(page.getByText('Filtered to flights touching EHAM')).toBeVisible();
    await expectShown(board.filter((job) => [job.departureIcao, job.arrivalIcao].includes('EHAM')).length);
    await button('Clear').click();
    await expectShown(board.length);
  });

  await test.step('accepting leads to the live flight, and bars a second job', async () => {
    await button('From EHAM').click();
    await button('Accept flight →').click();
    await expect(dialog).toContainText("You're already at the departure airport.");
    await button('Accept').click();
    await expect(list).toBeHidden();
    expect(await app.call((api) => api.activeFlight.get())).toMatchObject({ departureIcao: 'EHAM' });
    await openView(page, 'charter');
    await expect(page.getByText('Active flight in progress')).toBeVisible();
    await expect(button('On a flight')).toBeDisabled();
  });
});

test('an owner pays the quoted ferry and trip to fly a job in their own aircraft', async ({ app, page }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const dialog = page.getByRole('dialog');
  // Without a pilot this gives NaN, which fails the final comparison with 0 instead of passing for
  // an empty wallet.
  const money = async () => (await app.call((api) => api.pilot.get()))?.money ?? Number.NaN;
  // adjustMoney takes a change, not a balance, so the difference is sent: with 500 in the wallet,
  // setMoney(1) sends -499.
  const setMoney = async (amount: number) =>
    app.call((api, change) => api.pilot.adjustMoney(change), amount - (await money()));

  const refused = await refuseRequests(page);
  await app.launch({ development: true });
  await startCareer(app, { careerPath: 'airline', airlineLicense: 'B738', hangarCodes: ['B738'] });
  await setMoney(500_000_000);
  const bought = await app.call((api) => api.aircraftShop.buyNew({ aircraftCode: 'B738', registration: 'PH-OWN' }));
  const stand = bought.owned.locationIcao;
  await setMoney(1);
  // Added after the purchase and before the board opens, so the board's first attempt to read the
  // fleet fails.
  refused.add('aircraft-shop:list');
  await openView(page, 'charter');
  await button('Own aircraft').click();

  await test.step('a fleet that cannot be read is not taken for one that fits no job', async () => {
    await expect(page.getByRole('alert')).toContainText(`Your fleet could not be read${REFUSAL}`);
    refused.clear();
    await button('Try again').click();
    await expect(page.getByRole('alert')).toBeHidden();
  });

  await test.step('this board has filters and columns of its own', async () => {
    const list = page.getByRole('region', { name: 'Contracts' });
    const { contracts } = await app.call((api) => api.contracts.listByoCharter());
    const middling = contracts.filter(({ distanceNm }) => distanceNm >= 300 && distanceNm < 1500);
    await pickFilter(page, 'Any distance', '300–1500 NM');
    await list.getByRole('button', { name: 'Pax' }).click();
    await expect(list.getByRole('status').first()).toContainText(`${middling.length} of ${contracts.length}`);
    await expectLeading(
      list,
      middling.toSorted((a, b) => b.pax - a.pax),
    );
    await pickFilter(page, '300–1500 NM', 'Any distance');
    await list.getByRole('button', { name: 'Details' }).first().click();
    await expect(dialog).toHaveAccessibleName(/^Flight briefing/);
    await page.keyboard.press('Escape');
  });

  await button('Flyable only').click();

  await test.step('a job is briefed in the owned aircraft, with the passengers that the board names', async () => {
    const { contracts } = await app.call((api) => api.contracts.listByoCharter());
    // If the type were missing, both limits would become NaN and no job would count as flyable.
    // Math.max of nothing is -Infinity, so the load check below would fail.
    const type = (await app.call((api) => api.aircraft.list())).find(({ code }) => code === 'B738');
    const flyable = contracts.filter(
      ({ pax, distanceNm }) => pax <= Number(type?.paxMax) && distanceNm <= Number(type?.rangeNm),
    );
    await page.getByRole('main').getByRole('button', { name: 'Details' }).first().click();
    await expect(dialog).toContainText('PH-OWN');
    // The board is still sorted by Pax from the step before, largest first, so the first row has
    // the highest flyable load. With flyable loads of 120 and 160 the text would be 'load160 /'.
    await expect(dialog).toContainText(`load${Math.max(...flyable.map(({ pax }) => pax))} /`);
    await page.keyboard.press('Escape');
  });

  // Finds rows that show extra miles and don't mention the airport where the aircraft stands, so
  // accepting one involves a ferry.
  const elsewhere = page.getByRole('listitem').filter({ hasText: /\+[\d,]+ NM/, hasNotText: stand });
  await elsewhere.first().getByRole('button', { name: / to / }).press('Enter');
  await expect(button('Pick an aircraft')).toBeDisabled();
  await button(/^PH-OWN/).click();
  await button('Accept Flight').click();
  await expect(dialog).toContainText(`PH-OWN is parked at ${stand}`);
  await expect(dialog).toContainText('Insufficient funds. You only have $1.');
  await expect(button('Position & Accept')).toBeDisabled();

  // Takes the last figure in the dialog and strips everything but digits: '$1,234' becomes 1234.
  // Granting exactly that amount is what lets the balance be checked against 0 at the end.
  const quoted = await dialog.getByRole('definition').last().innerText();
  await setMoney(Number(quoted.replace(/\D/g, '')));
  // Set up before the click that begins the trip. The end of the trip is checked while the hold is
  // on, and it is released before 'Continue'.
  const releaseAnimations = await holdAnimations(page);
  await button('Position & Accept').click();

  await test.step('a skipped trip stands at its end, and stays there', async () => {
    await button('Skip').click();
    await page.clock.runFor(100);
    await expect(dialog.filter({ hasText: 'Positioning' })).toContainText(/On stand.*TO GO0 NM/);
    await releaseAnimations();
    await button('Continue').click();
  });
  await expect(button('Already on a flight')).toBeDisabled();

  const flight = await app.call((api) => api.activeFlight.get());
  expect(flight?.registration).toBe('PH-OWN');
  const { owned } = await app.call((api) => api.aircraftShop.list());
  // Comparing arrays also compares their length, so the pilot must own exactly one aircraft, and
  // it must now stand where the job departs.
  expect(owned).toMatchObject([{ id: flight?.ownedAircraftId, locationIcao: flight?.departureIcao }]);
  expect(await money()).toBe(0);
});
