/*
 * Plays three long stories through the real page: employment at several airlines, a recruit's type
 * rating, and the airline and airport directories. Page actions go through buttons and fields,
 * while app.call asks the main process directly, either to set the scene or to check what the page
 * claims. Within a story the steps share one career and build on each other, so their order
 * matters: a contract, filter or window size set in one step holds in the next. Some steps make
 * chosen channels fail to see where the page shows the refusal.
 */
import type { Page } from '@playwright/test';
import type { Airline } from '#shared/airlines/airline.ts';
import { worldRegionForCountry } from '#shared/geo/worldRegion.ts';
import { expectInSight } from './support/expectInSight.ts';
import { joinAirline } from './support/joinAirline.ts';
import { openView } from './support/openView.ts';
import { pickFilter } from './support/pickFilter.ts';
import { REFUSAL, refuseRequests } from './support/refuseRequests.ts';
import { startCareer } from './support/startCareer.ts';
import { expect, test } from './support/test.ts';

/**
 * Bound to a page once, so that the tests can write button('CHANGE'). With a string, exact demands
 * the whole name in the same case, which keeps 'NAME' apart from 'NAME ↑'. It has no effect on a
 * pattern, so patterns bring their own anchors.
 */
const buttonsOf = (page: Page) => (name: string | RegExp) => page.getByRole('button', { name, exact: true });

const byName = (a: Airline, b: Airline) => a.name.localeCompare(b.name);

