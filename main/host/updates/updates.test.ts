/*
 * Runs the update service against a fake updater, a memory shell and a fake clock, and tests error
 * texts, version order and policy parsing directly. Each service test calls setUp, may replace
 * what the updater plays during a check, and then looks at the status, the broadcasts or the
 * requests.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { installMemoryShell } from '#main/platform/memory/MemoryShell.ts';
import type { UpdaterReports } from '#main/platform/updater.ts';
import { compareVersions } from '#shared/updates/version.ts';
import { friendlyUpdateError } from './friendlyUpdateError.ts';
import { UpdateService } from './UpdateService.ts';
import { parseUpdatePolicy } from './updatePolicy.ts';

/** An updater whose check plays whatever the test puts in `play`. */
function setUp({ feed = 'https://updates.test/feed/', isDevelopment = false } = {}) {
  let reports: UpdaterReports;
  const updater = {
    feedConfigPath: '',
    play: (told: UpdaterReports) => told.notAvailable(),
    connect: (given: UpdaterReports) => {
      reports = given;
    },
    check: vi.fn(async () => {
      // The reports come synchronously inside the check. The play function is looked up at each
      // call, so a test can replace it between checks.
      reports.checking();
      updater.play(reports);
    }),
    quitAndInstall: vi.fn(),
  };
  const shell = installMemoryShell({ updater, isDevelopment, appVersion: '0.10.0' });
  // The folder is known once the shell is installed, so the path is filled in afterwards. The
  // service must come after the shell too, because its first status reads the version from it.
  updater.feedConfigPath = join(shell.userDataDir, 'app-update.yml');
  writeFileSync(updater.feedConfigPath, `provider: generic\nurl: ${feed}\n`);
  return { shell, updater, service: new UpdateService() };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

describe('UpdateService', () => {
  // Both versions are newer than 0.10.0, but only 0.10.3 reaches the minimum of 0.10.2 and is
  // mandatory.
  it.each([
    ['0.10.3', 'Saves can be lost'],
    ['0.10.1', null],
  ])('downloads %s and judges it by the published policy', async (version, mandatoryReason) => {
    const { shell, updater, service } = setUp();
    shell.respond = () => new Response('# policy\nminimumVersion: "0.10.2"\n  reason: \'Saves can be lost\'\n');
    updater.play = (reports) => {
      reports.available({ version });
      reports.progress(42.6);
      // The phase is still 'downloading' here, so this request must be ignored.
      service.installNow();
      reports.downloaded({ version, releaseNotes: '<ul><li>- First</li><li>Second<BR/>Third</li></ul>' });
    };
    await service.check();

    // Four updater reports and one empty change when the policy arrives make five. Waiting for the
    // fifth ensures that the verdict has been worked out with the policy.
    await vi.waitFor(() => expect(shell.pushed('updates:status')).toHaveLength(5));
    expect(shell.httpRequests[0]?.url.href).toBe('https://updates.test/feed/update-policy.yml');
    expect(shell.pushed('updates:status').map(([status]) => status.progressPercent)).toContain(43);
    expect(service.getState()).toMatchObject({
      phase: 'downloaded',
      mandatoryReason,
      releaseNotes: ['First', 'Second', 'Third'],
    });
    expect(updater.quitAndInstall).not.toHaveBeenCalled();
    service.installNow();
    expect(updater.quitAndInstall).toHaveBeenCalledOnce();
  });

  it('retries after 1, 5 and 20 minutes, then waits for the periodic check', async () => {
    const { updater, service } = setUp();
    const started = Date.now();
    const minutes: number[] = [];
    updater.play = (reports) => {
      minutes.push((Date.now() - started) / 60_000);
      const failure = new Error('ECONNRESET');
      // The same error object is both reported and thrown. Counted twice, it would use up two
      // delays at once and the first retry would come after five minutes.
      reports.error(failure);
      throw failure;
    };
    service.start();
    // Stops one minute short of the six-hour check, with the three retries spent.
    await vi.advanceTimersByTimeAsync(359 * 60_000);
    expect(service.getState()).toMatchObject({ phase: 'error', retryScheduled: false });
    await vi.advanceTimersByTimeAsync(60_000);
    expect(minutes).toEqual([0, 1, 6, 26, 360]);

    updater.play = (reports) => reports.notAvailable();
    expect(await service.check()).toMatchObject({ phase: 'up-to-date', error: null, retryScheduled: false });
  });

  it('asks nothing of a feed that is not HTTPS', async () => {
    const { shell, updater, service } = setUp({ feed: 'http://updates.test' });
    // The HTTPS test fails before the updater is connected or asked, and the policy is not
    // requested either.
    expect(await service.check()).toMatchObject({ phase: 'error', retryScheduled: false });
    expect(updater.check).not.toHaveBeenCalled();
    expect(shell.httpRequests).toEqual([]);
  });

  it('is unsupported in development and without an updater, unless it rehearses', async () => {
    const { service } = setUp({ isDevelopment: true });
    expect((await service.check()).phase).toBe('unsupported');
    vi.stubEnv('VL_FORCE_UPDATE', 'downloading');
    service.start();
    expect(service.getState()).toMatchObject({ newVersion: '0.10.1', progressPercent: 43, mandatory: true });

    installMemoryShell({ isDevelopment: false });
    const released = new UpdateService();
    // VL_FORCE_UPDATE is still set, but counts in development alone. This shell has no updater,
    // and the phase is settled before start returns, so nothing is awaited.
    released.start();
    expect(released.getState().phase).toBe('unsupported');
  });
});

// The long 404 text also holds 548 and 512, and each stack has 523; taken for a status, these
// would look like server errors. The 404 in the file name must not hide the 502 behind it.
it.each([
  ['ENOSPC: write', false],
  ['sha512 checksum mismatch', true],
  ['HttpError: 503', true],
  [
    'Cannot find channel "latest.yml" update info: HttpError: 404 \nHeaders: {"content-length": "548"}\n    at request (http.js:512:7)',
    false,
  ],
  ['Cannot download "https://updates.test/velantra-1.0.404.exe", status 502: ', true],
  ['something new', true],
])('%j is retried: %s', (message, retryable) => {
  const error = Object.assign(new Error(message), { stack: 'at check (updater.js:523:11)' });
  expect(friendlyUpdateError(error).retryable).toBe(retryable);
});

// The three main parts compare as numbers, so 0.10.0 is above 0.9.9. A release candidate comes
// before its release, and a leading v and build data do not count. 1.2 lacks a third part and
// compares as equal even to 9.9.9.
it.each([
  ['0.10.0', '0.9.9', 1],
  ['1.2.0-rc.1', '1.2.0', -1],
  ['v1.2.0', '1.2.0+build.7', 0],
  ['1.0.0-beta.10', '1.0.0-beta.9', -1],
  ['1.2', '9.9.9', 0],
])('orders %s against %s', (a, b, order) => expect(compareVersions(a, b)).toBe(order));

// A missing minimum, one that is no version, and an empty reason, which must not borrow the line
// after it.
it.each(['reason: Because', 'minimumVersion: soon\nreason: Because', 'minimumVersion: 1.0.0\nreason:\nother: text'])(
  'reads no policy from %j',
  (text) => expect(parseUpdatePolicy(text)).toBeNull(),
);
