/** What every job states, whoever offers it and whatever flies it. */
export interface JobTerms {
  departureIcao: string;
  arrivalIcao: string;
  distanceNm: number;
  payout: number;
  xpReward: number;
  deadlineAt: number;
  /** The touchdown window, negative when descending. It is printed on the contract and not graded. */
  minLandingRateFpm: number;
  maxLandingRateFpm: number;
  /** The on-time window around the scheduled arrival. */
  earlyWindowMin: number;
  lateWindowMin: number;
}

/** A flyable job of any kind; the prefix of its id tells which. */
export interface FlightContract extends JobTerms {
  id: string;
  /** The three airline fields are set for a roster leg only. */
  airlineId: number | null;
  airlineIcao: string | null;
  airlineName: string | null;
  aircraftCode: string;
  status: 'available' | 'accepted';
}

/** A charter board job as the generator writes it. */
export interface CharterContract extends JobTerms {
  id: string;
  aircraftCode: string;
  generatedAt: number;
}

/** A job for the pilot's own aircraft. Its payout is the base pay, before the tier of the aircraft flown. */
export interface ByoCharterContract extends JobTerms {
  id: string;
  pax: number;
  status: 'available';
}

/** An own-aircraft job as the generator writes it. */
export type ByoCharterContractInsert = Omit<ByoCharterContract, 'status'> & { generatedAt: number };
