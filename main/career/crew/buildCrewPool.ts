/*
 * Rolls the standing colleagues of one base from a seed, for an airline or for the base's charter
 * pool. A single `Rng` and a single `PortraitBook` serve the whole build: pilots are made first,
 * then cabin crew, and each person goes on from the draws and the taken faces of the one before.
 * The rows come back ready to insert, without touching the store.
 */
import type { Airline } from '#shared/airlines/airline.ts';
import {
  avatarSeedFor,
  rollCabinHours,
  rollCabinService,
  rollCertifications,
  rollCrewNationality,
  rollLanguages,
  rollPilotService,
} from '#shared/people/crew/crewTraits.ts';
import { cabinProfileFor, PILOT_CERT_POOL, pilotProfileFor } from '#shared/people/crew/tables/crewProfiles.ts';
import type { CrewMemberInsert } from '#shared/people/crewMember.ts';
import { pickName } from '#shared/people/names.ts';
import type { CrewSeat } from '#shared/people/portraits.ts';
import { staffRegionForCountry } from '#shared/people/staffRegion.ts';
import { hash32 } from '#shared/random/hash.ts';
import { Rng } from '#shared/random/Rng.ts';
import { shuffledWith } from '#shared/random/shuffle.ts';
import { PortraitBook } from './PortraitBook.ts';

export interface CrewPoolBuildInput {
  seedKey: string;
  /** Null for a base's charter pool. */
  airline: Airline | null;
  baseIcao: string;
  baseCountry: string | null;
  pilotRanks: readonly string[];
  cabinRanks: readonly string[];
  /** Faces already worn at this base by anybody, leavers included. */
  usedPortraits: ReadonlySet<string>;
}

/** One new colleague per rank given; the same seed key gives the same people. */
export function buildCrewPool(input: CrewPoolBuildInput): CrewMemberInsert[] {
  // The people hang on the order of the draws as well as on the seed, so a roll added, dropped or
  // moved below changes whoever is built after it.
  const rng = new Rng(hash32(input.seedKey));
  const book = new PortraitBook(input.usedPortraits);
  return [
    ...input.pilotRanks.map((rank) => buildPoolPerson(rng, book, 'pilot', rank, input)),
    ...input.cabinRanks.map((rank) => buildPoolPerson(rng, book, 'cabin', rank, input)),
  ];
}

function buildPoolPerson(
  rng: Rng,
  book: PortraitBook,
  seat: CrewSeat,
  rank: string,
  { airline, baseIcao, baseCountry }: CrewPoolBuildInput,
): CrewMemberInsert {
  // A base without a country falls back on the airline's, and a charter pool then rolls with null.
  const nationality = rollCrewNationality(rng, baseCountry || airline?.country || null);
  const region = staffRegionForCountry(nationality);
  // Gender comes before the name and the portrait because both depend on it. Rolling it through
  // the book lets worn faces decide when only one gender has a free one.
  const gender = book.rollGender(rng, region, seat);
  const name = pickName(rng, nationality, gender);
  const experience = seat === 'pilot' ? rollPilotExperience(rng, rank) : rollCabinExperience(rng, rank);
  return {
    airlineId: airline?.id ?? null,
    baseIcao,
    seat,
    rank,
    name,
    gender,
    nationality,
    ...experience,
    portrait: book.takePortrait(rng, region, seat, gender),
    languages: rollLanguages(rng, nationality),
    avatarSeed: avatarSeedFor(name, rank, baseIcao),
  };
}

function rollPilotExperience(rng: Rng, rank: string) {
  const profile = pilotProfileFor(rank);
  // Shuffling before cutting keeps a certificate from being handed out twice; the cut leaves
  // between three and six of them.
  return {
    ...rollPilotService(rng, profile),
    totalHoursH: rng.int(...profile.totalHours),
    // No type rating: the roster adds that of the day's aircraft.
    certifications: shuffledWith(rng, PILOT_CERT_POOL).slice(0, rng.int(3, 6)),
  };
}

function rollCabinExperience(rng: Rng, rank: string) {
  const profile = cabinProfileFor(rank);
  // Service is rolled first because the flying hours are derived from its years.
  const service = rollCabinService(rng, profile);
  return {
    ...service,
    totalHoursH: rollCabinHours(rng, service.yearsOfService),
    certifications: rollCertifications(rng, profile),
  };
}
