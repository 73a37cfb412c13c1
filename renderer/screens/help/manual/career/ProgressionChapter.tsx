/*
 * Writes the chapter on miles, levels, ranks and hours. The level curve and the class multipliers
 * are computed once at module load from the shared levelling and reward rules, and the two rank
 * ladders are built from their threshold lists on render. The tables therefore follow the game's
 * own numbers, while the prose between them is fixed. Anyone changing those rules has to reread
 * the sentences as well as the tables.
 */
import { formatNumber } from '#renderer/format/numbers.ts';
import { TIER_DISPLAY_ORDER, TIERS } from '#shared/aircraft/tiers.ts';
import { CHARTER_PRESTIGE_MIN_LEVEL } from '#shared/balancing/boards.ts';
import { XP_MIN, XP_TIER_MULTIPLIER } from '#shared/balancing/rewards.ts';
import { MAX_LEVEL, totalXpForLevel, xpForNextLevel } from '#shared/pilot/levels.ts';
import { AIRLINE_RANK_THRESHOLDS, CHARTER_RANK_THRESHOLDS, type RankThreshold } from '#shared/pilot/ranks.ts';
import { Lede, Note, Section, SmallPrint } from '../kit/blocks.tsx';
import { Column, Columns } from '../kit/columns.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { multiplier } from '../kit/figures.ts';
import { Bullet, Bullets } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';

/**
 * Samples start at 2, since each row shows the cost of leaving the level below. MAX_LEVEL closes
 * the list and has to stay above 25, or the rows would repeat or run out of order.
 */
const LEVEL_SAMPLES = [2, 3, 5, 10, 15, 20, 25, MAX_LEVEL];

/**
 * The cost is asked for the level below: the row for 5 shows xpForNextLevel(4), the step from 4 to
 * 5, beside the total needed for 5. Passing 5 would show the price of reaching 6. The costs do not
 * add up to the totals, because steps between samples, such as 6 to 9, are left out.
 */
const CURVE = LEVEL_SAMPLES.map((level) => [
  String(level),
  formatNumber(xpForNextLevel(level - 1)),
  formatNumber(totalXpForLevel(level)),
]);

/**
 * Uses the same class order as the ladder in RatingsChapter, so both tables list the classes
 * alike. Each tier key is looked up twice, once for its label and once for its multiplier.
 */
const MULTIPLIERS = TIER_DISPLAY_ORDER.map((tier) => [TIERS[tier].label, multiplier(XP_TIER_MULTIPLIER[tier], 2)]);

/**
 * The first two rows describe one total rounded in two ways: 120.7 hours is 121 in the logbook and
 * 120 on the career page. Only employer hours are a separate count, which the section's opening
 * sentence relies on.
 */
const HOURS = [
  ['Logbook', 'Block time from the start of each flight to its close, plus any hours the career began with.'],
  ['Career page', 'The same total, rounded down. The logbook rounds to the nearest hour.'],
  ['Employer hours', 'Only the rostered legs flown for your present airline. Each new contract starts again at zero.'],
];

/**
 * Shared by both ladders so they keep the same layout. It returns a Column, and the chapter sets
 * the two side by side inside Columns.
 */
function Ladder({ title, ranks }: { title: string; ranks: readonly RankThreshold[] }) {
  // A threshold of 0 becomes “from the start”, as “0” would name a level nobody has to reach; a
  // threshold of 12 is shown as “12”. Rows keep the order of the list passed in.
  const rows = ranks.map((rank) => [rank.title, rank.minLevel > 0 ? String(rank.minLevel) : 'from the start']);
  return (
    <Column title={title}>
      <Table head={['Rank', 'From level']} cols={[1.2, 1]} rows={rows} figuresFrom={1} />
    </Column>
  );
}

/**
 * Several statements here rest on rules held elsewhere. XP_MIN is quoted as the least a hop is
 * worth, and CHARTER_PRESTIGE_MIN_LEVEL as the level that opens the big airports. The example of a
 * Captain becoming a Senior Charter Captain is typed by hand, so it has to be checked against both
 * ladders when a title or threshold moves.
 */
