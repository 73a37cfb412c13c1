/*
 * Answers the state of the aircraft shop and keeps its used market stocked. Both exported
 * functions need a pilot and return the same snapshot, but `refreshUsedMarket` rebuilds the
 * listings first, while `getAircraftShop` does so when they are missing or too old. The time of
 * the last batch in the store decides both whether it is stale and which refresh time the caller
 * is told.
 */
import { commitScope } from '#main/store/commitScope.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { isAircraftRated } from '#shared/aircraft/ratingGroups.ts';
import { USED_AIRCRAFT_REFRESH_INTERVAL_MS } from '#shared/balancing/market.ts';
import type { AircraftShop } from '#shared/market/aircraftShop.ts';
import { isWaiting } from '#shared/math/isWaiting.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { indexAircraft } from '../indexAircraft.ts';
import { NO_PILOT_YET, requirePilot } from '../pilot/currentPilot.ts';
import { usedMarketMultiplier } from './usedDemand.ts';
import { generateUsedBatch } from './usedListings.ts';

/** No timer restocks the used market: a read does, when it finds it empty or stale. */
export function getAircraftShop(repos: Repositories): AircraftShop {
  const pilot = requirePilot(repos, NO_PILOT_YET);
  // Must come before the snapshot, or the answer would carry the old listings and their old
  // refresh time.
  refreshUsedMarketIfStale(repos, pilot, Date.now());
  return {
    pilot,
    allAircraft: repos.aircraft.listAll(),
    owned: repos.pilotAircraft.listForPilot(pilot.id),
    used: repos.usedListings.listAll(),
    nextRefreshAt: usedMarketStaleAt(repos),
  };
}

export function refreshUsedMarket(repos: Repositories): AircraftShop {
  rebuildUsedMarket(repos, requirePilot(repos, NO_PILOT_YET), Date.now());
  return getAircraftShop(repos);
}

function refreshUsedMarketIfStale(repos: Repositories, pilot: Pilot, now: number): void {
  const generatedAt = repos.usedListings.lastGeneratedAt();
  // Null means that no batch is stored, which counts as stale.
  const isFresh = generatedAt !== null && isWaiting(generatedAt, USED_AIRCRAFT_REFRESH_INTERVAL_MS, now);
  if (!isFresh) rebuildUsedMarket(repos, pilot, now);
}

function usedMarketStaleAt(repos: Repositories): number | null {
  const generatedAt = repos.usedListings.lastGeneratedAt();
  return generatedAt === null ? null : generatedAt + USED_AIRCRAFT_REFRESH_INTERVAL_MS;
}

function rebuildUsedMarket(repos: Repositories, pilot: Pilot, now: number): void {
  const aircraftByCode = indexAircraft(repos);
  // Offers only types that the pilot's licences cover, so a new rating shows in the market from
  // the next rebuild.
  const rated = [...aircraftByCode.values()].filter((type) => isAircraftRated(type, pilot.licenses, aircraftByCode));
  // The batch is complete before anything is deleted, so an error while generating it leaves the
  // present listings in place.
  const batch = generateUsedBatch(rated, repos.airports.listAll(), now, usedMarketMultiplier(repos, now));
  // Deleting and inserting share one scope, so that the old batch is swapped for the new one as a
  // single change.
  commitScope(() => {
    repos.usedListings.deleteAll();
    for (const listing of batch) repos.usedListings.insert(listing);
  });
}
