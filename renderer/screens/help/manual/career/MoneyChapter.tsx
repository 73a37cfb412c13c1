/*
 * Writes the money chapter of the manual, from the ledger through income, charges and debt to
 * buying, selling and wear. Tables are prepared once as arrays of cells when the module loads, and
 * the component places them between paragraphs. Many figures come from the shared balancing
 * constants, so a change there reaches the text by itself, but the sentences around them are fixed
 * and must still be true afterwards. The hangar sections are slotted in before the encyclopaedia.
 */
import { conditionGradeLabels } from '#renderer/ui/aircraft/conditionGrades.ts';
import { STARTING_MONEY_AIRLINE_PATH } from '#shared/balancing/careerStart.ts';
import {
  type ConditionGrade,
  DEALER_CUT_RATIO,
  HOURS_WEAR_MAX,
  USED_AIRCRAFT_BATCH_SIZE,
  USED_AIRCRAFT_REFRESH_INTERVAL_MS,
  USED_GRADE_BANDS,
  USED_MARKET_SHIFT_MAX_PCT,
} from '#shared/balancing/market.ts';
import { CANCEL_MONEY_PENALTY_MULTIPLIER } from '#shared/balancing/penalties.ts';
import { CHARTER_OWN_AIRCRAFT_MULT } from '#shared/balancing/rewards.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { Money } from '../kit/amounts.tsx';
import { Lede, Note, Section, SmallPrint } from '../kit/blocks.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { multiplier, percent } from '../kit/figures.ts';
import { Bullet, Bullets } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';
import { HangarSections } from './HangarSections.tsx';

/**
 * Rows are source, then notes, matching the table's head. The own-aircraft row says “up to” and
 * reads the supersonic multiplier, so the sentence holds only while no other class has a higher
 * one. The selling row points to “Selling, below”, which ties it to that section's title and to
 * its place after this table.
 */
const INCOME = [
  ['Charter payout', 'Paid by distance at one rate, whatever the aircraft.'],
  [
    'Roster leg',
    'A distance rate and a landing bonus. A bigger carrier raises both, and your seniority raises the rate.',
  ],
  [
    'Own-aircraft charter',
    `The only pay that grows with the aircraft, up to ${multiplier(CHARTER_OWN_AIRCRAFT_MULT.supersonic, 0)} the base.`,
  ],
  ['Selling an aircraft', 'Always less than you paid. See Selling, below.'],
  ['Bonuses', 'For signing, milestones, streaks and recognition. They come by mail, and most have to be claimed.'],
];

/**
 * The cancellation charge is stored as a share of the payout and formatted by percent, so 0.25
 * would read as 25% of the flight's payout. The remaining rows carry no figures, only the rule
 * that triggers each charge, and need editing by hand if such a rule changes.
 */
const CHARGES = [
  ['Aircraft', 'The whole price at once. There is no finance and no trade-in.'],
  ['Type ratings', 'The course fee: a class unlock, or the family’s own price.'],
  [
    'Getting yourself somewhere',
    'A fare by the mile when a charter leaves from another airport, or when you are out of position after skipping or cancelling a roster leg.',
  ],
  ['Ferrying an aircraft', 'By the mile and by size. For the largest types it is eye-watering.'],
  ['Cancelling', `${percent(CANCEL_MONEY_PENALTY_MULTIPLIER)} of the flight’s payout.`],
  ['Skipping legs', 'Only once the free allowance is used up.'],
  ['Leaving an employer', 'Severance, plus whatever is left of a training bond.'],
  ['Fines', 'For repeated discipline findings on rostered flights.'],
];

/**
 * One row per grade, in the order the bands are declared. A band of 2 to 5 years with discounts of
 * 0.07 to 0.15 becomes “2 to 5 years” and “7 to 15%”. The lower bound is multiplied and rounded
 * here so that only the upper one carries the percent sign; without rounding, 0.07 * 100 would
 * print as 7.000000000000001. Object.entries returns plain string keys, hence the cast before the
 * label lookup.
 */
const USED_GRADES = Object.entries(USED_GRADE_BANDS).map(([grade, band]) => [
  conditionGradeLabels[grade as ConditionGrade],
  `${band.ageMin} to ${band.ageMax} years`,
  `${Math.round(band.discountMin * 100)} to ${percent(band.discountMax)}`,
]);

/**
 * Two sums in the text depend on the sign or size of a constant. The starting money is negated, so
 * an opening balance of -50,000 reads as 50,000 in debt. The best resale is one minus the dealer
 * cut: a cut of 0.1 gives 90%, and the claim that you cannot sell at a profit needs that cut to
 * stay above zero.
 */
