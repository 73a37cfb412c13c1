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

function StatePill({ state, ageMs, children }: { state: SimState; ageMs?: number | null; children: ReactNode }) {
  const { tone, icon } = LINK_LOOK[linkTone(state)];
  return (
    <span title={titleFor(state, ageMs)} className={cx(PILL, TONE_TINT[tone])}>
      {icon}
      {children}
    </span>
  );
}

/** A component of its own, so that a telemetry frame redraws this pill and nothing else of the frame. */
function ConnectedPill({ state }: { state: SimState }) {
  const { live, receivedAt } = useSimSnapshot();
  const now = useNow(SECOND_MS);
  return (
    <StatePill state={state} ageMs={receivedAt && now - receivedAt}>
      {live?.paused ? (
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

function ReconnectPill({ state, reconnect, busy, error }: { state: SimState } & ReturnType<typeof useSimReconnect>) {
  return (
    <button
      type="button"
      aria-label="Reconnect to the simulator"
      title={error ?? titleFor(state)}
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
  const reconnection = useSimReconnect();
  const status = linkTone(state);
  if (status === 'error' || status === 'disconnected') return <ReconnectPill state={state} {...reconnection} />;

  if (status === 'connected') return <ConnectedPill state={state} />;
  return <StatePill state={state}>{labelFor(state, null)}</StatePill>;
}
