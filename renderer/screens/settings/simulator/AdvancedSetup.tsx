/*
 * Shows the network fields that fit the link in use, folded into a disclosure whose summary gives
 * the current value. The link's kind picks one of three forms. The SimConnect and X-Plane forms
 * edit settings directly by key, while the Bridge form shows host and port as one text and splits
 * it again on commit. The checks and the conversion come from addresses.ts.
 */
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { Disclosure } from '#renderer/ui/form/Disclosure.tsx';
import { SETTINGS_DEFAULTS } from '#shared/settings/settings.ts';
import { TextRow, TextSettingRow } from '../SettingRows.tsx';
import {
  formatBridgeAddress,
  objectionToBridgeAddress,
  objectionToHost,
  objectionToPort,
  parseBridgeAddress,
} from './addresses.ts';
import type { LinkSettings } from './useLinkSettings.ts';

/**
 * The setting's default port stands as the placeholder, since objectionToPort also accepts an
 * empty field.
 */
function PortRow(row: { setting: 'sim.xplane_port' | 'sim.simconnect_port'; label: string; hint: string }) {
  return <TextSettingRow placeholder={SETTINGS_DEFAULTS[row.setting]} objectionTo={objectionToPort} {...row} />;
}

function SimConnectSetup() {
  const host = useSettings().get('sim.simconnect_host');
  return (
    <Disclosure label="Advanced network setup" summary={host || 'This PC'} className="border-t-0">
      <TextSettingRow
        setting="sim.simconnect_host"
        label="SimConnect host"
        hint="Leave empty when MSFS runs on this PC."
        placeholder="This PC"
        objectionTo={objectionToHost}
      />
      <PortRow setting="sim.simconnect_port" label="SimConnect port" hint="Used only together with a host." />
    </Disclosure>
  );
}

function XPlaneSetup() {
  // An empty setting falls back to the default port, so the summary has a number to show.
  const port = useSettings().get('sim.xplane_port') || SETTINGS_DEFAULTS['sim.xplane_port'];
  return (
    <Disclosure label="Advanced setup" summary={`Port ${port}`} className="border-t-0">
      <PortRow setting="sim.xplane_port" label="Web API port" hint="Only if you start X-Plane with another port." />
    </Disclosure>
  );
}

function BridgeSetup({ link }: { link: LinkSettings }) {
  const address = formatBridgeAddress(link.bridgeHost, link.bridgePort);
  return (
    <Disclosure label="Advanced network setup" summary={address || 'No address'} className="border-t-0">
      <TextRow
        label="Bridge address"
        hint="As shown on the Bridge's dashboard."
        placeholder="192.168.1.42"
        value={address}
        error={null}
        objectionTo={objectionToBridgeAddress}
        onCommit={(text) => {
          // Text without a port yields the usual one, so committing a bare host also resets a
          // custom port that was stored before.
          const { host, port } = parseBridgeAddress(text);
          // The promise is dropped here because a failed write surfaces in link.error, which the
          // panel shows in its banner.
          void link.chooseBridge(host, port);
        }}
      />
    </Disclosure>
  );
}

/** The addresses and ports of the connection in use. */
export function AdvancedSetup({ link }: { link: LinkSettings }) {
  // The Bridge is tested first, by kind and not by simulator, since either simulator can be
  // reached through it.
  if (link.kind === 'bridge') return <BridgeSetup link={link} />;
  return link.kind === 'xplane' ? <XPlaneSetup /> : <SimConnectSetup />;
}
