/*
 * Fills sample mail with data from the current career, so that a template can be shown without its
 * real trigger. A table maps template ids to functions that return some or all of the meta, and
 * helpers shared by several entries pick an airline, a colleague or a flight. Where the career
 * lacks something, most helpers fall back to fixed values, and a few return null instead. Where
 * possible the meta comes from the same builders as the real mail, so a change to those shows up
 * here too.
 */
import { departureReasonFor } from '#main/career/crew/crewLifeRules.ts';
import { crewPoolForPlayer } from '#main/career/crew/crewPool.ts';
import { indexAircraft } from '#main/career/indexAircraft.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { holdsFleetRating } from '#shared/airlines/fleetRatings.ts';
import { INBOX_AIRLINE_HOURS_BONUS } from '#shared/balancing/inbox/milestones.ts';
import { INBOX_SCHEDULE_SWAP_DIRECT_LEGS } from '#shared/balancing/inbox/social.ts';
import { INBOX_FOQA_FINE_BASE } from '#shared/balancing/inbox/thresholds.ts';
import { OFFER_ID_PREFIX } from '#shared/flights/flightOffer.ts';
import { specialRouteFromContractId } from '#shared/flights/specials/specialRouteFromContractId.ts';
import { SPECIAL_ROUTES } from '#shared/flights/specials/tables/specialRoutes.ts';
import { DAY_MS, HOUR_MS } from '#shared/math/durations.ts';
import type { CrewMember } from '#shared/people/crewMember.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { swapRequester } from '../casting/swapRequester.ts';
import { elementAt } from '../casting/variantFor.ts';
import { airlineRef } from '../delivery/buildContext.ts';
import { generateOffer } from '../offers/generateOffer.ts';
import { FOQA_VIOLATIONS } from '../rules/employment/foqaViolations.ts';
import { scheduleMeta } from '../rules/employment/scheduleSummary.ts';
import { charterBookingMeta } from '../rules/flight/acceptedFlight.ts';
import { briefingMeta } from '../rules/flight/briefing.ts';
import { debriefMeta } from '../rules/flight/debrief.ts';
import { simbriefMeta } from '../rules/flight/dispatch.ts';
import { aircraftNameOf } from '../rules/lookups.ts';
import { airlinesOpenTo, starterOffersMeta } from '../rules/onboarding.ts';
import { airlineFacts } from '../templates/mail/recruiting/airlineFacts.ts';
import type { TemplateId } from '../templates/templateIds.ts';
import type { MetaOf } from '../templates/templateMeta.ts';
import {
  AIRLINE_ROUTE,
  CHARTER_JOB,
  fixedOffer,
  NO_FLIGHT,
  SAMPLE_FIRST_OFFICER,
  SAMPLE_REQUESTER,
} from './fixedSamples.ts';

/**
 * The time is handed in, so the deadlines of one sample are all counted from the same moment.
 */
export interface SampleCareer {
  repos: Repositories;
  pilot: Pilot;
  now: number;
}

/** Enough legs for the mail to read as the milestone it stands for. */
const MIN_SAMPLE_LEGS = 50;

