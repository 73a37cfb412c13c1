import { formatCurrency } from '#renderer/format/numbers.ts';
import { acceptCharter } from './support/acceptCharter.ts';
import { expectInSight } from './support/expectInSight.ts';
import { openView } from './support/openView.ts';
import { startCareer } from './support/startCareer.ts';
import { expect, test } from './support/test.ts';

test('a pilot books a check ride, fails it on the landing and passes the second attempt', async ({
  app,
  page,
  simulator,
}) => {
  // Playwright applies `exact` to string names only. A regular expression is matched as written,
  // which lets the later steps find a button by the start of its label.
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const briefing = page.getByRole('dialog', { name: 'Twin piston class rating' });
  const result = page.getByRole('dialog', { name: 'Check ride result' });
  const course = page.getByRole('main').getByRole('listitem').filter({ hasText: 'Twin piston class rating' });

  async function startCheckFlight() {
    await button('Start check flight').click();
    await expect(page.getByRole('heading', { name: 'Type rating school' })).toBeHidden();
  }

  await app.launch({ development: true });
  await startCareer(app);
  // The direct grants stand in for flying up the experience and money that the course asks for.
  await app.call((api) => Promise.all([api.pilot.adjustXp(20_000), api.pilot.adjustMoney(500_000)]));
  const { payout } = await acceptCharter(app);
  await simulator.park();
  // The charter has to be a held job before the briefing opens, or there would be nothing to
  // cancel and no warning to check.
  await app.call((api) => api.activeFlight.start());
  await openView(page, 'training');

  await test.step('the briefing takes wishes, and asks before it drops a held job', async () => {
    await page.setViewportSize({ width: 1024, height: 640 });
    await button('Test flight').click();
    await expectInSight(briefing.getByText('Course fee · paid on start'));
    await expectInSight(briefing.getByText('The job is cancelled'));
    // Half the payout is rounded to a whole amount before formatting: a payout of 1,001 gives
    // 500.5 and is shown as 501.
    await expectInSight(briefing.getByText(`Costs ${formatCurrency(Math.round(payout / 2))} and 3 reputation.`));
    await button('DA42').click();
    await expect(briefing).toContainText('Diamond DA42');
    const route = briefing.getByRole('region', { name: 'Check ride route' });
    // Read before the click, because the assertion after it waits until the route's text differs
    // from this one.
    const offered = await route.textContent();
    await button('Another one').click();
    await expect(route).not.toHaveText(offered ?? '');
    // The start stays blocked until the box that accepts losing the job is ticked.
    await expect(button('Start check flight')).toBeDisabled();
    await briefing.getByLabel('Drop it and take the check ride').check();
    await startCheckFlight();
    expect(await app.call((api) => api.activeFlight.get())).toMatchObject({ aircraftCode: 'DA42' });
  });

  await test.step('a hard landing costs an attempt, also on a page that was open all along', async () => {
    // Opened before the flight and not again in this step, so the count can go from 3 to 2 only if
    // the open page updates itself.
    await openView(page, 'training');
    await expect(course).toContainText('3 left');
    await simulator.flyHeldLeg({ touchdownFpm: 750 });
    await expect(result).toContainText('Not this time.');
    await expect(result).toContainText(/Touchdown rate needed .* you flew 750 fpm/);
    await page.keyboard.press('Escape');
    await button('Book the next attempt').click();
    await expect(course).toContainText('2 left');
  });

  await test.step('the opened course lists its types, what is left of it, and what the hangar lacks', async () => {
    await course.getByRole('button', { expanded: false }).click();
    await expect(course.getByTitle('Diamond DA42')).toHaveText('DA42');
    await expect(course).toContainText('None of these are in your hangar.');
    await expect(course).toContainText('You are enrolled on this course. 2 of 3 attempts left.');
  });

  await test.step('the second attempt is paid for already, and earns the rating', async () => {
    await button('Test flight').click();
    await expect(briefing).toContainText('Already paid');
    await startCheckFlight();
    // Flown without a touchdown rate of its own, so the simulator's default landing has to be good
    // enough to pass.
    await simulator.flyHeldLeg();
    await expect(result).toContainText('You passed.');
    await button(/^Fly the /).click();
    await openView(page, 'training');
    await button(/^Twin piston/).click();
    await expect(course).toContainText('Rated');
    await course.getByRole('button', { expanded: false }).click();
    await expect(course.getByTitle('Diamond DA42')).toBeVisible();
    await expect(course).not.toContainText(/None of these|You are enrolled/);
  });
});

test('a pilot at a field with no destination in range is shown the way out', async ({ app, page }) => {
  await app.launch({ development: true });
  await startCareer(app, { homeBaseIcao: 'SCIP' });
  await app.call((api) => Promise.all([api.pilot.adjustXp(20_000), api.pilot.adjustMoney(500_000)]));
  // The reload comes after the grants, so the training view is opened by a page that has loaded
  // the changed pilot.
  await app.reload();
  await openView(page, 'training');
  await page.getByRole('button', { name: 'Test flight' }).click();
  await expect(page.getByRole('alert')).toContainText('Reposition and try again.');
  await page.getByRole('button', { name: 'Open charter board' }).click();
  await expect(page.locator('[data-view=charter]')).toBeVisible();
});
