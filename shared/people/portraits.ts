import { mix32 } from '#shared/random/hash.ts';
import { type Gender, genderOfFirstName } from './names.ts';
import { type StaffRegion, staffRegionForCountry } from './staffRegion.ts';

export type CrewSeat = 'pilot' | 'cabin';

const FLIGHT_DECK_ROLES: readonly string[] = ['Captain', 'First Officer', 'Senior First Officer', 'Examiner'];

export const REGION_PREFIX: Readonly<Record<StaffRegion, string>> = {
  europe: 'eu',
  'north-america': 'na',
  'south-america': 'sa',
  asia: 'as',
  africa: 'af',
  oceania: 'oc',
};

/** The faces that each staff region has. */
export const CREW_PORTRAIT_COUNTS: Readonly<Record<CrewSeat, Readonly<Record<Gender, number>>>> = {
  pilot: { m: 28, f: 12 },
  cabin: { m: 12, f: 76 },
};

/** Keeps the gender roll independent of the face, which is taken from the same seed. */
const GENDER_SALT = 0x9e37;

interface Sitter {
  name: string;
  role: string;
  nationality: string;
  avatarSeed: number;
  portrait?: string;
}

function seatForRole(role: string): CrewSeat {
  return FLIGHT_DECK_ROLES.includes(role) ? 'pilot' : 'cabin';
}

/** The chance that a new crew member in this seat is a woman. It follows the portraits, so all are used evenly. */
export function femaleShare(seat: CrewSeat): number {
  const { m, f } = CREW_PORTRAIT_COUNTS[seat];
  return f / (m + f);
}

/** Names one portrait, such as `eu-pilot-f-007`. The index counts from 1 and wraps past the last face. */
export function crewPortraitStem(region: StaffRegion, seat: CrewSeat, gender: Gender, index: number): string {
  const wrapped = ((index - 1) % CREW_PORTRAIT_COUNTS[seat][gender]) + 1;
  return `${REGION_PREFIX[region]}-${seat}-${gender}-${String(wrapped).padStart(3, '0')}`;
}

function genderFromSeed(member: Pick<Sitter, 'avatarSeed'>, seat: CrewSeat): Gender {
  const roll = (mix32(member.avatarSeed ^ GENDER_SALT) % 1000) / 1000;
  return roll < femaleShare(seat) ? 'f' : 'm';
}

/** A standing colleague keeps the portrait of their letters. That of somebody made up for one flight is derived. */
export function crewPortraitId(member: Sitter): string {
  if (member.portrait) return member.portrait;
  const seat = seatForRole(member.role);
  const gender = genderOfFirstName(member.name, member.nationality) ?? genderFromSeed(member, seat);
  return crewPortraitStem(staffRegionForCountry(member.nationality), seat, gender, mix32(member.avatarSeed) + 1);
}
