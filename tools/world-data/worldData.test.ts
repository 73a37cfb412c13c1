/*
 * Checks the generated airports, airlines and routes against each other and against the rules for
 * aircraft, careers and special jobs. The memory shell is installed first, then the airports,
 * airlines and open runways are loaded once at module level and shared by the tests, which only
 * read them. Routes are loaded per airline and joined to their airports as sectors, and those feed
 * the rostering, numbering and timing checks. Many tests collect the offending entries and compare
 * them with an empty list, so a failure names the culprits.
 */
import { describe, expect, it } from 'vitest';
import { installMemoryShell } from '#main/platform/memory/MemoryShell.ts';
import { type AirlineSeed, loadAirlineSeeds } from '#main/world/airlineSeeds.ts';
import {
  type AirportSeed,
  loadAirportSeeds,
  loadFrequencySeeds,
  loadRetiredCodes,
  loadRunwaySeeds,
} from '#main/world/airportSeeds.ts';
import { loadRoutes } from '#main/world/routeFiles.ts';
import { groupByRating } from '#shared/aircraft/ratingGroups.ts';
import { MANUFACTURERS } from '#shared/aircraft/tables/manufacturers.ts';
import { WORLD_TYPES_BY_CODE, worldType } from '#shared/aircraft/testing/worldTypes.ts';
import { TIER_DISPLAY_ORDER, tierForAircraft } from '#shared/aircraft/tiers.ts';
import { requiredReputationFor } from '#shared/airlines/eligibility.ts';
import { STARTING_LEVEL_AIRLINE_PATH, STARTING_REPUTATION } from '#shared/balancing/careerStart.ts';
import { SPECIAL_ROUTES } from '#shared/flights/specials/tables/specialRoutes.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { missionBandFor } from '#shared/geo/missionBand.ts';
import { canOperate } from '#shared/geo/suitability.ts';
import { WORLD_REGIONS, worldRegionForCountry } from '#shared/geo/worldRegion.ts';
import { runwayMetres } from '#shared/math/length.ts';
import { SERVED_CITIES } from './tables/servedCities.ts';

// The shipped files, which the test set-up has generated, read as the game reads them.
installMemoryShell();
const airports = loadAirportSeeds();
const airlines = loadAirlineSeeds();
/**
 * Airports without an IATA code share a single entry here, which no lookup by a real code reaches.
 */
const airportByIata = new Map(airports.map((airport) => [airport.iata, airport]));
/**
 * Closed runways are dropped before grouping, so an airport with nothing else has no entry at all.
 */
const openRunways = Map.groupBy(
  loadRunwaySeeds().filter((runway) => !runway.closed),
  (runway) => runway.airportIcao,
);

/**
 * The leading 0 covers an airport with no open runway, where `Math.max` would otherwise give
 * -Infinity. An unknown length also counts as 0, so lengths of null and 8,000 ft give the metres
 * for 8,000.
 */
function longestRunwayM(icao: string): number {
  return runwayMetres(Math.max(0, ...(openRunways.get(icao) ?? []).map((runway) => runway.lengthFt ?? 0)));
}

/**
 * Throws on an unknown code, so a route or hub that points nowhere fails its test with the code in
 * the message.
 */
function airport(iata: string): AirportSeed {
  const found = airportByIata.get(iata);
  if (!found) throw new Error(`No airport has the code ${iata}`);
  return found;
}

/**
 * An airline without a route file gets an empty list. `longestRunwayM` is handed on as a function,
 * which `canOperate` receives with the rest of the sector.
 */
function sectorsOf(airline: AirlineSeed) {
  return (loadRoutes(airline.iata)?.routes ?? []).map((route) => {
    const [dep, arr] = [airport(route.dep), airport(route.arr)];
    return { route, dep, arr, distanceNm: wholeNmBetween(dep, arr), longestRunwayM };
  });
}

/** The sectors that a roster built without preferences may use with any of these types. */
function rosterableSectors(airline: AirlineSeed, codes: string[]) {
  // The mission band is worked out from the airline's whole fleet and all its distances, even when
  // `codes` names only a few types. A sector comes back once for each type that can fly it, so the
  // result tells whether and from where there is work, not how many sectors there are.
  const sectors = sectorsOf(airline);
  const distances = sectors.map((sector) => sector.distanceNm);
  const fleet = airline.fleet.map(({ code, count }) => ({ aircraftCode: code, count }));
  return codes.map(worldType).flatMap((aircraft) => {
    const missionBand = missionBandFor(aircraft, fleet, WORLD_TYPES_BY_CODE, distances);
    return sectors.filter((sector) => canOperate({ ...sector, aircraft, missionBand }).ok);
  });
}

