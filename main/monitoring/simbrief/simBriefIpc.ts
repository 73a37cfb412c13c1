/*
 * Registers two SimBrief requests: one opens the dispatch page for a checked leg, the other
 * fetches the latest plan of the pilot in the settings.
 */
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { fetchLatestOfp, openDispatch } from './simBriefClient.ts';

const dispatchInput = z.object({
  airlineIcao: z.string().nullable().default(null),
  flightNumber: z.string(),
  simbriefType: z.string().nullable().default(null),
  departureIcao: z.string(),
  arrivalIcao: z.string(),
  callsign: z.string(),
  registration: z.string(),
  pax: z.number().nullable().default(null),
});

export function registerSimBriefIpc(repos: Repositories): void {
  handle('simbrief:open-dispatch', [dispatchInput], openDispatch);

  handle('simbrief:fetch-latest-ofp', [], () => {
    // Read on each request, so a changed ID counts without registering again.
    const pilotId = repos.settings.get('simbrief.pilot_id');
    if (!pilotId) throw new Error('SimBrief Pilot ID is not set, open Settings to configure it.');
    return fetchLatestOfp(pilotId);
  });
}
