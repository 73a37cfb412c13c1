/*
 * Turns a seat model into coordinates for the whole drawing. Each deck is sized from its seats
 * outward: the widest section sets the hull's width, the width and seat count set the nose and
 * tail, and `layoutCabin` fills the space between and reports where it ends. Only then can the
 * tail and the outline be placed. The picture's size follows from the finished decks.
 */
import { clamp } from '#shared/math/rounding.ts';
import type { SeatDeck, SeatMapModel } from '../seating/seatMapModel.ts';
import { fuselagePath } from './fuselagePath.ts';
import type { DeckGeometry, Hull, SeatBox, SeatMapGeometry } from './geometry.ts';
import { layoutCabin } from './layoutCabin.ts';
import {
  COCKPIT_SEAT_HEIGHT,
  COCKPIT_SEAT_WIDTH,
  DECK_GAP,
  GUTTER,
  MIN_SKIN,
  NOSE_LABEL_ROOM,
  PADDING,
  SEAT_GAP,
  SKIN_GAP,
} from './measures.ts';
import { sizeSections } from './sizeSections.ts';

const PILOTS = ['Captain', 'First officer'];
const COCKPIT_LEGROOM = 9;

/** The decks side by side with their noses level, the main deck on the left. */
export function layoutSeatMap(map: SeatMapModel, baseSeatSize: number): SeatMapGeometry {
  const seatSize = baseSeatSize * magnification(map.totalSeats);
  // Applies to all decks alike, which keeps the noses level.
  const top = PADDING + (map.decks.length > 1 ? NOSE_LABEL_ROOM : 0);
  const decks: DeckGeometry[] = [];
  let x = PADDING + GUTTER;
  for (const deck of map.decks) {
    const laidOut = layoutDeck(map, deck, seatSize, { x, top });
    decks.push(laidOut);
    // Leaves a gutter to the left of the next deck for its own row numbers.
    x += laidOut.width + DECK_GAP + GUTTER;
  }
  return {
    width: Math.max(...decks.map((deck) => deck.x + deck.width)) + PADDING,
    height: Math.max(...decks.map((deck) => deck.bottom)) + PADDING,
    decks,
  };
}

function magnification(totalSeats: number): number {
  if (totalSeats <= 12) return 1.7;
  return totalSeats <= 30 ? 1.3 : 1;
}

function layoutDeck(
  map: SeatMapModel,
  deck: SeatDeck,
  seatSize: number,
  { x, top }: { x: number; top: number },
): DeckGeometry {
  const sections = sizeSections(deck.sections, seatSize);
  // The skin is added on both sides and grows with the seats, but never below `MIN_SKIN`.
  const width = Math.max(...sections.map((section) => section.width)) + 2 * Math.max(MIN_SKIN, seatSize * SKIN_GAP);
  const hull = { x, width };
  const nose = noseLength(deck, width);
  // Pilots are drawn apart only if the model has no crew seats, and only on the main deck.
  const hasCockpit = deck.deck === 'main' && map.crewSeats === 0;
  const cabinTop = top + nose + (hasCockpit ? seatSize * COCKPIT_SEAT_HEIGHT + COCKPIT_LEGROOM : 0);
  // Judged over the whole aircraft, so a deck with a single class is still tagged when the other
  // deck has the other class.
  const tagged = map.businessSeats > 0 && map.economySeats > 0;
  const cabin = layoutCabin({ hull, cabinTop, sections, deckSeats: deck.seats, tagged });
  const bottom = cabin.cabinBottom + tailLength(deck, width);
  return {
    ...hull,
    ...cabin,
    deck: deck.deck,
    top,
    bottom,
    outline: fuselagePath({ ...hull, top, cabinTop, cabinBottom: cabin.cabinBottom, bottom }),
    cockpit: hasCockpit ? cockpitSeats(map.flightDeck, hull, top + nose, seatSize) : [],
    bulkheadY: hasCockpit ? cabinTop : null,
  };
}

/** A small cabin gets a longer nose and tail, or a light aircraft would look like a barrel. */
function slenderness(seats: number): number {
  // From 30 seats up the factor is 1; 10 seats give 2.1, and 2 seats reach the cap of 2.5.
  return clamp(1 + (30 - seats) * 0.055, 1, 2.5);
}

function noseLength({ deck, seats }: SeatDeck, width: number): number {
  // A main deck 60 wide with 10 seats gets 0.5 × 60 × 2.1 = 63, within the limits of 18 and 96.
  return deck === 'upper' ? 0.35 * width : clamp(0.5 * width * slenderness(seats), 18, 96);
}

function tailLength({ deck, seats }: SeatDeck, width: number): number {
  return deck === 'upper' ? 0.4 * width : clamp(0.75 * width * slenderness(seats), 26, 110);
}

function cockpitSeats(pilots: number, hull: Hull, y: number, seatSize: number): SeatBox[] {
  // At least one pilot is drawn, and at most the two that have a label.
  const labels = PILOTS.slice(0, Math.max(1, pilots));
  const w = seatSize * COCKPIT_SEAT_WIDTH;
  const gap = 2 * SEAT_GAP;
  // Every seat is counted with a gap, so one gap is given back before centring. Two seats of 16
  // with gaps of 4 in a hull 100 wide start 32 from its edge.
  const left = hull.x + (hull.width - labels.length * (w + gap) + gap) / 2;
  return labels.map((label, index) => ({
    slot: { id: `FD${index + 1}`, label, cabin: 'business', deck: 'main', crew: true },
    x: left + index * (w + gap),
    y,
    w,
    h: seatSize * COCKPIT_SEAT_HEIGHT,
  }));
}
