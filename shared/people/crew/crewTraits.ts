/*
 * Rolls the single traits from which a crew member is put together: nationality, gender, age and
 * service, hours, languages and certificates. Each function draws from the generator it is handed,
 * so the same seed gives the same person only while the order and number of draws stay the same.
 */
import { CREW_HOME_NATIONALITY_SHARE } from '#shared/balancing/employment.ts';
import { hash32 } from '#shared/random/hash.ts';
import type { Rng } from '#shared/random/Rng.ts';
import { shuffledWith } from '#shared/random/shuffle.ts';
import type { Gender } from '../names.ts';
import { type CrewSeat, femaleShare } from '../portraits.ts';
import { WILDCARD_NATIONALITIES } from '../roster/wildcardNationalities.ts';
import { type CabinProfile, CERT_POOL, type PilotProfile } from './tables/crewProfiles.ts';
import { EXTRA_LANGUAGES, NATIVE_LANGUAGE } from './tables/languages.ts';

const EXTRA_LANGUAGE_CHANCE = 0.3;
const YOUNGEST_PILOT_HIRE_AGE = 20;
const YOUNGEST_CABIN_HIRE_AGE = 18;

/** Mostly the home country; only the wildcard countries when there is none. */
export function rollCrewNationality(rng: Rng, homeCountry: string | null): string {
  // Without a home country the chance is not drawn at all, so such a roll uses one draw fewer.
  if (homeCountry && rng.next() < CREW_HOME_NATIONALITY_SHARE) return homeCountry;
  return rng.pick(WILDCARD_NATIONALITIES);
}

export function rollSeatGender(rng: Rng, seat: CrewSeat): Gender {
  return rng.next() < femaleShare(seat) ? 'f' : 'm';
}

export function rollPilotService(rng: Rng, profile: PilotProfile): { age: number; yearsOfService: number } {
  const age = rng.int(...profile.age);
  // Service is capped by age, since the two are drawn independently: a pilot aged 32 who draws 20
  // years gets 12.
  return { age, yearsOfService: Math.min(age - YOUNGEST_PILOT_HIRE_AGE, rng.int(...profile.yearsOfService)) };
}

export function rollCabinService(rng: Rng, profile: CabinProfile): { age: number; yearsOfService: number } {
  const age = rng.int(...profile.age);
  // The same cap from a lower hiring age: at 21, a draw of 15 years becomes 3.
  return { age, yearsOfService: Math.min(age - YOUNGEST_CABIN_HIRE_AGE, rng.int(...profile.yearsOfService)) };
}

export function rollCabinHours(rng: Rng, yearsOfService: number): number {
  const hoursPerYear = rng.int(600, 850);
  // Ten years at 700 hours a year give from 6,300 to just under 7,700, and no service gives 0.
  return Math.round(yearsOfService * hoursPerYear * (0.9 + rng.next() * 0.2));
}

/** The native language first. */
export function rollLanguages(rng: Rng, nationality: string): string[] {
  // The set drops repeats, so a native English speaker starts with one language, and an extra one
  // already spoken adds nothing.
  const languages = new Set([NATIVE_LANGUAGE.get(nationality) ?? 'English', 'English']);
  if (rng.next() < EXTRA_LANGUAGE_CHANCE) languages.add(rng.pick(EXTRA_LANGUAGES));
  return [...languages];
}

export function rollCertifications(rng: Rng, profile: CabinProfile): string[] {
  const count = rng.int(...profile.certifications);
  return shuffledWith(rng, CERT_POOL).slice(0, count);
}

/**
 * The same parts in the same order give the same seed, without using up a draw.
 */
export function avatarSeedFor(...parts: string[]): number {
  return hash32(parts.join('-')) % 10_000;
}
