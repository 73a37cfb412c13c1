/*
 * Drives the message views end to end: the mailbox in the first test, the newspaper and the
 * operations centre in the second. Each test starts a career, accepts a charter and lets deliver
 * add known items to mail already marked read, so the unread badges count just what was sent. The
 * steps of a test share one running app and its stored data and have to run in order, since a
 * later step builds on the mails, badge and flight that earlier ones left. Where a value is not
 * fixed, it is read through app.call and compared with the page.
 */
import { acceptCharter } from './support/acceptCharter.ts';
import { expectAccessible } from './support/expectAccessible.ts';
import { sidebarEntry } from './support/openView.ts';
import { REFUSAL, refuseRequests } from './support/refuseRequests.ts';
import { startCareer } from './support/startCareer.ts';
import { type App, expect, test } from './support/test.ts';

/** Adds these templates' items to what a new career is sent, which is marked read. The last one is the newest. */
async function deliver(app: App, templateIds: string[]): Promise<void> {
  // The callback runs in the page, so the template ids are handed over as an argument instead of
  // being read from the enclosing function.
  await app.call(async (api, ids) => {
    // Whatever is still due is brought in before the marking below. Mail that arrived after it
    // would raise the unread counts the tests expect.
    await api.inbox.sync();
    await api.inbox.debugFirePending();
    await api.inbox.markReadMany((await api.inbox.list()).map(({ id }) => id));
    for (const id of ids) await api.inbox.debugSpawn(id);
  }, templateIds);
  // The page loads again with the mailbox complete, so the badges are read from the stored mail.
  await app.reload();
}

test.use({ contextOptions: { reducedMotion: 'reduce' } });

