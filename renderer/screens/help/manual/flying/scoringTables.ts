/*
 * Builds the manual's scoring tables from the live rules: weights by aircraft class, landing
 * bands, time allowances and changes in standing. Landing and standing rows are made by calling
 * the real scoring functions with sample values, so verdicts and marks are not copied here.
 * Everything is computed once, when the module loads.
 */
import { TIER_DISPLAY_ORDER, TIERS } from '#shared/aircraft/tiers.ts';
import { FOQA_GRACE_SEC, TAXI_SPEED_LIMIT_KTS } from '#shared/balancing/flightRules.ts';
import { reputationDeltaFromScore } from '#shared/balancing/penalties.ts';
import { SCORE_AREA_WEIGHTS, SCORE_LIMITS } from '#shared/balancing/scoreWeights.ts';
import { FOQA_TYPES } from '#shared/flights/scoring/foqaFindings.ts';
import { FLOATING_FROM_FPM, GREASER_UNDER_FPM, RATE_SCALE, scoreLandingRate } from '#shared/flights/scoring/landing.ts';
import type { FoqaType, ScoreAreaKey } from '#shared/flights/scoring/score.ts';
import { percent, signed } from '../kit/figures.ts';

/**
 * Both the header and the cells take their order from this object, so a column is moved or added
 * here alone. Partial allows an area to have no column.
 */
const AREA_COLUMNS = {
  landing: 'Land',
  ontime: 'Time',
  speed: 'Speed',
  stall: 'Stall',
  seatbelt: 'Cabin',
  beacon: 'Beacon',
  taxi: 'Ground',
} satisfies Partial<Record<ScoreAreaKey, string>>;
const AREA_KEYS = Object.keys(AREA_COLUMNS) as (keyof typeof AREA_COLUMNS)[];

export const WEIGHT_HEAD = ['Class', ...Object.values(AREA_COLUMNS)];

/**
 * A zero or absent weight shows as a dot, meaning that the area does not count for that class.
 */
export const WEIGHT_ROWS = TIER_DISPLAY_ORDER.map((tier) => [
  TIERS[tier].label,
  ...AREA_KEYS.map((area) => SCORE_AREA_WEIGHTS[tier][area]).map((weight) => (weight ? percent(weight) : '·')),
]);

function landingBand(rates: string, sampleFpm: number): string[] {
  const { label, score } = scoreLandingRate(sampleFpm);
  return [rates, label, String(score)];
}

/**
 * The greaser limit comes first, which shifts the list by one: the entry at a band's own index is
 * where that band begins, and upTo is where it ends. RATE_SCALE must therefore run from soft to
 * hard.
 */
const SINK_BOUNDS = [GREASER_UNDER_FPM, ...RATE_SCALE.map(({ upTo }) => upTo)];
const HEAVIEST_FPM = Math.max(...SINK_BOUNDS);

/**
 * Each band is sampled at its hard edge. For the first entry of RATE_SCALE, upTo is 200 and the
 * bound at index 0 is 100, so the row reads −200 to −100 and is scored at −200. The row beyond the
 * scale is sampled one further, at −801.
 */
export const LANDING_BANDS = [
  landingBand(`−${GREASER_UNDER_FPM} to 0 fpm`, 0),
  ...RATE_SCALE.map(({ upTo }, band) => landingBand(`−${upTo} to −${SINK_BOUNDS[band]}`, -upTo)),
  landingBand(`Beyond −${HEAVIEST_FPM}`, -HEAVIEST_FPM - 1),
  landingBand(`Climbing, from +${FLOATING_FROM_FPM}`, FLOATING_FROM_FPM),
];

const FOQA_LABELS: Record<FoqaType, string> = {
  seatbelt: 'Seatbelt sign off when it should be on',
  beacon: 'Beacon off with an engine running',
  taxi: `Taxiing above ${TAXI_SPEED_LIMIT_KTS} kt`,
  apu: 'APU running when the rotation forbids it',
  flaps: 'Flap setting beyond a reduced-flap instruction',
};

export const ALLOWANCE_ROWS = [
  ['Time with an overspeed warning', `${SCORE_LIMITS.speed}s`],
  ['Time with a stall warning', `${SCORE_LIMITS.stall}s`],
  ...FOQA_TYPES.map((type) => [FOQA_LABELS[type], `${FOQA_GRACE_SEC[type]}s`]),
];

/** From 100 down to 1. A score of 0 means that there was no touchdown, and has a rule of its own. */
const MARKED_SCORES = Array.from({ length: 100 }, (_, index) => 100 - index);

/**
 * The Set keeps the order in which changes first appear, so counting down from 100 puts the best
 * band on top. Taking the lowest and highest score gives a true range only while each change
 * covers one unbroken run, as +2 does from 85 to 94.
 */
export const REPUTATION_BANDS = [...new Set(MARKED_SCORES.map(reputationDeltaFromScore))].map((change) => {
  const scores = MARKED_SCORES.filter((score) => reputationDeltaFromScore(score) === change);
  return [`${Math.min(...scores)} to ${Math.max(...scores)}`, signed(change)];
});
