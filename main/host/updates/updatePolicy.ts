/*
 * Finds the release feed's address, reads the policy published beside it and decides whether an
 * offered update is mandatory. Feed configuration and policy are both searched for single keys
 * through scalar, and trouble in reading either gives null, not an error.
 */
import { readFileSync } from 'node:fs';
import { assertHttps, fetchBounded } from '#main/platform/http.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import type { UpdateStatus } from '#shared/updates/updateStatus.ts';
import { compareVersions, parseVersion } from '#shared/updates/version.ts';
import { updateLogger } from './updateLogger.ts';

const POLICY_FILE = 'update-policy.yml';
const POLICY_TIMEOUT_MS = 10_000;
const MAX_POLICY_BYTES = 64 * 1024;

export interface UpdatePolicy {
  minimumVersion: string;
  reason: string;
}

/** An update is mandatory when this version is below the published minimum and the offered one would cure that. */
export function mandatoryUpdate(
  current: string,
  offered: string | null,
  policy: UpdatePolicy | null,
): Pick<UpdateStatus, 'mandatory' | 'mandatoryReason'> {
  // Running 0.10.0 against a minimum of 0.10.2, an offer of 0.10.3 is mandatory; 0.10.1 is not,
  // since the player would still be below the minimum after installing it.
  const mandatory =
    policy !== null &&
    offered !== null &&
    compareVersions(current, policy.minimumVersion) < 0 &&
    compareVersions(offered, policy.minimumVersion) >= 0;
  return { mandatory, mandatoryReason: mandatory ? policy.reason : null };
}

export function parseUpdatePolicy(text: string): UpdatePolicy | null {
  const minimumVersion = scalar(text, 'minimumVersion');
  const reason = scalar(text, 'reason');
  // Both keys are needed, and a minimum that does not parse drops the whole policy, so it does not
  // reach the comparison.
  return minimumVersion && reason && parseVersion(minimumVersion) ? { minimumVersion, reason } : null;
}

/** The base of the release feed, from the updater's configuration file. */
export function feedUrl(configPath: string): string | null {
  try {
    // Trailing slashes go, because the policy's file name is joined on with a slash of its own.
    return scalar(readFileSync(configPath, 'utf8'), 'url')?.replace(/\/+$/, '') ?? null;
  } catch (error) {
    updateLogger.info('No release feed is configured:', errorMessage(error));
    return null;
  }
}

/** None when the policy cannot be read; that is never the player's concern. */
export async function fetchUpdatePolicy(feed: string): Promise<UpdatePolicy | null> {
  try {
    const address = assertHttps(`${feed}/${POLICY_FILE}`, 'Update policy');
    const answer = await fetchBounded(address, {
      timeoutMs: POLICY_TIMEOUT_MS,
      maxBytes: MAX_POLICY_BYTES,
      cache: 'no-store',
    });
    return answer.ok ? parseUpdatePolicy(answer.text()) : null;
  } catch (error) {
    updateLogger.debug('Update policy not read:', errorMessage(error));
    return null;
  }
}

function scalar(text: string, key: string): string | null {
  // Takes the first line with this key, indented or not. The gap after the colon admits spaces and
  // tabs but no line break, so an empty 'reason:' gives null and does not take the text of the
  // next line.
  const value = new RegExp(`^[ \\t]*${key}:[ \\t]*(\\S.*)$`, 'm').exec(text)?.[1];
  return (
    value
      ?.trim()
      .replace(/^["']|["']$/g, '')
      .trim() || null
  );
}
