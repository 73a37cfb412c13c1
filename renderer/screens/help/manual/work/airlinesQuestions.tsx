/*
 * Holds the manual's questions and answers about working for an airline: getting hired, leaving,
 * switching, pay and what signing does to the player's own aircraft. Each entry joins an id, a
 * question and some tags to a function that returns the answer, so no answer is built until
 * something renders it. Penalties and bond hours come from the shared balance constants, and the
 * remaining rules are told in fixed words. Several answers build on one another, the bond and
 * standing above all, so a changed rule usually touches more than one entry.
 */
import { BOND_AMORTIZATION_HOURS } from '#shared/balancing/employment.ts';
import { RESIGN_PENALTY, RESIGN_REPUTATION_HIT } from '#shared/balancing/penalties.ts';
import { Money } from '../kit/amounts.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

/**
 * Ids are unique within the list and should stay so when an entry is added. The tags add words a
 * player might use that the question itself lacks, such as 'severance' for the cost of resigning.
 */
export const AIRLINES_QUESTIONS: QuestionEntry[] = [
  {
    id: 'airline-wont-hire',
    q: 'I have the level. Why won’t this airline hire me?',
    tags: ['eligibility', 'locked', 'requirements'],
    // The rating rule looks at the lowest class in the fleet and the classes leading up to it. A
    // carrier that flies the second to the fifth class therefore asks for nothing from the third
    // upwards.
    Answer: () => (
      <>
        <p>Level is only the first of three requirements.</p>
        <Bullets>
          <Bullet>
            <b>Level.</b> Below the carrier’s minimum you cannot apply.
          </Bullet>
          <Bullet>
            <b>Ratings.</b> You need one in every class on the way up to the lowest class that it flies.
          </Bullet>
          <Bullet>
            <b>Standing.</b> The grander the carrier, the better the reputation it expects.
          </Bullet>
        </Bullets>
        <p>
          The hiring board shows all three. If it is standing that you lack, the carrier’s row is locked and names the
          figure to reach.
        </p>
      </>
    ),
  },
  {
    id: 'rejected-not-errored',
    q: 'Why would I get a rejection letter rather than a locked button?',
    tags: ['rejection', 'apply', 'reputation'],
    // Explains why only standing leads to a letter: it is judged when the application is read,
    // whereas level and ratings stop it from being sent. If a carrier wants 60 and the player
    // applies with 62 but has dropped to 58 by the reading, the row was open and the rejection
    // still comes.
    Answer: () => (
      <>
        <p>Level and ratings are facts on your licence. If one is missing, no application goes out.</p>
        <p>
          Standing is a judgement of you as a candidate, and a carrier gives its judgements in writing. The hiring board
          normally spares you the letter by locking any carrier whose figure you miss, so a rejection means that your
          standing was under it when the application was read.
        </p>
      </>
    ),
  },
  {
    id: 'reapply-after-rejection',
    q: 'Can I apply again after being turned down?',
    tags: ['reapply', 'archive', 'rejection'],
    // A refusal leaves no lasting mark, but the outcome depends on the player's current state, so
    // repeating the application unchanged gives the same result.
    Answer: () => (
      <>
        <p>
          Yes, and it is not held against you. Archive the rejection when you have read it: until something changes,
          applying again only brings back that letter.
        </p>
        <p>
          Then give them a reason to think again: some clean flying for your standing, or the rating you lacked. The
          same application gets the same answer, and the hiring board unlocks the carrier when you are ready.
        </p>
      </>
    ),
  },
  {
    id: 'no-starter-rating',
    q: 'I signed, so where is my free type rating?',
    tags: ['starter rating', 'bond', 'training'],
    // Training and bond go together. Holding a rating for one type in the fleet is enough to
    // receive neither, which is also the cheap case in 'cost-of-leaving'.
    Answer: () => (
      <>
        <p>
          If you already hold a rating for any type in the fleet, there is none coming. You can fly the line as you are.
        </p>
        <p>
          That is better news than it sounds. No training means no bond, so leaving will cost you only the severance and
          not most of a rating’s price as well.
        </p>
        <p>
          If you can fly nothing in the fleet, look in your <Crumb>Inbox</Crumb> for the letter that lists the ratings
          within your reach. The course is free but the rating is not a gift: pass the check ride, and the rating and
          your first roster arrive together.
        </p>
      </>
    ),
  },
  {
    id: 'cost-of-leaving',
    q: 'What does resigning cost, and is it ever free?',
    tags: ['resign', 'severance', 'bond'],
    // Three cases are kept apart here. Someone trained by the airline pays the severance plus
    // whatever is left of the bond, someone already rated pays the severance alone, and someone
    // with no leg flown and no rating granted pays no money but still loses standing.
    // BOND_AMORTIZATION_HOURS appears twice and counts hours flown for the carrier, not time
    // passed. Money receives the raw constant, so the entry needs no formatter of its own.
    Answer: () => (
      <>
        <p>There are two charges, and one of them shrinks as you fly.</p>
        <Bullets>
          <Bullet>
            <b>
              Severance, <Money amount={RESIGN_PENALTY} />.
            </b>{' '}
            The same however long you have served.
          </Bullet>
          <Bullet>
            <b>The training bond.</b> It starts at most of the price of a first rating in the carrier’s lowest class,
            and falls to nothing over {BOND_AMORTIZATION_HOURS} hours flown for it. For an expensive class it dwarfs the
            severance at first.
          </Bullet>
        </Bullets>
        <p>You also lose some standing, though that fades sooner than the bond.</p>
        <p>
          To leave cheaply, either fly the {BOND_AMORTIZATION_HOURS} hours first or never take the training. If you
          signed already rated on a type in the fleet, you were given no rating, owe no bond and pay only the severance.
        </p>
        <p>
          It costs no money at all only if you resign with no leg flown and no rating granted, and that still takes{' '}
          {RESIGN_REPUTATION_HIT} points off your standing.
        </p>
        <p>Waiting does not help. The bond is flown off, never sat out.</p>
      </>
    ),
  },
  {
    id: 'switching-airlines',
    q: 'Is switching airlines cheaper than resigning and then signing?',
    tags: ['switch', 'transfer'],
    // Switching saves a step, not money. With a leg still open the bill has three parts,
    // severance, bond and cancellation charge, and flying that leg first removes the third.
    Answer: () => (
      <>
        <p>No, only quicker. It is the same two things done in one step, and you pay the old employer the same.</p>
        <p>
          Watch for an open rostered leg. It is cancelled for you, which adds a charge and a loss of standing to the
          severance and the bond. Fly it first.
        </p>
      </>
    ),
  },
  {
    id: 'pay-did-not-rise',
    q: 'I levelled up. Why didn’t my pay?',
    tags: ['pay level', 'raise', 'renegotiation'],
    // Two levels are in play. A pilot who signed at level 5 and is now at 8 is still paid as a 5,
    // while the hiring board quotes other carriers at 8. Accepting a review moves the pay level up
    // to the current one.
    Answer: () => (
      <>
        <p>
          Because you are paid by your <b>pay level</b>, which was fixed on the day you signed. Your own level has moved
          on without it.
        </p>
        <p>
          At each new rank, your employer offers a contract review. Accept it in your <Crumb>Inbox</Crumb> and your pay
          catches up. With the same employer, nothing else will do it.
        </p>
        <p>
          Bear that in mind on the hiring board. It quotes every carrier at your actual level, which makes the grass
          look greener than it is.
        </p>
      </>
    ),
  },
  {
    id: 'decline-renegotiation',
    q: 'Do I have to accept a contract renegotiation?',
    tags: ['renegotiation', 'decline'],
    // Nothing is lost for good by declining, because the next offer covers the whole distance:
    // turn down the review at one rank, accept at the following one, and pay catches up with both.
    Answer: () => (
      <p>
        No. Declining carries no penalty and leaves no mark. You simply go on earning the old rate until the offer at
        your next rank, which closes the whole gap.
      </p>
    ),
  },
  {
    id: 'signing-moves-me',
    q: 'What happens to my own aircraft when I sign?',
    tags: ['relocate', 'hub', 'fleet'],
    // Signing moves the pilot and not the fleet, which is why the next own-aircraft job from the
    // hub can start with a ferry charge.
    Answer: () => (
      <>
        <p>
          Nothing. <i>You</i> move to the hub, at once and for free, and they stay where you parked them.
        </p>
        <p>
          So your next own-aircraft job from there will begin with a paid ferry, unless you flew them over beforehand or
          chose a hub close to them.
        </p>
      </>
    ),
  },
];
