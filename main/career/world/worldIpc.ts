/*
 * Connects named channels to the store's world data and to the player's custom routes. The schemas
 * here settle only the types of the arguments; tidying codes and refusing unknown airlines or
 * airports is left to addCustomRoute, whose errors carry the sentences for the player.
 */
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { addCustomRoute, routesOfAirline } from './airlineRoutes.ts';

const code = z.string();
/**
 * A time that is left out and one given as null both arrive as null.
 */
const time = z.string().nullable().default(null);

const customRouteInput = z.object({
  airlineIcao: code,
  flightNumber: code,
  departureIcao: code,
  arrivalIcao: code,
  departureTime: time,
  arrivalTime: time,
});

export function registerWorldIpc(repos: Repositories): void {
  handle('airports:list', [], () => repos.airports.listAll());
  handle('airports:runways', [code], (icao) => repos.airports.listRunways(icao));
  handle('airports:frequencies', [code], (icao) => repos.airports.listFrequencies(icao));
  handle('aircraft:list', [], () => repos.aircraft.listAll());
  handle('airlines:list', [], () => repos.airlines.listAll());
  handle('airlines:routes', [code], (iata) => routesOfAirline(repos, iata));
}

export function registerRoutesIpc(repos: Repositories): void {
  handle('routes:list-custom', [code], (airlineIcao) => repos.customRoutes.listForAirline(airlineIcao));
  handle('routes:add-custom', [customRouteInput], (input) => addCustomRoute(repos, input));
  // Answers false when the id is no longer there.
  handle('routes:delete-custom', [z.number().int()], (id) => repos.customRoutes.delete(id));
}
