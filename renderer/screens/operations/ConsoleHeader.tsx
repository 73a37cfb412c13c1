/*
 * Draws the heading of the operations console with a UTC clock and a lamp for the overall state.
 * The state comes from the caller, while the clock keeps its own time.
 */
import { formatTimeZulu } from '#renderer/format/dates.ts';
import { useNow } from '#renderer/format/useNow.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { STATE_LOOK } from '#renderer/ui/status/consoleLook.ts';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import { TONE_TINT } from '#renderer/ui/tone.ts';
import type { OccState } from '#shared/occ/occSnapshot.ts';

/**
 * A null state means there is no snapshot yet. The lamp is then left out, and the clock still
 * runs.
 */
export function ConsoleHeader({ state }: { state: OccState | null }) {
  return (
    <HeaderPlate
      eyebrow="Operations / Flight watch"
      title="Operations Center"
      description="Dispatch calls here when your flight needs a look."
      rightSlot={
        <div className="flex flex-col items-end gap-x-7 gap-y-2 @4xl:flex-row low:flex-row low:items-center low:gap-x-4">
          <DeskClock />
          {state && <MasterLamp state={state} />}
        </div>
      }
    />
  );
}

/**
 * The clock is a component of its own so that its ticks re-render this figure and not the whole
 * header.
 */
function DeskClock() {
  return (
    <Figure label="UTC" size="lg" align="right">
      {formatTimeZulu(useNow(5_000))}
    </Figure>
  );
}

/**
 * The status role makes this a live region, so a screen reader can announce a change of state
 * without a move of focus. Only 'critical' makes the dot pulse.
 */
function MasterLamp({ state }: { state: OccState }) {
  const { label, tone } = STATE_LOOK[state];
  return (
    <div
      role="status"
      aria-label="Console state"
      className={cx(
        'eyebrow flex h-9 items-center gap-2.5 rounded-lg border px-3.5 text-xs @4xl:h-13 @4xl:px-5 @4xl:text-sm',
        TONE_TINT[tone],
      )}
    >
      <StatusDot tone={tone} pulse={state === 'critical'} className="size-2.5 shadow-[0_0_10px_currentColor]" />
      {label}
    </div>
  );
}
