/*
 * Shows the simulator link as a small pill. `linkTone` reduces the link state to one of the
 * `LINK_LOOK` keys, and that result decides between a plain label and a reconnect button. The live
 * snapshot adds the paused state, and the time since it was received goes into the tooltip.
 */
import { Pause, RefreshCw } from 'lucide-react';
import type { ReactNode } from 'react';
import { labelFor, linkTone, titleFor } from '#renderer/data/sim/linkStatus.ts';
import { useSimConnection, useSimSnapshot } from '#renderer/data/sim/SimProvider.tsx';
import { useSimReconnect } from '#renderer/data/sim/useSimReconnect.ts';
import { useNow } from '#renderer/format/useNow.ts';
import { cx } from '#renderer/ui/cx.ts';
import { TONE_TINT } from '#renderer/ui/tone.ts';
import { SECOND_MS } from '#shared/math/durations.ts';
import type { SimState } from '#shared/sim/simState.ts';
import { LINK_LOOK } from './linkLook.tsx';

const PILL =
  'figure inline-flex h-6 items-center gap-1.5 rounded-full border px-2.5 text-mini font-medium whitespace-nowrap [&_svg]:size-3';

function StatePill({ state, title, children }: { state: SimState; title: string; children: ReactNode }) {
  const { tone, icon } = LINK_LOOK[linkTone(state)];
  return (
    <span title={title} className={cx(PILL, TONE_TINT[tone])}>
      {icon}
      {children}
    </span>
  );
}

/**
 * Takes whatever `useSimReconnect` returns, so the indicator can spread the hook's result straight
 * in.
 */
interface ReconnectPillProps extends ReturnType<typeof useSimReconnect> {
  state: SimState;
  title: string;
}

/**
 * The button is disabled while an attempt runs, so a second click cannot start another. A failed
 * attempt's error replaces the usual tooltip.
 */
function ReconnectPill({ state, title, reconnect, busy, error }: ReconnectPillProps) {
  return (
    <button
      type="button"
      aria-label="Reconnect to the simulator"
      title={error ?? title}
      disabled={busy}
      onClick={() => reconnect()}
      className={cx(PILL, TONE_TINT[LINK_LOOK[state.status].tone], 'transition-colors enabled:hover:border-current')}
    >
      <RefreshCw className={cx(busy && 'animate-spin')} />
      {busy ? 'Connecting…' : 'Reconnect'}
    </button>
  );
}

/** The title bar's pill: the state of the link, or the way to bring it back. */
export function SimStatusIndicator() {
  const { state } = useSimConnection();
  const { live, receivedAt } = useSimSnapshot();
  const now = useNow(SECOND_MS);
  // Called before the branch below because hooks must run on every render, even when no reconnect
  // button is drawn.
  const reconnection = useSimReconnect();
  // The guard hands a missing `receivedAt` on as it is, rather than subtracting it from `now` and
  // getting a meaningless age.
  const title = titleFor(state, receivedAt && now - receivedAt);
  const status = linkTone(state);
  if (status === 'error' || status === 'disconnected') {
    return <ReconnectPill state={state} title={title} {...reconnection} />;
  }

  return (
    <StatePill state={state} title={title}>
      {status === 'connected' && live?.paused ? (
        <>
          <Pause />
          Paused
        </>
      ) : (
        labelFor(state, live)
      )}
    </StatePill>
  );
}
