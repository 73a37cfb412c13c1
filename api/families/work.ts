/*
 * Declares where flights come from: charter boards, the airline's schedule and the pool of crew.
 * It has requests but no pushes, so the page sees a change when it asks or in the answer to its
 * own request.
 */
import { request } from '#api/declare.ts';
import type { AirlineSchedule } from '#shared/airlines/airlineSchedule.ts';
import type { SchedulePrefs } from '#shared/airlines/schedulePrefs.ts';
import type { CharterBoard } from '#shared/boards/charterBoard.ts';
import type { ByoCharterContract } from '#shared/flights/flightContract.ts';
import type { CrewMember } from '#shared/people/crewMember.ts';

/**
 * The optional pinnedIds go along with a refresh and may be left out. Both refreshes answer with a
 * full board of the same type as the matching list.
 */
export const contracts = {
  listCharter: request('contracts:list-charter').as<() => CharterBoard>(),
  refreshCharter: request('contracts:refresh-charter').as<(pinnedIds?: string[]) => CharterBoard>(),
  listByoCharter: request('contracts:list-byo-charter').as<() => CharterBoard<ByoCharterContract>>(),
  refreshByoCharter: request('contracts:refresh-byo-charter').as<
    (pinnedIds?: string[]) => CharterBoard<ByoCharterContract>
  >(),
};

/**
 * preview takes any part of the preferences, and accept takes none at all, so nothing is passed
 * again on acceptance.
 */
export const schedule = {
  get: request('schedule:get').as<() => AirlineSchedule | null>(),
  preview: request('schedule:preview').as<(prefs: Partial<SchedulePrefs>) => AirlineSchedule | null>(),
  accept: request('schedule:accept').as<() => AirlineSchedule>(),
  skipLeg: request('schedule:skip-leg').as<(legIndex: number) => AirlineSchedule>(),
};

export const crew = {
  pool: request('crew:pool').as<() => CrewMember[]>(),
};
