/*
 * Shows the selected job on a map, with its figures, the fleet aircraft that can take it and the
 * accept button. The panel resolves the job's airports once and hands them to both the map and the
 * card. The card narrows the rated fleet to the aircraft that fit, looks for the chosen id among
 * those, and derives from the result the block time, the button's label and whether it can be
 * pressed. Nothing is stored here: choosing and accepting go up through callbacks, and new props
 * bring the outcome back.
 */
import { CircleCheck } from 'lucide-react';
import type { AsyncState } from '#renderer/data/useAsync.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { DetailMap } from '#renderer/features/jobBoard/DetailMap.tsx';
import { DetailPanel } from '#renderer/features/jobBoard/DetailPanel.tsx';
import { EmptyPanel } from '#renderer/features/jobBoard/EmptyPanel.tsx';
import { urgencyClass } from '#renderer/features/jobBoard/urgencyClass.ts';
import { formatRemaining, remainingMs } from '#renderer/format/durations.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { PinnedFoot } from '#renderer/ui/PinnedFoot.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { RoutingBand } from '#renderer/ui/ticket/RoutingBand.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { ByoCharterContract, JobTerms } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { jobAirports } from '../list/jobAirports.ts';
import { blockTimeForRoute } from './byoJobs.ts';
import { FleetChoice } from './FleetChoice.tsx';
import { compatibleAircraft, type FleetAircraft } from './fleetFit.ts';

interface ByoFlightDetailPanelProps {
  contract: ByoCharterContract | null;
  fleetLoad: AsyncState<unknown>;
  /**
   * Aircraft the pilot is rated for, whatever their size or range; the card works out which of
   * them fit the contract.
   */
  rated: readonly FleetAircraft[];
  /**
   * May name an aircraft that does not fit the current contract, in which case the card behaves as
   * if none were chosen.
   */
  selectedAircraftId: number | null;
  onSelectAircraft: (ownedId: number | null) => void;
  hasActiveFlight: boolean;
  acceptError: string | null;
  onAccept: (contractId: string, ownedId: number) => void;
}

/** The selected job on its map, over its figures and the choice of an aircraft to fly it in. */
export function ByoFlightDetailPanel({ contract, ...rest }: ByoFlightDetailPanelProps) {
  // useWorldData is a hook and has to run on every render, so this line stands before the check
  // for a contract, and jobAirports is also called with null.
  const airports = jobAirports(contract, useWorldData().airportByIcao);
  return (
    <DetailPanel label="Selected contract">
      {contract ? (
        <>
          <DetailMap job={contract} {...airports} styleKey="charter:byo-detail-map-style-v1" />
          <JobCard contract={contract} {...airports} {...rest} />
        </>
      ) : (
        <>
          <EmptyPanel message="Select a contract to preview" className="h-1/2 min-h-65" />
          <EmptyPanel message="No contract selected" className="flex-1" />
        </>
      )}
    </DetailPanel>
  );
}

/**
 * Returns the first reason that bars acceptance, or null when there is none. The order matters: an
 * active flight outranks a passed deadline, and both outrank a missing choice, so the pilot is not
 * asked to pick an aircraft when picking one would not help. The label replaces the button's text
 * and the title becomes its tooltip.
 */
function obstacle(hasActiveFlight: boolean, { deadlineAt }: JobTerms, chosen: FleetAircraft | undefined) {
  if (hasActiveFlight) return { label: 'Already on a flight', title: 'You already have an active flight' };
  // A deadline with exactly zero time left already counts as expired, the same boundary that
  // JobFigures uses for its text.
  if (remainingMs(deadlineAt) <= 0) return { label: 'Expired', title: 'Contract expired' };
  return chosen ? null : { label: 'Pick an aircraft', title: 'Pick an aircraft from your fleet first' };
}

/**
 * Narrows the contract to a present one, since the panel renders the card only for a selected job.
 * The airports can still be null, and the route then shows a dash in place of the city.
 */
interface JobCardProps extends ByoFlightDetailPanelProps {
  contract: ByoCharterContract;
  departure: Airport | null;
  arrival: Airport | null;
}

