import type { AirlineSchedule } from '#shared/airlines/airlineSchedule.ts';
import { activeFlightApi, scheduleApi } from '../clients.ts';
import { type AsyncState, useAsync } from '../useAsync.ts';
import { usePush } from '../usePush.ts';

/** The pilot's roster block. Taking, giving up and completing a flight all change its legs, so it follows them. */
export function useSchedule(): AsyncState<AirlineSchedule | null> {
  const schedule = useAsync(scheduleApi.get);
  usePush(activeFlightApi.onChanged, schedule.refetch);
  usePush(activeFlightApi.onCompleted, schedule.refetch);
  return schedule;
}