test('a pilot finds an airline, signs, moves base, weighs a switch and resigns', async ({ app, page }) => {
  const button = buttonsOf(page);
  const agreement = page.getByRole('dialog', { name: 'Employment Agreement' });
  const offers = page.getByRole('list', { name: 'Open offers' });
  const board = page.getByRole('list', { name: 'Available airlines' });
  const letter = page.getByLabel('Open message');
  // Reads the pilot from the main process, so a comparison does not rest on what the page happens
  // to display.
  const pilot = () => app.call((api) => api.pilot.get());
  // Needs the Contracts view with its board in front, and leaves the employment agreement open and
  // unsigned. The name goes into a pattern as it is, so it must not contain characters with a
  // meaning there.
  const openOfferOf = async (name: string) => {
    await page.getByPlaceholder('Search airlines…').fill(name);
    await board.getByRole('button', { name, exact: true }).click();
    await button(new RegExp(`^Apply.* ${name}`)).click();
    await expect(letter).toContainText(`Your application to ${name}`);
    await letter.getByRole('button', { name: 'Review & sign contract' }).click();
  };

  // The set is consulted while the test runs: a channel added to it is refused from then on, and
  // clear lets requests through again.
  const refused = await refuseRequests(page);
  // Clicks the confirming button while its channel is refused, and expects the message to be
  // within view. The set is cleared afterwards but the dialog is left as it stands, so callers
  // click the same button again to show that a second attempt succeeds.
  async function expectRefusalInSight(channel: string, confirm: string | RegExp) {
    refused.add(channel);
    await button(confirm).click();
    await expectInSight(page.getByText(REFUSAL));
    refused.clear();
  }

  // The story adjusts experience and reputation through requests that have a handler in
  // development builds only.
  await app.launch({ development: true });
  await startCareer(app, { careerPath: 'airline', airlineLicense: 'B738', hangarCodes: ['B738'] });
  await app.call((api) => api.pilot.adjustXp(100_000));
  // The experience was granted behind the page's back, so the page is loaded anew to start from
  // the raised level.
  await app.reload();
  await button('Contracts').click();

  // The offers are awaited first because they push the filters down. In a window 768 pixels high,
  // the region menu then has little room, and its last option shows whether it still fits.
  await test.step('below the open offers, a menu opens in full view', async () => {
    await page.setViewportSize({ width: 1366, height: 768 });
    await expect(offers).toBeVisible();
    await button('Region').click();
    await expectInSight(page.getByRole('option').last());
    await page.keyboard.press('Escape');
    await page.setViewportSize({ width: 1600, height: 1000 });
  });

  await test.step('the filters narrow the board and outlast a reload', async () => {
    await button('Fleet type').click();
    await page.keyboard.type('b738');
    await page.getByRole('option', { name: /^B738/ }).click();
    // No airline of this name passes the B738 filter, so the board is empty. After the reload, a
    // button labelled B738 proves that the filter was kept. The next step counts carriers without
    // touching the search box, so the search text must not survive the reload.
    await page.getByPlaceholder('Search airlines…').fill('easyJet');
    await expect(page.getByText('No matches')).toBeVisible();
    await app.reload();
    await button('Contracts').click();
    await button('B738').click();
    await page.getByRole('option', { name: 'Any fleet type' }).click();
  });

  await test.step('the dropdowns add up, the sort turns round, and scrolling reaches the last row', async () => {
    const airlines = (await app.call((api) => api.airlines.list())).sort(byName);
    // Each row holds the label of an unset filter, the option to pick and a test that repeats the
    // option's meaning on the raw airlines. 'In my sim' comes down to B738, the one hangar code
    // this career started with.
    const filters: [string, string, (airline: Airline) => boolean][] = [
      ['Region', 'Europe', ({ country }) => worldRegionForCountry(country) === 'europe'],
      ['Type', 'Full', ({ airlineType }) => airlineType === 'full_service'],
      ['Alliance', 'SkyTeam', ({ alliance }) => alliance === 'SkyTeam'],
      ['All aircraft', 'In my sim', ({ fleet }) => fleet.some(({ aircraftCode }) => aircraftCode === 'B738')],
    ];
    // The filters stay on while the loop goes round, so left shrinks with them and the count must
    // match all filters so far: Europe, then Europe and full service, and so on.
    let left = airlines;
    for (const [filter, option, passes] of filters) {
      await pickFilter(page, filter, option);
      left = left.filter(passes);
      await expect(page.getByText(`${left.length} carriers`, { exact: true })).toBeVisible();
    }
    // A set filter is labelled with its choice, so it is found by option here and not by its first
    // name. The aircraft filter goes back to 'All aircraft', the others to 'All'.
    for (const [, option] of filters) await pickFilter(page, option, option === 'In my sim' ? 'All aircraft' : 'All');

    const rows = board.getByRole('listitem');
    // The first click sorts by name from A on and adds an arrow to the label, so the second click
    // has to look for 'NAME ↑'. That one reverses the order, which puts the first airline of the
    // sorted list in the last row.
    await button('NAME').click();
    await expect(rows.first()).toContainText(`${airlines[0]?.name}`);
    await button('NAME ↑').click();
    await expect(rows.first()).toContainText(`${airlines.at(-1)?.name}`);
    await board.evaluate((list) => list.scrollIntoView({ block: 'end' }));
    await expect(rows.last()).toContainText(`${airlines[0]?.name}`);
    await expect(rows.last()).toBeInViewport();
    // The last airline was reached with fewer than 30 rows in the document, so the board draws
    // just the rows near the visible part. Counting rows therefore says nothing about how many
    // airlines match.
    expect(await rows.count()).toBeLessThan(30);
  });

  await test.step('the pay scale grows with the level, and marks the pilot’s own', async () => {
    await page.getByPlaceholder('Search airlines…').fill('Transavia');
    await board.getByRole('button', { name: 'Transavia', exact: true }).click();
    await button('Show pay scale').click();
    const scale = page.getByRole('table', { name: 'Pay scale' }).getByRole('row');
    // Row 0 holds the column headings, so level 1 is at index 1. The last row is matched by its
    // beginning, because a level cell can also carry the mark 'You'.
    await expect(scale.nth(1).getByRole('cell')).toHaveText(['L1', '$345/hr', '$1,955']);
    await expect(scale.last().getByRole('cell')).toHaveText([/^L30/, '$1,145/hr', '$4,355']);
    await expect(scale.filter({ hasText: 'You' })).toContainText(`L${(await pilot())?.level} You`);

    const apply = button(/^Apply/);
    // The sheen is a transition on the button's ::after element, so its duration is read from the
    // computed style of that element. Zero seconds means that reduced motion is respected.
    await apply.hover();
    const sheen = await apply.evaluate((element) => getComputedStyle(element, '::after').transitionDuration);
    expect(sheen, 'reduced motion').toBe('0s');
    await button('Back to airlines').click();
  });

  await test.step('a refusal shows in the open contract, and a signature takes the chosen base', async () => {
    await openOfferOf('Transavia');
    // Signing stays barred until the form is filled in; the base and the ticked box come next.
    await expect(button('SIGN CONTRACT')).toBeDisabled();
    await agreement.getByLabel('Home base').selectOption('EHRD');
    await agreement.getByRole('checkbox').check();
    const openForMe = page.getByRole('main').getByText(/^Open for me/);
    const offered = `${await openForMe.textContent()}`;
    // The fall in reputation closes the offer while its contract is open. The box is still ticked
    // when the button is found disabled, so the standing alone bars it. Adding 80 opens the way
    // again for the signature below.
    await app.call((api) => api.pilot.adjustReputation(-100));
    await expect(openForMe, 'a standing that falls elsewhere reaches the page').not.toHaveText(offered);
    await expect(button('SIGN CONTRACT')).toBeDisabled();
    await app.call((api) => api.pilot.adjustReputation(80));
    await expectRefusalInSight('pilot:apply-airline', 'SIGN CONTRACT');
    // The same click now goes through, with the base chosen before the refusal: EHRD appears both
    // on the page and in the pilot's record.
    await button('SIGN CONTRACT').click();
    await expect(page.getByText('EMPLOYMENT PASS')).toBeVisible();
    await expect(offers).toBeHidden();
    await expect(page.getByRole('main')).toContainText('Home baseEHRD');
    expect(await pilot()).toMatchObject({ airlineBaseIcao: 'EHRD' });
  });

  await test.step('a leg is held', async () => {
    await button('Airline schedule').click();
    await button('Begin flight →').click();
    await expect(button('Begin flight →')).toBeHidden();
    // The next steps quote the cost of cancelling this leg, so the test waits until the main
    // process really holds it.
    await expect.poll(() => app.call((api) => api.activeFlight.get())).not.toBeNull();
    await button('Contracts').click();
  });

  // From here to the end of the story the window is small, which gives the checks for being in
  // sight something to catch and makes the agreement longer than its dialog.
  await page.setViewportSize({ width: 1024, height: 640 });

  await test.step('another airline’s contract warns of the leg that it would cancel', async () => {
    await openOfferOf('Ryanair');
    await expect(agreement).toContainText('You’re currently employed at Transavia.');
    await expect(agreement).toContainText('also costs 8 reputation');
    await expect(agreement).toContainText('Active flight will be cancelled');
    // Leaving with a leg held costs 16 reputation, where leaving without one costs 8, as the
    // Ryanair resignation further down shows. The flight number and the sum vary, so the pattern
    // leaves them open.
    await expectInSight(agreement.getByText(/^Leaving Transavia cancels TRA\d+ and costs \$[\d,]+ and 16 reputation/));
    const signOfMore = agreement.locator('[data-more-below]:visible');
    await expect(signOfMore).toHaveCount(1);
    // Key press and check are repeated together until the sign that more lies below has gone, so a
    // press that comes too early or a scroll still under way does not fail the step.
    await expect(async () => {
      await agreement.press('End');
      expect(await signOfMore.count()).toBe(0);
    }).toPass();
    await button('DECLINE').click();
  });

  await test.step('the contract in force names a base that is no hub', async () => {
    await button('View details →').click();
    await button('CHANGE').click();
    await expect(button('Confirm new hub')).toBeDisabled();
    // EHGG is not one of the hubs, which the page remarks on without forbidding it. After one
    // refused attempt the change goes through, and the contract names EHGG.
    await page.getByPlaceholder('Search by city').fill('EHGG');
    await button(/^EHGG/).click();
    await expectInSight(page.getByText("That airport isn't one of Transavia's hubs."));
    await expectInSight(button(/^EHGG/));
    await expectRefusalInSight('pilot:set-airline-base', 'Confirm new hub');
    await button('Confirm new hub').click();
    await expect(agreement).toContainText('TRA · Flight Operations · EHGG');
  });

  await test.step('resigning charges what it quotes', async () => {
    // Taken before the resignation, since the expected balance is this amount less the quoted one.
    // The result may be below zero, as the dialog warns.
    const before = await pilot();
    await button('TERMINATE').click();
    await expectInSight(page.getByText('costs 8 reputation'));
    await expectInSight(page.getByText('would push your balance negative'));
    await expectRefusalInSight('pilot:resign', /^Resign · /);
    // Dropping all but the digits turns a label such as 'Resign · $82,000' into 82000.
    const quoted = Number((await button(/^Resign · /).innerText()).replace(/\D/g, ''));
    await button(/^Resign · /).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // The expected 64 fits a reputation of 80 less the 16 quoted in the Ryanair contract for
    // leaving with the leg still held.
    expect(await pilot()).toMatchObject({
      currentAirlineId: null,
      money: Number(before?.money) - quoted,
      reputation: 64,
    });
  });

  await test.step('a signature stands when the mail cannot be read, and opens no contract unasked', async () => {
    // Ryanair's contract was declined earlier, yet its offer still stands in the list, so no
    // second application is needed.
    await offers
      .getByRole('listitem')
      .filter({ hasText: 'Ryanair' })
      .getByRole('button', { name: 'View contract' })
      .click();
    await agreement.getByRole('checkbox').check();
    // Only the reading of the inbox fails here, not the signature. The employment pass must still
    // appear and the agreement must close.
    refused.add('inbox:list');
    await button('SIGN CONTRACT').click();
    await expect(page.getByText('EMPLOYMENT PASS')).toBeVisible();
    await expect(agreement).toBeHidden();
    // This answer comes after the refusal, so by now the page has had its chance to complain.
    await pilot();
    await expect(page.getByText(REFUSAL)).toBeHidden();
    refused.clear();
  });

  // No flight was made for Ryanair, so there is nothing to pay, but the 8 reputation are due all
  // the same. 'Stay' keeps the job for the next step.
  await test.step('leaving before any flight is free of charge, but not of reputation', async () => {
    await button('Terminate · penalty').click();
    await expect(page.getByRole('dialog')).toContainText(/walk away with no charge.*costs 8 reputation/);
    await button('Stay').click();
  });

  // The career began with a licence for the B738 alone, and easyJet assigns a type it does not
  // cover. The letter opens by itself after the signature.
  await test.step('an airline that owes a rating writes about it at once', async () => {
    await openOfferOf('easyJet');
    await agreement.getByRole('checkbox').check();
    await button('SIGN CONTRACT').click();
    await expect(letter).toContainText('Type rating course: your fleet assignment');
  });
});

