/*
 * Picks the message and the button for a list without rows. Jobs hidden by filters lead to a
 * button that clears them, and an empty board leads to a refresh, worded by whether the next one
 * costs money.
 */
import { Briefcase } from 'lucide-react';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';

interface BoardEmptyStateProps {
  /** The board holds jobs, so it is the filters that hide them. */
  hasContracts: boolean;
  refreshing: boolean;
  refreshCost: number;
  onRefresh: () => void;
  onClearFilters: () => void;
}

export function BoardEmptyState({
  hasContracts,
  refreshing,
  refreshCost,
  onRefresh,
  onClearFilters,
}: BoardEmptyStateProps) {
  const format = useFormat();
  // At a cost of 0 the button reads "Refresh now"; any higher cost is put on the button, so the
  // price is seen before the click.
  const offer =
    refreshCost > 0
      ? {
          body: 'Nothing on the board, and the free refreshes are gone. The operator will still pull a batch down for you.',
          label: `Refresh for ${format.currency(refreshCost)}`,
        }
      : {
          body: 'No charter contracts on the board yet. New ones cycle in periodically, or pull them down now.',
          label: 'Refresh now',
        };
  // Hidden jobs take precedence, so no refresh is offered here while clearing the filters would
  // bring jobs back.
  const content = hasContracts
    ? {
        title: 'No matches',
        body: 'No contracts match the current filters.',
        action: <Button onClick={onClearFilters}>Clear filters</Button>,
      }
    : {
        title: 'Empty board',
        body: offer.body,
        action: (
          <Button variant="soft" busy={refreshing} onClick={() => onRefresh()}>
            {refreshing ? 'Refreshing…' : offer.label}
          </Button>
        ),
      };
  return <EmptyState icon={<Briefcase />} {...content} className="m-4" />;
}
