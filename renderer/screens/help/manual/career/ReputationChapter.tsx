/*
 * Renders the manual chapter about a pilot's standing: how it is graded, what changes it, what it
 * decides, and how it leads to mailed offers or dismissal. Balancing constants and the two grading
 * functions feed row arrays that are built once when the module loads, and the component hands
 * those arrays to its tables. Figures in the running text come from the same constants, so tables
 * and prose agree after a balancing change. The chapter takes no props and keeps no state, so it
 * explains the general rules and does not read the player's own standing.
 */
import { STARTING_REPUTATION } from '#shared/balancing/careerStart.ts';
import {
  INBOX_OFFER_BONUS_SCORE_THRESHOLD,
  INBOX_OFFER_SPECIAL_BONUS_REPUTATION,
  OFFER_TIERS,
} from '#shared/balancing/inbox/offers.ts';
import {
  INBOX_PERF_MIN_FLIGHTS,
  INBOX_PERF_TERMINATE_AVG,
  INBOX_PERF_TERMINATE_REPUTATION,
  INBOX_PERF_WARN_AVG,
  INBOX_PERF_WARN_REPUTATION,
  INBOX_PERF_WINDOW,
} from '#shared/balancing/inbox/thresholds.ts';
import {
  CANCEL_REPUTATION_HIT_AIRLINE,
  CANCEL_REPUTATION_HIT_CHARTER,
  SCORE_REPUTATION_MAX_DELTA,
  SCORE_REPUTATION_PAR,
  SKIP_LEG_REPUTATION_HIT,
} from '#shared/balancing/penalties.ts';
import { reputationGrade } from '#shared/pilot/reputationGrade.ts';
import { reputationStanding } from '#shared/pilot/reputationStanding.ts';
import { Lede, Note, Section, SmallPrint } from '../kit/blocks.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { multiplier, percent, signed } from '../kit/figures.ts';
import { Bullet, Bullets } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';
import { OFFERS_FROM_STANDING } from './offersFromStanding.ts';

/** One standing from each grade. */
const GRADE_SAMPLES = [95, 85, 75, 65, 55, 48, 40, 30, 15];

/**
 * Passes each sample through both grading functions, so the row for 95 holds the text 95, the
 * grade label for 95 and the wording for 95. The grade boundaries are not read here: if they move,
 * two samples could land in one grade and another grade could vanish from the table, so the
 * samples must be checked along with them.
 */
const GRADES = GRADE_SAMPLES.map((standing) => [
  String(standing),
  reputationGrade(standing).label,
  reputationStanding(standing),
]);

/**
 * Fixed penalties are stored as positive sizes and negated here, so a hit of 4 would reach signed
 * as -4. Resigning and offered jobs are put in words because their amounts vary, with length of
 * service and with standing. The ±1 and the small gains are plain text and need editing by hand if
 * those rules change.
 */
const CHANGES = [
  ['Completing a flight', `up to ±${SCORE_REPUTATION_MAX_DELTA}, around a par of ${SCORE_REPUTATION_PAR}`],
  ['Cancelling a charter flight', signed(-CANCEL_REPUTATION_HIT_CHARTER)],
  ['Cancelling a rostered leg', signed(-CANCEL_REPUTATION_HIT_AIRLINE)],
  ['Skipping a leg past your allowance', signed(-SKIP_LEG_REPUTATION_HIT)],
  ['Resigning', 'a hit that shrinks the longer you served'],
  ['Being dismissed', 'nothing'],
  ['Flying an offered job well', 'a bonus that depends on your standing'],
  ['Milestones, recognition, accepting a swap', 'small gains'],
  ['A complaint or a piece of fan mail', '±1, occasionally'],
];

/** The tiers below the least standing of any special job never produce an offer, so they are not shown. */
const OFFER_LADDER = OFFER_TIERS.filter(({ floor }) => floor >= OFFERS_FROM_STANDING).map((tier) => [
  String(tier.floor),
  multiplier(tier.payoutMult, 2),
  percent(tier.offerChance),
  signed(tier.reputationBonus + INBOX_OFFER_SPECIAL_BONUS_REPUTATION),
]);

/**
 * Each row holds the measure, its warning limit and its dismissal limit, in the order of the
 * table's headings. The limits are worded as below, so a value exactly on a limit has not crossed
 * it. The rows are separate grounds, and crossing the dismissal limit of either one is enough.
 */
