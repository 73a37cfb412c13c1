/*
 * Posts a player's report to the build's feedback address and turns every outcome into a result
 * that the window can show. sendFeedback checks the settings, post builds the request, and
 * refusals, timeouts and network errors come back as a failed status with a sentence.
 */
import { randomUUID } from 'node:crypto';
import { assertHttps, fetchBounded, type HttpAnswer, HttpTimeoutError } from '#main/platform/http.ts';
import { desktop } from '#main/platform/shell.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import type { FeedbackResult, FeedbackSubmission } from '#shared/feedback/feedback.ts';
import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';

const SLUG = 'velantra';
const TIMEOUT_MS = 15_000;
const TOO_MANY_REQUESTS = 429;
const UNREACHABLE = 'Could not reach the server. Check your connection and try again.';

const failed = (message: string): FeedbackResult => ({ status: 'failed', message });

export function feedbackConfigured(): boolean {
  return BUILD_SETTINGS.feedbackUrl !== '' && BUILD_SETTINGS.feedbackApiKey !== '';
}

/** Never rejects. `clientId` stays the same while the player retries one report, so the service can drop repeats. */
export async function sendFeedback(
  submission: FeedbackSubmission,
  clientId: string = randomUUID(),
): Promise<FeedbackResult> {
  if (!feedbackConfigured()) return failed('This build cannot send reports.');
  try {
    // The await belongs inside the try: a refused address and a failed request both have to end in
    // the catch below.
    const { ok, status } = await post(submission, clientId);
    // Tested before ok, because 429 would otherwise be reported as a plain refusal.
    if (status === TOO_MANY_REQUESTS)
      return failed('A lot of reports have come in just now. Please try again a little later.');
    return ok ? { status: 'sent' } : failed(`The server refused the report (${status}).`);
  } catch (error) {
    // The player sees a general sentence, so the actual cause is kept in the console.
    console.warn('[feedback] not sent:', errorMessage(error));
    return failed(
      error instanceof HttpTimeoutError ? 'The report timed out. Check your connection and try again.' : UNREACHABLE,
    );
  }
}

function post(
  { type, message, topic, email, notify = false }: FeedbackSubmission,
  clientId: string,
): Promise<HttpAnswer> {
  const { appVersion, platform, locale, runtime } = desktop();
  // The runtime's name becomes the key: one called memory with version 1 adds memory: '1'.
  const meta = { appVersion, platform, arch: process.arch, locale, [runtime.name]: runtime.version };
  // Trailing slashes are cut, so an address ending in /apps/ does not give a double slash before
  // the slug.
  const address = `${BUILD_SETTINGS.feedbackUrl.replace(/\/+$/, '')}/${SLUG}/feedback`;
  return fetchBounded(assertHttps(address, 'Feedback'), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'X-Api-Key': BUILD_SETTINGS.feedbackApiKey },
    body: JSON.stringify({ type, message, topic, email, notify, client_id: clientId, meta }),
    timeoutMs: TIMEOUT_MS,
  });
}
