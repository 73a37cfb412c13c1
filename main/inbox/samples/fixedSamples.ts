/*
 * Holds fixed template data keyed by template id, plus one complete special offer, so that a mail
 * can be produced without a career behind it. Small fragments such as a route, a service and an
 * airframe are spread into several entries, so changing a fragment changes each sample that uses
 * it. spawnSample asks the career samples first and comes to this table only when they give null
 * or undefined for an id. Several bonuses are read from the shared balancing modules, so those
 * samples follow a change there. The offer comes from a function because its deadline depends on
 * the current time.
 */
import { TIERS } from '#shared/aircraft/tiers.ts';
import {
  INBOX_REPUTATION_MILESTONE_BONUS,
  INBOX_STREAK_BONUS,
  milestoneBonus,
} from '#shared/balancing/inbox/milestones.ts';
import { INBOX_EOM_BONUS } from '#shared/balancing/inbox/social.ts';
import { OFFER_ID_PREFIX } from '#shared/flights/flightOffer.ts';
import { SPECIAL_ROUTES } from '#shared/flights/specials/tables/specialRoutes.ts';
import type { GeneratedOffer } from '#shared/inbox/attachments.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import { elementAt } from '../casting/variantFor.ts';
import type { TemplateId } from '../templates/templateIds.ts';
import type { MetaOf } from '../templates/templateMeta.ts';

/**
 * Used in the crew list of the flight briefing and as the writer of the colleague mails, so the
 * same person turns up in both.
 */
export const SAMPLE_FIRST_OFFICER = 'Giulia Marchesi';
const SAMPLE_PURSER = 'Saskia Veldkamp';
export const SAMPLE_REQUESTER = 'Daniel Okafor';

/**
 * An id of -1 fills the field for samples that are not tied to a logged flight. SECTOR and several
 * mails below spread it in.
 */
export const NO_FLIGHT = { flightLogId: -1 };
/**
 * The same airports appear in SECTOR and CITY_PAIR under the keys depIcao and arrIcao, because the
 * templates read different field names. Change the three together, or one briefing will show two
 * routes.
 */
export const AIRLINE_ROUTE = { dep: 'EHAM', arr: 'EGLL' };
export const CHARTER_JOB = { contractId: 'debug', dep: 'EGLL', arr: 'LFPG' };

/**
 * contractId is a string because that is what the flight briefing's isEligible looks for; the
 * value itself is not examined there.
 */
const AIRLINE_JOB = { contractId: 'debug', ...AIRLINE_ROUTE };
const SECTOR = { ...NO_FLIGHT, depIcao: 'EHAM', arrIcao: 'EGLL' };
const SERVICE = { callsign: 'KL1000', aircraftCode: 'B738' };
/**
 * With both city names present the flight briefing writes "Amsterdam to London"; with either one
 * missing it would fall back to the planned route.
 */
const CITY_PAIR = { depIcao: 'EHAM', arrIcao: 'EGLL', depCity: 'Amsterdam', arrCity: 'London' };
/**
 * Shared by the purchase and the sale, so both mails speak of one aircraft and differ in their
 * amounts.
 */
const AIRFRAME = { aircraftCode: 'A320', aircraftName: 'Airbus A320', registration: 'PH-XYZ' };
/**
 * Serves both the milestone and the departure mail: the first reads legs, the second reads reason
 * as well. The role is not a cabin role, so the milestone takes its deck wording. "as const" keeps
 * values such as 'upgrade' as literal types instead of widening them to string.
 */
const COLLEAGUE = {
  crewName: SAMPLE_FIRST_OFFICER,
  crewRole: 'First Officer',
  portrait: 'eu-pilot-f-002',
  legs: 50,
  reason: 'upgrade',
} as const;

