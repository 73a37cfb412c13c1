/*
 * Checks the special job generator against the real route table and the shipped airports. A helper
 * marks all routes but one as flown, which puts that route first in line, and each test then
 * varies reputation and licences to see whether it is offered and on which type. Should the route
 * not fit, the generator moves on to the others, so the tests look at which job came back and not
 * merely at whether one did.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Repositories } from '#main/store/repositories.ts';
import { closeTestCareer, createTestPilot, openTestCareer } from '#main/store/testing/testCareer.ts';
import { WORLD_TYPES, worldType } from '#shared/aircraft/testing/worldTypes.ts';
import { SPECIAL_TIER_FAIR, type SpecialRoute } from '#shared/flights/specials/specialRoute.ts';
import { SPECIAL_ROUTES } from '#shared/flights/specials/tables/specialRoutes.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { generateOffer } from './generateOffer.ts';

let repos: Repositories;
let pilot: Pilot;

beforeEach(() => {
  ({ repos } = openTestCareer());
  pilot = createTestPilot(repos);
  // Above the chance of a repeat, so a job not yet flown is tried first.
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
});

afterEach(() => {
  closeTestCareer();
  vi.restoreAllMocks();
});

/** The offer made to a pilot who has flown every job but the one. */
function offerWithOnlyUnflown(id: string, reputation: number, licenses: string[]) {
  // Flown routes are recognised by their contract ids, so the made-up ids carry the prefix and
  // both airports of a real one; the ending is arbitrary.
  const contractId = ({ depIcao, arrIcao }: SpecialRoute) => `SPC-${depIcao}-${arrIcao}-x`;
  const flown = SPECIAL_ROUTES.filter((route) => route.id !== id).map(contractId);
  // Stands in for a flight log, so no flights need to be stored for each route.
  vi.spyOn(repos.flightLog, 'contractIdsForPilot').mockReturnValue(flown);
  return generateOffer(repos, { ...pilot, reputation, licenses }, 0);
}

test('every special job can be offered at its own reputation, in the shipped world, on a type that seats its party', () => {
  // Read once and handed back on each call, because the loop below runs the generator for every
  // route in the table.
  const runways = repos.airports.longestRunwayMeters();
  vi.spyOn(repos.airports, 'longestRunwayMeters').mockReturnValue(runways);

  const neverOffered = SPECIAL_ROUTES.filter(({ id, title, minReputation, depIcao, arrIcao, load }) => {
    // The shorter end decides, and a field without a known runway counts as 0 m.
    const shortestRunwayM = Math.min(runways.get(depIcao) ?? 0, runways.get(arrIcao) ?? 0);
    // A load of 'full' fits whatever the aircraft seats, so one seat is enough.
    const seats = load.pax === 'full' ? 1 : load.pax;
    const able = WORLD_TYPES.filter((type) => type.paxTypical >= seats && type.minRunwayM <= shortestRunwayM);
    const licenses = able.map(({ code }) => code);
    // Another route's title counts as a failure too. Collecting the failures lets the assertion
    // below name each route concerned.
    return offerWithOnlyUnflown(id, minReputation, licenses)?.display.specialTitle !== title;
  });
  expect(neverOffered.map(({ id }) => id)).toEqual([]);
});

test('a party is never offered a type with too few seats', () => {
  const runways = repos.airports.longestRunwayMeters();
  vi.spyOn(repos.airports, 'longestRunwayMeters').mockReturnValue(runways);
  const squeezed = SPECIAL_ROUTES.filter(({ id, title, minReputation, category, load: { pax } }) => {
    // The category matches on purpose, so that the seats alone can rule these types out. Routes
    // with a 'full' load leave the list empty, as no type is too small for them.
    const small = WORLD_TYPES.filter((type) => type.category === category && pax !== 'full' && type.paxTypical < pax);
    const licenses = small.map(({ code }) => code);
    const offered = offerWithOnlyUnflown(id, minReputation, licenses);
    // Both halves are needed: the generator may rightly answer with another route, or with this
    // one on a type outside the small ones.
    return offered?.display.specialTitle === title && licenses.includes(offered.offer.aircraftCode);
  });
  expect(squeezed.map(({ id }) => id)).toEqual([]);
});

test('a short strip is offered only on a type that can use it', () => {
  const offerOn = (...licenses: string[]) => offerWithOnlyUnflown('saba-cliff', SPECIAL_TIER_FAIR, licenses)?.offer;
  // Guards the premise: with equal categories, only the type itself can explain why one is chosen
  // and the other is not.
  expect(worldType('DH8D').category).toBe(worldType('DHC6').category);
  expect(offerOn('DH8D', 'DHC6')).toMatchObject({ arrivalIcao: 'TNCS', aircraftCode: 'DHC6' });
  // Any other job will do here, and so will no offer at all.
  expect(offerOn('DH8D')?.arrivalIcao).not.toBe('TNCS');
});
