/*
 * Holds the help manual's questions and answers about the inbox as plain data: each entry pairs an
 * id, the question and its search tags with a parameterless component that renders the answer.
 * Thresholds, cooldowns and the scam sum are read from the same shared balancing constants the
 * rest of the program can import, so those figures follow a rebalance by themselves. Durations
 * written as words, such as "a few days" or "about a week", are plain prose and have to be edited
 * by hand when the rules behind them move.
 */
import {
  INBOX_OFFER_BONUS_SCORE_THRESHOLD,
  INBOX_OFFER_MIN_FLIGHTS,
  INBOX_OFFER_MIN_LEVEL,
  INBOX_OFFER_SPECIAL_COOLDOWN_FLIGHTS,
  INBOX_OFFER_SPECIAL_COOLDOWN_MS,
} from '#shared/balancing/inbox/offers.ts';
import { INBOX_SCAM_INVESTMENT } from '#shared/balancing/inbox/social.ts';
import {
  INBOX_PERF_TERMINATE_AVG,
  INBOX_PERF_TERMINATE_REPUTATION,
  INBOX_PERF_WARN_AVG,
  INBOX_PERF_WINDOW,
} from '#shared/balancing/inbox/thresholds.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import { OFFERS_FROM_STANDING } from '../career/offersFromStanding.ts';
import { Money } from '../kit/amounts.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

/**
 * The manual's test demands that ids are unique across its whole question list, so a new entry
 * needs an id that no other question list uses either. Tags can hold words that the question
 * itself lacks, such as 'expiry' in the first entry, and a search finds the question through them.
 */
