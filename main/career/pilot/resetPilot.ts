import { commitScope } from '#main/store/commitScope.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { copyBeforeReset } from '#main/store/transfer/safetyCopies.ts';
import type { SettingKey } from '#shared/settings/settings.ts';

/** What other areas remember of the pilot's progress, as it stands in a new career. */
const STARTING_SETTINGS: ReadonlyArray<readonly [SettingKey, string]> = [
  ['inbox.onboarded', 'off'],
  ['inbox.low_balance_warned', 'off'],
  ['inbox.progression', ''],
  ['market.used_demand', ''],
  ['inbox.foqa_strikes', ''],
  ['inbox.ambient_pace', ''],
  ['tutorial.seen_steps', ''],
  ['tutorial.objectives_done', ''],
  ['tutorial.objectives_reward', ''],
  ['tutorial.goals_held', ''],
  ['tutorial.goals_met', ''],
];

/**
 * Wipes the pilot and their progress. The own-aircraft board, routes, crews and other settings stay.
 * Answers the path of the safety copy, or null when none was written.
 */
export function resetPilot(repos: Repositories): string | null {
  const safetyCopy = copyBeforeReset(repos);
  commitScope(() => {
    repos.activeFlight.clear();
    repos.charterContracts.deleteExpired(Number.MAX_SAFE_INTEGER);
    repos.usedListings.deleteAll();
    repos.inbox.deleteAll();
    for (const [key, value] of STARTING_SETTINGS) repos.settings.set(key, value);

    const pilot = repos.pilot.get();
    if (pilot) {
      repos.transactions.deleteAllForPilot(pilot.id);
      repos.airlineHistory.deleteAllForPilot(pilot.id);
      repos.careerEvent.deleteAllForPilot(pilot.id);
      repos.checkrides.deleteAllForPilot(pilot.id);
    }
    // Licences, owned aircraft, the logbook and the roster block go with the row.
    repos.pilot.reset();
  });
  return safetyCopy;
}
