/*
 * Holds the manual's questions and answers about the charter board: why contracts appear or
 * vanish, how location and level shape them, and what accepting one costs. Each answer is a
 * function that returns its markup when rendered, with batch sizes, ratios, levels and the refresh
 * price read from the shared balance constants. Most answers rest on one idea, that contracts are
 * drawn in batches and then kept as drawn, so a later change in ratings or level shows only after
 * another batch. CharterChapter tells the same rules at chapter length and reads the same
 * constants.
 */
import {
  CHARTER_CONTRACTS_PER_VARIANT_MAX,
  CHARTER_CONTRACTS_PER_VARIANT_MIN,
  CHARTER_CURRENT_LOCATION_BIAS_RATIO,
  CHARTER_EARLY_CAREER_LOCATION_BIAS_RATIO,
  CHARTER_EARLY_CAREER_MAX_LEVEL,
  CHARTER_PAID_REFRESH_COST,
  CHARTER_PRESTIGE_MIN_LEVEL,
  CHARTER_REFRESH_INTERVAL_MS,
} from '#shared/balancing/boards.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { Money } from '../kit/amounts.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { percent } from '../kit/figures.ts';
import { Bullet, Bullets } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

/**
 * Each id occurs once in the list. Entries are phrased as the puzzle a player meets, and the tags
 * hold the plainer search words, such as 'eviction' for a contract lost in a refresh.
 */
