/**
 * Shared by the list's header and rows: pilot, career, level and hours, waiting flight, aircraft, start button.
 * Where six do not fit abreast they fold into two lines of three.
 */
export const LIBRARY_ROW_COLUMNS =
  'grid items-center gap-x-4 px-5 grid-cols-[minmax(0,1fr)_minmax(0,1fr)_9.5rem] @4xl:grid-cols-[minmax(0,1.5fr)_minmax(0,1fr)_4.5rem_7.5rem_6.5rem_9.5rem] @6xl:grid-cols-[minmax(0,1fr)_minmax(0,1.2fr)_7rem_11.5rem_10.5rem_9.5rem]';

export const COLUMN_TITLES = ['Pilot', 'Career', 'Level · hours', 'Waiting in Live Flight', 'Aircraft'];
