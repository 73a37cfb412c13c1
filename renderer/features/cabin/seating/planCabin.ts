/*
 * Decides which sections a type's cabin has, on which deck, with what layout and how many seats.
 * The economy layout comes first, from the type's family or else its typical passenger count, and
 * the main-deck business layout is derived from it. Business seats go to the upper deck first, and
 * the main deck takes what is left.
 */
import type { AircraftCategory, AircraftType } from '#shared/aircraft/aircraftType.ts';
import { familyForCode } from '#shared/aircraft/families.ts';
import { cabinSplit, flightCrewSize } from '#shared/aircraft/reference.ts';
import { sum } from '#shared/math/sum.ts';
import type { Cabin } from '#shared/people/roster.ts';
import {
  BUSINESS_LAYOUTS,
  FAMILY_TEMPLATES,
  LAYOUTS_BY_SEATS,
  type SeatLayout,
  UPPER_DECK,
  WIDEST_LAYOUT,
} from './layoutTables.ts';

/**
 * In these categories the pilots take up places in the seat map's first row.
 */
const OPEN_FLIGHT_DECKS: readonly AircraftCategory[] = ['ga_piston', 'turboprop_single'];

export type Deck = 'main' | 'upper';

export interface PlannedSection {
  cabin: Cabin;
  deck: Deck;
  layout: SeatLayout;
  seats: number;
}

interface CabinPlan {
  sections: PlannedSection[];
  businessSeats: number;
  economySeats: number;
  /** The number of pilots. */
  flightDeck: number;
  /** The pilots sit in the cabin's first row, not behind a door. */
  openFlightDeck: boolean;
}

export function planCabin(aircraft: AircraftType): CabinPlan {
  const { businessSeats, economySeats } = cabinSplit(aircraft);
  const layout = economyTemplate(aircraft);
  const upper = upperDeckSection(aircraft.code, businessSeats);
  // A B744 with 64 business seats puts 28 upstairs and leaves 36 here.
  const downstairs = businessSeats - (upper?.seats ?? 0);
  const business: PlannedSection = {
    cabin: 'business',
    deck: 'main',
    layout: businessLayoutFor(layout),
    seats: downstairs,
  };
  const economy: PlannedSection = { cabin: 'economy', deck: 'main', layout, seats: economySeats };
  // Rows are numbered in this order, so business must stay ahead of economy. Sections without
  // seats drop out.
  const sections = [business, economy, ...(upper ? [upper] : [])].filter(({ seats }) => seats > 0);
  // With no seats at all, the empty economy section stays, so the cabin still has a section to
  // hold a row.
  return {
    sections: sections.length > 0 ? sections : [economy],
    businessSeats,
    economySeats,
    flightDeck: flightCrewSize(aircraft),
    openFlightDeck: OPEN_FLIGHT_DECKS.includes(aircraft.category),
  };
}

export function seatsAbreast(layout: SeatLayout): number {
  return sum(layout);
}

function economyTemplate({ code, paxTypical }: AircraftType): SeatLayout {
  const family = familyForCode(code);
  return (family && FAMILY_TEMPLATES.get(family.id)) ?? fallbackByPax(paxTypical);
}

function fallbackByPax(pax: number): SeatLayout {
  return LAYOUTS_BY_SEATS.find(({ upTo }) => pax <= upTo)?.layout ?? WIDEST_LAYOUT;
}

function businessLayoutFor(economy: SeatLayout): SeatLayout {
  // Relies on the table running from wide to narrow: 3-3 is six abreast, passes over 8 and 7, and
  // stops at 5 with 2-2.
  return BUSINESS_LAYOUTS.find(({ fromAbreast }) => seatsAbreast(economy) >= fromAbreast)?.layout ?? economy;
}

function upperDeckSection(code: string, businessSeats: number): PlannedSection | null {
  const upper = UPPER_DECK[code];
  if (!upper) return null;
  // Capped at the seats there are, so the main deck's share cannot drop below zero.
  const seats = upper.businessSeats === 'all' ? businessSeats : Math.min(businessSeats, upper.businessSeats);
  return { cabin: 'business', deck: 'upper', layout: upper.layout, seats };
}
