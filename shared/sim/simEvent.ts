import type { SimulatorId } from './simulator.ts';
import type { SimSnapshot } from './snapshot.ts';

/** One report of a simulator provider. */
export type SimEvent =
  | { type: 'connected' }
  /** Without a reason when the link was stopped on purpose. */
  | { type: 'disconnected'; reason?: string }
  | { type: 'error'; message: string }
  /** The simulator answers but has no flight to follow yet. Nothing is wrong, and the provider keeps asking. */
  | { type: 'waiting'; message: string }
  /** A remark that leaves the status alone; `null` withdraws the previous one. */
  | { type: 'note'; message: string | null }
  | { type: 'simulator'; simulator: SimulatorId }
  | { type: 'snapshot'; data: SimSnapshot };

export type SimEventListener = (event: SimEvent) => void;
