/*
 * Gathers what a flight report shows beyond the raw entry: world data looked up by the entry's
 * codes, and figures derived from its track. The block times go in with the track, so the events
 * can run from departure to arrival.
 */
import { useMemo } from 'react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import type { FlightLogEntry } from '#shared/flights/flightLog.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { operationFromContractId } from '#shared/people/roster/flightOperation.ts';
import { deriveEvents, deriveTrackStats } from './trackAnalysis.ts';

export type ReportFacts = ReturnType<typeof useReportFacts>;

/** What the report works out from an entry. Whatever the world data lacks is null. */
export function useReportFacts(flight: FlightLogEntry) {
  const { airportByIcao, aircraftByCode, airlineById } = useWorldData();
  // The track is walked several times here, so the result is kept until the flight object or a
  // lookup table changes identity.
  return useMemo(() => {
    const departure = airportByIcao.get(flight.departureIcao) ?? null;
    const arrival = airportByIcao.get(flight.arrivalIcao) ?? null;
    // The distance is null as soon as either airport is unknown. A null airline can mean that the
    // flight has none or that its id was not found.
    return {
      departure,
      arrival,
      distanceNm: departure && arrival && wholeNmBetween(departure, arrival),
      aircraft: aircraftByCode.get(flight.aircraftCode) ?? null,
      airline: flight.airlineId === null ? null : (airlineById.get(flight.airlineId) ?? null),
      isCheckride: operationFromContractId(flight.contractId ?? '') === 'checkride',
      stats: deriveTrackStats(flight.track),
      events: deriveEvents(flight.track, flight.actualDepartureAt, flight.actualArrivalAt),
    };
  }, [flight, airportByIcao, aircraftByCode, airlineById]);
}
