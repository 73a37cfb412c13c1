import type { Pilot } from './pilot.ts';

/** What costs nothing is affordable even in debt. */
export function canAfford(pilot: Pick<Pilot, 'money'>, cost: number): boolean {
  return cost <= 0 || cost <= pilot.money;
}

/** An amount as refusals quote it: "$12,500". */
export function dollars(amount: number): string {
  return `$${amount.toLocaleString('en-US')}`;
}
