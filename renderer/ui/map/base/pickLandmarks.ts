import type { Airport, AirportType } from '#shared/geo/airport.ts';

/** In the order in which they get a place. */
const LANDMARK_TYPES: readonly AirportType[] = ['large', 'medium', 'small'];
/** Pixels that a name keeps to itself, across and down. */
const ROOM = { x: 130, y: 44 };

type Landmark = Pick<Airport, 'icao' | 'city' | 'type'>;

/** Where an airport lies on the map, in pixels. */
interface Sighting<Place> {
  airport: Place;
  x: number;
  y: number;
}

export const landmarkName = ({ city, icao }: Landmark) => city.split(/[,(/]/)[0]?.trim() || icao;

/** The airports to name: the larger first, each town once, and none too close to another. */
export function pickLandmarks<Place extends Landmark>(sightings: readonly Sighting<Place>[]): Place[] {
  const picked: Sighting<Place>[] = [];
  for (const type of LANDMARK_TYPES) {
    for (const next of sightings.filter(({ airport }) => airport.type === type)) {
      const isCrowded = picked.some(({ x, y }) => Math.abs(x - next.x) < ROOM.x && Math.abs(y - next.y) < ROOM.y);
      if (isCrowded) continue;
      const name = landmarkName(next.airport);
      if (!picked.some(({ airport }) => landmarkName(airport) === name)) picked.push(next);
    }
  }
  return picked.map(({ airport }) => airport);
}
