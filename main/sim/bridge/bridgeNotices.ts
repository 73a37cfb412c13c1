/*
 * Words what the player is told when a greeting is refused or the host has no simulator running.
 * BridgeProvider logs a mismatch's side and versions and emits its message as an error, while the
 * other text becomes a note.
 */
import { BRIDGE_PROTOCOL_VERSION } from '#shared/sim/bridge.ts';
import { type SimulatorId, simulatorName } from '#shared/sim/simulator.ts';

interface ProtocolMismatch {
  /** Who has to be updated. */
  side: 'app' | 'bridge';
  message: string;
  /**
   * Kept as it arrived, junk included, for the log.
   */
  bridgeProtocolVersion: unknown;
  appProtocolVersion: number;
}

const ADVICE = {
  app: 'is newer than this copy of Velantra and the two cannot talk. Update Velantra on this computer, then connect again.',
  bridge:
    'is older than this copy of Velantra and the two cannot talk. Update the bridge on the computer running the simulator, then connect again. It updates itself once it is running, so opening it and leaving it for a minute is usually enough.',
};

export function describeProtocolMismatch(
  bridgeProtocolVersion: unknown,
  bridgeVersion: string | null,
): ProtocolMismatch {
  const label = bridgeVersion ? `The bridge (v${bridgeVersion})` : 'The bridge';
  // Only a larger number blames the app. With version 1 here, 2 gives 'app', while '1', 0 or an
  // absent version gives 'bridge'.
  const newer = typeof bridgeProtocolVersion === 'number' && bridgeProtocolVersion > BRIDGE_PROTOCOL_VERSION;
  const side = newer ? 'app' : 'bridge';
  return {
    side,
    message: `${label} ${ADVICE[side]}`,
    bridgeProtocolVersion,
    appProtocolVersion: BRIDGE_PROTOCOL_VERSION,
  };
}

export function upstreamSimMissingNote(simulator: SimulatorId | null): string {
  return simulator
    ? `Bridge online, but ${simulatorName(simulator)} is not running on the host.`
    : 'Bridge online, but no simulator is running on the host.';
}
