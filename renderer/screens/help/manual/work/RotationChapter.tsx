/*
 * Renders the manual's chapter on airline rosters: how a block of legs is built, flown in order,
 * partly handed back or replaced, and how a player adds a route to a carrier's network. Field
 * descriptions and time sources are fixed tables at module level. The skip section is where the
 * numbers matter, and it combines balance constants with the shared rule function for the
 * allowance. The component takes no props and keeps no state, so it explains the rules without
 * applying them.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { freeSkipAllowance } from '#shared/airlines/skipRules.ts';
import { SCHEDULE_BLOCK_LEGS } from '#shared/balancing/employment.ts';
import {
  SKIP_LEG_FREE_ALLOWANCE,
  SKIP_LEG_FREE_ALLOWANCE_PER_LEGS,
  SKIP_LEG_MONEY_PENALTY,
  SKIP_LEG_REPUTATION_HIT,
} from '#shared/balancing/penalties.ts';
import { Lede, Note, Section, SmallPrint } from '../kit/blocks.tsx';
import { Crumb } from '../kit/crumbs.tsx';
import { signed } from '../kit/figures.ts';
import { Bullet, Bullets, SystemRow, SystemRows } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';

/**
 * Rows for the table under "Adding a route of your own", field name first and accepted input
 * second. The two sample flight numbers cover both lengths of prefix: KL1007 is two characters and
 * four digits, BAW117 is three characters and three digits. Neither shows the optional closing
 * letter. The text describes what the form accepts and does not check anything, so it has to be
 * kept in step with the form by hand.
 */
const ROUTE_FIELDS = [
  [
    'Flight number',
    'The carrier’s code and a number, written the usual way: two or three characters, up to four digits and perhaps a letter. KL1007 and BAW117 will both do.',
  ],
  ['From and to', 'Any two different airports, found by name, city or code.'],
  [
    'Times',
    'Local off-block and on-block times as 24-hour HH:MM. Leave them blank and the leg is rostered without times.',
  ],
];

/**
 * The two rows differ in consequence and not just in origin. A generated time is decoration, while
 * a fetched plan replaces it and becomes the yardstick for the on-time score. If a roster says
 * 10:00 and the plan says 10:25, the flight is judged against 10:25. Keep that contrast when
 * editing, since it is all the section under "Times on the roster" says.
 */
const TIME_SOURCES = [
  [
    'The roster as generated',
    'Scenery. A plausible slot that makes the block read like a real duty pattern. Nobody holds you to it.',
  ],
  [
    'A fetched flight plan',
    'Binding. The plan’s times replace the roster’s, and your on-time score is measured against them.',
  ],
];

/**
 * The sections follow the life of a block: received, flown from the top, built, skipped,
 * regenerated. Two rules recur and must stay consistent across them. Only the first pending leg
 * can be flown or skipped, and a leg handed back, whether by skipping or cancelling, makes the
 * player pay the fare to the next departure if it is elsewhere. CHARTER_QUESTIONS repeats that
 * fare rule under 'accept-cost-away'.
 */
