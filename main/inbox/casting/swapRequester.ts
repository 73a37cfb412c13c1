import type { Repositories } from '#main/store/repositories.ts';
import type { CrewMember } from '#shared/people/crewMember.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { pickRandom } from '#shared/random/Rng.ts';

const KNOWN_COLLEAGUE_CHANCE = 0.75;

/** A pilot of the employer's standing crew, more often than not one who has flown with the player. */
export function swapRequester(repos: Repositories, pilot: Pilot): CrewMember | null {
  const base = pilot.airlineBaseIcao ?? pilot.homeBaseIcao;
  if (!base || pilot.currentAirlineId === null) return null;
  const pilots = repos.crew.listPool(base, pilot.currentAirlineId).filter(({ seat }) => seat === 'pilot');
  const known = pilots.filter(({ legsWithPlayer }) => legsWithPlayer > 0);
  return pickRandom(known.length > 0 && Math.random() < KNOWN_COLLEAGUE_CHANCE ? known : pilots) ?? null;
}
