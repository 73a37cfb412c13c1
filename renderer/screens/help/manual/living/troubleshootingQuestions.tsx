/*
 * Answers the manual's general questions for a player who suspects a fault: what to report,
 * whether a reset helps, and which odd behaviour is intended. The entries are static and hold no
 * computed figures, so they stay true only as long as the behaviour they describe. Much of it
 * condenses rows of the symptom tables, and the two need to tell the same story.
 */
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

export const TROUBLESHOOTING_QUESTIONS: QuestionEntry[] = [
  {
    id: 'what-to-include-in-a-report',
    q: 'What should I include when I report a problem?',
    tags: ['bug', 'report', 'support'],
    // "Four things" is typed by hand and has to match the bullets. Each bullet opens with what to
    // supply and goes on to say why it helps.
    Answer: () => (
      <>
        <p>Write it as you would a tech log entry. Four things answer most reports:</p>
        <Bullets>
          <Bullet>
            <b>Where the simulator runs:</b> this computer or another. That alone settles many connection problems.
          </Bullet>
          <Bullet>
            <b>What you expected,</b> and then what happened.
          </Bullet>
          <Bullet>
            <b>The status pill’s hover text,</b> from the title bar, with the kind of link and the age of the latest
            data.
          </Bullet>
          <Bullet>
            <b>The Bridge’s log,</b> if you use one. The addresses listed at its start often hold the answer.
          </Bullet>
        </Bullets>
      </>
    ),
  },
  {
    id: 'before-resetting',
    q: 'Should I reset my career to fix a problem?',
    tags: ['reset', 'fix', 'last resort'],
    // The bullets give the short form of the rows on boards, rosters and the inbox in
    // boardSymptoms. Saving a backup by hand is worthwhile although a reset writes its own copy,
    // because only the three newest of those copies are kept, while a file the player saved is
    // left alone.
    Answer: () => (
      <>
        <p>Hardly ever. A reset erases your pilot and seldom cures anything.</p>
        <p>What looks like a broken career is usually something smaller:</p>
        <Bullets>
          <Bullet>An empty or outdated board needs a refresh.</Bullet>
          <Bullet>
            A roster that will not build needs a rating on the fleet, another aircraft or another leg length.
          </Bullet>
          <Bullet>A quiet inbox usually reflects your standing.</Bullet>
        </Bullets>
        <p>
          If you must, save a backup first under <Crumb>Settings → Danger zone</Crumb>. A career file can always be
          imported again.
        </p>
      </>
    ),
  },
  {
    id: 'is-it-broken',
    q: 'Is this a fault, or is it meant to do that?',
    tags: ['expected', 'not a bug'],
    // Each line is a promise that the behaviour is intended. When one of them changes in the
    // program, its line has to go, or players will be told to ignore a real fault. The countdown
    // and the pay line also have fuller rows in boardSymptoms.
    Answer: () => (
      <>
        <p>All of these are working as intended, however they look:</p>
        <Bullets>
          <Bullet>The board’s countdown reaches zero and the jobs stay the same.</Bullet>
          <Bullet>An accepted contract can be flown after its deadline.</Bullet>
          <Bullet>A level-up leaves your pay unchanged.</Bullet>
          <Bullet>Your title changes when you resign.</Bullet>
          <Bullet>Your employer hours are lower than your logbook’s.</Bullet>
          <Bullet>The Airworthy badge never changes.</Bullet>
          <Bullet>An aircraft specification reads NO DATA.</Bullet>
          <Bullet>A used aircraft is parked at a field it could never leave.</Bullet>
        </Bullets>
        <p>Each has its explanation in the chapter on its subject.</p>
      </>
    ),
  },
];
