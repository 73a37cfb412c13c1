import type { EventEmitter } from 'node:events';

type Mdns = EventEmitter & { update?: () => void };

/**
 * By a timer of its own, the mDNS library looks for network interfaces that have come up. It throws there when the system
 * cannot list them, as when too many files are open.
 */
export function surviveInterfaceChecks(mdns: Mdns, onError: (error: unknown) => void): void {
  const { update } = mdns;
  mdns.update = () => {
    try {
      update?.();
    } catch (error) {
      onError(error);
    }
  };
}
