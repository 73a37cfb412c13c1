/*
 * Shows the state of the simulator link with a coloured dot, a headline, a line of detail and a
 * button to reconnect. The link tone, worked out from the whole state, chooses the colour and the
 * headline, while the plain status chooses the detail and the pulse. The two differ because the
 * tones include `warning`, which is no status of its own.
 */
import { RefreshCw } from 'lucide-react';
import { type LinkTone, linkTone } from '#renderer/data/sim/linkStatus.ts';
import type { SimState } from '#shared/sim/simState.ts';
import { simulatorName } from '#shared/sim/simulator.ts';
import { Button } from '../Button.tsx';
import { cx } from '../cx.ts';
import { TONE_TINT, type Tone } from '../tone.ts';
import { StatusDot } from './StatusDot.tsx';

const TONES: Record<LinkTone, Tone> = {
  warning: 'warning',
  connected: 'success',
  connecting: 'accent',
  error: 'danger',
  disconnected: 'neutral',
};

/**
 * Used when the state carries no message of its own.
 */
const DETAILS: Record<SimState['status'], string> = {
  connected: 'Live telemetry is coming through. Your flights will be tracked and scored.',
  connecting: 'Reaching the simulator.',
  error: 'Nothing is reading your flight. Check the setup below and reconnect.',
  disconnected: 'Start the simulator, then reconnect.',
};

/**
 * Builds all five sentences and picks one by link tone, so a new tone fails to compile until it
 * has a sentence. Without a known simulator the text says "the simulator".
 */
function headline(state: SimState): string {
  const simulator = state.simulator ? simulatorName(state.simulator) : 'the simulator';
  const headlines: Record<LinkTone, string> = {
    warning: `Connected via ${state.via}, waiting for ${simulator}`,
    connected: `Connected to ${simulator} via ${state.via}`,
    connecting: `Connecting via ${state.via}…`,
    error: `Connection failed (${state.via})`,
    disconnected: 'Not connected',
  };
  return headlines[linkTone(state)];
}

interface SimStatusCardProps {
  state: SimState;
  /** A connection attempt started from this card is running. */
  busy: boolean;
  onReconnect: () => void;
}

/**
 * The pulse follows the reported status, whereas the spinning icon and the disabled button follow
 * `busy`, so a connection attempt begun elsewhere pulses the dot without locking the button.
 */
export function SimStatusCard({ state, busy, onReconnect }: SimStatusCardProps) {
  const tone = TONES[linkTone(state)];
  return (
    <div className={cx('flex w-full items-center gap-4 rounded-xl border px-5 py-4', TONE_TINT[tone])}>
      <StatusDot tone={tone} pulse={state.status === 'connecting'} className="size-2.5" />
      <div role="status" className="min-w-0 flex-1">
        <div className="text-lead font-semibold text-strong">{headline(state)}</div>
        <div className="mt-0.5 text-xs wrap-break-word text-muted">{state.message ?? DETAILS[state.status]}</div>
      </div>
      <Button icon={<RefreshCw className={cx(busy && 'animate-spin')} />} disabled={busy} onClick={() => onReconnect()}>
        {busy ? 'Connecting…' : 'Reconnect'}
      </Button>
    </div>
  );
}
