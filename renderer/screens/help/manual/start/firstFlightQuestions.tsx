/*
 * Answers the questions a new player meets between the setup wizard and the first scored flight.
 * Starting levels, starting balances and the distance limit come from the shared balancing
 * constants, so retuning them changes the text as well. The Answer functions insert those values
 * when they are rendered and hold no state of their own. Rules described only in words, such as
 * what can be edited later, have no such link and must be updated by hand.
 */
import {
  STARTING_LEVEL_AIRLINE_PATH,
  STARTING_LEVEL_ZERO_PATH,
  STARTING_MONEY_AIRLINE_PATH,
  STARTING_MONEY_ZERO_PATH,
} from '#shared/balancing/careerStart.ts';
import { START_FLIGHT_PROXIMITY_NM } from '#shared/balancing/flightRules.ts';
import { Money } from '../kit/amounts.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

/**
 * Several entries lean on the same rule: the airline starting level is used in two answers, and so
 * is the distance limit. Using the constant in each place keeps the answers from contradicting one
 * another after a balance change.
 */
export const FIRST_FLIGHT_QUESTIONS: QuestionEntry[] = [
  {
    id: 'which-career-path',
    q: 'Which career path should I pick, and what does the airline one really cost?',
    tags: ['start', 'debt', 'path', 'zero'],
    // Both paths are described with a level and a balance, each from its own pair of constants;
    // swapping a pair would still compile, as the names are all that tells them apart. The amounts
    // go through Money, so no currency formatting is written into the sentence. The wording around
    // them is fixed, though: "debt" and "the bill for it" suit the airline path only while its
    // balance is negative.
    Answer: () => (
      <>
        <p>Neither is harder and neither is worth more. They differ only in where the story begins.</p>
        <Bullets>
          <Bullet>
            <b>From zero</b> is level {STARTING_LEVEL_ZERO_PATH} with <Money amount={STARTING_MONEY_ZERO_PATH} />: a
            light-aircraft licence, small charters and saving up for each rating. Take it if you enjoy the climb.
          </Bullet>
          <Bullet>
            <b>Airline</b> is level {STARTING_LEVEL_AIRLINE_PATH} with a balance of{' '}
            <Money amount={STARTING_MONEY_AIRLINE_PATH} />: a jet rating today, and the bill for it. Take it if you want
            an airliner tonight.
          </Bullet>
        </Bullets>
        <p>
          The debt carries no interest and no penalty, and jet flying clears it, though until it does you cannot pay for
          anything else. The real price is the light-aircraft stage, which you skip and cannot go back to.
        </p>
        <p>The path cannot be changed afterwards. If you are torn, that is what the other career slots are for.</p>
      </>
    ),
  },
  {
    id: 'logbook-history-picks',
    q: 'What do the logbook history picks in the wizard do?',
    tags: ['wizard', 'ladder', 'ratings', 'setup'],
    // The reasoning runs from hiring rules to the charter board. Carriers expect the lower
    // ratings, so one is granted in each class below the first jet, and each rating then brings
    // contracts for its type. The hangar has to be asked for first, because the wizard uses it to
    // mark and prefer installed types.
    Answer: () => (
      <>
        <p>They are your past: the aircraft you are taken to have flown on the way up.</p>
        <p>
          Carriers expect the ratings below their own aircraft, so a level {STARTING_LEVEL_AIRLINE_PATH} pilot with a
          jet rating and nothing under it would be welcome nowhere. You therefore get one rating in each class below
          your first jet.
        </p>
        <p>
          Each of them also puts contracts on your charter board. Pick types that you have installed and those are jobs
          you can fly; pick others and they are jobs you cannot load. That is why the wizard asks for your hangar first,
          marks its types and prefers them.
        </p>
      </>
    ),
  },
  {
    id: 'what-can-i-change-later',
    q: 'Which setup choices can I change later?',
    tags: ['permanent', 'edit', 'home base', 'callsign'],
    // The opening count of two permanent choices must match the "Fixed" bullet, which names the
    // path and the callsign. Making a third choice permanent means changing both. The closing
    // paragraph separates two kinds of base that are edited in different places.
    Answer: () => (
      <>
        <p>Nearly all of them. Two last as long as the career.</p>
        <Bullets>
          <Bullet>
            <b>Fixed:</b> your career path and your callsign.
          </Bullet>
          <Bullet>
            <b>Yours to edit:</b> name, nationality, photo and home base, under <Crumb>Settings → Pilot profile</Crumb>.
          </Bullet>
          <Bullet>
            <b>The hangar:</b> change it in Settings whenever you install something new.
          </Bullet>
        </Bullets>
        <p>
          Your airline base is not your home base. You change it on your employment contract: you are moved there at
          once, for free, and later rosters are built around it.
        </p>
      </>
    ),
  },
  {
    id: 'shortest-path-to-first-flight',
    q: 'What is the quickest way to a first scored flight?',
    tags: ['getting started', 'first flight'],
    // The limit is followed by &nbsp; so that a line break cannot separate the number from its
    // unit. The job is accepted before the aircraft is loaded, since the job decides which type
    // and airport to load.
    Answer: () => (
      <>
        <p>
          Finish the wizard, open <Crumb>Charter</Crumb>, switch on <b>From here</b> and accept a job of about an hour.
          Load the same aircraft at the same airport in the simulator. Press <b>Start flight</b>, fly, park and press{' '}
          <b>End flight</b>.
        </p>
        <p>
          Two things trip people up. The start needs a connected simulator and an aircraft within{' '}
          {START_FLIGHT_PROXIMITY_NM}&nbsp;NM of the departure. And the board may offer types that you do not own; once
          your hangar is filled in, <b>In my sim</b> hides them.
        </p>
        <p>A SimBrief plan is nice to have, and can wait for the second flight.</p>
      </>
    ),
  },
  {
    id: 'start-greyed-out',
    q: 'Why is Start flight greyed out?',
    tags: ['disabled', 'cannot start', 'proximity'],
    // The three causes form a sequence: no link, then a link without frames, then frames that
    // place the aircraft too far away. Each makes sense only once the one before is ruled out, as
    // a distance needs a known position. "More than" here agrees with "within" in the previous
    // answer, so an aircraft exactly at the limit may start.
    Answer: () => (
      <>
        <p>One of three things is in the way, and the button itself says which.</p>
        <Bullets>
          <Bullet>
            <b>Sim not connected.</b> No simulator is running, or the link to the Bridge is down.
          </Bullet>
          <Bullet>
            <b>Waiting for sim.</b> The link is up but no frames are coming, because the simulator is in a menu or still
            loading. Load a flight.
          </Bullet>
          <Bullet>
            <b>Not at the airport.</b> You are more than {START_FLIGHT_PROXIMITY_NM}&nbsp;NM from the departure. The
            button names the field and the distance; move the aircraft there in the simulator.
          </Bullet>
        </Bullets>
        <p>
          There is no way to start without the simulator. The score is measured from it, and a flight that nobody saw
          cannot be graded.
        </p>
      </>
    ),
  },
];
