/*
 * Supplies the manual's answers on type ratings: which to choose, what they cost, what they cover
 * and why one may be refused. The sponsored price, the number of check ride attempts and the
 * length of the training bond come from balancing constants. The answers lean on one another,
 * since the advice on what to buy first depends on the pricing rule and on the sponsorship terms,
 * so a change to one rule usually touches several entries.
 */
import { BOND_AMORTIZATION_HOURS } from '#shared/balancing/employment.ts';
import { CHECKRIDE_ATTEMPTS_PER_ENROLMENT, SPONSORED_RATING_COST_RATIO } from '#shared/balancing/ratings.ts';
import { ChapterCrumb, Crumb } from '../kit/crumbs.tsx';
import { percent } from '../kit/figures.ts';
import { Bullet, Bullets, Step, Steps } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

/**
 * The pricing rule is told twice, once as a rule and once as the reason for a dearer first rating.
 * Both entries have to change together, or the manual will contradict itself.
 */
export const RATINGS_QUESTIONS: QuestionEntry[] = [
  {
    id: 'which-rating-first',
    q: 'Which type rating should I get first?',
    tags: ['order', 'sponsorship', 'strategy'],
    // The ratio is the share that the pilot still pays, not the amount taken off. A ratio of 0.3
    // on a fee of 1,000 would leave 300 to pay. The sentence says at a percentage of the price for
    // that reason, and would be wrong if it said off.
    Answer: () => (
      <>
        <p>That depends on who is paying.</p>
        <Bullets>
          <Bullet>
            <b>If you are employed,</b> take your airline’s families, at {percent(SPONSORED_RATING_COST_RATIO)} of the
            price. One that unlocks a new class is the best bargain in the game.
          </Bullet>
          <Bullet>
            <b>If you are not,</b> everything is full price. Get what your next employer requires and let them subsidise
            the rest.
          </Bullet>
        </Bullets>
        <p>The discount ends with the job, so do your training before you resign.</p>
      </>
    ),
  },
  {
    id: 'rating-pricing',
    q: 'How is a rating priced?',
    tags: ['cost', 'tier unlock', 'price'],
    // Two questions settle the price: whether the class is already open, and whether the employer
    // flies a member of the family. The first picks the unlock fee or the family's own price, and
    // the second scales whichever was picked. The unlock fee already includes one family, so the
    // two amounts are not added together for a first rating.
    Answer: () => (
      <>
        <p>By whether its class is already open to you.</p>
        <Bullets>
          <Bullet>
            <b>Entering a class</b> costs the unlock fee, which includes the family you train on.
          </Bullet>
          <Bullet>
            <b>Each further family</b> in that class costs only its own price.
          </Bullet>
        </Bullets>
        <p>
          Either falls to {percent(SPONSORED_RATING_COST_RATIO)} if your employer flies a member of the family. The
          Training page shows your own course fee, and it is charged when you book the first check ride.
        </p>
      </>
    ),
  },
  {
    id: 'first-rating-more-expensive',
    q: 'Why did the first rating in a class cost more than the second?',
    tags: ['unlock', 'strategy', 'price'],
    // A worked case shows why the choice matters. Say the unlock costs 100 and two families cost
    // 30 and 50. Entering on the dearer one and adding the other comes to 130, while entering on
    // the cheaper one comes to 150, because the included family is worth less.
    Answer: () => (
      <>
        <p>The first one paid for the class as well as the family. Later ones pay for the family alone.</p>
        <p>
          The unlock fee is the same whichever family you enter on, so picking the cheapest wastes the one that comes
          included. Start with the one you covet.
        </p>
      </>
    ),
  },
  {
    id: 'family-coverage',
    q: 'Does one rating cover a whole family?',
    tags: ['family', 'class rating', 'variants'],
    // Coverage depends on the class: a piston rating spans the whole class, and from turboprop
    // upwards a rating spans one family. The level is compared with the least demanding variant
    // only, so a pilot who qualifies for that one may also fly the larger members.
    Answer: () => (
      <>
        <p>At least that, and in the piston classes more.</p>
        <Bullets>
          <Bullet>
            <b>Single and twin piston</b> are class ratings, and cover every aircraft in the class.
          </Bullet>
          <Bullet>
            <b>Turboprop and above</b> are family ratings. They cover every variant of one family and nothing else.
          </Bullet>
        </Bullets>
        <p>
          Your level is tested once, against the least demanding variant. After that the whole family is yours to fly
          and to buy.
        </p>
      </>
    ),
  },
  {
    id: 'business-jet-needed',
    q: 'Do I need a business jet rating to reach the airliners?',
    tags: ['business jet', 'ladder', 'prerequisite'],
    // Business jets are a side branch, so no airliner class has them as a step on the way. The
    // link names its chapter by the id own-aircraft and depends on that id staying the same.
    Answer: () => (
      <>
        <p>
          No. Business jets branch off from the turboprops and lead nowhere else. The airline route goes from turboprop
          to regional jet, then narrow-body and onwards.
        </p>
        <p>
          Get one for the pleasure of it, or for what it can earn: see <ChapterCrumb id="own-aircraft" />.
        </p>
      </>
    ),
  },
  {
    id: 'training-duration',
    q: 'How long does it take to get a rating?',
    tags: ['time', 'course', 'instant', 'check ride'],
    // The fee buys a set number of attempts, not a pass. A ride that was started and then
    // cancelled uses one of them just as a failed one would, so cancelling does not save an
    // attempt.
    Answer: () => (
      <p>
        One flight, if it goes well. There is no ground school and no waiting list: book the check ride, fly it, and a
        pass puts the rating on your licence at the gate. The fee covers {CHECKRIDE_ATTEMPTS_PER_ENROLMENT} attempts,
        and cancelling a ride you have started uses one. Once earned, a rating is yours for good, with no recurrent
        training and no currency to keep.
      </p>
    ),
  },
  {
    id: 'buy-or-be-trained',
    q: 'Is it cheaper to pay for a rating or to let an airline train me?',
    tags: ['bond', 'sponsorship', 'strategy'],
    // Weighs a fee paid now against a bond that is worked off in hours for the airline. The
    // numbered items are alternatives for different plans, not stages to follow in turn. Severance
    // is separate from the bond, so even a pilot who joins already rated still owes it on leaving
    // early.
    Answer: () => (
      <>
        <p>
          The airline’s course is free on the day, but passing it starts a bond that takes {BOND_AMORTIZATION_HOURS}{' '}
          hours of their flying to write off. Leave early and you owe what remains of it, on top of severance.
        </p>
        <Steps>
          <Step n={1}>
            <b>Planning to stay?</b> Take the training and fly the bond off.
          </Step>
          <Step n={2}>
            <b>Moving on soon?</b> Pay for the rating yourself, ideally at the discount of an airline you already work
            for, and then move.
          </Step>
          <Step n={3}>
            <b>Want the cheapest exit?</b> Join already rated on one of their types. With no training there is no bond,
            only severance.
          </Step>
        </Steps>
      </>
    ),
  },
  {
    id: 'fly-unrated',
    q: 'What happens if I try to fly something I am not rated on?',
    tags: ['unrated', 'blocked'],
    // Lists the separate places where a missing rating stops the player: charters, own-aircraft
    // jobs, purchases and the roster. A change to any one of these gates needs its own bullet
    // updated.
    Answer: () => (
      <>
        <p>You are stopped well before the runway:</p>
        <Bullets>
          <Bullet>No charters are posted for it.</Bullet>
          <Bullet>It cannot be assigned to an own-aircraft job.</Bullet>
          <Bullet>Neither the showroom nor the used market will sell it to you.</Bullet>
          <Bullet>It never appears on your roster.</Bullet>
        </Bullets>
        <p>
          What you load in the simulator on your day off is your own affair. Without a job behind it, it simply does not
          count.
        </p>
      </>
    ),
  },
  {
    id: 'rating-locked-reason',
    q: 'I have the money. Why is the rating still locked?',
    tags: ['locked', 'level', 'prerequisite'],
    // The steps follow the order of the checks, and only the first failure is named. A pilot who
    // is below the level and also short of money hears about the level alone, and meets the money
    // message once the other two checks pass. The word three in the introduction has to match the
    // number of steps.
    Answer: () => (
      <>
        <p>Money is the last of three checks, and the row names the first one you fail:</p>
        <Steps>
          <Step n={1}>Your level is below the family’s requirement.</Step>
          <Step n={2}>You hold nothing in the class beneath it.</Step>
          <Step n={3}>You cannot afford the fee.</Step>
        </Steps>
        <p>They come in that order so that you hear first about the obstacle that money cannot move.</p>
        <p>
          A family can also sit a class higher than you would expect, because its largest member decides.{' '}
          <Crumb>Training</Crumb> shows where each one belongs.
        </p>
      </>
    ),
  },
];
