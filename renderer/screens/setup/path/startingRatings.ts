import type { AircraftTier, AircraftType } from '#shared/aircraft/aircraftType.ts';
import { groupByRating, type RatingGroup } from '#shared/aircraft/ratingGroups.ts';
import { tierForAircraft, tierIndex } from '#shared/aircraft/tiers.ts';
import { defaultLadderRating } from '#shared/pilot/ladder.ts';
import type { WizardState } from '../wizard/wizardState.ts';

const STARTER_TIERS: readonly AircraftTier[] = ['regional_jet', 'narrow_body'];
const FALLBACK_STARTER_CODES = ['B738', 'A320', 'E175'];
const LADDER_PICKABLE_TIERS: readonly AircraftTier[] = ['turboprop', 'business_jet', 'regional_jet'];
const CODES_ON_A_CHIP = 3;

type Hangar = ReadonlySet<string>;
type Aircraft = readonly AircraftType[];

/** One rating group, as a chip shows it. */
export interface RatingOption {
  group: RatingGroup;
  /** The type that the pick stands for: the first one installed, else the group's lead. */
  code: string;
  codes: string[];
  inSimCount: number;
}

interface StarterRatings {
  options: RatingOption[];
  /** False when the hangar holds no airliner, and the options are the fallback. */
  fromHangar: boolean;
}

export interface LadderChoice {
  tier: AircraftTier;
  options: RatingOption[];
  /** The player's pick while it is still on offer, else the row's default. */
  selected: RatingOption;
}

function holds(group: RatingGroup, code: string | undefined): boolean {
  return group.members.some((member) => member.code === code);
}

function toOption(group: RatingGroup, hangar: Hangar): RatingOption {
  const all = group.members.map(({ code }) => code);
  const installed = all.filter((code) => hangar.has(code));
  return {
    group,
    code: installed[0] ?? group.members[0].code,
    codes: (installed.length > 0 ? installed : all).slice(0, CODES_ON_A_CHIP),
    inSimCount: installed.length,
  };
}

function installedOptions(groups: readonly RatingGroup[], hangar: Hangar): RatingOption[] {
  return groups.map((group) => toOption(group, hangar)).filter(({ inSimCount }) => inSimCount > 0);
}

function byName(a: RatingOption, b: RatingOption): number {
  return a.group.label.localeCompare(b.group.label);
}

function byHeaviestThenName(a: RatingOption, b: RatingOption): number {
  return tierIndex(b.group.tier) - tierIndex(a.group.tier) || byName(a, b);
}

/** The jets that the airline path can start on: those in the hangar or, failing any, three common ones. */
export function buildStarterRatings(aircraft: Aircraft, hangar: Hangar): StarterRatings {
  const groups = groupByRating(aircraft).filter(({ tier }) => STARTER_TIERS.includes(tier));
  const installed = installedOptions(groups, hangar).sort(byHeaviestThenName);
  if (installed.length > 0) return { options: installed, fromHangar: true };

  const options = FALLBACK_STARTER_CODES.flatMap((code): RatingOption[] => {
    const group = groups.find((candidate) => holds(candidate, code));
    return group ? [{ group, code, codes: [code], inSimCount: 0 }] : [];
  });
  return { options, fromHangar: false };
}

export function resolveStarterLicense(state: WizardState, aircraft: Aircraft): string | null {
  if (state.careerPath !== 'airline') return null;
  const { options } = buildStarterRatings(aircraft, state.hangarCodes);
  return (options.find(({ code }) => code === state.airlineLicense) ?? options[0])?.code ?? null;
}

function ladderTiersBelow(starterTier: AircraftTier): AircraftTier[] {
  return LADDER_PICKABLE_TIERS.filter((tier) => tierIndex(tier) < tierIndex(starterTier));
}

/** One row for each tier below the starter's of which the hangar holds something. */
export function buildLadderChoices(state: WizardState, aircraft: Aircraft): LadderChoice[] {
  const starterCode = resolveStarterLicense(state, aircraft);
  const starter = aircraft.find(({ code }) => code === starterCode);
  if (!starter) return [];
  const installed = installedOptions(groupByRating(aircraft), state.hangarCodes).sort(
    (a, b) => b.inSimCount - a.inSimCount || byName(a, b),
  );

  return ladderTiersBelow(tierForAircraft(starter)).flatMap((tier) => {
    const options = installed.filter(({ group }) => group.tier === tier);
    const defaultType = defaultLadderRating(aircraft, tier, state.hangarCodes);
    const selected =
      options.find(({ code }) => code === state.ladderLicenses[tier]) ??
      options.find(({ group }) => holds(group, defaultType?.code)) ??
      options[0];
    return selected ? [{ tier, options, selected }] : [];
  });
}

/** The career files a pick under its own type's tier, so a family that spans tiers is sent as a member of the row's. */
export function resolveLadderLicenses(state: WizardState, aircraft: Aircraft): string[] {
  return buildLadderChoices(state, aircraft).flatMap(({ tier, selected }) => {
    const members = selected.group.members.filter((member) => tierForAircraft(member) === tier);
    return (members.find(({ code }) => state.hangarCodes.has(code)) ?? members[0])?.code ?? [];
  });
}
