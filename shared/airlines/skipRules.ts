import { SKIP_LEG_FREE_ALLOWANCE, SKIP_LEG_FREE_ALLOWANCE_PER_LEGS } from '#shared/balancing/penalties.ts';
import type { AirlineSchedule } from './airlineSchedule.ts';

export interface SkipBudget {
  free: number;
  /** Legs skipped, or cancelled after they were accepted. */
  used: number;
  freeLeft: number;
  nextCosts: boolean;
}

type Block = Pick<AirlineSchedule, 'legs'>;

export function freeSkipAllowance(legCount: number): number {
  return Math.max(1, Math.round((legCount * SKIP_LEG_FREE_ALLOWANCE) / SKIP_LEG_FREE_ALLOWANCE_PER_LEGS));
}

export function skipBudget({ legs }: Block): SkipBudget {
  const free = freeSkipAllowance(legs.length);
  const used = legs.filter((leg) => leg.status === 'skipped').length;
  const freeLeft = Math.max(0, free - used);
  return { free, used, freeLeft, nextCosts: freeLeft === 0 };
}

/** The airline pays the trip to a leg, unless the pilot is out of position for having skipped the one before. */
export function legPositioningIsCovered({ legs }: Block, legIndex: number): boolean {
  return legs[legIndex - 1]?.status !== 'skipped';
}
