import { clamp } from '#shared/math/rounding.ts';
import { MAX_LEVEL, totalXpForLevel, xpForNextLevel } from './levels.ts';

export interface LevelProgress {
  /** Experience earned since the level began. It can pass `needed`. */
  current: number;
  needed: number;
  /** 0 to 100, not rounded. */
  percent: number;
  atCeiling: boolean;
}

export function levelProgress(level: number, currentXp: number): LevelProgress {
  if (level >= MAX_LEVEL) return { current: 0, needed: 0, percent: 100, atCeiling: true };
  const current = Math.max(0, currentXp - totalXpForLevel(level));
  const needed = xpForNextLevel(level);
  return { current, needed, percent: clamp((current / needed) * 100, 0, 100), atCeiling: false };
}
