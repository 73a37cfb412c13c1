/*
 * Ties each template id to the shape of the facts that its messages are written from; it holds
 * types alone, so nothing here runs or checks data. Small shapes are declared once, intersected
 * into the entries of `TemplateMetas`, and looked up by id through `MetaOf`. `template.ts` uses
 * that lookup to type a definition's `build`, where the facts arrive as `ctx.followUpMeta`. They
 * arrive as a `Partial`, so a key that is required here can still be undefined when a template
 * reads it.
 */
import type { CrewLetters } from '#main/career/ports.ts';
import type { CompletionFacts } from '#main/monitoring/objectives/ObjectivesService.ts';
import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import type { CareerDossier } from '#shared/careers/careerDossier.ts';
import type { FlightOfferKind } from '#shared/flights/flightOffer.ts';
import type {
  BriefingDetails,
  FiledPlan,
  GeneratedOffer,
  ManifestCrewEntry,
  ScheduleMailLeg,
} from '#shared/inbox/attachments.ts';
import type { CheckrideBriefingMeta } from '#shared/ratings/checkridePlan.ts';
import type { TemplateId } from './templateIds.ts';

/**
 * Carried in the meta because the context names the current employer, and an offer or a reply can
 * concern another airline.
 */
type AirlineFacts = { airlineId: number; airlineName: string; airlineIcao: string; airlineCountry: string };
/**
 * The keys differ from those of `LoggedRoute`: `dep` and `arr` here, `depIcao` and `arrIcao`
 * there. One cannot stand in for the other.
 */
type Route = { dep: string; arr: string };
type LoggedRoute = { flightLogId: number; depIcao: string; arrIcao: string };
/**
 * Each figure can be null on its own. Test for null before comparing, because null counts as 0 in
 * a numeric comparison and would read as a very soft touchdown.
 */
type Touchdown = { landingRateFpm: number | null; landingGForce: number | null };
type Streak = { flightLogId: number; streak: number; bonus: number };
type PassengerLetter = { flightLogId: number; flavorIndex: number };
/**
 * The key that holds this is optional in both letters that use it, so their wording also has to
 * work with no reason given.
 */
type ReviewReason = 'flying' | 'standing';
/**
 * Has one possible value and says nothing about the occasion, so it is the same whenever the story
 * is raised.
 */
type OncePerCareer = { scope: 'career' };
type TradedAircraft = { aircraftCode: string; aircraftName: string; registration: string };
/** A single type may be given by the singular keys instead. */
type RatedTypes = { aircraftCodes?: string[]; aircraftNames?: string[]; aircraftCode?: string; aircraftName?: string };
/**
 * Shared by the warning and the fine, so both letters can describe a finding from the same keys;
 * the fine adds just its amount.
 */
type Finding = {
  flightLogId: number;
  label: string;
  description: string;
  level: number;
  seconds: number;
  airlineName: string | null;
};

/** What each template is handed as `followUpMeta`. A template that is not listed works from the context alone. */
interface TemplateMetas extends CrewLetters {
  'mail-career-dossier': { dossier: CareerDossier };
  'mail-airline-offer': AirlineFacts & { baseIcao: string | null; baseCity: string | null };
  'mail-airline-application-reply': AirlineFacts;
  'mail-airline-application-rejected': AirlineFacts;
  'mail-starter-offers': { airlines: { id: number; name: string; icao: string }[] };
  'mail-performance-warning': { joinedAt: number; airlineName: string | null; avg: number; reason?: ReviewReason };
  'mail-termination': { airlineId: number; airlineName: string | null; reason?: ReviewReason };
  'mail-contract-signed': AirlineFacts & { joinedAt: number };
  'mail-airline-rating-choice': { joinedAt: number };
  'mail-objectives-complete': CompletionFacts;

  'mail-milestone': { milestone: number; bonus: number };
  'mail-flight-debrief': LoggedRoute &
    Touchdown & {
      divertedToIcao: string | null;
      aircraftCode: string;
      scoreTotal: number;
      /** Positive is late. */
      onTimeDeltaMin: number | null;
      blockMinutes: number;
      /**
       * Null is allowed here, whereas `mail-fuel-performance` requires a number for the burn. A
       * debrief can be written without a fuel figure, but the fuel letter cannot.
       */
      fuelBurnedKg: number | null;
      callouts: string[];
    };
  'mail-schedule': {
    /**
     * Identifies the roster as well as dating it: `scheduleContractId` builds a leg's contract id
     * from the airline's id, this time and the leg's index.
     */
    generatedAt: number;
    aircraftCode: string;
    registration: string;
    airlineName: string | null;
    legs: ScheduleMailLeg[];
  };
  'mail-rough-flight-review': LoggedRoute & Touchdown;
  'mail-greaser-recognition': Streak;
  'mail-fuel-performance': LoggedRoute & { burnedKg: number; plannedKg: number; deltaPct: number };
  'mail-on-time-streak': Streak;

