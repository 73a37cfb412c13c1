/*
 * Picks the pilot's next goal and words it for a card. Airlines that the pilot cannot join yet are
 * ranked by distance, and the nearest one becomes the milestone; if there is none, the next level
 * does. The result carries the view to open along with its texts, so the caller need not know
 * which kind it got.
 */
import { formatNumber } from '#renderer/format/numbers.ts';
import type { AircraftByCode, AircraftTier } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { checkAirlineEligibility } from '#shared/airlines/eligibility.ts';
import type { ViewId } from '#shared/navigation.ts';
import { levelProgress } from '#shared/pilot/levelProgress.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { plural } from '#shared/text/plural.ts';

type Climber = Pick<Pilot, 'level' | 'xp' | 'reputation' | 'licenses' | 'currentAirlineId'>;

interface Milestone {
  headline: string;
  detail: string;
  footer: string;
  /**
   * Where the card's action leads: training if a tier is missing, airlines for other blockers,
   * career for a level.
   */
  view: ViewId;
}

interface Candidate {
  airline: Airline;
  levelGap: number;
  missingTierLabels: string[];
  requiredReputation: number;
}

/**
 * The Record type makes the compiler demand a label for any tier added later.
 */
const TIER_LABELS: Record<AircraftTier, string> = {
  single_piston: 'Single piston',
  twin_piston: 'Twin piston',
  turboprop: 'Turboprop',
  business_jet: 'Business jet',
  regional_jet: 'Regional jet',
  narrow_body: 'Narrow-body',
  wide_body: 'Wide-body',
  heavy: 'Heavy',
  supersonic: 'Supersonic',
};

/** A missing tier counts as two levels. */
function distance({ levelGap, missingTierLabels }: Candidate): number {
  // Three levels short with no tier missing is 3, which beats two missing tiers at the right
  // level, 4. Reputation does not count, so an airline held back by neither levels nor tiers is at
  // distance 0.
  return levelGap + 2 * missingTierLabels.length;
}

/** Among airlines equally far out of reach, the one listed first. */
function findNearestUnlockableAirline(
  pilot: Climber,
  airlines: readonly Airline[],
  types: AircraftByCode,
): Candidate | null {
  let nearest: Candidate | null = null;
  for (const airline of airlines) {
    // The current employer is no goal, even if the pilot no longer meets its terms.
    if (airline.id === pilot.currentAirlineId) continue;
    const { eligible, missingTiers, requiredReputation } = checkAirlineEligibility(pilot, airline, types);
    if (eligible) continue;
    // A pilot above the minimum has a gap of 0; a negative gap would offset missing tiers in the
    // distance.
    const levelGap = Math.max(0, airline.minPilotLevel - pilot.level);
    const candidate = {
      airline,
      levelGap,
      missingTierLabels: missingTiers.map((tier) => TIER_LABELS[tier]),
      requiredReputation,
    };
    // Strictly less, so a later airline at the same distance does not replace the earlier one.
    if (!nearest || distance(candidate) < distance(nearest)) nearest = candidate;
  }
  return nearest;
}

/**
 * Reputation is named only when neither levels nor tiers are missing, so a pilot short of both
 * level and reputation reads just about the level.
 */
function blockerText({ levelGap, missingTierLabels, requiredReputation }: Candidate): string {
  // A zero gap yields false and an empty tier list an empty string; the filter removes both, so no
  // stray separator is left.
  const blockers = [levelGap > 0 && plural(levelGap, 'more level'), missingTierLabels.join(', ')].filter(Boolean);
  return blockers.length > 0 ? `Unlocks after ${blockers.join(' · ')}` : `Unlocks at reputation ${requiredReputation}`;
}

function levelMilestone({ level, xp }: Climber): Milestone {
  const { current, needed, atCeiling } = levelProgress(level, xp);
  if (atCeiling) {
    return {
      headline: 'Chief Pilot',
      detail: 'Every rung flown. Nothing left above you.',
      footer: `Level ${level}`,
      view: 'career',
    };
  }
  // Held at zero, so the text cannot show negative miles if current has passed needed.
  const miles = formatNumber(Math.max(0, needed - current));
  return {
    headline: `Level ${level + 1}`,
    detail: `${miles} miles to go`,
    footer: `${miles} miles from here`,
    view: 'career',
  };
}

/** The nearest airline still out of reach, or else the next level. */
export function nextMilestone(pilot: Climber, airlines: readonly Airline[], aircraftByCode: AircraftByCode): Milestone {
  const candidate = findNearestUnlockableAirline(pilot, airlines, aircraftByCode);
  if (!candidate) return levelMilestone(pilot);
  return {
    headline: candidate.airline.name,
    detail: blockerText(candidate),
    footer: `Minimum level ${candidate.airline.minPilotLevel}`,
    view: candidate.missingTierLabels.length > 0 ? 'training' : 'airlines',
  };
}
