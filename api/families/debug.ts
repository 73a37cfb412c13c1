/*
 * Declares the development tools. The requests are made with devRequest, which marks them
 * developmentOnly, and the pushes form a group of their own because createApi puts them at the top
 * level of the Api.
 */
import { devRequest, push } from '#api/declare.ts';
import type { DebugInfo, DebugPositioningInput, DebugRatingGroup } from '#shared/debugTools.ts';
import type { PilotPositionedEvent } from '#shared/flights/travel.ts';
import type { ViewId } from '#shared/navigation.ts';

/**
 * The page calls checkride with a plain boolean; createApi wraps it, so true travels as { passed:
 * true }.
 */
export const debug = {
  info: devRequest('debug:info').as<() => DebugInfo>(),
  ping: devRequest('debug:ping').as<() => number>(),
  positioning: devRequest('debug:positioning').as<(trip: DebugPositioningInput) => PilotPositionedEvent>(),
  checkride: devRequest('debug:checkride').as<(verdict: { passed: boolean }) => void>(),
  ratingGroups: devRequest('debug:rating-groups').as<() => DebugRatingGroup[]>(),
  grantRating: devRequest('debug:grant-rating').as<(groupKey: string) => void>(),
};

export const debugPushes = {
  onDebugNavigate: push('debug:navigate').of<[view: ViewId | 'debug']>(),
  onDebugEndFlight: push('debug:end-flight').of(),
  onDebugWrongAircraft: push('debug:wrong-aircraft').of<[aircraft: { code: string; title: string }]>(),
};
