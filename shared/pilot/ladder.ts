import type { AircraftTier, AircraftType } from '#shared/aircraft/aircraftType.ts';
import { TIER_DISPLAY_ORDER, tierForAircraft } from '#shared/aircraft/tiers.ts';
import type { CreatePilotInput } from './createPilotInput.ts';

/** The rating that a career from zero begins with. */
export const ZERO_PATH_LICENSE = 'C172';

/** Stands for its tier when the player has installed nothing of it and picked nothing. */
const PREFERRED_TIER_REP: Partial<Record<AircraftTier, string>> = { turboprop: 'AT75' };

/** The type that stands for a tier when the player picked none: the most senior one installed, if any is. */
export function defaultLadderRating(
  all: readonly AircraftType[],
  tier: AircraftTier,
  hangarCodes: ReadonlySet<string>,
): AircraftType | null {
  const types = all
    .filter((type) => tierForAircraft(type) === tier)
    .sort((a, b) => a.minPilotLevel - b.minPilotLevel || a.code.localeCompare(b.code, 'en'));
  return (
    types.findLast(({ code }) => hangarCodes.has(code)) ??
    types.find(({ code }) => code === PREFERRED_TIER_REP[tier]) ??
    types[0] ??
    null
  );
}

/** A later pick for a tier replaces an earlier one; unknown codes are ignored. */
function pickedByTier(all: readonly AircraftType[], codes: readonly string[]): Map<AircraftTier, AircraftType> {
  const picks = codes.flatMap((code) => all.find((type) => type.code === code) ?? []);
  return new Map(picks.map((type) => [tierForAircraft(type), type]));
}

/** One type for each tier below the starter's: the ratings a pilot would have collected on the way up. */
export function ladderBelow(
  starter: AircraftType,
  all: readonly AircraftType[],
  choices: Pick<CreatePilotInput, 'hangarCodes' | 'ladderLicenses'>,
): AircraftType[] {
  const picks = pickedByTier(all, choices.ladderLicenses);
  const hangar = new Set(choices.hangarCodes);
  const lowerTiers = TIER_DISPLAY_ORDER.slice(0, TIER_DISPLAY_ORDER.indexOf(tierForAircraft(starter)));
  return lowerTiers.flatMap((tier) => picks.get(tier) ?? defaultLadderRating(all, tier, hangar) ?? []);
}
