/*
 * Draws one airline of the hiring board as a row of fixed height, with its facts, its standing for
 * the pilot and one action. Eligibility is worked out once per render, and the two flags taken
 * from it, current and locked, steer the border, the fading and the button, while the badge reads
 * the same result in finer steps. The row keeps no state of its own: a click on it, on Apply or on
 * View contract goes straight to a callback of the parent.
 */
import { Lock } from 'lucide-react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { firstHub, payoutMultiplier, topTypes, totalAirframes } from '#renderer/features/airlineRecord/airlineFacts.ts';
import { airlineTypeLabels, REGION_LABELS } from '#renderer/format/labels.ts';
import { AirlineMark } from '#renderer/ui/airline/AirlineMark.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { ListRow } from '#renderer/ui/table/ListRow.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import { type AirlineEligibility, checkAirlineEligibility } from '#shared/airlines/eligibility.ts';
import { worldRegionForCountry } from '#shared/geo/worldRegion.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { CAPITALS } from '../buttonLettering.ts';
import { RowStat } from './RowStat.tsx';

/** Pixels that a row takes, the gap below it included. */
export const ROW_PITCH = 116;

const COLUMNS =
  'grid grid-cols-[52px_minmax(0,1.7fr)_repeat(4,minmax(0,1fr))_120px] gap-3 px-4 @4xl:grid-cols-[52px_minmax(0,2.2fr)_repeat(4,minmax(0,1fr))_172px] @4xl:gap-5 @4xl:px-5';

interface RowActionProps {
  /** An offer from the airline waits in the inbox, so its contract can be opened without applying. */
  hasOffer: boolean;
  onApply: () => void;
  /**
   * Serves the employer's contract as well as an offered one.
   */
  onViewContract: () => void;
}

interface AirlineListRowProps extends RowActionProps {
  airline: Airline;
  pilot: Pilot;
  onClick: () => void;
}

/**
 * Whatever belongs to the button is gathered in `action` and handed to RowAction untouched, so a
 * new prop of RowActionProps passes through without a change here.
 */
export function AirlineListRow({ airline, pilot, onClick, ...action }: AirlineListRowProps) {
  const { airportByIcao, aircraftByCode } = useWorldData();
  const eligibility = checkAirlineEligibility(pilot, airline, aircraftByCode);
  const isCurrent = airline.id === pilot.currentAirlineId;
  // The employer's row stays unlocked even when the pilot no longer meets its demands, so the
  // contract in force can still be opened from the list.
  const isLocked = !isCurrent && !eligibility.eligible;
  // Can be missing; Base then shows '-' with no city under it.
  const hub = firstHub(airline, airportByIcao);
  return (
    <li className="pb-3" style={{ height: ROW_PITCH }}>
      <ListRow
        label={airline.name}
        selected={isCurrent}
        onSelect={onClick}
        className={cx(
          COLUMNS,
          'h-full rounded-2xl border last:border-b',
          isCurrent ? 'border-accent' : 'hover:border-border-strong',
          // Locked rows fade their ground and logo; faded text would no longer be legible.
          !isCurrent && (isLocked ? 'bg-surface/35 [--text-strong:var(--text-muted)]' : 'bg-surface shadow-paper'),
        )}
      >
        <AirlineMark
          icao={airline.icao}
          color={airline.brandColor}
          className={cx('size-13', isLocked && 'opacity-70 saturate-50')}
        />
        <RowIdentity airline={airline} />
        <RowStat label="Base" value={hub?.icao ?? '-'} sub={hub?.city} />
        <RowStat label="Fleet" value={totalAirframes(airline)} sub={topTypes(airline, 2)} />
        <RowStat
          label="Min level"
          value={`L${airline.minPilotLevel}`}
          sub="rank req."
          tone={eligibility.levelMet ? undefined : 'danger'}
        />
        <RowStat label="Payout" value={payoutMultiplier(airline)} sub="multiplier" tone="success" />
        <div className="flex flex-col items-end gap-2">
          <EligibilityBadge eligibility={eligibility} isCurrent={isCurrent} onClick={onClick} />
          <RowAction isCurrent={isCurrent} isLocked={isLocked} {...action} />
        </div>
      </ListRow>
    </li>
  );
}

function RowIdentity({ airline }: { airline: Airline }) {
  // A country without a region is shown as 'Worldwide'.
  const region = worldRegionForCountry(airline.country);
  return (
    <div>
      <div className="flex items-center gap-2">
        <span className="line-clamp-2 text-lead leading-tight font-bold text-strong">{airline.name}</span>
        <Chip className="@max-3xl:hidden">{airline.icao}</Chip>
      </div>
      <Eyebrow className="mt-1.5 line-clamp-2 tracking-wider">
        {region ? REGION_LABELS[region] : 'Worldwide'} · {airlineTypeLabels[airline.airlineType]}
      </Eyebrow>
    </div>
  );
}

interface EligibilityBadgeProps {
  eligibility: AirlineEligibility;
  isCurrent: boolean;
  /** The row's own action, for the one badge that lies above the row to show its hover text. */
  onClick: () => void;
}

/**
 * The first test that holds wins, so their order matters. A pilot short of both level and
 * reputation reads 'Locked', not the reputation figure, and the employer reads 'Active' whatever
 * the eligibility says.
 */
function EligibilityBadge({ eligibility, isCurrent, onClick }: EligibilityBadgeProps) {
  const { eligible, levelMet, reputationMet, requiredReputation } = eligibility;
  if (isCurrent) return <Chip tone="accent">● Active</Chip>;
  if (eligible) return <Chip tone="success">Eligible</Chip>;
  if (!levelMet) return <Chip>Locked</Chip>;
  // Level and reputation are both met here, so some other demand of the eligibility check is the
  // one that fails.
  if (reputationMet) return <Chip tone="warning">Train up</Chip>;
  // Reached with the level met and the reputation short: a required reputation of 60 reads 'Rep
  // 60'. The chip is raised over the row to receive the pointer, so it carries the row's click
  // handler to keep that spot clickable.
  return (
    <Chip
      tone="warning"
      title={`This carrier expects a reputation of ${requiredReputation}`}
      onClick={onClick}
      className="relative z-2"
    >
      Rep {requiredReputation}
    </Chip>
  );
}

function RowAction({
  isCurrent,
  isLocked,
  hasOffer,
  onApply,
  onViewContract,
}: RowActionProps & { isCurrent: boolean; isLocked: boolean }) {
  // Tested first, so a locked row gets a plain label in place of the button and reaches neither
  // callback.
  if (isLocked) {
    return (
      <Eyebrow icon={<Lock />} className="h-9 w-full justify-center rounded-control border border-dashed border-tear">
        Locked
      </Eyebrow>
    );
  }
  // Both cases open a contract that already exists, and the rest start an application. The
  // employer's button differs from an offer's only in its variant.
  const hasContract = isCurrent || hasOffer;
  return (
    <Button
      // One of hundreds, which toasts cannot all make way for.
      data-clear-of-toasts={undefined}
      variant={isCurrent ? 'secondary' : 'primary'}
      onClick={hasContract ? onViewContract : onApply}
      className={cx(CAPITALS, 'w-full')}
    >
      {hasContract ? 'View contract' : 'Apply'}
    </Button>
  );
}
