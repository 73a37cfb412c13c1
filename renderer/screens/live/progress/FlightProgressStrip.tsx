/*
 * Shows the phase of a flight above six tiles: fuel, distance flown, distance left, cruise
 * altitude, wind and arrival time. The sim snapshot gives a coarse position, which is matched
 * against the legs worked out from the filed route, and the distance left then feeds the arrival
 * estimate. The fuel tile reads the live snapshot on its own.
 */
import { type ReactNode, useMemo } from 'react';
import { useSimSnapshot } from '#renderer/data/sim/SimProvider.tsx';
import type { LiveLeg } from '#renderer/data/world/useLiveLeg.ts';
import { cruiseLevelText } from '#renderer/features/briefing/active/briefedFlight.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { useNow } from '#renderer/format/useNow.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import type { Tone } from '#renderer/ui/tone.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { clamp, round } from '#shared/math/rounding.ts';
import { threeDigits } from '#shared/text/threeDigits.ts';
import { useCoarsePosition } from '../useCoarsePosition.ts';
import { useLiveSnapshot } from '../useLiveSnapshot.ts';
import { collapsePhase } from './collapsePhase.ts';
import { PhaseRow } from './PhaseRow.tsx';
import { estimateTravelMs, findRouteProgress, precomputeRouteTail } from './routeProgress.ts';

/** Below this the aircraft is taxiing, and its speed says nothing about its arrival. */
const LEAST_SPEED_FOR_ETA_KTS = 30;

/** Where the flight stands. Phase and distances outlive a dropped link; the fuel does not. */
export function FlightProgressStrip({ active, departure, arrival }: Pick<LiveLeg, 'active' | 'departure' | 'arrival'>) {
  // This snapshot feeds the phase, distances and speed. The fuel tile takes its reading from
  // useLiveSnapshot instead, and swapping one for the other would change what stays on screen
  // after a dropped link.
  const { snapshot } = useSimSnapshot();
  const format = useFormat();
  const now = useNow();
  const position = useCoarsePosition(snapshot);
  const { routeWaypoints, cruiseAltitudeFl } = active;
  // Leg lengths depend on the plan and the arrival alone, so they are kept apart from the position
  // and not worked out again as the aircraft moves.
  const legs = useMemo(() => precomputeRouteTail(routeWaypoints, arrival), [routeWaypoints, arrival]);
  // Null until there is a position. The distance flown is the direct line from departure, while
  // the distance left follows the route, so the two need not add up to the planned distance.
  const progress = useMemo(
    () => position && { flownNm: wholeNmBetween(departure, position), ...findRouteProgress(position, legs, arrival) },
    [position, legs, departure, arrival],
  );
  const speedKts = snapshot?.groundSpeedKts ?? 0;
  // A time in epoch milliseconds, or a falsy value that the tile shows as a dash. At 400 kt with
  // 100 NM to go it is 19.5 minutes from now: 70 NM at 400 kt and the last 30 at 200 kt. The speed
  // check also keeps a standstill from dividing by zero.
  const eta = progress && speedKts >= LEAST_SPEED_FOR_ETA_KTS && now + estimateTravelMs(progress.distanceNm, speedKts);

  return (
    <section aria-label="Flight progress" className="shrink-0">
      <PhaseRow current={collapsePhase(snapshot, active)} />
      <dl className="grid grid-cols-3 gap-y-1 py-2 @2xl:min-h-22 @2xl:grid-cols-6 @2xl:divide-x @2xl:py-2.5 @5xl:min-h-27 @5xl:py-3.5">
        <FuelTile active={active} />
        <Tile label="Distance traveled" value={progress && format.distance(progress.flownNm)} />
        <Tile label="Distance to dest" value={progress && format.distance(progress.distanceNm)} />
        <Tile label="Cruise altitude" value={cruiseAltitudeFl ? cruiseLevelText(active) : null} />
        <WindTile active={active} />
        <Tile label="ETA / next" value={eta && <span className="text-accent-bright">{format.timeZulu(eta)}</span>}>
          <div className="truncate">
            {routeWaypoints.length === 0 ? 'No OFP route' : progress?.nextIdent && `→ ${progress.nextIdent}`}
          </div>
        </Tile>
      </dl>
    </section>
  );
}

/**
 * A falsy value becomes a dash, so callers can pass null or false for an unknown reading. A bare
 * number 0 would vanish too, which is why readings come in as formatted text.
 */
function Tile({ label, value, children }: { label: string; value: ReactNode; children?: ReactNode }) {
  return (
    <div className="min-w-0 px-3 @2xl:px-2 @5xl:px-4">
      <Eyebrow as="dt" className="truncate text-3xs tracking-normal @5xl:text-2xs @5xl:tracking-[0.14em]">
        {label}
      </Eyebrow>
      <dd className="figure text-2xs text-subtle @5xl:text-mini">
        <div className="text-note font-bold whitespace-nowrap text-strong @2xl:my-0.5 @4xl:text-base @5xl:text-lg @6xl:text-xl">
          {value || <span className="font-normal text-faint">-</span>}
        </div>
        {children}
      </dd>
    </div>
  );
}

/**
 * The bounds belong to the milder tone: 24 is danger, 25 is warning and 50 is accent.
 */
function fuelTone(percent: number): Tone {
  if (percent < 25) return 'danger';
  return percent < 50 ? 'warning' : 'accent';
}

function FuelTile({ active: { fuelBlockKg, startFuelKg } }: { active: ActiveFlight }) {
  const format = useFormat();
  // Null stands for no live reading, while 0 is a real one: an empty tank must still be shown.
  const fuelKg = useLiveSnapshot()?.fuelTotalKg ?? null;
  if (fuelKg === null) return <Tile label="Fuel remaining" value={null} />;
  // Share of the planned block fuel: 6,000 kg left of 8,000 gives 75. Carrying more than planned
  // is held at 100 so that the bar can't overflow, and a block fuel of null or 0 gives no bar at
  // all.
  const percent = fuelBlockKg ? clamp(round((fuelKg / fuelBlockKg) * 100), 0, 100) : null;
  // The burned amount needs a known starting fuel no smaller than what is left, so refuelling past
  // it hides the line instead of showing a negative burn.
  return (
    <Tile label="Fuel remaining" value={format.weight(fuelKg)}>
      {percent !== null && (
        <div className="flex items-center gap-2">
          <ProgressBar percent={percent} tone={fuelTone(percent)} className="h-1 flex-1" />
          {percent}%
        </div>
      )}
      {startFuelKg !== null && startFuelKg >= fuelKg && (
        <div className="truncate">Burned {format.weight(startFuelKg - fuelKg)}</div>
      )}
    </Tile>
  );
}

function WindTile({ active: { avgWindDir, avgWindSpd, avgTempDev } }: { active: ActiveFlight }) {
  // Compared with null because 0 is a valid direction and a valid speed.
  const known = avgWindDir !== null && avgWindSpd !== null;
  // The sign is written by hand with a true minus, so the number goes in without its own: -5 gives
  // "ISA −5" and 0 gives "ISA +0". It can appear even when the wind is unknown.
  return (
    <Tile label="Wind / temp" value={known && `${threeDigits(avgWindDir)}° / ${avgWindSpd} kt`}>
      {avgTempDev !== null && `ISA ${avgTempDev >= 0 ? '+' : '−'}${Math.abs(avgTempDev)}`}
    </Tile>
  );
}
