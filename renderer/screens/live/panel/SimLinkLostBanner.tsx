/*
 * Warns while the sim is not connected, and vanishes once it is. The title depends on the
 * connection status, the advice on how the sim is linked, and a message in the state is added
 * below when there is one.
 */
import { PlugZap } from 'lucide-react';
import { useSimConnection } from '#renderer/data/sim/SimProvider.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { linkLostAdvice } from './linkLostAdvice.ts';

/** For a leg in flight. */
export function SimLinkLostBanner() {
  const { state } = useSimConnection();
  if (state.status === 'connected') return null;
  // Connecting counts as a retry under way; the other states short of connected share the title of
  // a lost link.
  const title = state.status === 'connecting' ? 'Reconnecting to the sim' : 'Sim link lost';
  return (
    <Notice role="status" tone="warning" icon={<PlugZap />} title={<span className="eyebrow">{title}</span>}>
      <p>
        Your flight is still open and everything flown so far is saved. The link comes back on its own; nothing is
        recorded while it is down. {linkLostAdvice(state)}
      </p>
      {state.message && (
        <Eyebrow as="p" tone="neutral" className="mt-2 font-medium tracking-wider">
          {state.message}
        </Eyebrow>
      )}
    </Notice>
  );
}
