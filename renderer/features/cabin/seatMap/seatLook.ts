/*
 * Turns a seat and its occupant into colours and words. An undefined occupant means an empty seat,
 * while an occupant whose paxIndex is null has the seat but no name, and the tones and the label
 * keep those two cases apart. Group colours come in from the caller, and the cabin sentence is
 * built from the load alone, without the seat map.
 */
import type { PassengerLoad, PaxMember } from '#shared/people/roster.ts';
import { cabinLoads } from '../cabinLoads.ts';
import { CABIN_INK } from '../cabinLook.ts';
import type { SeatAssignment } from '../seating/assignSeats.ts';
import type { SeatSlot } from '../seating/seatMapModel.ts';

export interface SeatTone {
  fill: string;
  fillOpacity: number;
  stroke: string;
}

export const CREW_TONE: SeatTone = { fill: 'var(--text-subtle)', fillOpacity: 0.35, stroke: 'var(--text-muted)' };

export function seatTone(
  slot: SeatSlot,
  occupant: SeatAssignment | undefined,
  groupColors: Map<number, string>,
): SeatTone {
  // The order decides which look wins: a pilot's seat first, then an empty one, then the party's
  // colour, and only then the cabin.
  if (slot.crew) return CREW_TONE;
  const isBusiness = slot.cabin === 'business';
  if (!occupant) {
    return { fill: 'var(--canvas)', fillOpacity: 0.7, stroke: isBusiness ? CABIN_INK.business : 'var(--text-faint)' };
  }
  // Compared with null, so a group numbered 0 still counts. A group without a colour gets the
  // economy ink, in business too.
  if (occupant.groupId !== null) return inked(groupColors.get(occupant.groupId) ?? CABIN_INK.economy, 0.75);
  const isNamed = occupant.paxIndex !== null;
  if (isBusiness) return inked(CABIN_INK.business, isNamed ? 0.8 : 0.4);
  return isNamed ? inked(CABIN_INK.economy, 0.6) : inked('var(--accent)', 0.38);
}

function inked(ink: string, fillOpacity: number): SeatTone {
  return { fill: ink, fillOpacity, stroke: ink };
}

export function seatLabel(
  slot: SeatSlot,
  occupant: SeatAssignment | undefined,
  manifest: readonly PaxMember[],
): string {
  const where = slot.deck === 'upper' ? `${slot.cabin}, upper deck` : slot.cabin;
  if (!occupant) return `${slot.label} · empty · ${where}`;
  // Passenger 0 is a valid index, hence the test for null. An index past the end of the manifest
  // reads as occupied.
  const member = occupant.paxIndex === null ? null : manifest[occupant.paxIndex];
  return `${slot.label} · ${member?.name ?? 'occupied'} · ${where}`;
}

export function describeCabin(aircraftName: string, seats: number, pax?: PassengerLoad): string {
  if (!pax) return `Cabin plan for ${aircraftName}, ${seats} seats`;
  const { business } = cabinLoads(pax);
  const inBusiness = business.seats > 0 ? `, ${business.sold} of ${business.seats} in business` : '';
  return `Cabin plan for ${aircraftName}, ${pax.total} of ${pax.capacity} seats taken${inBusiness}`;
}
