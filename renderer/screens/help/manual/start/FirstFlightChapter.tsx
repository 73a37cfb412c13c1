/*
 * Renders the walkthrough that takes a new player from the setup wizard to a closed first flight,
 * in the order the steps are done. Starting levels, starting balances, distance limits and the
 * speed limit are imported from the shared balancing modules, so the text follows when those
 * values change. The wording around them is fixed and has to stay true for whatever they hold. The
 * component takes no props and keeps no state, and so it describes both career paths to every
 * reader instead of picking the one in use.
 */
import {
  STARTING_LEVEL_AIRLINE_PATH,
  STARTING_LEVEL_ZERO_PATH,
  STARTING_MONEY_AIRLINE_PATH,
  STARTING_MONEY_ZERO_PATH,
} from '#shared/balancing/careerStart.ts';
import {
  END_FLIGHT_GS_KTS,
  END_FLIGHT_PROXIMITY_NM,
  START_FLIGHT_PROXIMITY_NM,
} from '#shared/balancing/flightRules.ts';
import { Money } from '../kit/amounts.tsx';
import { Lede, Note, Section } from '../kit/blocks.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets, Step, Steps } from '../kit/lists.tsx';

/**
 * The section titles carry their numbers, 1 to 7, as plain text, with an unnumbered section before
 * and after them. Adding, removing or moving a section means retyping the numbers that follow. The
 * n on each Step counts separately, inside the dispatch section only. The order also carries
 * meaning: the hangar bullet precedes the career path because, as the note there explains, the
 * airline path suggests types that are already ticked as installed. Moving those bullets apart or
 * swapping them would leave the note wrong.
 */
export function FirstFlightChapter() {
  // “All but two of its answers” is a count of the bullets below it: the callsign and the career
  // path are the permanent ones, so making another answer permanent means changing that number
  // too. The airline balance is called a debt, which reads correctly only while
  // STARTING_MONEY_AIRLINE_PATH is negative. The &nbsp; before NM keeps a distance and its unit on
  // the same line. Ending a flight is described with two conditions that must both hold, distance
  // and speed, and “slower than” excludes the limit itself.
  return (
    <>
      <Section title="Before you start">
        <Lede>
          You need a simulator, and that is nearly the whole checklist. If it runs on another computer, set up the
          Bridge first. A free SimBrief account is worth having, but you can add one whenever you like.
        </Lede>
      </Section>

      <Section title="1. Build your pilot">
        <p>
          The setup wizard runs once for each career. Do not agonise: all but two of its answers can be changed later in
          Settings.
        </p>
        <Bullets>
          <Bullet>
            <b>Who you are.</b> Name, photo, callsign and nationality. Only the callsign is for life.
          </Bullet>
          <Bullet>
            <b>Your hangar.</b> The aircraft you have installed, ticked by hand or with a preset for a stock fleet. It
            lets the boards and the training page show what you can actually load. It is a filter and never a gate.
          </Bullet>
          <Bullet>
            <b>Your career path.</b> Fixed for good, and the one decision here that deserves a cup of tea.
          </Bullet>
          <Bullet>
            <b>Your home base.</b> Where you start, and where your charter crews come from. You can move it later.
          </Bullet>
        </Bullets>
        <Note>
          The hangar comes before the path for a reason. The airline path gives you a rating in every class below your
          first jet, and suggests types that you have installed, so the work they bring is work you can fly.
        </Note>
      </Section>

      <Section title="2. Choose your path">
        <Bullets>
          <Bullet>
            <b>From zero</b> starts you at level {STARTING_LEVEL_ZERO_PATH} with{' '}
            <Money amount={STARTING_MONEY_ZERO_PATH} /> and a light-aircraft licence. You fly the charter board, save up
            and climb the rating ladder on your own.
          </Bullet>
          <Bullet>
            <b>Airline</b> starts you at level {STARTING_LEVEL_AIRLINE_PATH}, rated on a jet, with a balance of{' '}
            <Money amount={STARTING_MONEY_AIRLINE_PATH} />: somebody had to pay for the training. Airlines will consider
            you straight away.
          </Bullet>
        </Bullets>
        <p>
          Neither is the hard mode. They are two places to join the same story. The airline path leaves out the
          light-aircraft years and hands you a debt, which jet flying repays.
        </p>
      </Section>

      <Section title="3. Find your first job">
        <p>
          <b>From zero:</b> open <Crumb>Charter</Crumb>, where a full board is waiting. Switch on the <b>From here</b>{' '}
          filter, which carries your airport’s code, to see only the jobs that leave from where you stand. An hour or
          two is plenty for a first outing.
        </p>
        <p>
          <b>Airline:</b> open <Crumb>Contracts</Crumb>, find a carrier under <b>Open for me</b> and apply. The answer
          comes by mail. Sign with one whose aircraft you are rated on and a block of legs appears under{' '}
          <Crumb>Airline schedule</Crumb>. Begin with the first.
        </p>
      </Section>

      <Section title="4. Accept it">
        <p>
          If a charter starts somewhere else, you are offered a paid trip to get there. An airline positions you at its
          own expense, unless you skipped or cancelled the leg before.
        </p>
        <p>
          The job is now your flight under <Crumb>Live Flight</Crumb>. A charter leaves its board at that moment.
        </p>
      </Section>

      <Section title="5. Dispatch">
        <Steps>
          <Step n={1}>
            Enter your SimBrief ID under <Crumb>Settings → Pilot profile</Crumb>. You only do this once, for all your
            careers.
          </Step>
          <Step n={2}>
            Press <b>Open SimBrief</b> on the live flight page. Dispatch opens in your browser with the route, aircraft
            and passengers filled in. Generate the plan there.
          </Step>
          <Step n={3}>
            Come back and press <b>Fetch OFP</b>. The times, fuel, cruise level and filed route arrive, and the map is
            redrawn along your routing.
          </Step>
        </Steps>
        <Note>
          You may skip all this. With no scheduled arrival to measure you against, the on-time part drops out of your
          score. Pay and miles are the same.
        </Note>
      </Section>

      <Section title="6. Fly it">
        <p>
          Load the aircraft at the departure airport. <b>Start flight</b> lights up once Velantra can see you within{' '}
          {START_FLIGHT_PROXIMITY_NM}&nbsp;NM of the field. Then go flying. You can leave any page of the app open on
          the way, since the recording does not depend on what is on screen.
        </p>
      </Section>

      <Section title="7. Close it">
        <p>
          Taxi in, stop and press <b>End flight</b>. You have to be within {END_FLIGHT_PROXIMITY_NM}&nbsp;NM of the
          arrival airport and slower than {END_FLIGHT_GS_KTS} knots. Payout, miles, score and logbook entry are credited
          together, and your pilot is now at the arrival airport too.
        </p>
        <p>
          You may never need either button. <b>Auto-start flight</b> starts the leg when you begin to roll, and{' '}
          <b>Auto-complete on parking</b> closes it when you shut down on stand. Both are on by default and can be
          turned off under <Crumb>Settings → Simulator</Crumb>.
        </p>
      </Section>

      <Section title="After the first one">
        <Bullets>
          <Bullet>Read the score breakdown in the debrief. It shows exactly where the points went.</Bullet>
          <Bullet>
            Look in your <Crumb>Inbox</Crumb>. Before long the mail brings job offers that no board lists.
          </Bullet>
          <Bullet>
            Fly a few more legs before you spend anything. Ratings are your biggest expense, and the best one to buy
            first depends on who ends up employing you.
          </Bullet>
        </Bullets>
      </Section>
    </>
  );
}
