/*
 * Turns an active flight into the label and value lists of the overview tab: key figures,
 * loadsheet and fuel summary. The functions are pure and take the formatters as an argument, since
 * they are not hooks and cannot fetch them. Weights come from the SimBrief plan, which may be
 * absent, so the reads are optional and the passenger count has a fallback in the briefing.
 */
import { weightFigure } from '#renderer/features/briefing/planFormats.ts';
import type { Formatters } from '#renderer/format/useFormat.ts';
import type { Tone } from '#renderer/ui/tone.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { type BriefedFlight, blockTimeText, cruiseLevelText, takeoffLimitKg } from '../briefedFlight.ts';
import type { FigureRow } from '../FigureCard.tsx';

/**
 * The tab spreads these fields straight into a stat tile, so their names have to match that
 * component's props.
 */
interface KeyFigure {
  label: string;
  value: string;
  sub: string;
  tone?: Tone;
}

/**
 * The order here is the order on screen, filled four to a row. The cost index is compared with
 * null because 0 is a real value and must show as 'CI 0' and not as a dash.
 */
export function keyFigures(flight: BriefedFlight, format: Formatters): KeyFigure[] {
  const { active, aircraft, departure, arrival } = flight;
  const { simbriefWeights: weights, cruiseCostIndex: costIndex } = active;
  const unit = format.weightUnit;
  const greatCircle = wholeNmBetween(departure, arrival);
  return [
    { label: 'Cruise', value: cruiseLevelText(active), sub: `${aircraft.cruiseSpeedKts} kt` },
    { label: 'Block time', value: blockTimeText(flight), sub: 'gate to gate' },
    { label: 'Distance', value: format.distance(active.distanceNm), sub: `great circle ${greatCircle}` },
    { label: 'Cost index', value: costIndex === null ? '-' : `CI ${costIndex}`, sub: 'econ profile' },
    {
      label: 'Block fuel',
      value: weightFigure(active.fuelBlockKg, format),
      sub: `${unit} incl. reserve`,
      tone: 'accent',
    },
    { label: 'Payload', value: weightFigure(weights?.payloadKg, format), sub: `${unit} · ${paxCount(flight)} pax` },
    { label: 'Takeoff wt', value: weightFigure(weights?.estTowKg, format), sub: `${unit}${takeoffVerdict(flight)}` },
    { label: 'Alternate', value: active.alternateIcao ?? '-', sub: 'planned alternate', tone: 'warning' },
  ];
}

export function loadsheetRows(flight: BriefedFlight, format: Formatters): FigureRow[] {
  const weights = flight.active.simbriefWeights;
  return [
    ['Passengers', `${paxCount(flight)} / ${flight.briefing.pax.capacity}`],
    ['Baggage', withUnit(weights?.baggageKg, format)],
    ['Cargo', withUnit(weights?.cargoKg, format)],
    ['Zero fuel wt', withUnit(weights?.estZfwKg, format)],
  ];
}

export function fuelSummaryRows(active: ActiveFlight, format: Formatters): FigureRow[] {
  return [
    ['Trip fuel', withUnit(active.fuelTripKg, format)],
    ['Taxi', withUnit(active.fuelTaxiKg, format)],
    ['Alternate', withUnit(active.fuelAlternateKg, format)],
    ['Block fuel', withUnit(active.fuelBlockKg, format), 'accent'],
  ];
}

/** Airways, procedures and speed or level groups carry a digit; fixes and DCT do not. */
export function isDesignator(token: string): boolean {
  // Both tests must hold: the first rejects tokens with a slash, a dot or lower case, the second
  // asks for at least one digit. 'UN871' passes, 'DCT' fails for want of a digit, and 'EHAM/18R'
  // fails on the slash.
  return /^[A-Z0-9]+$/.test(token) && /\d/.test(token);
}

/**
 * The plan's count wins over the briefing's. The fallback applies to a missing count only, so a
 * planned 0 stays 0.
 */
function paxCount({ active, briefing }: BriefedFlight): number {
  return active.simbriefWeights?.paxCount ?? briefing.pax.total;
}

/**
 * Appended directly to the unit, so the text brings its own separator and is empty when there is
 * no takeoff weight to judge.
 */
function takeoffVerdict(flight: BriefedFlight): string {
  const weight = flight.active.simbriefWeights?.estTowKg ?? null;
  if (weight === null) return '';
  // Only a weight strictly above the limit counts as over: with a limit of 79,000 kg, 79,001 is
  // over and 79,000 is not.
  return weight > takeoffLimitKg(flight) ? ' · OVER MTOW' : ' · below MTOW';
}

function withUnit(kg: number | null | undefined, format: Formatters): string {
  return `${weightFigure(kg, format)} ${format.weightUnit}`;
}