// The pilot is licensed for the B738 but has the A320 in the hangar, so easyJet can be joined and
// the course flown, while the roster has to wait for the rating.
test('a recruit has no roster until the course is passed, and then owes a training bond', async ({
  app,
  page,
  simulator,
}) => {
  const button = buttonsOf(page);
  await app.launch({ development: true });
  await startCareer(app, { careerPath: 'airline', airlineLicense: 'B738', hangarCodes: ['A320'] });
  await app.call((api) => api.pilot.adjustXp(100_000));
  await joinAirline(app, 'EZY');
  await openView(page, 'flights');
  await expect(page.getByRole('main').getByText('easyJet has not rostered you yet.')).toBeVisible();
  await button('Open training').click();
  await button(/^Narrow-body/).click();
  const course = page.getByRole('main').getByRole('listitem').filter({ hasText: 'A320' }).last();
  await expect(course).toContainText('Covered');
  await course.getByRole('button', { name: 'Test flight' }).click();
  // Label and amount are separate elements whose texts are joined without a space, hence
  // 'start-$0'. The airline covers the fee, so nothing is charged now; the bond at the end of the
  // test is the other side of that.
  await expect(page.getByRole('dialog')).toContainText('Course fee · paid on start-$0');
  await button('Start check flight').click();
  await expect(page.locator('[data-view=live-flight]')).toBeVisible();
  await simulator.flyHeldLeg();
  await expect(page.getByRole('dialog', { name: 'Check ride result' })).toContainText('You passed.');
  await app.reload();
  await openView(page, 'flights');
  await expect(button('Begin flight →')).toBeEnabled();

  await button('Contracts').click();
  await button('Terminate · penalty').click();
  const leaving = page.getByRole('dialog', { name: 'Leave easyJet?' });
  // None of the 30 hours has been flown, so the clawback is due in full. The resignation costs
  // $82,000, which is $10,000 more than the $72,000 for the rating.
  await expect(leaving).toContainText(/Narrow-body rating clawback.*\$72,000.*0\.0h \/ 30h flown30\.0h left to clear/);
  await expect(button('Resign · $82,000')).toBeVisible();
});