export function RotationChapter() {
  // Needed in this chapter for a single figure, the money penalty for a skipped leg. Like any hook
  // it has to be called on every render, before anything is returned.
  const format = useFormat();
  // The free-skip row shows the rate from two constants, and its hint shows the result for a
  // standard block by calling freeSkipAllowance with SCHEDULE_BLOCK_LEGS. Calling the shared
  // function avoids repeating its arithmetic and rounding here, so the help cannot drift from that
  // rule. The reputation hit is stored as an amount to take away, hence the minus before signed: a
  // hit of 3 is passed as -3. Block length is read from the same constant in the opening paragraph
  // and in the hint, so both change together.
  return (
    <>
      <Section title="The block">
        <Lede>
          Once you are on the line, crewing hands you a block: {SCHEDULE_BLOCK_LEGS} legs unless you ask otherwise, all
          in one aircraft with one registration, to be flown in order. You will find it under{' '}
          <Crumb>Airline schedule</Crumb>. When it is done, you build the next.
        </Lede>
      </Section>

      <Section title="Only the top leg is live">
        <p>
          You can fly the first pending leg and no other. The rest come up one by one, as those before them are flown or
          handed back.
        </p>
        <p>
          Accept it and it becomes your live flight, exactly as a charter does. If you are not at its departure, the
          airline gets you there at its own expense. The exception is a leg that follows one you skipped or cancelled:
          you put yourself out of position, so you pay the fare.
        </p>
      </Section>

      <Section title="How a block is built">
        <Bullets>
          <Bullet>
            <b>The aircraft</b> is the type your employer has most of, among those you are rated on, unless you choose
            another in the schedule generator.
          </Bullet>
          <Bullet>
            <b>The routes</b> come from the carrier’s own network, as far as the aircraft has the range and the runway
            for them.
          </Bullet>
          <Bullet>
            <b>The pattern</b> is up to you: an open chain, a tour that keeps returning to the hub, or out-and-back
            pairs.
          </Bullet>
          <Bullet>
            <b>The sector length</b> is short, medium, long or a mix.
          </Bullet>
        </Bullets>
        <SmallPrint>
          A leg marked “Positioning” starts somewhere other than where the last one ended, because the network had no
          way onward from there. You travel to its departure, and it pays and counts like any other.
        </SmallPrint>
        <Note>
          If no block can be built, either you are rated on nothing in the fleet or none of the carrier’s routes fits
          the aircraft and the leg distance you chose. Try <b>Mix</b>, or another aircraft.
        </Note>
      </Section>

      <Section title="Handing a leg back">
        <p>
          Not in the mood for that one? <b>Skip</b> takes the top leg off your hands and brings up the next. Crewing
          will overlook a few in each block. After that it starts to keep count.
        </p>
        <SystemRows>
          <SystemRow
            label="Free skips"
            value={`${SKIP_LEG_FREE_ALLOWANCE} per ${SKIP_LEG_FREE_ALLOWANCE_PER_LEGS} legs`}
            hint={`A ${SCHEDULE_BLOCK_LEGS}-leg block gives you ${freeSkipAllowance(SCHEDULE_BLOCK_LEGS)} for nothing.`}
          />
          <SystemRow
            label="After that, money"
            value={format.currency(SKIP_LEG_MONEY_PENALTY)}
            hint="Per skipped leg."
          />
          <SystemRow
            label="After that, standing"
            value={signed(-SKIP_LEG_REPUTATION_HIT)}
            hint="Free skips leave no mark at all."
          />
        </SystemRows>
        <Note>
          Cancelling a leg that you have started uses up a free skip as well as costing the cancellation penalty. To
          crewing, both are a leg handed back.
        </Note>
      </Section>

      <Section title="Regenerating">
        <p>
          <b>New block</b> opens the schedule generator whenever you like, and after the last leg it reads{' '}
          <b>Generate next block</b>. A new block replaces the old one entirely.
        </p>
        <p>
          Building is free and commits you to nothing. The proposal appears beside your choices, and you can build
          another and another until you like the look of it. Your roster changes, and crewing writes to you, only when
          you press <b>Take this block</b>.
        </p>
        <Note>
          Take a new block halfway through and the remaining legs are gone; you start again at leg one. What you have
          flown stays logged and paid. It is the tool for a finished block or an unflyable one. For a single dull
          sector, skip.
        </Note>
      </Section>

      <Section title="Adding a route of your own">
        <Lede>
          A carrier’s network is its everyday flying, so the route it dropped years ago, flies only in August or really
          ought to open will not be there. File it yourself, and the airline will operate it.
        </Lede>
        <p>
          Go to <Crumb>World</Crumb> → <Crumb>Airlines</Crumb>, open the carrier’s record and press <b>File a route</b>{' '}
          on the card headed <b>Your routes</b>.
        </p>
        <Table head={['Field', 'What it wants']} cols={[0.7, 1.8]} rows={ROUTE_FIELDS} />
        <p>
          The route is on the network map at once, and in the pool when the next block is built. The block you are
          flying does not change.
        </p>
        <Note>
          Rosters know airports by their three-letter codes, so a route to a field without one is refused. Range and
          ratings apply just as they do to the carrier’s own routes.
        </Note>
      </Section>

      <Section title="Times on the roster">
        <Table head={['Where the time comes from', 'What it is worth']} cols={[1, 1.6]} rows={TIME_SOURCES} />
      </Section>
    </>
  );
}
