/*
 * Reduces two sources, the held flight and the airline roster, to one NextFlight that the card can
 * show without knowing where it came from. The held flight is taken first, and the roster is
 * consulted only when there is none. Each source fills its own pair of time fields and leaves the
 * other pair null.
 */
import { useMemo } from 'react';
import { legBlockMinutes } from '#renderer/format/legTimes.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { AirlineSchedule } from '#shared/airlines/airlineSchedule.ts';
import { computeCompensation, legEarnings } from '#shared/airlines/compensation.ts';
import { toIcaoFlightNumber } from '#shared/airlines/flightNumber.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { nextFlyableLegIndex } from '#shared/flights/rosterBlock.ts';
import { scheduleLegRef } from '#shared/flights/rotation.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';

/** The flight that the pilot holds, or else the roster leg that can be flown now. */
export interface NextFlight {
  state: 'in_flight' | 'briefing' | 'ready';
  /** A roster leg whose airport is unknown keeps its IATA code here. */
  depIcao: string;
  arrIcao: string;
  dep: Airport | null;
  arr: Airport | null;
  flightNo: string;
  aircraftCode: string;
  distanceNm: number;
  payout: number | null;
  blockMinutes: number | null;
  /** A roster leg's local "HH:MM". */
  depT: string | null;
  arrT: string | null;
  /** The times of a filed plan. */
  stdAt: number | null;
  staAt: number | null;
  legHint: string | null;
  operator: string | null;
}

interface NextFlightInputs {
  activeFlight: ActiveFlight | null;
  schedule: AirlineSchedule | null;
  currentAirline: Airline | null;
  /** The level that airline pay is computed at. */
  pilotLevel: number;
  airports: readonly Airport[];
}

/**
 * The index counts from zero and the text from one: index 0 of five legs gives "Leg 1 / 5".
 */
function legHint(index: number, schedule: AirlineSchedule): string {
  return `Leg ${index + 1} / ${schedule.legs.length}`;
}

/**
 * The flight's contract id may refer to a roster leg. The generation times must match, or a flight
 * taken from an earlier block would be numbered against the legs of the current one.
 */
function legHintFor(flight: ActiveFlight, schedule: AirlineSchedule | null): string | null {
  const ref = scheduleLegRef(flight.contractId);
  return ref && schedule && ref.generatedAt === schedule.generatedAt ? legHint(ref.legIndex, schedule) : null;
}

/**
 * An arrival 5,400,000 ms after departure gives 90. A missing time, or an arrival that is not
 * later than the departure, gives null, which the card shows as a dash.
 */
function ofpBlockMinutes({ scheduledDepartureAt: off, scheduledArrivalAt: on }: ActiveFlight): number | null {
  return off !== null && on !== null && on > off ? Math.round((on - off) / MINUTE_MS) : null;
}

/**
 * Airports are matched by ICAO code here, and an unknown one leaves null, so the chart has nothing
 * to draw while the codes remain. The payout is the one stored on the flight and is not computed
 * again from the airline or level.
 */
function fromHeldFlight(flight: ActiveFlight, { schedule, airports }: NextFlightInputs): NextFlight {
  return {
    state: flight.status === 'in_flight' ? 'in_flight' : 'briefing',
    depIcao: flight.departureIcao,
    arrIcao: flight.arrivalIcao,
    dep: airports.find(({ icao }) => icao === flight.departureIcao) ?? null,
    arr: airports.find(({ icao }) => icao === flight.arrivalIcao) ?? null,
    flightNo: flight.callsign,
    aircraftCode: flight.aircraftCode,
    distanceNm: flight.distanceNm,
    payout: flight.payout,
    blockMinutes: ofpBlockMinutes(flight),
    depT: null,
    arrT: null,
    stdAt: flight.scheduledDepartureAt,
    staAt: flight.scheduledArrivalAt,
    legHint: legHintFor(flight, schedule),
    operator: flight.airlineName,
  };
}

function fromRoster(schedule: AirlineSchedule, inputs: NextFlightInputs): NextFlight | null {
  const { currentAirline: airline, pilotLevel, airports } = inputs;
  const index = nextFlyableLegIndex(schedule);
  const leg = schedule.legs[index];
  // No leg at that index means that nothing in the block can be flown now, so the card falls back
  // to its empty view.
  if (!leg) return null;
  // Roster legs name their airports by IATA code, unlike held flights.
  const dep = airports.find(({ iata }) => iata === leg.dep) ?? null;
  const arr = airports.find(({ iata }) => iata === leg.arr) ?? null;
  // Without an airline the leg is still shown, with its raw flight number, a null payout and no
  // operator. An active leg counts as in flight even though no held flight was passed in.
  return {
    state: leg.status === 'active' ? 'in_flight' : 'ready',
    depIcao: dep?.icao ?? leg.dep,
    arrIcao: arr?.icao ?? leg.arr,
    dep,
    arr,
    flightNo: airline ? toIcaoFlightNumber(leg.fl, airline.iata, airline.icao) : leg.fl,
    aircraftCode: schedule.aircraftCode,
    distanceNm: leg.distanceNm,
    payout: airline && legEarnings(computeCompensation(airline, { level: pilotLevel }), leg.distanceNm),
    blockMinutes: legBlockMinutes(leg.depT, leg.arrT),
    depT: leg.depT,
    arrT: leg.arrT,
    stdAt: null,
    staAt: null,
    legHint: legHint(index, schedule),
    operator: airline?.name ?? null,
  };
}

/**
 * Null when there is neither a held flight nor a schedule, or when the schedule has no leg to fly.
 */
export function chooseNextFlight(inputs: NextFlightInputs): NextFlight | null {
  if (inputs.activeFlight) return fromHeldFlight(inputs.activeFlight, inputs);
  return inputs.schedule && fromRoster(inputs.schedule, inputs);
}

/**
 * The inputs are taken apart and listed one by one, so a caller may pass a fresh object on each
 * render without forcing a new result. The airports array and the other objects must keep their
 * identity for the memo to help.
 */
export function useNextFlight({ activeFlight, schedule, currentAirline, pilotLevel, airports }: NextFlightInputs) {
  return useMemo(
    () => chooseNextFlight({ activeFlight, schedule, currentAirline, pilotLevel, airports }),
    [activeFlight, schedule, currentAirline, pilotLevel, airports],
  );
}