export function MoneyChapter() {
  // Units differ between the constants used below. Ratios such as HOURS_WEAR_MAX go through
  // percent, while USED_MARKET_SHIFT_MAX_PCT is already a percentage and gets a literal sign;
  // passing it through percent would multiply it by a hundred. The refresh interval is divided by
  // HOUR_MS without rounding, so 86,400,000 ms reads as 24 hours and an interval of ninety minutes
  // would read as 1.5.
  return (
    <>
      <Section title="The ledger">
        <Lede>
          Every credit and every charge is written down as it happens, with the balance it left behind. Nothing is
          netted off or summarised, so the entries under <Crumb>Finance</Crumb> always add up to what you have.
        </Lede>
      </Section>
      <Section title="Where money comes from">
        <Table head={['Source', 'Notes']} cols={[0.8, 1.8]} rows={INCOME} />
      </Section>
      <Section title="Where it goes">
        <Table head={['Charge', 'Notes']} cols={[0.8, 1.8]} rows={CHARGES} />
        <Note>
          There are no bills for fuel, parking, insurance, leasing or maintenance. An aircraft costs money when you buy
          it and when you have it moved, never while you merely own it. Enjoy that. It is the least realistic thing
          here.
        </Note>
      </Section>
      <Section title="Going broke">
        <p>
          There are no loans, no interest and no bankruptcy. A purchase you cannot afford is refused, so it takes a
          penalty to push you below zero.
        </p>
        <p>
          Even then the career goes on. Your airline pays to get you to each roster leg, as long as you did not skip or
          cancel the one before, and a charter from the airport you are standing at costs nothing to take. There is
          always a way to earn.
        </p>
        <SmallPrint>
          The airline path begins <Money amount={-STARTING_MONEY_AIRLINE_PATH} /> in debt, for the training behind your
          first rating. It bears no interest, and jet legs wear it down.
        </SmallPrint>
      </Section>
      <Section title="Buying new">
        <p>
          The showroom, under <Crumb>Fleet</Crumb>, sells any type you are rated on at list price, with the name and
          registration of your choice. A new aircraft is handed over at its manufacturer’s delivery airport, which may
          be on another continent, so put the ferry in your budget.
        </p>
      </Section>
      <Section title="Buying used">
        <p>
          The used market shows {USED_AIRCRAFT_BATCH_SIZE} aircraft at a time, all of types you are rated on. Each has a
          grade, which sets its age and its discount.
        </p>
        <Table head={['Grade', 'Age', 'Discount off new']} rows={USED_GRADES} figuresFrom={1} />
        <Note>
          The whole batch is replaced when you press <b>Refresh now</b>, and by itself after{' '}
          {USED_AIRCRAFT_REFRESH_INTERVAL_MS / HOUR_MS} hours. A listing that has gone does not come back, so do not
          sleep on one you love.
        </Note>
        <p>
          If a price looks out of line with its grade, read the news: a story can move the whole market by up to{' '}
          {USED_MARKET_SHIFT_MAX_PCT}% for about a week. Look at where the aircraft is parked, too. It could be
          anywhere, including places it had no business landing.
        </p>
      </Section>
      <Section title="Selling">
        <p>
          A sale starts from the price <i>you</i> paid, not from a market value, and three things come off it.
        </p>
        <Bullets>
          <Bullet>
            <b>Age.</b> The aircraft slides down the grades as real time passes.
          </Bullet>
          <Bullet>
            <b>Your hours,</b> up to {percent(HOURS_WEAR_MAX)} of its value. Earlier owners’ hours were in the price
            already.
          </Bullet>
          <Bullet>
            <b>A {percent(DEALER_CUT_RATIO)} dealer cut</b> of what remains.
          </Bullet>
        </Bullets>
        <Note>
          You cannot sell at a profit. Even on the day you bought it, the best you will see is{' '}
          {percent(1 - DEALER_CUT_RATIO)} of your money.
        </Note>
      </Section>
      <Section title="Wear, and what it does not do">
        <p>
          Age and hours lower an aircraft’s value, and that is all they do. Nothing fails, nothing needs servicing and
          nothing is ever grounded. The condition shown in your fleet is a valuation, not an engineer’s report.
        </p>
      </Section>
      <HangarSections />
      <Section title="The aircraft encyclopaedia">
        <p>
          <Crumb>Aircraft</Crumb> is a reference book, and nothing in it is bought or flown. A red <b>NO DATA</b> means
          that a figure has not been recorded for that type. It is a known gap, not an error, and says nothing about the
          aircraft. A field marked as not applicable is different: that type has no such figure.
        </p>
      </Section>
    </>
  );
}
