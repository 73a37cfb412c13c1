/*
 * Joins the routes shipped in files with those the player entered, and checks a new entry before
 * it is stored. Lookups read the player's routes from the store on each call, so an added or
 * deleted route shows in the next answer while the shipped file stays as it is.
 */
import type { Repositories } from '#main/store/repositories.ts';
import { loadRoutes, routeFileCode } from '#main/world/routeFiles.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { CustomRoute, CustomRouteInput } from '#shared/airlines/customRoute.ts';
import { customRoutesToEntries, normalizeCustomRoute, validateCustomRoute } from '#shared/airlines/customRouteRules.ts';
import type { RouteFile } from '#shared/airlines/routeFile.ts';

/** An airline's shipped routes followed by the player's own; null when it has neither. */
export function withCustomRoutes(file: RouteFile | null, airline: Airline, repos: Repositories): RouteFile | null {
  const custom = repos.customRoutes.listForAirline(airline.icao);
  if (custom.length === 0) return file;
  const entries = customRoutesToEntries(custom, (icao) => repos.airports.findByIcao(icao)?.iata ?? null);
  // A new object is built so that the file passed in keeps only its own routes.
  if (file) return { ...file, routes: [...file.routes, ...entries] };
  // Without a shipped file the answer needs the airline's own IATA code, so an airline lacking one
  // gives null even when it has custom routes.
  return airline.iata ? { iata: airline.iata, icao: airline.icao, routes: entries } : null;
}

export function routesOfAirline(repos: Repositories, iata: string): RouteFile | null {
  const code = routeFileCode(iata);
  if (code === null) return null;
  const file = loadRoutes(code);
  // Custom routes are stored under the airline's ICAO code, so the IATA code has to lead to the
  // airline first. When no airline matches, the file is returned alone.
  const airline = repos.airlines.listAll().find((candidate) => candidate.iata === code);
  return airline ? withCustomRoutes(file, airline, repos) : file;
}

export function addCustomRoute(repos: Repositories, input: CustomRouteInput): CustomRoute {
  const route = normalizeCustomRoute(input);
  // The rules judge the normalized route, and only the first problem is reported.
  const [problem] = validateCustomRoute(route);
  if (problem) throw new Error(problem.message);
  if (!repos.airlines.listAll().some(({ icao }) => icao === route.airlineIcao)) {
    throw new Error(`Unknown airline: ${route.airlineIcao}`);
  }
  const departure = repos.airports.findByIcao(route.departureIcao);
  if (!departure) throw new Error(`Unknown departure airport: ${route.departureIcao}`);
  const arrival = repos.airports.findByIcao(route.arrivalIcao);
  if (!arrival) throw new Error(`Unknown arrival airport: ${route.arrivalIcao}`);
  const uncoded = [departure, arrival].find(({ iata }) => !iata);
  if (uncoded) throw new Error(`${uncoded.icao} has no IATA code, so it can't be scheduled.`);
  if (repos.customRoutes.exists(route)) {
    throw new Error(`${route.flightNumber} ${departure.icao}–${arrival.icao} is already on the list.`);
  }
  return repos.customRoutes.insert(route);
}
