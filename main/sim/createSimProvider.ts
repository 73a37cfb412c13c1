/*
 * Builds the provider that fits the configured kind, and throws for an unknown kind.
 */
import type { SimProviderConfig } from '#shared/sim/providerConfig.ts';
import type { BaseSimDataProvider } from './BaseSimDataProvider.ts';
import { BridgeProvider } from './bridge/BridgeProvider.ts';
import { LocalSimConnectProvider } from './simconnect/LocalSimConnectProvider.ts';
import { XPlaneProvider } from './xplane/XPlaneProvider.ts';

export function createSimProvider({ kind, host, port }: SimProviderConfig): BaseSimDataProvider {
  // A host without a port, or port 0, counts as no address: SimConnect then gets `null`, while the
  // bridge refuses. X-Plane takes the port alone.
  const address = host && port ? { host, port } : null;
  switch (kind) {
    case 'simconnect':
      return new LocalSimConnectProvider(address);
    case 'xplane':
      return new XPlaneProvider({ port });
    case 'bridge':
      if (!address) throw new Error('Bridge provider needs both host and port.');
      return new BridgeProvider(address.host, address.port);
    default:
      throw new Error(`Unknown sim provider kind: ${kind}`);
  }
}
