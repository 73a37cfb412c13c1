import { z } from 'zod';
import type { RouteFile } from '#shared/airlines/routeFile.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import { isObject } from './readings.ts';
import { readResourceJson } from './resourceFiles.ts';

export const ROUTES_FOLDER = 'routes';

const time = z.string().nullable().catch(null);
const routeEntry = z.looseObject({
  fl: z.string().catch(''),
  dep: z.string(),
  arr: z.string(),
  depT: time,
  arrT: time,
});
const routeFile = z.looseObject({
  iata: z.string().catch(''),
  icao: z.string().catch(''),
  routes: z.array(z.unknown()),
});

/** The upper-cased airline code, or null unless it is two or three letters or digits: it becomes a file name. */
export function routeFileCode(iata: string | null): string | null {
  return iata !== null && /^[A-Za-z0-9]{2,3}$/.test(iata) ? iata.toUpperCase() : null;
}

function readRouteJson(code: string): unknown {
  try {
    return readResourceJson(ROUTES_FOLDER, `${code}.json`);
  } catch (error) {
    const isMissing = isObject(error) && error.code === 'ENOENT';
    if (!isMissing) console.warn(`[routes] ignoring ${code}.json: ${errorMessage(error)}`);
    return null;
  }
}

/** An airline's shipped routes, read afresh; null when its file is missing, broken or has no list of routes. */
export function loadRoutes(iata: string | null): RouteFile | null {
  const code = routeFileCode(iata);
  if (code === null) return null;
  const file = routeFile.safeParse(readRouteJson(code)).data;
  if (!file) return null;
  return { ...file, routes: file.routes.flatMap((entry) => routeEntry.safeParse(entry).data ?? []) };
}
