import type { HeldLeg } from '#shared/flights/activeFlight.ts';

/**
 * A service that keeps state for the leg being flown. Nobody tells it that the leg has changed: it looks at the
 * stored one on every frame.
 */
export interface LegStateHolder {
  start(): void;
  stop(): void;
  /** Forgets the leg and writes nothing: the stored leg has just been reset, or belongs to another career. */
  resetForRestart(): void;
}

/** A roster leg that is handed back and taken again keeps its contract id, but is a new leg. */
export function isSameLeg(a: HeldLeg | null, b: HeldLeg | null): boolean {
  return a?.contractId === b?.contractId && a?.acceptedAt === b?.acceptedAt;
}
