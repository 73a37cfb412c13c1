/*
 * Produces roster entries of one shape from two sources. A standing colleague keeps the stored
 * identity and only gains what depends on today's aircraft, while a generated person is rolled
 * trait by trait from the profile of the role. In the builders nationality comes first, because
 * both the name and the languages depend on it.
 */
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { Rng } from '#shared/random/Rng.ts';
import { shuffledWith } from '#shared/random/shuffle.ts';
import type { CrewMember } from '../crewMember.ts';
import { pickName } from '../names.ts';
import type { RosterCrewMember } from '../roster.ts';
import type { CabinRole, PilotRole } from './crewSizing.ts';
import {
  avatarSeedFor,
  rollCabinHours,
  rollCabinService,
  rollCertifications,
  rollCrewNationality,
  rollLanguages,
  rollPilotService,
  rollSeatGender,
} from './crewTraits.ts';
import { cabinProfileFor, PILOT_CERT_POOL, pilotProfileFor } from './tables/crewProfiles.ts';

/** Where the people generated for one flight are based and, mostly, come from. */
export interface CrewOrigin {
  baseIcao: string;
  /**
   * Null leaves only the wildcard countries to draw from.
   */
  homeCountry: string | null;
}

const typeRating = (aircraft: AircraftType) => `${aircraft.code} Type Rating`;

/** A standing colleague in the role flown today, which may differ from their rank. */
export function fromPool(
  rng: Rng,
  member: CrewMember,
  role: PilotRole | CabinRole,
  aircraft: AircraftType,
): RosterCrewMember {
  const { id, name, age, yearsOfService, baseIcao, languages, totalHoursH, avatarSeed, portrait } = member;
  // The type rating and the hours on type are for pilots only. They are worked out for today's
  // aircraft, not stored, so the hours can differ from one flight to the next.
  const isPilot = member.seat === 'pilot';
  return {
    id,
    name,
    role,
    age,
    yearsOfService,
    nationality: member.nationality ?? '',
    baseIcao,
    languages,
    totalHoursH,
    hoursOnTypeH: isPilot && totalHoursH ? rollHoursOnType(rng, totalHoursH) : null,
    certifications: isPilot ? [typeRating(aircraft), ...member.certifications] : member.certifications,
    avatarSeed,
    portrait,
  };
}

function rollHoursOnType(rng: Rng, totalHoursH: number): number {
  // At most about 60% of the career: 5,000 total hours allow 200 to 3,000. The floor of 300 keeps
  // the range from turning upside down for a beginner, and the outer minimum holds somebody with
  // 150 hours to 150.
  return Math.min(totalHoursH, rng.int(200, Math.max(300, Math.round(0.6 * totalHoursH))));
}

/** A pilot who exists for this flight only. */
export function buildPilot(rng: Rng, role: PilotRole, aircraft: AircraftType, origin: CrewOrigin): RosterCrewMember {
  const profile = pilotProfileFor(role);
  const nationality = rollCrewNationality(rng, origin.homeCountry);
  const service = rollPilotService(rng, profile);
  const name = pickName(rng, nationality, rollSeatGender(rng, 'pilot'));
  const totalHoursH = rng.int(...profile.totalHours);
  // The two ranges overlap, so a first officer with 1,500 hours who draws 2,500 on type is held to
  // 1,500.
  const hoursOnTypeH = Math.min(totalHoursH, rng.int(...profile.hoursOnType));
  const certificationCount = rng.int(...profile.certifications);
  const lead = role === 'Examiner' ? ['Type Rating Examiner', typeRating(aircraft)] : [typeRating(aircraft)];
  // The count includes the lead entries, which stand first so that the cut never removes them. An
  // examiner with a count of 5 has the two leads and three from the pool.
  const certifications = [...lead, ...shuffledWith(rng, PILOT_CERT_POOL)].slice(0, certificationCount);
  // The null id tells a generated person from a pool member. The aircraft code is part of the
  // avatar seed, so the same name and role on another type gives a different seed.
  return {
    id: null,
    name,
    role,
    ...service,
    nationality,
    baseIcao: origin.baseIcao,
    languages: rollLanguages(rng, nationality),
    totalHoursH,
    hoursOnTypeH,
    certifications,
    avatarSeed: avatarSeedFor(name, role, aircraft.code),
  };
}

/** A cabin crew member who exists for this flight only. */
export function buildCabin(rng: Rng, role: CabinRole, origin: CrewOrigin): RosterCrewMember {
  const profile = cabinProfileFor(role);
  const nationality = rollCrewNationality(rng, origin.homeCountry);
  const service = rollCabinService(rng, profile);
  const name = pickName(rng, nationality, rollSeatGender(rng, 'cabin'));
  // Hours follow from the service just rolled, so a long career and a low total cannot meet by
  // chance.
  const totalHoursH = rollCabinHours(rng, service.yearsOfService);
  const languages = rollLanguages(rng, nationality);
  // Certifications are drawn here, after the languages; moving either would change both for a
  // given seed.
  return {
    id: null,
    name,
    role,
    ...service,
    nationality,
    baseIcao: origin.baseIcao,
    languages,
    totalHoursH,
    hoursOnTypeH: null,
    certifications: rollCertifications(rng, profile),
    avatarSeed: avatarSeedFor(name, role),
  };
}
