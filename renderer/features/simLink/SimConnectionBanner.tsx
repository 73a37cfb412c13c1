/*
 * Shows the link's state as a notice: `linkTone` picks the icon and tone from `LINK_LOOK`, and the
 * state's own message is the body.
 */
import { headlineFor, linkTone } from '#renderer/data/sim/linkStatus.ts';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import type { SimState } from '#shared/sim/simState.ts';
import { LINK_LOOK } from './linkLook.tsx';

export function SimConnectionBanner({ state, className }: { state: SimState; className?: string }) {
  return (
    <Notice role="status" {...LINK_LOOK[linkTone(state)]} title={headlineFor(state)} className={className}>
      {state.message}
    </Notice>
  );
}
