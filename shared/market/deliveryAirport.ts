import { findManufacturer } from '#shared/aircraft/manufacturers.ts';

/** Where a new aircraft is handed over: at its maker's, or else at the buyer's home base. */
export function deliveryAirport(
  manufacturer: string,
  homeBaseIcao: string | null,
  exists: (icao: string) => boolean,
): string | undefined {
  return [findManufacturer(manufacturer)?.deliveryIcao, homeBaseIcao].find((icao) => icao && exists(icao)) ?? undefined;
}