/** Samples drawn from the career. Null: it has nothing to draw on. */
export const CAREER_SAMPLES: { [Id in TemplateId]?: (career: SampleCareer) => Partial<MetaOf<Id>> | null } = {
  'mail-airline-offer': airlineLetter,
  'mail-airline-application-reply': airlineLetter,
  'mail-airline-application-rejected': airlineLetter,
  'mail-contract-signed': airlineLetter,
  'mail-termination': airlineLetter,
  'mail-starter-offers': starterOffers,
  'mail-performance-warning': (career) => ({ joinedAt: joinedAt(career), airlineName: airlineName(career), avg: 48 }),
  'mail-level-up': ({ pilot }) => ({ level: pilot.level }),
  'mail-airline-flight-hours': (career) => ({
    hours: 250,
    bonus: INBOX_AIRLINE_HOURS_BONUS[250],
    airlineName: airlineName(career),
  }),
  'mail-employer-anniversary': (career) => ({ days: 365, airlineName: airlineName(career), key: 'debug' }),
  'mail-type-rating-earned': ({ repos, pilot }) => {
    // A pilot without licences gets the A320 as an example.
    const [aircraftCode = 'A320'] = pilot.licenses;
    return { aircraftCode, aircraftName: aircraftNameOf(repos, aircraftCode) };
  },
  'mail-low-balance': ({ pilot }) => ({ balance: pilot.money }),
  'mail-reputation-drop': ({ pilot }) => ({ reputation: pilot.reputation }),

  'mail-flight-debrief': ({ repos, pilot }) => {
    const [latest] = repos.flightLog.latestForPilot(pilot.id, 1);
    return latest ? debriefMeta(repos, { latest, pilotId: pilot.id }) : null;
  },
  'mail-schedule': ({ repos }) => scheduleMeta(repos),
  'mail-flight-briefing': ({ repos }) => {
    const flight = repos.activeFlight.get();
    return flight && briefingMeta(repos, flight);
  },
  'mail-simbrief-briefing': ({ repos }) => simbriefMeta(repos),

  'mail-charter-accepted': ({ repos, now }) => {
    const flight = repos.activeFlight.get();
    // Only an active flight with a null airline is a charter. With no flight the optional chain
    // gives undefined, which is not null, so both that case and an airline flight lead to the
    // fixed job below, due in three days.
    if (flight?.airlineId === null) return charterBookingMeta(flight);
    return { ...CHARTER_JOB, aircraftCode: 'C25C', payout: 8_500, deadlineAt: now + 3 * DAY_MS };
  },
  'mail-charter-deadline': ({ now }) => ({ ...CHARTER_JOB, deadlineAt: now + 12 * HOUR_MS }),
  'mail-offer-special': ({ repos, pilot, now }) => generateOffer(repos, pilot, now) ?? fixedOffer(now),
  'mail-special-thanks': specialThanks,

  'mail-crew-milestone': closestColleague,
  'mail-crew-departure': closestColleague,
  'mail-crew-flight-reaction': cabinReaction,
  'mail-schedule-swap': swapRequest,
  'mail-foqa-warning': (career) => ({ ...finding(career, 'taxi'), level: 2, seconds: 14 }),
  'mail-foqa-fine': (career) => ({
    ...finding(career, 'overspeed'),
    level: 3,
    seconds: 22,
    fine: INBOX_FOQA_FINE_BASE,
  }),

  'news-weather-live': (career) => {
    const { city, icao } = homeBase(career);
    return { place: city, placeIcao: icao, key: 'debug', hazard: 'TS', hazardText: 'thunderstorms' };
  },
  'news-hard-landing': (career) => {
    const { name, city, icao } = homeBase(career);
    // The const assertion keeps values such as 'heavy' as literal types instead of widening them
    // to string.
    const landing = {
      aircraft: 'Airbus A320',
      airline: airlineName(career),
      isCheckride: false,
      fpm: 720,
      severity: 'heavy',
    } as const;
    // NO_FLIGHT is spread first, so the values after it win wherever they share a field.
    return { ...NO_FLIGHT, ...landing, airportName: name, airportCity: city, arrIcao: icao };
  },
  'news-first-airline': (career) => {
    const airline = sampleAirline(career);
    return { scope: 'career', airlineName: airline?.name ?? 'a regional carrier', airlineIcao: airline?.icao ?? null };
  },
};

/**
 * Prefers the employer and otherwise takes the first airline in the list, so letters can be
 * sampled for an unemployed pilot too. Undefined is left for the case that there are no airlines
 * at all.
 */
function sampleAirline({ repos, pilot }: SampleCareer): Airline | undefined {
  return repos.airlines.findById(pilot.currentAirlineId) ?? repos.airlines.listAll()[0];
}

function airlineName(career: SampleCareer): string | null {
  return sampleAirline(career)?.name ?? null;
}

/**
 * An unemployed pilot counts as having joined just now.
 */
function joinedAt({ pilot, now }: SampleCareer): number {
  return pilot.airlineJoinedAt ?? now;
}

/**
 * Without a known home base, all three values describe Schiphol, so the news samples always have a
 * place to name. The city uses || because an empty string must fall back as well.
 */
function homeBase({ repos, pilot }: SampleCareer) {
  const home = pilot.homeBaseIcao ? repos.airports.findByIcao(pilot.homeBaseIcao) : null;
  return {
    name: home?.name ?? 'Amsterdam Airport Schiphol',
    city: home?.city || 'Amsterdam',
    icao: home?.icao ?? 'EHAM',
  };
}

/**
 * Serves several airline letters with one set of facts. The joining date is the pilot's own, even
 * when the airline is merely the first in the list.
 */
function airlineLetter(career: SampleCareer) {
  const airline = sampleAirline(career);
  if (!airline) return null;
  const { baseIcao, baseCity } = airlineRef(career.repos, airline);
  return { ...airlineFacts(airline), baseIcao, baseCity, joinedAt: joinedAt(career) };
}

