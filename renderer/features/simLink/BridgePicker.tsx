/*
 * Lists the Bridges that can be connected to and reports the chosen host and port through
 * `onPick`. The selection is not stored here: it is derived on each render by comparing the
 * entries with the active host and port. With no entry at all, troubleshooting hints take the
 * list's place.
 */
import { Monitor } from 'lucide-react';
import { Chip } from '#renderer/ui/Chip.tsx';
import { ChoiceCard } from '#renderer/ui/form/ChoiceCard.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import type { DiscoveredBridge } from '#shared/sim/bridge.ts';

interface BridgePickerProps {
  bridges: readonly DiscoveredBridge[];
  activeHost: string | null;
  activePort: number | null;
  onPick: (host: string, port: number) => void;
}

function NoBridges() {
  return (
    <div className="rounded-xl border border-dashed border-tear p-4">
      <p className="font-semibold text-strong">No bridges discovered yet</p>
      <ul className="mt-2 list-disc space-y-1 pl-4 text-note text-subtle">
        <li>Make sure the bridge is running on the computer you fly on.</li>
        <li>Both PCs must be on the same Wi-Fi / LAN.</li>
        <li>
          If discovery fails (router blocks mDNS, locked-down network), enter the bridge's address by hand. The bridge
          window on your sim PC shows it.
        </li>
      </ul>
    </div>
  );
}

/** The Bridges found on the network, led by the configured address when that is not one of them. */
export function BridgePicker({ bridges, activeHost, activePort, onPick }: BridgePickerProps) {
  // Host and port must both match, so a Bridge on the same host but another port is not the active
  // one.
  const isActive = ({ host, port }: DiscoveredBridge) => host === activeHost && port === activePort;
  // Needs both a host and a port. Once discovery finds the same pair, this entry goes away and the
  // discovered one, with its real name, is marked active.
  const manual =
    activeHost && activePort && !bridges.some(isActive)
      ? { id: `manual:${activeHost}:${activePort}`, name: 'Manual address', host: activeHost, port: activePort }
      : null;
  // The manual entry goes in as the same object, which is what lets `entry === manual` pick it out
  // below. It matches the active pair by construction, so it carries both chips.
  const entries = manual ? [manual, ...bridges] : bridges;
  if (entries.length === 0) return <NoBridges />;

  return (
    <div className="grid gap-2">
      {entries.map((entry) => (
        <ChoiceCard
          key={entry.id}
          selected={isActive(entry)}
          onClick={() => onPick(entry.host, entry.port)}
          className="flex min-w-0 items-center gap-3 p-3"
        >
          <IconTile icon={<Monitor />} size="sm" tone={isActive(entry) ? 'accent' : 'neutral'} />
          <span className="min-w-0 flex-1">
            <span className="block truncate font-semibold text-strong">{entry.name}</span>
            <span className="figure block truncate text-xs text-subtle">{entry.host}</span>
          </span>
          {entry === manual && <Chip>Manual</Chip>}
          {isActive(entry) && (
            <Chip tone="accent" className="bg-surface">
              Active
            </Chip>
          )}
        </ChoiceCard>
      ))}
    </div>
  );
}
