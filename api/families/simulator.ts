/*
 * Declares the link to the flight simulator: which aircraft the player has in it, and the state,
 * configuration and live data of the connection. Scans report their progress by push while the
 * request itself is still waiting for the outcome.
 */
import { push, request } from '#api/declare.ts';
import type { AircraftScanOutcome, ScanProgress } from '#shared/sim/aircraftScan.ts';
import type { DiscoveredBridge } from '#shared/sim/bridge.ts';
import type { SimProviderConfig } from '#shared/sim/providerConfig.ts';
import type { SimEvent } from '#shared/sim/simEvent.ts';
import type { SimState } from '#shared/sim/simState.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

/**
 * set, add and remove answer with a list of codes, as get does, so the page can take the answer as
 * its new hangar. The scan members use the msfs prefix.
 */
export const hangar = {
  get: request('hangar:get').as<() => string[]>(),
  set: request('hangar:set').as<(codes: string[]) => string[]>(),
  add: request('hangar:add').as<(code: string) => string[]>(),
  remove: request('hangar:remove').as<(code: string) => string[]>(),
  scan: request('msfs:scan').as<() => AircraftScanOutcome>(),
  scanFolder: request('msfs:scan-folder').as<() => AircraftScanOutcome>(),
  onScanProgress: push('msfs:scan-progress').of<[progress: ScanProgress]>(),
};

/**
 * Requests that change the connection answer with a SimState, the type that onState pushes too.
 * The same holds for bridges: listBridges, rescanBridges and onBridgesChanged share one list type.
 */
export const sim = {
  getState: request('sim:get-state').as<() => SimState>(),
  applyConfig: request('sim:apply-config').as<(config: SimProviderConfig) => SimState>(),
  stop: request('sim:stop').as<() => SimState>(),
  listBridges: request('sim:list-bridges').as<() => DiscoveredBridge[]>(),
  rescanBridges: request('sim:rescan-bridges').as<() => DiscoveredBridge[]>(),
  onState: push('sim:state').of<[state: SimState]>(),
  onSnapshot: push('sim:snapshot').of<[snapshot: SimSnapshot]>(),
  onEvent: push('sim:event').of<[event: SimEvent]>(),
  onBridgesChanged: push('sim:bridges').of<[bridges: DiscoveredBridge[]]>(),
};
