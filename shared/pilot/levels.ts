import { clamp } from '#shared/math/rounding.ts';
import { sum } from '#shared/math/sum.ts';

export const MAX_LEVEL = 30;

/** Experience for each climb, starting with the one from level 1 into level 2. */
const LEVEL_COSTS: readonly number[] = [
  100, 250, 400, 700, 1_100, 1_800, 2_800, 4_200, 6_000, 8_500, 12_000, 17_000, 17_500, 18_500, 19_500, 20_500, 21_500,
  22_500, 23_500, 24_500, 25_500, 26_500, 27_500, 28_500, 29_500, 30_500, 31_500, 32_500, 33_500,
];

/** Indexed by level. */
const CUMULATIVE_XP: readonly number[] = Array.from({ length: MAX_LEVEL + 1 }, (_, level) =>
  sum(LEVEL_COSTS.slice(0, Math.max(0, level - 1))),
);

/** The experience total at which a level is reached. */
export function totalXpForLevel(level: number): number {
  return CUMULATIVE_XP[clamp(Math.floor(level), 1, MAX_LEVEL)] ?? 0;
}

export function levelFromXp(xp: number): number {
  const reached = CUMULATIVE_XP.findLastIndex((total) => total <= xp);
  return Math.max(1, reached);
}

/** What the climb out of a level costs; 0 at the top. */
export function xpForNextLevel(level: number): number {
  return totalXpForLevel(level + 1) - totalXpForLevel(level);
}