export const INBOX_QUESTIONS: QuestionEntry[] = [
  {
    id: 'offer-expired',
    q: 'An offer expired before I opened it. Can I get it back?',
    tags: ['expiry', 'offer', 'lost'],
    // None of these periods comes from a constant. A change to how long news or mail is kept, or
    // to the warning time, leaves this text as it is.
    Answer: () => (
      <>
        <p>No. News lasts a few days and mail about a week. After that an item closes for good, at no charge.</p>
        <p>You are warned about an hour beforehand, but only if Velantra is open at the time.</p>
        <p>Little is lost. Other clients and other carriers will write, and the hiring board never closes.</p>
      </>
    ),
  },
  {
    id: 'bonus-never-arrived',
    q: 'A letter promised me a bonus. Where is the money?',
    tags: ['reward', 'claim', 'bonus'],
    // Two kinds of payment are kept apart here: rewards that wait for a claim and are lost on
    // expiry, and the hand-picked job's bonus, which needs no claim but depends on the letter
    // still being there. The score limit is inclusive, hence "or better": a score equal to the
    // constant earns the bonus.
    Answer: () => (
      <>
        <p>
          Still in the letter. Most rewards are paid when you press the button, not when the mail arrives, and one that
          expires first is forfeited. Open it and claim.
        </p>
        <p>
          The bonus on a hand-picked job is paid by itself when you score {INBOX_OFFER_BONUS_SCORE_THRESHOLD} or better.
          Its terms are in the offer, though, so do not archive or delete that letter until you have flown the job. The
          inbox asks before it lets you.
        </p>
      </>
    ),
  },
  {
    id: 'offers-vanished-after-signing',
    q: 'Why did my other offers disappear when I signed?',
    tags: ['offers', 'archived', 'signing'],
    Answer: () => (
      <p>
        You are spoken for, so they were withdrawn. They are in your archive, terms and all, but can no longer be
        accepted. If you resign later, apply again through the hiring board.
      </p>
    ),
  },
  {
    id: 'termination-threat',
    q: 'My airline is threatening to dismiss me. What do I fix?',
    tags: ['warning', 'termination', 'performance'],
    // Two different averages appear. Falling below the warning average brings the letter, while
    // the termination average is the floor to stay on or above. The advice makes sense only while
    // the termination average is no higher than the warning one. The explicit {' '} is needed
    // because JSX drops a line break between text and an expression, which would glue "at" to the
    // number.
    Answer: () => (
      <>
        <p>
          The letter says which. Usually it is your flying: the average of your last {INBOX_PERF_WINDOW} flights for the
          airline has dropped below {INBOX_PERF_WARN_AVG}.
        </p>
        <p>
          Good flights push the bad ones out of that window. You need not be brilliant, only stay at{' '}
          {INBOX_PERF_TERMINATE_AVG} or above. There is one warning for each employment, so do not wait for another.
        </p>
        <p>
          The other ground is standing, which must stay at {INBOX_PERF_TERMINATE_REPUTATION} or more. Nobody is
          dismissed on either without being warned first.
        </p>
      </>
    ),
  },
  {
    id: 'ignore-termination',
    q: 'If I never open the dismissal letter, do I keep my job?',
    tags: ['termination', 'ignore'],
    // The answer rests on the dismissal being applied by the acknowledgement and not by the
    // arrival of the letter. If the dismissal ever took effect on its own, both paragraphs would
    // be wrong.
    Answer: () => (
      <>
        <p>Technically, yes. It takes effect only when you acknowledge it.</p>
        <p>
          But your record has not changed, and the letters will keep coming until it does. Flying better is the only
          thing that stops them.
        </p>
      </>
    ),
  },
  {
    id: 'restart-for-more-news',
    q: 'Will restarting the app bring more news?',
    tags: ['news', 'pacing', 'restart'],
    Answer: () => (
      <>
        <p>No. The timetable is remembered between runs, and the daily limit is counted in real time.</p>
        <p>For the same reason, a long absence brings one story and then the usual rhythm.</p>
      </>
    ),
  },
  {
    id: 'the-scam-letter',
    q: 'Should I take this investment opportunity?',
    tags: ['scam', 'investment', 'money'],
    // The sum passes through Money instead of being typed into the sentence, so both its value and
    // its presentation are settled elsewhere. The {' '} before it keeps the space that the line
    // break would otherwise lose.
    Answer: () => (
      <p>
        Would you accept an aircraft from this person without a walk-round? It is a fraud. You lose the{' '}
        <Money amount={INBOX_SCAM_INVESTMENT} />, and the police write some hours later to confirm it. Take it as a
        compliment: they only approach pilots with something to lose.
      </p>
    ),
  },
  {
    id: 'same-sender',
    q: 'Why does the same person keep writing, and why did they change with my job?',
    tags: ['sender', 'crew', 'department'],
    // The two paragraphs describe different moments: a change of employer affects who writes from
    // then on, while a letter already delivered keeps the sender it came with.
    Answer: () => (
      <>
        <p>
          Each department has someone at its desk. A new employer means new people at the airline’s desks, while those
          outside it stay for your whole career.
        </p>
        <p>A letter you already have keeps its author, portrait and text, even after you have parted ways.</p>
      </>
    ),
  },
  {
    id: 'special-offers-start',
    q: 'How do I get hand-picked jobs to start arriving?',
    tags: ['offers', 'special routes', 'requirements'],
    // The cooldown is stored in milliseconds and divided by DAY_MS for display: a constant of 3 *
    // DAY_MS would print 3. A value that is not a whole number of days prints its fraction, and
    // the manual's test rejects a figure with five or more decimals. "Three things" is typed by
    // hand and has to match the number of bullets. The standing limit comes from the career
    // chapter's folder, so both places quote one value.
    Answer: () => (
      <>
        <p>They are personal offers, and a client looks for three things:</p>
        <Bullets>
          <Bullet>
            Level {INBOX_OFFER_MIN_LEVEL} and {INBOX_OFFER_MIN_FLIGHTS} completed flights.
          </Bullet>
          <Bullet>A standing of at least {OFFERS_FROM_STANDING}. The higher it is, the better the offers.</Bullet>
          <Bullet>A rating on an aircraft that suits the job, with the range to fly it and a reserve to spare.</Bullet>
        </Bullets>
        <p>
          The client picks the moment, which may be while you are flying. The offer stays open for several days, and you
          can take it once your current job is finished or handed back.
        </p>
        <p>
          Most are routes you have not flown, though a client sometimes asks for you again. After one offer, the next
          waits {INBOX_OFFER_SPECIAL_COOLDOWN_MS / DAY_MS} days or {INBOX_OFFER_SPECIAL_COOLDOWN_FLIGHTS} flights,
          whichever comes first.
        </p>
        <p>
          They pay several times the board rate, cover your trip to the departure and add a bonus for flying well. You
          will find them only in your <Crumb>Inbox</Crumb>.
        </p>
      </>
    ),
  },
];
