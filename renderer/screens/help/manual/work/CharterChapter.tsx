/*
 * Renders the help manual's chapter on flying charters for an operator, from where the contracts
 * come from to how one is accepted. The quantities that game balance sets are read from shared
 * constants, while the sentences around them are fixed words that must still make sense when a
 * value moves. Two lists are built once when the module loads, since neither depends on
 * formatting. The component then fetches the formatter, drops the figures into the prose and
 * returns the sections in reading order. It takes no props, holds no state and changes nothing in
 * the game.
 */
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import {
  CHARTER_CONTRACTS_PER_VARIANT_MAX,
  CHARTER_CONTRACTS_PER_VARIANT_MIN,
  CHARTER_CURRENT_LOCATION_BIAS_RATIO,
  CHARTER_DEADLINE_BASE_HOURS,
  CHARTER_DEADLINE_NM_PER_HOUR,
  CHARTER_EARLY_CAREER_LOCATION_BIAS_RATIO,
  CHARTER_EARLY_CAREER_MAX_LEVEL,
  CHARTER_MAX_BOARD_SIZE,
  CHARTER_ONWARD_CONTRACTS_MAX,
  CHARTER_ONWARD_CONTRACTS_MIN,
  CHARTER_PAID_REFRESH_COST,
  CHARTER_PRESTIGE_MIN_LEVEL,
  CHARTER_REFRESH_ALLOWANCE,
  CHARTER_REFRESH_INTERVAL_MS,
} from '#shared/balancing/boards.ts';
import { PAYOUT_MIN, PAYOUT_PER_NM, XP_TIER_MULTIPLIER } from '#shared/balancing/rewards.ts';
import { PILOT_TRAVEL_FEEDER_PER_NM, PILOT_TRAVEL_PER_NM } from '#shared/balancing/travel.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { Lede, Note, Section, SmallPrint } from '../kit/blocks.tsx';
import { ChapterCrumb, Crumb } from '../kit/crumbs.tsx';
import { percent, ratePerNm } from '../kit/figures.ts';
import { Bullet, Bullets, SystemRow, SystemRows } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';

/**
 * Cells line up with the two headings of the table in "Filtering the board": the filter's name
 * first, its effect second. They are plain strings, so a Crumb or bold text cannot be used here as
 * it is in the prose. The "In my sim" row is told at greater length in CHARTER_QUESTIONS under
 * 'in-my-sim-filter', and the pin in the last row under 'contract-vanished-after-refresh', so a
 * change to either rule has to reach both places.
 */
const FILTERS = [
  ['Aircraft', 'Only the types you pick. The best way to tame a big board.'],
  ['Distance', 'Short, medium or long routes.'],
  ['Region / search', 'One part of the world, or a search by airport code, name, city or country.'],
  ['From here', 'Only jobs that leave from where you stand. The button carries that airport’s code.'],
  ['In my sim', 'Only types ticked in your hangar, so everything left is something you can load.'],
  [
    'Pinned',
    'Not a filter, but a place in the queue: pinned jobs come first in any order, and no refresh pushes them off.',
  ],
];

/**
 * Keeps just the number of free refreshes from each allowance entry, because the text quotes a
 * range and not the steps between. The range is found with Math.min and Math.max, so the order of
 * the entries does not matter: counts of 4, 2 and 3 would read "2 to 4". At least one entry is
 * required, since the minimum of an empty list is Infinity and the maximum is -Infinity, and those
 * would land in the sentence.
 */
const ALLOWANCES = CHARTER_REFRESH_ALLOWANCE.map(({ refreshes }) => refreshes);

/**
 * Figures reach the page by different routes, and a new one should follow the route of its kind.
 * Counts, hours and levels are printed raw, except the board limit, which goes through
 * formatNumber. Location shares are ratios and pass through percent. Money and distances need the
 * formatter, and ratePerNm is handed that same formatter as an argument, so every rate in the
 * chapter is written in one style.
 */
