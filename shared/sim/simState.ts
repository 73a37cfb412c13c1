import type { SimulatorId } from './simulator.ts';

type SimStatus = 'disconnected' | 'connecting' | 'connected' | 'error';

export type SimVia = 'local' | 'bridge';

/** The simulator link as every screen and service sees it. */
export interface SimState {
  status: SimStatus;
  via: SimVia;
  simulator: SimulatorId | null;
  /** The error, the reason of a disconnection, or a note. */
  message: string | null;
  /** When `status` last changed. */
  sinceTs: number | null;
  lastSnapshotTs: number | null;
}

export const INITIAL_SIM_STATE: SimState = {
  status: 'disconnected',
  via: 'local',
  simulator: null,
  message: null,
  sinceTs: null,
  lastSnapshotTs: null,
};
