/*
 * Turns logbook entries into the captions, tones and bars of the hours and landing cards. Landing
 * rates are compared as magnitudes in feet per minute, so a smaller number is a softer touchdown.
 * The word and the tone of an average have separate limits: 120 is "smooth" yet has the success
 * tone, while 180 is "smooth" with accent.
 */
import type { Tone } from '#renderer/ui/tone.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { WEEK_MS } from '#shared/math/durations.ts';
import { clamp } from '#shared/math/rounding.ts';
import { sumOf } from '#shared/math/sum.ts';

const LANDINGS_COUNTED = 10;

type Timed = Pick<FlightLogSummary, 'blockMinutes' | 'actualArrivalAt'>;

/** The week is the last seven days, whatever the calendar says. */
export function weekCaption(flights: readonly Timed[], nowMs: number): string {
  const latest = flights.filter(({ actualArrivalAt }) => actualArrivalAt >= nowMs - WEEK_MS);
  const minutes = sumOf(latest, ({ blockMinutes }) => blockMinutes);
  // 150 minutes read as +2.5h.
  return minutes > 0 ? `+${(minutes / 60).toFixed(1)}h this week` : 'No flights this week';
}

function landingWord(fpm: number): string {
  if (fpm < 100) return 'buttery';
  if (fpm < 200) return 'smooth';
  return fpm < 400 ? 'firm' : 'hard';
}

function averageTone(fpm: number): Tone {
  if (fpm < 150) return 'success';
  return fpm < 300 ? 'accent' : 'warning';
}

/**
 * The newest bar is accented whatever its rate, so the colour there marks position, not quality.
 */
function barTone(fpm: number, newest: boolean): Tone {
  if (newest) return 'accent';
  return fpm < 160 ? 'success' : 'warning';
}

/** Of the latest measured landings, given newest first. The bars run oldest first; their heights are pixels. */
export function landingSummary(flights: readonly Pick<FlightLogSummary, 'id' | 'landingRateFpm'>[]) {
  // Unmeasured landings are dropped before the cut, so they do not use up any of the ten places.
  const landings = flights
    .flatMap(({ id, landingRateFpm }) => (landingRateFpm === null ? [] : { id, fpm: Math.abs(landingRateFpm) }))
    .slice(0, LANDINGS_COUNTED);
  // Also keeps the average below from dividing by zero.
  if (landings.length === 0) return null;
  const average = Math.round(sumOf(landings, ({ fpm }) => fpm) / landings.length);
  // A rate of 180 gives a bar of 180 / 12 = 15 pixels; 12 is raised to 3 and 600 held at 24. Index
  // 0 is the newest only until the list is reversed, so the tone must be set first.
  return {
    average,
    tone: averageTone(average),
    caption: `last ${landings.length} · ${landingWord(average)}`,
    bars: landings
      .map(({ id, fpm }, index) => ({
        id,
        height: clamp(Math.round(fpm / 12), 3, 24),
        tone: barTone(fpm, index === 0),
      }))
      .reverse(),
  };
}
