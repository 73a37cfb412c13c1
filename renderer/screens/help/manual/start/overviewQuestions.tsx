/*
 * Explains how the app behaves in general and how to find one's way around it: what it reads, the
 * limit of one active flight, keyboard navigation, badges and diagnostics. The entries are static
 * data with stateless Answer functions. Where another chapter covers the details, an answer refers
 * to it by id through ChapterCrumb instead of repeating the rules.
 */
import { ChapterCrumb, Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

/**
 * No balancing constants are used in this list. The sampling rate and the shortcut time limit are
 * typed into the prose, so a change in behaviour will not show up here by itself.
 */
export const OVERVIEW_QUESTIONS: QuestionEntry[] = [
  {
    id: 'what-the-app-touches',
    q: 'What does Velantra do while I fly, and what does it leave alone?',
    tags: ['control', 'autopilot', 'read'],
    // The split between reading and acting carries the answer. At about ten readings a second, a
    // one-hour flight yields roughly 36,000 of them, from which the track, landing and handling
    // are worked out.
    Answer: () => (
      <>
        <p>
          It reads. About ten times a second it notes your position, speed, height, engines and warnings, and from those
          it works out your track, your landing, your arrival time and how you handled the aircraft.
        </p>
        <p>
          It never acts. It moves no control, loads no aircraft and files no plan, so if you want the route in the FMS,
          you put it there yourself.
        </p>
      </>
    ),
  },
  {
    id: 'two-flights-at-once',
    q: 'Can I hold two jobs at once?',
    tags: ['active flight', 'accept'],
    // The start of the flight is the dividing line: giving up a job before it is a free release,
    // while after it the same wish becomes a cancellation with a cost.
    Answer: () => (
      <>
        <p>No. You have one active flight at a time, and while you hold it every board refuses another.</p>
        <p>
          To be rid of it, release it before the start, which is free, or cancel it afterwards, which is not. Both are
          in <ChapterCrumb id="completion" />.
        </p>
      </>
    ),
  },
  {
    id: 'find-career-page',
    q: 'Where is the Career page? It is not in the menu.',
    tags: ['navigation', 'rank', 'licence'],
    // Crumb is used for keys here as well as for menu paths. The g then c sequence also appears in
    // the keyboard-navigation entry, so a changed key must be corrected in both.
    Answer: () => (
      <>
        <p>Behind your own name. Click the pilot card at the foot of the sidebar, the one that shows your rank.</p>
        <p>
          From the keyboard, press <Crumb>g</Crumb> and then <Crumb>c</Crumb>, or open the palette with{' '}
          <Crumb>Cmd/Ctrl + K</Crumb> and type “career”.
        </p>
      </>
    ),
  },
  {
    id: 'keyboard-navigation',
    q: 'Is there a quicker way around than the sidebar?',
    tags: ['shortcuts', 'palette', 'keyboard'],
    // The two palette keys differ because ? is a character that people type, so it works only
    // outside text fields, while the Cmd/Ctrl combination also works inside them. For the g
    // sequences, the second letter must follow within 1.5 seconds.
    Answer: () => (
      <>
        <p>
          <Crumb>Cmd/Ctrl + K</Crumb> opens the command palette whenever no dialog is open, even from inside a text
          field. It lists every page and finds airports, airlines and aircraft types. <Crumb>?</Crumb> does the same
          when you are not typing.
        </p>
        <p>
          Quicker still, press <Crumb>g</Crumb> and follow it with a letter within a second and a half:
        </p>
        <Bullets>
          <Bullet>
            <Crumb>g d</Crumb> dashboard, <Crumb>g v</Crumb> live flight, <Crumb>g l</Crumb> logbook
          </Bullet>
          <Bullet>
            <Crumb>g f</Crumb> schedule, <Crumb>g o</Crumb> contracts, <Crumb>g t</Crumb> training
          </Bullet>
          <Bullet>
            <Crumb>g c</Crumb> career, <Crumb>g m</Crumb> finance, <Crumb>g x</Crumb> fleet
          </Bullet>
        </Bullets>
      </>
    ),
  },
  {
    id: 'badge-meanings',
    q: 'What do the badges in the sidebar count?',
    tags: ['badge', 'unread', 'notification'],
    // The badges are cleared by different acts. With three unread articles, opening the paper
    // clears all three, whereas three pending operations items stay until each is acknowledged or,
    // for standing instructions, until the flight ends.
    Answer: () => (
      <>
        <p>Each counts something different, so they come and go independently.</p>
        <Bullets>
          <Bullet>
            <b>Inbox</b> counts the letters you have not read.
          </Bullet>
          <Bullet>
            <b>News</b> counts unread articles. Opening the paper marks them all as read.
          </Bullet>
          <Bullet>
            <b>Operations Center</b> counts items that still await your decision. Looking is not enough: each goes when
            you acknowledge it, and an airline’s standing instructions only when the flight ends.
          </Bullet>
        </Bullets>
      </>
    ),
  },
  {
    id: 'debug-page-missing',
    q: 'Is there a debug or diagnostics page?',
    tags: ['debug', 'diagnostics'],
    // The answer redirects the reader instead of ending at "No": first to the pill, which shows
    // the link state and frame age, then to the troubleshooting chapter.
    Answer: () => (
      <p>
        No, and you need none to play. The most useful instrument is already on screen: rest the pointer on the
        simulator pill in the title bar and it tells you the state of the link and the age of the last frame. For
        anything else, start with <ChapterCrumb id="troubleshooting" />.
      </p>
    ),
  },
];
