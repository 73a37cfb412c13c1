/*
 * Declares the requests for flight plans, weather reports and messages of the occ family, which is
 * also told of changes by push. The debugPreview members are marked developmentOnly.
 */
import { devRequest, push, request } from '#api/declare.ts';
import type { SimBriefDispatchInput, SimBriefOfp } from '#shared/flights/simBrief.ts';
import type { OccMessage, OccSnapshot } from '#shared/occ/occSnapshot.ts';
import type { WeatherSnapshot } from '#shared/weather/weatherSnapshot.ts';

export const simbrief = {
  openDispatch: request('simbrief:open-dispatch').as<(input: SimBriefDispatchInput) => void>(),
  fetchLatestOfp: request('simbrief:fetch-latest-ofp').as<() => SimBriefOfp>(),
};

export const weather = {
  fetch: request('weather:fetch').as<(icaos: string[]) => WeatherSnapshot[]>(),
};

/**
 * onMessage brings the raised messages along, while onChanged has an empty payload, so a listener
 * has to call get for the new snapshot. debugPreviewSet takes null as well as a list, and
 * debugPreviewState can answer null.
 */
export const occ = {
  get: request('occ:get').as<() => OccSnapshot>(),
  acknowledge: request('occ:acknowledge').as<(messageId: string) => OccSnapshot>(),
  onMessage: push('occ:message').of<[raised: OccMessage[]]>(),
  onChanged: push('occ:changed').of(),
  debugPreviewCatalogue: devRequest('occ:debug-preview-catalogue').as<() => OccMessage[]>(),
  debugPreviewSet: devRequest('occ:debug-preview-set').as<(ids: string[] | null) => OccSnapshot>(),
  debugPreviewState: devRequest('occ:debug-preview-state').as<() => string[] | null>(),
};