const fleetCodes = (airline: AirlineSeed) => airline.fleet.map((line) => line.code);
const fleetTiers = (airline: AirlineSeed) => fleetCodes(airline).map((code) => tierForAircraft(worldType(code)));
/**
 * Reads the hours from the first two characters and the minutes from the fourth on: "08:35" gives
 * 515. A null time gives NaN.
 */
const minutes = (time: string | null) => Number(time?.slice(0, 2)) * 60 + Number(time?.slice(3));

/** What `find` holds against each airline, under the airline's name. */
function faults(find: (airline: AirlineSeed) => string[]): string[] {
  return airlines.flatMap((airline) => find(airline).map((fault) => `${airline.name}: ${fault}`));
}

describe('the airports', () => {
  it('are 9,000 to 10,000, each with its own codes and an open runway', () => {
    expect(airports.length).toBeGreaterThanOrEqual(9000);
    expect(airports.length).toBeLessThanOrEqual(10_000);
    // Airports without an IATA code are left out of the second list, so several of them do not
    // count as duplicates.
    for (const codes of [airports.map(({ icao }) => icao), airports.flatMap(({ iata }) => iata ?? [])]) {
      expect(new Set(codes).size).toBe(codes.length);
    }
    // An airport whose open runways all lack a length fails here too.
    expect(airports.filter(({ icao }) => longestRunwayM(icao) === 0)).toEqual([]);
    expect(loadFrequencySeeds().length).toBeGreaterThan(2000);
    expect(loadFrequencySeeds().filter(({ mhz }) => mhz < 108 || mhz >= 137)).toEqual([]);
  });

  it('give elevations and lengths as whole numbers', () => {
    const figures = [
      ...airports.map((entry) => entry.elevationFt),
      ...loadRunwaySeeds().flatMap((entry) => [
        entry.lengthFt,
        entry.widthFt,
        entry.leElevationFt,
        entry.heElevationFt,
      ]),
    ];
    expect(figures.filter((figure) => figure !== null && !Number.isInteger(figure))).toEqual([]);
  });

  it('include every delivery airport and both ends of every special job', () => {
    const present = new Set(airports.map(({ icao }) => icao));
    const needed = [
      ...MANUFACTURERS.map((maker) => maker.deliveryIcao),
      ...SPECIAL_ROUTES.flatMap((job) => [job.depIcao, job.arrIcao]),
    ];
    expect(needed.filter((icao) => !present.has(icao))).toEqual([]);
  });

  it("go by today's code, and none by a code that careers are moved off", () => {
    expect(['LIM', 'LUN', 'HRE', 'BSZ'].map((iata) => airport(iata).icao)).toEqual(['SPJC', 'FLKK', 'FVRG', 'UCFM']);
    expect(loadRetiredCodes().get('SPIM')).toBe('SPJC');
    expect(airports.filter(({ icao }) => loadRetiredCodes().has(icao))).toEqual([]);
  });

  it('go by the city that they serve', () => {
    expect(['MXP', 'CDG', 'MAN'].map((iata) => airport(iata).city)).toEqual(['Milan', 'Paris', 'Manchester']);
    expect(Object.keys(SERVED_CITIES).filter((iata) => !airportByIata.has(iata))).toEqual([]);
  });

  it('count as scheduled wherever an airline calls', () => {
    const network = (airline: AirlineSeed) => [...airline.hubIatas, ...airline.destinationIatas];
    // `airport` throws for a code that is not in the data, so this also proves that every hub and
    // destination exists.
    expect(faults((airline) => network(airline).filter((iata) => !airport(iata).scheduled))).toEqual([]);
  });
});

