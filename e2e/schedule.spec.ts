/*
 * Follows an airline pilot through a block of four legs: building it, handing back the first leg,
 * paying for the trip to the second and ending up with a flight in progress. Screen and main
 * process are checked against each other, with the schedule, the active flight and the money read
 * through the API. The steps share one career and must run in order, because each starts from the
 * legs, selection and balance that the one before it left.
 */
import { expectInSight } from './support/expectInSight.ts';
import { holdAnimations } from './support/holdAnimations.ts';
import { joinAirline } from './support/joinAirline.ts';
import { openView } from './support/openView.ts';
import { startCareer } from './support/startCareer.ts';
import { expect, test } from './support/test.ts';

test('an airline pilot takes on a block, hands a leg back and pays the trip to the next', async ({ app, page }) => {
  // The exact option counts for strings only. With a pattern it is ignored, so the patterns below
  // carry their own anchors.
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const dialog = page.getByRole('dialog');
  const tickets = page.getByRole('list', { name: 'Legs of the block' }).getByRole('listitem');
  const money = async () => (await app.call((api) => api.pilot.get()))?.money ?? Number.NaN;

  await app.launch({ development: true });
  await startCareer(app, { careerPath: 'airline', airlineLicense: 'B738', hangarCodes: ['B738'] });
  await openView(page, 'flights');
  await expect(page.getByText('No airline yet')).toBeVisible();
  // The XP is given only after the page has been seen without an airline, and before the pilot
  // joins one.
  await app.call((api) => api.pilot.adjustXp(100_000));
  await joinAirline(app, 'TRA');
  await openView(page, 'flights');

  await test.step('a preview changes nothing until it is taken on', async () => {
    // Compared again after the preview has been closed with Escape: building a block must not
    // touch the stored schedule.
    const before = await app.call((api) => api.schedule.get());
    await button('New block').click();
    await expect(button('Take this block')).toBeDisabled();
    await expect(dialog.getByLabel('Starting point')).toContainText('Airline base · EHAM');
    await dialog.getByLabel('Number of legs').fill('4');
    await button('Short').click();
    await button('Out & back').click();
    await button('Build a block').click();
    await expect(dialog.getByRole('listitem')).toHaveCount(4);
    await page.keyboard.press('Escape');
    expect(await app.call((api) => api.schedule.get())).toEqual(before);

    await button('New block').click();
    // The form remembers the number of legs from the abandoned preview, so it is not filled in
    // again.
    await expect(dialog.getByLabel('Number of legs')).toHaveValue('4');
    await button('Build a block').click();
    await button('Take this block').click();
    await expect(tickets).toHaveCount(4);
  });

  await test.step('toasts leave the main button of a briefing free', async () => {
    // A reload leaves the flights view, so the view is opened again each time. Both changes of the
    // setting go through here, and the page starts afresh with the new value.
    const reopenSchedule = async () => {
      await app.reload();
      await openView(page, 'flights');
    };
    await page.setViewportSize({ width: 1366, height: 768 });
    await app.call((api) => api.settings.set('notifications.persist_until_clicked', 'on'));
    await reopenSchedule();
    // Two payments, one after the other, raise the two notifications counted below. With the
    // setting on, they stay up while the button is checked.
    await app.call((api) => api.pilot.adjustMoney(1).then(() => api.pilot.adjustMoney(1)));
    await tickets.first().getByRole('button', { name: 'Details' }).click();
    await expect(page.getByRole('region', { name: 'Notifications' }).getByRole('listitem')).toHaveCount(2);
    await expectInSight(dialog.getByRole('button', { name: 'Begin flight →' }));
    await page.setViewportSize({ width: 1600, height: 1000 });
    await app.call((api) => api.settings.delete('notifications.persist_until_clicked'));
    await reopenSchedule();
  });

  await test.step('only the next leg can be begun or handed back', async () => {
    await button(/^Leg 03/).click();
    await expect(button('Fly previous leg first')).toBeDisabled();
    // The seats that the type usually fills, of those that it has at most.
    await expect(page.getByRole('region', { name: 'Selected flight' })).toContainText('Passengers162/189');
    await expect(button(/^Skip/)).toHaveCount(0);
    await tickets.first().getByRole('button', { name: 'Details' }).click();
    await expect(dialog.getByRole('button', { name: 'Begin flight →' })).toBeEnabled();
    await page.keyboard.press('Escape');
    // Opening the details of the first leg must not move the selection, which stays on the third
    // ticket; nth counts from zero.
    await expect(tickets.nth(2)).toContainText('Selected');

    await button(/^Leg 01/).click();
    // Anchored at both ends, because the same button reads "Skip · fee" once the free skips are
    // used up.
    await button(/^Skip$/).click();
    await expect(dialog).toContainText(/Onward travel.*Your own fare.*That is the last free one\./);
    await button('Hand it back · free').click();
    await expect(page.getByText('Skips now cost')).toBeVisible();

    await button(/^Leg 02/).click();
    await button('Skip · fee').click();
    // The reputation loss is written with a true minus sign, not a hyphen, and the pattern has to
    // use the same character.
    await expect(dialog).toContainText(/Cover fee.*\$2,500.*leaves from where you are.*None.*Reputation.*−5/);
    await expect(button('Hand it back · $2,500')).toBeVisible();
    // Backing out keeps leg 02 in the block, and the next step needs it there.
    await button('Keep the leg').click();
  });

  await test.step('the trip to the leg after it is booked only with consent, at the fare quoted, and flown on the chart', async () => {
    await button(/^Leg 02/).click();
    await expect(tickets.first()).toContainText('Skipped');
    // Leg 01 was handed back and not flown, so the pilot is still at EHAM while leg 02 leaves from
    // somewhere else.
    await expect(tickets.nth(1)).toContainText(/EHAM to \w{4} first/);
    await button('Begin flight →').click();
    // A pilot who has just paid for a type rating is still in debt.
    await expect(dialog).toContainText('This fare is more than that.');
    await expect(button(/^Book the seat/)).toBeDisabled();
    await button('Stay put').click();
    // Declining the trip must not have started the flight either.
    expect(await app.call((api) => api.activeFlight.get())).toBeNull();

    await app.call((api) => api.pilot.adjustMoney(60_000));
    // Read after the top-up, so that the fare is the only difference left when the balance is
    // compared below.
    const before = await money();
    await tickets.nth(1).getByRole('button', { name: 'Details' }).click();
    await dialog.getByRole('button', { name: 'Begin flight →' }).click();
    // The array form demands exactly one dialog, so the booking has to take the place of the
    // details and not lie on top of them.
    await expect(dialog).toHaveText([/Book the seat/]);
    // Dropping everything but digits turns a label with "$1,240" into 1240.
    const fare = Number((await button(/^Book the seat/).innerText()).replace(/\D/g, ''));
    // Held before the seat is booked; otherwise the trip would be under way before its starting
    // values could be read.
    const release = await holdAnimations(page);
    await button(/^Book the seat/).click();
    await expect(page.getByText(/^You bought a seat to/)).toBeVisible();
    expect(await money()).toBe(before - fare);

    const trip = dialog.filter({ hasText: 'You bought a seat to' });
    const flown = trip.getByRole('progressbar', { name: 'Trip flown' });
    const aircraft = trip.getByRole('img', { name: /^Route from EHAM/ }).locator('polygon[transform]');
    await expect(flown).toHaveAttribute('aria-valuenow', '0');
    await expect(trip).toContainText(/GS0 ktALT0 ftTO GO[1-9].*Sit back\./);
    // The aircraft's place on the chart at departure, kept to show that it has moved one second
    // later.
    const atTheGate = await aircraft.getAttribute('transform');
    await page.clock.fastForward(1000);
    // Accepts 1 to 99, so the trip must have begun and must not be over.
    await expect(flown).toHaveAttribute('aria-valuenow', /^[1-9]\d?$/);
    await expect(trip).toContainText(/(En route|Feeder)GS[1-9]\d* ktALT[1-9]/);
    await expect(aircraft).not.toHaveAttribute('transform', `${atTheGate}`);
    // Together with the first second this makes 7.7 seconds, by which time the trip has ended on
    // stand.
    await page.clock.fastForward(6700);
    await expect(trip).toContainText(/On standGS0 ktALT0 ftTO GO0 NM.*ready to sign for the aircraft/);
    // Animations run again from here, before the dialog is left.
    await release();
    await button('Continue').click();
  });

  // With the trip flown, the leg counts as begun: the tickets give way to the active flight, and
  // no leg can be skipped.
  await expect(tickets).toHaveCount(0);
  await openView(page, 'flights');
  await expect(page.getByText('Active flight in progress')).toBeVisible();
  await expect(button('On a flight')).toBeDisabled();
  await expect(button(/^Skip/)).toHaveCount(0);
});
