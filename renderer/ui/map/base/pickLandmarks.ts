import type { Airport, AirportType } from '#shared/geo/airport.ts';

/** In the order in which they get a place. */
const LANDMARK_TYPES: readonly AirportType[] = ['large', 'medium', 'small'];
/** Pixels that a name keeps to itself, across and down. */
const ROOM = { x: 130, y: 44 };
/** The same for an airport that the map names itself, on a plate above or below it. */
const PLATE_ROOM = { x: 130, y: 72 };

type Landmark = Pick<Airport, 'icao' | 'city' | 'type'>;

/** Where an airport lies on the map, in pixels. */
interface Sighting<Place> {
  airport: Place;
  x: number;
  y: number;
}

export const landmarkName = ({ city, icao }: Landmark) => city.split(/[,(/]/)[0]?.trim() || icao;

const isWithin = (room: typeof ROOM, a: Sighting<unknown>, b: Sighting<unknown>) =>
  Math.abs(a.x - b.x) < room.x && Math.abs(a.y - b.y) < room.y;

/**
 * The airports to name: the larger first, each town once, and none too close to another or to one of those that the
 * map labels itself. Smaller ones are passed over where the larger are `enough`.
 */
export function pickLandmarks<Place extends Landmark>(
  sightings: readonly Sighting<Place>[],
  labelled: readonly string[] = [],
  enough = Number.POSITIVE_INFINITY,
): Place[] {
  const plates = sightings.filter(({ airport }) => labelled.includes(airport.icao));
  const picked: Sighting<Place>[] = [];
  for (const type of LANDMARK_TYPES) {
    if (picked.length >= enough) break;
    for (const next of sightings.filter(({ airport }) => airport.type === type)) {
      const isCrowded =
        plates.some((plate) => isWithin(PLATE_ROOM, plate, next)) ||
        picked.some((other) => isWithin(ROOM, other, next));
      if (isCrowded) continue;
      const name = landmarkName(next.airport);
      if (![...plates, ...picked].some(({ airport }) => landmarkName(airport) === name)) picked.push(next);
    }
  }
  return picked.map(({ airport }) => airport);
}
