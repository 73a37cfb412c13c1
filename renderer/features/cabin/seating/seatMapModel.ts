import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { Cabin } from '#shared/people/roster.ts';
import { type Deck, type PlannedSection, planCabin, seatsAbreast } from './planCabin.ts';

/** No I and no O, which would read as digits. */
const SEAT_LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ';
const DECKS: readonly Deck[] = ['main', 'upper'];

export interface SeatSlot {
  /** The label, with a U in front on the upper deck, whose rows count from 1 again. */
  id: string;
  label: string;
  cabin: Cabin;
  deck: Deck;
  /** A pilot's seat, which is never sold. */
  crew: boolean;
}

export interface SeatRow {
  number: number;
  /** One per column; null for an aisle and after the section's last seat. */
  slots: (SeatSlot | null)[];
}

export interface SeatSection extends PlannedSection {
  abreast: number;
  /** The columns that are aisles. */
  aislesAt: number[];
  rows: SeatRow[];
}

export interface SeatDeck {
  deck: Deck;
  sections: SeatSection[];
  seats: number;
}

export interface SeatMapModel {
  decks: SeatDeck[];
  totalSeats: number;
  businessSeats: number;
  economySeats: number;
  flightDeck: number;
  /** The pilots who sit in the cabin. */
  crewSeats: number;
}

export function buildSeatMap(aircraft: AircraftType): SeatMapModel {
  const { sections, businessSeats, economySeats, flightDeck, openFlightDeck } = planCabin(aircraft);
  const crewSeats = openFlightDeck ? flightDeck : 0;
  const decks = DECKS.map((deck) => buildDeck(deck, sections, deck === 'main' ? crewSeats : 0));
  return {
    decks: decks.filter((deck) => deck.sections.length > 0),
    totalSeats: businessSeats + economySeats,
    businessSeats,
    economySeats,
    flightDeck,
    crewSeats,
  };
}

/** Front to back, main deck first. */
export function cabinRows(map: SeatMapModel, cabin: Cabin): SeatRow[] {
  return map.decks.flatMap((deck) => deck.sections).flatMap((section) => (section.cabin === cabin ? section.rows : []));
}

/** The ids of a cabin's passenger seats, in seat-map order. */
export function sellableSeats(map: SeatMapModel, cabin: Cabin): string[] {
  return cabinRows(map, cabin).flatMap((row) => row.slots.flatMap((slot) => (slot && !slot.crew ? slot.id : [])));
}

function buildDeck(deck: Deck, planned: PlannedSection[], crewSeats: number): SeatDeck {
  const built: SeatDeck = { deck, sections: [], seats: 0 };
  let firstRow = 1;
  for (const plan of planned.filter((section) => section.deck === deck)) {
    const section = buildSection(plan, firstRow, firstRow === 1 ? crewSeats : 0);
    built.sections.push(section);
    built.seats += section.seats;
    firstRow += section.rows.length;
  }
  return built;
}

function buildSection(plan: PlannedSection, firstRow: number, crewSeats: number): SeatSection {
  const { cabin, deck, layout } = plan;
  const abreast = seatsAbreast(layout);
  const aislesAt = layout.slice(1).map((_, aisle) => seatsAbreast(layout.slice(0, aisle + 1)) + aisle);
  const positions = plan.seats + crewSeats;

  function slotAt(row: number, column: number): SeatSlot | null {
    const across = column - aislesAt.filter((aisle) => aisle < column).length;
    const position = row * abreast + across;
    if (aislesAt.includes(column) || position >= positions) return null;
    const label = `${firstRow + row}${SEAT_LETTERS[across]}`;
    return { id: deck === 'upper' ? `U${label}` : label, label, cabin, deck, crew: position < crewSeats };
  }

  const rows = Array.from({ length: Math.max(1, Math.ceil(positions / abreast)) }, (_, row) => ({
    number: firstRow + row,
    slots: Array.from({ length: abreast + aislesAt.length }, (_, column) => slotAt(row, column)),
  }));
  return { ...plan, abreast, aislesAt, rows };
}
