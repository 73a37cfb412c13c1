import type { AirlineSchedule } from '#shared/airlines/airlineSchedule.ts';
import type { FlightContract } from './flightContract.ts';
import { buildScheduleAcceptInput, type RosterLegSource } from './rotation.ts';

type Block = Pick<AirlineSchedule, 'legs'>;

export function isBlockComplete({ legs }: Block): boolean {
  return legs.every(({ status }) => status === 'completed' || status === 'skipped');
}

/** The leg under way, else the first one still to fly, else -1. Only this leg can be taken or handed back. */
export function nextFlyableLegIndex({ legs }: Block): number {
  const active = legs.findIndex(({ status }) => status === 'active');
  return active >= 0 ? active : legs.findIndex(({ status }) => status === 'pending');
}

/** Null when one of the leg's airports is unknown. */
export function legToContract(source: RosterLegSource): FlightContract | null {
  return buildScheduleAcceptInput(source)?.contract ?? null;
}