function JobCard({
  contract,
  departure,
  arrival,
  fleetLoad,
  rated,
  selectedAircraftId,
  onSelectAircraft,
  hasActiveFlight,
  acceptError,
  onAccept,
}: JobCardProps) {
  const compatible = compatibleAircraft(rated, contract);
  // Searching the compatible aircraft rather than all rated ones means that an id whose aircraft
  // cannot take this job gives undefined. The button then asks for a pick, and onAccept cannot be
  // called with an aircraft that is too small or too short in range.
  const chosen = compatible.find(({ owned }) => owned.id === selectedAircraftId);
  const blocked = obstacle(hasActiveFlight, contract, chosen);
  return (
    <div className="@container shrink-0 overflow-clip rounded-2xl bg-surface inset-ring inset-ring-border">
      <div className="px-5 py-4 cramped:px-4 cramped:py-3">
        <div className="flex flex-wrap items-start justify-between gap-2">
          <RoutingBand
            origin={{ icao: contract.departureIcao, city: departure?.city ?? '-' }}
            destination={{ icao: contract.arrivalIcao, city: arrival?.city ?? '-' }}
            size="md"
          />
          <Chip tone="success">Own aircraft</Chip>
        </div>
        <JobFigures job={contract} type={chosen?.type} />
      </div>
      <div data-clear-of-toasts className="border-t px-5 pt-3 pb-1 cramped:px-4 cramped:pt-2.5">
        <FleetChoice
          job={contract}
          fleetLoad={fleetLoad}
          compatible={compatible}
          chosenId={selectedAircraftId}
          onChoose={onSelectAircraft}
        />
      </div>
      {/* The margin leaves the card its edge. */}
      <PinnedFoot
        data-clear-of-toasts
        className="mx-px mb-px flex flex-col gap-3 rounded-b-[15px] bg-surface px-4.75 pt-2 pb-4 cramped:gap-2 cramped:px-3.75 cramped:pt-1 cramped:pb-3"
      >
        {acceptError && <ActionErrorBanner message={acceptError} />}
        <Button
          variant="primary"
          size="lg"
          className="cramped:h-9"
          icon={<CircleCheck />}
          title={blocked?.title}
          disabled={blocked !== null}
          onClick={() => chosen && onAccept(contract.id, chosen.owned.id)}
        >
          {blocked?.label ?? 'Accept Flight'}
        </Button>
      </PinnedFoot>
    </div>
  );
}

/**
 * The type is undefined until a fitting aircraft is chosen, and the block time is a dash until
 * then. With one chosen, 450 nm at 450 kts reads 1h 24m. The payout does not follow the choice: it
 * stays at the contract's own figure, which is why a note under it says that it scales.
 */
function JobFigures({ job, type }: { job: ByoCharterContract; type: AircraftType | undefined }) {
  const format = useFormat();
  // One reading serves both the colour and the text under the deadline, so both are judged from
  // the same remaining time.
  const left = remainingMs(job.deadlineAt);
  return (
    <div className="mt-4 grid grid-cols-2 gap-x-4 gap-y-3 @sm:grid-cols-3 cramped:mt-2 cramped:gap-y-1.5">
      <Figure label="Passengers" size="sm">
        {formatNumber(job.pax)}
      </Figure>
      <Figure label="Base payout" size="sm" tone="success">
        {format.currency(job.payout)}
        <div className="text-mini font-normal text-faint">scales with your aircraft</div>
      </Figure>
      <Figure label="Deadline" size="sm">
        {format.dateTimeCompact(job.deadlineAt)}
        <div className={cx('text-mini font-normal', urgencyClass(left))}>
          {left > 0 ? `${formatRemaining(left)} remaining` : 'Expired'}
        </div>
      </Figure>
      <Figure label="Distance" size="sm">
        {format.distance(job.distanceNm)}
      </Figure>
      <Figure label="Miles reward" size="sm" tone="accent">
        {job.xpReward} miles
      </Figure>
      <Figure label="Est. Block Time" size="sm">
        {type ? blockTimeForRoute(job.distanceNm, type.cruiseSpeedKts) : '-'}
      </Figure>
    </div>
  );
}
