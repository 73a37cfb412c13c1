/*
 * Declares what the page can ask about the flight in hand, its trail on the map and the logbook of
 * finished flights. Most steps of a flight answer with the flight as it then stands, while its
 * endings answer with a result of their own. Pushes tell the page when to look again.
 */
import { devRequest, push, request } from '#api/declare.ts';
import type { AcceptByoFlightInput, AcceptFlightRequest } from '#shared/flights/acceptance.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { FlightCancellation, FlightCompletionResult, FlightRelease } from '#shared/flights/flightEndings.ts';
import type { FlightLogEntry, FlightLogSummary, LogbookExportFormat } from '#shared/flights/flightLog.ts';
import type { SimBriefOfpInput } from '#shared/flights/flightPlan.ts';

/**
 * get answers null when no flight is held. onChanged carries nothing, so a listener fetches the
 * flight itself, whereas onCompleted delivers the whole result. Its channel, flight-completed,
 * lacks the family's prefix, so a channel cannot be worked out from the family and key.
 */
export const activeFlight = {
  get: request('active-flight:get').as<() => ActiveFlight | null>(),
  accept: request('active-flight:accept').as<(job: AcceptFlightRequest) => ActiveFlight>(),
  acceptByo: request('active-flight:accept-byo').as<(input: AcceptByoFlightInput) => ActiveFlight>(),
  start: request('active-flight:start').as<() => ActiveFlight>(),
  /** `acceptedAt` is that of the flight the plan was asked for. Another one refuses it. */
  setSimBriefOfp: request('active-flight:set-simbrief-ofp').as<
    (plan: SimBriefOfpInput, acceptedAt?: number) => ActiveFlight
  >(),
  cancel: request('active-flight:cancel').as<() => FlightCancellation>(),
  release: request('active-flight:release').as<() => FlightRelease>(),
  restart: request('active-flight:restart').as<() => ActiveFlight>(),
  complete: request('active-flight:complete').as<() => FlightCompletionResult>(),
  onChanged: push('active-flight:changed').of(),
  onCompleted: push('flight-completed').of<[result: FlightCompletionResult]>(),
};

/**
 * A point has two forms here: get lists pairs, such as [52.3, 4.8], but onAppended spreads its
 * payload, so the listener is called with 52.3 and 4.8 as two arguments. blockStart sits in this
 * family though its channel begins with active-flight.
 */
export const flightTrail = {
  get: request('flight-trail:get').as<() => [lat: number, lon: number][]>(),
  blockStart: request('active-flight:block-start').as<() => number | null>(),
  onAppended: push('flight-trail:appended').of<[lat: number, lon: number]>(),
  onReset: push('flight-trail:reset').of(),
};

/**
 * get and updateNotes answer null as well as an entry, and delete reports with a boolean, so
 * callers can tell when nothing was there to act on.
 */
export const logbook = {
  list: request('logbook:list').as<() => FlightLogSummary[]>(),
  get: request('logbook:get').as<(id: number) => FlightLogEntry | null>(),
  insertSample: devRequest('logbook:insert-sample').as<() => number | null>(),
  clear: devRequest('logbook:clear').as<() => number>(),
  updateNotes: request('logbook:update-notes').as<(id: number, notes: string) => FlightLogEntry | null>(),
  delete: request('logbook:delete').as<(id: number) => boolean>(),
  export: request('logbook:export').as<(format: LogbookExportFormat) => string | null>(),
  replayCompletion: devRequest('logbook:replay-completion').as<() => boolean>(),
};
