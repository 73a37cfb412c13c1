/*
 * Gathers the families into one table and derives from it the types that tie a channel name to its
 * arguments, result or payload. createApi builds the page's functions from FAMILIES, while MEMBERS
 * offers the same declarations as a flat list. A family missing here is absent from both.
 */
import type { PushMember, RequestMember } from './declare.ts';
import { careerArchive, careerLibrary, careers } from './families/careers.ts';
import { debug, debugPushes } from './families/debug.ts';
import { occ, simbrief, weather } from './families/dispatch.ts';
import { activeFlight, flightTrail, logbook } from './families/flight.ts';
import { analytics, feedback, settings, shell, updates, window } from './families/host.ts';
import { inbox } from './families/inbox.ts';
import { aircraftShop, transactions } from './families/money.ts';
import { licenses, objectives, pilot } from './families/pilot.ts';
import { hangar, sim } from './families/simulator.ts';
import { contracts, crew, schedule } from './families/work.ts';
import { aircraft, airlines, airports } from './families/world.ts';

/** Everything that crosses between the main process and the page, by family. */
export const FAMILIES = {
  window,
  shell,
  settings,
  updates,
  feedback,
  analytics,
  debug,
  careers,
  careerLibrary,
  careerArchive,
  pilot,
  licenses,
  objectives,
  airports,
  aircraft,
  airlines,
  activeFlight,
  flightTrail,
  logbook,
  contracts,
  schedule,
  crew,
  aircraftShop,
  transactions,
  simbrief,
  weather,
  occ,
  hangar,
  sim,
  inbox,
};

/**
 * debugPushes stays out of FAMILIES because createApi binds it separately, so it is added here and
 * in MEMBERS to make its channels count.
 */
type Families = typeof FAMILIES & { debugPushes: typeof debugPushes };
/**
 * The mapped type gives a union of members per family, and the index at the end merges those into
 * one union.
 */
type Member = { [Family in keyof Families]: Families[Family][keyof Families[Family]] }[keyof Families];

/**
 * Re-keys the union by channel. Under 'logbook:get' stands the member with arguments [id: number],
 * which is what RequestArgs<'logbook:get'> then yields.
 */
type Requests = { [M in Extract<Member, RequestMember> as M['channel']]: M };
type Pushes = { [M in Extract<Member, PushMember> as M['channel']]: M };

export type RequestChannel = keyof Requests;
export type RequestArgs<C extends RequestChannel> =
  Requests[C] extends RequestMember<string, infer Args> ? Args : never;
export type RequestResult<C extends RequestChannel> =
  Requests[C] extends RequestMember<string, unknown[], infer Result> ? Result : never;

export type PushChannel = keyof Pushes;
export type PushPayload<C extends PushChannel> = Pushes[C] extends PushMember<string, infer Payload> ? Payload : never;

/**
 * Development-only requests are in this list too, so a reader that cares has to look at
 * developmentOnly.
 */
export const MEMBERS = [...Object.values(FAMILIES), debugPushes].flatMap((family) =>
  Object.values<RequestMember | PushMember>(family),
);
