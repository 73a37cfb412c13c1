/*
 * Lets the user pick a simulator and the way to reach it, then shows the controls which that
 * choice needs. Everything reads from and writes through the one link object handed down by the
 * panel, so a choice made in one control changes what the others show. The list of found bridges
 * comes from the sim connection instead and appears while the link is a Bridge.
 */
import { Download } from 'lucide-react';
import { isMac, openExternal } from '#renderer/data/clients.ts';
import { useSimConnection } from '#renderer/data/sim/SimProvider.tsx';
import { BridgePicker } from '#renderer/features/simLink/BridgePicker.tsx';
import { RescanBridgesButton } from '#renderer/features/simLink/RescanBridgesButton.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { Field } from '#renderer/ui/form/Field.tsx';
import { Segmented } from '#renderer/ui/form/Segmented.tsx';
import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';
import { ActionRow, SettingGroup } from '../SettingRows.tsx';
import { AdvancedSetup } from './AdvancedSetup.tsx';
import type { LinkSettings } from './useLinkSettings.ts';

const SIMULATORS = [
  { value: 'msfs', label: 'MSFS' },
  { value: 'xplane', label: 'X-Plane 12' },
] as const;

/**
 * Keyed by simulator: each has one direct link, and its value is the provider kind that gets
 * stored. For X-Plane the two happen to share the word "xplane".
 */
const DIRECT_LINKS = {
  msfs: { value: 'simconnect', label: 'SimConnect' },
  xplane: { value: 'xplane', label: 'This computer' },
} as const;

/**
 * Keyed by link.kind, so a further kind of link needs an entry here as well.
 */
const LINK_HINTS = {
  simconnect: 'MSFS runs on this PC. There is nothing to install.',
  xplane: 'X-Plane runs on this computer. There is nothing to install.',
  bridge: 'The simulator runs on another computer, next to the Velantra Bridge.',
};

function HowToConnect({ link }: { link: LinkSettings }) {
  // On a Mac there is no direct link to MSFS to choose, so a download button takes the place of
  // the two options.
  if (link.simulator === 'msfs' && isMac()) {
    // Without a URL in the build settings the row keeps its hint and loses the button.
    const { bridgeUrl } = BUILD_SETTINGS;
    return (
      <ActionRow label="How to connect" hint="MSFS runs on Windows, so this Mac reads it through the Velantra Bridge.">
        {bridgeUrl && (
          <Button icon={<Download />} onClick={() => openExternal(bridgeUrl)}>
            Get the bridge
          </Button>
        )}
      </ActionRow>
    );
  }
  // The direct option follows the simulator: with X-Plane chosen the values on offer are "xplane"
  // and "bridge", with MSFS "simconnect" and "bridge".
  return (
    <Field row label="How to connect" hint={LINK_HINTS[link.kind]}>
      <Segmented
        value={link.kind}
        options={[DIRECT_LINKS[link.simulator], { value: 'bridge', label: 'Bridge' }]}
        onChange={link.chooseKind}
      />
    </Field>
  );
}

/**
 * The port is stored as text but handed to the picker as a number; chooseBridge turns a picked
 * port back into text before it is written.
 */
function AvailableBridges({ link }: { link: LinkSettings }) {
  const { bridges } = useSimConnection();
  return (
    <div className="pb-4">
      <ActionRow label="Available bridges" hint="Bridges on your network appear here by themselves.">
        <RescanBridgesButton />
      </ActionRow>
      <BridgePicker
        bridges={bridges}
        activeHost={link.bridgeHost}
        activePort={Number(link.bridgePort)}
        onPick={link.chooseBridge}
      />
    </div>
  );
}

export function ConnectionGroup({ link }: { link: LinkSettings }) {
  return (
    <SettingGroup title="Connection">
      <Field row label="Simulator" hint="Each simulator keeps a hangar of its own.">
        <Segmented value={link.simulator} options={SIMULATORS} onChange={link.chooseSimulator} />
      </Field>
      <HowToConnect link={link} />
      {link.kind === 'bridge' && <AvailableBridges link={link} />}
      <AdvancedSetup link={link} />
    </SettingGroup>
  );
}
