import { longestRunwayLookup } from '#main/store/repositories/world/AirportRepository.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { CHARTER_FIELD_WEIGHT, CHARTER_GENERATION_RETRIES } from '#shared/balancing/boards.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import type { RunwayLookup } from '#shared/geo/suitability.ts';
import { pickWeighted } from '#shared/random/unseeded.ts';

/** The airports that board jobs fly between, read once per batch. */
export interface Fields {
  scheduled: Airport[];
  longestRunwayM: RunwayLookup;
}

export interface Sector {
  origin: Airport;
  arrival: Airport;
  distanceNm: number;
}

export function loadFields(airports: Repositories['airports']): Fields {
  return {
    scheduled: airports.listAll().filter((airport) => airport.scheduled),
    longestRunwayM: longestRunwayLookup(airports),
  };
}

/** Bigger airports see more charter work. */
function fieldWeight({ type }: Airport): number {
  return type === null ? 0 : (CHARTER_FIELD_WEIGHT[type] ?? 0);
}

function pickField(airports: readonly Airport[]): Airport | null {
  return pickWeighted(airports, fieldWeight);
}

export function pickByArrival(sectors: readonly Sector[]): Sector | null {
  return pickWeighted(sectors, (sector) => fieldWeight(sector.arrival));
}

/** Every sector from the origin to another of the fields, from `minNm` to `maxNm` inclusive. */
export function sectorsFrom(origin: Airport, fields: readonly Airport[], minNm: number, maxNm: number): Sector[] {
  const sectors: Sector[] = [];
  for (const arrival of fields) {
    if (arrival.icao === origin.icao) continue;
    const distanceNm = wholeNmBetween(origin, arrival);
    if (distanceNm >= minNm && distanceNm <= maxNm) sectors.push({ origin, arrival, distanceNm });
  }
  return sectors;
}

/** Tries the forced origin and then a few drawn ones, until `pickSector` finds somewhere to go. */
export function drawSector(
  fields: readonly Airport[],
  forcedOrigin: Airport | null,
  pickSector: (origin: Airport) => Sector | null,
): Sector | null {
  for (let attempt = 0; attempt < CHARTER_GENERATION_RETRIES; attempt++) {
    const origin = attempt === 0 && forcedOrigin ? forcedOrigin : pickField(fields);
    if (!origin) return null;
    const sector = pickSector(origin);
    if (sector) return sector;
  }
  return null;
}
