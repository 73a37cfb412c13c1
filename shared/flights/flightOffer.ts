import type { FlightContract, JobTerms } from './flightContract.ts';

export const FLIGHT_OFFER_KINDS = ['special'] as const;

export type FlightOfferKind = (typeof FLIGHT_OFFER_KINDS)[number];

export const SPECIAL_OFFER_TEMPLATE_ID = 'mail-offer-special';
/** The client's letter after the flight. */
export const SPECIAL_THANKS_TEMPLATE_ID = 'mail-special-thanks';

export const OFFER_TEMPLATE_ID: Record<FlightOfferKind, string> = { special: SPECIAL_OFFER_TEMPLATE_ID };

export const OFFER_ID_PREFIX: Record<FlightOfferKind, string> = { special: 'SPC' };

/** A job offered by mail, frozen as it stood when the mail was written. */
export interface FlightOffer extends JobTerms {
  kind: FlightOfferKind;
  contractId: string;
  aircraftCode: string;
  /** The inbox pays both bonuses after a flight that reaches the score threshold. */
  bonusPayout: number;
  bonusReputation: number;
  bonusScoreThreshold: number;
}

export function contractFromOffer(offer: FlightOffer): FlightContract {
  return {
    id: offer.contractId,
    airlineId: null,
    airlineIcao: null,
    airlineName: null,
    departureIcao: offer.departureIcao,
    arrivalIcao: offer.arrivalIcao,
    aircraftCode: offer.aircraftCode,
    distanceNm: offer.distanceNm,
    payout: offer.payout,
    xpReward: offer.xpReward,
    deadlineAt: offer.deadlineAt,
    minLandingRateFpm: offer.minLandingRateFpm,
    maxLandingRateFpm: offer.maxLandingRateFpm,
    earlyWindowMin: offer.earlyWindowMin,
    lateWindowMin: offer.lateWindowMin,
    status: 'available',
  };
}
