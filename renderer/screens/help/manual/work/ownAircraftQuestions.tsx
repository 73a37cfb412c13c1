/*
 * Supplies the questions and answers about flying charters with one's own aircraft, as data for a
 * question list to draw. Each entry pairs an id, the question and some tags with an Answer
 * component, so the answer text becomes elements only when something renders that component. The
 * payout answer reads its multipliers from the shared balancing table and follows any change
 * there. The other answers are plain prose, so a change to the rules they describe has to be
 * carried over by hand.
 */
import { CHARTER_OWN_AIRCRAFT_MULT } from '#shared/balancing/rewards.ts';
import { Bullet, Bullets } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

/**
 * The ids need to stay unique and stable. QuestionList uses them as React keys and compares them
 * with the id it is asked to open, so a renamed id would leave a caller that still passes the old
 * one with no row open.
 */
export const OWN_AIRCRAFT_QUESTIONS: QuestionEntry[] = [
  {
    id: 'byo-real-payout',
    q: 'The payout changed when I picked an aircraft. Which figure is real?',
    tags: ['byo', 'payout', 'multiplier'],
    // The wording leans on the shape of the table. The range reads correctly while single_piston
    // is the lowest entry and supersonic the highest, and the heavy figure is a true ratio to a
    // light single only while single_piston is 1. With entries of 2 and 6, for example, the ratio
    // would be 3 and not the printed 6.
    Answer: () => (
      <>
        <p>
          The one in the confirmation. Until you choose, there is no aircraft to price, so the board and its panel show
          a base for the smallest class.
        </p>
        <p>
          Your choice applies the multiplier of its class, between {CHARTER_OWN_AIRCRAFT_MULT.single_piston} and{' '}
          {CHARTER_OWN_AIRCRAFT_MULT.supersonic}. A heavy earns {CHARTER_OWN_AIRCRAFT_MULT.heavy} times what a light
          single would for the same job, and that is where owning pays off.
        </p>
      </>
    ),
  },
  {
    id: 'aircraft-not-eligible',
    q: 'Why can’t my aircraft take this job?',
    tags: ['pax', 'range', 'rated', 'eligible'],
    // The opening sentence counts the tests, so adding or removing a bullet means changing the
    // number as well. The seat example sits on the boundary: 179 seats fail for 180 passengers,
    // while 180 would do.
    Answer: () => (
      <>
        <p>It has to pass three tests, and none of them bends.</p>
        <Bullets>
          <Bullet>You hold a rating that covers the type.</Bullet>
          <Bullet>
            It has a seat for everyone booked. 179 seats will not take 180 passengers, however nicely you ask.
          </Bullet>
          <Bullet>Its published range covers the route.</Bullet>
        </Bullets>
        <p>
          The picker leaves out any aircraft that fails, so an empty picker means that none of yours qualifies.{' '}
          <b>Flyable only</b> hides such jobs from the board.
        </p>
      </>
    ),
  },
  {
    id: 'byo-miles',
    q: 'Does a bigger aircraft earn more miles on this board?',
    tags: ['miles', 'xp', 'progression'],
    Answer: () => (
      <>
        <p>
          No. Here the class changes only the pay. The miles come from the distance and the number of passengers,
          whatever carries them.
        </p>
        <p>
          On operator charters and rostered legs, the class multiplies the miles as well. If it is levels you want,
          compare the miles on offer there before you buy something bigger.
        </p>
      </>
    ),
  },
  {
    id: 'ferry-worth-it',
    q: 'When is a ferry worth paying for?',
    tags: ['ferry', 'cost', 'reposition'],
    Answer: () => (
      <>
        <p>
          You see the ferry and the payout before you confirm, so do the sum. The cost climbs steeply with the class,
          and a large aircraft moved a long way can swallow the whole job.
        </p>
        <Bullets>
          <Bullet>
            <b>Worth it</b> when it takes the aircraft somewhere you mean to stay. The board favours airports where your
            aircraft are parked, so more work will follow.
          </Bullet>
          <Bullet>
            <b>Seldom worth it</b> for a single job, least of all in something large.
          </Bullet>
          <Bullet>
            <b>Free</b> if you chain jobs instead, since each one leaves the aircraft at its arrival.
          </Bullet>
        </Bullets>
      </>
    ),
  },
  {
    id: 'does-owning-pay',
    q: 'Will an aircraft ever pay for itself?',
    tags: ['roi', 'investment', 'fleet'],
    // The count in the lead-in has to match the bullets here too.
    Answer: () => (
      <>
        <p>It can, but only on this board. Airline work and operator charter never ask you to own anything.</p>
        <p>Three things decide it:</p>
        <Bullets>
          <Bullet>
            <b>Class.</b> The bigger the multiplier, the bigger the return.
          </Bullet>
          <Bullet>
            <b>Location.</b> Ferries cost money, and a scattered fleet means a scattered board and more of them.
          </Bullet>
          <Bullet>
            <b>Resale.</b> Expect to get back less than you paid. Buy aircraft to fly them, not to trade them.
          </Bullet>
        </Bullets>
      </>
    ),
  },
];
