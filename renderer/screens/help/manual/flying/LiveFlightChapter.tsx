/*
 * Renders the manual chapter on the live flight page, from the start conditions through the map
 * and telemetry to a lost link. The start distance is the one figure taken from the shared flight
 * rules, and it passes through the formatter from useFormat before it reaches the table of
 * refusals. The other numbers, such as the weather interval and the fuel thresholds, are written
 * into the prose and have to be kept in step by hand.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { START_FLIGHT_PROXIMITY_NM } from '#shared/balancing/flightRules.ts';
import { Lede, Note, Section } from '../kit/blocks.tsx';
import { Bullet, Bullets } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';

/**
 * Static help text: it takes no props and does not look at the simulator or at the current flight.
 * The refusal table therefore lists all three cases at once, whichever of them the pilot's own
 * button is showing.
 */
export function LiveFlightChapter() {
  // Called first, and unconditionally, as React requires of hooks. It has to come before the table
  // below, whose last row uses the formatter.
  const { distance } = useFormat();
  // Ordered like the conditions in the paragraph that introduces the table: first a link, then
  // data over that link, then the right place. The later ones mean little until the earlier ones
  // hold, since a position cannot be judged without data. In the last label, ICAO and N are
  // literal text showing the pattern of the button, and nothing is substituted for them. The array
  // sits inside the component because its final row needs the formatter, which a module-level
  // constant could not get from a hook.
  const startRefusals = [
    [
      'Sim not connected',
      'Start the simulator, and load a flight if it is X-Plane. If it runs on another computer, restore the link to the Bridge.',
    ],
    ['Waiting for sim…', 'The link is up but no data has come. Leave the menus and load a flight.'],
    [
      'Not at ICAO · N NM away',
      `You are more than ${distance(START_FLIGHT_PROXIMITY_NM)} from the departure airport. Load the aircraft there.`,
    ],
  ];
  // Several sentences announce a count that the words after them must meet. The eight figures are
  // payout, miles and distance, plus the five that wait for a plan; the progress strip names six
  // tiles, with the arrival estimate and the next waypoint sharing one. The fuel colours are
  // fractions of the planned block fuel: with 8,000 kg planned, the bar turns amber below 4,000
  // and red below 2,000. Where a line ends just before a tag, `{' '}` keeps the space that JSX
  // would otherwise drop.
  return (
    <>
      <Section title="The page you fly with">
        <Lede>
          One flight, one page: the briefing on the left, the map on the right, and the controls that start and end the
          leg fixed at the foot of the briefing. You need not stay on it. The flight is recorded whichever page is open,
          so feel free to read your mail in the cruise.
        </Lede>
      </Section>
      <Section title="The briefing rail">
        <Bullets>
          <Bullet>
            <b>Route and figures.</b> Both airports with their scheduled times, a progress bar and eight figures.
            Payout, miles and distance are there from the start. Cost index, cruise level, block time, block fuel and
            alternate fuel wait for a plan.
          </Bullet>
          <Bullet>
            <b>Filed route.</b> The routing as filed, once you have fetched a plan.
          </Bullet>
          <Bullet>
            <b>Weather.</b> The current report for each end, with its flight category. It renews every fifteen minutes,
            or when you press refresh.
          </Bullet>
          <Bullet>
            <b>Actions.</b> The dispatch buttons, <b>Start flight</b> and <b>Release flight</b> while you brief;{' '}
            <b>End flight</b> and <b>Cancel flight</b> once you have started.
          </Bullet>
        </Bullets>
      </Section>
      <Section title="Starting">
        <p>
          The start needs a link, live data and an aircraft at the departure airport. You never have to guess which is
          missing, because the button says so.
        </p>
        <Table head={['Button reads', 'Fix']} cols={[1, 1.6]} rows={startRefusals} />
        <Note>
          No flight starts without the simulator. The score is made from its readings, and it is kinder to refuse at the
          gate than to tell you after three hours that nobody was watching.
        </Note>
      </Section>
      <Section title="Moving before the start">
        <p>
          If you begin to roll while the flight is still in briefing and will not start by itself, a banner appears with
          a <b>Start Flight now</b> button. Nothing before the start is recorded, so your track begins wherever you are
          when you press it.
        </p>
        <p>
          <b>Auto-start flight</b> spares you all this. It is on unless you have switched it off, and starts the flight
          as you roll at the departure airport with an engine running. If you fly there first, the landing does not
          start it: it waits until you have stopped and set off again.
        </p>
      </Section>
      <Section title="The map">
        <Bullets>
          <Bullet>
            <b>Two styles.</b> Switch between <b>Map</b> and <b>Satellite</b> at the lower left. Your choice is
            remembered.
          </Bullet>
          <Bullet>
            <b>The route.</b> A solid line through the filed waypoints, or a dashed direct one without a plan. Hover
            over a waypoint for its name. The amber dot is the top of descent.
          </Bullet>
          <Bullet>
            <b>The trail.</b> Where you have really been, in amber, growing as you fly.
          </Bullet>
          <Bullet>
            <b>Your aircraft.</b> Shaped for its class and turned to your heading. It shows only while the simulator is
            connected.
          </Bullet>
          <Bullet>
            <b>Follow aircraft.</b> At the lower right. It keeps you in the middle until you drag the map.
          </Bullet>
        </Bullets>
      </Section>
      <Section title="The telemetry bar">
        <p>
          While you are connected, a bar over the map shows indicated airspeed, ground speed, altitude, vertical speed,
          heading, load factor and the phase of flight. Vertical speed and load change colour as they become severe, so
          an approach that is getting away from you shows at a glance.
        </p>
        <p>
          Pause the simulator and the bar dims, takes an amber border and reads <b>Paused</b> where the phase was. The
          track, the warning time and the discipline counters all stop with it. The clock on the wall does not, and that
          is the one your schedule goes by.
        </p>
      </Section>
      <Section title="The progress strip">
        <p>
          Under the map, six stages lead from departure to arrival, above six tiles: fuel remaining, distance flown,
          distance to go, cruise level, wind and temperature, and your estimated arrival with the next waypoint. The
          fuel bar turns amber below half the planned block fuel and red below a quarter. The estimate stays blank at
          taxi speeds, where it would only depress you.
        </p>
      </Section>
      <Section title="If the link drops">
        <p>
          A banner tells you, and there is nothing you need do. The flight stays open with everything recorded so far,
          and the link comes back by itself. The gap will be missing from the record, and you cannot end the flight
          until data returns, since nobody can confirm where you are. If the simulator itself has crashed,{' '}
          <b>Restart flight</b> puts the leg back to briefing at no cost.
        </p>
        <p>
          Closing Velantra in mid-flight is just as survivable. The flight is kept on disk, and at worst you lose the
          last half minute of track and a few seconds of warning time.
        </p>
      </Section>
    </>
  );
}
