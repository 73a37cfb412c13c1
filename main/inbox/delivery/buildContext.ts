/*
 * Gathers into one plain object what the inbox templates may know about the pilot, the employer,
 * the home base and the rest of the airline world. The airlines are split into the employer and
 * the others; the others supply both the recruiter and the news carriers, so the employer never
 * turns up in either role. Everything is read from the repositories at the moment of the call, and
 * the caller supplies the time. Facts that do not apply become null or an empty list.
 */
import { indexAircraft } from '#main/career/indexAircraft.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftByCode } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { checkAirlineEligibility } from '#shared/airlines/eligibility.ts';
import { airlineOwesRating, ratingChoicesFor } from '#shared/airlines/fleetRatings.ts';
import { weightUnitFromSetting } from '#shared/math/mass.ts';
import { staffRegionForCountry } from '#shared/people/staffRegion.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { pickRandom } from '#shared/random/Rng.ts';
import { shuffled } from '#shared/random/unseeded.ts';
import type { AirlineRef, NewsPlace, TemplateContext } from '../templates/templateContext.ts';
import { WORLD_HUBS } from '../templates/worldHubs.ts';

const STRUGGLING_ICAO = 'NKS';
/**
 * Counts flights, not airports: 25 arrivals at the same field still give a single airport.
 */
const RECENT_SCAN_LIMIT = 25;
const RECENT_AIRPORT_COUNT = 5;

/** Null without a pilot. The recruiting airline and the two news lists are drawn afresh each time. */
export function buildContext(repos: Repositories, now: number, followUpMeta: object = {}): TemplateContext | null {
  const pilot = repos.pilot.get();
  if (!pilot) return null;
  const types = indexAircraft(repos);
  const airlines = repos.airlines.listAll();
  // Undefined for a pilot without an airline, in which case every airline lands in the others
  // below.
  const employer = airlines.find(({ id }) => id === pilot.currentAirlineId);
  const others = airlines.filter((airline) => airline !== employer);
  const recruiter = drawRecruiter(pilot, others, types);
  const home = pilot.homeBaseIcao ? repos.airports.findByIcao(pilot.homeBaseIcao) : null;
  // The region follows the employer's country and falls back to that of the home base, also when
  // the employer's country is an empty string.
  return {
    pilotId: pilot.id,
    pilotName: pilot.name,
    level: pilot.level,
    reputation: pilot.reputation,
    money: pilot.money,
    currentAirlineId: pilot.currentAirlineId,
    currentAirlineName: employer?.name ?? null,
    currentAirlineIcao: employer?.icao ?? null,
    region: staffRegionForCountry(employer?.country || home?.country),
    homeBaseIcao: pilot.homeBaseIcao,
    homeBaseCity: home?.city ?? null,
    homeBaseName: home?.name ?? null,
    homeBaseType: home?.type ?? null,
    currentLocationIcao: pilot.currentLocationIcao,
    fleetAircraftCode: repos.airlineSchedule.get()?.aircraftCode ?? null,
    airlineRatingChoices: employer ? owedRatingChoices(pilot, employer, types) : [],
    now,
    recruitingAirline: recruiter ? airlineRef(repos, recruiter) : null,
    employerInTrouble: employer?.icao === STRUGGLING_ICAO ? airlineRef(repos, employer) : null,
    newsCarriers: shuffled(others.map(({ name }) => name)),
    newsHubs: shuffled(WORLD_HUBS),
    recentAirports: recentAirports(repos, pilot.id),
    flightCount: repos.flightLog.countForPilot(pilot.id),
    weightUnit: weightUnitFromSetting(repos.settings.get('display.weight')),
    followUpMeta,
  };
}

export function airlineRef(repos: Repositories, { id, name, icao, country, hubIcaos }: Airline): AirlineRef {
  // The first hub counts as the base. An airline without hubs gets null for both base fields, and
  // a hub with an empty city is called by its airport name.
  const [baseIcao = null] = hubIcaos;
  const hub = baseIcao ? repos.airports.findByIcao(baseIcao) : null;
  return { id, name, icao, country, baseIcao, baseCity: hub?.city || hub?.name || null };
}

/** One of the most demanding third of the airlines that would take the pilot. */
function drawRecruiter(pilot: Pilot, airlines: readonly Airline[], types: AircraftByCode): Airline | undefined {
  // The filter makes a new array, so the sort leaves the caller's list in its order.
  const willing = airlines
    .filter((airline) => checkAirlineEligibility(pilot, airline, types).eligible)
    .sort((a, b) => b.minPilotLevel - a.minPilotLevel);
  // Rounding up keeps a short list from yielding nobody: 1 willing airline gives 1 candidate, 4
  // give 2, 10 give 4. With none the slice is empty and there is no recruiter.
  return pickRandom(willing.slice(0, Math.ceil(willing.length / 3)));
}

function owedRatingChoices(
  pilot: Pilot,
  employer: Airline,
  types: AircraftByCode,
): TemplateContext['airlineRatingChoices'] {
  const fleet = new Set(employer.fleet.map(({ aircraftCode }) => aircraftCode));
  if (!airlineOwesRating(pilot, fleet, types)) return [];
  // The choices are worked out over all known types, but the names listed with each are cut down
  // to the types that the employer flies.
  return ratingChoicesFor(pilot, fleet, [...types.values()], types).map(({ key, label, members }) => ({
    groupKey: key,
    label,
    fleetTypes: members.filter(({ code }) => fleet.has(code)).map(({ name }) => name),
  }));
}

function recentAirports(repos: Repositories, pilotId: number): NewsPlace[] {
  // A Set keeps the order of first insertion, so repeated arrivals collapse without disturbing the
  // order of the log.
  const arrivals = new Set(
    repos.flightLog.latestForPilot(pilotId, RECENT_SCAN_LIMIT).map(({ arrivalIcao }) => arrivalIcao),
  );
  // Codes without a known airport vanish before the cut to five, so they take no place from a
  // known one.
  return [...arrivals]
    .flatMap((icao) => repos.airports.findByIcao(icao) ?? [])
    .slice(0, RECENT_AIRPORT_COUNT)
    .map(({ name, city, country }) => ({ name, city, country }));
}