  'mail-level-up': { level: number };
  'mail-reputation-milestone': { reputation: number; bonus: number };
  'mail-reputation-drop': { reputation: number };
  'mail-airline-flight-hours': { hours: number; bonus: number; airlineName: string | null };
  'mail-employer-anniversary': { days: number; airlineName: string | null; key: string };
  'mail-type-rating-earned': RatedTypes;
  'mail-aircraft-tier-unlocked': RatedTypes & { tier: AircraftTier; tierLabel: string };

  'mail-flight-briefing': Route & {
    contractId: string;
    aircraftCode: string;
    callsign: string;
    crew: ManifestCrewEntry[];
    details: BriefingDetails;
    /**
     * Null when there is no captain to name, while a lack of first officers is an empty list. The
     * two cases need different tests.
     */
    captain: string | null;
    firstOfficers: string[];
    cabinCount: number;
    purser: string | null;
    paxTotal: number;
    paxCapacity: number;
    /**
     * The type does not tie this to the two counts above, so whoever fills the meta must take all
     * three from the same load.
     */
    loadFactorPct: number;
    vips: number;
    party: string | null;
  };
  'mail-simbrief-briefing': Route & { activeFlightId: string; callsign: string; aircraftCode: string; ofp: FiledPlan };
  'mail-aircraft-purchased': TradedAircraft & { key: string; ownedId: number; price: number };
  'mail-aircraft-sold': TradedAircraft & { salePrice: number };
  'mail-low-balance': { balance: number };
  'mail-charter-accepted': Route & { contractId: string; aircraftCode: string; payout: number; deadlineAt: number };
  'mail-charter-deadline': Route & { contractId: string; deadlineAt: number };
  'mail-checkride-briefing': CheckrideBriefingMeta;
  'mail-charter-complete': Route & { flightLogId: number; payout: number };

  'mail-offer-special': GeneratedOffer;
  'mail-special-thanks': { contractId: string; flightLogId: number; routeId: string; seed?: number };
  'mail-offer-bonus': Route & {
    contractId: string;
    kind: FlightOfferKind;
    /**
     * What the offer promises is stored with it, so the letter can quote the figures without
     * working them out again.
     */
    bonusPayout: number;
    bonusReputation: number;
    score: number;
  };

  'mail-scam-police': { stake: number; firm?: string };
  'mail-fanmail': PassengerLetter;
  'mail-complaint': PassengerLetter;
  'mail-eom': { month: string; airlineName: string | null; flights: number; avg: number; bonus: number };
  'mail-jumpseat': Route & { contractId: string; requesterName: string; roleIndex: number };
  'mail-flight-restrictions': Route & {
    contractId: string;
    /**
     * A list, because one flight can carry both restrictions. The wording has to cover either one
     * alone and the two together.
     */
    restrictions: ('apu' | 'flaps')[];
    callsign: string;
    aircraftCode: string;
  };
  'mail-schedule-swap': {
    requesterName: string;
    requesterRank: string | null;
    requesterLegs: number;
    /**
     * Null when the colleague has no portrait to show. `Sender.senderPortrait` takes undefined but
     * not null, so the value needs converting on the way.
     */
    requesterPortrait: string | null;
    reasonIndex: number;
    aircraftCode: string;
    legCount: number;
  };
  'mail-contract-negotiation': {
    rankIndex: number;
    rankTitle: string;
    forLevel: number;
    oldPayLevel: number;
    minPilotLevel: number;
    airlineName: string | null;
  };
  'mail-foqa-warning': Finding;
  'mail-foqa-fine': Finding & { fine: number };

  'news-weather-live': { key: string; place: string; placeIcao: string; hazard: string; hazardText: string };
  'news-hard-landing': {
    flightLogId: number;
    aircraft: string;
    airline: string | null;
    isCheckride: boolean;
    airportName: string;
    airportCity: string;
    arrIcao: string;
    /**
     * Never null by its type, unlike the rate in `Touchdown`: this story needs a measured landing.
     */
    fpm: number;
    severity: 'heavy' | 'crash';
  };
  'news-hours-milestone': { hours: number };
  'news-first-airline': OncePerCareer & { airlineName: string; airlineIcao: string | null };
  'news-rank-captain': OncePerCareer;
  'news-top-reputation': OncePerCareer;
  'news-career-anniversary': { years: number; key: string };
}

/**
 * An id that is a key of `TemplateMetas`, its own or one inherited from `CrewLetters`, gives that
 * entry: `MetaOf<'mail-level-up'>` is `{ level: number }`. Any other id gives `object`, which
 * offers no key to read. The keys are not checked against `TemplateId`, so one that is spelled
 * differently from its id raises no error here and the template just loses its typed meta. A union
 * of ids gives the union of their metas.
 */
export type MetaOf<Id extends TemplateId> = Id extends keyof TemplateMetas ? TemplateMetas[Id] : object;
