/*
 * Asks the pilot to confirm a job flown in their own aircraft, where both the pilot and the
 * aircraft may first have to get to the departure. The two moves are worked out separately, each
 * missing when it is not needed, and each has its own cost block. Affordability is judged on their
 * sum, and that one answer colours both blocks, the total and the dialog. The request itself is
 * left to the callbacks that pass through to AcceptDialog.
 */
import { MapPin, Plane, Users } from 'lucide-react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { KeyValueList, KeyValueRow } from '#renderer/ui/figures/KeyValueList.tsx';
import { StatCell, StatGrid } from '#renderer/ui/figures/StatGrid.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { computeFerryCost } from '#shared/flights/ferry.ts';
import type { ByoCharterContract } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { canAfford } from '#shared/pilot/funds.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { AcceptDialog, type AcceptProgress } from '../accept/AcceptDialog.tsx';
import { CostBlock } from '../accept/CostBlock.tsx';
import { pilotTrip, placeName } from '../accept/pilotTrip.ts';
import type { ResolvedJob } from '../accept/resolveJob.ts';
import { payoutInAircraft } from './byoJobs.ts';

type ByoJob = ResolvedJob<ByoCharterContract>;

interface AcceptByoFlightModalProps extends AcceptProgress {
  job: ByoJob;
  /**
   * The particular aircraft, which gives the registration and the parking place. The job carries
   * the type record, from which the ferry cost and the payout are computed.
   */
  owned: OwnedAircraft;
  pilot: Pilot;
}

/** Null when the aircraft stands at the departure already. */
function ferryToStart(
  { aircraft, departure }: ByoJob,
  { registration, locationIcao }: OwnedAircraft,
  stand: Airport | undefined,
) {
  // Compares codes, so an aircraft already in place needs no airport record.
  if (locationIcao === departure.icao) return null;
  // Without a record for the parking airport there is no position to measure from, so distance and
  // cost are 0. The result is still not null, and the dialog goes on saying that a ferry is
  // required.
  const { distanceNm, cost } = stand ? computeFerryCost(aircraft, stand, departure) : { distanceNm: 0, cost: 0 };
  return {
    cost,
    sentence: `${registration} is parked at ${placeName(locationIcao, stand)} · ${formatNumber(distanceNm)} NM ferry to start.`,
  };
}

export function AcceptByoFlightModal({ job, owned, pilot, ...progress }: AcceptByoFlightModalProps) {
  const format = useFormat();
  const world = useWorldData();
  const trip = pilotTrip(pilot.currentLocationIcao, job.departure, world);
  const ferry = ferryToStart(job, owned, world.airportByIcao.get(owned.locationIcao));
  // Added up before the check because both must be paid from the same money. With 300 for travel
  // and 1,200 for the ferry, the check is made on 1,500; a pilot with 1,400 could meet either cost
  // but not both.
  const total = (trip?.cost ?? 0) + (ferry?.cost ?? 0);
  const affordable = canAfford(pilot, total);
  // The button label depends on whether a move is needed and not on its price, so a move that
  // costs nothing still reads "Position & Accept". The total row appears only above 0. The notice
  // needs both the aircraft and the pilot at the departure, hence its two conditions.
  return (
    <AcceptDialog
      eyebrow="Confirm flight · BYO"
      job={job.contract}
      aircraft={job.aircraft}
      registration={owned.registration}
      confirmLabel={trip || ferry ? 'Position & Accept' : 'Accept'}
      affordable={affordable}
      {...progress}
    >
      <JobFigures {...job} />
      {trip && (
        <CostBlock
          affordable={affordable}
          icon={<MapPin />}
          title="Pilot travel required"
          subtitle={trip.sentence}
          label="Positioning cost"
          amount={trip.cost}
        />
      )}
      {ferry && (
        <CostBlock
          affordable={affordable}
          icon={<Plane />}
          title="Aircraft ferry required"
          subtitle={ferry.sentence}
          label="Ferry cost"
          amount={ferry.cost}
        />
      )}
      {!ferry && pilot.currentLocationIcao === job.departure.icao && (
        <Notice tone="success" icon={<Plane />}>
          You and the aircraft are both at the departure airport.
        </Notice>
      )}
      {total > 0 && (
        <KeyValueList>
          <KeyValueRow
            total
            label="Total positioning cost"
            tone={affordable ? undefined : 'danger'}
            className="px-3.5 py-0"
          >
            {format.currency(total)}
          </KeyValueRow>
        </KeyValueList>
      )}
      {!affordable && (
        <p className="px-3.5 text-xs text-danger">Insufficient funds. You only have {format.currency(pilot.money)}.</p>
      )}
    </AcceptDialog>
  );
}

function JobFigures({ contract, aircraft }: ByoJob) {
  const format = useFormat();
  // The payout shown is the one for this aircraft type, not the contract's figure read directly.
  // The bonus is a whole-number style percentage placed after it, so 15 reads "+15%", and a bonus
  // of 0 is left out.
  const { payout, bonusPercent } = payoutInAircraft(contract, aircraft);
  return (
    <StatGrid cols={3}>
      <StatCell label="Passengers" icon={<Users />}>
        {contract.pax}
      </StatCell>
      <StatCell label="Distance">{format.distance(contract.distanceNm)}</StatCell>
      <StatCell label="Payout">
        <span className={TONE_TEXT.success}>{format.currency(payout)}</span>{' '}
        {bonusPercent > 0 && <span className="text-xs text-subtle">+{bonusPercent}%</span>}
      </StatCell>
    </StatGrid>
  );
}
