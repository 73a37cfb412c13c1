/*
 * Renders the chapter on news and mail. The prose is fixed, but its limits, lifetimes, fines and
 * bonuses are read from the balancing constants, so retuning one of them updates the chapter as
 * well. Times go through `days` into a table, amounts go through `Money` to appear in the display
 * currency, and plain counts and levels are placed straight into the sentences. What the letters
 * do is typed out in `EFFECTS` and is not tied to any constant.
 */
import {
  INBOX_KLM_OFFER_SIGNING_BONUS,
  INBOX_OFFER_MIN_FLIGHTS,
  INBOX_OFFER_MIN_LEVEL,
  INBOX_OFFER_SPECIAL_TTL_MS,
} from '#shared/balancing/inbox/offers.ts';
import {
  INBOX_AMBIENT_MAX_PER_DAY,
  INBOX_MAIL_DEFAULT_TTL_MS,
  INBOX_NEWS_DEFAULT_TTL_MS,
} from '#shared/balancing/inbox/pacing.ts';
import { INBOX_SCAM_INVESTMENT } from '#shared/balancing/inbox/social.ts';
import {
  INBOX_FOQA_FINE_BASE,
  INBOX_FOQA_FINE_LEVEL,
  INBOX_FOQA_FINE_MAX,
  INBOX_FOQA_STRIKE_MIN_SEC,
} from '#shared/balancing/inbox/thresholds.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import { plural } from '#shared/text/plural.ts';
import { OFFERS_FROM_STANDING } from '../career/offersFromStanding.ts';
import { Money } from '../kit/amounts.tsx';
import { Lede, Note, Section, SmallPrint } from '../kit/blocks.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';

/**
 * Rounds before choosing the word, so the number and its noun agree. The rounding suits lifetimes
 * of whole days: 36 hours is 1.5 days and would be shown as 2, while anything under 12 hours would
 * come out as 0.
 */
const days = (ms: number) => plural(Math.round(ms / DAY_MS), 'day');

/**
 * Worked out once, when the module loads, which is enough because the constants do not change
 * while the app runs. An amount of money could not be prepared this way, since its format comes
 * from a hook that has to run during rendering. A job offer has a constant of its own, so its
 * lifetime can differ from that of other mail. The second column is already text;
 * `figuresFrom={1}` is what sets it as a figure.
 */
const LIFETIMES = [
  ['A news article', days(INBOX_NEWS_DEFAULT_TTL_MS)],
  ['A piece of mail', days(INBOX_MAIL_DEFAULT_TTL_MS)],
  ['A job offer', days(INBOX_OFFER_SPECIAL_TTL_MS)],
];

/**
 * Each row gives a kind of mail and the effect of its button, in the order of the table's
 * headings. These are statements about behaviour, so they have to be revised when a letter starts
 * doing something else. The reward row and the note on claiming under "How long things last" state
 * the same rule: no press, no money. Change them together.
 */
const EFFECTS = [
  ['Application reply', 'Opens the contract for you to sign. It is the only way from an application to a job.'],
  [
    'Unsolicited offer',
    'Opens a contract that pays a signing bonus. Filing the letter keeps the bonus; decline, and it is gone.',
  ],
  ['Fleet assignment', 'Opens the booking for the type rating that your new airline owes you.'],
  ['Contract renegotiation', 'Brings your pay up to your real level. Declining costs only the rise.'],
  ['Dismissal', 'Ends your employment, once you acknowledge it.'],
  ['A hand-picked job', 'Creates the flight there and then. It never appears on a board.'],
  ['Schedule swap', 'Rebuilds your block and earns a little standing.'],
  ['Reward mail', 'Pays the money. Pressing it is the claim.'],
];

/**
 * Calls no hook itself. Each `Money` fetches the formatters on its own, so an amount can be
 * dropped into any sentence without passing anything down.
 */