const DISMISSAL_LADDERS = [
  [
    `Rolling average of your last ${INBOX_PERF_WINDOW} flights`,
    `below ${INBOX_PERF_WARN_AVG}`,
    `below ${INBOX_PERF_TERMINATE_AVG}`,
  ],
  ['Standing', `below ${INBOX_PERF_WARN_REPUTATION}`, `below ${INBOX_PERF_TERMINATE_REPUTATION}`],
];

/**
 * The sections run from what standing is, through what moves it and what it brings, to recovery
 * and dismissal. The offer ladder starts at OFFERS_FROM_STANDING, the lowest requirement among the
 * special routes, and the recovery advice quotes the same value. The last ladder column adds one
 * fixed bonus to each tier's own: 3 and 2 would show as 5. The fixed part is equal in every row,
 * so only the tier bonus can make that column fall as standing rises.
 */
export function ReputationChapter() {
  // The explicit spaces in braces matter, because JSX drops whitespace next to a line break and a
  // figure would otherwise run into the word beside it. Level thirteen, in the paragraph on
  // hiring, is typed out and does not follow a constant. Each table needs as many entries in head
  // and cols as its rows have cells.
  return (
    <>
      <Section title="Your good name">
        <Lede>
          Standing, or reputation, is what the industry thinks of you: one number from 0 to 100, shown as a letter
          grade. It decides which employers take an interest and what work comes to you unasked. Everyone starts at{' '}
          {STARTING_REPUTATION}.
        </Lede>
        <Table head={['Score', 'Grade', 'Reads as']} cols={[0.4, 0.4, 1.4]} rows={GRADES} />
      </Section>
      <Section title="What moves it">
        <Table head={['Event', 'Change']} cols={[1.1, 1]} rows={CHANGES} />
        <SmallPrint>A flight with no recorded touchdown changes nothing, as there is no landing to grade.</SmallPrint>
      </Section>
      <Section title="What it decides">
        <Bullets>
          <Bullet>
            <b>Who will hire you.</b> The bigger the carrier, the more it expects. The hiring board shows the figure and
            locks the airline until you reach it. Those that recruit below level thirteen ask for none.
          </Bullet>
          <Bullet>
            <b>What you are offered.</b> Hand-picked jobs come by mail and never reach a board. Standing sets how
            readily they come, in what aircraft and at what price.
          </Bullet>
          <Bullet>
            <b>Whether you keep your job.</b> Let it sink far enough and that alone is grounds for dismissal.
          </Bullet>
        </Bullets>
      </Section>
      <Section title="The offer ladder">
        <p>
          Offers begin at a standing of {OFFERS_FROM_STANDING}. From there three things improve as you climb: the pay,
          the chance of an offer and the size of aircraft you are trusted with. One thing shrinks.
        </p>
        <Table
          head={['From', 'Pay', 'Offer chance', 'Standing earned']}
          cols={[0.4, 0.5, 0.6, 0.7]}
          rows={OFFER_LADDER}
          figuresFrom={1}
        />
        <Note>
          The standing in the last column is earned by flying the job to a score of {INBOX_OFFER_BONUS_SCORE_THRESHOLD}{' '}
          or better. It falls as you rise: a pilot on the way back up gets a real lift, while one at the top has less
          left to prove and is paid in money instead.
        </Note>
      </Section>
      <Section title="Recovering">
        <p>
          A bad patch leaves no mark beyond the number itself. The way back is ordinary work from the boards, cleanly
          flown, at up to {SCORE_REPUTATION_MAX_DELTA} points a flight.
        </p>
        <Bullets>
          <Bullet>Fly short, easy sectors. Standing follows the score, not the size of the job.</Bullet>
          <Bullet>Cancel nothing. One cancelled roster leg undoes several good flights.</Bullet>
          <Bullet>
            Expect a quiet inbox. No jobs are offered below {OFFERS_FROM_STANDING}, and they return when you do.
          </Bullet>
        </Bullets>
      </Section>
      <Section title="Losing the job">
        <p>An airline can let you go on either of two grounds, and does not need both.</p>
        <Table head={['Ladder', 'Warning at', 'Dismissal at']} cols={[1.2, 0.7, 0.7]} rows={DISMISSAL_LADDERS} />
        <p>
          The average covers only flights for your present employer, and there is no review until you have flown{' '}
          {INBOX_PERF_MIN_FLIGHTS} of them, so a nervous first day cannot sink you. Nobody is dismissed without a
          warning first.
        </p>
        <SmallPrint>
          Your standing is on the <Crumb>Dashboard</Crumb>, and in more detail under <Crumb>Career</Crumb>.
        </SmallPrint>
      </Section>
    </>
  );
}
