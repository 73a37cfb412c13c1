/*
 * Looks for faults in parsed airlines that their syntax does not show: clashing codes, unknown
 * aircraft or airports, hubs without routes and double entries. Small functions return their
 * findings as text, and checkAirlines gathers them under the airline's name and throws once at the
 * end.
 */
import { aircraftSeeds } from '#shared/aircraft/aircraftSeeds.ts';
import { type AirlineSource, networkOf } from './airlineSource.ts';

const AIRCRAFT_CODES = new Set(aircraftSeeds.map((type) => type.code));

type KnownCodes = Pick<ReadonlySet<string>, 'has'>;

/**
 * Returns each occurrence after the first, so a code listed three times is reported twice.
 */
function repeated(codes: string[]): string[] {
  return codes.filter((code, index) => codes.indexOf(code) !== index);
}

/**
 * Looks only at airlines earlier in the list, so a clash is reported once, against the later one.
 */
function codeClashes(airline: AirlineSource, earlier: AirlineSource[]): string[] {
  return (['iata', 'icao'] as const).flatMap((key) =>
    earlier
      .filter((other) => other[key] === airline[key])
      .map((other) => `${key.toUpperCase()} code ${airline[key]} is taken by ${other.name}`),
  );
}

function fleetProblems({ fleet }: AirlineSource): string[] {
  const codes = fleet.map((line) => line.code);
  return [
    ...codes.filter((code) => !AIRCRAFT_CODES.has(code)).map((code) => `unknown aircraft ${code}`),
    ...repeated(codes).map((code) => `aircraft ${code} is listed twice`),
  ];
}

/**
 * Unknown airports are named once, however many routes use them. Both ends of a pair are sorted
 * before comparing, so AMS-LHR and LHR-AMS count as the same route.
 */
function networkProblems(airline: AirlineSource, airports: KnownCodes): string[] {
  const { hubs, pairs } = airline;
  const network = networkOf(airline);
  return [
    ...(hubs.length === 0 ? ['no hub'] : []),
    ...network.filter((iata) => !airports.has(iata)).map((iata) => `unknown airport ${iata}`),
    ...hubs.filter((hub) => !network.includes(hub)).map((hub) => `hub ${hub} has no routes`),
    ...repeated(hubs).map((hub) => `hub ${hub} is listed twice`),
    ...pairs.filter(([origin, destination]) => origin === destination).map(([iata]) => `${iata} is paired with itself`),
    ...repeated(pairs.map((pair) => pair.toSorted().join('-'))).map((pair) => `route ${pair} is listed twice`),
  ];
}

/** Throws with every fault of the tables at once. The game's loaders would drop such codes without a word. */
export function checkAirlines(airlines: AirlineSource[], airportIatas: KnownCodes): void {
  const problems = airlines.flatMap((airline, index) =>
    [
      ...codeClashes(airline, airlines.slice(0, index)),
      ...fleetProblems(airline),
      ...networkProblems(airline, airportIatas),
    ].map((problem) => `${airline.name} (${airline.iata}): ${problem}`),
  );
  if (problems.length > 0) throw new Error(['The airline tables have faults:', ...problems].join('\n  '));
}
