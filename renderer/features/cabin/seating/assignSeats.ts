import { clamp } from '#shared/math/rounding.ts';
import type { Cabin, PassengerLoad, PaxMember } from '#shared/people/roster.ts';
import { hash32 } from '#shared/random/hash.ts';
import { Rng } from '#shared/random/Rng.ts';
import { shuffledWith } from '#shared/random/shuffle.ts';
import { CABIN_CLASSES, cabinLoads, memberCabin } from '../cabinLoads.ts';
import { cabinRows, type SeatMapModel, type SeatRow, sellableSeats } from './seatMapModel.ts';

const NAMES_IN_SEED = 8;

export interface SeatAssignment {
  /** The place on the manifest; null for an occupant whom it does not name. */
  paxIndex: number | null;
  groupId: number | null;
  cabin: Cabin;
}

interface Traveller {
  paxIndex: number;
  groupId: number | null;
  booked: Cabin;
}

/** What the passes over the two cabins share. */
interface Boarding {
  map: SeatMapModel;
  rng: Rng;
  /** Those still without a seat, in manifest order. */
  waiting: Set<Traveller>;
  seats: Map<string, SeatAssignment>;
}

/** Seat id to occupant. Seeded by the manifest, so the briefing and the logbook show everyone in the same seat. */
export function assignSeats(map: SeatMapModel, pax: PassengerLoad): Map<string, SeatAssignment> {
  const travellers = pax.manifest.map((member, paxIndex) => ({
    paxIndex,
    groupId: member.groupId ?? null,
    booked: memberCabin(member),
  }));
  const rng = new Rng(seedFromManifest(pax.manifest, pax.total));
  const boarding: Boarding = { map, rng, waiting: new Set(travellers), seats: new Map() };
  const quota = seatQuota(pax, map.businessSeats, map.economySeats);
  for (const cabin of CABIN_CLASSES) {
    if (quota[cabin] > 0) fillCabin(boarding, cabin, quota[cabin]);
  }
  return boarding.seats;
}

function seedFromManifest(manifest: readonly PaxMember[], total: number): number {
  const names = manifest.slice(0, NAMES_IN_SEED).map(({ name }) => name);
  return hash32(names.join(''), total);
}

/** The seats to fill in each cabin. Where the sold counts do not add up to the total, economy gives or takes first. */
function seatQuota(pax: PassengerLoad, businessSeats: number, economySeats: number): Record<Cabin, number> {
  const soldInBusiness = clamp(cabinLoads(pax).business.sold, 0, businessSeats);
  const economy = clamp(pax.total - soldInBusiness, 0, economySeats);
  return { business: clamp(pax.total - economy, 0, businessSeats), economy };
}

function fillCabin({ map, rng, waiting, seats }: Boarding, cabin: Cabin, quota: number): void {
  const sellable = sellableSeats(map, cabin);
  const takenWhenFull = seats.size + quota;
  const freeSeats = () => sellable.filter((id) => !seats.has(id));

  function seat(seatIds: string[], travellers: Traveller[]): void {
    for (const [place, id] of seatIds.entries()) {
      const traveller = travellers[place];
      seats.set(id, { paxIndex: traveller?.paxIndex ?? null, groupId: traveller?.groupId ?? null, cabin });
      if (traveller) waiting.delete(traveller);
    }
  }

  for (const party of collectGroups(waiting, cabin)) {
    if (seats.size + party.length > takenWhenFull) continue;
    const block = findContiguousBlock(cabinRows(map, cabin), seats, party.length, rng);
    seat(block ?? freeSeats().slice(0, party.length), party);
  }

  const isSolo = ({ booked, groupId }: Traveller) => booked === cabin && groupId === null;
  const solosFirst = new Set([...[...waiting].filter(isSolo), ...waiting]);
  seat(shuffledWith(rng, freeSeats()).slice(0, takenWhenFull - seats.size), [...solosFirst]);
}

function collectGroups(waiting: Set<Traveller>, cabin: Cabin): Traveller[][] {
  const inParties = [...waiting].filter(({ booked, groupId }) => booked === cabin && groupId !== null);
  return [...Map.groupBy(inParties, ({ groupId }) => groupId).values()];
}

/** Free seats side by side with no aisle between them, searched from a random row onwards. */
function findContiguousBlock(rows: SeatRow[], taken: Boarding['seats'], size: number, rng: Rng): string[] | null {
  const start = rng.int(0, rows.length - 1);
  for (const row of [...rows.slice(start), ...rows.slice(0, start)]) {
    let run: string[] = [];
    for (const slot of row.slots) {
      run = slot && !slot.crew && !taken.has(slot.id) ? [...run, slot.id] : [];
      if (run.length === size) return run;
    }
  }
  return null;
}
