/*
 * Holds the manual's questions about the time in the air: the recorded track, a missing marker,
 * the late start warning, the phase label and recovery after a crash. Apart from one distance,
 * which a component formats, the intervals and thresholds are written into the prose. A change to
 * how often something is recorded or saved therefore needs a matching edit here.
 */
import { Distance } from '../kit/amounts.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

export const LIVE_FLIGHT_QUESTIONS: QuestionEntry[] = [
  {
    id: 'trail-detail',
    q: 'How much of my flight does the track record?',
    tags: ['track', 'trail', 'recording'],
    // The distance is handed over in nautical miles and Distance decides how it is shown. The
    // recording steps are plain text: with 30 metres between points at taxi speed and 800 in the
    // cruise, a kilometre gives about 33 points on the ground but little more than one in level
    // cruise.
    Answer: () => (
      <>
        <p>
          A point is kept whenever it adds something: a turn of three degrees, a few hundred feet of climb or descent,
          or enough ground covered. That last step grows with speed, from 30 metres when taxiing to 800 in the cruise.
          Even standing still, you get a point every twenty seconds.
        </p>
        <p>
          A flight of <Distance nm={1000} /> keeps well over two thousand points and a long-haul one several thousand.
          That is enough for a smooth replay, at a small part of what every reading would take.
        </p>
      </>
    ),
  },
  {
    id: 'marker-missing-or-frozen',
    q: 'Why has my aircraft vanished from the map, or the numbers frozen?',
    tags: ['frozen', 'paused', 'marker'],
    // The cases are told apart by what the user sees, not by what went wrong, so each bullet opens
    // with the symptom in bold and gives the cause after it.
    Answer: () => (
      <>
        <p>There are three causes, and each looks different:</p>
        <Bullets>
          <Bullet>
            <b>No aircraft, and a banner about the link.</b> The link is down. It returns by itself and only the gap is
            lost.
          </Bullet>
          <Bullet>
            <b>A dimmed bar that reads Paused.</b> The simulator is paused, and nothing is being counted.
          </Bullet>
          <Bullet>
            <b>Connected, but never any figures.</b> The simulator is in a menu or still loading. Load a flight.
          </Bullet>
        </Bullets>
        <p>If in doubt, hover over the status pill in the title bar. Its last line is the age of the latest data.</p>
      </>
    ),
  },
  {
    id: 'moving-before-start',
    q: 'Why was I warned that the aircraft is moving?',
    tags: ['banner', 'auto-start', 'taxi'],
    // The same start condition, rolling with an engine running, appears in the answer about
    // automation, and the two should say the same thing.
    Answer: () => (
      <>
        <p>
          Because you had not started the flight. Until you do there is no track, no discipline check and no block time,
          so a flight started late begins wherever you happened to notice.
        </p>
        <p>
          The banner’s button starts it at once. To be rid of the problem, switch on <b>Auto-start flight</b> under{' '}
          <Crumb>Settings → Simulator</Crumb>, and the flight starts as you roll with an engine running.
        </p>
      </>
    ),
  },
  {
    id: 'phase-label',
    q: 'What is the phase label for?',
    tags: ['phase', 'cruise', 'seatbelt'],
    // Ten phases are named, and the seatbelt rule applies to four of them. If a phase is renamed
    // or the check covers another one, both paragraphs are affected.
    Answer: () => (
      <>
        <p>
          It is Velantra’s reading of what you are doing, worked out from altitude, speed and configuration: preflight,
          taxi out, take-off, climb, cruise, descent, approach, landing, taxi in or shutdown.
        </p>
        <p>
          It matters because the seatbelt check goes by it. The sign must be on for the taxi out, take-off, approach and
          landing. In between, your passengers may stretch their legs.
        </p>
      </>
    ),
  },
  {
    id: 'app-crash-midflight',
    q: 'What do I lose if the app or the computer crashes in flight?',
    tags: ['crash', 'restart', 'recovery'],
    // The bullets give a different limit for each kind of data, because they are saved at
    // different times. Losing up to thirty seconds of track does not shorten block time, which
    // counts from the first point that was kept.
    Answer: () => (
      <>
        <p>Next to nothing. The flight is kept on disk and is waiting when you open Velantra again.</p>
        <Bullets>
          <Bullet>
            <b>The track</b> is saved every thirty seconds, so that is the most you can miss.
          </Bullet>
          <Bullet>
            <b>Warning and discipline time</b> is saved every few seconds. No, a restart will not make the overspeed go
            away.
          </Bullet>
          <Bullet>
            <b>The landing</b> is saved as soon as the touchdown has been measured.
          </Bullet>
          <Bullet>
            <b>Block time</b> runs from the first point of the track, so time spent in briefing never counts.
          </Bullet>
        </Bullets>
        <p>
          The fuel burn needs a fresh reading after you reopen, and may be left blank if the leg is closed without one.
          If the simulator went down too and you cannot resume where you were, <b>Restart flight</b> lets you fly the
          leg again for nothing.
        </p>
      </>
    ),
  },
];
