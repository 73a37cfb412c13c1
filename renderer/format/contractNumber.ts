import type { Airline } from '#shared/airlines/airline.ts';

/** An airline's contract with the player, on every paper that names it: "CTR-ABC-0042". */
export function contractNumber({ id, icao }: Pick<Airline, 'id' | 'icao'>): string {
  return `CTR-${icao}-${String(id).padStart(4, '0')}`;
}