/**
 * Narrows the open airlines to those with an aircraft in the fleet that the pilot is rated for,
 * but only if some remain. With five open and two flyable, the letter names those two; with none
 * flyable, it names the first three of the five. Unlike in onboarding nothing is shuffled, so the
 * sample follows the stored order.
 */
function starterOffers({ repos, pilot }: SampleCareer) {
  const types = indexAircraft(repos);
  const open = airlinesOpenTo(repos, pilot);
  const flyable = open.filter(({ fleet }) =>
    holdsFleetRating(
      pilot,
      fleet.map(({ aircraftCode }) => aircraftCode),
      types,
    ),
  );
  return open.length > 0 ? starterOffersMeta(flyable.length > 0 ? flyable : open) : null;
}

/**
 * Looks for a logged flight whose contract belongs to a special route and takes the first one
 * found. Failing that, it builds a contract id from the first route in the table, with the prefix
 * for special offers, and NO_FLIGHT fills the flight fields.
 */
function specialThanks({ repos, pilot }: SampleCareer) {
  for (const { id, contractId } of repos.flightLog.listForPilot(pilot.id)) {
    const route = contractId && specialRouteFromContractId(contractId);
    if (route) return { contractId, flightLogId: id, routeId: route.id };
  }
  const { id, depIcao, arrIcao } = elementAt(SPECIAL_ROUTES, 0);
  return { ...NO_FLIGHT, contractId: `${OFFER_ID_PREFIX.special}-${depIcao}-${arrIcao}-debug`, routeId: id };
}

/**
 * Most legs flown with the player come first.
 */
function crewByLegsTogether(repos: Repositories): CrewMember[] {
  return crewPoolForPlayer(repos).sort((a, b) => b.legsWithPlayer - a.legsWithPlayer);
}

/**
 * Null when the crew pool is empty. One result serves both the milestone and the departure mail,
 * which is why it holds legs as well as a reason.
 */
function closestColleague({ repos }: SampleCareer) {
  const [member] = crewByLegsTogether(repos);
  if (!member) return null;
  // Raises low counts and keeps high ones: 12 legs become 50, while 80 stay 80.
  const legs = Math.max(MIN_SAMPLE_LEGS, member.legsWithPlayer);
  return {
    crewName: member.name,
    crewRole: member.rank,
    portrait: member.portrait,
    legs,
    reason: departureReasonFor(member),
  };
}

/**
 * Picks the cabin member with the most shared legs, since the mail is written from the cabin seat.
 * It is never null: a missing colleague and a missing flight are replaced separately, so a real
 * name can appear with the fixed route.
 */
function cabinReaction({ repos, pilot }: SampleCareer): MetaOf<'mail-crew-flight-reaction'> {
  const member = crewByLegsTogether(repos).find(({ seat }) => seat === 'cabin');
  const [flight] = repos.flightLog.listForPilot(pilot.id);
  return {
    crewName: member?.name ?? SAMPLE_FIRST_OFFICER,
    crewRole: member?.rank ?? 'Purser',
    portrait: member?.portrait ?? 'eu-cabin-f-002',
    seat: 'cabin',
    band: 'rough',
    ...(flight
      ? { flightLogId: flight.id, dep: flight.departureIcao, arr: flight.arrivalIcao }
      : { ...NO_FLIGHT, ...AIRLINE_ROUTE }),
  };
}

/**
 * Also works without a colleague or a schedule. A colleague's legs are raised to at least
 * INBOX_SCHEDULE_SWAP_DIRECT_LEGS, whereas the fixed requester has 0 and no portrait.
 */
function swapRequest({ repos, pilot }: SampleCareer): MetaOf<'mail-schedule-swap'> {
  const colleague = swapRequester(repos, pilot);
  const schedule = repos.airlineSchedule.get();
  return {
    requesterName: colleague?.name ?? SAMPLE_REQUESTER,
    requesterRank: colleague?.rank ?? 'First Officer',
    requesterLegs: colleague ? Math.max(INBOX_SCHEDULE_SWAP_DIRECT_LEGS, colleague.legsWithPlayer) : 0,
    requesterPortrait: colleague?.portrait ?? null,
    reasonIndex: 0,
    aircraftCode: schedule?.aircraftCode ?? 'A320',
    legCount: schedule?.legs.length ?? 4,
  };
}

/**
 * Takes the wording from the table that the FOQA rules use; the caller adds level, seconds and
 * fine. A type that is not in the table leaves label and description undefined instead of
 * throwing.
 */
function finding(career: SampleCareer, type: string) {
  const violation = FOQA_VIOLATIONS.find((row) => row.type === type);
  return { ...NO_FLIGHT, label: violation?.label, description: violation?.blurb, airlineName: airlineName(career) };
}
