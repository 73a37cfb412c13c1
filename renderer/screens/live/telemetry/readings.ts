/*
 * Turns raw flight readings into display text and into tones that mark a strong climb, descent or
 * load.
 */
import { formatNumber } from '#renderer/format/numbers.ts';
import type { Tone } from '#renderer/ui/tone.ts';
import { round } from '#shared/math/rounding.ts';
import type { FlightPhase } from '#shared/sim/flightPhase.ts';

export const PHASE_LABELS: Record<FlightPhase, string> = {
  preflight: 'Preflight',
  taxi: 'Taxi out',
  takeoff: 'Takeoff',
  climb: 'Climb',
  cruise: 'Cruise',
  descent: 'Descent',
  approach: 'Approach',
  landing: 'Landing',
  'taxi-in': 'Taxi in',
  shutdown: 'Shutdown',
};

export function formatThousands(value: number): string {
  return formatNumber(round(value));
}

/**
 * The sign is chosen on the rounded value, so a reading that rounds to 0 gets no plus.
 */
export function formatSignedThousands(value: number): string {
  return `${round(value) > 0 ? '+' : ''}${formatThousands(value)}`;
}

/** Null in level flight. */
export function vsTone(fpm: number): Tone | null {
  // Tested first and on the magnitude, so 2500 is a warning and not a success.
  if (Math.abs(fpm) >= 2000) return 'warning';
  if (fpm >= 100) return 'success';
  return fpm <= -100 ? 'accent' : null;
}

/** Null for a load that nobody on board would notice. */
export function gTone(g: number): Tone | null {
  // This range lies inside the warning one, so it has to be tested first: 1.9 passes both.
  if (g >= 1.8 || g <= 0.2) return 'danger';
  return g >= 1.4 || g <= 0.5 ? 'warning' : null;
}
