import type { Rng } from '#shared/random/Rng.ts';
import type { Findings } from './Findings.ts';

/** What a trial is handed. */
export interface Trial {
  rounds: number;
  rng: Rng;
  /** An empty folder of its own. */
  folder: string;
  findings: Findings;
}
