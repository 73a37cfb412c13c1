/*
 * Covers the help pages and the crash screen, from reading the manual to delivering a report.
 * Reports are received by a small HTTP server on this machine, to which the feedback address is
 * forwarded before the app is launched. The server refuses the first request and records them all,
 * so a test can provoke a retry and then compare what arrived. The first test needs no server,
 * since its build sends nothing.
 */
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { json } from 'node:stream/consumers';
import type { Page } from '@playwright/test';
import { crashPage } from './support/crashPage.ts';
import { expectAccessible } from './support/expectAccessible.ts';
import { expectInSight } from './support/expectInSight.ts';
import { openView } from './support/openView.ts';
import { startCareer } from './support/startCareer.ts';
import { expect, test } from './support/test.ts';

const FEEDBACK_URL = 'https://feedback.example.org';

test.use({ contextOptions: { reducedMotion: 'reduce' } });

/**
 * Looks only inside `main`, and a string matches any part of the label, so a button can be found
 * by a piece of its text.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('main').getByRole('button', { name });

/** Turns the first report away and takes the rest. */
async function startFeedbackService() {
  // The caller gets this same array, and it goes on filling as requests arrive.
  const reports: { path?: string; key: unknown; body: Record<string, unknown> }[] = [];
  const server = createServer(async (request, response) => {
    const body = (await json(request)) as Record<string, unknown>;
    reports.push({ path: request.url, key: request.headers['x-api-key'], body });
    // The report is stored before the status is chosen: the first makes the length 1 and gets 503,
    // the second makes it 2 and gets 201, as do those after it.
    response.writeHead(reports.length === 1 ? 503 : 201).end();
  });
  // Port 0 lets the system pick a free port, which `address` can tell only once the server is
  // listening. `unref` keeps a server that was never closed, after a failed test for instance,
  // from holding the process open.
  await once(server.listen(0, '127.0.0.1').unref(), 'listening');
  return { reports, server, port: (server.address() as AddressInfo).port };
}

test('a pilot searches the manual, reads on, and learns that this build sends no reports', async ({ app, page }) => {
  await app.launch({ env: { FEEDBACK_API_KEY: '' } });
  // The amounts in the manual must follow this setting, which the text "€ 2.500" further down
  // shows.
  await app.call((api) => api.settings.set('display.currency', 'EUR'));
  await startCareer(app);
  await openView(page, 'help');

  await button(page, 'Why is Start flight greyed out?').click();
  await expect(page.getByText('more than 3 NM from the departure')).toBeVisible();
  await expectAccessible(page);

  const search = page.getByRole('searchbox', { name: 'Search the manual' });
  await search.fill('zeppelin');
  await expect(page.getByText('Nothing matches.')).toBeVisible();
  await search.fill('skip a leg');
  await button(page, /How often can I skip a leg.*08 · The rotation/).click();
  await expect(page.getByText('Those leave no trace on your record.')).toBeInViewport();
  await expect(page.getByRole('listitem').filter({ hasText: 'After that, money' })).toContainText('€ 2.500');
  await expectAccessible(page);

  await button(page, /^Next/).click();
  await expect(page.getByRole('heading', { level: 1, name: 'Briefing and dispatch' })).toBeInViewport();
  for (const chapter of await page.getByRole('navigation', { name: 'Chapters' }).getByRole('button').all()) {
    await chapter.click();
    // The button's text carries the chapter number, which the article's name lacks: "08 The
    // rotation" becomes "The rotation". `\s` also matches a line break between the two.
    const article = page.getByRole('article', { name: (await chapter.innerText()).replace(/^\d+\s+/, '') });
    await expect(article.getByRole('heading', { level: 2 }).first()).toBeVisible();
  }
  // The loop ends on the last chapter, where there must be no way further on.
  await expect(page.getByRole('article', { name: 'Troubleshooting' })).toBeVisible();
  await expect(button(page, /^Next/)).toBeHidden();

  await button(page, 'Help center').click();
  await expect(search).toHaveValue('skip a leg');
  await page.setViewportSize({ width: 1024, height: 640 });
  await button(page, /^Request a feature/).click();
  await expectInSight(page.getByText('This build cannot send reports.'));
  await expect(button(page, 'Submit suggestion')).toBeDisabled();
});

