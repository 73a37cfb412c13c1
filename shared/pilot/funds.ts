import { round } from '#shared/math/rounding.ts';
import type { Pilot } from './pilot.ts';

/** What costs nothing is affordable even in debt. */
export function canAfford(pilot: Pick<Pilot, 'money'>, cost: number): boolean {
  return cost <= 0 || cost <= pilot.money;
}

/** An amount as refusals and letters quote it, in whole dollars: "$12,500". A debt has its minus after the sign: "$-800". */
export function dollars(amount: number): string {
  return `$${round(amount).toLocaleString('en-US')}`;
}
