import type { RouteEntry } from '#shared/airlines/routeFile.ts';
import type { SchedulePattern } from '#shared/airlines/schedulePrefs.ts';
import { isNonEmpty, type NonEmpty, type Rng } from '#shared/random/Rng.ts';

// Three ways of stringing an airline's routes into a block. Airports are IATA codes throughout.

export interface UsableRoute extends RouteEntry {
  distanceNm: number;
}

/** The routes out of one airport, in the order of the route file. */
export type Departures = NonEmpty<UsableRoute>;

export type RouteNetwork = ReadonlyMap<string, Departures>;

interface Walk {
  network: RouteNetwork;
  /** The routes out of the airport where the block starts. */
  base: Departures;
  legCount: number;
  rng: Rng;
}

/** From this many legs away, a hub-focused walk takes the first way home. */
const LEGS_AWAY_LIMIT = 3;
const HOMING_RELUCTANCE = 1.5;

function routesHome({ network, base }: Walk, airport: string): UsableRoute[] {
  return network.get(airport)?.filter(({ arr }) => arr === base[0].dep) ?? [];
}

/** Follows the aircraft, and starts again from the busiest airport after a dead end. */
function walkOpenChain({ network, base, legCount, rng }: Walk): UsableRoute[] {
  const [busiest = base] = [...network.values()].sort((a, b) => b.length - a.length);
  const flown: UsableRoute[] = [];
  let candidates = base;
  while (flown.length < legCount) {
    const route = rng.pick(candidates);
    flown.push(route);
    candidates = network.get(route.arr) ?? busiest;
  }
  return flown;
}

/** Out from the base, and straight back wherever a route allows it. */
function walkOutAndBack(walk: Walk): UsableRoute[] {
  const { network, base, legCount, rng } = walk;
  const flown: UsableRoute[] = [];
  let candidates = base;
  while (flown.length < legCount) {
    const outbound = rng.pick(candidates);
    flown.push(outbound);
    const returns = routesHome(walk, outbound.arr);
    if (flown.length < legCount && isNonEmpty(returns)) {
      flown.push(rng.pick(returns));
      candidates = base;
    } else {
      candidates = network.get(outbound.arr) ?? base;
    }
  }
  return flown;
}

function turnsHome(legsAway: number, rng: Rng): boolean {
  return legsAway >= LEGS_AWAY_LIMIT || rng.next() < legsAway / (legsAway + HOMING_RELUCTANCE);
}

/** Wanders from the base, likelier to turn home with every leg away. */
function walkHubFocused(walk: Walk): UsableRoute[] {
  const { network, base, legCount, rng } = walk;
  const flown: UsableRoute[] = [];
  let candidates = base;
  let legsAway = 0;
  while (flown.length < legCount) {
    const returns = legsAway === 0 ? [] : routesHome(walk, candidates[0].dep);
    const route = isNonEmpty(returns) && turnsHome(legsAway, rng) ? rng.pick(returns) : rng.pick(candidates);
    flown.push(route);
    candidates = network.get(route.arr) ?? base;
    legsAway = candidates === base ? 0 : legsAway + 1;
  }
  return flown;
}

/** Each answers exactly `legCount` routes in flying order, since every dead end falls back to a live airport. */
export const ROUTE_WALKS: Record<SchedulePattern, (walk: Walk) => UsableRoute[]> = {
  open: walkOpenChain,
  'out-and-back': walkOutAndBack,
  'hub-focused': walkHubFocused,
};
