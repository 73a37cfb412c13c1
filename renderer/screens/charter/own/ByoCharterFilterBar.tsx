/*
 * Wraps the shared filter bar and adds one toggle to it without holding any state: the current
 * filters come in as props, and a click on the toggle reports only its own key, which the owner
 * has to merge into the rest.
 */
import { CircleCheck } from 'lucide-react';
import { FilterBar } from '../filters/FilterBar.tsx';
import { FilterButton } from '../filters/FilterButton.tsx';
import type { ByoFilters } from './byoJobs.ts';

interface ByoCharterFilterBarProps {
  filters: ByoFilters;
  onChange: (changed: Partial<ByoFilters>) => void;
}

export function ByoCharterFilterBar({ filters, onChange }: ByoCharterFilterBarProps) {
  const { flyableOnly } = filters;
  return (
    <FilterBar filters={filters} onChange={onChange}>
      <FilterButton
        tone="success"
        icon={<CircleCheck />}
        active={flyableOnly}
        aria-pressed={flyableOnly}
        title="Hide contracts no owned + rated aircraft can take"
        onClick={() => onChange({ flyableOnly: !flyableOnly })}
      >
        Flyable only
      </FilterButton>
    </FilterBar>
  );
}
