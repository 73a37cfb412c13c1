/*
 * Renders the manual chapter on closing a flight: ending it by hand or automatically, diverting,
 * the ways of giving a job up, and what a finished leg brings. The limits and penalties quoted
 * here are read from the shared balancing constants, so retuning one of those changes the text
 * with it. Two tables are fixed when the module loads, while the third is built during render
 * because it needs the formatter from useFormat. The rest is prose with counts and rules written
 * out, which has to be edited by hand when the behaviour it describes changes.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { END_FLIGHT_GS_KTS, END_FLIGHT_PROXIMITY_NM } from '#shared/balancing/flightRules.ts';
import {
  CANCEL_MONEY_PENALTY_MULTIPLIER,
  CANCEL_REPUTATION_HIT_AIRLINE,
  CANCEL_REPUTATION_HIT_CHARTER,
  SCORE_REPUTATION_MAX_DELTA,
} from '#shared/balancing/penalties.ts';
import { Lede, Note, Section, SmallPrint } from '../kit/blocks.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { percent } from '../kit/figures.ts';
import { Bullet, Bullets } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';

/**
 * Rows run across the ways out, so after the label the cells must stay in the order Release,
 * Cancel, Skip given by the table head. The minus signs are part of the text, so the reputation
 * constants are expected to be positive sizes: a hit of 4 reads −4, whereas a stored −4 would show
 * two signs. The strings are put together once, at module load.
 */
const WAYS_OUT = [
  ['When', 'Before you start', 'After you start', 'Roster leg, before accepting'],
  ['Money', 'Nothing', `${percent(CANCEL_MONEY_PENALTY_MULTIPLIER)} of the payout`, 'Free, up to your allowance'],
  [
    'Standing',
    'Nothing',
    `−${CANCEL_REPUTATION_HIT_CHARTER} charter, −${CANCEL_REPUTATION_HIT_AIRLINE} airline`,
    'Nothing while free',
  ],
  ['Logbook', 'Nothing recorded', 'Nothing recorded', 'Nothing recorded'],
  ['The job', 'Charter gone, roster leg returns', 'Gone', 'Marked handed back'],
];

/**
 * One row per desk, with the desk's name first and sample messages second. The section that shows
 * this table says that messages come from one of six desks, so adding or removing a row means
 * changing that sentence as well. The entries are examples under the heading "Raises things like",
 * not a full list of messages.
 */
const DESKS = [
  [
    'Flight plan',
    'No plan, or a stale one. A filed departure time that has passed, an arrival running late, a charter deadline drawing near.',
  ],
  [
    'Fuel',
    'A thin reserve, block fuel below the requirement, less on board than planned, or less than alternate fuel in flight. Without a plan it has nothing to check.',
  ],
  [
    'Weather',
    'Instrument conditions at either end, an alternate that is no better, or a strong wind at the destination.',
  ],
  ['Airports', 'No alternate filed when the destination’s weather calls for one, or taxiing too fast.'],
  [
    'Aircraft',
    'A different type loaded from the one on the job, overspeed and stall warnings, the beacon, or a breach of an APU or flap restriction.',
  ],
  [
    'Crew',
    'No link to the simulator, an aircraft away from the departure airport or rolling before the start, the seatbelt sign, and the examiner’s notes on a check ride.',
  ],
];

/**
 * Takes no props and reads no flight, so the text is the same whatever the pilot is doing at the
 * moment. What varies is the distance formatting supplied by useFormat and the numbers imported
 * from the balancing files.
 */
