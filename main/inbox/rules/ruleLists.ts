/*
 * Sets out which mail rules run on a sync, on an accepted flight and on each game event. The
 * entries share one signature; rules that need a flight are wrapped so that they look it up
 * themselves and do nothing when there is none. Some rules stand in several lists, which works
 * because a rule may be run repeatedly for the same cause. Order matters beyond the arrival of
 * mail, as an earlier rule can change the pilot that a later one reads.
 */
import type { GameEvent } from '#shared/inbox/gameEvent.ts';
import { maybeGenerateAmbient } from '../delivery/unprompted.ts';
import { reconcileAnniversary, reconcileCareerAnniversary } from './anniversaries.ts';
import { maybeDeliverFoqaEscalation } from './employment/foqaEscalation.ts';
import { withdrawJobLetters } from './employment/leaving.ts';
import { maybeDeliverEmployeeOfMonth, maybeDeliverPerformance } from './employment/performance.ts';
import { reconcileRatingChoice } from './employment/ratingChoice.ts';
import { maybeDeliverScheduleSummary } from './employment/scheduleSummary.ts';
import { maybeDeliverScheduleSwap } from './employment/scheduleSwap.ts';
import {
  closeOpenOffers,
  maybeApplyOfferBonusOnSign,
  maybeDeliverContractSigned,
  maybeDeliverFirstAirlineNews,
} from './employment/signing.ts';
import { maybeDeliverFinance } from './finance.ts';
import {
  confirmCharterBooking,
  maybeDeliverCharterDeadline,
  maybeDeliverJumpseat,
  maybeDeliverRestrictions,
} from './flight/acceptedFlight.ts';
import { deliverFlightBriefing } from './flight/briefing.ts';
import { maybeDeliverCharterComplete, maybeDeliverFlightDebrief, maybeDeliverMilestone } from './flight/debrief.ts';
import { maybeDeliverComplaint, maybeDeliverFanmail } from './flight/passengerLetters.ts';
import { maybeDeliverFlightQuality, maybeDeliverHardLandingNews } from './flight/quality.ts';
import { maybeDeliverFlightOffers, maybeDeliverOfferBonus, maybeDeliverSpecialThanks } from './jobOffers.ts';
import { reconcileProgression } from './progression.ts';
import { onActiveFlight, onLatestFlight, type Rule } from './rule.ts';

// Each list is in the order in which its mail arrives.

export const SYNC_RULES: readonly Rule[] = [
  reconcileProgression,
  reconcileRatingChoice,
  reconcileAnniversary,
  reconcileCareerAnniversary,
  maybeDeliverFinance,
  onActiveFlight(maybeDeliverCharterDeadline),
  maybeDeliverFlightOffers,
  maybeDeliverEmployeeOfMonth,
  maybeGenerateAmbient,
];

/**
 * These rules take the flight instead of the pilot, so the whole array is wrapped at once. map
 * also passes an index and the array, which onActiveFlight ignores.
 */
export const ACCEPTED_FLIGHT_RULES: readonly Rule[] = [
  confirmCharterBooking,
  deliverFlightBriefing,
  maybeDeliverRestrictions,
  maybeDeliverJumpseat,
].map(onActiveFlight);

/**
 * The Record type demands an entry for every GameEvent, so an event without mail needs an empty
 * list. In flightCompleted, reconcileProgression comes after maybeDeliverOfferBonus: with the
 * pilot read afresh for each rule, reputation paid as a bonus can reach a milestone in the same
 * run.
 */
export const EVENT_RULES: Readonly<Record<GameEvent, readonly Rule[]>> = {
  flightCompleted: [
    onLatestFlight(maybeDeliverFlightDebrief),
    onLatestFlight(maybeDeliverFlightQuality),
    onLatestFlight(maybeDeliverHardLandingNews),
    onLatestFlight(maybeDeliverMilestone),
    maybeDeliverPerformance,
    onLatestFlight(maybeDeliverCharterComplete),
    onLatestFlight(maybeDeliverOfferBonus),
    onLatestFlight(maybeDeliverSpecialThanks),
    onLatestFlight(maybeDeliverFanmail),
    onLatestFlight(maybeDeliverComplaint),
    maybeDeliverEmployeeOfMonth,
    onLatestFlight(maybeDeliverScheduleSwap),
    onLatestFlight(maybeDeliverFoqaEscalation),
    reconcileProgression,
    reconcileRatingChoice,
    maybeDeliverFinance,
  ],
  scheduleChanged: [maybeDeliverScheduleSummary],
  airlineSigned: [
    withdrawJobLetters,
    maybeApplyOfferBonusOnSign,
    closeOpenOffers,
    maybeDeliverContractSigned,
    maybeDeliverScheduleSummary,
    maybeDeliverFirstAirlineNews,
    reconcileRatingChoice,
    reconcileProgression,
  ],
  airlineChanged: [
    withdrawJobLetters,
    maybeApplyOfferBonusOnSign,
    closeOpenOffers,
    maybeDeliverContractSigned,
    reconcileRatingChoice,
    reconcileProgression,
  ],
  airlineResigned: [withdrawJobLetters, reconcileRatingChoice, reconcileProgression],
  licenseEarned: [reconcileRatingChoice],
  aircraftPurchased: [],
};
