import { useSimConnection, useSimSnapshot } from '#renderer/data/sim/SimProvider.tsx';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

export function useSimConnected(): boolean {
  return useSimConnection().state.status === 'connected';
}

/** The latest frame, but never one from a link that has gone down. Redraws its caller five times a second. */
export function useLiveSnapshot(): SimSnapshot | null {
  const { live } = useSimSnapshot();
  return useSimConnected() ? live : null;
}
