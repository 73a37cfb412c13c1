/*
 * Sets up one long charter in a career: it stores a contract for the route, accepts it by request
 * and files a plan computed from a scripted flight. The flight plan it returns is the one those
 * frames were made from, so a caller that flies it stays in step with the filed plan.
 */
import { jobTerms } from '#main/career/boards/jobTerms.ts';
import { payoutForRoute } from '#shared/balancing/rewards.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import type { FlightPlan } from '#tools/fake-sim/flight/flightPlan.ts';
import { scriptedFlight } from '#tools/fake-sim/scriptedFlight.ts';
import { dispatchPlan } from '#tools/library/play/dispatchPlan.ts';
import { airportOf, type Stage } from '#tools/library/play/stage.ts';

/** Accepts a charter from Addis Ababa to Washington and files its plan. At 435 knots, hour 14 is still in the air. */
export async function acceptHaul(stage: Stage, aircraftCode: string): Promise<FlightPlan> {
  const [from, to] = [airportOf(stage, 'HAAB'), airportOf(stage, 'KIAD')];
  const distanceNm = wholeNmBetween(from, to);
  const terms = jobTerms('CHT', { origin: from, arrival: to, distanceNm }, Date.now());
  stage.repos.charterContracts.insertBatch([
    { ...terms, aircraftCode, payout: payoutForRoute(distanceNm), xpReward: 5000 },
  ]);
  // Accepted by its id, so the contract has to be in the store by now.
  await stage.request('active-flight:accept', { contractId: terms.id, travelConsent: true });

  const haul: FlightPlan = { from, to, aircraftIcao: aircraftCode, aircraftTitle: aircraftCode, cruiseSpeedKts: 435 };
  // A frame every ten seconds keeps the list short: 14 hours make about 5,040.
  const frames = [...scriptedFlight(haul, { frameIntervalMs: 10_000 })];
  await stage.request(
    'active-flight:set-simbrief-ofp',
    dispatchPlan({ from, to, offBlocksAt: Date.now(), frames }, stage.luck),
  );
  return haul;
}
