/*
 * Decides whether an aircraft may fly a sector and, if not, names the first rule that stands in
 * the way. The sector is judged by distance, ocean and planning limits, then each airport by its
 * size and longest runway. Every step hands back the same kind of result, so the first refusal
 * travels unchanged to the caller. The order of the checks therefore decides which reason is
 * reported when several apply. Nothing is stored between calls, and runway lengths come from a
 * lookup that the caller supplies.
 */
import type { AircraftSeed } from '#shared/aircraft/aircraftType.ts';
import {
  LONG_RANGE_NARROWBODIES,
  OCEANIC_BARRED_CATEGORIES,
  PRACTICAL_RANGE_FACTOR,
  SECTOR_CEILING_NM,
  SECTOR_FLOOR_NM,
  SMALL_FIELD_BARRED,
} from '#shared/balancing/routeRules.ts';
import type { Airport } from './airport.ts';
import type { MissionBand } from './missionBand.ts';
import { crossesOcean } from './worldRegion.ts';

type FitReason = 'range' | 'oceanic' | 'mission_band' | 'sector_ceiling' | 'sector_floor' | 'field_size' | 'runway';

export type FitResult = { ok: true } | { ok: false; reason: FitReason };

/** `physical` refuses only what the aircraft cannot do; `scheduled` also what no airline would plan. */
export type Rigour = 'scheduled' | 'physical';

/** The longest open runway of an airport in metres. Null means thin data, not an unusable field. */
export type RunwayLookup = (icao: string) => number | null;

type Aircraft = Pick<AircraftSeed, 'code' | 'category' | 'rangeNm' | 'minRunwayM'>;
type Field = Pick<Airport, 'icao' | 'type' | 'country'>;

interface Sector {
  aircraft: Aircraft;
  dep: Field;
  arr: Field;
  distanceNm: number;
  longestRunwayM: RunwayLookup;
  rigour?: Rigour;
  missionBand?: MissionBand | null;
}

const FITS: FitResult = { ok: true };
const refused = (reason: FitReason): FitResult => ({ ok: false, reason });

export function practicalRangeNm(aircraft: Pick<Aircraft, 'category' | 'rangeNm'>): number {
  return aircraft.rangeNm * PRACTICAL_RANGE_FACTOR[aircraft.category];
}

/**
 * Goes by the type code, not the category. A listed type is exempt from both the ocean bar and the
 * sector ceiling.
 */
function isLongRange(aircraft: Aircraft): boolean {
  return LONG_RANGE_NARROWBODIES.includes(aircraft.code);
}

function clearsOceans(aircraft: Aircraft): boolean {
  return isLongRange(aircraft) || !OCEANIC_BARRED_CATEGORIES.includes(aircraft.category);
}

/** A big aircraft may shuttle between two large airports, unless its airline has a smaller one for the job. */
function shuttleException(dep: Field, arr: Field, missionBand: MissionBand | null): boolean {
  // Without a band nothing is known of smaller types, so the exception stands.
  return dep.type === 'large' && arr.type === 'large' && (missionBand?.smallestClass ?? true);
}

/**
 * Both bounds belong to the band: with 100 to 900, a sector of 100 or 900 NM is inside.
 */
function outsideBand(distanceNm: number, { minNm, maxNm }: MissionBand): boolean {
  return distanceNm < minNm || (maxNm !== null && distanceNm > maxNm);
}

export function sectorFit(
  aircraft: Aircraft,
  dep: Field,
  arr: Field,
  distanceNm: number,
  rigour: Rigour = 'scheduled',
  missionBand: MissionBand | null = null,
): FitResult {
  if (distanceNm > practicalRangeNm(aircraft)) return refused('range');
  if (crossesOcean(dep, arr, distanceNm) && !clearsOceans(aircraft)) return refused('oceanic');
  // Physical rigour skips the band, ceiling and floor, but `canOperate` still checks both
  // airports.
  if (rigour === 'physical') return FITS;

  // Comes before the ceiling, so a sector that breaks both is reported as outside the band.
  if (missionBand && outsideBand(distanceNm, missionBand)) return refused('mission_band');
  // A category without an entry has no ceiling, and likewise no floor below.
  const ceiling = SECTOR_CEILING_NM[aircraft.category] ?? Number.POSITIVE_INFINITY;
  if (distanceNm > ceiling && !isLongRange(aircraft)) return refused('sector_ceiling');
  const floor = SECTOR_FLOOR_NM[aircraft.category] ?? 0;
  if (distanceNm < floor && !shuttleException(dep, arr, missionBand)) return refused('sector_floor');
  return FITS;
}

/**
 * An airport of unknown size is not refused for its size, nor one of unknown runway length for its
 * runway. A runway of exactly the required length is enough.
 */
export function fieldFit(aircraft: Aircraft, airport: Field, longestRunwayM: RunwayLookup): FitResult {
  if (airport.type === 'small' && SMALL_FIELD_BARRED.includes(aircraft.category)) return refused('field_size');
  const runwayM = longestRunwayM(airport.icao);
  return runwayM !== null && runwayM < aircraft.minRunwayM ? refused('runway') : FITS;
}

/** The first objection to flying a sector: to the sector itself, then to its departure, then to its arrival. */
export function canOperate({ aircraft, dep, arr, distanceNm, longestRunwayM, rigour, missionBand }: Sector): FitResult {
  const sector = sectorFit(aircraft, dep, arr, distanceNm, rigour, missionBand);
  if (!sector.ok) return sector;
  const departure = fieldFit(aircraft, dep, longestRunwayM);
  // The arrival is looked at only once the departure fits, so a short departure runway hides an
  // arrival field that is too small.
  return departure.ok ? fieldFit(aircraft, arr, longestRunwayM) : departure;
}
