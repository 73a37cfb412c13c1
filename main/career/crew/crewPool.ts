import type { Repositories } from '#main/store/repositories.ts';
import { maxCabinOnBoard } from '#shared/people/crew/crewSizing.ts';
import type { CrewMember } from '#shared/people/crewMember.ts';
import { buildCrewPool, type CrewPoolBuildInput } from './buildCrewPool.ts';
import { cabinRanks, pilotRanks, poolSizeFor } from './poolSize.ts';

/**
 * The employer's pool at the airline base, then the charter pool at the home base, building either when it is empty.
 * Crews are drawn from this list by index in both processes, so its order matters.
 */
export function crewPoolForPlayer(repos: Repositories): CrewMember[] {
  const pilot = repos.pilot.get();
  if (!pilot) return [];
  const { currentAirlineId, homeBaseIcao } = pilot;
  const airlineBase = pilot.airlineBaseIcao ?? homeBaseIcao;
  return [
    ...(currentAirlineId !== null && airlineBase ? ensurePool(repos, airlineBase, currentAirlineId) : []),
    ...(homeBaseIcao ? ensurePool(repos, homeBaseIcao, null) : []),
  ];
}

function ensurePool(repos: Repositories, baseIcao: string, airlineId: number | null): CrewMember[] {
  const pool = repos.crew.listPool(baseIcao, airlineId);
  if (pool.length > 0) return pool;

  const airline = repos.airlines.findById(airlineId);
  // People built for an airline that is gone would be stored as charter crew, again on every request.
  if (airlineId !== null && !airline) return [];

  const categories = (airline?.fleet ?? []).flatMap(
    (entry) => repos.aircraft.findByCode(entry.aircraftCode)?.category ?? [],
  );
  const { pilots, cabin } = poolSizeFor(airline?.size ?? null, maxCabinOnBoard(categories));
  hireCrew(repos, {
    seedKey: `${airlineId ?? 'charter'}-${baseIcao}`,
    airline,
    baseIcao,
    pilotRanks: pilotRanks(pilots),
    cabinRanks: cabinRanks(cabin),
  });
  console.log(`[crew] Built pool for ${airline?.icao ?? 'charter'} at ${baseIcao}: ${pilots} pilots, ${cabin} cabin`);
  return repos.crew.listPool(baseIcao, airlineId);
}

/** Fills a leaver's place with a newcomer of the same seat and rank. */
export function replaceCrewMember(repos: Repositories, { id, airlineId, baseIcao, seat, rank }: CrewMember): void {
  hireCrew(repos, {
    seedKey: `replace-${id}`,
    airline: repos.airlines.findById(airlineId),
    baseIcao,
    pilotRanks: seat === 'pilot' ? [rank] : [],
    cabinRanks: seat === 'cabin' ? [rank] : [],
  });
}

function hireCrew(repos: Repositories, vacancies: Omit<CrewPoolBuildInput, 'baseCountry' | 'usedPortraits'>): void {
  const baseCountry = repos.airports.findByIcao(vacancies.baseIcao)?.country ?? null;
  const usedPortraits = repos.crew.usedPortraitsAtBase(vacancies.baseIcao);
  repos.crew.insertPool(buildCrewPool({ ...vacancies, baseCountry, usedPortraits }));
}
