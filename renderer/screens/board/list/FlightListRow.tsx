/*
 * Draws one contract as a selectable row of the flight list, its cells set on the same grid as the
 * header. The row takes out the props it needs itself and passes the rest on to `RouteCell`.
 */
import { formatBlockHm } from '#renderer/format/blockTime.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import { ListRow } from '#renderer/ui/table/ListRow.tsx';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import { DetailsButton } from '../DetailsButton.tsx';
import { CodeLink } from './CodeLink.tsx';
import { DeadlineCell } from './DeadlineCell.tsx';
import { FLIGHT_GRID_COLS, FLIGHT_GRID_GAP } from './flightGrid.ts';
import { RewardStack } from './RewardStack.tsx';
import { RouteCell, type RouteCellProps } from './RouteCell.tsx';

interface FlightListRowProps extends RouteCellProps {
  contract: FlightContract;
  selected: boolean;
  onClick: () => void;
  onSeeDetails?: () => void;
  /**
   * Has no effect without `onSeeDetails`, because the button that carries it isn't drawn then.
   */
  detailsDataTour?: string;
  onAircraftClick?: (code: string) => void;
  blockMinutes?: number | null;
}

/**
 * Whatever isn't named here lands in `route` and is spread onto `RouteCell`, so a new prop meant
 * for the row alone must be added to the names. `contract` stays in the rest on purpose, as the
 * cell needs it too.
 */
export function FlightListRow({
  selected,
  onClick,
  onSeeDetails,
  detailsDataTour,
  onAircraftClick,
  blockMinutes = null,
  ...route
}: FlightListRowProps) {
  const format = useFormat();
  const { contract } = route;
  // The cells follow the order of the header's columns. The last one is kept even without a
  // button, so that the row fills its grid. Block minutes of null give a faint dash, whereas 0 is
  // formatted as a time.
  return (
    <ListRow
      label={`${contract.departureIcao} to ${contract.arrivalIcao}`}
      selected={selected}
      onSelect={onClick}
      className={cx('grid', FLIGHT_GRID_COLS, FLIGHT_GRID_GAP, selected && 'inset-ring inset-ring-accent/50')}
    >
      <RouteCell {...route} />
      <CodeLink code={contract.aircraftCode} onClick={onAircraftClick} className="text-note font-semibold" />
      <div className="figure text-right text-note whitespace-nowrap">{format.distance(contract.distanceNm)}</div>
      <div className={cx('figure text-right text-note whitespace-nowrap', blockMinutes === null && 'text-faint')}>
        {blockMinutes === null ? '-' : formatBlockHm(blockMinutes)}
      </div>
      <RewardStack payout={contract.payout} miles={contract.xpReward} />
      <DeadlineCell deadlineAt={contract.deadlineAt} />
      <div className="flex justify-end">
        {onSeeDetails && <DetailsButton onClick={onSeeDetails} dataTour={detailsDataTour} />}
      </div>
    </ListRow>
  );
}
