/*
 * Holds the manual's questions about ending a flight, giving one up, letting it run itself and
 * reading the dispatcher's messages. The list is plain data: an entry has an id, a question, tags
 * and an Answer component, which builds its text only when it is rendered. Distances, speeds and
 * penalties that are imported from the balancing modules follow a change there without an edit
 * here. Numbers written as words, and the rules described in prose, do not, so a change to flight
 * behaviour has to be carried into these answers by hand.
 */
import { END_FLIGHT_GS_KTS, END_FLIGHT_PROXIMITY_NM } from '#shared/balancing/flightRules.ts';
import {
  CANCEL_MONEY_PENALTY_MULTIPLIER,
  CANCEL_REPUTATION_HIT_AIRLINE,
  CANCEL_REPUTATION_HIT_CHARTER,
} from '#shared/balancing/penalties.ts';
import { Crumb } from '../kit/crumbs.tsx';
import { percent } from '../kit/figures.ts';
import { Bullet, Bullets } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

export const COMPLETION_QUESTIONS: QuestionEntry[] = [
  {
    id: 'end-greyed-out',
    q: 'I have landed. Why is End flight still greyed out?',
    tags: ['disabled', 'cannot end', 'parked'],
    // The opening sentence says three conditions and the three bullets are those conditions, so
    // adding or removing a bullet means changing the sentence too. The non-breaking space keeps
    // the distance and its unit on one line when the text wraps.
    Answer: () => (
      <>
        <p>One of three conditions is not met. The line beneath the button tells you which.</p>
        <Bullets>
          <Bullet>
            <b>Within {END_FLIGHT_PROXIMITY_NM}&nbsp;NM</b> of the destination or the filed alternate. At a very large
            airport the far end of a runway can lie outside that, so taxi in.
          </Bullet>
          <Bullet>
            <b>Under {END_FLIGHT_GS_KTS} kt.</b> Come to a proper stop.
          </Bullet>
          <Bullet>
            <b>A live link.</b> Without one your position cannot be confirmed, and the flight waits until it can.
          </Bullet>
        </Bullets>
      </>
    ),
  },
  {
    id: 'landed-wrong-airport',
    q: 'I landed at a different airport. What are my options?',
    tags: ['divert', 'alternate', 'wrong'],
    // The filed alternate is dealt with before the list because it is an ordinary ending, not one
    // of the three choices. The cost in standing stays vague here since it depends on whether the
    // flight is a charter or a roster leg; the next entry gives both figures.
    Answer: () => (
      <>
        <p>
          If it is the alternate in your plan, end the flight as usual. It is logged as a diversion, with pay and miles
          unchanged. No other airport will do, which leaves you three choices:
        </p>
        <Bullets>
          <Bullet>
            <b>Carry on</b> to the destination or the alternate. An accepted flight does not expire, so it still pays in
            full.
          </Bullet>
          <Bullet>
            <b>Restart flight,</b> offered once you have stopped. The attempt is wiped and the leg goes back to
            briefing, free of charge. Fetch a new plan if you want a schedule you can still make.
          </Bullet>
          <Bullet>
            <b>Cancel,</b> for {percent(CANCEL_MONEY_PENALTY_MULTIPLIER)} of the payout and some standing. Nothing is
            logged.
          </Bullet>
        </Bullets>
      </>
    ),
  },
  {
    id: 'release-cancel-skip',
    q: 'What is the difference between release, cancel and skip?',
    tags: ['cancel', 'release', 'skip', 'penalty'],
    // The three words follow the state of the flight: skip before it is accepted, release before
    // it is started, cancel afterwards. One money multiplier serves both kinds of flight, while
    // the loss of standing has a constant for each. Those two are printed as they are, without
    // signed(), so the sentence reads properly only while they are stored as positive amounts.
    Answer: () => (
      <>
        <Bullets>
          <Bullet>
            <b>Release</b> is for a flight you have not started, and is free. A roster leg returns to its block; a
            charter is gone.
          </Bullet>
          <Bullet>
            <b>Cancel</b> is for a flight you have started. It costs {percent(CANCEL_MONEY_PENALTY_MULTIPLIER)} of the
            payout and {CANCEL_REPUTATION_HIT_CHARTER} standing, or {CANCEL_REPUTATION_HIT_AIRLINE} on a roster leg, and
            leaves no logbook entry.
          </Bullet>
          <Bullet>
            <b>Skip</b> is for a roster leg you have not accepted, and is free within the block’s allowance.
          </Bullet>
        </Bullets>
        <p>A cancelled roster leg uses up a free skip as well, so if you have doubts, have them before you start.</p>
      </>
    ),
  },
  {
    id: 'autocomplete-not-firing',
    q: 'I am parked. Why has the flight not completed itself?',
    tags: ['auto-complete', 'parking', 'engines'],
    // This list is stricter than the one for the End flight button: the distance is the same
    // constant, but the engines must also be off and the aircraft must have moved. The setting is
    // mentioned after the list because it is not a condition of the flight itself. How many
    // readings are needed is left as words and follows no constant.
    Answer: () => (
      <>
        <p>All of these must hold together, for a few readings in a row:</p>
        <Bullets>
          <Bullet>
            On the ground within {END_FLIGHT_PROXIMITY_NM}&nbsp;NM of the destination or the filed alternate.
          </Bullet>
          <Bullet>Every engine shut down. This is usually the one.</Bullet>
          <Bullet>Standing still.</Bullet>
          <Bullet>The simulator not paused.</Bullet>
          <Bullet>The aircraft has moved since the start.</Bullet>
        </Bullets>
        <p>
          Check too that the setting is still on, under <Crumb>Settings → Simulator</Crumb>. <b>End flight</b> works
          either way, engines running or not.
        </p>
      </>
    ),
  },
  {
    id: 'automation-settings',
    q: 'Can Velantra start and end my flights for me?',
    tags: ['auto-start', 'auto-complete', 'automation'],
    // The conditions are given in short form. The full set for auto-complete is in the entry
    // above, and the one for auto-start is repeated in the live flight answer about a moving
    // aircraft, so a change to either rule touches more than one text.
    Answer: () => (
      <>
        <p>
          Yes, and it does unless you say otherwise. Both switches are under <Crumb>Settings → Simulator</Crumb>.
        </p>
        <Bullets>
          <Bullet>
            <b>Auto-start flight</b> starts the flight you have accepted as you roll at its departure airport with an
            engine running. It never accepts a job for you, and never ends one.
          </Bullet>
          <Bullet>
            <b>Auto-complete on parking</b> closes it when you stand at the destination with the engines off.
          </Bullet>
        </Bullets>
        <p>The buttons keep working with both switched on.</p>
      </>
    ),
  },
  {
    id: 'ended-without-flying',
    q: 'Why did my flight score zero, with no breakdown?',
    tags: ['zero', 'no touchdown', 'score'],
    // A zero is a special case rather than the bottom of the scale. The standing table lists
    // scores from 1 to 100 only, which is why this answer can say that standing does not move
    // although a score of 1 would cost three points.
    Answer: () => (
      <>
        <p>
          No touchdown was captured. Either there was no landing, or the link was down at the moment it happened, and
          without one there is nothing to mark. Reloading or slewing to the arrival gate is no landing, and a landing at
          another airport does not stand in for one here. If only the link was lost, and the simulator still holds the
          rate it measured, that rate is marked by itself.
        </p>
        <p>You keep the whole payout and all the miles, and your standing does not move.</p>
        <p>
          The zero does stay in the logbook, and on a roster leg it counts in your employer’s average. Make a habit of
          it and you will get a letter.
        </p>
      </>
    ),
  },
  {
    id: 'what-is-occ',
    q: 'What is the Operations Center for?',
    tags: ['occ', 'dispatch', 'advisory'],
    // Six is typed by hand and must agree with the desks named after it.
    Answer: () => (
      <>
        <p>
          It is your dispatcher. It keeps checking the flight, the plan, the weather and the link, and tells you what a
          careful colleague would.
        </p>
        <p>
          Six desks each show their own status: weather, flight plan, fuel, airports, crew and aircraft. Whatever needs
          a decision is marked, and acknowledging a message quiets it for this flight.
        </p>
        <p>
          It only advises. It blocks nothing, and ignoring it costs nothing beyond whatever it was trying to warn you
          about.
        </p>
      </>
    ),
  },
  {
    id: 'occ-alternate-warning',
    q: 'What does “Alternate no better than” my destination mean?',
    tags: ['occ', 'weather', 'alternate'],
    // JSX drops the whitespace around a line break, so the explicit space is what separates
    // "clears" from the bold words that follow.
    Answer: () => (
      <>
        <p>Your destination is reporting instrument conditions, and so is the airport you would run to.</p>
        <p>
          Generate a new plan with an alternate in better weather, and fetch it. The same cure clears{' '}
          <b>No alternate filed</b>, which appears when the destination is poor and you have none at all.
        </p>
      </>
    ),
  },
  {
    id: 'occ-airframe-mismatch',
    q: 'Why am I told that the airframe does not match the plan?',
    tags: ['occ', 'aircraft', 'mismatch'],
    Answer: () => (
      <>
        <p>
          The aircraft loaded in your simulator has been recognised as a different type from the one on the job, so the
          plan’s fuel and times do not belong to it.
        </p>
        <p>
          The warning comes only before the start, and only when the identification is certain. An add-on that Velantra
          does not recognise raises nothing, so silence is no proof that you have the right one.
        </p>
      </>
    ),
  },
  {
    id: 'occ-running-late',
    q: 'The console says I am running behind and quotes a cost index. Must I use it?',
    tags: ['occ', 'late', 'cost index'],
    // The grace has no number here because it differs between charters and rostered legs; the
    // scoring answer on lateness prints both windows from their constants.
    Answer: () => (
      <p>
        No. At your present ground speed you would arrive outside the grace on your schedule, and that cost index is
        about what it would take to recover. Nothing has been changed and nothing has been lost yet. Punctuality is
        marked when the leg closes, so a tailwind or a shortcut will serve just as well.
      </p>
    ),
  },
];
