import type { AircraftByCode, AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';

/** The known types that the board's jobs are flown in, by name and then code. */
export function typesOnBoard(jobs: readonly FlightContract[], aircraftByCode: AircraftByCode): AircraftType[] {
  return [...new Set(jobs.map(({ aircraftCode }) => aircraftCode))]
    .sort()
    .flatMap((code) => aircraftByCode.get(code) ?? [])
    .sort((a, b) => a.name.localeCompare(b.name));
}

export function searchTypes(types: readonly AircraftType[], typed: string): AircraftType[] {
  const query = typed.trim().toLowerCase();
  return types.filter(({ code, name, manufacturer }) =>
    [code, name, manufacturer].some((field) => field.toLowerCase().includes(query)),
  );
}