export function InboxChapter() {
  // The sentences around the constants are written for certain values. "General stories",
  // "completed flights" and "seconds" expect numbers above one. The fines text promises written
  // warnings before the first fine, which holds only while `INBOX_FOQA_FINE_LEVEL` is at least 2.
  // Strikes rise and fall by one: flights with a finding, a finding, none and a finding leave the
  // count at 1, 2, 1 and 2. `OFFERS_FROM_STANDING` is shared with the career chapters, so that
  // both quote one threshold. The warning "about an hour" before expiry is plain text and follows
  // no constant.
  return (
    <>
      <Section title="Two kinds of post">
        <Lede>
          <Crumb>News</Crumb> is the trade paper. It is about the wider world and never wants an answer.{' '}
          <Crumb>Inbox</Crumb> is about you, and some of its letters hold decisions that you will find nowhere else in
          Velantra.
        </Lede>
      </Section>
      <Section title="How things arrive">
        <Bullets>
          <Bullet>
            <b>News</b> keeps its own timetable, spread through the day, with up to {INBOX_AMBIENT_MAX_PER_DAY} general
            stories a day and the odd extra when something happens to you.
          </Bullet>
          <Bullet>
            <b>Mail</b> that is urgent, or confirms something you did, comes at once. The rest trickles in over hours or
            days, so one flight does not bury you in paper.
          </Bullet>
        </Bullets>
        <Note>
          Restarting brings no extra news. The timetable is remembered and runs on real time. After a fortnight away you
          get one story and then the usual rhythm, not a fortnight’s back issues.
        </Note>
      </Section>
      <Section title="How long things last">
        <Table head={['Item', 'Lifetime']} cols={[1.4, 0.6]} rows={LIFETIMES} figuresFrom={1} />
        <Note>
          Rewards have to be claimed. The money moves when you press the button, and a letter that expires unclaimed
          pays nothing. If Velantra is open, it warns you about an hour before an unanswered letter runs out.
        </Note>
      </Section>
      <Section title="Letters that change things">
        <Table head={['Mail', 'What the button does']} cols={[0.8, 1.8]} rows={EFFECTS} />
        <Note>
          Signing with a carrier archives every other open offer, hand-picked jobs included. You can still read them,
          but you can no longer accept.
        </Note>
      </Section>
      <Section title="Ignoring the dismissal letter">
        <p>
          A dismissal takes effect when you acknowledge it, so yes, you can leave it unanswered and keep turning up for
          work. It solves nothing. The record behind it is still there, and for as long as it stays that poor the
          airline will write again.
        </p>
      </Section>
      <Section title="Why offers stop">
        <p>Hand-picked jobs are offered only while you have all of these:</p>
        <Bullets>
          <Bullet>Level {INBOX_OFFER_MIN_LEVEL} or higher.</Bullet>
          <Bullet>At least {INBOX_OFFER_MIN_FLIGHTS} completed flights.</Bullet>
          <Bullet>
            Fair standing, which begins at {OFFERS_FROM_STANDING}. Below that, the boards are your only work.
          </Bullet>
        </Bullets>
        <p>Being in the air is no obstacle. An offer can arrive in the cruise and wait until you have finished.</p>
        <SmallPrint>
          You also need a rating on a suitable aircraft, one that seats the party and can use both runways and cover the
          distance with a reserve. If you have none, that job is passed over rather than offered in something too small.
        </SmallPrint>
      </Section>
      <Section title="When the news concerns you">
        <p>Two stories are worth a second look. Only one of them leads to a letter.</p>
        <Bullets>
          <Bullet>
            <b>Recruiting.</b> A carrier that you qualify for announces that it is hiring. A few hours later it writes
            to you, with a signing bonus of <Money amount={INBOX_KLM_OFFER_SIGNING_BONUS} />.
          </Bullet>
          <Bullet>
            <b>Trouble at your employer.</b> The paper reports cuts at your own airline. Nothing follows. Only your
            scores and your standing can cost you the job.
          </Bullet>
        </Bullets>
      </Section>
      <Section title="Fines">
        <p>
          Each rostered flight with a discipline finding adds a strike of that kind, and each one without it takes a
          strike away. The first strikes bring written warnings. From strike {INBOX_FOQA_FINE_LEVEL} the letter comes
          with a fine, taken on arrival, which starts at <Money amount={INBOX_FOQA_FINE_BASE} /> and climbs to{' '}
          <Money amount={INBOX_FOQA_FINE_MAX} />.
        </p>
        <SmallPrint>
          An overspeed or stall warning earns a strike too, from {INBOX_FOQA_STRIKE_MIN_SEC} seconds in a flight.
          Charters never add strikes, and nor does a check that is switched off in Settings.
        </SmallPrint>
      </Section>
      <Section title="The investment opportunity">
        <p>
          Sooner or later, someone will offer you a remarkable return on <Money amount={INBOX_SCAM_INVESTMENT} />. It is
          a fraud. The money goes, nothing comes back, and some hours later you receive a sympathetic letter from the
          police.
        </p>
      </Section>
      <Section title="Who is writing">
        <p>
          Letters come from departments, and there is a person at each desk. Your employer’s desks change when your
          employer does; the others stay with you for the whole career. A letter keeps the author, portrait and words it
          arrived with, so old mail never rewrites itself.
        </p>
      </Section>
    </>
  );
}
