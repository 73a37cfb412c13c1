/*
 * Declares the reference data of the world: airports, aircraft types and airlines. The custom
 * routes are the part that the player can change; the other members just read.
 */
import { request } from '#api/declare.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { CustomRoute, CustomRouteInput } from '#shared/airlines/customRoute.ts';
import type { RouteFile } from '#shared/airlines/routeFile.ts';
import type { Airport, AirportFrequency, Runway } from '#shared/geo/airport.ts';

export const airports = {
  list: request('airports:list').as<() => Airport[]>(),
  runways: request('airports:runways').as<(icao: string) => Runway[]>(),
  frequencies: request('airports:frequencies').as<(icao: string) => AirportFrequency[]>(),
};

export const aircraft = {
  list: request('aircraft:list').as<() => AircraftType[]>(),
};

/**
 * The two kinds of route are looked up by different codes: routes takes the airline's IATA code,
 * customRoutes its ICAO code. Both are plain strings, so the compiler does not catch a mix-up.
 */
export const airlines = {
  list: request('airlines:list').as<() => Airline[]>(),
  routes: request('airlines:routes').as<(iata: string) => RouteFile | null>(),
  customRoutes: request('routes:list-custom').as<(airlineIcao: string) => CustomRoute[]>(),
  addCustomRoute: request('routes:add-custom').as<(input: CustomRouteInput) => CustomRoute>(),
  deleteCustomRoute: request('routes:delete-custom').as<(id: number) => boolean>(),
};
