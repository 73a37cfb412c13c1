/*
 * Writes the chapter on type ratings: the ladder of classes, the check ride, prices, sponsorship
 * and the reasons a rating is locked. The ladder is drawn from the shared tier data and unlock
 * costs, and the check ride limits and ratios are inserted into the sentences from the balancing
 * constants. Prices and lock reasons are short fixed tables. The ladder comes first because later
 * sections refer back to it.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { TIER_DISPLAY_ORDER, TIERS } from '#shared/aircraft/tiers.ts';
import {
  CHECKRIDE_ATTEMPTS_PER_ENROLMENT,
  CHECKRIDE_RETAKE_RATIO,
  CHECKRIDE_STANDARD,
  SPONSORED_RATING_COST_RATIO,
  TIER_UNLOCK_COST,
} from '#shared/balancing/ratings.ts';
import { Lede, Note, Section, SmallPrint } from '../kit/blocks.tsx';
import { ChapterCrumb, Crumb } from '../kit/crumbs.tsx';
import { percent } from '../kit/figures.ts';
import { Bullet, Bullets } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';

/**
 * The first row sends the reader to “the table above”, so the ladder must stay earlier in the
 * chapter than this table. The two cases exclude each other: a first rating pays the class unlock
 * and gets its family with it, and a later one pays the family price alone.
 */
const PRICES = [
  [
    'First rating in a class',
    'The unlock cost in the table above. It opens the class and includes the family you train on.',
  ],
  ['Another rating in a class you already hold', 'Only that family’s own price.'],
];

/**
 * The order is the content here, since only the first reason that applies is shown. A pilot who is
 * short of both levels and money is told about the level. The numbers are typed as text, so moving
 * a row means renumbering it, and the order has to match the check that picks the reason.
 */
const LOCKS = [
  ['1', 'Your level is below what the family asks for.'],
  ['2', 'The class is still closed, because you hold nothing in the class beneath it.'],
  ['3', 'Your balance does not cover the fee.'],
];

/**
 * A component and not a module constant like the other tables, because its prices need the
 * currency formatter, which comes from a hook and can only be obtained during render.
 */
function LadderTable() {
  const { currency } = useFormat();
  const rows = TIER_DISPLAY_ORDER.map((tier) => {
    // prereq is the key of another tier, not a name to display, so it needs its own lookup in
    // TIERS to become a label. A tier without one can be entered directly and shows “nothing”.
    const { label, prereq, examples } = TIERS[tier];
    const cost = TIER_UNLOCK_COST[tier];
    // Cell order must match the four headings below. A class with a prerequisite and a cost of
    // 50,000 shows the other class's label and the formatted price; one with neither reads
    // “nothing” and “free”, so a zero amount is not printed.
    return [label, prereq ? TIERS[prereq].label : 'nothing', cost > 0 ? currency(cost) : 'free', examples];
  });
  return <Table head={['Class', 'Opened by', 'Unlock cost', 'Examples']} cols={[0.8, 0.8, 0.7, 1.2]} rows={rows} />;
}

/**
 * The number of classes and the route to the airlines are written out by hand, unlike the table.
 * The eight classes named on the main route plus business jets make the nine in the opening
 * sentence, so adding or removing a tier means changing both places.
 */
