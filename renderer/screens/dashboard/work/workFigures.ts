import type { ScheduleLeg } from '#shared/airlines/airlineSchedule.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';

type Job = Pick<FlightContract, 'departureIcao' | 'payout'>;

/** The jobs that leave from the pilot's airport, or all of them when the pilot is nowhere. */
export function boardSummary(contracts: readonly Job[], locationIcao: string | null) {
  const jobs = contracts.filter(({ departureIcao }) => locationIcao === null || departureIcao === locationIcao);
  const where =
    locationIcao === null ? 'across the network' : `from ${locationIcao} · ${contracts.length} on the board`;
  return {
    count: jobs.length,
    best: Math.max(0, ...jobs.map(({ payout }) => payout)),
    caption: contracts.length === 0 ? 'Board is empty' : where,
  };
}

/** The pending legs with their numbers in the block, less the one that the next-flight card shows. */
export function upcomingLegs(legs: readonly ScheduleLeg[], nextLegShown: boolean, limit: number) {
  const pending = legs
    .map((leg, index) => ({ ...leg, number: index + 1 }))
    .filter(({ status }) => status === 'pending')
    .slice(nextLegShown ? 1 : 0);
  return { listed: pending.slice(0, limit), beyond: Math.max(0, pending.length - limit) };
}
