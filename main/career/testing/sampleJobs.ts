import type { Repositories } from '#main/store/repositories.ts';
import type { ByoCharterContractInsert, CharterContract, JobTerms } from '#shared/flights/flightContract.ts';
import type { SimBriefOfpInput } from '#shared/flights/flightPlan.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { flightPlanSchema } from '../flights/flightPlanSchema.ts';

function terms(): JobTerms {
  return {
    departureIcao: 'EHAM',
    arrivalIcao: 'EBBR',
    distanceNm: 85,
    payout: 1_250,
    xpReward: 100,
    deadlineAt: Date.now() + 6 * HOUR_MS,
    minLandingRateFpm: -300,
    maxLandingRateFpm: 150,
    earlyWindowMin: 15,
    lateWindowMin: 15,
  };
}

/** Puts a known job on the charter board and answers its id. */
export function postCharter(repos: Repositories, job: Partial<CharterContract> = {}): string {
  const charter = { ...terms(), id: 'CHT-TEST-0001', aircraftCode: 'C172', generatedAt: Date.now(), ...job };
  repos.charterContracts.insertBatch([charter]);
  return charter.id;
}

/** Puts a known job on the own-aircraft board and answers its id. */
export function postByoCharter(repos: Repositories, job: Partial<ByoCharterContractInsert> = {}): string {
  const charter = { ...terms(), id: 'BYO-TEST-0001', pax: 2, generatedAt: Date.now(), ...job };
  repos.byoCharterContracts.insertBatch([charter]);
  return charter.id;
}

/** A plan that leaves now and takes an hour. */
export function samplePlan(plan: Partial<SimBriefOfpInput> = {}): SimBriefOfpInput {
  return flightPlanSchema.parse({
    scheduledDepartureAt: Date.now(),
    scheduledArrivalAt: Date.now() + HOUR_MS,
    cruiseAltitudeFl: 70,
    fuelBlockKg: 120,
    fuelAlternateKg: 20,
    fuelTaxiKg: 5,
    fuelTripKg: 40,
    routeText: 'DCT',
    ...plan,
  });
}
