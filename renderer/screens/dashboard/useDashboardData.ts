/*
 * Gathers the dashboard's data in one place so that the cards can take it as props. World data,
 * flight, schedule, logbook, ledger and objectives are read separately, so one can arrive while
 * others are pending. The airline is resolved here, and the next flight is worked out from it
 * together with the active flight and the schedule.
 */
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { useLogbookList } from '#renderer/data/pilot/useLogbookList.ts';
import { useSchedule } from '#renderer/data/pilot/useSchedule.ts';
import { useTransactions } from '#renderer/data/pilot/useTransactions.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { useNow } from '#renderer/format/useNow.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { useNextFlight } from './nextFlight/useNextFlight.ts';
import { useObjectives } from './objectives/useObjectives.ts';
import { WALLET_ROWS } from './progress/balancePlot.ts';

const CLOCK_PERIOD_MS = 5 * MINUTE_MS;
/**
 * Uses the same limit as the wallet card's slice, so changing WALLET_ROWS changes both. Being
 * outside the hook, it stays the same object on every render.
 */
const LEDGER_QUERY = { limit: WALLET_ROWS };

export type DashboardData = ReturnType<typeof useDashboardData>;

/** Everything that the page hands its cards. What has not arrived, or failed to, is null, and a card says nothing of it. */
export function useDashboardData(pilot: Pilot) {
  const { airports, airlines, airlineById, aircraftByCode } = useWorldData();
  const { data: activeFlight, isLoading: isLoadingFlight } = useActiveFlight();
  const { data: schedule, isLoading: isLoadingSchedule } = useSchedule();
  const flights = useLogbookList().data;
  const transactions = useTransactions(LEDGER_QUERY).data;
  const { data: objectives, isLoading: isLoadingObjectives } = useObjectives();
  // One clock for the page, asked to tick every five minutes, which is enough for captions that
  // look back over days.
  const nowMs = useNow(CLOCK_PERIOD_MS);

  const { currentAirlineId, payLevel } = pilot;
  // Null for a pilot without an airline, and also when the id is not in the map.
  const airline = currentAirlineId === null ? null : (airlineById.get(currentAirlineId) ?? null);
  const nextFlight = useNextFlight({ activeFlight, schedule, currentAirline: airline, pilotLevel: payLevel, airports });

  // The next flight counts as loading until both the active flight and the schedule have settled,
  // since it is derived from the two.
  return {
    airline,
    airlines,
    aircraftByCode,
    activeFlight,
    schedule,
    flights,
    transactions,
    objectives,
    isLoadingObjectives,
    nextFlight,
    isLoadingSchedule,
    isLoadingNextFlight: isLoadingFlight || isLoadingSchedule,
    nowMs,
  };
}
