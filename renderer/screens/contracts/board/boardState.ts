/*
 * Defines the stored state of the hiring board, its filter choices and the texts for an empty
 * list. Stored data first passes as a loose record, so that the older flag can be turned into
 * `fleetFilter`, and is then parsed into the current form. A stored `fleetFilter` wins over the
 * flag; with `matchRatings` true and no `fleetFilter` the result is 'rated'.
 */
import { z } from 'zod/mini';
import { airlineQuerySchema, storedChoice } from '#renderer/features/worldLists/airlineQuery.ts';
import { regionFilters } from '#renderer/features/worldLists/regionFilter.ts';

export const AIRCRAFT_FILTERS = [
  { value: 'all', label: 'All aircraft' },
  { value: 'rated', label: 'Match my ratings' },
  { value: 'in-sim', label: 'In my sim' },
] as const;

export const REGION_FILTERS = regionFilters('All');

/**
 * An unusable tab or aircraft code falls back by itself, so one bad value does not cost the player
 * the other preferences.
 */
const currentForm = z.extend(airlineQuerySchema, {
  tab: z.catch(z.enum(['all', 'eligible']), 'all'),
  regionFilter: storedChoice(REGION_FILTERS, 'all'),
  fleetFilter: storedChoice(AIRCRAFT_FILTERS, 'all'),
  /** An aircraft type code. */
  fleetAircraft: z.catch(z.nullable(z.string().check(z.minLength(1))), null),
});

/** The stored preferences of the board. An earlier form had the flag `matchRatings` in place of `fleetFilter`. */
export const boardStateSchema = z.pipe(
  z.record(z.string(), z.unknown()),
  z.transform((stored) =>
    currentForm.parse({ ...stored, fleetFilter: stored.fleetFilter ?? (stored.matchRatings ? 'rated' : 'all') }),
  ),
);

export type ContractsPageState = z.infer<typeof currentForm>;

/**
 * The tab does not count as a filter, nor does a search of blanks alone.
 */
export function filtersActive(state: ContractsPageState, search: string): boolean {
  const { typeFilter, allianceFilter, regionFilter, fleetFilter, fleetAircraft } = state;
  const isFiltered = [typeFilter, allianceFilter, regionFilter, fleetFilter].some((filter) => filter !== 'all');
  return isFiltered || fleetAircraft !== null || search.trim() !== '';
}

/**
 * Filters are tested before the tab, since loosening them is the nearer remedy even under
 * 'eligible'.
 */
export function emptyStateCopy(tab: ContractsPageState['tab'], hasFilters: boolean) {
  if (hasFilters) {
    return { title: 'No matches', body: 'No airlines match the current filters. Loosen them to see more carriers.' };
  }
  if (tab === 'eligible') {
    return {
      title: 'Not eligible anywhere yet',
      body: 'Build miles to climb tier ladders and unlock airlines that will hire you.',
    };
  }
  return { title: 'No airlines available', body: 'The hiring board is empty right now.' };
}