test('a pilot files a route for a large carrier and looks up one of its hubs', async ({ app, page }) => {
  const button = buttonsOf(page);
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  const network = page.getByRole('region', { name: 'Route network' });
  // The routes are the unfilled paths of the map, so their number tells how many are drawn: one
  // more after filing, and the old number after withdrawal.
  const arcs = network.locator('path[fill="none"]');
  const hubLabel = (icao: string) => network.getByText(icao).evaluate((label) => label.getBoundingClientRect());

  const refused = await refuseRequests(page);
  await app.launch();
  await startCareer(app);
  // Written before the view is opened, so the explorer meets it on its way in. A later step looks
  // for the type filter by its unset label, 'Type', so this entry must not leave cargo selected.
  await page.evaluate(`localStorage.setItem('airlines-explorer:state-v1', '{"typeFilter":"cargo","sortKey":"age"}')`);
  await openView(page, 'airlines');

  await test.step('the directory is one Tab stop, and the arrow keys lead past the rows drawn at first', async () => {
    const list = page.getByRole('list', { name: 'Airlines' });
    // The names drawn at first are noted before any key is pressed. PageDown is repeated until the
    // focus is on a name outside them, which means that rows were added on the way. One Tab must
    // then leave the list altogether.
    const drawn = await list.getByRole('button').allInnerTexts();
    await list.getByRole('button').first().focus();
    await expect(async () => {
      await page.keyboard.press('PageDown');
      expect(drawn).not.toContain(await list.locator(':focus').innerText());
    }).toPass();
    await page.keyboard.press('Tab');
    await expect(list.locator(':focus')).toHaveCount(0);
    // Returns the list to its top, so that the next step finds the first rows drawn.
    await list.evaluate((element) => element.closest('.overflow-y-auto')?.scrollTo(0, 0));
  });

  await test.step('the directory filters by type and alliance, and sorts either way', async () => {
    const rows = page.getByRole('list', { name: 'Airlines' }).getByRole('listitem');
    // Equal fleets are put in reverse order of name. Turning the whole list round then gives the
    // smallest first with equal fleets from A on, so one list serves both directions.
    const largestFirst = (await app.call((api) => api.airlines.list()))
      .filter(({ alliance, airlineType }) => alliance === 'Oneworld' && airlineType === 'full_service')
      .sort((a, b) => b.size - a.size || byName(b, a))
      .map(({ name }) => name);
    await pickFilter(page, 'Type', 'Full');
    await pickFilter(page, 'Alliance', 'Oneworld');
    await page.getByLabel('Sort by').selectOption('Sort · Fleet size');
    // An array is matched in order against some of the rows, which may be more than five. Five
    // names suffice, as the list draws only part of its rows.
    await expect(rows).toContainText(largestFirst.slice(0, 5));
    await button('Sort descending').click();
    await expect(rows).toContainText(largestFirst.toReversed().slice(0, 5));
    // Later steps look for airlines outside Oneworld, so the alliance is released. The type filter
    // stays at 'Full'.
    await pickFilter(page, 'Oneworld', 'All');
  });

  await page.getByPlaceholder('Search ICAO, name').fill('american air');
  await page.getByRole('main').getByRole('button', { name: 'American Airlines' }).click();
  // The network takes a moment to appear, so the test waits for a good part of it before noting
  // the count that later steps compare with.
  await expect.poll(() => arcs.count()).toBeGreaterThan(100);
  const published = await arcs.count();
  const [kennedy, philadelphia] = [await hubLabel('KJFK'), await hubLabel('KPHL')];
  const [apartX, apartY] = [Math.abs(kennedy.x - philadelphia.x), Math.abs(kennedy.y - philadelphia.y)];
  // Labels are clear of each other when they are far enough apart in one direction. With a label
  // of 30 by 12, a distance of 10 across and 14 down passes, because 14 exceeds 12.
  expect(apartX > kennedy.width || apartY > kennedy.height, 'the labels of two close hubs stand apart').toBe(true);

  await test.step('the form checks a route, the main process checks it again, and the map draws it', async () => {
    await button('File a route').click();
    // The empty form is sent on purpose, to get the page's own complaint. EHTE passes the form and
    // is turned down for its missing IATA code. The lower-case entries come back in capitals, as
    // AA9001 and KDFW.
    await button('File route').click();
    await expect(page.getByText('Pick a departure airport.')).toBeVisible();
    await field('Flight number').fill('aa9001');
    await field('From').fill('kdfw');
    await field('To').fill('ehte');
    await button('File route').click();
    await expectInSight(page.getByText("EHTE has no IATA code, so it can't be scheduled."));
    await field('To').fill('groningen');
    await page.getByRole('option', { name: /^EHGG/ }).click();
    await button('File route').click();
    await expect(page.getByRole('list', { name: 'Your routes' })).toContainText('AA9001KDFW → EHGGNo filed times');
    await expect(arcs).toHaveCount(published + 1);
  });

  await test.step('a hub opens its sheet, whose failure does not stay for the next airport', async () => {
    // The sheet opens with its heading even though the frequencies fail. The refusal is lifted
    // before the next airport is chosen, so a message still on show there would be left over from
    // KDFW.
    refused.add('airports:frequencies');
    await button(/^KDFW/).click();
    await expect(page.getByRole('heading', { name: 'KDFW' })).toBeVisible();
    await expect(page.getByText(REFUSAL)).toBeVisible();
    refused.clear();
    await page.getByPlaceholder('Search ICAO, city').fill('schiphol');
    await button(/^EHAM/).click();
    await expect(page.getByRole('img', { name: 'Runway layout diagram' })).toContainText('18R');
    await expect(page.getByRole('row', { name: /18R \/ 36L/ })).toContainText('Open');
    // Matches a frequency from 110.000 to 139.999 with three decimals, such as 118.100.
    await expect(page.getByText(/^1[1-3]\d\.\d{3}$/).first()).toBeVisible();
  });

  await test.step('the airport directory filters by size and region', async () => {
    const rows = page.getByRole('list', { name: 'Airports' }).getByRole('listitem');
    await page.getByPlaceholder('Search ICAO, city').fill('london');
    // London in Canada has the code CYXU, so the region tells it from its British namesakes.
    await pickFilter(page, 'Region', 'N. America');
    await expect(rows.first()).toContainText('CYXU');
    await pickFilter(page, 'N. America', 'Europe');
    // Other places called London may be listed, so only three codes are looked at. The array must
    // match them in number and order: CYXU has to be gone, and EGLL comes before EGKB. The size
    // filter then leaves EGKB.
    await expect(rows.filter({ hasText: /CYXU|EGLL|EGKB/ })).toHaveText([/EGLL/, /EGKB/]);
    await button('MED').click();
    await expect(rows.filter({ hasText: /CYXU|EGLL|EGKB/ })).toHaveText([/EGKB/]);
  });

  await test.step('the explorer returns to its airline, whose route can be withdrawn', async () => {
    await openView(page, 'airlines');
    // No airline is searched for again: the button is there because the explorer still shows the
    // airline chosen before the visit to the airports.
    await button('Remove AA9001').click();
    await expect(page.getByText('None filed')).toBeVisible();
    await expect(arcs).toHaveCount(published);
  });

  await test.step('in a low window the wheel scrolls past the map, and the next record opens at its top', async () => {
    await page.setViewportSize({ width: 1024, height: 640 });
    await network.hover();
    // The pointer rests on the map, so the wheel must move the page and not be held by the map.
    // The page is then scrolled down when the next airline is picked, whose heading has to be in
    // sight without further scrolling.
    await page.mouse.wheel(0, 2000);
    await expect(network).not.toBeInViewport();
    await page.getByPlaceholder('Search ICAO, name').fill('delta air');
    await page.getByRole('main').getByRole('button', { name: 'Delta Air Lines' }).click();
    await expectInSight(page.getByRole('heading', { name: 'Delta Air Lines' }));
  });

  await test.step('the palette selects an airline both in the open explorer and on the way in', async () => {
    // The first round starts with the explorer open and ends in Contracts. The second therefore
    // starts from another view, and the palette has to open the explorer as well as select the
    // airline.
    for (const name of ['Transavia', 'Finnair']) {
      await page.keyboard.press('Control+k');
      await page.keyboard.type(name);
      await page.getByRole('option', { name }).first().click();
      await expect(page.getByRole('heading', { name })).toBeVisible();
      await button('Contracts').click();
    }
  });
});
