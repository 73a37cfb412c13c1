import { OFFER_ID_PREFIX } from './flightOffer.ts';
import { SCHEDULE_PREFIX } from './rotation.ts';

/** Ferry and VIP jobs are no longer posted, but older careers still hold their ids. */
export type ContractKind = 'charter' | 'byo' | 'checkride' | 'special' | 'roster' | 'ferry' | 'vip';

export const CHECKRIDE_PREFIX = 'CHK';
const LEGACY_FERRY_PREFIXES = ['FRY', 'DLV'];
const LEGACY_VIP_PREFIX = 'VIP';

const PREFIXES_BY_KIND: ReadonlyArray<readonly [ContractKind, readonly string[]]> = [
  ['charter', ['CHT']],
  ['byo', ['BYO']],
  ['checkride', [CHECKRIDE_PREFIX]],
  ['special', [OFFER_ID_PREFIX.special]],
  ['roster', [SCHEDULE_PREFIX]],
  ['ferry', LEGACY_FERRY_PREFIXES],
  ['vip', [LEGACY_VIP_PREFIX]],
];

/** The kind of job that a contract id names, or null for an id of no known kind. */
export function contractKind(contractId: string): ContractKind | null {
  return PREFIXES_BY_KIND.find(([, prefixes]) => prefixes.some((prefix) => contractId.startsWith(prefix)))?.[0] ?? null;
}
