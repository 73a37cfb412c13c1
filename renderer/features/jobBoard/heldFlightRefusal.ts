import type { ActiveFlight } from '#shared/flights/activeFlight.ts';

/** Why no second job can be taken. */
export function heldFlightRefusal({ callsign }: ActiveFlight): string {
  return `You already have an active flight (${callsign}). Cancel or complete it first.`;
}
