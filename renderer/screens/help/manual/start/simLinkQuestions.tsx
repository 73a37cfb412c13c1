/*
 * Covers the direct link between the app and a simulator: when the Bridge is needed, which
 * versions work, and why a connection may be refused or carry no data. The entries are static, and
 * their Answer functions build markup from fixed text without props or state. Version numbers and
 * menu names are therefore part of the prose and need updating by hand.
 */
import { ChapterCrumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

/**
 * Tags may hold terms that the visible text does not use, such as '403' or 'dll'. They should not
 * be dropped merely because the answer never mentions them.
 */
export const SIM_LINK_QUESTIONS: QuestionEntry[] = [
  {
    id: 'do-i-need-the-bridge',
    q: 'Do I need the Bridge, or is the app enough?',
    tags: ['setup', 'mac', 'windows'],
    // The deciding test is whether both programs share a machine, not which operating system is in
    // use. X-Plane on the same Mac needs no Bridge, while MSFS with the app on a Mac does, because
    // that simulator is then on another computer.
    Answer: () => (
      <>
        <p>
          If the simulator and Velantra run on the same machine, the app is enough and the two find each other by
          themselves. That means MSFS on a Windows PC, or X-Plane 12 on Windows, macOS or Linux.
        </p>
        <p>
          You need the Bridge when the simulator runs on another computer, which is always the case with MSFS and
          Velantra on a Mac. It is a separate program, and it goes beside the simulator, not beside Velantra. See{' '}
          <ChapterCrumb id="bridge" />.
        </p>
      </>
    ),
  },
  {
    id: 'sdk-or-addon',
    q: 'Do I need the MSFS SDK, a plug-in or an edited config file?',
    tags: ['simconnect', 'install', 'dll', 'plugin', 'x-plane'],
    // One "None" answers all three parts of the question, so the statement holds only while
    // nothing at all is placed in or changed inside the simulator's folders.
    Answer: () => (
      <p>
        None of them. Velantra uses each simulator’s native protocol. It installs nothing in the simulator and changes
        none of its folders or files.
      </p>
    ),
  },
  {
    id: 'xplane-versions',
    q: 'Which versions of X-Plane work?',
    tags: ['x-plane', 'version', 'compatibility', 'xp11'],
    // The lower bound is inclusive: 12.1.1 itself works, while 12.1.0 leads to the request to
    // update. The limit follows from the interface the app reads, which is also why version 11 is
    // ruled out entirely.
    Answer: () => (
      <>
        <p>
          X-Plane 12 from 12.1.1, the release that introduced the interface Velantra reads. With an older one, the
          status card asks you to update.
        </p>
        <p>X-Plane 11 has no such interface and is not supported.</p>
      </>
    ),
  },
  {
    id: 'xplane-refusing',
    q: 'X-Plane is running, so why is it refusing connections?',
    tags: ['x-plane', '403', 'network', 'refused'],
    // Two separate causes are covered. The first is a refusal set inside the simulator; the second
    // is a port mismatch, where the number has to be the same on both sides.
    Answer: () => (
      <>
        <p>
          X-Plane can be set to shut out every other program, even one on the same machine. Allow incoming traffic in
          its <b>Settings → Network</b>, then press <b>Reconnect</b> on Velantra’s status card.
        </p>
        <p>
          If you start X-Plane with a web server port of your own choosing, give Velantra the same number under{' '}
          <b>Settings → Simulator → Advanced setup</b>.
        </p>
      </>
    ),
  },
  {
    id: 'msfs-2020-or-2024',
    q: 'Does it work with MSFS 2020, or only 2024?',
    tags: ['version', 'compatibility'],
    // The connection is the same for both versions, so the difference is confined to the hangar
    // scan. Streamed aircraft are not there as files to be found, hence the advice to tick them by
    // hand.
    Answer: () => (
      <>
        <p>Both, with the same setup and the same protocol.</p>
        <p>
          You will only notice a difference in the hangar’s aircraft scan. MSFS 2024 streams its stock aircraft and
          marketplace purchases instead of keeping them as files, so there is less in its Community folder to find. Tick
          those by hand.
        </p>
      </>
    ),
  },
  {
    id: 'connected-but-nothing',
    q: 'It says connected, but there are no figures anywhere.',
    tags: ['no data', 'frozen', 'menu'],
    // Being connected and having usable data are separate states. A frame with no aircraft, or one
    // near latitude 0 and longitude 0, is discarded, because drawing it would add a false leap to
    // the track.
    Answer: () => (
      <>
        <p>
          “Connected” only means that the simulator has answered, and MSFS does that from its menus, long before there
          is an aircraft.
        </p>
        <p>
          A frame counts when it describes a real aircraft in a real place. Frames without an aircraft, or with one
          standing near zero latitude and longitude, are discarded so that they cannot draw a false track.
        </p>
        <p>
          Load a flight and the figures will follow. If they do not, rest the pointer on the status pill in the title
          bar: the last line tells you how old the latest frame is.
        </p>
      </>
    ),
  },
  {
    id: 'play-without-sim',
    q: 'Can I use Velantra with no simulator running?',
    tags: ['offline', 'no sim'],
    // The bullets separate what needs live telemetry from what does not. Starting a flight is the
    // one listed exception, because an ungraded entry in the logbook is considered worse than a
    // refusal.
    Answer: () => (
      <>
        <p>For everything but the flying, yes.</p>
        <Bullets>
          <Bullet>You can browse and accept work, book ratings, buy aircraft and read your mail and the news.</Bullet>
          <Bullet>You can go through the logbook, replay old flights and read the encyclopaedia.</Bullet>
          <Bullet>
            You cannot press <b>Start flight</b>.
          </Bullet>
        </Bullets>
        <p>
          That button needs live telemetry and has no offline mode. A flight that was not observed cannot be graded, and
          Velantra would rather refuse it than log it without a mark.
        </p>
      </>
    ),
  },
];
