/*
 * Runs a job board whose storage, size and timing come from a BoardConfig. Reading restocks the
 * board only when it is empty, whereas refreshing adds jobs and uses up an allowance that is
 * counted per time window in a setting. Both answer through respond, which reads the stored state
 * anew. The caller's `now` is passed to every step, so expiry, window and stock are judged at the
 * same moment.
 */
import { commitScope } from '#main/store/commitScope.ts';
import { recordMoneyChange } from '#main/store/ledger.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { STARTING_REPUTATION } from '#shared/balancing/careerStart.ts';
import type { CharterBoard, RefreshBudget } from '#shared/boards/charterBoard.ts';
import { canAfford } from '#shared/pilot/funds.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import type { SettingKey } from '#shared/settings/settings.ts';
import {
  isWindowExpired,
  parseRefreshBudgetState,
  type RefreshBudgetState,
  refreshBudget,
  serializeRefreshBudgetState,
} from './refreshBudget.ts';

interface BoardRepository<Job> {
  listAvailable(now: number): Job[];
  lastGeneratedAt(): number | null;
  deleteExpired(now: number): unknown;
  pruneToCap(pinnedIds: readonly string[], max: number, now: number): unknown;
}

/** All that tells one job board from the other. */
export interface BoardConfig<Job> {
  /** As the ledger names it. */
  name: string;
  repo: BoardRepository<Job>;
  maxBoardSize: number;
  refreshIntervalMs: number;
  budgetSetting: SettingKey;
  /**
   * The batch has to be stored by this method itself: nothing is returned, and the engine finds
   * the new jobs by listing the repository again.
   */
  addBatch(pilot: Pilot, now: number): void;
}

/** Drops expired jobs and restocks an empty board. Never charges, prunes or touches the refresh window. */
export function readCharterBoard<Job>(repos: Repositories, config: BoardConfig<Job>, now: number): CharterBoard<Job> {
  config.repo.deleteExpired(now);
  const board = respond(repos, config, now);
  if (board.contracts.length > 0) return board;
  restock(repos, config, now);
  return respond(repos, config, now);
}

/** Adds a batch on top of what is there, then cuts the board back to its cap, sparing the pinned jobs. */
export function refreshCharterBoard<Job>(
  repos: Repositories,
  config: BoardConfig<Job>,
  pinnedIds: readonly string[],
  now: number,
): CharterBoard<Job> {
  // The price is read before countRefresh raises the count, otherwise the player would be charged
  // the price of the following refresh.
  const cost = currentBudget(repos, config, now).nextCost;
  // A missing pilot counts as having no money. The check comes before the scope, so a refusal
  // leaves budget and board as they were.
  if (!canAfford(repos.pilot.get() ?? { money: 0 }, cost)) {
    throw new Error('Out of free refreshes, and an extra one costs more than you have. Fly a job and come back.');
  }
  commitScope(() => {
    if (cost > 0) {
      recordMoneyChange(repos, {
        amount: -cost,
        category: 'board_refresh',
        description: `Extra ${config.name} refresh`,
      });
    }
    countRefresh(repos, config, now);
    // Expired jobs go first and the new batch arrives before the pruning, so the cap is applied to
    // the old and the new jobs together.
    config.repo.deleteExpired(now);
    restock(repos, config, now);
    config.repo.pruneToCap(pinnedIds, config.maxBoardSize, now);
  });
  return respond(repos, config, now);
}

function restock(repos: Repositories, config: BoardConfig<unknown>, now: number): void {
  // Without a pilot nothing is added, and an empty board stays empty.
  const pilot = repos.pilot.get();
  if (pilot) config.addBatch(pilot, now);
}

function runningWindow(repos: Repositories, config: BoardConfig<unknown>, now: number): RefreshBudgetState | null {
  const state = parseRefreshBudgetState(repos.settings.get(config.budgetSetting));
  // A missing state and an expired window both give null, which callers treat as a window with no
  // refresh used.
  return state && !isWindowExpired(state, config.refreshIntervalMs, now) ? state : null;
}

function countRefresh(repos: Repositories, config: BoardConfig<unknown>, now: number): void {
  // A window opens with its first refresh. Inside it a count of 2 becomes 3 and the start stays
  // put; after it has expired the start becomes `now` and the count 1.
  const { windowStartedAt, used } = runningWindow(repos, config, now) ?? { windowStartedAt: now, used: 0 };
  repos.settings.set(config.budgetSetting, serializeRefreshBudgetState({ windowStartedAt, used: used + 1 }));
}

function currentBudget(repos: Repositories, config: BoardConfig<unknown>, now: number): RefreshBudget {
  const reputation = repos.pilot.get()?.reputation ?? STARTING_REPUTATION;
  return refreshBudget(runningWindow(repos, config, now), reputation, config.refreshIntervalMs);
}

function respond<Job>(repos: Repositories, config: BoardConfig<Job>, now: number): CharterBoard<Job> {
  const lastGeneratedAt = config.repo.lastGeneratedAt();
  return {
    contracts: config.repo.listAvailable(now),
    lastGeneratedAt,
    nextRefreshAt: lastGeneratedAt === null ? null : lastGeneratedAt + config.refreshIntervalMs,
    refreshes: currentBudget(repos, config, now),
  };
}
