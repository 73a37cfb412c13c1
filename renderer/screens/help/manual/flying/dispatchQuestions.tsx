/*
 * Holds the manual's questions about flight plans: linking the account, fetching a plan, sorting
 * out a wrong one and reading the briefing. It has the same shape as the other question lists, but
 * imports no balancing constants, so all its counts and rules are fixed text. The entries build on
 * one another, since a plan has to be generated before it can be fetched, and a fetched plan then
 * supplies the schedule, fuel and route that the later answers discuss.
 */
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets, Step, Steps } from '../kit/lists.tsx';
import type { QuestionEntry } from '../questionEntry.ts';

export const DISPATCH_QUESTIONS: QuestionEntry[] = [
  {
    id: 'link-simbrief',
    q: 'How do I link SimBrief, and what do I lose without it?',
    tags: ['simbrief', 'ofp', 'setup'],
    // Three missing things are announced and three bullets follow. The closing remark depends on
    // the scoring rule that an area without a measurement is dropped and the others share its
    // weight, so it must stay in line with the answer on how the score is worked out.
    Answer: () => (
      <>
        <p>
          Create a free SimBrief account and enter its pilot ID or username under{' '}
          <Crumb>Settings → Pilot profile</Crumb>. Once is enough for all your careers.
        </p>
        <p>A flight without a plan works and pays like any other. Three things are missing:</p>
        <Bullets>
          <Bullet>
            <b>Punctuality is not marked.</b> The landing and your discipline still are.
          </Bullet>
          <Bullet>The briefing has no cruise level, block time, fuel or alternate.</Bullet>
          <Bullet>The map draws a dashed direct line, with no waypoints, no top of descent and no next fix.</Bullet>
        </Bullets>
        <p>None of this is a penalty. The remaining areas are reweighted, so the score is still out of 100.</p>
      </>
    ),
  },
  {
    id: 'no-ofp-on-file',
    q: 'Why does it keep saying there is no OFP on file?',
    tags: ['fetch', 'error', 'simbrief'],
    // The order of the steps is the point of the answer, because fetching before a plan has been
    // generated finds nothing. Each number is passed in by hand, so a step added in the middle
    // means renumbering those after it.
    Answer: () => (
      <>
        <p>
          Fetching collects a plan that already exists. It does not make one, so an account with nothing generated has
          nothing to send.
        </p>
        <Steps>
          <Step n={1}>
            Press <b>Open SimBrief</b>. Dispatch opens, filled in for this flight.
          </Step>
          <Step n={2}>Generate the plan there and wait until it has finished.</Step>
          <Step n={3}>
            Come back and press <b>Fetch OFP</b>.
          </Step>
        </Steps>
        <p>
          If it still fails, check the ID in Settings. With one wrong digit it may be another pilot’s, who has no plan.
        </p>
      </>
    ),
  },
  {
    id: 'wrong-route-ofp',
    q: 'I fetched a plan for the wrong route. What now?',
    tags: ['mismatch', 'route', 'ofp'],
    // The answer covers both sides of the confirmation. Cancelling leads to a new plan and another
    // fetch, while accepting has already changed the arrival time, and a later fetch overwrites
    // it.
    Answer: () => (
      <>
        <p>
          A fetch always returns the newest plan on your account. Plans are not tied to flights, so if you planned
          something else in between, that is the one that arrives.
        </p>
        <p>
          Velantra shows both routes and asks first. Press <b>Cancel</b>, generate the right plan and fetch again.
        </p>
        <p>
          If you have already said yes, the wrong schedule is now your arrival time, and on a rostered leg it has moved
          that leg’s times too. Fetching the right plan repairs both.
        </p>
      </>
    ),
  },
  {
    id: 'fuel-numbers-mismatch',
    q: 'Why does SimBrief’s fuel not match my briefing?',
    tags: ['fuel', 'weights', 'units'],
    // The bullets describe how the figures are kept equal, and the last paragraph names what can
    // still part them once the dispatch page is open.
    Answer: () => (
      <>
        <p>It should. Three things keep the two in step:</p>
        <Bullets>
          <Bullet>
            Dispatch opens in kilograms. If you display pounds, the briefing shows the same fuel converted.
          </Bullet>
          <Bullet>The passenger count is your flight’s real load, not SimBrief’s default.</Bullet>
          <Bullet>A plan that comes back in pounds is converted on the way in.</Bullet>
        </Bullets>
        <p>
          A difference usually means that the aircraft, the passengers or the units were changed on the dispatch page
          after it opened, or that the plan was generated again and not fetched again.
        </p>
      </>
    ),
  },
  {
    id: 'full-briefing-contents',
    q: 'What is in the full briefing that the side panel leaves out?',
    tags: ['briefing', 'weights', 'navlog'],
    // The count and the names of the tabs are typed here, eight of each, and must be changed
    // together if the briefing gains or loses a tab.
    Answer: () => (
      <>
        <p>Eight tabs: Overview, Flight Plan, Weather, Comms, Crew, Passengers, Weight &amp; Fuel and OFP PDF.</p>
        <p>
          <b>Weight &amp; Fuel</b> plots six weights against their limits and turns an excess red. It is the quickest
          way to learn that you are overweight while there is still runway to spare.
        </p>
        <p>
          Flight Plan holds the whole navigation log, with airways and coordinates, along with the procedures and
          dispatch data. A tab that needs a plan tells you so instead of showing zeros.
        </p>
      </>
    ),
  },
];
