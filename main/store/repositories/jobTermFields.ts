import type { JobTerms } from '#shared/flights/flightContract.ts';

/** Stored alike on both boards and on the active flight. */
export const JOB_TERM_FIELDS = [
  'departureIcao',
  'arrivalIcao',
  'distanceNm',
  'payout',
  'xpReward',
  'deadlineAt',
  'minLandingRateFpm',
  'maxLandingRateFpm',
  'earlyWindowMin',
  'lateWindowMin',
] as const satisfies (keyof JobTerms)[];
