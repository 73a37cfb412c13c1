import type { RouteEntry, RouteFile } from '#shared/airlines/routeFile.ts';
import { hash32, mix32 } from '#shared/random/hash.ts';
import { Rng } from '#shared/random/Rng.ts';
import type { AirportSource } from '../airports/airportSource.ts';
import { type AirlineSource, fleetSize } from './airlineSource.ts';
import { planSectors, type Sector } from './sectors.ts';

type Range = readonly [first: number, last: number];

const LONG_HAUL_NM = 2500;
/** Carriers with fewer aircraft get by with three-digit flight numbers. */
const LARGE_FLEET = 60;
const FLIGHT_NUMBERS = { longHaul: [11, 299], smallCarrier: [301, 899], largeCarrier: [1001, 2999] } as const;

// Durations, and times of day since midnight, in minutes.
const DAY = 24 * 60;
const STEP = 5;
const SHORT_HAUL_DEPARTURES: Range = [6 * 60, 18 * 60 + 30];
const LONG_HAUL_DEPARTURES: Range = [8 * 60, 23 * 60];
const NIGHT_STOP_DEPARTURES: Range = [6 * 60, 8 * 60 + 30];
const LAST_DEPARTURE = 23 * 60;
const TURNAROUND = { shortHaul: [35, 65], longHaul: [110, 180] } as const;
/** Taxiing at both ends, and what the climb and the approach cost over flying the same miles at cruise. */
const TERMINAL_TIME = { propeller: 15, jet: 30 };
/** Airways are longer than the great circle. */
const ROUTING_FACTOR = 1.04;

function blockMinutes({ distanceNm, aircraft }: Sector): number {
  const isJet = aircraft.engineType === 'turbofan' || aircraft.engineType === 'turbojet';
  const cruise = ((distanceNm * ROUTING_FACTOR) / aircraft.cruiseSpeedKts) * 60;
  return Math.round((cruise + TERMINAL_TIME[isJet ? 'jet' : 'propeller']) / STEP) * STEP;
}

function draw(rng: Rng, [first, last]: Range, step: number): number {
  return first + step * Math.floor(rng.next() * ((last - first) / step + 1));
}

function clock(minutes: number): string {
  return [Math.floor((minutes % DAY) / 60), minutes % 60].map((part) => String(part).padStart(2, '0')).join(':');
}

/** Out, a turnaround, and home; an aircraft that would leave in the small hours stays the night. */
function departureTimes(rng: Rng, block: number, isLongHaul: boolean): [outbound: number, inbound: number] {
  const outbound = draw(rng, isLongHaul ? LONG_HAUL_DEPARTURES : SHORT_HAUL_DEPARTURES, STEP);
  const ready = (outbound + block + draw(rng, TURNAROUND[isLongHaul ? 'longHaul' : 'shortHaul'], STEP)) % DAY;
  const isNight = ready > LAST_DEPARTURE || ready < NIGHT_STOP_DEPARTURES[0];
  return [outbound, isNight ? draw(rng, NIGHT_STOP_DEPARTURES, STEP) : ready];
}

/** An odd number for the outbound flight; the even one after it belongs to the return. */
function takeFlightNumber(rng: Rng, range: Range, taken: Set<number>): number {
  let number = draw(rng, range, 2);
  while (taken.has(number)) number += 2;
  taken.add(number);
  return number;
}

/** Both directions of every pair. Each pair has its own random source, so a new route leaves the others as they are. */
export function buildRouteFile(airline: AirlineSource, airportByIata: ReadonlyMap<string, AirportSource>): RouteFile {
  const { iata, icao } = airline;
  const shortHaulNumbers = FLIGHT_NUMBERS[fleetSize(airline) < LARGE_FLEET ? 'smallCarrier' : 'largeCarrier'];
  const taken = new Set<number>();
  const routes = planSectors(airline, airportByIata).flatMap((sector): RouteEntry[] => {
    const [origin, destination] = sector.pair;
    const rng = new Rng(mix32(hash32(`${icao}-${origin}-${destination}`)));
    const isLongHaul = sector.distanceNm >= LONG_HAUL_NM;
    const number = takeFlightNumber(rng, isLongHaul ? FLIGHT_NUMBERS.longHaul : shortHaulNumbers, taken);
    const block = blockMinutes(sector);
    const [outbound, inbound] = departureTimes(rng, block, isLongHaul);
    return [
      { fl: `${iata}${number}`, dep: origin, arr: destination, depT: clock(outbound), arrT: clock(outbound + block) },
      { fl: `${iata}${number + 1}`, dep: destination, arr: origin, depT: clock(inbound), arrT: clock(inbound + block) },
    ];
  });
  return { iata, icao, routes };
}
