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
  /** The last frame seen, which outlives the link that it came over. */
  snapshot: SimSnapshot | null;
  /** The same, but null until the newest link has brought one. Check that this link is still up. */
  live: SimSnapshot | null;
  /** When `live` arrived, by this computer's clock. */
  receivedAt: number | null;
}

const NO_TELEMETRY: SimTelemetry = { snapshot: null, live: null, receivedAt: null };

const SNAPSHOT_INTERVAL_MS = 200;

// Two contexts, so that a telemetry frame redraws only what shows telemetry.
const SimConnectionContext = createContext<SimConnection | null>(null);
const SimSnapshotContext = createContext<SimTelemetry | null>(null);

/** Mirrors the simulator link, which the main process owns. */
export function SimProvider({ children }: { children: ReactNode }) {
  const [state, setState] = useState(INITIAL_SIM_STATE);
  const [bridges, setBridges] = useState<DiscoveredBridge[]>([]);
  const [telemetry, setTelemetry] = useState(NO_TELEMETRY);
  const [frames] = useState(() =>
    coalesce<SimSnapshot>(SNAPSHOT_INTERVAL_MS, (frame) =>
      setTelemetry({ snapshot: frame, live: frame, receivedAt: Date.now() }),
    ),
  );

  usePush(simApi.onState, setState);
  usePush(simApi.onBridgesChanged, setBridges);
  usePush(simApi.onSnapshot, frames.push);
  usePush(simApi.onEvent, ({ type }) => {
    if (type !== 'connected') return;
    frames.cancel();
    setTelemetry(({ snapshot }) => ({ ...NO_TELEMETRY, snapshot }));
  });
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
        setTelemetry(NO_TELEMETRY);
      },
    }),
    [frames],
  );
  const connection = useMemo(() => ({ state, bridges, ...commands }), [state, bridges, commands]);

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
