/*
 * Supplies the manual's answers on standing: what moves it, what it opens up, how to rebuild it
 * and why offers stop. Penalties and offer conditions are read from the balancing constants that
 * the game's rules are named after, and the lowest standing for offers comes from the special
 * routes. The reputation chapter covers the same ground with the same penalty constants and
 * threshold, so their figures agree, but shared wording has to be edited in both places.
 */
import {
  INBOX_OFFER_MIN_FLIGHTS,
  INBOX_OFFER_MIN_LEVEL,
  INBOX_OFFER_SPECIAL_COOLDOWN_FLIGHTS,
  INBOX_OFFER_SPECIAL_COOLDOWN_MS,
} from '#shared/balancing/inbox/offers.ts';
import {
  CANCEL_REPUTATION_HIT_AIRLINE,
  CANCEL_REPUTATION_HIT_CHARTER,
  RESIGN_REPUTATION_FORGIVEN_HOURS,
  RESIGN_REPUTATION_HIT,
  SCORE_REPUTATION_MAX_DELTA,
  SCORE_REPUTATION_PAR,
  SKIP_LEG_REPUTATION_HIT,
} from '#shared/balancing/penalties.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import { Bullet, Bullets } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';
import { OFFERS_FROM_STANDING } from './offersFromStanding.ts';

/**
 * Entries run from causes and benefits to problems and their remedies. The answers on recovery and
 * on the quiet inbox both quote OFFERS_FROM_STANDING, so the two give the same threshold.
 */
export const REPUTATION_QUESTIONS: QuestionEntry[] = [
  {
    id: 'what-moves-standing',
    q: 'What actually moves my standing?',
    tags: ['reputation', 'standing'],
    // Penalties are printed as positive numbers here because the verb costs already carries the
    // sign, whereas the chapter's table negates the same constants. For resigning, only the two
    // ends are stated: the full hit at the start and none once the forgiven hours are reached.
    Answer: () => (
      <>
        <p>
          Mostly your flying. Each completed flight shifts it by up to {SCORE_REPUTATION_MAX_DELTA} points, around a par
          score of {SCORE_REPUTATION_PAR}.
        </p>
        <p>The sharper drops come from not keeping your word:</p>
        <Bullets>
          <Bullet>
            Cancelling a charter costs {CANCEL_REPUTATION_HIT_CHARTER}, and a rostered leg{' '}
            {CANCEL_REPUTATION_HIT_AIRLINE}.
          </Bullet>
          <Bullet>Each skip beyond your allowance costs {SKIP_LEG_REPUTATION_HIT}.</Bullet>
          <Bullet>
            Resigning costs up to {RESIGN_REPUTATION_HIT}, shrinking to nothing after {RESIGN_REPUTATION_FORGIVEN_HOURS}{' '}
            hours with the airline.
          </Bullet>
          <Bullet>Being dismissed costs nothing. The damage was done on the way there.</Bullet>
        </Bullets>
        <p>An offered job flown well adds a bonus, and milestones and commendations add a point here and there.</p>
      </>
    ),
  },
  {
    id: 'what-standing-buys',
    q: 'What does standing get me?',
    tags: ['gates', 'offers', 'hiring'],
    // States no figures, so it stays true when thresholds are tuned. Low standing and poor flying
    // are separate grounds for dismissal, which is why clean flying alone does not protect the
    // job.
    Answer: () => (
      <Bullets>
        <Bullet>
          <b>Better employers.</b> Bigger carriers expect more. The hiring board shows what each one wants and keeps it
          locked until you are there.
        </Bullet>
        <Bullet>
          <b>Offered work.</b> Jobs that never reach a board arrive by mail, in larger aircraft and at better pay as you
          climb.
        </Bullet>
        <Bullet>
          <b>Job security.</b> A very low standing can get you dismissed, however clean your flying.
        </Bullet>
      </Bullets>
    ),
  },
  {
    id: 'less-reputation-as-i-improve',
    q: 'Why do good flights earn me less standing than they used to?',
    tags: ['diminishing', 'offers', 'tier'],
    // The shrinking applies to the bonus on offered jobs, not to the change that an ordinary
    // flight brings. It describes the last column of the chapter's offer ladder, so a tier table
    // whose bonuses rose with standing would make this answer untrue.
    Answer: () => (
      <>
        <p>
          The bonus on an offered job shrinks as your standing grows. That helps a struggling career back on its feet,
          and stops a strong one from coasting to 100. An ordinary flight is worth the same at any standing.
        </p>
        <p>Everything else about offers keeps improving: the pay, the aircraft and the chance of getting one.</p>
      </>
    ),
  },
  {
    id: 'recover-reputation',
    q: 'My standing has collapsed. How do I rebuild it?',
    tags: ['recovery', 'low', 'rebuild'],
    // The advice follows from standing depending on the score and not on distance or aircraft
    // size, so short flights give more chances to gain in the same time. Boards stay open below
    // the offer threshold, which leaves a way back when no mail arrives.
    Answer: () => (
      <>
        <p>Fly cleanly and finish what you start. Nothing is held against you except the number.</p>
        <Bullets>
          <Bullet>
            <b>Keep it short and simple.</b> Twenty good minutes in a light single earn as much standing as ten hours in
            a wide-body.
          </Bullet>
          <Bullet>
            <b>Do not cancel.</b> One cancelled roster leg wipes out several good flights.
          </Bullet>
          <Bullet>
            <b>Work the boards.</b> Below {OFFERS_FROM_STANDING} no jobs come by mail, but the boards never close.
          </Bullet>
        </Bullets>
        <p>
          Once offers resume they speed things up, since they pay the most standing to those who have only just
          qualified.
        </p>
      </>
    ),
  },
  {
    id: 'inbox-quiet',
    q: 'Why have the job offers dried up?',
    tags: ['offers', 'silent', 'mail', 'inbox quiet'],
    // The conditions must all hold, but within the second one either the days or the flights are
    // enough. The waiting time is divided by DAY_MS to print days, so twice DAY_MS would read 2,
    // and a part day would show as a fraction. The introduction calls the last condition the usual
    // culprit, so the bullet on standing has to stay at the end.
    Answer: () => (
      <>
        <p>An offer needs all of these, and the last is the usual culprit:</p>
        <Bullets>
          <Bullet>
            Level {INBOX_OFFER_MIN_LEVEL} and at least {INBOX_OFFER_MIN_FLIGHTS} completed flights.
          </Bullet>
          <Bullet>
            A decent interval since the last one: {INBOX_OFFER_SPECIAL_COOLDOWN_MS / DAY_MS} days or{' '}
            {INBOX_OFFER_SPECIAL_COOLDOWN_FLIGHTS} flights, whichever comes first. Having a flight open makes no
            difference.
          </Bullet>
          <Bullet>A standing of {OFFERS_FROM_STANDING} or more.</Bullet>
        </Bullets>
        <p>
          Nothing is broken and nothing has been lost. Fly from the boards until your standing recovers, and the clients
          will remember you.
        </p>
      </>
    ),
  },
];
