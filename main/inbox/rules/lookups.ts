import type { Repositories } from '#main/store/repositories.ts';

// A career can outlive an airline, an airport or an aircraft type of the world data, so every name has a fallback.

export function airlineNameOf(repos: Repositories, airlineId: number | null): string | null {
  return repos.airlines.findById(airlineId)?.name ?? null;
}

export function aircraftNameOf(repos: Repositories, code: string): string {
  return repos.aircraft.findByCode(code)?.name ?? code;
}

export function cityOf(repos: Repositories, icao: string): string | null {
  return repos.airports.findByIcao(icao)?.city || null;
}
