import type { AnalyticsEvent } from '#shared/analytics/analyticsEvent.ts';
import { api } from './api.ts';
import { inBackground } from './inBackground.ts';

/** One client per channel family. A client adds nothing to its channels: no cache, no retry, no reshaping. */
export const {
  activeFlight: activeFlightApi,
  aircraft: aircraftApi,
  aircraftShop: aircraftShopApi,
  airlines: airlinesApi,
  airports: airportsApi,
  careerArchive: careerArchiveApi,
  careerLibrary: careerLibraryApi,
  careers: careersApi,
  contracts: contractsApi,
  crew: crewApi,
  feedback: feedbackApi,
  flightTrail: flightTrailApi,
  hangar: hangarApi,
  inbox: inboxApi,
  licenses: licensesApi,
  logbook: logbookApi,
  objectives: objectivesApi,
  occ: occApi,
  pilot: pilotApi,
  schedule: scheduleApi,
  settings: settingsApi,
  sim: simApi,
  simbrief: simbriefApi,
  transactions: transactionsApi,
  updates: updatesApi,
  weather: weatherApi,
  window: windowApi,
} = api;

export const shellApi = { ...api.shell, onDebugNavigate: api.onDebugNavigate };

export const travelApi = { onPositioned: api.pilot.onPositioned };

export const analyticsApi = {
  /** A lost signal must never disturb the screen that sent it. */
  track(event: AnalyticsEvent): void {
    api.analytics.track(event).catch((error: unknown) => console.debug('[analytics] signal dropped:', error));
  },
};

export function isMac(): boolean {
  return api.platform === 'darwin';
}

/** Opens the address in the system browser, for callers that have nowhere to show a refusal. */
export function openExternal(url: string): void {
  inBackground(shellApi.openExternal(url));
}
