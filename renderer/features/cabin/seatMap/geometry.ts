import type { Deck } from '../seating/planCabin.ts';
import type { SeatSlot } from '../seating/seatMapModel.ts';

// The drawing stands upright: y grows from nose to tail, x from the aircraft's left side to its right.

export interface SeatBox {
  slot: SeatSlot;
  x: number;
  y: number;
  w: number;
  h: number;
}

export interface ServiceUnit {
  kind: 'galley' | 'lav';
  x: number;
  width: number;
}

/** A band across the cabin. One without units is a curtain. */
export interface ServiceBand {
  x: number;
  y: number;
  width: number;
  height: number;
  units: ServiceUnit[];
}

interface GutterMark {
  y: number;
  text: string;
  /** A cabin's letter, not a row number. */
  tag: boolean;
}

/** The fuselage's left edge and width. */
export interface Hull {
  x: number;
  width: number;
}

/** Everything between the flight deck and the tail. */
export interface CabinGeometry {
  seats: SeatBox[];
  bands: ServiceBand[];
  gutter: GutterMark[];
  /** The y of each pair of doors. */
  doors: number[];
  cabinBottom: number;
}

export interface DeckGeometry extends Hull, CabinGeometry {
  deck: Deck;
  /** The tips of the nose and the tail. */
  top: number;
  bottom: number;
  outline: string;
  /** The pilots behind a closed flight deck. */
  cockpit: SeatBox[];
  bulkheadY: number | null;
}

export interface SeatMapGeometry {
  width: number;
  height: number;
  decks: DeckGeometry[];
}
