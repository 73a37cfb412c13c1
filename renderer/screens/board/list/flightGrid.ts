// A list's header and its rows share a template, which tightens inside an `@container` too narrow for the full one.

/** Route, aircraft, distance, block, reward, deadline, actions. */
export const FLIGHT_GRID_COLS =
  'grid-cols-[minmax(260px,1fr)_68px_88px_72px_116px_128px_92px] @max-[60rem]:grid-cols-[minmax(0,1fr)_62px_72px_56px_76px_96px_62px]';

/** Route, passengers, distance, reward, deadline, actions. */
export const BYO_GRID_COLS =
  'grid-cols-[minmax(260px,1fr)_76px_96px_120px_132px_96px] @max-[60rem]:grid-cols-[minmax(0,1fr)_48px_76px_92px_108px_62px]';

/** The left-aligned deadline follows the right-aligned reward, so it keeps its distance when the gap tightens. */
export const FLIGHT_GRID_GAP = 'gap-5 @max-[60rem]:gap-2 @max-[60rem]:*:nth-last-2:pl-2';