export function CharterChapter() {
  // A hook must run on each render in the same order, so this call stays at the top, ahead of any
  // condition or early return added later. It is also why text that needs currency or distance is
  // put together inside the component and not beside FILTERS.
  const format = useFormat();
  // Some sentences do arithmetic or lean on a property of the constants. The window is
  // milliseconds divided by HOUR_MS, so 43,200,000 would read as 12 hours, and an interval that is
  // not a whole number of hours would print a fraction. The deadline is a base plus route length
  // over the distance per hour: with 24 hours and 500 NM, a 1,500 NM route stays up for 27. The
  // miles hint quotes the supersonic multiplier alone, which is true only while that is the
  // highest and a light single counts as 1.
  return (
    <>
      <Section title="Their aircraft, your hands">
        <Lede>
          Charter is freelance flying. An operator has an aircraft, some passengers and nobody for the left seat. You
          fly the one leg, you are paid by the mile, and neither of you owes the other a thing. If you hold the rating,
          the job is yours for the taking.
        </Lede>
        <p>
          The page has two tabs. This chapter is about <b>Operator</b>. <b>Own aircraft</b> runs on quite different
          economics and has the next chapter to itself.
        </p>
      </Section>

      <Section title="Where the contracts come from">
        <p>
          Every aircraft variant that you are rated on brings a batch of {CHARTER_CONTRACTS_PER_VARIANT_MIN} to{' '}
          {CHARTER_CONTRACTS_PER_VARIANT_MAX} contracts, so the board is as big as your licence. One light-aircraft
          class rating covers dozens of variants and can fill more pages than several jet ratings together. A refresh
          trims the board to {formatNumber(CHARTER_MAX_BOARD_SIZE)} contracts.
        </p>
        <Note>
          The board does not hear about a new rating by itself. Press <b>Refresh</b>, and the next batch includes the
          new type.
        </Note>
      </Section>

      <Section title="Refreshing">
        <p>
          A refresh happens when you ask for one, and it <i>adds</i> to the board. The new batch goes on top, expired
          offers are swept away, and if that leaves too many, the oldest unpinned ones drop off the bottom.
        </p>
        <p>
          Operators will only take so many calls. You have {Math.min(...ALLOWANCES)} to {Math.max(...ALLOWANCES)} free
          refreshes, more with better standing, in a {CHARTER_REFRESH_INTERVAL_MS / HOUR_MS}-hour window that opens with
          the first. Each one beyond that costs {format.currency(CHARTER_PAID_REFRESH_COST)}.
        </p>
        <Note>
          The countdown beside the button is the time until your free refreshes come back. It does not refresh anything.
          Work arrives unasked in two cases only: an empty board restocks when you open it, and a flight that was not
          for an airline brings {CHARTER_ONWARD_CONTRACTS_MIN} to {CHARTER_ONWARD_CONTRACTS_MAX} onward jobs from the
          airport where you landed.
        </Note>
        <p>
          <b>Pinning</b> a contract keeps it safe from refreshes. It does not stop the clock: a pinned offer still
          expires at its deadline.
        </p>
      </Section>

      <Section title="What the routes look like">
        <p>Charters run between airports with scheduled airline service, and three rules shape them.</p>
        <Bullets>
          <Bullet>
            <b>Range cuts both ways.</b> Each category uses only a band of its range, so nobody asks you to hop a
            wide-body across the bay. If all you see is long-haul, look at the aircraft before you blame the board.
          </Bullet>
          <Bullet>
            <b>Most trips are short.</b> There are fewer medium ones, and fewer long ones still.
          </Bullet>
          <Bullet>
            <b>The big airports are earned.</b> Below level {CHARTER_PRESTIGE_MIN_LEVEL} you are not sent to a large
            international airport while anywhere else is in range. You may always depart from one, so you cannot be
            stranded there.
          </Bullet>
        </Bullets>
        <Note>
          That rule is applied when a batch is drawn. On reaching level {CHARTER_PRESTIGE_MIN_LEVEL}, refresh the board
          to let the big names in.
        </Note>
      </Section>

      <Section title="Working from where you are">
        <p>
          About {percent(CHARTER_CURRENT_LOCATION_BIAS_RATIO)} of each batch leaves from the airport where you stand,
          provided it suits the type. Up to level {CHARTER_EARLY_CAREER_MAX_LEVEL}, when a fare hurts most, it is{' '}
          {percent(CHARTER_EARLY_CAREER_LOCATION_BIAS_RATIO)}. The <b>From here</b> filter shows just those jobs. No job
          is posted twice, so a field with few neighbours offers fewer, and a refresh adds only the ones that are not on
          the board yet.
        </p>
        <p>
          Every completed flight leaves you at its arrival, so the local work follows you. Keep taking the next job out
          and you can wander across a continent without buying a ticket.
        </p>
      </Section>

      <Section title="Pay and miles">
        <SystemRows>
          <SystemRow
            label="Payout"
            value={ratePerNm(PAYOUT_PER_NM, format)}
            hint={`On distance alone, and never less than ${format.currency(PAYOUT_MIN)}. The size of the aircraft plays no part.`}
          />
          <SystemRow
            label="Miles"
            value="Scaled by aircraft class"
            hint={`The same distance earns more in a higher class, up to ${XP_TIER_MULTIPLIER.supersonic} times what a light single earns.`}
          />
          <SystemRow
            label="Travel to the departure"
            value={ratePerNm(PILOT_TRAVEL_PER_NM, format)}
            hint={`Only when you are somewhere else, and only if you agree. A hop to or from a field without airline service costs ${ratePerNm(PILOT_TRAVEL_FEEDER_PER_NM, format)}.`}
          />
        </SystemRows>
        <SmallPrint>
          Fly the same route in a bigger aircraft and you earn more miles but not a penny more. For pay that grows with
          the aircraft, see <ChapterCrumb id="own-aircraft" />.
        </SmallPrint>
      </Section>

      <Section title="Deadlines">
        <p>
          An offer stays up for {CHARTER_DEADLINE_BASE_HOURS} hours, plus one for every{' '}
          {format.distance(CHARTER_DEADLINE_NM_PER_HOUR)} of its route. Then it expires and comes off the board.
        </p>
        <Note>
          The deadline is for taking the job, not for flying it. Once accepted, a contract never expires, costs nothing
          for being late and pays in full. The charter desk will probably send a reminder soon after you accept. It is
          only being keen.
        </Note>
      </Section>

      <Section title="Filtering the board">
        <Table head={['Filter', 'What it does']} cols={[0.8, 1.6]} rows={FILTERS} />
      </Section>

      <Section title="Accepting">
        <p>
          Select a contract to see it in the detail panel, or press <Crumb>Details</Crumb> for the full briefing.{' '}
          <b>Accept flight</b> asks you to confirm, and states the fare if you have to travel first. You cannot accept
          while another flight is open.
        </p>
        <p>An accepted contract leaves the board for good. If you release it later, it does not come back.</p>
      </Section>
    </>
  );
}
