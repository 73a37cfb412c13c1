/*
 * Turns whatever an update check threw or reported into a message for the player and a decision on
 * retrying. The rules are tried from the top, by words anywhere in the error and its stack or by
 * the HTTP status found in the message, and the first match decides.
 */
import { errorMessage } from '#shared/errorMessage.ts';
import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';

const UNREACHABLE = 'Could not check for updates right now. Velantra will try again later.';

export interface UpdateFailure {
  message: string;
  retryable: boolean;
}

interface FailureRule extends UpdateFailure {
  words: RegExp;
  status?: RegExp;
}

/**
 * Order matters, because an error can hold the words of two rules: one with both ENOSPC and sha512
 * counts as a full disk and is not retried.
 */
const rules = (): FailureRule[] => [
  {
    words: /ENOSPC|no space left/i,
    message: 'Not enough disk space to download the update. Free up some space and try again.',
    retryable: false,
  },
  {
    words: /EACCES|EPERM|permission denied|access is denied/i,
    message: `Velantra could not install the update. Try again, or reinstall from ${BUILD_SETTINGS.websiteUrl || 'where you downloaded it'}.`,
    retryable: false,
  },
  {
    words: /code signature|not signed|codesign|notariz|non-HTTPS/i,
    message: 'The update could not be verified, so it was not installed. Please contact support.',
    retryable: false,
  },
  {
    words: /checksum mismatch|sha512|integrity check/i,
    message: 'The download did not finish correctly. Velantra will try again.',
    retryable: true,
  },
  {
    words: /ERR_INTERNET_DISCONNECTED|ERR_NETWORK_CHANGED|ENETUNREACH|offline/i,
    message: UNREACHABLE,
    retryable: true,
  },
  { words: /ERR_NAME_NOT_RESOLVED|ENOTFOUND|EAI_AGAIN|getaddrinfo/i, message: UNREACHABLE, retryable: true },
  {
    words: /ETIMEDOUT|ERR_TIMED_OUT|ESOCKETTIMEDOUT|ECONNRESET|ECONNREFUSED|ERR_CONNECTION/i,
    message: UNREACHABLE,
    retryable: true,
  },
  {
    words: /Internal Server Error|Bad Gateway|Service Unavailable/i,
    status: /^5/,
    message: UNREACHABLE,
    retryable: true,
  },
  {
    words: /Cannot find channel|Forbidden|Unauthorized/i,
    status: /^40[134]$/,
    message: UNREACHABLE,
    retryable: false,
  },
];

/** What the player is told of a failed check or download, and whether trying again can help. */
export function friendlyUpdateError(error: unknown): UpdateFailure {
  const whole = error instanceof Error ? `${error.message} ${error.stack ?? ''}` : String(error);
  // Taken from the message alone: a stack position such as updater.js:523:11 must not read as a
  // server error.
  const answered = httpStatus(errorMessage(error));
  const rule = rules().find(({ words, status }) => words.test(whole) || status?.test(answered));
  // An error that no rule knows is retried.
  return { message: rule?.message ?? UNREACHABLE, retryable: rule?.retryable ?? true };
}

/** The updater's message goes on with addresses, headers and stacks, whose numbers are no status. */
function httpStatus(message: string): string {
  // A message with velantra-1.0.404.exe and then ', status 502' gives 502, because the 404 in the
  // file name follows none of the accepted openings.
  return /(?:^|HttpError: |, status )(\d{3})\b/.exec(message)?.[1] ?? '';
}
