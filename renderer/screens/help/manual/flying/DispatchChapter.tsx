/*
 * Renders the manual chapter on SimBrief: linking an account, fetching a plan, what the plan adds
 * and how to fly without one. Three constant tables supply the rows and the component places them
 * between the paragraphs. No hook, prop or shared constant is involved, so the output is fixed,
 * and a change in the app's behaviour reaches this page only by editing its words.
 */
import { ExternalLinkText } from '#renderer/ui/ExternalLinkText.tsx';
import { Lede, Note, Section, SmallPrint } from '../kit/blocks.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { Bullet, Bullets, Step, Steps } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';

/**
 * Listed in the order of use: the plan has to be generated on SimBrief before the second button
 * has anything to bring back. The first cell repeats the button's label, including the second
 * label it takes once a plan is on file, so renaming a button means changing it here too.
 */
const BUTTONS = [
  [
    'Open SimBrief',
    'Opens the dispatch page in your browser with the route, flight number, registration, aircraft type and passenger count filled in. You generate the plan there.',
  ],
  [
    'Fetch OFP',
    'Brings the finished operational flight plan into Velantra. Press it once SimBrief has generated the plan. With a plan on file it reads Refresh OFP.',
  ],
];

/**
 * The first row follows the rule in the scoring chapter: an area that cannot be measured is left
 * out instead of being marked zero. The two explanations have to stay in step. The remaining rows
 * list what goes missing on the map, in the briefing and in the console.
 */
const WITHOUT_A_PLAN = [
  [
    'No on-time component',
    'There is no arrival time to hold you to. Punctuality drops out and the other areas share its weight.',
  ],
  ['No route on the map', 'A dashed direct line joins the two airports instead.'],
  ['No fuel or cruise figures', 'Those fields of the briefing stay empty.'],
  ['No top of descent, no waypoint estimates', 'The progress strip under the map has less to tell you.'],
  ['Operations Center flags it', 'The console lists the missing plan as something to put right.'],
];

/**
 * The first cell is what the pilot sees and the second is the cause with its remedy. The last row
 * is a partial result and not a failed fetch: the rest of the plan is imported and just the
 * document tab stays empty.
 */
const FETCH_FAILURES = [
  ['No OFP on file yet', 'Your account holds no plan. Open SimBrief, generate one, then fetch again.'],
  [
    'Could not fetch OFP',
    'The request failed, and the banner says why. Check your SimBrief ID in Settings and your internet connection.',
  ],
  [
    'The document will not open',
    'Only secure (HTTPS) links to the document are accepted. If a plan comes with another kind, the OFP PDF tab stays empty and everything else is imported as usual.',
  ],
];

/**
 * Each of the three tables has two columns, so the heads and `cols` given here carry two entries
 * to match the two cells of every row. A third cell in a row would need a third entry in both.
 */
export function DispatchChapter() {
  // Some counts in the prose must agree with what follows them. The steps carry explicit numbers,
  // so inserting one means renumbering the rest, and "eight tabs" introduces a list of eight
  // names, from Overview to OFP PDF. `&amp;` in the tab name is displayed as a plain ampersand.
  return (
    <>
      <Section title="Why dispatch at all">
        <Lede>
          A contract tells you where to go. A flight plan adds when, how high, along which airways and with how much
          fuel. You can fly perfectly well without one, but there will be no schedule to measure you against, and no
          satisfaction in beating it.
        </Lede>
      </Section>
      <Section title="Linking your account">
        <Steps>
          <Step n={1}>
            Create a free account at <ExternalLinkText href="https://www.simbrief.com">simbrief.com</ExternalLinkText>.
          </Step>
          <Step n={2}>
            Enter your pilot ID or username under <Crumb>Settings → Pilot profile</Crumb>. You do this once: every
            career on this computer uses it.
          </Step>
        </Steps>
      </Section>
      <Section title="The two buttons">
        <Table head={['Button', 'What it does']} cols={[0.6, 1.8]} rows={BUTTONS} />
        <p>
          Both sit on the live flight page until you start. Dispatch opens with the passengers who are actually booked
          on your flight and with weights in kilograms, so the fuel that comes back belongs to the load in your
          briefing. Velantra then shows it in whichever weight unit you have chosen.
        </p>
      </Section>
      <Section title="What arrives with the plan">
        <Bullets>
          <Bullet>Scheduled off-block and on-block times. Punctuality is marked against the second.</Bullet>
          <Bullet>Block, trip, taxi and alternate fuel, and the estimated weights.</Bullet>
          <Bullet>The cruise level and cost index.</Bullet>
          <Bullet>The filed route, drawn on the map through its real waypoints, with the top of descent marked.</Bullet>
          <Bullet>Runways and procedures for both ends, and the alternate.</Bullet>
          <Bullet>The plan document itself, to read in the briefing.</Bullet>
        </Bullets>
      </Section>
      <Section title="Flying without one">
        <p>
          For twenty minutes in a light single, a plan may be more paperwork than the trip deserves. Here is what you go
          without, so that you can decide before you start.
        </p>
        <Table head={['Without a plan', 'Effect']} cols={[1, 1.5]} rows={WITHOUT_A_PLAN} />
        <SmallPrint>There is no penalty. Payout and miles are the same either way.</SmallPrint>
      </Section>
      <Section title="A fetch brings back your latest plan">
        <p>
          SimBrief does not know which flight you are holding. It hands over the last plan generated on your account,
          whatever that was for. If its departure or destination differs from yours, Velantra shows both routes and asks
          before applying it.
        </p>
        <Note>
          Say yes and the whole plan is applied, schedule included, so you will be timed against another flight’s
          arrival. Press <b>Cancel</b>, generate the right plan and fetch again.
        </Note>
      </Section>
      <Section title="When a fetch does not work">
        <Table head={['What you see', 'What it means']} cols={[0.9, 1.6]} rows={FETCH_FAILURES} />
      </Section>
      <Section title="The full briefing">
        <p>
          <b>Full briefing</b>, in the header of the live flight page, opens everything known about the flight on eight
          tabs: Overview, Flight Plan, Weather, Comms, Crew, Passengers, Weight &amp; Fuel and OFP PDF.
        </p>
        <p>
          Give <b>Weight &amp; Fuel</b> a glance before pushback. It sets out the operating, zero-fuel, take-off,
          landing and ramp weights and the payload against their limits, and a bar that is over its limit turns red.
          Anything that needs a plan says so, rather than showing you a row of zeros.
        </p>
      </Section>
    </>
  );
}
