/*
 * Moves the legs of the stored roster block from state to state. What the player asks for,
 * starting or skipping a leg, throws when it is not allowed. What follows from a flight goes
 * through endActiveLeg and quietly does nothing when no leg fits. No leg index travels with a
 * flight: the one leg marked active is the link between the two, so at most one may carry that
 * status.
 */
import { commitScope } from '#main/store/commitScope.ts';
import { recordMoneyChange } from '#main/store/ledger.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { AirlineSchedule, ScheduleLeg } from '#shared/airlines/airlineSchedule.ts';
import { skipBudget } from '#shared/airlines/skipRules.ts';
import { SKIP_LEG_MONEY_PENALTY, SKIP_LEG_REPUTATION_HIT } from '#shared/balancing/penalties.ts';

// pending → active → completed, skipped, or pending again; pending → skipped. At most one leg is active.

interface FlightOfAirline {
  /**
   * Null never equals the airline of a block, so a flight without an airline cannot change a leg.
   */
  airlineId: number | null;
}

function requireSchedule(repos: Repositories): AirlineSchedule {
  const schedule = repos.airlineSchedule.get();
  if (!schedule) throw new Error('No active schedule');
  return schedule;
}

function activeLeg(schedule: AirlineSchedule): ScheduleLeg | undefined {
  return schedule.legs.find(({ status }) => status === 'active');
}

function updateLeg(
  repos: Repositories,
  schedule: AirlineSchedule,
  target: ScheduleLeg,
  change: Partial<ScheduleLeg>,
): AirlineSchedule {
  // The leg is matched by identity, so `target` must come from this same `schedule` object. A leg
  // taken from a second read would match nothing, and the block would be saved unchanged.
  const legs = schedule.legs.map((leg) => (leg === target ? { ...leg, ...change } : leg));
  repos.airlineSchedule.saveLegs(legs);
  return { ...schedule, legs };
}

/** Any pending leg may be taken, not only the first. */
export function markLegActive(repos: Repositories, legIndex: number): AirlineSchedule {
  const schedule = requireSchedule(repos);
  const leg = schedule.legs[legIndex];
  if (!leg) throw new Error(`Leg ${legIndex} out of range (block has ${schedule.legs.length})`);
  if (leg.status !== 'pending') throw new Error(`Leg ${legIndex} is ${leg.status}, only 'pending' legs can be started`);
  // This check upholds the single active leg. With two of them, activeLeg would find only the
  // earlier one, and a finished flight could be credited to the wrong leg.
  if (activeLeg(schedule)) throw new Error('Another leg is already active, finish or skip it first');
  return updateLeg(repos, schedule, leg, { status: 'active' });
}

/** Does nothing for a flight that is not the block's airline's, or whose block has since been replaced. */
function endActiveLeg(repos: Repositories, flight: FlightOfAirline, change: Partial<ScheduleLeg>): void {
  const schedule = repos.airlineSchedule.get();
  if (!schedule || schedule.airlineId !== flight.airlineId) return;
  const leg = activeLeg(schedule);
  if (leg) updateLeg(repos, schedule, leg, change);
}

export function markActiveLegCompleteFromFlightLog(
  repos: Repositories,
  flight: FlightOfAirline & { id: number },
): void {
  endActiveLeg(repos, flight, { status: 'completed', flightLogId: flight.id });
}

export function markActiveLegPending(repos: Repositories, flight: FlightOfAirline): void {
  // Back in pending, the leg can be started again or skipped.
  endActiveLeg(repos, flight, { status: 'pending' });
}

export function markActiveLegCancelled(repos: Repositories, flight: FlightOfAirline): void {
  // The leg ends as skipped, but without the charges of skipLeg.
  endActiveLeg(repos, flight, { status: 'skipped' });
}

function formatHhMmUtc(epochMs: number): string {
  // Takes hours and minutes from the ISO text, so 27,900,000 ms gives 07:45. A value that makes no
  // valid date throws.
  return new Date(epochMs).toISOString().slice(11, 16);
}

/** Shows a filed plan's UTC times on the leg being flown, in place of the route's local ones. */
export function reconcileActiveLegTimes(
  repos: Repositories,
  scheduledDepartureAt: number | null,
  scheduledArrivalAt: number | null,
): void {
  const schedule = repos.airlineSchedule.get();
  const leg = schedule && activeLeg(schedule);
  if (!schedule || !leg) return;
  // A time the plan does not give leaves the one on the leg in place.
  const depT = scheduledDepartureAt === null ? leg.depT : formatHhMmUtc(scheduledDepartureAt);
  const arrT = scheduledArrivalAt === null ? leg.arrT : formatHhMmUtc(scheduledArrivalAt);
  // Nothing is written when both times already match.
  if (depT !== leg.depT || arrT !== leg.arrT) updateLeg(repos, schedule, leg, { depT, arrT });
}

/** Skips the next leg. Past the block's free allowance that costs money and reputation, whatever the balance. */
export function skipLeg(repos: Repositories, legIndex: number): AirlineSchedule {
  const schedule = requireSchedule(repos);
  const leg = schedule.legs[legIndex];
  if (!leg) throw new Error(`Leg ${legIndex} out of range`);
  if (leg.status !== 'pending') throw new Error(`Leg ${legIndex} is ${leg.status}, cannot skip`);
  // The first pending leg in block order counts as current, even if later ones have been flown.
  // With completed, pending, completed, pending, only index 1 may be skipped.
  if (leg !== schedule.legs.find(({ status }) => status === 'pending')) {
    throw new Error('You can only skip the current leg, not a future one');
  }
  if (activeLeg(schedule)) throw new Error('Cancel the active flight first before skipping a leg');

  return commitScope(() => {
    // The allowance is judged on the block as it stood before this skip. The charge and the new
    // status share one scope, so they belong to a single change.
    if (skipBudget(schedule).nextCosts) {
      recordMoneyChange(repos, {
        amount: -SKIP_LEG_MONEY_PENALTY,
        category: 'cancel_penalty',
        description: `Skipped roster leg ${leg.fl} (${leg.dep} → ${leg.arr})`,
      });
      repos.pilot.adjustReputation(-SKIP_LEG_REPUTATION_HIT);
    }
    return updateLeg(repos, schedule, leg, { status: 'skipped' });
  });
}
