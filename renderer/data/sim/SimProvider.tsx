import { createContext, type ReactNode, useEffect, useMemo, useState } from 'react';
import type { DiscoveredBridge } from '#shared/sim/bridge.ts';
import type { SimProviderConfig } from '#shared/sim/providerConfig.ts';
import { INITIAL_SIM_STATE, type SimState } from '#shared/sim/simState.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { simApi } from '../clients.ts';
import { inBackground } from '../inBackground.ts';
import { onReconnected } from '../onReconnected.ts';
import { usePush } from '../usePush.ts';
import { useRequiredContext } from '../useRequiredContext.ts';
import { coalesce } from './coalesce.ts';

interface SimConnection {
  state: SimState;
  bridges: DiscoveredBridge[];
  applyConfig: (config: SimProviderConfig) => Promise<void>;
  stop: () => Promise<void>;
}

interface SimTelemetry {
  /** The last frame outlives a dropped link, so check the connection before trusting it. */
  snapshot: SimSnapshot | null;
}

const SNAPSHOT_INTERVAL_MS = 200;

// Two contexts, so that a telemetry frame redraws only what shows telemetry.
const SimConnectionContext = createContext<SimConnection | null>(null);
const SimSnapshotContext = createContext<SimTelemetry | null>(null);

/** Mirrors the simulator link, which the main process owns. */
export function SimProvider({ children }: { children: ReactNode }) {
  const [state, setState] = useState(INITIAL_SIM_STATE);
  const [bridges, setBridges] = useState<DiscoveredBridge[]>([]);
  const [snapshot, setSnapshot] = useState<SimSnapshot | null>(null);
  const [frames] = useState(() => coalesce<SimSnapshot>(SNAPSHOT_INTERVAL_MS, setSnapshot));

  usePush(simApi.onState, setState);
  usePush(simApi.onBridgesChanged, setBridges);
  usePush(simApi.onSnapshot, frames.push);
  useEffect(() => {
    function load() {
      inBackground(simApi.getState().then(setState));
      inBackground(simApi.listBridges().then(setBridges));
    }
    load();
    return onReconnected(load);
  }, []);
  useEffect(() => frames.cancel, [frames]);

  const commands = useMemo(
    () => ({
      applyConfig: async (config: SimProviderConfig) => setState(await simApi.applyConfig(config)),
      stop: async () => {
        setState(await simApi.stop());
        frames.cancel();
        setSnapshot(null);
      },
    }),
    [frames],
  );
  const connection = useMemo(() => ({ state, bridges, ...commands }), [state, bridges, commands]);
  const telemetry = useMemo(() => ({ snapshot }), [snapshot]);

  return (
    <SimConnectionContext value={connection}>
      <SimSnapshotContext value={telemetry}>{children}</SimSnapshotContext>
    </SimConnectionContext>
  );
}

export function useSimConnection(): SimConnection {
  return useRequiredContext(SimConnectionContext, 'useSimConnection must be used inside a <SimProvider>');
}

/** Redraws its caller five times a second in flight: call it in the smallest component that shows the figures. */
export function useSimSnapshot(): SimTelemetry {
  return useRequiredContext(SimSnapshotContext, 'useSimSnapshot must be used inside a <SimProvider>');
}