export const CHARTER_QUESTIONS: QuestionEntry[] = [
  {
    id: 'no-contracts-for-new-rating',
    q: 'I have a new type rating. Where are the contracts for it?',
    tags: ['refresh', 'rating', 'board'],
    // A batch is drawn from the ratings held at that moment, and existing contracts are not
    // reworked, so a new rating has no effect until the next refresh.
    Answer: () => (
      <>
        <p>Not drawn yet. The board was made from the ratings you held at the time, and it is kept as it was made.</p>
        <p>
          Press <b>Refresh</b> and you get a batch for everything you hold now, the new type included. Nearly everyone
          is caught by this once.
        </p>
      </>
    ),
  },
  {
    id: 'auto-refresh-countdown',
    q: 'What happens when the refresh countdown reaches zero?',
    tags: ['refresh', 'timer', 'countdown'],
    // No space is wanted between the hours and "-hour". JSX drops the line break after the closing
    // brace, so 12 renders as "12-hour", and a {' '} added there would split the word. The
    // division turns milliseconds into hours.
    Answer: () => (
      <>
        <p>
          Your free refreshes come back, and that is all. They are counted in a {CHARTER_REFRESH_INTERVAL_MS / HOUR_MS}
          -hour window; once they are spent, each further one costs <Money amount={CHARTER_PAID_REFRESH_COST} /> until
          the countdown ends.
        </p>
        <p>
          The board itself waits for you to ask. The exceptions are an empty board, which fills itself when you open it,
          and the handful of onward jobs that appear after any flight that was not for an airline.
        </p>
      </>
    ),
  },
  {
    id: 'contract-vanished-after-refresh',
    q: 'The contract I wanted disappeared after a refresh.',
    tags: ['pin', 'eviction', 'lost'],
    // Order matters: expired offers go first, and only then is the limit applied to the oldest
    // unpinned ones. With a limit of 100, a board of 90 with 5 expired and a batch of 30 becomes
    // 115, so 15 are dropped.
    Answer: () => (
      <>
        <p>
          A refresh stacks a new batch on the old ones and, if the board is then over its limit, drops the oldest
          unpinned contracts. It also clears out any that have expired.
        </p>
        <p>
          Next time, press <b>Pin</b> first. A pinned contract survives any number of refreshes.
        </p>
        <p>It still expires at its deadline, though. A pin is a shortlist, not a reservation.</p>
      </>
    ),
  },
  {
    id: 'only-long-routes',
    q: 'Why is my aircraft only offered very long routes?',
    tags: ['range', 'distance', 'widebody'],
    // The band has a lower end as well as an upper one, and both scale with the range of the
    // class. That is why the remedy is a smaller type and not another refresh.
    Answer: () => (
      <>
        <p>
          Each class draws its routes from a band of its own range, so that the work suits the aircraft. Nobody charters
          a long-range jet to go next door.
        </p>
        <p>For a shorter evening, fly a smaller type. Its shortest trip is shorter too.</p>
      </>
    ),
  },
  {
    id: 'work-from-here',
    q: 'How do I find work at the airport where I am?',
    tags: ['from here', 'location', 'travel'],
    // The higher early-career share applies up to and including the level named. The bracket is
    // followed directly by a line break, which JSX removes, so the percentage sits tight against
    // it.
    Answer: () => (
      <>
        <p>
          Switch on <b>From here</b>, the filter that carries your airport’s code. About{' '}
          {percent(CHARTER_CURRENT_LOCATION_BIAS_RATIO)} of each batch leaves from there (
          {percent(CHARTER_EARLY_CAREER_LOCATION_BIAS_RATIO)} up to level {CHARTER_EARLY_CAREER_MAX_LEVEL}), and those
          jobs cost nothing to reach.
        </p>
        <p>
          “Here” moves with you. A completed flight leaves you at its arrival, a charter posts onward jobs from there,
          and later refreshes favour it.
        </p>
        <p>A job that starts anywhere else means a fare by the mile, and you are always asked first.</p>
      </>
    ),
  },
  {
    id: 'board-size-differs',
    q: 'Why is my board so much bigger, or smaller, than my friend’s?',
    tags: ['board size', 'ratings'],
    // Size is variants times contracts per variant. At 2 to 4 each, a class rating covering 30
    // variants brings 60 to 120 in a batch, while 4 jet variants bring 8 to 16.
    Answer: () => (
      <>
        <p>
          Each variant you are rated on brings {CHARTER_CONTRACTS_PER_VARIANT_MIN} to{' '}
          {CHARTER_CONTRACTS_PER_VARIANT_MAX} contracts, so the size follows your licence and not your level.
        </p>
        <p>
          A light-aircraft class rating covers many variants and gives a big board of small jobs. A few jet families
          give a smaller board of bigger ones. The aircraft filter cuts either down to size.
        </p>
      </>
    ),
  },
  {
    id: 'no-large-airports',
    q: 'Why am I never sent to a major airport?',
    tags: ['prestige', 'level', 'hub'],
    // The limit applies to arrivals only, and it lifts on reaching the level itself. Contracts
    // drawn earlier stay as they are, hence the advice to refresh.
    Answer: () => (
      <>
        <p>
          Large international airports are held back as destinations until level {CHARTER_PRESTIGE_MIN_LEVEL}. They are
          never held back as departures, so you can always fly out of one.
        </p>
        <p>The rule acts when a batch is drawn. If you have just reached that level, refresh the board.</p>
      </>
    ),
  },
  {
    id: 'accept-cost-away',
    q: 'What does it cost to take a job that starts somewhere else?',
    tags: ['travel', 'positioning', 'cost'],
    // Who pays depends on the kind of job. The airline's exception matches the rule in
    // RotationChapter: a skipped or cancelled leg puts the next fare on the pilot.
    Answer: () => (
      <>
        <p>
          A fare by the mile to get you there. You see it before you confirm, and without the money you cannot take the
          job.
        </p>
        <Bullets>
          <Bullet>
            <b>On a rostered leg</b> the airline pays, unless you skipped or cancelled the leg before it.
          </Bullet>
          <Bullet>
            <b>On a charter</b> you pay. You chose the job.
          </Bullet>
          <Bullet>
            <b>In your own aircraft</b> there may be a second and much larger bill, for ferrying the aircraft.
          </Bullet>
        </Bullets>
      </>
    ),
  },
  {
    id: 'missed-deadline',
    q: 'I accepted a contract and its deadline has passed. What now?',
    tags: ['deadline', 'expiry', 'late'],
    // The deadline belongs to the offer and ends its work at acceptance. An offer with an hour
    // left can be accepted and flown days later for full pay.
    Answer: () => (
      <>
        <p>
          Fly it when you are ready. The deadline limits how long the offer stays on the board. Once it is yours, it
          neither expires nor loses pay.
        </p>
        <p>
          You may have had a reminder letter soon after accepting, and the Operations Center may pass a remark. Neither
          carries a penalty.
        </p>
      </>
    ),
  },
  {
    id: 'in-my-sim-filter',
    q: 'What does the “In my sim” filter do?',
    tags: ['hangar', 'filter'],
    // The hangar ticks feed a display filter and nothing else, so a contract hidden by it is still
    // on the board and returns when the filter is switched off.
    Answer: () => (
      <>
        <p>
          It hides contracts for types that you have not ticked under <Crumb>Settings → Hangar</Crumb>, which leaves
          only work you can load.
        </p>
        <p>
          That is all it does. The hangar bars no contract, changes no price and unlocks nothing. Leave it empty and all
          you lose is this convenience.
        </p>
      </>
    ),
  },
];
