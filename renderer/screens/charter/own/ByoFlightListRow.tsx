import { Users } from 'lucide-react';
import { useFormat } from '#renderer/format/useFormat.ts';
import { DetailsButton } from '#renderer/screens/board/DetailsButton.tsx';
import { DeadlineCell } from '#renderer/screens/board/list/DeadlineCell.tsx';
import { BYO_GRID_COLS, FLIGHT_GRID_GAP } from '#renderer/screens/board/list/flightGrid.ts';
import { RewardStack } from '#renderer/screens/board/list/RewardStack.tsx';
import { RouteCell, type RouteCellProps } from '#renderer/screens/board/list/RouteCell.tsx';
import { ColumnLabel, SortableColumn, type SortState } from '#renderer/screens/board/list/SortableColumn.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { ListRow } from '#renderer/ui/table/ListRow.tsx';
import type { ByoCharterContract } from '#shared/flights/flightContract.ts';

const COLUMNS = [
  { column: 'route', label: 'Route', align: 'left' },
  { column: 'pax', label: 'Pax', align: 'right' },
  { column: 'distance', label: 'Distance', align: 'right' },
  { column: 'payout', label: 'Reward', align: 'right' },
  { column: 'deadline', label: 'Deadline', align: 'left' },
] as const;

type ByoColumn = (typeof COLUMNS)[number]['column'];

export function ByoFlightListHeader(sorting: { sort: SortState<ByoColumn>; onSort: (column: ByoColumn) => void }) {
  return (
    <div className={cx('grid min-h-9 items-center border-b px-2.5', BYO_GRID_COLS, FLIGHT_GRID_GAP)}>
      {COLUMNS.map((heading) => (
        <SortableColumn key={heading.column} {...heading} {...sorting} />
      ))}
      <ColumnLabel align="right">Actions</ColumnLabel>
    </div>
  );
}

interface ByoFlightListRowProps extends RouteCellProps {
  contract: ByoCharterContract;
  selected: boolean;
  onClick: () => void;
  onSeeDetails: () => void;
}

export function ByoFlightListRow({ selected, onClick, onSeeDetails, ...route }: ByoFlightListRowProps) {
  const format = useFormat();
  const { contract } = route;
  return (
    <ListRow
      label={`${contract.departureIcao} to ${contract.arrivalIcao}`}
      selected={selected}
      onSelect={onClick}
      className={cx('grid', BYO_GRID_COLS, FLIGHT_GRID_GAP, selected && 'inset-ring inset-ring-accent/50')}
    >
      <RouteCell {...route} />
      <div className="figure flex items-center justify-end gap-1.5 text-note">
        <Users size={13} className="shrink-0 text-faint" />
        {contract.pax}
      </div>
      <div className="figure text-right text-note whitespace-nowrap">{format.distance(contract.distanceNm)}</div>
      <RewardStack payout={contract.payout} miles={contract.xpReward} />
      <DeadlineCell deadlineAt={contract.deadlineAt} />
      <div className="flex justify-end">
        <DetailsButton onClick={onSeeDetails} />
      </div>
    </ListRow>
  );
}
