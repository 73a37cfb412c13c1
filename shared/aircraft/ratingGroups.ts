import type { AircraftTier, AircraftType } from './aircraftType.ts';
import { familyForCode } from './families.ts';
import { type Airframe, TIERS, tierForAircraft, tierGrantsAllAircraft, tierIndex } from './tiers.ts';

/** The aircraft that one rating covers. */
export interface RatingGroup {
  /** Stored in career files and matched as text, so its form must not change. */
  key: string;
  /** The highest tier among the members. */
  tier: AircraftTier;
  /** By minimum level, then code. The first is the group's lead. */
  members: [AircraftType, ...AircraftType[]];
  label: string;
  tagline: string | null;
}

type Rateable = Airframe & Pick<AircraftType, 'code'>;
type TypesByCode = ReadonlyMap<string, Rateable>;

export function isTierUnlocked(
  tier: AircraftTier,
  ownedCodes: readonly string[],
  aircraftByCode: TypesByCode,
): boolean {
  if (tierGrantsAllAircraft(tier)) return holdsClassRating(tier, ownedCodes, aircraftByCode);
  return [...aircraftByCode.values()].some(
    (type) => tierForAircraft(type) === tier && isAircraftRated(type, ownedCodes, aircraftByCode),
  );
}

/** A piston is covered by any held type of its tier; every other type by any held member of its family. */
export function isAircraftRated(
  aircraft: Rateable,
  ownedCodes: readonly string[],
  aircraftByCode: TypesByCode,
): boolean {
  if (ownedCodes.includes(aircraft.code)) return true;
  const tier = tierForAircraft(aircraft);
  if (tierGrantsAllAircraft(tier)) return holdsClassRating(tier, ownedCodes, aircraftByCode);
  return familyForCode(aircraft.code)?.codes.some((code) => ownedCodes.includes(code)) ?? false;
}

function holdsClassRating(tier: AircraftTier, ownedCodes: readonly string[], aircraftByCode: TypesByCode): boolean {
  return ownedCodes.some((code) => {
    const type = aircraftByCode.get(code);
    return type !== undefined && tierForAircraft(type) === tier;
  });
}

export function ratingGroupKey(aircraft: Rateable): string {
  const tier = tierForAircraft(aircraft);
  if (tierGrantsAllAircraft(tier)) return `class:${tier}`;
  const family = familyForCode(aircraft.code);
  return family ? `family:${family.id}` : `single:${aircraft.code}`;
}

function ratingGroupLabel(key: string, lead: AircraftType): string {
  if (key.startsWith('class:')) return `${TIERS[tierForAircraft(lead)].label} class rating`;
  return (key.startsWith('family:') && familyForCode(lead.code)?.label) || lead.name;
}

function ratingGroupTagline(key: string, lead: AircraftType): string | null {
  if (key.startsWith('class:')) return 'Covers every aircraft in the tier.';
  return key.startsWith('family:') ? (familyForCode(lead.code)?.tagline ?? null) : null;
}

/** Splits a pool into rating groups, by tier and then by the level that each group's lead asks for. */
export function groupByRating(pool: readonly AircraftType[]): RatingGroup[] {
  const buckets = new Map<string, RatingGroup['members']>();
  for (const type of pool) {
    const key = ratingGroupKey(type);
    const bucket = buckets.get(key);
    if (bucket) bucket.push(type);
    else buckets.set(key, [type]);
  }
  return [...buckets]
    .map(([key, members]) => toGroup(key, members))
    .sort((a, b) => tierIndex(a.tier) - tierIndex(b.tier) || a.members[0].minPilotLevel - b.members[0].minPilotLevel);
}

function toGroup(key: string, members: RatingGroup['members']): RatingGroup {
  const [lead] = members.sort((a, b) => a.minPilotLevel - b.minPilotLevel || (a.code < b.code ? -1 : 1));
  const tier = members
    .map(tierForAircraft)
    .reduce((highest, next) => (tierIndex(next) > tierIndex(highest) ? next : highest));
  return { key, tier, members, label: ratingGroupLabel(key, lead), tagline: ratingGroupTagline(key, lead) };
}