/** Samples that need no career, and the stand-ins for what a career does not hold yet. */
export const FIXED_SAMPLES: { [Id in TemplateId]?: Partial<MetaOf<Id>> } = {
  'mail-starter-offers': {
    airlines: [
      { id: -1, name: 'Sample Air', icao: 'SMP' },
      { id: -2, name: 'Example Airways', icao: 'EXA' },
      { id: -3, name: 'Demo Regional', icao: 'DMO' },
    ],
  },
  'mail-milestone': { milestone: 50, bonus: milestoneBonus(50) },
  'mail-reputation-milestone': { reputation: 50, bonus: INBOX_REPUTATION_MILESTONE_BONUS[50] },
  'mail-aircraft-tier-unlocked': { tier: 'narrow_body', tierLabel: TIERS.narrow_body.label },
  'mail-eom': { month: '2026-03', flights: 12, avg: 92, bonus: INBOX_EOM_BONUS },
  'mail-scam-police': { stake: 10_000 },
  'mail-rough-flight-review': { ...SECTOR, landingRateFpm: -680, landingGForce: 1.72 },
  'mail-greaser-recognition': { ...NO_FLIGHT, streak: 3, bonus: INBOX_STREAK_BONUS[3] },
  'mail-fuel-performance': { ...SECTOR, burnedKg: 4_200, plannedKg: 4_600, deltaPct: -8.7 },
  'mail-on-time-streak': { ...NO_FLIGHT, streak: 5, bonus: INBOX_STREAK_BONUS[5] },
  'mail-fanmail': { ...NO_FLIGHT, flavorIndex: 0 },
  'mail-complaint': { ...NO_FLIGHT, flavorIndex: 0 },
  'mail-flight-briefing': {
    ...AIRLINE_JOB,
    ...SERVICE,
    cabinCount: 4,
    purser: SAMPLE_PURSER,
    paxTotal: 156,
    paxCapacity: 189,
    loadFactorPct: 83,
    vips: 1,
    details: {
      ...SERVICE,
      ...CITY_PAIR,
      aircraftName: 'Boeing 737-800',
      registration: 'PH-BXA',
      operator: 'KLM Royal Dutch Airlines',
      distanceNm: 200,
      depTimeZ: '14:20Z',
      arrTimeZ: '15:25Z',
      blockTime: '1h 05',
    },
    crew: [
      {
        name: SAMPLE_FIRST_OFFICER,
        role: 'First Officer',
        portrait: 'eu-pilot-f-002',
        nationality: 'IT',
        age: 31,
        yearsOfService: 7,
        totalHoursH: 4_180,
        legsTogether: 18,
      },
      {
        name: SAMPLE_PURSER,
        role: 'Purser',
        portrait: 'eu-cabin-f-004',
        nationality: 'NL',
        age: 38,
        yearsOfService: 14,
        totalHoursH: 9_800,
        legsTogether: 31,
      },
    ],
  },
  'mail-simbrief-briefing': {
    activeFlightId: 'debug',
    ...AIRLINE_ROUTE,
    ...SERVICE,
    ofp: {
      ...SERVICE,
      ...CITY_PAIR,
      alternateIcao: 'EBBR',
      cruiseFl: 360,
      costIndex: 32,
      fuelBlockKg: 6_200,
      fuelTripKg: 4_600,
      fuelTaxiKg: 220,
      fuelAlternateKg: 980,
      paxCount: 156,
      payloadKg: 15_600,
      zfwKg: 57_200,
      towKg: 63_180,
      landingKg: 58_580,
      maxZfwKg: 61_000,
      maxTowKg: 79_000,
      sidIdent: 'ARNEM3E',
      starIdent: 'LOGAN1H',
      depRwy: '24',
      arrRwy: '27R',
      airac: '2506',
      windComponentKt: -18,
      routeText: 'REDFA UL620 KONAN UL607 SOVAT',
      pdfUrl: 'https://www.simbrief.com/ofp/flightplans/sample.pdf',
    },
  },
  'mail-flight-restrictions': {
    ...AIRLINE_JOB,
    restrictions: ['apu', 'flaps'],
    callsign: 'KLM1007',
    aircraftCode: 'A320',
  },
  'mail-jumpseat': { ...AIRLINE_JOB, requesterName: SAMPLE_REQUESTER, roleIndex: 0 },
  'mail-aircraft-purchased': { ...AIRFRAME, ownedId: -1, price: 2_000_000 },
  'mail-aircraft-sold': { ...AIRFRAME, salePrice: 1_500_000 },
  'mail-charter-complete': { ...NO_FLIGHT, dep: 'EGLL', arr: 'LFPG', payout: 8_500 },
  'mail-offer-bonus': { ...CHARTER_JOB, kind: 'special', bonusPayout: 2_200, bonusReputation: 3, score: 88 },
  'mail-crew-milestone': COLLEAGUE,
  'mail-crew-departure': COLLEAGUE,
  'news-hours-milestone': { hours: 5_000 },
  'news-career-anniversary': { years: 5, key: 'debug' },
  'news-rank-captain': { scope: 'career' },
  'news-top-reputation': { scope: 'career' },
};

/**
 * Takes the current time in milliseconds and sets the deadline three days after it. Apart from
 * that and the three borrowed texts, the values are constants, so two calls with the same time
 * give equal but separate objects.
 */
export function fixedOffer(now: number): GeneratedOffer {
  // Index 0 is fixed, so the title, client and body change only when the first special route does.
  const { title, client, body } = elementAt(SPECIAL_ROUTES, 0);
  // The offer half carries airport and aircraft codes, the display half their readable names.
  // Nothing links the two, so a new route or aircraft has to be entered in both.
  return {
    offer: {
      kind: 'special',
      contractId: `${OFFER_ID_PREFIX.special}-EGLL-LFPG-debug`,
      departureIcao: 'EGLL',
      arrivalIcao: 'LFPG',
      aircraftCode: 'C25C',
      distanceNm: 188,
      payout: 12_000,
      xpReward: 300,
      deadlineAt: now + 3 * DAY_MS,
      minLandingRateFpm: -300,
      maxLandingRateFpm: 150,
      earlyWindowMin: 15,
      lateWindowMin: 15,
      bonusPayout: 3_000,
      bonusReputation: 3,
      bonusScoreThreshold: 80,
    },
    display: {
      depCity: 'London',
      depName: 'Heathrow',
      depCountry: 'GB',
      arrCity: 'Paris',
      arrName: 'Charles de Gaulle',
      arrCountry: 'FR',
      aircraftName: 'Cessna Citation CJ4',
      specialTitle: title,
      specialClient: client,
      specialBody: body,
    },
  };
}
