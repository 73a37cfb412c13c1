/*
 * Renders the manual chapter about running the simulator and Velantra on separate computers, from
 * installing the relay to working out which half of the link has failed. The page takes no props
 * and keeps no state. Its two tables come from constant rows, and the download sentence is the one
 * part that varies, since WhereToGetIt words it according to the build settings. Everything else
 * is fixed prose, so a change in the Bridge's behaviour or button labels has to be carried over by
 * hand.
 */
import { ExternalLinkText } from '#renderer/ui/ExternalLinkText.tsx';
import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';
import { Lede, Note, Section } from '../kit/blocks.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets, Step, Steps } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';

/**
 * Each row is a message and its meaning, matching the two headings and the two column numbers
 * given to the table. The inferred type is string[][], so the compiler does not notice a row with
 * a cell too few or too many. The left cells quote the Bridge's own window, and readers look them
 * up word for word.
 */
const WINDOW_STATES = [
  ['Bridge is live', 'It is reading the simulator and ready for you. This is the healthy state.'],
  [
    'Looking for MSFS or X-Plane',
    'The Bridge can be reached, but no simulator is running. It keeps looking; on macOS and Linux, for X-Plane only.',
  ],
  [
    'Not accepting connections',
    'It could not open its network port, usually because another copy is already running. Use “Restart server”.',
  ],
  ['Waiting for Velantra', 'All is well on the Bridge’s side, and no app has connected yet.'],
  ['Velantra is connected', 'Both halves are up. The address panel goes away, having done its job.'],
];

/**
 * Each row holds symptom, broken half and remedy, in the order of the table's three headings.
 * “Neither” is a real answer: in those rows both halves work, and the cause is a wrong address or
 * a simulator without a loaded flight. Keep it instead of leaving the cell empty.
 */
const SYMPTOMS = [
  [
    'App says no simulator is running on the host',
    'Bridge to sim',
    'Leave the link alone. It resumes when the simulator has a flight loaded.',
  ],
  ['App finds no bridge', 'App to bridge', 'Your network is filtering discovery. Enter the address by hand.'],
  [
    'Bridge says an app is connected, app disagrees',
    'Neither',
    'That is another device, or a second copy of the Bridge. Check the address.',
  ],
  ['Connected, but no numbers anywhere', 'Neither', 'The simulator is in a menu or loading. Load a flight.'],
];

/**
 * Rendered inline in the first installation step, straight after “download the Bridge.”, so both
 * results have to read as complete sentences that can follow it. One is a plain string and the
 * other a fragment, and neither may bring a block element such as a paragraph.
 */
