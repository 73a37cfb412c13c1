/*
 * Places everything in a deck's cabin from front to back: service bands, rows of seats, doors and
 * gutter marks. One `CabinGeometry` is filled along the way, and its `cabinBottom` is the cursor:
 * each band or row starts there and pushes it on. The order of the calls is therefore the order in
 * the aircraft, and a door placed relative to the cursor must be added at the right moment.
 */
import { sumOf } from '#shared/math/sum.ts';
import { cabinCode } from '../cabinLook.ts';
import type { CabinGeometry, Hull, ServiceBand, ServiceUnit } from './geometry.ts';
import { CURTAIN_HEIGHT, SERVICE_HEIGHT, WALL_INSET } from './measures.ts';
import type { SizedSection } from './sizeSections.ts';

type UnitKind = ServiceUnit['kind'];

const FULL_SERVICE: UnitKind[] = ['lav', 'galley', 'lav'];
const SMALL_SERVICE: UnitKind[] = ['galley', 'lav'];
const CURTAIN: UnitKind[] = [];
/**
 * Relative to the other units in the same band, not a fixed size.
 */
const WIDTH_SHARES: Record<UnitKind, number> = { galley: 2, lav: 1 };

// The seats on a deck from which it has each of these.
const AFT_SERVICE_FROM = 20;
const BIG_CABIN_FROM = 40;
const FORWARD_GALLEY_FROM = 100;

const END_DOOR_INSET = 3;
const WING_DOOR_AT = 0.45;
const NUMBERED_ROW_EVERY = 5;

interface CabinFrame {
  hull: Hull;
  cabinTop: number;
  sections: SizedSection[];
  deckSeats: number;
  /** Whether sections are tagged J and Y, which only says something when the type has both. */
  tagged: boolean;
}

/** Walks down the cabin; `cabinBottom` is how far it has come. */
export function layoutCabin({ hull, cabinTop, sections, deckSeats, tagged }: CabinFrame): CabinGeometry {
  const cabin: CabinGeometry = { seats: [], bands: [], gutter: [], doors: [], cabinBottom: cabinTop };
  const isBig = deckSeats >= BIG_CABIN_FROM;
  const isLong = deckSeats >= FORWARD_GALLEY_FROM;

  // Comes before the first door, which then lies behind the forward service.
  if (isLong) addBand(cabin, hull, FULL_SERVICE);
  cabin.doors.push(cabin.cabinBottom + END_DOOR_INSET);
  for (const [index, section] of sections.entries()) {
    if (index > 0) {
      // Sections after the first are set apart by a galley and lavatory on a big deck, by a
      // curtain on a smaller one. A door pair lines up with the middle of either.
      const divider = addBand(cabin, hull, isBig ? SMALL_SERVICE : CURTAIN);
      cabin.doors.push(divider.y + divider.height / 2);
    }
    addRows(cabin, hull, section, tagged);
  }
  // Below 20 seats there is none; 20 to 39 get the small set, 40 and more the full one.
  if (deckSeats >= AFT_SERVICE_FROM) addBand(cabin, hull, isBig ? FULL_SERVICE : SMALL_SERVICE);
  cabin.doors.push(cabin.cabinBottom - END_DOOR_INSET);
  // Has to wait for the final length: a cabin from 100 to 500 gets this door at 280. The list of
  // doors is thus not sorted by y.
  if (isLong) cabin.doors.push(cabinTop + (cabin.cabinBottom - cabinTop) * WING_DOOR_AT);
  return cabin;
}

function addBand(cabin: CabinGeometry, hull: Hull, kinds: UnitKind[]): ServiceBand {
  const x = hull.x + WALL_INSET;
  const width = hull.width - 2 * WALL_INSET;
  const shares = (units: UnitKind[]) => sumOf(units, (kind) => WIDTH_SHARES[kind]);
  const span = (units: UnitKind[]) => (width * shares(units)) / shares(kinds);
  // Each unit gives up 1 on either side as a gap. For lavatory, galley, lavatory in a width of 80,
  // the spans are 20, 40 and 20, drawn 18, 38 and 18 wide. A curtain has no kinds, so the division
  // by zero shares never runs.
  const units = kinds.map((kind, index) => ({ kind, x: x + span(kinds.slice(0, index)) + 1, width: span([kind]) - 2 }));
  const band = { x, y: cabin.cabinBottom, width, height: kinds.length > 0 ? SERVICE_HEIGHT : CURTAIN_HEIGHT, units };
  cabin.bands.push(band);
  cabin.cabinBottom += band.height;
  return band;
}

function addRows(cabin: CabinGeometry, hull: Hull, section: SizedSection, tagged: boolean): void {
  const { columnXs, seatW: w, seatH: h } = section;
  // Centres a section that is narrower than the hull.
  const left = hull.x + (hull.width - section.width) / 2;
  for (const [index, row] of section.rows.entries()) {
    const y = cabin.cabinBottom;
    // A tag and a row number would share one spot, so the tag takes it.
    if (tagged && index === 0) cabin.gutter.push({ y: y + h / 2, text: cabinCode(section.cabin), tag: true });
    else if (row.number % NUMBERED_ROW_EVERY === 0)
      cabin.gutter.push({ y: y + h / 2, text: String(row.number), tag: false });
    for (const [column, offset] of columnXs.entries()) {
      // A column without a slot leaves its space empty; the other seats keep their places.
      const slot = row.slots[column];
      if (slot) cabin.seats.push({ slot, x: left + offset, y, w, h });
    }
    cabin.cabinBottom += h + section.rowGap;
  }
}