test('a pilot claims a bonus, sorts the mail and takes an offered job', async ({ app, page }) => {
  await app.launch({ development: true });
  await startCareer(app);
  await acceptCharter(app);
  await deliver(app, ['mail-offer-special', 'mail-aircraft-sold', 'mail-fanmail', 'mail-milestone']);
  const inbox = sidebarEntry(page, 'inbox');
  const rows = page.getByRole('region', { name: 'Messages' }).getByRole('listitem');
  const pane = page.getByRole('region', { name: 'Open message' });
  const balance = () => app.call(async (api) => (await api.pilot.get())?.money ?? 0);

  await test.step('the first mail opens, and its reward is paid once', async () => {
    // Four templates were delivered and everything older is read, hence 4. Entering the view opens
    // the first mail by itself, which takes the badge to 3.
    await expect(inbox).toHaveText('Inbox4');
    const before = await balance();
    await inbox.click();
    await expect(inbox).toHaveText('Inbox3');
    await expectAccessible(page);
    await pane.getByRole('button', { name: 'Receive $5,000' }).click();
    await expect(pane.getByText('Reward received.')).toBeVisible();
    await expect(pane.getByRole('button', { name: /Receive/ })).toHaveCount(0);
    // The sum is written with grouping, so 10,000 before the claim is looked for as $15,000. It
    // may stand in several places, and an assertion on more than one match would fail without
    // first().
    await expect(page.getByText(`$${(before + 5_000).toLocaleString('en-US')}`).first()).toBeVisible();
  });

  await test.step('Tab leads from a mail to its own buttons and on to the letter, and an arrow to the next mail', async () => {
    await rows.first().getByRole('button').first().focus();
    for (const key of ['ArrowDown', 'Tab']) await page.keyboard.press(key);
    // Exact, because a name given as a string otherwise matches any button that contains it, in
    // upper or lower case.
    await expect(rows.nth(1).getByRole('button', { name: 'Pin', exact: true })).toBeFocused();
    await page.keyboard.press('ArrowDown');
    await expect(rows.nth(2).getByRole('button').first()).toBeFocused();
    // The row offers Pin, File under Archive and Delete, so three presses walk through these and
    // the fourth has to land inside the open message.
    for (let presses = 0; presses < 4; presses++) await page.keyboard.press('Tab');
    await expect(pane.locator(':focus')).toHaveCount(1);
  });

  await test.step('an unread mail is filed, restored, pinned and deleted', async () => {
    // A locator is looked up anew at each use, so this one finds the mail in the inbox, in the
    // archive and back in the inbox.
    const sale = rows.filter({ hasText: 'Sale complete' });
    await sale.getByRole('button', { name: 'File under Archive' }).click();
    await expect(sale).toHaveCount(0);
    // The arrow keys moved the focus without opening anything, so three mails were still unread
    // and filing one of them leaves 2.
    await expect(inbox).toHaveText('Inbox2');
    const folders = page.getByRole('group', { name: 'Folder' });
    await folders.getByRole('button', { name: 'Archive' }).click();
    await sale.getByRole('button', { name: 'Restore to inbox' }).click();
    // Waits until the restored mail has left the archive. A later step also counts on the archive
    // being empty.
    await expect(page.getByText('Nothing filed')).toBeVisible();
    await folders.getByRole('button', { name: 'Inbox' }).click();
    await sale.getByRole('button', { name: 'Pin', exact: true }).click();
    await expect(rows.first()).toContainText('Sale complete');
    await sale.getByRole('button', { name: 'Delete' }).click();
    await expect(sale).toHaveCount(0);
  });

  await test.step('the unread filter opens one mail and leaves the rest unread', async () => {
    await page.getByRole('button', { name: 'Unread', exact: true }).click();
    // Deleting the sale left two unread mails. The filter opens one of them, so the badge shows 1,
    // while the mail just read stays in the list and keeps it at two rows.
    await expect(inbox).toHaveText('Inbox1');
    await expect(rows).toHaveCount(2);
    await page.getByRole('button', { name: 'Needs a decision' }).click();
    await expect(rows).toHaveCount(1);
    // The second filter opens the last unread mail, the job offer, and the badge loses its number.
    // The offer stays open for the next step.
    await expect(inbox).toHaveText('Inbox');
  });

  await test.step('the job displaces the briefed flight only with consent', async () => {
    const heldContract = () => app.call(async (api) => (await api.activeFlight.get())?.contractId);
    const charter = await heldContract();
    await expect(pane.getByRole('region', { name: 'Special charter' })).toBeVisible();
    // The footer's text is matched as one run: two four-character airport codes, then the fee,
    // then the button.
    await expect(pane.locator('footer')).toContainText(/\w{4} → \w{4}.*Fee \$[\d,]+.*Accept the job/);
    await pane.getByRole('button', { name: 'Accept the job' }).click();
    await page.getByRole('button', { name: 'Keep my flight' }).click();
    // A plain expect on an awaited value looks once and does not retry. Here the refusal must have
    // changed nothing, so the id is still that of the charter.
    expect(await heldContract()).toBe(charter);
    await pane.getByRole('button', { name: 'Accept the job' }).click();
    await page.getByRole('button', { name: 'Hand back and accept' }).click();
    // Waiting for the flight view comes first, because the contract id below is read once and has
    // to be the new one by then.
    await expect(sidebarEntry(page, 'live-flight')).toHaveAttribute('aria-current', 'page');
    expect(await heldContract()).toMatch(/^SPC-/);
    // The badge had no number left after the filter step, so a digit here means that accepting the
    // job brought new mail.
    await expect(inbox).toHaveText(/Inbox\d/);
  });

  await test.step('its offer is not filed without a word about the bonus', async () => {
    const mail = await app.call((api) => api.inbox.list('mail'));
    const offer = rows.filter({ hasText: mail.find(({ templateId }) => templateId === 'mail-offer-special')?.subject });
    await page.getByRole('button', { name: 'Continue', exact: true }).click();
    await inbox.click();
    await offer.getByRole('button', { name: 'File under Archive' }).click();
    await page.getByRole('dialog', { name: 'Give up the bonus?' }).getByRole('button', { name: 'Keep it' }).click();
    // Holds because the sale mail filed earlier was restored and then deleted. Anything in the
    // archive now would be the offer.
    expect(await app.call((api) => api.inbox.listArchived('mail'))).toEqual([]);
  });

  await test.step('a link opens a mail that has been filed meanwhile, and calls no inbox empty while it looks', async () => {
    // The notification has to wait for the click, however long the mail takes to be filed behind
    // it.
    await app.call((api) => api.settings.set('notifications.persist_until_clicked', 'on'));
    await sidebarEntry(page, 'dashboard').click();
    // The reload has to come before listArchived is replaced below, since it would throw the
    // replacement away.
    await app.reload();
    const subject = await app.call(async ({ inbox }) => {
      const mail = await inbox.debugSpawn('mail-fanmail');
      if (mail) await inbox.archive(mail.id);
      const { listArchived } = inbox;
      // A promise that stays open until the test dispatches the event, which holds the archive's
      // answer back for as long as the checks need.
      const released = new Promise((resolve) => addEventListener('release-archive', resolve, { once: true }));
      inbox.listArchived = (channel) => {
        // Leaves a data-seeking attribute on the body, by which the test can tell that the page
        // has asked for the archive and is waiting.
        document.body.dataset.seeking = channel;
        return released.then(() => listArchived(channel));
      };
      return mail?.subject ?? '';
    });
    await page.getByRole('region', { name: 'Notifications' }).getByText(subject).click();
    await expect(page.locator('[data-seeking]')).toBeVisible();
    // Asked once, without retrying: while the answer is held back, the loading state has to be
    // there already.
    expect(await page.getByRole('status', { name: 'Loading mail' }).isVisible()).toBe(true);
    await page.evaluate(() => dispatchEvent(new Event('release-archive')));
    await expect(pane).toContainText(subject);
    await expect(rows).toHaveCount(1);
  });
});

