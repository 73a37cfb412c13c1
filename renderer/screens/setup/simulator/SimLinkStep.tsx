/*
 * Walks a Mac user through linking to the bridge on a Windows PC: install it, start it, then find
 * it. The link's state comes from one useBridgeSetup call in SimLinkStep and is handed down, so
 * the search button, the list of bridges, the address box and the banners below share the same
 * host, busy flag and error. A search or a connection attempt also switches on the scrolling that
 * keeps new results in view. The step stores no wizard answers; what it settles goes into the
 * settings.
 */
import { Download, Radar } from 'lucide-react';
import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { openExternal } from '#renderer/data/clients.ts';
import { BridgePicker } from '#renderer/features/simLink/BridgePicker.tsx';
import { SimConnectionBanner } from '#renderer/features/simLink/SimConnectionBanner.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Field } from '#renderer/ui/form/Field.tsx';
import { Input } from '#renderer/ui/form/Input.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { LinkButton } from '#renderer/ui/LinkButton.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';
import { type BridgeSetup, useBridgeSetup } from './useBridgeSetup.ts';

/**
 * The variant in the class list keeps a button that is a direct child at its natural width, as the
 * column would otherwise stretch it. A button wrapped in another element is not reached by it.
 */
function Stop({ index, title, children }: { index: number; title: string; children: ReactNode }) {
  return (
    <li className="flex gap-4 p-5">
      <IconTile icon={index} size="sm" className="figure font-bold" />
      <div className="flex min-w-0 flex-1 flex-col gap-3 text-note text-muted [&>button]:self-start">
        <h2 className="mt-1 -mb-2 text-lead font-semibold">{title}</h2>
        {children}
      </div>
    </li>
  );
}

/**
 * Only the host can be typed. The port is the one the settings hold, or the default, so an address
 * typed after picking a bridge from the list goes out with that bridge's port.
 */
function ManualAddress({ link: { host, port, busy, editHost, connect } }: { link: BridgeSetup }) {
  return (
    <div className="flex max-w-md items-end gap-2">
      <Field label="Bridge address" className="flex-1">
        <Input mono placeholder="192.168.1.42" value={host} onChange={(event) => editHost(event.target.value)} />
      </Field>
      <Button variant="soft" busy={busy} disabled={host.trim() === ''} onClick={() => connect(host, port)}>
        {busy ? 'Connecting…' : 'Connect'}
      </Button>
    </div>
  );
}

/**
 * Offers three ways to an address: search, pick from what was found, or type it. Bridges arrive
 * through the shared connection state, so the list can fill without a search having been started
 * here.
 */
function FindBridge({ link }: { link: BridgeSetup }) {
  const { bridges, scanning, foundNothing } = link;
  // Goes one way: once the box is asked for, it stays for as long as this component is mounted. A
  // fruitless search shows the box as well, without setting this.
  const [manual, setManual] = useState(false);
  // Depends on the bridges listed and not on whether a search has run, so after a search with no
  // result the button still reads 'Search my network'.
  const idleLabel = bridges.length > 0 ? 'Search again' : 'Search my network';
  return (
    <>
      <Button
        icon={<Radar className={cx(scanning && 'animate-spin')} />}
        disabled={scanning}
        onClick={() => link.search()}
      >
        {scanning ? 'Searching your network…' : idleLabel}
      </Button>
      {bridges.length > 0 && (
        <BridgePicker bridges={bridges} activeHost={link.host} activePort={link.port} onPick={link.connect} />
      )}
      {foundNothing && (
        <Notice role="status" tone="warning" title="Nothing turned up.">
          Some routers block the announcement the bridge sends, which is common on guest networks. Open the bridge on
          your Windows PC, choose Open dashboard, and copy the address it shows into the box below.
        </Notice>
      )}
      {manual || foundNothing ? (
        <ManualAddress link={link} />
      ) : (
        <LinkButton className="underline" onClick={() => setManual(true)}>
          I would rather type the address
        </LinkButton>
      )}
    </>
  );
}

/** Answers are added at the foot of the step, which a low window hides: from the first question on, they are scrolled to. */
function useAnswersInView(asking: boolean): RefObject<HTMLDivElement | null> {
  // Has to sit on the element that wraps the whole step, since the height of that element is what
  // tells that something was added.
  const stepRef = useRef<HTMLDivElement>(null);
  // Remembers that a question was asked once. It is a ref because nothing drawn depends on it, and
  // a change should not cause another render.
  const asked = useRef(false);
  // Runs again each time asking flips. Before the first question it returns without an observer,
  // so opening the step does not scroll it.
  useEffect(() => {
    // Latches: it turns true with the first question and stays so when asking falls back to false.
    // That matters because the answer often arrives just after the busy phase has ended.
    asked.current ||= asking;
    const step = stepRef.current;
    if (!step || !asked.current) return;
    // Only growth counts, or every retry of the link would pull the reader back down.
    let tallest = 0;
    // With heights of 600, 750, 700 and 740 in turn, it scrolls at 600 and 750 only: 700 and 740
    // stay below the tallest seen. The end of the step is what gets aligned, as answers appear
    // there.
    const sizes = new ResizeObserver(() => {
      if (step.offsetHeight > tallest) step.scrollIntoView({ block: 'end' });
      tallest = Math.max(tallest, step.offsetHeight);
    });
    // An observer reports once as soon as it starts watching. With tallest at 0 this first report
    // scrolls to the foot, so a click on search or connect already moves the view.
    sizes.observe(step);
    // Without this, each flip of asking would leave another observer behind, each with its own
    // idea of the tallest height.
    return () => sizes.disconnect();
  }, [asking]);
  return stepRef;
}

/**
 * stepOrder includes this step only on a Mac with MSFS chosen, which is why the texts speak of
 * this Mac without a check. The step can be skipped, and nothing here has to succeed before going
 * on.
 */
export function SimLinkStep() {
  const link = useBridgeSetup();
  // Connecting counts as a question too, because its banner or error is drawn below the card, at
  // the very foot.
  const stepRef = useAnswersInView(link.busy || link.scanning);
  // Decides the wording and the download button together: with no address in the build settings,
  // the text sends the user to their supplier and no button is drawn.
  const { bridgeUrl } = BUILD_SETTINGS;
  return (
    <div ref={stepRef} className="flex flex-col gap-4">
      <p className="text-body">
        MSFS only reports telemetry on Windows, so this Mac reads your flight from the Velantra Bridge running on the PC
        you fly on.
      </p>
      <Card padding="none">
        <ol className="divide-y divide-dashed divide-tear">
          <Stop index={1} title="Install the bridge on your Windows PC">
            <p>
              {bridgeUrl
                ? 'Open this on the machine with MSFS and run the installer.'
                : 'Ask whoever supplied your copy of Velantra for the installer, and run it on the machine with MSFS.'}
            </p>
            {bridgeUrl && (
              <Button icon={<Download />} onClick={() => openExternal(bridgeUrl)}>
                Download the bridge
              </Button>
            )}
          </Stop>
          <Stop index={2} title="Start it and allow the firewall prompt">
            <p>
              Windows asks once whether the bridge may use your network. It has to be allowed on private networks,
              otherwise this Mac cannot reach it. The bridge then sits in the system tray.
            </p>
          </Stop>
          <Stop index={3} title="Find it from here">
            <p>Both machines need to be on the same network. Then look for it.</p>
            <FindBridge link={link} />
          </Stop>
        </ol>
      </Card>
      {link.linkState.status !== 'disconnected' && <SimConnectionBanner state={link.linkState} />}
      {link.error && <ActionErrorBanner message={link.error} />}
    </div>
  );
}
