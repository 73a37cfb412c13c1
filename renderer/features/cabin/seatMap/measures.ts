// In drawing units, which are pixels on screen, unless a comment says otherwise.

export const DEFAULT_SEAT = 12;
export const SEAT_GAP = 2.5;
export const ROW_GAP = 3;
export const BUSINESS_ROW_GAP = 7;
export const SERVICE_HEIGHT = 18;
export const CURTAIN_HEIGHT = 7;
/** Left of each deck, for row numbers and cabin tags. */
export const GUTTER = 15;
export const DECK_GAP = 10;
export const PADDING = 6;
export const NOSE_LABEL_ROOM = 24;
export const MIN_SKIN = 5;
/** How far a service band, the bulkhead and a door reach in from the skin. */
export const WALL_INSET = 3;

// Multiples of the seat size.

export const SKIN_GAP = 0.32;
export const AISLE_WIDTH = 0.85;
export const BUSINESS_WIDTH = 1.5;
export const BUSINESS_HEIGHT = 1.45;
export const COCKPIT_SEAT_WIDTH = 0.85;
export const COCKPIT_SEAT_HEIGHT = 0.9;
