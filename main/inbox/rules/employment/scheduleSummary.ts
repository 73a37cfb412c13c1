/*
 * Builds the letter that describes the current roster block and delivers it once, provided the
 * block has legs. The meta is built separately from the delivery, so it can be had without sending
 * anything.
 */
import type { Mailroom } from '#main/inbox/delivery/Mailroom.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { airlineNameOf } from '../lookups.ts';

export function maybeDeliverScheduleSummary(mailroom: Mailroom): void {
  const meta = scheduleMeta(mailroom.repos);
  if (meta && meta.legs.length > 0) mailroom.deliverOnce('mail-schedule', meta);
}

/** Null without a roster block. */
export function scheduleMeta(repos: Repositories): MetaOf<'mail-schedule'> | null {
  const schedule = repos.airlineSchedule.get();
  if (!schedule) return null;
  // Each airport is looked up once, however many legs touch it: legs A to B and B to A need two
  // lookups. An unknown airport ends up as a null city.
  const codes = new Set(schedule.legs.flatMap(({ dep, arr }) => [dep, arr]));
  const cities = new Map([...codes].map((iata) => [iata, repos.airports.findByIata(iata)?.city]));
  return {
    generatedAt: schedule.generatedAt,
    aircraftCode: schedule.aircraftCode,
    registration: schedule.registration,
    airlineName: airlineNameOf(repos, schedule.airlineId),
    legs: schedule.legs.map(({ fl, dep, arr, depT, distanceNm }) => ({
      fl,
      dep,
      arr,
      depCity: cities.get(dep) || null,
      arrCity: cities.get(arr) || null,
      depT,
      distanceNm,
    })),
  };
}
