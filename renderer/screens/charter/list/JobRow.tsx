/*
 * Lays out one job as a selectable grid row. `grid` must be the template that the list's header
 * uses, or cells and headings stop lining up. Props that the row does not take for itself are
 * gathered in `route` and handed to `RouteCell`.
 */
import type { ReactNode } from 'react';
import { DetailsButton } from '#renderer/features/jobBoard/DetailsButton.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { ListRow } from '#renderer/ui/table/ListRow.tsx';
import type { JobTerms } from '#shared/flights/flightContract.ts';
import { DeadlineCell } from './DeadlineCell.tsx';
import { FLIGHT_GRID_GAP } from './flightGrid.ts';
import { RewardStack } from './RewardStack.tsx';
import { RouteCell, type RouteCellProps } from './RouteCell.tsx';

/**
 * The route cell needs just the two airport codes; `contract` is declared again here because the
 * row also reads the reward and the deadline.
 */
export interface JobRowProps<Job extends JobTerms> extends RouteCellProps {
  contract: Job;
  selected: boolean;
  onClick: () => void;
  /**
   * Without it the actions cell is empty but still rendered, so the row keeps its number of cells.
   */
  onSeeDetails?: () => void;
  detailsDataTour?: string;
}

/** A row of either board. The children are the board's own cells, between the route and the reward. */
export function JobRow({
  grid,
  selected,
  onClick,
  onSeeDetails,
  detailsDataTour,
  children,
  ...route
}: JobRowProps<JobTerms> & { grid: string; children: ReactNode }) {
  // Read from the rest instead of being destructured above, so that it is still part of `route`
  // when that is spread into `RouteCell`.
  const { contract } = route;
  return (
    <ListRow
      label={`${contract.departureIcao} to ${contract.arrivalIcao}`}
      selected={selected}
      onSelect={onClick}
      className={cx('grid', grid, FLIGHT_GRID_GAP, selected && 'inset-ring inset-ring-accent/50')}
    >
      <RouteCell {...route} />
      {children}
      <RewardStack payout={contract.payout} miles={contract.xpReward} />
      <DeadlineCell deadlineAt={contract.deadlineAt} />
      <div className="flex justify-end @max-[59rem]:[&_svg]:hidden">
        {onSeeDetails && <DetailsButton onClick={onSeeDetails} dataTour={detailsDataTour} />}
      </div>
    </ListRow>
  );
}

/**
 * Aligned to the right, to sit under a heading with `align: 'right'`.
 */
export function FigureCell({ className, children }: { className?: string; children: ReactNode }) {
  return (
    <div className={cx('figure flex items-center justify-end gap-1.5 text-note whitespace-nowrap', className)}>
      {children}
    </div>
  );
}
