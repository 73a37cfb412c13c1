/** A Bridge that greets with any other version is refused. */
export const BRIDGE_PROTOCOL_VERSION = 1;

/** A Velantra Bridge that announced itself on the local network. */
export interface DiscoveredBridge {
  id: string;
  name: string;
  host: string;
  port: number;
}