export function CompletionChapter() {
  // A React hook may be called only while a component renders, and unconditionally at its top
  // level. That is why the requirements table cannot move up beside WAYS_OUT and DESKS as long as
  // it uses this formatter.
  const { distance } = useFormat();
  // Three rows, matching "the three conditions" in the paragraph above the table. The distance
  // passes through the formatter, while the speed is printed directly in knots: with a limit of 5,
  // the row would read "Under 5 kt". Both come from the flight rules, so no figure is repeated
  // here by hand.
  const requirements = [
    ['Distance from the arrival airport', `Within ${distance(END_FLIGHT_PROXIMITY_NM)}`],
    ['Ground speed', `Under ${END_FLIGHT_GS_KTS} kt`],
    ['Sim link', 'Live'],
  ];
  // Where a sentence breaks across lines next to an expression or a tag, JSX drops the whitespace,
  // and the explicit `{' '}` puts the space back; without it "within" would run into the number.
  // The `&nbsp;` keeps a figure and its NM on the same line. The proximity constant appears in the
  // manual rules and again in the auto-complete list, so a change to it moves both descriptions
  // together.
  return (
    <>
      <Section title="Ending a flight">
        <Lede>
          Taxi in, set the brake, press <b>End flight</b> and confirm. Payout, miles, score, standing and the logbook
          entry are all booked in one go, and your next job begins from the airport where you stopped.
        </Lede>
        <p>The three conditions are much like those for starting, seen from the other end.</p>
        <Table head={['Requirement', 'Value']} cols={[1.4, 0.6]} rows={requirements} />
      </Section>
      <Section title="Landing somewhere else">
        <p>
          A leg can be closed at its destination or at the alternate in your flight plan, within{' '}
          {END_FLIGHT_PROXIMITY_NM}&nbsp;NM of either. At the alternate it is logged as a diversion, with pay and miles
          untouched. Nobody here is docked for a sound decision. An alternate that is also your departure airport counts
          only once you have landed there: taxiing back to the stand is no diversion.
        </p>
        <p>
          Anywhere else the button stays shut, and the line beneath it gives the distance to the destination. You can
          take the aircraft on to one of the two airports, press <b>Restart flight</b> to wipe the attempt and fly it
          again from the departure for nothing, or cancel and pay the penalty.
        </p>
      </Section>
      <Section title="Letting it end itself">
        <p>
          <b>Auto-complete on parking</b>, under <Crumb>Settings → Simulator</Crumb>, closes the flight for you. It is
          on by default, and waits until all of these are true at once:
        </p>
        <Bullets>
          <Bullet>
            You are on the ground within {END_FLIGHT_PROXIMITY_NM}&nbsp;NM of the destination or the filed alternate.
          </Bullet>
          <Bullet>The engines are off.</Bullet>
          <Bullet>The aircraft is standing still.</Bullet>
          <Bullet>It has stayed that way for several readings in a row.</Bullet>
          <Bullet>
            It has moved at some point since the start, so a flight is never closed on the stand where it began.
          </Bullet>
        </Bullets>
        <Note>
          When nothing happens, it is nearly always an engine. One still turning is enough to hold the flight open. A
          paused simulator suspends the check too.
        </Note>
      </Section>
      <Section title="Release, cancel, skip">
        <p>There are three ways not to fly a flight. Which one is open to you depends on how far you have got.</p>
        <Table head={['Way out', 'Release', 'Cancel', 'Skip']} cols={[0.7, 1, 1, 1]} rows={WAYS_OUT} />
        <Note>
          A released charter does not come back, because it left the board when you accepted it. A released roster leg
          returns to your block and waits for you.
        </Note>
        <Note>
          Cancelling a roster leg costs you twice: the penalty, and one of the block’s free skips. To crew planning,
          both are a leg handed back.
        </Note>
      </Section>
      <Section title="What a completed flight brings">
        <Bullets>
          <Bullet>
            <b>The full payout,</b> whatever the score.
          </Bullet>
          <Bullet>
            <b>The full miles,</b> as agreed when you accepted.
          </Bullet>
          <Bullet>
            <b>A change of standing,</b> by {SCORE_REPUTATION_MAX_DELTA} points at most, up or down.
          </Bullet>
          <Bullet>
            <b>A new location.</b> You are now at the destination, or at the alternate after a diversion. So is the
            aircraft, if it is yours.
          </Bullet>
          <Bullet>
            <b>Hours,</b> credited with your employer for a roster leg and to the airframe if you own it.
          </Bullet>
          <Bullet>
            <b>A logbook entry,</b> with the whole track and the score breakdown.
          </Bullet>
        </Bullets>
      </Section>
      <Section title="Ending a flight that never flew">
        <p>
          If no touchdown was recorded, the flight still pays but scores zero, with no breakdown, because there was
          nothing to mark. That zero goes into your logbook and, on a roster leg, into the average your employer
          watches. The closing dialog warns you before you commit.
        </p>
      </Section>
      <Section title="The Operations Center">
        <p>
          Think of it as a dispatcher looking over your shoulder. It knows nothing that you cannot see for yourself, but
          it keeps rereading the flight, the plan, the weather and the simulator link, and speaks up from one of six
          desks when something is amiss.
        </p>
        <Table head={['Desk', 'Raises things like']} cols={[0.6, 1.8]} rows={DESKS} />
        <p>
          Overspeeds, stall warnings and discipline findings come from the same counters as your score, so what the
          console says in the air is what the debrief will say on the ground.
        </p>
        <SmallPrint>
          Acknowledging a message quiets it for this flight only, and not beyond a restart of the app. An airline’s two
          standing instructions, no APU and a reduced-flap landing, cannot be acknowledged and stay until the flight
          ends.
        </SmallPrint>
      </Section>
      <Section title="Running late">
        <p>
          From the cruise onwards, the console projects your arrival. If that falls outside the grace you are allowed,
          it tells you by how much and suggests a cost index that would win the time back. This is advice and no more.
          The thrust levers remain yours.
        </p>
      </Section>
    </>
  );
}
