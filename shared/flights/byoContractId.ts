import { contractKind } from './contractKind.ts';

/** An own-aircraft job's id ends in its number of passengers, for whoever derives the people aboard from the id. */
export function byoContractId(jobId: string, pax: number): string {
  return `${jobId}-${pax}`;
}

/** Null for any other job, and for an own-aircraft one of an older career, whose id ends otherwise. */
export function paxFromByoContractId(id: string): number | null {
  const digits = contractKind(id) === 'byo' ? /-(\d{1,3})$/.exec(id)?.[1] : undefined;
  return digits === undefined ? null : Number(digits);
}
