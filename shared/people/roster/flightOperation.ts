/** A flight that is not an ordinary revenue job, and so carries different people. */
export type FlightOperation = 'ferry' | 'vip' | 'checkride';

export const CHECKRIDE_PREFIX = 'CHK';

// No board issues these any more, but a stored job may still carry one.
const LEGACY_FERRY_PREFIXES = ['FRY', 'DLV'];
const LEGACY_VIP_PREFIX = 'VIP';

export function operationFromContractId(id: string): FlightOperation | null {
  const prefix = id.slice(0, 3);
  if (LEGACY_FERRY_PREFIXES.includes(prefix)) return 'ferry';
  if (prefix === LEGACY_VIP_PREFIX) return 'vip';
  return prefix === CHECKRIDE_PREFIX ? 'checkride' : null;
}
