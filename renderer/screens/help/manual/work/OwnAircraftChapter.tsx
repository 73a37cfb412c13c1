/*
 * Renders the manual's chapter on charters flown in an aircraft the player owns: how the payout
 * grows with the class, what taking a job costs and how the board follows the fleet. The
 * multiplier table needs no formatter and is built when the module loads, whereas the tables of
 * charges and ferry rates show currency and are built on each render. Prose and tables read the
 * same balance constants, so the figures quoted in a sentence agree with the rows near it.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { TIER_DISPLAY_ORDER, TIERS } from '#shared/aircraft/tiers.ts';
import { BYO_CHARTER_FLEET_LOCATION_BIAS_RATIO } from '#shared/balancing/boards.ts';
import { CHARTER_OWN_AIRCRAFT_MULT } from '#shared/balancing/rewards.ts';
import { FERRY_BASE_FEE, FERRY_COST_PER_NM, PILOT_TRAVEL_PER_NM } from '#shared/balancing/travel.ts';
import { Lede, Note, Section, SmallPrint } from '../kit/blocks.tsx';
import { multiplier, percent, ratePerNm } from '../kit/figures.ts';
import { Bullet, Bullets } from '../kit/lists.tsx';
import { Table } from '../kit/Table.tsx';

/**
 * One row per class, in display order, with the label looked up in TIERS and the multiplier in the
 * balance table, so each tier in the order needs an entry in both. The small print below the table
 * relies on this order: it gives the supersonic multiplier as the ratio between top and bottom
 * row, which holds while the first row is 1 and supersonic comes last. With 1 and 6 the claim is 6
 * times; with 1.5 and 6 the true ratio would be 4.
 */
const MULTIPLIERS = TIER_DISPLAY_ORDER.map((tier) => [TIERS[tier].label, multiplier(CHARTER_OWN_AIRCRAFT_MULT[tier])]);

/**
 * Takes no props and only describes the rules. The seat example of 179 against 180, and the "one
 * contract in three" for the player's own location, are written into the text and do not move with
 * any constant.
 */
export function OwnAircraftChapter() {
  // Called before the two row lists because both use it, and unconditionally, as hooks require.
  const format = useFormat();
  // Each row gives the charge, the condition that triggers it and its rate. The two conditions are
  // independent, so a job may bring neither charge, one or both. A ferry has a fixed part as well:
  // with a fee of 200 and 5 per NM, 300 NM comes to 200 + 1,500 = 1,700. Its rate varies by class,
  // so this cell points to the ferry table for the second part.
  const charges = [
    ['Getting yourself there', 'You are not at the departure airport', ratePerNm(PILOT_TRAVEL_PER_NM, format)],
    [
      'Ferrying the aircraft',
      'The aircraft is not at the departure airport',
      `${format.currency(FERRY_BASE_FEE)} + per NM by class`,
    ],
  ];
  // No label table is used here: the keys themselves become the row names, with every underscore
  // turned into a space, so ga_piston shows as "ga piston". Rows follow the order in which the
  // keys are declared, and a category added to the constant appears without any change here.
  const ferryRates = Object.entries(FERRY_COST_PER_NM).map(([category, rate]) => [
    category.replaceAll('_', ' '),
    format.currency(rate),
  ]);

  // The note on ferries names ga_piston and wide by key as the two ends of the scale, so those
  // keys must exist and its wording must still fit if another category becomes cheaper or dearer.
  return (
    <>
      <Section title="A different deal">
        <Lede>
          On the <b>Own aircraft</b> tab of the charter page, the client brings the passengers and the route and you
          bring the aeroplane. The more aeroplane you bring, the more you are paid. This board is the only place where
          owning one earns you anything.
        </Lede>
      </Section>

      <Section title="The listed payout is only the start">
        <p>
          The board does not know what you will turn up in, so it prices every job for the smallest class. The figure
          that counts is worked out when you choose the aircraft: the listed base times the multiplier of its class.
        </p>
        <Table head={['Class', 'Payout multiplier']} cols={[1.4, 0.6]} figuresFrom={1} rows={MULTIPLIERS} />
        <SmallPrint>
          From the top row to the bottom, the same job pays {CHARTER_OWN_AIRCRAFT_MULT.supersonic} times as much. The
          board’s panel keeps showing the base; the confirmation that follows has the figure for the aircraft you chose.
        </SmallPrint>
      </Section>

      <Section title="Miles do not scale">
        <p>
          Here the class changes the money and nothing else. A job earns the same miles in a light twin as in a heavy.
          Bringing the big one is good for your bank balance and will not get you promoted a day sooner.
        </p>
      </Section>

      <Section title="Three hard requirements">
        <p>The picker lists only those of your aircraft that meet all three. There are no exceptions.</p>
        <Bullets>
          <Bullet>
            <b>Rating.</b> You hold one that covers the type.
          </Bullet>
          <Bullet>
            <b>Seats.</b> The type can carry everyone who is booked. With 179 seats and 180 passengers, nobody is going
            to stand.
          </Bullet>
          <Bullet>
            <b>Range.</b> The type’s published range covers the route.
          </Bullet>
        </Bullets>
      </Section>

      <Section title="What it costs to take one">
        <p>
          You and the aircraft both have to reach the departure, so there can be two charges. You see each before you
          confirm.
        </p>
        <Table head={['Charge', 'When', 'Rate']} cols={[0.9, 1.3, 0.7]} rows={charges} />
        <Note>
          Ferry rates climb steeply, from {format.currency(FERRY_COST_PER_NM.ga_piston)} a nautical mile for a light
          piston to {format.currency(FERRY_COST_PER_NM.wide)} for a wide-body. Fetching a large aircraft across an ocean
          can cost more than the job pays, so read both figures before you sign.
        </Note>
        <Table head={['Class', 'Ferry, per NM']} cols={[1.4, 0.6]} figuresFrom={1} rows={ferryRates} />
      </Section>

      <Section title="The board follows your fleet">
        <p>
          About one contract in three leaves from where you stand, and a further{' '}
          {percent(BYO_CHARTER_FLEET_LOCATION_BIAS_RATIO)} from the airports where your aircraft are parked. The board
          is a map of your fleet. Scatter the fleet and you scatter the work, with a ferry bill attached to most of it.
        </p>
        <p>Keep your aircraft together, where you like to fly. Nothing else does as much for your profit here.</p>
      </Section>

      <Section title="Does owning pay?">
        <p>
          You never have to buy anything. Neither an airline career nor operator charter needs it, and what you spend on
          aircraft comes back through this board or not at all.
        </p>
        <Bullets>
          <Bullet>The return lies in the class multiplier, and for light aircraft that is small.</Bullet>
          <Bullet>Ferries eat the margin. Where an aircraft is parked matters more than how fine it is.</Bullet>
          <Bullet>
            Every job adds hours to the airframe and leaves it at the arrival, so a well-planned string of jobs
            positions your fleet for nothing.
          </Bullet>
        </Bullets>
      </Section>
    </>
  );
}