test('a bug report is checked, retried under one id and delivered', async ({ app, page }) => {
  const { reports, server, port } = await startFeedbackService();
  // The forwarding needs the port, so the server is started first, and it is in place before the
  // app can send anything.
  app.internet.forward(FEEDBACK_URL, port);
  await app.launch({ development: true, env: { FEEDBACK_URL, FEEDBACK_API_KEY: 'journey-key' } });
  await startCareer(app);
  await openView(page, 'help');
  await button(page, /^Report a bug/).click();

  // This address has no dot after the @, and the description is still empty, so both messages
  // appear in the order of the fields. Nothing may be sent yet: the first entry recorded below is
  // the complete report.
  await page.getByLabel('Your email').fill('maren@nowhere');
  await button(page, 'Submit report').click();
  await expect(page.getByRole('main').getByRole('alert')).toHaveText([
    'Add a little more detail (10+ characters).',
    'Enter a valid email address.',
  ]);
  await expectAccessible(page);

  const detail = page.getByRole('textbox', { name: 'What happened' });
  // After a failed submission the focus moves to the first field with a mistake.
  await expect(detail).toBeFocused();
  await button(page, /^Wrong numbers/).click();
  await page.getByLabel('Summary').fill('Fuel is off');
  await detail.fill('The debrief shows more fuel than I burned.');
  await page.getByLabel('Your email').fill('maren@example.org');
  await button(page, 'Submit report').click();
  await expect(page.getByText('The server refused the report (503).')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(page.getByRole('heading', { name: 'Report sent' })).toBeVisible();

  await button(page, 'New report').click();
  await expect(detail).toBeEmpty();
  // The second report gives no email, which is why `notify` is false for it below and true for the
  // first.
  await detail.fill('And the link drops at night.');
  await button(page, 'Submit report').click();
  await button(page, 'Back to help').click();
  server.close();

  // Two submissions make three requests, because the first was refused and sent again.
  const [refused, retried, second] = reports;
  expect(refused).toMatchObject({
    path: '/velantra/feedback',
    key: 'journey-key',
    body: {
      type: 'bug',
      topic: 'data',
      message: 'Fuel is off\n\nThe debrief shows more fuel than I burned.',
      email: 'maren@example.org',
      notify: true,
    },
  });
  // The whole record is compared, so the repeated report carries the same `client_id` as the
  // refused one. A new report must get an id of its own, as the last line checks.
  expect(retried).toEqual(refused);
  expect(second?.body).toMatchObject({ topic: 'sim-link', notify: false });
  expect(second?.body.client_id).not.toBe(refused?.body.client_id);
});

test('the crash screen sends its report, again after a refusal, as one report', async ({ app, page }) => {
  const { reports, server, port } = await startFeedbackService();
  app.internet.forward(FEEDBACK_URL, port);
  await app.launch({ development: true, env: { FEEDBACK_URL, FEEDBACK_API_KEY: 'journey-key' } });
  await startCareer(app);
  await crashPage(app);

  await button(page, 'Send report').click();
  await expect(page.getByText('The server refused the report (503). The copied text still works.')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(page.getByText('Report sent. Thank you.')).toBeVisible();
  // Once the report is delivered, neither button may remain to send it a second time.
  await expect(button(page, /Send report|Try again/)).toBeHidden();
  server.close();

  const message = expect.stringMatching(/unreadable.*\n\nComponent stack:/s);
  expect(reports[0]?.body).toMatchObject({ type: 'bug', topic: 'renderer-crash', message });
  // Exactly two requests arrived and both equal the first, so the repeat was the same report and
  // not a new one.
  expect(reports).toEqual([reports[0], reports[0]]);
});