describe('the airlines', () => {
  it('are about 250, each with its own IATA code and a network that suits its size', () => {
    expect(airlines.length).toBeGreaterThanOrEqual(240);
    expect(new Set(airlines.map(({ iata }) => iata)).size).toBe(airlines.length);
    // The bar jumps at size 120: an airline of 119 needs 4 destinations, one of 120 needs 60.
    const tooFew = ({ size, destinationIatas }: AirlineSeed) => destinationIatas.length < (size >= 120 ? 60 : 4);
    expect(airlines.filter(tooFew).map(({ name }) => name)).toEqual([]);
  });

  it('employ every tier from twin piston to heavy', () => {
    const flown = new Set(airlines.flatMap(fleetTiers));
    // The list is exact, so the test also fails once an airline flies one of these two tiers.
    expect(TIER_DISPLAY_ORDER.filter((tier) => !flown.has(tier))).toEqual(['single_piston', 'supersonic']);
  });

  it.each(WORLD_REGIONS)('offer a new airline pilot several narrow-body jobs in %s', (region) => {
    const withinReach = airlines.filter(
      (airline) =>
        worldRegionForCountry(airline.country) === region &&
        airline.minPilotLevel <= STARTING_LEVEL_AIRLINE_PATH &&
        requiredReputationFor(airline.minPilotLevel) <= STARTING_REPUTATION &&
        fleetTiers(airline).includes('narrow_body'),
    );
    expect(withinReach.length).toBeGreaterThanOrEqual(3);
  });

  it('can roster every rating group of their fleet', () => {
    // A group passes when any one of its types can fly a single sector.
    const idleGroups = (airline: AirlineSeed) =>
      groupByRating(fleetCodes(airline).map(worldType))
        .filter(
          ({ members }) =>
            rosterableSectors(
              airline,
              members.map(({ code }) => code),
            ).length === 0,
        )
        .map(({ label }) => label);
    expect(faults(idleGroups)).toEqual([]);
  });

  it('can roster a departure from every hub', () => {
    // Only departures count: a hub that rosterable sectors merely arrive at is still idle.
    const idleHubs = (airline: AirlineSeed) => {
      const origins = new Set(rosterableSectors(airline, fleetCodes(airline)).map(({ route }) => route.dep));
      return airline.hubIatas.filter((hub) => !origins.has(hub));
    };
    expect(faults(idleHubs)).toEqual([]);
  });
});

describe('the routes', () => {
  it('are at least 20,000', () => {
    expect(airlines.flatMap(sectorsOf).length).toBeGreaterThanOrEqual(20_000);
  });

  it("run in both directions, each under its own number in the airline's IATA form", () => {
    const oddities = (airline: AirlineSeed) => {
      const routes = sectorsOf(airline).map(({ route }) => route);
      const pairs = new Set(routes.map(({ dep, arr }) => dep + arr));
      const byNumber = Map.groupBy(routes, ({ fl }) => fl);
      // For an airline coded XX, XX7 and XX1234 pass, while XX12345 and XX7A do not.
      const form = new RegExp(`^${airline.iata}\\d{1,4}$`);
      return routes
        .filter(({ fl, dep, arr }) => !pairs.has(arr + dep) || !form.test(fl) || byNumber.get(fl)?.length !== 1)
        .map(({ fl }) => fl);
    };
    expect(faults(oddities)).toEqual([]);
  });

  it('arrive a believable block time after they leave', () => {
    const mistimed = (airline: AirlineSeed) =>
      sectorsOf(airline)
        .filter(({ route, distanceNm }) => {
          // Adding a day before the remainder carries flights past midnight: 23:30 to 01:10 is 70
          // - 1410 + 1440 = 100 minutes. Both times are taken to be on the same clock.
          const block = (minutes(route.arrT) - minutes(route.depT) + 1440) % 1440;
          // Up to 1,500 nm the slow limit leaves room for propeller speeds. At 520 nm the block
          // may run from 70 to about 324 minutes; at 2,600 nm, with the 350 kt limit, from 310 to
          // about 486.
          const slowestKts = distanceNm > 1500 ? 350 : 110;
          // Negating the whole range, rather than testing for too short or too long, also catches
          // a missing time, since every comparison with NaN is false.
          return !(block >= 10 + (distanceNm / 520) * 60 && block <= 40 + (distanceNm / slowestKts) * 60);
        })
        .map(({ route }) => `${route.dep}-${route.arr} ${route.depT} to ${route.arrT}`);
    expect(faults(mistimed)).toEqual([]);
  });
});
