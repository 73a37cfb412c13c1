/*
 * Turns one declared effect into changes to the career's stored state, choosing by its type. Most
 * cases hand over to a repository or a helper of another area, and ending an airline job has its
 * own function because it touches several repositories. `Mailroom.deliver` and `applyAction` call
 * it inside their commit scope, so its writes belong to the same commit as the item or the answer.
 */
import { refreshUsedMarket } from '#main/career/market/aircraftShop.ts';
import { setUsedMarketDemand } from '#main/career/market/usedDemand.ts';
import { recordCareerEvent } from '#main/career/pilot/progression.ts';
import { recordMoneyChange } from '#main/store/ledger.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { InboxEffect } from '#shared/inbox/inboxAction.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { attempt } from '../delivery/attempt.ts';
import { enqueuePending } from '../delivery/enqueuePending.ts';

/** Applies what an item declared, on its arrival or under one of its answers. */
export function applyEffect(repos: Repositories, effect: InboxEffect, item: InboxItem, now: number): void {
  switch (effect.type) {
    case 'money':
      recordMoneyChange(repos, { amount: effect.amount, category: effect.category, description: effect.description });
      break;
    case 'reputation':
      repos.pilot.adjustReputation(effect.delta);
      break;
    case 'airlineTerminate':
      terminateFromAirline(repos, effect.airlineId, now);
      break;
    case 'scheduleFollowUp': {
      const { templateId, when, condition = null } = effect;
      // The follow-up inherits the meta of this item, so its template is later built for the same
      // cause.
      enqueuePending(repos, { templateId, trigger: when, condition, meta: item.meta, createdAt: now });
      break;
    }
    case 'renegotiateContract':
      repos.pilot.catchUpPayLevel();
      break;
    case 'usedMarketShift':
      setUsedMarketDemand(repos, effect.pct, effect.durationMs, now);
      // The new demand is stored before the refresh, which runs under `attempt` so that its
      // failure does not undo the shift.
      attempt('used-market refresh', () => refreshUsedMarket(repos));
      break;
    case 'flightOffer':
    case 'regenerateSchedule':
      // These need the player's say-so: `answerItem` sees to them.
      break;
    default:
      // Type check only: a new effect type without a case of its own stops compiling here.
      effect satisfies never;
  }
}

/** A dismissal costs neither money nor reputation, and leaves a flight in hand to be finished. */
function terminateFromAirline(repos: Repositories, airlineId: number, now: number): void {
  const pilot = repos.pilot.get();
  // The letter may concern a former employer. If it names airline 7 and the pilot now flies for 9,
  // or there is no pilot, nothing changes.
  if (pilot?.currentAirlineId !== airlineId) return;
  const airline = repos.airlines.findById(airlineId);
  repos.airlineSchedule.clear();
  // The stint is closed with the hours of the pilot read above, before `clearAirline` ends the
  // employment.
  repos.airlineHistory.closeOpenStint(pilot.id, now, pilot.airlineFlightHours);
  repos.pilot.clearAirline();
  recordCareerEvent(repos, {
    type: 'airline_terminated',
    title: `Released by ${airline?.name ?? 'your airline'}`,
    detail: airline?.icao ?? '',
    meta: { airlineId },
  });
}
