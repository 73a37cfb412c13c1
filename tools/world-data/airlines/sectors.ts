/*
 * Plans which aircraft type flies each of an airline's city pairs. Both airports of a pair are
 * looked up and the distance measured first, because each type's mission band is worked out from
 * all the distances together. Then each leg takes the first type that passes the suitability
 * check, so the order of the fleet decides ties.
 */
import { aircraftSeeds } from '#shared/aircraft/aircraftSeeds.ts';
import { type AircraftSeed, indexByCode } from '#shared/aircraft/aircraftType.ts';
import { greatCircleNm } from '#shared/geo/distance.ts';
import { missionBandFor } from '#shared/geo/missionBand.ts';
import { canOperate } from '#shared/geo/suitability.ts';
import { runwayMetres } from '#shared/math/length.ts';
import { type AirportSource, longestOpenRunwayFt } from '../airports/airportSource.ts';
import type { AirlineSource, CityPair } from './airlineSource.ts';

export interface Sector {
  pair: CityPair;
  distanceNm: number;
  /** The type that the timetable is planned for. */
  aircraft: AircraftSeed;
}

const AIRCRAFT_BY_CODE = indexByCode(aircraftSeeds);

function known<T>(byCode: ReadonlyMap<string, T>, code: string): T {
  const value = byCode.get(code);
  if (!value) throw new Error(`Unknown code ${code}`);
  return value;
}

/** Measures each pair and gives it to the most numerous type that a roster would put on it. */
export function planSectors(airline: AirlineSource, airportByIata: ReadonlyMap<string, AirportSource>): Sector[] {
  const legs = airline.pairs.map((pair) => {
    const dep = known(airportByIata, pair[0]);
    const arr = known(airportByIata, pair[1]);
    // Any code other than the departure's gets the arrival's runways.
    const longestRunwayM = (icao: string) => runwayMetres(longestOpenRunwayFt((icao === dep.icao ? dep : arr).runways));
    return { pair, dep, arr, longestRunwayM, distanceNm: greatCircleNm(dep.lat, dep.lon, arr.lat, arr.lon) };
  });
  const distances = legs.map((leg) => leg.distanceNm);
  // The map makes a new array, so sorting leaves the airline's own fleet in its order.
  const fleet = airline.fleet
    .map(({ code, count }) => ({ aircraftCode: code, count }))
    .sort((a, b) => b.count - a.count);
  const types = fleet.map(({ aircraftCode }) => {
    const aircraft = known(AIRCRAFT_BY_CODE, aircraftCode);
    return { aircraft, missionBand: missionBandFor(aircraft, fleet, AIRCRAFT_BY_CODE, distances) };
  });
  // Equal ranges keep the earlier, more numerous type. An empty fleet throws here, as reduce has
  // no starting value.
  const longestRanged = types.reduce((best, type) => (type.aircraft.rangeNm > best.aircraft.rangeNm ? type : best));
  return legs.map((leg) => {
    // The last resort is taken unchecked, so every pair gets a sector.
    const { aircraft } =
      types.find((type) => canOperate({ ...leg, ...type }).ok) ??
      types.find((type) => canOperate({ ...leg, ...type, rigour: 'physical' }).ok) ??
      longestRanged;
    return { pair: leg.pair, distanceNm: leg.distanceNm, aircraft };
  });
}