export function RatingsChapter() {
  // The check ride limits are inclusive: “no harder than” and “at least” mean that a landing or
  // score exactly on the limit passes. The retake and sponsorship constants are shares of the fee,
  // so a ratio of 0.5 on a 10,000 course would leave 5,000 to pay. The bond figures are left to
  // the airlines chapter, which is linked by its id.
  return (
    <>
      <Section title="The ladder">
        <Lede>
          Aircraft come in nine classes, each opened by the one before it, so no amount of money takes you straight from
          a trainer to a jumbo. You climb on the <Crumb>Training</Crumb> page, where the fee buys a course and a passed
          check ride earns the rating.
        </Lede>
        <LadderTable />
        <p>
          A course gives you {CHECKRIDE_ATTEMPTS_PER_ENROLMENT} attempts at a short flight with an examiner aboard. To
          pass, land at the filed destination no harder than {CHECKRIDE_STANDARD.maxLandingRateFpm} fpm and{' '}
          {CHECKRIDE_STANDARD.maxLandingG} g, stay inside the discipline allowances and score at least{' '}
          {CHECKRIDE_STANDARD.minScore}. If you use up the attempts, a fresh set costs {percent(CHECKRIDE_RETAKE_RATIO)}{' '}
          of the fee.
        </p>
        <p>
          The ride starts where you stand. If the school finds no destination in range of a remote field, fly a charter
          towards busier country and book again there.
        </p>
      </Section>
      <Section title="The spine and the branch">
        <p>
          The road to the airlines runs through single piston, twin piston, turboprop, regional jet, narrow-body,
          wide-body and heavy, and ends at supersonic.
        </p>
        <Note>
          Business jets are a side road off the turboprops. They open nothing further and no other class needs them.
          Take that turning because you want to fly one.
        </Note>
      </Section>
      <Section title="What one rating covers">
        <Bullets>
          <Bullet>
            <b>Pistons are rated by class.</b> One single-piston rating covers every light single, and one twin-piston
            rating every light twin.
          </Bullet>
          <Bullet>
            <b>From turboprops up, it is one family at a time.</b> The 737s are a family and the A320s are another, and
            knowing one earns you no credit on the other.
          </Bullet>
          <Bullet>
            <b>A family that spans two classes belongs to the higher.</b> That is the class you must be able to enter.
          </Bullet>
        </Bullets>
        <Note>
          Your level is checked once, against the family’s least demanding member. With the rating in hand you may fly
          and buy every variant.
        </Note>
      </Section>
      <Section title="What it costs">
        <p>There are two prices, and which you pay depends on whether you already hold something in the class.</p>
        <Table head={['Situation', 'Price']} cols={[1, 1.4]} rows={PRICES} />
        <Note>
          The first rating in a class often costs more than those that follow, and costs the same whichever family you
          choose. So enter on the family you want most, not the cheapest.
        </Note>
      </Section>
      <Section title="Getting your employer to pay">
        <p>
          If your airline operates any member of a family, you pay only {percent(SPONSORED_RATING_COST_RATIO)} of the
          fee. That goes for class unlocks too, which is where it saves the most.
        </p>
        <Bullets>
          <Bullet>
            Only your <i>present</i> employer counts. The discount leaves when you do.
          </Bullet>
          <Bullet>It goes family by family. An airline will not help with an aircraft that it does not fly.</Bullet>
        </Bullets>
        <Note>
          While you are employed, collect your airline’s families. Leave the others for a gap between jobs or, better
          still, for a later employer that flies them.
        </Note>
      </Section>
      <Section title="Paying your way, or being trained">
        <p>
          Join an airline with no rating on its fleet and it owes you one course. You choose the family and pay nothing,
          and your roster is built when you pass the check ride. It is usually the cheapest way up a class, but it comes
          with a training bond that makes leaving early expensive. <ChapterCrumb id="airlines" /> has the figures.
        </p>
        <p>Arrive already rated on one of its types and there is no training, and so no bond.</p>
      </Section>
      <Section title="Why a rating is locked">
        <p>A locked rating gives one reason, the first of these that applies.</p>
        <Table head={['Order', 'Reason']} cols={[0.35, 2]} rows={LOCKS} />
        <SmallPrint>
          Money comes last because there is no point in saving up for something that is still five levels away.
        </SmallPrint>
      </Section>
      <Section title="Flying what you are not rated on">
        <p>
          Outside a check ride, the question never gets as far as the simulator. Charters are posted only for types you
          hold, an aircraft of your own cannot take a job without its rating, the showroom will not sell you one, and
          your roster uses only what you are qualified to fly.
        </p>
      </Section>
    </>
  );
}
