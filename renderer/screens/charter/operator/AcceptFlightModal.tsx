/*
 * Asks the pilot to confirm a charter job flown in the operator's aircraft, showing distance,
 * payout and miles, and the cost of getting to the departure. The trip is worked out on each
 * render from the pilot's current location and the job's departure, and its cost decides whether
 * the job is affordable. That one answer goes both to the dialog and to the cost block, so the two
 * agree. Nothing is accepted or charged here: busy state, errors and the confirm and close
 * callbacks pass straight through to AcceptDialog.
 */
import { MapPin, Plane } from 'lucide-react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { StatCell, StatGrid } from '#renderer/ui/figures/StatGrid.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import { canAfford } from '#shared/pilot/funds.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { AcceptDialog, type AcceptProgress } from '../accept/AcceptDialog.tsx';
import { CostBlock } from '../accept/CostBlock.tsx';
import { pilotTrip } from '../accept/pilotTrip.ts';
import type { ResolvedJob } from '../accept/resolveJob.ts';

interface AcceptFlightModalProps extends AcceptProgress {
  job: ResolvedJob<FlightContract>;
  pilot: Pilot;
}

export function AcceptFlightModal({
  job: { contract, aircraft, departure },
  pilot,
  ...progress
}: AcceptFlightModalProps) {
  const format = useFormat();
  const world = useWorldData();
  const trip = pilotTrip(pilot.currentLocationIcao, departure, world);
  // With no trip the cost counts as 0, so the check still runs and gives AcceptDialog a definite
  // answer.
  const affordable = canAfford(pilot, trip?.cost ?? 0);
  // The notice compares the airport codes itself instead of relying on a missing trip, so it
  // claims that the pilot is there only when the codes match.
  return (
    <AcceptDialog
      eyebrow="Confirm flight"
      job={contract}
      aircraft={aircraft}
      confirmLabel={trip ? 'Travel & Accept' : 'Accept'}
      affordable={affordable}
      {...progress}
    >
      <StatGrid cols={3}>
        <StatCell label="Distance">{format.distance(contract.distanceNm)}</StatCell>
        <StatCell label="Payout">
          <span className={TONE_TEXT.success}>{format.currency(contract.payout)}</span>
        </StatCell>
        <StatCell label="Miles">
          <span className={TONE_TEXT.accent}>{formatNumber(contract.xpReward)}</span>
        </StatCell>
      </StatGrid>
      {trip && (
        <CostBlock
          affordable={affordable}
          icon={<MapPin />}
          title="Travel to start required"
          subtitle={trip.sentence}
          label="Positioning cost"
          amount={trip.cost}
        >
          {!affordable && <p className="mt-1 text-xs text-danger">You only have {format.currency(pilot.money)}.</p>}
        </CostBlock>
      )}
      {pilot.currentLocationIcao === departure.icao && (
        <Notice tone="success" icon={<Plane />}>
          You're already at the departure airport.
        </Notice>
      )}
    </AcceptDialog>
  );
}