test('a pilot reads the paper and answers the operations centre', async ({ app, page }) => {
  const refused = await refuseRequests(page);
  await app.launch({ development: true });
  await startCareer(app);
  const operations = sidebarEntry(page, 'operations-center');
  await operations.click();
  // The console without a flight can be seen only before the charter is accepted.
  await expect(page.getByText('No flight on watch')).toBeVisible();
  const flight = await acceptCharter(app);
  await deliver(app, ['news-market', 'news-recruiting', 'news-rank-captain']);

  await test.step('opening the paper reads every story', async () => {
    const news = sidebarEntry(page, 'news');
    await expect(news).toHaveText('News3');
    await news.click();
    await expect(page.getByRole('region', { name: 'Front page' })).toContainText('earns the rank of Captain');
    await expect(page.getByRole('region', { name: 'Recruiting' })).toContainText('recruitment window');
    await expect(news).toHaveText('News');
    // The badge is cleared by reading, yet the paper itself still tells how many stories were new
    // on this visit.
    await expect(page.getByText('3 new')).toBeVisible();
    await expectAccessible(page);
  });

  await test.step('a paper that cannot be read is not taken for an empty one', async () => {
    // The set can change while the app runs: a channel added to it is refused from then on, and
    // the reload makes the page ask again.
    refused.add('inbox:list');
    await app.reload();
    await sidebarEntry(page, 'news').click();
    await expect(page.getByRole('region', { name: 'News' })).toContainText(`The news could not be loaded${REFUSAL}`);
    refused.clear();
  });

  await test.step('a message opens the plan and is acknowledged', async () => {
    await operations.click();
    await expect(page.getByRole('region', { name: 'Flight strip' })).toContainText(flight.callsign);
    await expect(page.getByRole('status', { name: 'Console state' })).toHaveText('Action required');
    await expectAccessible(page);
    const messages = page.getByRole('list', { name: 'Messages' }).getByRole('listitem');
    // count() does not wait, so it comes after checks that need the console to be drawn. The
    // number is not fixed: with 4 messages, the badge reads 4 and then 3 once one is acknowledged.
    const open = await messages.count();
    await expect(operations).toHaveText(`Operations Center${open}`);

    const noPlan = messages.filter({ hasText: 'No flight plan on file' });
    await noPlan.getByRole('button', { name: 'Open briefing' }).click();
    await expect(page.getByRole('dialog', { name: `Flight briefing ${flight.callsign}` })).toBeVisible();
    await page.keyboard.press('Escape');
    await noPlan.getByRole('button', { name: 'Acknowledge' }).click();
    // The acknowledged message is still listed and found by its text. Just the badge goes down.
    await expect(noPlan).toContainText('Acknowledged');
    await expect(operations).toHaveText(`Operations Center${open - 1}`);
  });

  await test.step('a message about the weather opens the reports of both ends', async () => {
    await app.call(async (api) => {
      const samples = await api.occ.debugPreviewCatalogue();
      // Shows the samples whose action leads to the weather. Those without any action drop out
      // through the optional chaining.
      await api.occ.debugPreviewSet(samples.filter(({ action }) => action?.target === 'weather').map(({ id }) => id));
    });
    await page.getByRole('main').getByRole('button', { name: 'Review weather' }).first().click();
    const weather = page.getByRole('dialog', { name: `${flight.departureIcao} → ${flight.arrivalIcao}` });
    // Once for the departure and once for the arrival, so a dialog that showed one end alone would
    // fail.
    await expect(weather.getByText('No METAR available for this station.')).toHaveCount(2);
  });
});
