/*
 * Decides whether the start and end buttons are open, and words the reason when they are not. Both
 * functions are pure and test their conditions in order, returning at the first that fails, so the
 * player sees one obstacle at a time.
 */
import { END_FLIGHT_GS_KTS, START_FLIGHT_PROXIMITY_NM } from '#shared/balancing/flightRules.ts';
import type { ArrivalFix } from '#shared/flights/arrival.ts';

/** A button that mirrors a check of the main process, and says why while it is shut. */
interface Gate {
  open: boolean;
  label: string;
  tooltip: string;
}

interface StartConditions {
  connected: boolean;
  departureIcao: string;
  /** To the departure; null without a live frame. */
  distanceNm: number | null;
}

export function startGate({ connected, departureIcao, distanceNm }: StartConditions): Gate {
  const shut = (label: string, tooltip: string) => ({ open: false, label, tooltip });
  if (!connected) return shut('Sim not connected', 'Connect your sim first, Start Flight needs live telemetry.');
  if (distanceNm === null) return shut('Waiting for sim…', 'Waiting for first sim snapshot…');
  // The null test above has to come first: null compares as 0 here and would open the gate. A
  // distance equal to the limit passes.
  if (distanceNm > START_FLIGHT_PROXIMITY_NM) {
    return shut(
      `Not at ${departureIcao} · ${distanceNm} NM away`,
      `Aircraft is ${distanceNm} NM from ${departureIcao}. Reposition to the departure gate first.`,
    );
  }
  return { open: true, label: 'Start flight →', tooltip: 'Start the flight clock and enable scoring' };
}

interface EndConditions {
  connected: boolean;
  arrivalIcao: string;
  alternateIcao: string | null;
  /** Null without a live frame. */
  fix: ArrivalFix | null;
  stationary: boolean;
}

export function endGate({ connected, arrivalIcao, alternateIcao, fix, stationary }: EndConditions): Gate {
  // Worked out before the checks, so a shut button already says which ending it stands for.
  // Without a fix it is the plain label.
  const label = fix?.diverted ? 'End flight at alternate →' : 'End flight →';
  const shut = (tooltip: string) => ({ open: false, label, tooltip });
  if (!connected)
    return shut('The sim link is down. It reconnects on its own, and the flight stays open until it does.');
  if (!fix) return shut('Waiting for live telemetry…');
  // A fix without a code means the aircraft is at neither field. For arrival AAAA and alternate
  // BBBB the advice names "AAAA or BBBB", but the distance given is to AAAA alone.
  if (fix.icao === null) {
    const fields = alternateIcao ? `${arrivalIcao} or ${alternateIcao}` : arrivalIcao;
    return shut(`Aircraft is ${fix.distanceNm} NM from ${arrivalIcao}. Taxi to the gate at ${fields} first.`);
  }
  // Comes after the place check, so a moving aircraft away from both fields is told about the
  // distance first.
  if (!stationary) return shut(`Slow the aircraft to under ${END_FLIGHT_GS_KTS} kt first`);
  const tooltip = fix.diverted
    ? `Close the leg out at ${fix.icao}, your filed alternate. Pay and miles are unchanged.`
    : 'Credit payout + miles and clear the active flight';
  return { open: true, label, tooltip };
}
