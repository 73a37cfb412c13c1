/*
 * Lays out everything above the airline list that narrows or orders it: search, sort buttons, tabs
 * and five filters. The board passed in holds all the state. Each control shows a value from it
 * and reports a change either through `setSearch` or through `update`, which receives just the
 * fields that changed. The search text is kept apart from `board.state`, so it has its own setter.
 */
import {
  ALLIANCE_FILTERS,
  DEFAULT_SORT_DIR,
  OPPOSITE_DIR,
  type SortKey,
  TYPE_FILTERS,
} from '#renderer/features/worldLists/airlineQuery.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import type { ChoiceOption } from '#renderer/ui/form/ChoiceOption.ts';
import { FilterDropdown } from '#renderer/ui/form/FilterDropdown.tsx';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import { Segmented } from '#renderer/ui/form/Segmented.tsx';
import { PageTabs } from '#renderer/ui/page/PageTabs.tsx';
import { AIRCRAFT_FILTERS, REGION_FILTERS } from './boardState.ts';
import { FleetAircraftFilter } from './FleetAircraftFilter.tsx';
import type { HiringBoard } from './useHiringBoard.ts';

/**
 * The values are sort keys of the airline query and the labels are only lettering, so 'size' can
 * read 'FLEET' without touching the stored state.
 */
const SORT_BUTTONS: readonly ChoiceOption<SortKey>[] = [
  { value: 'level', label: 'LEVEL' },
  { value: 'name', label: 'NAME' },
  { value: 'size', label: 'FLEET' },
];

/**
 * Keyed by the sort direction held in the state.
 */
const ARROWS = { asc: '↑', desc: '↓' };

export function BoardControls({ board }: { board: HiringBoard }) {
  // These ids are stored as `tab` in the board state, so they have to stay within the values its
  // schema accepts. `as const` keeps them as literal types for that reason.
  const tabs = [
    { id: 'all', label: 'All Airlines', count: board.allAirlinesCount },
    { id: 'eligible', label: 'Open for me', count: board.eligibleCount },
  ] as const;
  return (
    <section className="mt-1">
      <div className="flex items-center justify-between gap-4">
        <div className="flex flex-wrap items-baseline gap-x-3">
          <h2 className="text-xl font-bold tracking-tight">Available airlines</h2>
          <Eyebrow>{board.visible.length} carriers</Eyebrow>
        </div>
        <div data-tour="contracts-sort" className="flex items-center gap-2">
          <SearchField
            size="md"
            value={board.search}
            onChange={board.setSearch}
            placeholder="Search airlines…"
            className="w-52 @4xl:w-72"
          />
          <SortButtons board={board} />
        </div>
      </div>
      <PageTabs
        data-tour="contracts-tabs"
        tabs={tabs}
        active={board.state.tab}
        onChange={(tab) => board.update({ tab })}
        maxWidth={null}
        className="mt-1 mb-4 px-0"
      />
      <Filters board={board} />
    </section>
  );
}

function SortButtons({ board: { state, update } }: { board: HiringBoard }) {
  // Only the active key carries an arrow: with 'name' sorted 'asc' the labels read LEVEL, NAME ↑
  // and FLEET.
  const options = SORT_BUTTONS.map(({ value, label }) => ({
    value,
    label: value === state.sortKey ? `${label} ${ARROWS[state.sortDir]}` : label,
  }));
  // Choosing the key already in force turns its direction round, while another key starts in its
  // own default direction. From 'name' ascending, 'name' again gives the opposite of 'asc', and
  // 'level' gives DEFAULT_SORT_DIR.level, whatever the direction was before. Both fields go in one
  // update, so a new key is not paired with the old direction.
  const cycleSort = (sortKey: SortKey) =>
    update({ sortKey, sortDir: sortKey === state.sortKey ? OPPOSITE_DIR[state.sortDir] : DEFAULT_SORT_DIR[sortKey] });
  return <Segmented aria-label="Sort by" options={options} value={state.sortKey} onChange={cycleSort} />;
}

/**
 * Each dropdown writes one field and leaves the others as they are, so the filters add up.
 */
function Filters({ board: { state, update, fleetOptions } }: { board: HiringBoard }) {
  return (
    <div data-tour="contracts-filters" className="flex flex-wrap gap-2">
      <FilterDropdown
        label="Type"
        options={TYPE_FILTERS}
        value={state.typeFilter}
        onChange={(typeFilter) => update({ typeFilter })}
      />
      <FilterDropdown
        label="Alliance"
        options={ALLIANCE_FILTERS}
        value={state.allianceFilter}
        onChange={(allianceFilter) => update({ allianceFilter })}
      />
      <FilterDropdown
        label="Region"
        options={REGION_FILTERS}
        value={state.regionFilter}
        onChange={(regionFilter) => update({ regionFilter })}
      />
      <FilterDropdown
        label="All aircraft"
        options={AIRCRAFT_FILTERS}
        value={state.fleetFilter}
        onChange={(fleetFilter) => update({ fleetFilter })}
      />
      <FleetAircraftFilter
        options={fleetOptions}
        value={state.fleetAircraft}
        onChange={(fleetAircraft) => update({ fleetAircraft })}
      />
    </div>
  );
}
