/*
 * Runs the action chosen on a mail and exposes its progress, its error and any question to be
 * settled first. The path is `take`, then either the request at once or `consent`/`withdraw` after
 * the question.
 */
import { useState } from 'react';
import { inboxApi, shellApi } from '#renderer/data/clients.ts';
import type { Navigate } from '#renderer/data/navigation.ts';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { useAction } from '#renderer/data/useAction.ts';
import type { InboxAction, InboxActOptions } from '#shared/inbox/inboxAction.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';

/** Takes a mail's actions. A job offer waits for consent first when it would displace a briefed flight. */
export function useAnswer(item: InboxItem, navigate: Navigate) {
  const pilot = usePilot();
  const flight = useActiveFlight();
  // Kept in state because `consent` runs later and needs the action that `take` was given.
  const [taken, setTaken] = useState<InboxAction | null>(null);
  const [asking, setAsking] = useState(false);

  // The order matters: both refetches finish before navigation, so the next screen opens on
  // refreshed pilot and flight data. A throw at one step skips those after it, so a failed `act`
  // neither refetches nor navigates.
  const request = useAction(async (action: InboxAction, options?: InboxActOptions) => {
    if (action.kind === 'external' && action.url) await shellApi.openExternal(action.url);
    const result = await inboxApi.act(item.id, action.id, options);
    await Promise.all([pilot.refetch(), flight.refetch()]);
    if (result.navigate) navigate(result.navigate.view, result.navigate.payload);
  });

  // Only a flight still in briefing can be handed back. With one already in the air this is null,
  // and `take` sends a flight offer without asking.
  const briefed = flight.data?.status === 'briefing' ? flight.data : null;

  async function take(action: InboxAction): Promise<void> {
    setTaken(action);
    if (briefed && action.effects?.some(({ type }) => type === 'flightOffer')) setAsking(true);
    else await request.run(action);
  }

  // Repeats the held action with `parkBriefing` set, the one thing that tells it from a direct
  // take.
  async function consent(): Promise<void> {
    setAsking(false);
    if (taken) await request.run(taken, { parkBriefing: true });
  }

  return {
    take,
    running: request.busy ? taken : null,
    refusal: request.error,
    /** The flight that the player is being asked to hand back. */
    displaced: asking ? briefed : null,
    consent,
    withdraw: () => setAsking(false),
  };
}
