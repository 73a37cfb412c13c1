/*
 * Shows speed, altitude, vertical speed, heading, load and phase in a bar over the map, for as
 * long as there is a live snapshot. Values are rounded and turned into text in the bar itself, and
 * the memoized cells just display them. A paused sim dims the readings and replaces the phase with
 * a pause sign.
 */
import { Activity, ArrowDown, ArrowUp, Compass, Gauge, type LucideIcon, Pause, Plane, Wind } from 'lucide-react';
import { memo } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import { TONE_TEXT, type Tone } from '#renderer/ui/tone.ts';
import { round } from '#shared/math/rounding.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { threeDigits } from '#shared/text/threeDigits.ts';
import { useLiveSnapshot } from '../useLiveSnapshot.ts';
import { formatSignedThousands, formatThousands, gTone, PHASE_LABELS, vsTone } from './readings.ts';

const CELL = 'min-w-0 px-2 py-1 @2xl:min-w-16 @2xl:px-2.5 @2xl:py-2 @4xl:min-w-20 @4xl:px-3.5';
/**
 * Shared by the metric, phase and pause cells. The fixed height keeps their readings on one line,
 * whether they hold text, a dot or an icon.
 */
const READING =
  'figure flex h-5 items-center text-xs font-semibold whitespace-nowrap @2xl:mt-0.5 @2xl:text-note @4xl:text-lead';
/**
 * Takes two columns in the narrow layout, so six metrics and this cell fill exactly two rows of
 * four. Phase and pause share it, which keeps the layout steady when the sim is paused.
 */
const STATE_CELL = cx(CELL, 'col-span-2 @2xl:min-w-28 @4xl:min-w-30');

/** The instruments over the map: one row where there is room, else two. */
export function LiveTelemetryBar() {
  const snapshot = useLiveSnapshot();
  // Without a live snapshot the bar goes away altogether instead of leaving old readings on
  // screen.
  if (!snapshot) return null;
  const { verticalSpeedFpm: vs, gForce, paused } = snapshot;
  // The indicated altitude is preferred, as it is what the pilot reads in the cockpit. The
  // fallback applies to a missing value alone, so an indicated 0 ft is kept.
  const altitudeFt = snapshot.indicatedAltitudeFt ?? snapshot.altitudeFt;
  // When paused, all cells but the last are dimmed, so the state cell must stay last for the pause
  // sign to keep its full strength. A vertical speed of exactly 0 gets the upward arrow.
  return (
    <section
      aria-label="Telemetry"
      data-map-cover
      className={cx(
        'absolute top-2.5 right-2.5 left-13 z-1000 rounded-xl border bg-canvas/85 backdrop-blur-md @2xl:top-4 @2xl:right-auto @2xl:left-1/2 @2xl:-translate-x-1/2',
        paused ? 'border-warning/60' : 'border-border-strong',
      )}
    >
      <dl className={cx('grid grid-cols-[repeat(4,auto)] @2xl:flex @2xl:divide-x', paused && '*:not-last:opacity-60')}>
        <MetricCell icon={Gauge} label="IAS" unit="kt" value={String(round(snapshot.indicatedAirspeedKts))} />
        <MetricCell icon={Wind} label="GS" unit="kt" value={String(round(snapshot.groundSpeedKts))} />
        <MetricCell icon={Plane} label="ALT" unit="ft" value={formatThousands(altitudeFt)} wide />
        <MetricCell
          icon={vs >= 0 ? ArrowUp : ArrowDown}
          label="VS"
          unit="fpm"
          value={formatSignedThousands(vs)}
          tone={vsTone(vs)}
          wide
        />
        <MetricCell icon={Compass} label="HDG" unit="°" value={threeDigits(round(snapshot.headingTrue))} />
        <MetricCell icon={Activity} label="G" unit="" value={gForce.toFixed(2)} tone={gTone(gForce)} />
        {paused ? <PausedCell /> : <PhaseCell phase={snapshot.phase} onGround={snapshot.onGround} />}
      </dl>
    </section>
  );
}

interface MetricCellProps {
  icon: LucideIcon;
  label: string;
  unit: string;
  /**
   * Already formatted, so that small changes in the raw reading, such as 143.6 to 143.8 kt, give
   * the same text and no new render.
   */
  value: string;
  /**
   * Missing or null gives the plain strong colour.
   */
  tone?: Tone | null;
  /** Keeps room for six characters, so that the bar does not change width as the figure grows. */
  wide?: boolean;
}

/**
 * Memo works here because the props are strings, booleans and icon components imported once, which
 * compare equal between snapshots. An element or an inline function as a prop would defeat it.
 */
const MetricCell = memo(function MetricCell({ icon: Icon, label, unit, value, tone, wide }: MetricCellProps) {
  return (
    <div className={cx(CELL, 'shrink-0', wide && 'min-w-21 @2xl:min-w-23 @4xl:min-w-27')}>
      <Eyebrow as="dt" icon={<Icon />} className="text-3xs">
        {label}
      </Eyebrow>
      <dd className={cx(READING, 'gap-1', tone ? TONE_TEXT[tone] : 'text-strong')}>
        {value}
        <span className="text-2xs font-normal text-faint">{unit}</span>
      </dd>
    </div>
  );
});

/**
 * On the ground the dot is steady in the warning tone; in the air it pulses in the success tone.
 * It follows the ground contact and not the phase, so the two can differ for a moment around
 * takeoff and landing.
 */
function PhaseCell({ phase, onGround }: Pick<SimSnapshot, 'phase' | 'onGround'>) {
  return (
    <div className={STATE_CELL}>
      <Eyebrow as="dt" className="text-3xs">
        Phase
      </Eyebrow>
      <dd className={cx(READING, 'gap-2 text-accent-bright @2xl:text-note')}>
        <StatusDot tone={onGround ? 'warning' : 'success'} pulse={!onGround} />
        {PHASE_LABELS[phase]}
      </dd>
    </div>
  );
}

/**
 * Takes the place of PhaseCell as the last child of the list, where the dimming of a paused bar
 * leaves it out.
 */
function PausedCell() {
  return (
    <div className={STATE_CELL}>
      <Eyebrow as="dt" tone="warning" className="text-3xs">
        Sim
      </Eyebrow>
      <dd className={cx(READING, 'gap-1.5 text-warning uppercase @2xl:text-note')}>
        <Pause className="size-3.5" />
        Paused
      </dd>
    </div>
  );
}