function WhereToGetIt() {
  const { bridgeUrl } = BUILD_SETTINGS;
  // Any falsy address ends here, so the link below never gets an empty target and the replace call
  // always has a string to work on.
  if (!bridgeUrl) return 'This copy of Velantra has no download address for it, so ask whoever supplied your copy.';
  // Only the visible text loses its leading http or https scheme; href keeps the full address,
  // which the link needs in order to open. The pattern is anchored to the start, so a scheme
  // further along in the address stays. It is also case-sensitive, so one written in capitals
  // would be shown. The full stop sits outside the link and does not become part of it.
  return (
    <>
      You will find it at <ExternalLinkText href={bridgeUrl}>{bridgeUrl.replace(/^https?:\/\//, '')}</ExternalLinkText>.
      On a Mac, <Crumb>Settings → Simulator → Get the bridge</Crumb> opens the same page, so that you can send the link
      across.
    </>
  );
}

/**
 * Both Steps lists number their items by hand through n, and each starts again at 1, so inserting
 * a step means renumbering those after it in the same list.
 */
export function BridgeChapter() {
  // The timings in this text are typed in, not imported, and must be kept in step with the
  // reconnect behaviour by hand. Taken as waits in turn, 1, 2, 5 and 10 seconds add up to 18
  // before the first wait of 30. The {' '} pieces are needed because JSX drops whitespace around a
  // line break; without them a word would run into the bold label or crumb that follows.
  return (
    <>
      <Section title="A relay beside the simulator">
        <Lede>
          Velantra Bridge is a separate program, not part of this app. It lives on the machine that runs the simulator
          (a Windows PC for MSFS; Windows, macOS or Linux for X-Plane 12), reads the simulator there and passes the data
          to Velantra over your home network. Most of the time it is a tray icon and nothing more.
        </Lede>
        <p>
          You need it when the simulator and Velantra are on different computers, and that includes flying MSFS with
          Velantra on a Mac. With both on one machine, skip this chapter with a clear conscience. On Windows, one Bridge
          serves whichever simulator you start.
        </p>
      </Section>

      <Section title="Installing it">
        <Steps>
          <Step n={1}>
            On the <b>Windows PC with the simulator</b>, download the Bridge. <WhereToGetIt />
          </Step>
          <Step n={2}>
            Run the installer. It asks for administrator rights once, to set up its firewall permissions now rather than
            interrupt you later.
          </Step>
          <Step n={3}>
            The Bridge starts and shows its window once, as a sign of life. Close it; the Bridge carries on in the tray.
          </Step>
          <Step n={4}>
            On the machine with Velantra, open <Crumb>Settings → Simulator</Crumb>, set <b>How to connect</b> to{' '}
            <b>Bridge</b> (a Mac flying MSFS is set that way already) and pick yours from <b>Available bridges</b>.
          </Step>
        </Steps>
        <Note>
          Windows may stop the installer with “Windows protected your PC”. If you trust where you got it, choose{' '}
          <b>More info</b> and then <b>Run anyway</b>.
        </Note>
      </Section>

      <Section title="Finding it from the app">
        <p>
          The Bridge announces itself on your network and turns up in the list within a few seconds.{' '}
          <b>Rescan network</b> listens again.
        </p>
        <p>
          Plenty of networks swallow that announcement: guest networks keep devices apart, and some routers just drop
          it. No matter. An address entered by hand is every bit as good a connection, for a little more typing.
        </p>
        <Steps>
          <Step n={1}>
            On the simulator PC, choose <b>Open dashboard</b> from the Bridge’s tray icon.
          </Step>
          <Step n={2}>
            Press <b>Copy</b> beside <b>Bridge address</b>. <b>Copy address</b> in the tray menu does the same.
          </Step>
          <Step n={3}>
            In Velantra, open <Crumb>Settings → Simulator → Advanced network setup</Crumb> and paste it into{' '}
            <b>Bridge address</b>. There is nothing else to fill in.
          </Step>
        </Steps>
        <Note>
          A simulator PC usually has several addresses, and those of virtual adapters (WSL, Hyper-V, VirtualBox, VMware,
          a VPN) look just as real and never work. The Bridge ranks them last and offers the likeliest real one first.
          Take its word over anything you find elsewhere in Windows.
        </Note>
      </Section>

      <Section title="Reading the Bridge’s window">
        <Table head={['It says', 'It means']} cols={[1, 1.6]} rows={WINDOW_STATES} />
        <p>
          The window also has three live tiles: altitude, ground speed and heading. If they move, the Bridge is reading
          the simulator, and whatever is still wrong lies on the network between it and the app.
        </p>
      </Section>

      <Section title="Which half has failed?">
        <p>
          The link has two halves, simulator to Bridge and Bridge to app, and they fail differently. Treat it like an
          engine failure in a twin: identify, verify, and only then touch something.
        </p>
        <Table head={['Symptom', 'Broken half', 'What to do']} cols={[1.2, 0.8, 1.4]} rows={SYMPTOMS} />
      </Section>

      <Section title="Losing the link in flight">
        <p>
          Keep flying. The flight stays open, everything recorded so far is kept and the link comes back by itself. All
          you lose is the stretch without data, which is missing from the track, the warning time and the discipline
          findings.
        </p>
        <p>
          Velantra tries again after 1, 2, 5 and 10 seconds and then every 30, so as not to pester a PC that is
          restarting. A connection that has died without a word is noticed within about 20 seconds, and a laptop that
          wakes from sleep reconnects at once.
        </p>
      </Section>

      <Section title="Keeping it running">
        <Bullets>
          <Bullet>
            Turn on <b>Start with Windows</b> in the Bridge’s dashboard. It is off to begin with, and on the simulator
            machine you will want it.
          </Bullet>
          <Bullet>
            The Bridge updates itself. It looks for a release every few hours and installs it only after some minutes
            with no app connected, so never in the middle of a flight. The update action in the tray menu installs at
            once.
          </Bullet>
          <Bullet>
            Windows likes to hide tray icons behind the overflow arrow. Look there before deciding that the Bridge is
            not running.
          </Bullet>
        </Bullets>
      </Section>

      <Section title="When the versions disagree">
        <p>
          The Bridge and the app update separately, so one can get ahead of the other. If their protocols no longer
          match, Velantra refuses the data rather than guess at it, and its message names the program to update. An
          outdated Bridge usually sorts itself out within a minute or so of running.
        </p>
      </Section>

      <Section title="Where the logs are">
        <p>
          The Bridge writes <code>bridge.log</code> beside its settings, and keeps a separate log of its updates. Each
          line carries an area tag, which makes it easy to filter. At start-up the log lists every network address of
          the machine with its adapter: the quickest way there is to tell which one is real.
        </p>
      </Section>
    </>
  );
}
