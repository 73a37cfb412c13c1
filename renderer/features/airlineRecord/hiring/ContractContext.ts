import type { Pilot } from '#shared/pilot/pilot.ts';

/** What an airline's record needs to stand as an employer's offer. */
export interface ContractContext {
  pilot: Pilot;
  onApply: () => void;
  onResign: () => void;
  /** An application, a signature or a resignation is under way. */
  busy: boolean;
}
