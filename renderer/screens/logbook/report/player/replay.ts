/*
 * Does the replay's calculations without React: finding the sample for a time, wording the clock
 * and the readings, and placing track and airports on the map. Samples must be in ascending order
 * of time for the search to work. The plotted positions keep the order of the track, so one index
 * serves both.
 */
import { flightLevelAt, signedWhole } from '#renderer/screens/logbook/readings.ts';
import { unwrapPath } from '#renderer/ui/map/positions.ts';
import type { TrackPoint } from '#shared/flights/track.ts';
import type { Position } from '#shared/geo/distance.ts';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { nearestLon } from '#shared/geo/longitude.ts';
import { SECOND_MS } from '#shared/math/durations.ts';
import { round } from '#shared/math/rounding.ts';
import { threeDigits } from '#shared/text/threeDigits.ts';
import { twoDigits } from '#shared/text/twoDigits.ts';
import { highestSample } from '../trackAnalysis.ts';

/** The last sample at or before a time since the first. Nothing is interpolated. */
export function indexAtElapsed(track: readonly Pick<TrackPoint, 'ts'>[], elapsedMs: number): number {
  // Timestamps needn't start at 0: with a first sample at 5000, an elapsed 10,000 looks for
  // 15,000.
  const target = (track[0]?.ts ?? 0) + elapsedMs;
  let low = 0;
  let high = track.length - 1;
  while (low < high) {
    // Rounding up lets the loop end. With low 0 and high 1, rounding down would test index 0 and
    // set low to 0 again, for ever. Of samples with equal times, the last is found.
    const middle = Math.ceil((low + high) / 2);
    if ((track[middle]?.ts ?? Infinity) <= target) low = middle;
    else high = middle - 1;
  }
  // Also 0 for an empty track, so the caller has to check that there is a sample.
  return low;
}

/** 05:09, or 1:05:09 from an hour on. */
export function formatElapsed(ms: number): string {
  // Part seconds are dropped and a negative time counts as 0. 3,909,000 ms is 3909 s: 1 hour, 65 %
  // 60 = 5 minutes and 9 seconds.
  const seconds = Math.max(0, Math.floor(ms / SECOND_MS));
  const hours = Math.floor(seconds / 3600);
  const rest = `${twoDigits(Math.floor(seconds / 60) % 60)}:${twoDigits(seconds % 60)}`;
  return hours > 0 ? `${hours}:${rest}` : rest;
}

/**
 * The differing units keep the texts distinct, which PlaybackControls relies on when it uses them
 * as keys.
 */
export function sampleReadout({ altFt, iasKt, gsKt, hdgDeg, vsFpm }: TrackPoint): string[] {
  return [
    flightLevelAt(altFt),
    `${round(iasKt)} kt IAS`,
    `${round(gsKt)} kt GS`,
    `${threeDigits(round(hdgDeg))}°`,
    `${signedWhole(vsFpm)} fpm`,
  ];
}

/** The track and its airports as map positions, whose longitudes run on past ±180° if need be. */
export function plotTrack(track: readonly TrackPoint[], departure: Position | null, arrival: Position | null) {
  const positions = unwrapPath(track.map(({ lat, lon }) => [lat, lon]));
  // Moves an airport's longitude to the turn nearest a neighbouring position; without a neighbour
  // it keeps its own.
  const place = (field: Position | null, near: LatLon | null | undefined): LatLon | null =>
    field && [field.latitude, nearestLon(field.longitude, near?.[1] ?? field.longitude)];
  const from = place(departure, positions[0]);
  // Falls back on the departure when there are no samples, so from must be placed first. Airports
  // at 177 and -172 then come out at 177 and 188.
  const to = place(arrival, positions.at(-1) ?? from);
  const peak = highestSample(track, ({ altFt }) => altFt);
  return {
    positions,
    from,
    to,
    planned: from && to && [from, to],
    peak,
    bounds: [...positions, from, to].filter((position) => position !== null),
  };
}
