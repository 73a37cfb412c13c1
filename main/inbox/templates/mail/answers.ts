/*
 * Builds the small action and effect objects that mail templates attach to their letters, and
 * holds ready-made links to three views.
 */
import type { InboxAction, InboxEffect } from '#shared/inbox/inboxAction.ts';
import type { ViewId, ViewPayload } from '#shared/navigation.ts';
import { receiveMoneyAction } from '../text.ts';

/**
 * The payload key is left out altogether when none is given, rather than being set to undefined.
 */
export function linkAction(id: string, label: string, view: ViewId, payload?: ViewPayload): InboxAction {
  return { id, label, kind: 'deeplink', deeplink: payload ? { view, payload } : { view } };
}

export function dismissAction(id: string, label: string): InboxAction {
  return { id, label, kind: 'dismiss' };
}

/** Nothing to claim without a bonus. */
export function bonusClaim(bonus: number, ledgerText: string): InboxAction[] {
  return bonus > 0 ? [receiveMoneyAction(bonus, ledgerText)] : [];
}

export function reputationChange(delta: number): InboxEffect {
  return { type: 'reputation', delta };
}

/**
 * Templates put these same objects into their action lists, so they must not be changed in place.
 */
export const OPEN_FLEET = linkAction('view', 'Open fleet', 'fleet');
export const OPEN_LIVE_FLIGHT = linkAction('open', 'Open live flight', 'live-flight');
export const OPEN_LOGBOOK = linkAction('view', 'Open logbook', 'logbook');
