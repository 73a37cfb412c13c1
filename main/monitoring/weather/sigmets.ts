import { desktop, type Shell } from '#main/platform/shell.ts';
import { isRecord, type JsonRecord, stringOrNull } from '#shared/looseJson.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import type { SigmetArea } from '#shared/weather/sigmet.ts';
import { fetchReportRows, secondsToMs } from './weatherService.ts';

const SIGMET_CACHE_TTL_MS = 30 * MINUTE_MS;
const MIN_AREA_POINTS = 3;

/** By shell, so that the list lasts for exactly one run of the program. */
const sigmetCache = new WeakMap<Shell, { at: number; areas: SigmetArea[] }>();

/** The international areas, then those of the United States. Never fails: without the service the last list stands. */
export async function fetchActiveSigmets(): Promise<SigmetArea[]> {
  const shell = desktop();
  const at = Date.now();
  const cached = sigmetCache.get(shell);
  if (cached && at - cached.at < SIGMET_CACHE_TTL_MS) return cached.areas;

  const [international, unitedStates] = await Promise.all([fetchReportRows('SIGMET'), fetchReportRows('AIRSIGMET')]);
  if (!international && !unitedStates) return cached?.areas ?? [];
  const areas = [
    ...(international ?? []).flatMap((row) => areaOf(row, row.firName, row.qualifier)),
    ...(unitedStates ?? []).flatMap((row) => (row.airSigmetType === 'SIGMET' ? areaOf(row, row.icaoId, null) : [])),
  ];
  sigmetCache.set(shell, { at, areas });
  return areas;
}

function areaOf(row: JsonRecord, firName: unknown, qualifier: unknown): SigmetArea[] {
  if (!Array.isArray(row.coords) || row.coords.length < MIN_AREA_POINTS) return [];
  const area = {
    firName: stringOrNull(firName) ?? '',
    hazard: stringOrNull(row.hazard) ?? '',
    qualifier: stringOrNull(qualifier),
    validTimeFrom: secondsToMs(row.validTimeFrom),
    validTimeTo: secondsToMs(row.validTimeTo),
    coords: cleanCoords(row.coords),
  };
  return [area];
}

function cleanCoords(points: unknown[]): SigmetArea['coords'] {
  return points
    .filter(isRecord)
    .flatMap(({ lat, lon }) => (typeof lat === 'number' && typeof lon === 'number' ? [{ lat, lon }] : []));
}
