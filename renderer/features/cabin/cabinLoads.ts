import type { Cabin, PassengerLoad, PaxMember } from '#shared/people/roster.ts';

/** In seating order. */
export const CABIN_CLASSES: readonly Cabin[] = ['business', 'economy'];

/** Loads from before the cabin classes, which old logbook entries still hold, have no `cabins`: all are in economy. */
export function cabinLoads(
  pax: Pick<PassengerLoad, 'total' | 'capacity'> & Partial<Pick<PassengerLoad, 'cabins'>>,
): PassengerLoad['cabins'] {
  return pax.cabins ?? { business: { seats: 0, sold: 0 }, economy: { seats: pax.capacity, sold: pax.total } };
}

export function memberCabin(member: Partial<Pick<PaxMember, 'cabin'>>): Cabin {
  return member.cabin ?? 'economy';
}

export function loadPercent(pax: Pick<PassengerLoad, 'loadFactor'>): number {
  return Math.round(pax.loadFactor * 100);
}
