import { useMemo } from 'react';
import { useSchedule } from '#renderer/data/pilot/useSchedule.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import type { ScheduleLegOverride } from '#renderer/features/briefing/flightBriefing.ts';
import { type PlannedTrip, planTrip } from '#renderer/features/travel/planTrip.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { ScheduleLeg } from '#shared/airlines/airlineSchedule.ts';
import { airlineOwesRating, nearestCourseLock } from '#shared/airlines/fleetRatings.ts';
import { legPositioningIsCovered, skipBudget } from '#shared/airlines/skipRules.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import { legToContract, nextFlyableLegIndex } from '#shared/flights/rosterBlock.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

/** A leg with what the screens show of it. */
export interface RosterLeg {
  index: number;
  leg: ScheduleLeg;
  contract: FlightContract;
  departure: Airport | null;
  arrival: Airport | null;
  override: ScheduleLegOverride;
}

export interface Positioning extends PlannedTrip {
  /** The airline pays the trip. */
  covered: boolean;
}

export type Roster = ReturnType<typeof useRoster>;

/** The pilot's block, resolved against the world data. */
export function useRoster(pilot: Pilot, airline: Airline) {
  const { data: block, isLoading, error, refetch } = useSchedule();
  const { airports, airportByIcao, airportByIata, aircraftByCode } = useWorldData();
  const aircraft = (block && aircraftByCode.get(block.aircraftCode)) ?? null;
  const { payLevel, currentLocationIcao } = pilot;

  /** A leg whose airports or aircraft are unknown is left out. */
  const legs = useMemo((): RosterLeg[] => {
    if (!block || !aircraft) return [];
    return block.legs.flatMap((leg, index) => {
      const contract = legToContract({
        schedule: block,
        leg,
        legIndex: index,
        airline,
        aircraft,
        pilotLevel: payLevel,
        airportByIata,
      });
      if (!contract) return [];
      const departure = airportByIcao.get(contract.departureIcao) ?? null;
      const arrival = airportByIcao.get(contract.arrivalIcao) ?? null;
      const override = { depT: leg.depT, arrT: leg.arrT, registration: block.registration };
      return { index, leg, contract, departure, arrival, override };
    });
  }, [block, airline, aircraft, payLevel, airportByIata, airportByIcao]);

  const legAt = (index: number | null) => legs.find((each) => each.index === index) ?? null;
  const flyableIndex = block ? nextFlyableLegIndex(block) : -1;
  const flyable = legAt(flyableIndex);

  /** Only the flyable leg can be taken, so no other needs its trip planned. */
  const positioning = useMemo((): Positioning | null => {
    if (!block || !flyable) return null;
    const trip = planTrip(currentLocationIcao, flyable.contract.departureIcao, airports, airportByIcao);
    return trip && { ...trip, covered: legPositioningIsCovered(block, flyable.index) };
  }, [block, flyable, currentLocationIcao, airports, airportByIcao]);

  const fleetCodes = airline.fleet.map(({ aircraftCode }) => aircraftCode);
  const awaitingRating = airlineOwesRating(pilot, fleetCodes, aircraftByCode);
  return {
    block,
    isLoading,
    loadError: error,
    refetch,
    airline,
    aircraft,
    legs,
    legAt,
    flyable,
    positioning,
    /** The leg that the page turns to by itself: the flyable one, else the last. */
    currentIndex: flyableIndex >= 0 ? flyableIndex : (block?.legs.length ?? 0) - 1,
    budget: block && skipBudget(block),
    awaitingRating,
    courseLock: awaitingRating ? nearestCourseLock(pilot, fleetCodes, aircraftByCode) : null,
  };
}
