import { SCHEDULE_PREFIX } from './rotation.ts';

/** Ferry and VIP jobs are no longer posted, but older careers still hold their ids. */
export type ContractKind = 'charter' | 'byo' | 'checkride' | 'special' | 'roster' | 'ferry' | 'vip';

const KIND_BY_PREFIX: ReadonlyArray<readonly [string, ContractKind]> = [
  ['CHT', 'charter'],
  ['BYO', 'byo'],
  ['CHK', 'checkride'],
  ['SPC', 'special'],
  [SCHEDULE_PREFIX, 'roster'],
  ['FRY', 'ferry'],
  ['DLV', 'ferry'],
  ['VIP', 'vip'],
];

/** The kind of job that a contract id names, or null for an id of no known kind. */
export function contractKind(contractId: string): ContractKind | null {
  return KIND_BY_PREFIX.find(([prefix]) => contractId.startsWith(prefix))?.[1] ?? null;
}
