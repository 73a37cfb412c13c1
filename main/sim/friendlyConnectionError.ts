/*
 * Words a connection error for the player by matching its text against known system codes, and
 * falls back to the text itself.
 */
import { errorMessage } from '#shared/errorMessage.ts';
import { type SimulatorId, simulatorName } from '#shared/sim/simulator.ts';

const WORDINGS: readonly [pattern: RegExp, sentenceEnd: string][] = [
  [/econnrefused/i, 'not reachable (connection refused).'],
  [/enoent/i, 'not running on this machine.'],
  [/etimedout|timeout/i, 'connection timed out.'],
  [/ehostunreach|enetunreach/i, 'host not reachable on the network.'],
];

/** Turns the system's account of a failed connection into a sentence for the player. */
export function friendlyConnectionError(error: unknown, simulator: SimulatorId = 'msfs'): string {
  const name = simulatorName(simulator);
  const message = errorMessage(error).trim();
  const wording = WORDINGS.find(([pattern]) => pattern.test(message));
  if (wording) return `${name} ${wording[1]}`;
  return message ? `Could not connect to ${name}: ${message}` : `Could not connect to ${name}.`;
}
