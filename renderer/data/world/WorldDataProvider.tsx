/*
 * Fetches the airports, airlines and aircraft types together and shares them through a React
 * context, along with maps built from the same lists for lookup by code or id. The provider merges
 * lists, maps and load status into one value; useWorldData hands out all of it, while the two list
 * hooks narrow it to one list with its status. The context starts as null, so a hook called
 * outside the provider throws.
 */
import { createContext, type ReactNode, useMemo } from 'react';
import { type AircraftByCode, type AircraftType, indexByCode } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { aircraftApi, airlinesApi, airportsApi } from '../clients.ts';
import { type LoadStatus, useAsync } from '../useAsync.ts';
import { useRequiredContext } from '../useRequiredContext.ts';

export interface WorldLists {
  airports: Airport[];
  airlines: Airline[];
  aircraft: AircraftType[];
}

interface WorldLookups {
  airportByIcao: ReadonlyMap<string, Airport>;
  /** Only the airports that have an IATA code; route files and roster legs name airports by it. */
  airportByIata: ReadonlyMap<string, Airport>;
  airlineById: ReadonlyMap<number, Airline>;
  aircraftByCode: AircraftByCode;
}

type WorldData = WorldLists & WorldLookups & LoadStatus;

/**
 * Kept at module level so that its identity holds between renders; a fresh literal in the provider
 * would make both memos recompute on each render until the data arrives.
 */
const NOT_LOADED: WorldLists = { airports: [], airlines: [], aircraft: [] };

const WorldDataContext = createContext<WorldData | null>(null);

async function fetchAll(): Promise<WorldLists> {
  // The settings mount in the same pass and ask first: behind thousands of airports, the theme would come late.
  await Promise.resolve();
  // Promise.all rejects as soon as one request fails, so the three lists arrive together or not at
  // all.
  const [airports, airlines, aircraft] = await Promise.all([
    airportsApi.list(),
    airlinesApi.list(),
    aircraftApi.list(),
  ]);
  return { airports, airlines, aircraft };
}

/**
 * When two airports or airlines share a key, the later one wins, as the Map constructor
 * overwrites.
 */
function buildLookups({ airports, airlines, aircraft }: WorldLists): WorldLookups {
  return {
    airportByIcao: new Map(airports.map((airport) => [airport.icao, airport])),
    airportByIata: new Map(airports.flatMap((airport) => (airport.iata ? [[airport.iata, airport]] : []))),
    airlineById: new Map(airlines.map((airline) => [airline.id, airline])),
    aircraftByCode: indexByCode(aircraft),
  };
}

/** Loads the reference data once per window. It never holds back the screens: the lists are empty until loaded. */
export function WorldDataProvider({ children }: { children: ReactNode }) {
  const { data, isLoading, isRefetching, error, refetch } = useAsync(fetchAll);
  const lists = data ?? NOT_LOADED;
  const lookups = useMemo(() => buildLookups(lists), [lists]);
  // The context value changes identity only when one of its parts does. Without the memo, a render
  // of the provider alone would render all consumers again.
  const world = useMemo(
    () => ({ ...lists, ...lookups, isLoading, isRefetching, error, refetch }),
    [lists, lookups, isLoading, isRefetching, error, refetch],
  );
  return <WorldDataContext value={world}>{children}</WorldDataContext>;
}

export function useWorldData(): WorldData {
  return useRequiredContext(WorldDataContext, 'useWorldData must be used within a WorldDataProvider');
}

function useWorldList<Name extends keyof WorldLists>(name: Name): LoadStatus & { data: WorldData[Name] } {
  const world = useWorldData();
  const { isLoading, isRefetching, error, refetch } = world;
  return { data: world[name], isLoading, isRefetching, error, refetch };
}

export function useAirports() {
  return useWorldList('airports');
}

export function useAircraftTypes() {
  return useWorldList('aircraft');
}
