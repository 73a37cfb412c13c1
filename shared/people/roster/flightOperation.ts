import { contractKind } from '#shared/flights/contractKind.ts';

/** A flight that is not an ordinary revenue job, and so carries different people. */
export type FlightOperation = 'ferry' | 'vip' | 'checkride';

export function operationFromContractId(id: string): FlightOperation | null {
  const kind = contractKind(id);
  return kind === 'ferry' || kind === 'vip' || kind === 'checkride' ? kind : null;
}
