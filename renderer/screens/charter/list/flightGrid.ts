// A list's header and its rows share a template, which tightens inside an `@container` too narrow for the full one.

/** Route, aircraft, distance, block, reward, deadline, actions. */
export const FLIGHT_GRID_COLS =
  'grid-cols-[minmax(260px,1fr)_68px_80px_60px_88px_108px_84px] @max-[59rem]:grid-cols-[minmax(0,1fr)_62px_72px_56px_76px_120px_62px]';

/** Route, passengers, distance, reward, deadline, actions. */
export const BYO_GRID_COLS =
  'grid-cols-[minmax(260px,1fr)_68px_88px_104px_120px_84px] @max-[59rem]:grid-cols-[minmax(0,1fr)_48px_76px_92px_120px_62px]';

/** The left-aligned deadline follows the right-aligned reward, so it keeps its distance when the gap tightens. */
export const FLIGHT_GRID_GAP = 'gap-4 @max-[59rem]:gap-2 @max-[59rem]:*:nth-last-2:pl-2';
