import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import { SCORE_AREA_WEIGHTS, SCORE_LIMITS } from '#shared/balancing/scoreWeights.ts';
import { sumOf } from '#shared/math/sum.ts';
import type { PlannedArea, ScoreAreaKey } from './score.ts';

/** In the order in which a scored flight lists them. */
const SCORE_AREAS: readonly Omit<PlannedArea, 'weight'>[] = [
  { key: 'landing', name: 'Landing technique', detail: 'Sink rate and load at touchdown' },
  { key: 'ontime', name: 'Punctuality', detail: 'Arrival against the filed schedule' },
  { key: 'speed', name: 'Speed control', detail: `Time in overspeed, max ${SCORE_LIMITS.speed}s` },
  { key: 'stall', name: 'Stall margin', detail: `Stall warning up, max ${SCORE_LIMITS.stall}s` },
  { key: 'seatbelt', name: 'Cabin discipline', detail: `Sign off below the line, max ${SCORE_LIMITS.seatbelt}s` },
  { key: 'beacon', name: 'Beacon discipline', detail: `Beacon off with an engine on, max ${SCORE_LIMITS.beacon}s` },
  { key: 'taxi', name: 'Ground handling', detail: `Over the taxi limit, max ${SCORE_LIMITS.taxi}s` },
  { key: 'apu', name: 'APU discipline', detail: `APU on once airborne, max ${SCORE_LIMITS.apu}s` },
  { key: 'flaps', name: 'Flap discipline', detail: `Past the flap restriction, max ${SCORE_LIMITS.flaps}s` },
];

/** An area's name inside a sentence: "landing technique", but "APU discipline". */
export function areaInSentence({ name }: Pick<PlannedArea, 'name'>): string {
  return name.replace(/^[A-Z](?=[a-z])/, (initial) => initial.toLowerCase());
}

/** The tier's areas that apply, their weights scaled to sum to 1, so that a missing reading costs nothing. */
export function weightedAreas(tier: AircraftTier, applies: (key: ScoreAreaKey) => boolean): PlannedArea[] {
  const declared = SCORE_AREAS.map((area) => ({ ...area, weight: SCORE_AREA_WEIGHTS[tier][area.key] ?? 0 }));
  const kept = declared.filter(({ key, weight }) => weight > 0 && applies(key));
  const sum = sumOf(kept, ({ weight }) => weight);
  return kept.map((area) => ({ ...area, weight: area.weight / sum }));
}

/** What a flight will be marked on, heaviest area first. */
export function plannedAreas(tier: AircraftTier, applies: (key: ScoreAreaKey) => boolean): PlannedArea[] {
  return weightedAreas(tier, applies).sort((a, b) => b.weight - a.weight);
}
