/*
 * Derives the whole console from one input object. The rules raise advisories for the held leg;
 * these become messages with an id, a time and a status, are sorted, and then feed the header and
 * the tiles. Nothing here reads a clock, a store or the simulator, so equal input gives equal
 * output. What has to be remembered between derivations comes in through the statuses or is added
 * afterwards by the caller.
 */
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type {
  OccFlightOverview,
  OccMessage,
  OccSeverity,
  OccSnapshot,
  OccSystem,
  OccSystemTile,
} from '#shared/occ/occSnapshot.ts';
import { snapshotFor } from '#shared/weather/weatherSnapshot.ts';
import { headerState, NORMAL_TILES, withOpenItems } from './consoleStatus.ts';
import type { OccInput } from './occInput.ts';
import { aircraftIdentityMessages, aircraftMessages } from './rules/aircraft.ts';
import { arrivalEstimateMessages } from './rules/arrivalEstimate.ts';
import { checkrideMessages } from './rules/checkride.ts';
import { disciplineMessages } from './rules/discipline.ts';
import { flightPlanMessages } from './rules/flightPlan.ts';
import { fuelMessages } from './rules/fuel.ts';
import { readinessMessages } from './rules/readiness.ts';
import { restrictionMessages } from './rules/restrictions.ts';
import { type Advisory, allOf } from './rules/rule.ts';
import { scheduleMessages } from './rules/schedule.ts';
import { airportMessages, weatherMessages } from './rules/weather.ts';

/** Messages of equal severity and time keep this order. */
const raiseAdvisories = allOf(
  flightPlanMessages,
  fuelMessages,
  weatherMessages,
  airportMessages,
  readinessMessages,
  aircraftMessages,
  scheduleMessages,
  aircraftIdentityMessages,
  arrivalEstimateMessages,
  restrictionMessages,
  checkrideMessages,
  disciplineMessages,
);

/**
 * A higher rank is listed first. The Record type makes the compiler ask for a rank when a severity
 * is added.
 */
const SEVERITY_RANK: Record<OccSeverity, number> = { critical: 3, actionRequired: 2, advisory: 1, information: 0 };

/** The whole console, as a pure function of its input. */
export function deriveOccSnapshot(input: OccInput): OccSnapshot {
  const { flight, now: computedAt } = input;
  // Without a leg no rule runs, and all tiles read unavailable.
  if (!flight) {
    const systems = NORMAL_TILES.map((tile) => unavailable(tile, 'No flight'));
    return { state: 'noFlight', flight: null, messages: [], systems, computedAt };
  }
  // Most severe first, then newest first. The sort is stable, so full ties keep the order of
  // raiseAdvisories, and it works in place on the fresh array made by map.
  const messages = raiseAdvisories(input, flight)
    .map((advisory) => toMessage(advisory, input, flight))
    .sort((a, b) => SEVERITY_RANK[b.severity] - SEVERITY_RANK[a.severity] || b.occurredAt - a.occurredAt);
  // Missing data is tested first and hides the open items on the tile; the messages themselves
  // stay in the list.
  const systems = NORMAL_TILES.map((tile) =>
    isUnavailable(tile.id, input, flight) ? unavailable(tile, 'No data') : withOpenItems(tile, messages),
  );
  return { state: headerState(messages), flight: flightStrip(input, flight), messages, systems, computedAt };
}

/**
 * An advisory with its own occurredAt overrides the default, because it is spread after it. One
 * without gets now, which equals computedAt; LegMemory recognises such messages by that equality
 * and puts in the time they first appeared.
 */
function toMessage({ slug, ...advisory }: Advisory, { statuses, now }: OccInput, flight: ActiveFlight): OccMessage {
  // Must come out the same at every derivation, since acknowledgements, first-seen times and
  // announcements are all keyed by it. The contract id keeps one leg's acknowledgement from
  // covering the next.
  const id = `${advisory.system}.${slug}:${flight.contractId}`;
  // A standing advisory stays unread whatever has been stored for it.
  const status = advisory.standing ? 'unread' : (statuses.get(id) ?? 'unread');
  return { id, occurredAt: now, ...advisory, status };
}

function unavailable(tile: OccSystemTile, detail: string): OccSystemTile {
  return { ...tile, status: 'unavailable', detail };
}

/**
 * Tells whether the data behind a tile is missing, so that it does not read as normal merely
 * because no rule could speak.
 */
function isUnavailable(system: OccSystem, input: OccInput, flight: ActiveFlight): boolean {
  switch (system) {
    case 'weather':
      // True both when there is no snapshot for the arrival airport and when its snapshot has no
      // METAR.
      return !snapshotFor(input.weather, flight.arrivalIcao)?.metar;
    case 'fuel':
      return flight.fuelBlockKg === null;
    case 'flightPlan':
      return flight.simbriefFetchedAt === null;
    case 'crew':
      // The distance to the departure airport matters to this tile during briefing; later a
      // missing one is no reason to blank it.
      return flight.status === 'briefing' && input.distanceToDepartureNm === null;
    default:
      return false;
  }
}

function flightStrip(input: OccInput, flight: ActiveFlight): OccFlightOverview {
  // Flown distance is measured from the departure airport to the aircraft, not along the track, so
  // both distances stay null unless the leg is in flight.
  const inFlight = flight.status === 'in_flight';
  return {
    contractId: flight.contractId,
    callsign: flight.callsign,
    flightNumber: flight.flightNumber,
    airlineName: flight.airlineName,
    departureIcao: flight.departureIcao,
    arrivalIcao: flight.arrivalIcao,
    aircraftCode: flight.aircraftCode,
    registration: flight.registration,
    status: flight.status,
    scheduledDepartureAt: flight.scheduledDepartureAt,
    scheduledArrivalAt: flight.scheduledArrivalAt,
    distanceNm: flight.distanceNm,
    departureCity: input.departure?.city ?? null,
    arrivalCity: input.arrival?.city ?? null,
    aircraftName: input.aircraft?.name ?? null,
    flownNm: inFlight ? input.distanceToDepartureNm : null,
    remainingNm: inFlight ? input.distanceToArrivalNm : null,
  };
}
