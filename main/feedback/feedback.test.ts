/*
 * Sends feedback through an in-memory shell that records each HTTP request and answers with
 * whatever the test puts in respond. The cases cover the request that goes out, the sentence the
 * player gets for each kind of failure, builds that must not post, and the removal of home folders
 * from crash text.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { installMemoryShell, type MemoryShell } from '#main/platform/memory/MemoryShell.ts';
import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';
import { buildCrashReport } from './crashReport.ts';
import { registerFeedbackIpc } from './feedbackIpc.ts';

const REPORT = { type: 'bug', message: 'The map is blank', topic: 'live-flight' } as const;
let shell: MemoryShell;

beforeEach(() => {
  // The settings object is shared and one test below overwrites it, so both values are set again
  // before each test.
  Object.assign(BUILD_SETTINGS, { feedbackUrl: 'https://ingest.test/v1/apps', feedbackApiKey: 'key' });
  shell = installMemoryShell();
  shell.respond = () => new Response();
  registerFeedbackIpc();
});
afterEach(() => void vi.useRealTimers());

it('posts a report with the key and facts that name nobody', async () => {
  expect(await shell.request('feedback:send', REPORT, 'client-1')).toEqual({ status: 'sent' });
  const [sent] = shell.httpRequests;
  expect(sent?.url.href).toBe('https://ingest.test/v1/apps/velantra/feedback');
  expect(sent?.init.headers).toMatchObject({ 'X-Api-Key': 'key' });
  expect(JSON.parse(String(sent?.init.body))).toEqual({
    ...REPORT,
    notify: false,
    client_id: 'client-1',
    meta: { appVersion: '1.0.0', platform: 'win32', arch: process.arch, locale: 'en-GB', memory: '1' },
  });
});

// In the redirect case only the first host redirects and the other would answer 200, so following
// the redirect would wrongly end as sent. The last case returns a body that never ends, which only
// the time limit can stop.
it.each<[string, MemoryShell['respond']]>([
  ['A lot of reports', () => new Response(null, { status: 429 })],
  ['The server refused the report (401).', () => new Response(null, { status: 401 })],
  ['Could not reach the server.', () => Promise.reject(new Error('offline'))],
  [
    'Could not reach the server.',
    ({ host }) => (host === 'ingest.test' ? Response.redirect('https://elsewhere.test') : new Response()),
  ],
  ['The report timed out.', () => new Response(new ReadableStream())],
])('tells the player "%s"', async (sentence, respond) => {
  // The fake clock has to be in place before the request starts, or the time limit would run on
  // the real one.
  vi.useFakeTimers();
  shell.respond = respond;
  const result = shell.request('feedback:send', REPORT, 'client-1');
  // This is the whole time limit of sendFeedback; the cases that fail sooner have settled by then.
  await vi.advanceTimersByTimeAsync(15_000);
  expect(await result).toEqual({ status: 'failed', message: expect.stringContaining(sentence) });
});

// The plain http address counts as configured, so it gets past the first check and is refused when
// the address is tested for https.
it.each([{ feedbackApiKey: '' }, { feedbackUrl: '' }, { feedbackUrl: 'http://ingest.test' }])(
  'posts nothing in a build with %j',
  async (settings) => {
    Object.assign(BUILD_SETTINGS, settings);
    expect((await shell.request('feedback:send', REPORT, 'client-1')).status).toBe('failed');
    expect(shell.httpRequests).toEqual([]);
  },
);

it('takes home folders out of a crash report', () => {
  // Covers the given home folder with both slashes, a longer name that merely begins like it, and
  // home folders of other users that only the general patterns can find.
  const stack = String.raw`at (D:\Ann Lee\a.js) D:/Ann Lee/b.js D:\Ann Leeds C:\Users\bob\c.js /home/eve/d.js /var/folders/x/y`;
  expect(buildCrashReport({ message: 'Boom', stack, componentStack: '\n in Map', clientId: '' }, 'D:\\Ann Lee')).toBe(
    `Boom\n${String.raw`at (~\a.js) ~/b.js D:\Ann Leeds ~\c.js ~/d.js ~/tmp`}\n\nComponent stack:\n in Map`,
  );
});
