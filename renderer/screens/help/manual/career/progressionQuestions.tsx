/*
 * Supplies the manual's answers on miles, levels, ranks and flying hours as an array of question
 * entries. Two figures are read from balancing constants when an answer is rendered. Everything
 * else is prose, so a change to the rules behind it means editing the text here.
 */
import { CHARTER_PRESTIGE_MIN_LEVEL } from '#shared/balancing/boards.ts';
import { XP_TIER_MULTIPLIER } from '#shared/balancing/rewards.ts';
import { multiplier } from '../kit/figures.ts';
import { Bullet, Bullets } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

/**
 * Each Answer is a function without arguments or state, so its markup is created when it is called
 * and not when the module loads.
 */
export const PROGRESSION_QUESTIONS: QuestionEntry[] = [
  {
    id: 'fastest-miles',
    q: 'What is the fastest way to earn miles?',
    tags: ['xp', 'level', 'grind'],
    // The wording up to holds only while supersonic has the highest multiplier, and the comparison
    // with a light single only while that class counts as 1. Own-aircraft jobs are set apart
    // because passengers take the place of the class multiplier.
    Answer: () => (
      <>
        <p>Go a long way in the biggest thing you are rated on.</p>
        <Bullets>
          <Bullet>
            <b>Distance is the base.</b> One long leg beats several short ones in the same evening, because less of it
            is spent taxiing and climbing.
          </Bullet>
          <Bullet>
            <b>Class multiplies it,</b> up to {multiplier(XP_TIER_MULTIPLIER.supersonic, 0)} what a light single earns
            on the same route.
          </Bullet>
        </Bullets>
        <p>The later legs of a roster block carry a small bonus too.</p>
        <p>
          Own-aircraft jobs ignore the class and count passengers instead. In a small aircraft that is slow going. Once
          you can afford an airliner and fill it, it is the quickest way of all.
        </p>
      </>
    ),
  },
  {
    id: 'bad-flying-progression',
    q: 'Does flying badly slow my progress?',
    tags: ['score', 'xp', 'penalty'],
    // Miles and payout are settled on acceptance, so a poor score cannot reduce them. The cost
    // comes later, through standing, which limits employers and offers.
    Answer: () => (
      <>
        <p>Not directly. Miles and payout are fixed when you accept, and paid in full.</p>
        <p>
          Indirectly, it can. Low scores wear down your standing, and with it go the bigger employers and the best-paid
          offers.
        </p>
      </>
    ),
  },
  {
    id: 'what-levels-unlock',
    q: 'What do I get for levelling up?',
    tags: ['unlock', 'level'],
    // The closing paragraph speaks of that review, which refers to the bullet on rank. Keep that
    // bullet last, or the reference loses its meaning.
    Answer: () => (
      <>
        <Bullets>
          <Bullet>
            <b>Ratings.</b> Every family has a minimum level.
          </Bullet>
          <Bullet>
            <b>Employers.</b> So does every carrier, and it is the first thing they check.
          </Bullet>
          <Bullet>
            <b>Destinations.</b> Large international airports join the charter board’s regular destinations at level{' '}
            {CHARTER_PRESTIGE_MIN_LEVEL}.
          </Bullet>
          <Bullet>
            <b>Rank.</b> With a new airline rank comes an offer to review your contract.
          </Bullet>
        </Bullets>
        <p>A level does not raise your pay by itself. Accepting that review does.</p>
      </>
    ),
  },
  {
    id: 'rank-changed-on-quitting',
    q: 'Why did my rank change when I resigned?',
    tags: ['rank', 'title', 'resign'],
    // Rank is described as a title drawn from one of two ladders, chosen by whether the pilot is
    // employed. The level and miles beneath it stay the same, which is why signing again restores
    // the airline title.
    Answer: () => (
      <>
        <p>You changed ladder, not level. Employed pilots carry an airline rank and independent ones a charter rank.</p>
        <p>
          A Captain who resigns is a Senior Charter Captain the same afternoon, with every mile intact. Sign with a
          carrier and the airline title comes back.
        </p>
      </>
    ),
  },
  {
    id: 'hours-disagree',
    q: 'Why do my hours differ from one page to another?',
    tags: ['hours', 'block time', 'discrepancy'],
    // The logbook and career page share one sum and differ only in rounding. At 120.6 hours the
    // logbook reads 121 and the career page 120, while at 120.4 both read 120. Employer hours are
    // the second total, and they restart with each contract, so they cannot be compared with the
    // other two.
    Answer: () => (
      <>
        <p>There are three figures, but only two totals:</p>
        <Bullets>
          <Bullet>
            <b>The logbook</b> adds up the block time of every flight, plus any hours brought forward.
          </Bullet>
          <Bullet>
            <b>The career page</b> shows that same sum, rounded down. The logbook rounds to the nearest hour, so it may
            read one more.
          </Bullet>
          <Bullet>
            <b>Employer hours</b> count only legs flown for your present airline, and start again with each contract.
          </Bullet>
        </Bullets>
        <p>It is employer hours that write off a training bond and count towards long service.</p>
      </>
    ),
  },
];
