/*
 * Supplies the help answers about linking the app to a simulator on another computer through the
 * Bridge. The exported array holds plain entries that pair an id, a question and tags with an
 * Answer component, so the question data can be read without building any answer markup. An answer
 * becomes JSX only when its function is called. These functions take no props and keep no state,
 * so they can be rendered in any order and more than once.
 */
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets, Step, Steps } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

/**
 * The QuestionEntry[] annotation has the compiler check the literals here, so a misspelled field
 * fails in this array and not where the list is used. The ids are distinct within the array; keep
 * them so when an entry is copied as a template for a new one.
 */
export const BRIDGE_QUESTIONS: QuestionEntry[] = [
  {
    id: 'bridge-what-goes-where',
    q: 'I have a Mac and a Windows PC. What goes where?',
    tags: ['install', 'mac', 'setup'],
    // Step numbers are passed by hand through n. Inserting a step between 1 and 2 means giving it
    // n={2} and renumbering the two that follow to 3 and 4.
    Answer: () => (
      <Steps>
        <Step n={1}>
          <b>The Windows PC</b> gets the Bridge, beside the simulator. The Mac does not.
        </Step>
        <Step n={2}>
          <b>The Mac</b> gets Velantra, where the Bridge connection is already selected.
        </Step>
        <Step n={3}>
          <b>Still on the Mac,</b> pick the Bridge from the list under <Crumb>Settings → Simulator</Crumb>, or paste in
          its address if it is not listed.
        </Step>
      </Steps>
    ),
  },
  {
    id: 'bridge-admin-rights',
    q: 'Why does the installer want administrator rights?',
    tags: ['uac', 'firewall', 'install'],
    // The answer turns on timing: the permission is created during installation, when the reader
    // can see the prompt. A prompt that appears later is therefore treated as a sign that this
    // step failed, and the text gives the manual remedy.
    Answer: () => (
      <p>
        To create its firewall permissions while you are watching, so that no prompt pops up behind the simulator when
        the app first connects. If one appears later all the same, that step did not take: allow the Bridge on private
        networks and you are done.
      </p>
    ),
  },
  {
    id: 'bridge-not-found',
    q: 'The app finds no Bridge at all.',
    tags: ['discovery', 'mdns', 'not found', 'network'],
    // The quick checks come first and the pasted address last, because the address bypasses
    // discovery and works even where the network filters announcements. The explicit {' '} is
    // needed because JSX drops whitespace that contains a line break; without it "under" would run
    // into the crumb.
    Answer: () => (
      <>
        <p>
          Many networks filter the Bridge’s announcement. Neither program is at fault, and three checks are worth a
          minute:
        </p>
        <Bullets>
          <Bullet>
            Press <b>Rescan network</b> once more, in case the Bridge was still starting.
          </Bullet>
          <Bullet>
            Make sure both machines are on one network. Guest networks keep devices apart, and so can a dual-band router
            with two network names.
          </Bullet>
          <Bullet>Turn off any VPN, on either side.</Bullet>
        </Bullets>
        <p>
          After that, stop hunting. Copy the address from the Bridge’s dashboard and paste it under{' '}
          <Crumb>Settings → Simulator → Advanced network setup</Crumb>. It is just as good as a discovered connection.
        </p>
      </>
    ),
  },
  {
    id: 'which-ip-address',
    q: 'My simulator PC has several addresses. Which is the right one?',
    tags: ['ip', 'address', 'wsl', 'vpn', 'hyper-v'],
    // The advice depends on the Bridge sorting virtual adapters to the end. On a PC with one LAN
    // and one WSL address, the LAN one is then on the dashboard and first in the tray menu. A
    // change to that ranking would invalidate the last paragraph.
    Answer: () => (
      <>
        <p>
          The one that the Bridge offers you. Picking another is the commonest cause of a setup that looks right and
          does not work.
        </p>
        <p>
          WSL, Hyper-V, VirtualBox, VMware, VPNs and remote-desktop software all add virtual adapters. Their addresses
          look perfectly valid and lead nowhere.
        </p>
        <p>
          The Bridge ranks those last, so use the address on its dashboard, which is also the first in its tray menu.
        </p>
      </>
    ),
  },
  {
    id: 'bridge-found-not-connecting',
    q: 'The Bridge is listed, but connecting does nothing.',
    tags: ['firewall', 'blocked'],
    // The order of the steps matters: the firewall rule must exist before the server restarts,
    // since the restart is what makes it apply, and only then is a new attempt worthwhile.
    Answer: () => (
      <>
        <p>
          The announcement and the data travel by different routes, so a firewall can let the first through and stop the
          second.
        </p>
        <Steps>
          <Step n={1}>
            On the simulator PC, allow Velantra Bridge through Windows Defender Firewall for <b>Private</b> networks.
          </Step>
          <Step n={2}>
            Press <b>Restart server</b> on the Bridge’s dashboard, so that the new rule applies.
          </Step>
          <Step n={3}>Try again from the app.</Step>
        </Steps>
      </>
    ),
  },
  {
    id: 'bridge-live-app-blind',
    q: 'The Bridge says it is live, but the app gets no data.',
    tags: ['connected', 'no data'],
    // The client list splits the problem in two. An empty list means that no app has reached the
    // Bridge, so the network is suspect; a listed client that the app knows nothing about points
    // to another device or a second Bridge.
    Answer: () => (
      <>
        <p>
          “Live” speaks only for the simulator’s side. For the other half, look at the list of connected apps on the
          dashboard.
        </p>
        <p>
          If it is empty, suspect the network: the firewall, the address, or two machines on separate networks. If it
          lists a client and your app knows nothing about it, then that is another device, or you are looking at a
          second copy of the Bridge.
        </p>
      </>
    ),
  },
  {
    id: 'waiting-for-msfs',
    q: 'The Bridge is looking for a simulator. What should I do?',
    tags: ['waiting', 'amber'],
    // The colour of the light is part of the reasoning here, and it also appears as a tag.
    // Changing the waiting colour means changing both.
    Answer: () => (
      <p>
        To the link, nothing, which is why the light is amber and not red. Start the simulator and load a flight, and
        the Bridge picks it up within seconds.
      </p>
    ),
  },
  {
    id: 'protocol-mismatch',
    q: 'A message says that the Bridge or the app is out of date.',
    tags: ['version', 'mismatch', 'update'],
    // Stopping the data is presented as deliberate: a visible halt is preferred to wrongly decoded
    // values that would enter the scores unnoticed.
    Answer: () => (
      <>
        <p>
          The two update separately and have drifted apart. Velantra stops taking data when that happens, because
          misread telemetry would spoil your scores without anyone noticing.
        </p>
        <p>
          Update whichever program the message names. If it is the Bridge, it normally does that by itself soon after
          starting.
        </p>
      </>
    ),
  },
  {
    id: 'link-drops-midflight',
    q: 'If the link drops in the cruise, do I lose the flight?',
    tags: ['disconnect', 'reconnect', 'lost'],
    // The retry figures are literal text, not values read from the reconnect logic. A one-second
    // first gap mends a short fault quickly, while gaps of about thirty seconds come to some two
    // attempts a minute during a long outage.
    Answer: () => (
      <>
        <p>No. The flight stays open and the link recovers by itself.</p>
        <p>
          The stretch without data is missing from your track, warning time and findings. You cannot end the flight
          until the data is back, since nobody can confirm where you have parked.
        </p>
        <p>
          The retries start a second apart and slow to about thirty, so a hiccup mends almost at once and a restarting
          PC is left in peace.
        </p>
      </>
    ),
  },
  {
    id: 'laptop-sleep',
    q: 'I closed my laptop. Afterwards it said connected, but nothing moved.',
    tags: ['sleep', 'wake', 'zombie'],
    // Three routes to recovery are described, from fastest to fallback: the wake signal, the
    // detection of a dead link after about 20 seconds, and the button. The 20 is written into the
    // prose, so it has to be kept in step by hand.
    Answer: () => (
      <p>
        Sleep can leave a connection that both ends still believe in. Velantra reconnects as soon as it hears that the
        machine has woken, and otherwise finds the dead link within about 20 seconds and builds a new one. If you would
        rather not wait, press <b>Reconnect</b> on the status card in Settings.
      </p>
    ),
  },
  {
    id: 'bridge-port',
    q: 'Which port does the Bridge use, and can I change it?',
    tags: ['port', '7891', 'firewall'],
    // The visible answer gives no port number, because the reader is never asked for one. The only
    // number in this entry is among its tags.
    Answer: () => (
      <>
        <p>The Bridge’s port is fixed, so you are never asked for it: the address alone is enough.</p>
        <p>
          The installer has already seen to the firewall. The port only matters if another program has taken it, and
          then the Bridge says “Not accepting connections”.
        </p>
      </>
    ),
  },
  {
    id: 'port-in-use',
    q: 'The Bridge says it is not accepting connections.',
    tags: ['port in use', 'server down'],
    // The second copy is dealt with before the restart, because a restarted server would meet the
    // same occupied port. The question uses the status wording quoted in the bridge-port entry, so
    // the two should change together.
    Answer: () => (
      <>
        <p>It could not open its port, and nearly always that is because a second copy of the Bridge is holding it.</p>
        <Bullets>
          <Bullet>Look for that second copy among the hidden tray icons.</Bullet>
          <Bullet>
            Press <b>Restart server</b> on the dashboard. Do the same after changing firewall rules.
          </Bullet>
          <Bullet>If nothing changes, quit the Bridge from its tray menu and start it again.</Bullet>
        </Bullets>
      </>
    ),
  },
  {
    id: 'start-with-windows',
    q: 'Should I turn on Start with Windows?',
    tags: ['autostart', 'startup'],
    // The recommendation and the default differ on purpose, and the last sentence explains why.
    // The nothing-in-tray entry sends readers to the same option, so renaming it affects both.
    Answer: () => (
      <p>
        On the simulator machine, yes. The Bridge idles until an app connects, and the most common false alarm of all is
        a Bridge that nobody started. The option comes switched off only because what runs at start-up is your decision.
      </p>
    ),
  },
  {
    id: 'bridge-update-midflight',
    q: 'How does the Bridge update? Could it restart during my flight?',
    tags: ['update', 'restart'],
    // The installation waits for a period without a connected app, not for the end of a flight. An
    // app that stays connected from departure to arrival therefore holds the update back
    // throughout, whereas the tray action does not wait.
    Answer: () => (
      <>
        <p>It checks for a new release every few hours and downloads it in the background.</p>
        <p>
          It knows nothing about flights, but it does know when an app is connected, and it installs only after some
          minutes without one. In practice that rules out a restart in flight. The update action in the tray menu skips
          the wait, so keep that for when you are on stand.
        </p>
      </>
    ),
  },
  {
    id: 'bridge-logs',
    q: 'I want to report a problem. Where are the logs?',
    tags: ['log', 'diagnostics', 'support'],
    // Evidence is gathered from both ends: the log files on the Bridge's machine, then the
    // transport and frame age shown by the app. The update log is named separately because it
    // carries on across the restarts that updates cause.
    Answer: () => (
      <>
        <p>
          The main log, <code>bridge.log</code>, lies beside the Bridge’s settings. A separate update log survives the
          restarts that updates cause. Every line has an area tag.
        </p>
        <p>
          Start at the top, where the machine’s addresses are listed with their adapters. That settles most arguments
          about addresses.
        </p>
        <p>
          On the app’s side, rest the pointer on the status pill in the title bar and note the transport and the age of
          the latest frame.
        </p>
      </>
    ),
  },
  {
    id: 'nothing-in-tray',
    q: 'I installed the Bridge and there is nothing in the tray.',
    tags: ['tray', 'missing', 'hidden'],
    // Two cases share one symptom. The hidden icon is ruled out first, since only an icon absent
    // from the overflow as well shows that the program is not running.
    Answer: () => (
      <p>
        Windows tucks most icons into the overflow beside the clock; drag it out from there to keep it in view. If it
        really is not there, the Bridge is not running. Start it from the Start menu and turn on{' '}
        <b>Start with Windows</b> while you have the dashboard open.
      </p>
    ),
  },
  {
    id: 'smartscreen',
    q: '“Windows protected your PC” is blocking the installer.',
    tags: ['smartscreen', 'unsigned', 'security'],
    // The explanation holds only while the installer is unsigned; signing it would make both this
    // text and the 'unsigned' tag out of date. The opening condition leaves the decision about the
    // file's source with the reader.
    Answer: () => (
      <p>
        If you trust where the file came from, choose <b>More info</b> and then <b>Run anyway</b>. The installer carries
        no code-signing certificate yet, and Windows shows this warning for any unsigned installer. It does not mean
        that something was found in the file.
      </p>
    ),
  },
];
