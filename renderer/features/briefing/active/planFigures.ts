/*
 * Builds the rows for the detailed plan: waypoints, procedures, dispatch data, weights against
 * their limits and the fuel breakdown. Each function is pure and derives its rows afresh from the
 * flight or plan passed in. Missing plan values mostly travel on as null, while a few sums treat a
 * missing part as zero.
 */
import { formatTimeZulu } from '#renderer/format/dates.ts';
import type { Formatters } from '#renderer/format/useFormat.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { RouteWaypoint, SimBriefWeights } from '#shared/flights/flightPlan.ts';
import { greatCircleNm } from '#shared/geo/distance.ts';
import { formatAvgWindOnly, weightFigure } from '../planFormats.ts';
import { type BriefedFlight, cruiseLevelText, takeoffLimitKg } from './briefedFlight.ts';
import type { FigureRow } from './FigureCard.tsx';

const WAYPOINT_KINDS = new Map([
  ['apt', 'Airport'],
  ['wpt', 'Waypoint'],
]);

export interface WeightAgainstLimit {
  label: string;
  value: number | null;
  max: number | null;
  /** The empty aircraft, which has no limit and is drawn for scale only. */
  isReference?: boolean;
}

/** The other kinds are abbreviations: VOR, NDB, SID, STAR. */
function labelType(type: string): string {
  // Kinds outside the map are shown in capitals, so 'vor' becomes 'VOR'.
  return WAYPOINT_KINDS.get(type) ?? type.toUpperCase();
}

/**
 * Each leg is measured from the waypoint before it, so the array must be in flying order. The
 * first waypoint has no predecessor and gets a dash, and a waypoint without an airway counts as
 * direct.
 */
export function waypointRows(waypoints: readonly RouteWaypoint[]) {
  return waypoints.map(({ ident, type, airway, lat, lon }, index) => {
    const previous = waypoints[index - 1];
    return {
      index,
      ident,
      kind: labelType(type),
      airway: airway ?? 'DCT',
      leg: previous ? String(greatCircleNm(previous.lat, previous.lon, lat, lon)) : '-',
      coordinates: `${lat.toFixed(2)}, ${lon.toFixed(2)}`,
    };
  });
}

export function procedureRows(active: ActiveFlight): FigureRow[] {
  return [
    ['Dep rwy', active.departureRwy],
    ['SID', active.sidIdent],
    ['STAR', active.starIdent],
    ['Arr rwy', active.arrivalRwy],
    ['Alternate', active.alternateIcao],
    ['AIRAC', active.airac],
  ];
}

/**
 * An empty flight number falls back to the callsign just as a missing one does. ETOPS has three
 * states: null stays null as unknown, and only a definite false reads 'No'.
 */
export function dispatchRows(active: ActiveFlight): FigureRow[] {
  const { isEtops, simbriefFetchedAt } = active;
  const etops = isEtops ? 'Yes' : 'No';
  return [
    ['Flight no', active.flightNumber || active.callsign],
    ['Cost index', active.cruiseCostIndex?.toString() ?? null],
    ['Cruise', cruiseLevelText(active)],
    ['Avg wind', formatAvgWindOnly(active.avgWindDir, active.avgWindSpd)],
    ['ETOPS', isEtops === null ? null : etops],
    ['Generated', simbriefFetchedAt === null ? null : formatTimeZulu(simbriefFetchedAt)],
  ];
}

export function weightsAgainstLimits(
  weights: SimBriefWeights,
  flight: Pick<BriefedFlight, 'active' | 'aircraft'>,
): WeightAgainstLimit[] {
  const { oewKg, estTowKg, maxZfwKg } = weights;
  // Unknown taxi fuel counts as zero, which makes the ramp row equal to the takeoff row.
  const taxiKg = flight.active.fuelTaxiKg ?? 0;
  const maxTowKg = takeoffLimitKg(flight);
  // Taxi fuel is added to both the ramp weight and its limit, so the margin matches that of
  // takeoff: 70,000 of 79,000 kg with 200 kg of taxi fuel becomes 70,200 of 79,200. The payload
  // limit is what the zero fuel limit leaves above the empty aircraft, so 62,700 less 42,500
  // allows 20,200 kg; it is null if either is unknown.
  return [
    { label: 'Dry Operating (DOW)', value: oewKg, max: null, isReference: true },
    { label: 'Zero Fuel (ZFW)', value: weights.estZfwKg, max: maxZfwKg },
    { label: 'Takeoff (TOW)', value: estTowKg, max: maxTowKg },
    { label: 'Landing (LDW)', value: weights.estLwKg, max: weights.maxLwKg },
    { label: 'Ramp / Taxi', value: estTowKg === null ? null : estTowKg + taxiKg, max: maxTowKg + taxiKg },
    { label: 'Payload', value: weights.payloadKg, max: maxZfwKg === null || oewKg === null ? null : maxZfwKg - oewKg },
  ];
}

export function fuelPlanRows(active: ActiveFlight, format: Formatters): FigureRow[] {
  const { fuelTaxiKg: taxi, fuelTripKg: trip, fuelAlternateKg: alternate, fuelBlockKg: block } = active;
  // The reserve is whatever block fuel the named parts leave over: 8,000 less 200, 5,000 and 1,300
  // is 1,500. A part that is null counts as zero here, so its share ends up in the reserve.
  const allotted = (taxi ?? 0) + (trip ?? 0) + (alternate ?? 0);
  // Clamped so that parts adding up to more than the block give 0 and not a negative reserve.
  // Without a block figure there is nothing to subtract from, and it stays null.
  const reserve = block === null ? null : Math.max(0, Math.round(block - allotted));
  return [
    ['Taxi', weightFigure(taxi, format)],
    ['Trip', weightFigure(trip, format)],
    ['Alternate', weightFigure(alternate, format)],
    ['Reserve + contingency', weightFigure(reserve, format), 'warning'],
    ['Block fuel', weightFigure(block, format), 'accent'],
  ];
}
