/** Shared by the list's header and rows: pilot, career, level and hours, waiting flight, aircraft, start button. */
export const LIBRARY_ROW_COLUMNS = 'grid-cols-[minmax(0,1.5fr)_minmax(0,1.3fr)_96px_minmax(0,1.3fr)_168px_164px]';

/** In display order. */
export const CATEGORIES = [
  { value: 'famous', label: 'Famous faces' },
  { value: 'airline', label: 'Airline' },
  { value: 'business', label: 'Business jet' },
  { value: 'bush', label: 'Bush & island' },
] as const;

export interface LibraryFilter {
  query: string;
  category: (typeof CATEGORIES)[number]['value'] | 'all';
  flyableOnly: boolean;
}

export const NO_FILTER: LibraryFilter = { query: '', category: 'all', flyableOnly: false };
