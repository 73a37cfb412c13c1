import { z } from 'zod';
import type { Repositories } from '#main/store/repositories.ts';
import { readJsonObject } from '#main/store/sqlite/storedJson.ts';
import { USED_MARKET_SHIFT_DURATION_MS, USED_MARKET_SHIFT_MAX_PCT } from '#shared/balancing/market.ts';
import { isWaiting } from '#shared/math/isWaiting.ts';
import { clamp } from '#shared/math/rounding.ts';

const SETTING = 'market.used_demand';

const demandSchema = z.object({ pct: z.number(), expiresAt: z.number() });
type UsedMarketDemand = z.infer<typeof demandSchema>;

const limitShift = (pct: number) => clamp(pct, -USED_MARKET_SHIFT_MAX_PCT, USED_MARKET_SHIFT_MAX_PCT);

/** Moves the prices of listings generated from now on; those already on the market keep theirs. */
export function setUsedMarketDemand(repos: Repositories, pct: number, durationMs: number, now: number): void {
  const demand: UsedMarketDemand = { pct: limitShift(pct), expiresAt: now + durationMs };
  repos.settings.set(SETTING, JSON.stringify(demand));
}

export function usedMarketMultiplier(repos: Repositories, now: number): number {
  const demand = demandSchema.safeParse(readJsonObject(repos.settings.get(SETTING))).data;
  // Only the end is stored. Taken for one of the usual length, a shift of up to twice that runs its time, and one that was
  // stored while the PC's clock was wrong does not.
  const beganAt = (demand?.expiresAt ?? 0) - USED_MARKET_SHIFT_DURATION_MS;
  return demand && isWaiting(beganAt, USED_MARKET_SHIFT_DURATION_MS, now) ? 1 + limitShift(demand.pct) / 100 : 1;
}
