/*
 * Fetches the two SIGMET lists side by side and flattens their rows into areas, one for each
 * outline with enough points. The result is cached with the time of asking, for half an hour after
 * an answer and for `RETRY_AFTER_MS` after a failure of both requests.
 */
import { desktop, type Shell } from '#main/platform/shell.ts';
import { isRecord, type JsonRecord, stringOrNull } from '#shared/looseJson.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { isWaiting } from '#shared/math/isWaiting.ts';
import type { SigmetArea } from '#shared/weather/sigmet.ts';
import { fetchReportRows, RETRY_AFTER_MS, secondsToMs } from './weatherService.ts';

const SIGMET_CACHE_TTL_MS = 30 * MINUTE_MS;
const MIN_AREA_POINTS = 3;

/** By shell, so that the list lasts for exactly one run of the program. */
const sigmetCache = new WeakMap<Shell, { askedAt: number; ttlMs: number; areas: SigmetArea[] }>();

/** The international areas, then those of the United States. Never fails: without the service the last list stands. */
export async function fetchActiveSigmets(): Promise<SigmetArea[]> {
  const shell = desktop();
  const askedAt = Date.now();
  const cached = sigmetCache.get(shell);
  if (cached && isWaiting(cached.askedAt, cached.ttlMs, askedAt)) return cached.areas;

  const [international, unitedStates] = await Promise.all([fetchReportRows('SIGMET'), fetchReportRows('AIRSIGMET')]);
  // Both must have failed. An answer without rows is an empty list, not null, and replaces the old
  // areas.
  if (!international && !unitedStates) {
    const areas = cached?.areas ?? [];
    // The old areas are stored again with the short wait, so the next callers get them without a
    // new request.
    sigmetCache.set(shell, { askedAt, ttlMs: RETRY_AFTER_MS, areas });
    return areas;
  }
  const areas = [
    ...(international ?? []).flatMap((row) => areasOf(row, row.firName, row.qualifier)),
    ...(unitedStates ?? []).flatMap((row) => (row.airSigmetType === 'SIGMET' ? areasOf(row, row.icaoId, null) : [])),
  ];
  sigmetCache.set(shell, { askedAt, ttlMs: SIGMET_CACHE_TTL_MS, areas });
  return areas;
}

function areasOf(row: JsonRecord, firName: unknown, qualifier: unknown): SigmetArea[] {
  // With 'AREAS' a row holds a list of outlines, otherwise `coords` is itself the one outline and
  // is wrapped to match. A row with three outlines can so give three areas, which share its hazard
  // and times.
  const outlines: unknown[] = row.geom === 'AREAS' && Array.isArray(row.coords) ? row.coords : [row.coords];
  return outlines.filter(hasArea).map((points) => ({
    firName: stringOrNull(firName) ?? '',
    hazard: stringOrNull(row.hazard) ?? '',
    qualifier: stringOrNull(qualifier),
    validTimeFrom: secondsToMs(row.validTimeFrom),
    validTimeTo: secondsToMs(row.validTimeTo),
    coords: cleanCoords(points),
  }));
}

function hasArea(points: unknown): points is unknown[] {
  return Array.isArray(points) && points.length >= MIN_AREA_POINTS;
}

function cleanCoords(points: unknown[]): SigmetArea['coords'] {
  return points
    .filter(isRecord)
    .flatMap(({ lat, lon }) => (typeof lat === 'number' && typeof lon === 'number' ? [{ lat, lon }] : []));
}