export function ProgressionChapter() {
  // The multiplier table applies to operator charters, roster legs and mailed jobs. The note after
  // it has to stay close by, because on the own-aircraft board the class raises pay and leaves
  // miles alone.
  return (
    <>
      <Section title="Miles">
        <Lede>
          Miles are your experience, and the only thing that raises your level. Every job shows its miles before you
          accept it, and every completed flight credits them in full, whether it was a masterpiece or merely an arrival.
        </Lede>
      </Section>
      <Section title="The curve">
        <p>
          Each level costs more than the last. The first few go by in a flight or two apiece; the later ones are
          measured in oceans. The top is level {MAX_LEVEL}.
        </p>
        <Table head={['Reaching level', 'Costs', 'Total from zero']} rows={CURVE} figuresFrom={1} />
        <SmallPrint>Your level is worked out from your total miles, so the two can never disagree.</SmallPrint>
      </Section>
      <Section title="What pays miles">
        <Bullets>
          <Bullet>
            <b>Distance</b> is the base of every job, and even the shortest hop is worth {XP_MIN}.
          </Bullet>
          <Bullet>
            <b>The aircraft’s class</b> multiplies it on operator charters, roster legs and jobs offered by mail.
          </Bullet>
          <Bullet>
            <b>A leg’s place in the block</b> adds a little, so the end of a rotation is worth slightly more than its
            beginning.
          </Bullet>
        </Bullets>
        <Table head={['Class', 'Miles multiplier']} cols={[1.4, 0.6]} rows={MULTIPLIERS} figuresFrom={1} />
        <Note>
          The own-aircraft board works differently. There the class multiplies your pay and does nothing for your miles,
          which grow with the passengers carried instead. A handful of passengers earns little more than the bare
          distance, while a full airliner earns a great deal.
        </Note>
      </Section>
      <Section title="Flying badly does not slow you down">
        <p>
          Miles and pay are settled before you leave the gate, so a month of dreadful landings levels you up as fast as
          a month of perfect ones. The bill goes to your standing instead, and standing decides what work you are
          trusted with.
        </p>
      </Section>
      <Section title="What levels unlock">
        <Bullets>
          <Bullet>
            <b>Ratings.</b> Each has a minimum level before you can enrol.
          </Bullet>
          <Bullet>
            <b>Employers.</b> Every carrier sets a minimum level, and looks at that first.
          </Bullet>
          <Bullet>
            <b>Destinations.</b> The big international airports become regular charter destinations from level{' '}
            {CHARTER_PRESTIGE_MIN_LEVEL}.
          </Bullet>
          <Bullet>
            <b>Pay.</b> Seniority raises your rate, but only once a contract review has caught up with your level.
          </Bullet>
          <Bullet>
            <b>Rank.</b> A promotion is what prompts your airline to offer that review.
          </Bullet>
        </Bullets>
        <SmallPrint>
          Each level-up shows what it has opened, such as aircraft now within reach and carriers now willing to talk.
        </SmallPrint>
      </Section>
      <Section title="Two rank ladders">
        <p>
          Your title depends on your level and on whether you have an employer. These are two separate ladders with
          their rungs at different heights, not one ladder with two sets of names.
        </p>
        <Columns>
          <Ladder title="Employed" ranks={AIRLINE_RANK_THRESHOLDS} />
          <Ladder title="Independent" ranks={CHARTER_RANK_THRESHOLDS} />
        </Columns>
        <Note>
          Resigning is a step across, not down. A Captain who leaves becomes a Senior Charter Captain and loses no
          level. The title only describes the work you are doing now.
        </Note>
      </Section>
      <Section title="Hours">
        <p>You will see hours in three places, and one of them counts something different.</p>
        <Table head={['Where', 'What it counts']} cols={[0.8, 1.6]} rows={HOURS} />
        <SmallPrint>
          Employer hours are the ones that pay off a training bond and earn long-service recognition.
        </SmallPrint>
      </Section>
      <Section title="Where to look">
        <p>
          <Crumb>Career</Crumb>, behind your pilot card at the foot of the sidebar, holds your licence, rank and
          standing, the story so far and the distance to your next level.
        </p>
      </Section>
    </>
  );
}
