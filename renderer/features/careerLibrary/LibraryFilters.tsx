/*
 * Draws the search field, the category switch and the hangar checkbox above the career library. It
 * keeps no state: a change in a control hands `onChange` a whole new filter, copied from the
 * current one with a single field replaced, so the other two choices survive.
 */
import { Checkbox } from '#renderer/ui/form/Checkbox.tsx';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import { Segmented } from '#renderer/ui/form/Segmented.tsx';
import { type CatalogEntry, LIBRARY_CATEGORY_LABELS } from '#shared/careers/careerLibrary.ts';
import { inCategory, type LibraryFilter } from './filterCareers.ts';

/**
 * Pairs of filter value and label. `all` is the value for which `inCategory` lets every career
 * through.
 */
const CATEGORIES = Object.entries({ all: 'All', ...LIBRARY_CATEGORY_LABELS });

interface LibraryFiltersProps {
  /** The whole catalogue: the counts ignore the other filters. */
  careers: readonly CatalogEntry[];
  filter: LibraryFilter;
  onChange: (filter: LibraryFilter) => void;
}

export function LibraryFilters({ careers, filter, onChange }: LibraryFiltersProps) {
  // Counted with `inCategory`, the test the list itself uses, so a number equals the rows shown
  // while the query is blank and the checkbox is off.
  const options = CATEGORIES.map(([value, label]) => ({
    value,
    label: `${label} ${careers.filter((career) => inCategory(career, value)).length}`,
  }));
  return (
    <div className="flex flex-wrap items-center gap-x-4 gap-y-3">
      <SearchField
        size="md"
        placeholder="Pilot, airline, aircraft, airport"
        value={filter.query}
        onChange={(query) => onChange({ ...filter, query })}
        className="grow basis-full @5xl:basis-0"
      />
      <Segmented
        aria-label="Category"
        value={filter.category}
        options={options}
        onChange={(category) => onChange({ ...filter, category })}
      />
      <Checkbox checked={filter.flyableOnly} onChange={(flyableOnly) => onChange({ ...filter, flyableOnly })}>
        Only what my hangar can fly
      </Checkbox>
    </div>
  );
}
