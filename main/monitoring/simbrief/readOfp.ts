/*
 * Maps the JSON of SimBrief's fetcher onto a SimBriefOfp. The answer is taken apart into named
 * blocks, one mass converter is chosen from the plan's unit, and the helpers below turn a block
 * into a slice of the result. The loose readers give null for what they cannot read, and the
 * fallback beside a call decides whether that becomes 0, an empty text or stays null. Times come
 * out in milliseconds, masses in kilograms and the cruise altitude in hundreds of feet.
 */
import { httpsUrlOrNull } from '#main/platform/http.ts';
import type { SimBriefWeights } from '#shared/flights/flightPlan.ts';
import type { SimBriefOfp } from '#shared/flights/simBrief.ts';
import { type JsonRecord, recordOrEmpty, stringOrNull, textOrNull } from '#shared/looseJson.ts';
import { SECOND_MS } from '#shared/math/durations.ts';
import { LB_TO_KG } from '#shared/math/mass.ts';
import { round } from '#shared/math/rounding.ts';
import { buildRouteWaypoints } from './planRoute.ts';
import { numOrNull, readNumber, trimmedOrNull } from './planValues.ts';

type ToKg = (mass: number) => number;

/** The fetcher's answer in our units. A member that is missing or malformed becomes 0, empty or null. */
export function readOfp(answer: JsonRecord, askedPilotId: string): SimBriefOfp {
  const block = (name: string) => recordOrEmpty(answer[name]);
  const params = block('params');
  const general = block('general');
  const times = block('times');
  const units = stringOrNull(params.units) ?? stringOrNull(block('weights').units) ?? 'kgs';
  // The prefix alone decides, in either case, so "LBS" converts and an unfamiliar unit passes as
  // kilograms. Results are whole: 10000 lb becomes 4536 kg.
  const toKg: ToKg = units.toLowerCase().startsWith('lb') ? (lb) => round(lb * LB_TO_KG) : round;
  // Not read with numOrNull, which would turn a cost index of 0 into null. Text such as "auto"
  // gives null.
  const costIndex = readNumber(general.costindex);
  return {
    pilotId: textOrNull(params.user_id) ?? askedPilotId,
    ofpId: textOrNull(params.request_id) ?? '',
    generatedAt: timeOf(params.time_generated),
    airac: trimmedOrNull(params.airac),
    airline: textOrNull(general.icao_airline) ?? '',
    flightNumber: textOrNull(general.flight_number) ?? '',
    scheduledDepartureAt: timeOf(times.sched_out, times.est_out),
    scheduledArrivalAt: timeOf(times.sched_in, times.est_in),
    cruiseAltitudeFl: round((readNumber(general.initial_altitude) ?? 0) / 100),
    cruiseCostIndex: costIndex === null ? null : round(costIndex),
    routeText: textOrNull(general.route) ?? '',
    routeWaypoints: buildRouteWaypoints(answer),
    sidIdent: trimmedOrNull(general.sid_ident),
    starIdent: trimmedOrNull(general.star_ident),
    weights: parseWeights(block('weights'), toKg),
    pdfUrl: pdfUrlOf(block('files')),
    ...airportsOf(answer),
    ...fuelOf(block('fuel'), toKg),
    ...enRouteOf(general),
  };
}

/**
 * The second value counts when the first is unreadable; a readable 0 in the first still wins. With
 * neither, the time is 0.
 */
function timeOf(epochSeconds: unknown, otherwise?: unknown): number {
  return (readNumber(epochSeconds) ?? readNumber(otherwise) ?? 0) * SECOND_MS;
}

/**
 * Wrapping and flattening lets a lone alternate and a list take the same path; an absent one ends
 * as a null `alternateIcao`.
 */
function airportsOf(answer: JsonRecord) {
  const origin = recordOrEmpty(answer.origin);
  const destination = recordOrEmpty(answer.destination);
  // A plan with several alternates lists them, the preferred one first.
  const alternate = recordOrEmpty([answer.alternate].flat()[0]);
  return {
    origin: textOrNull(origin.icao_code) ?? '',
    destination: textOrNull(destination.icao_code) ?? '',
    alternateIcao: trimmedOrNull(alternate.icao_code),
    departureRwy: trimmedOrNull(origin.plan_rwy),
    arrivalRwy: trimmedOrNull(destination.plan_rwy),
  };
}

function fuelOf(fuel: JsonRecord, toKg: ToKg) {
  const kg = (value: unknown) => toKg(readNumber(value) ?? 0);
  return {
    fuelBlockKg: kg(fuel.plan_ramp),
    fuelAlternateKg: kg(fuel.alternate_burn),
    fuelTaxiKg: kg(fuel.taxi),
    fuelTripKg: kg(fuel.enroute_burn),
  };
}

function enRouteOf(general: JsonRecord) {
  // An absent member gives null, but one that is there and unreadable, such as an empty text,
  // gives 0.
  const figure = (value: unknown) => (value === undefined ? null : (readNumber(value) ?? 0));
  const etops = figure(general.is_etops);
  return {
    avgWindDir: figure(general.avg_wind_dir),
    avgWindSpd: figure(general.avg_wind_spd),
    avgWindComp: figure(general.avg_wind_comp),
    avgTempDev: figure(general.avg_temp_dev),
    avgTropopauseFt: figure(general.avg_tropopause),
    isEtops: etops === null ? null : etops !== 0,
  };
}

function parseWeights(raw: JsonRecord, toKg: ToKg): SimBriefWeights | null {
  // Rounds before converting: 1002.4 lb counts as 1002 and gives 454 kg, where converting first
  // would give 455. A mass of 0 becomes null.
  const kg = (value: unknown) => {
    const mass = numOrNull(value);
    return mass === null ? null : toKg(mass);
  };
  // SimBrief's `cargo` is everything in the hold: the bags and the freight.
  const baggage = (readNumber(raw.cargo) ?? 0) - (readNumber(raw.freight_added) ?? 0);
  // Cargo 5300 with freight 5000 leaves 300 of baggage. Freight above cargo is held at 0, which
  // `kg` turns into null, whereas `cargoKg` keeps a stated 0.
  const weights = {
    oewKg: kg(raw.oew),
    paxCount: numOrNull(raw.pax_count_actual ?? raw.pax_count),
    baggageKg: kg(Math.max(0, baggage)),
    cargoKg: raw.freight_added === undefined ? null : (kg(raw.freight_added) ?? 0),
    payloadKg: kg(raw.payload),
    estZfwKg: kg(raw.est_zfw),
    estTowKg: kg(raw.est_tow),
    estLwKg: kg(raw.est_ldw),
    maxZfwKg: kg(raw.max_zfw),
    maxTowKg: kg(raw.max_tow),
    maxLwKg: kg(raw.max_ldw),
  };
  // A `cargoKg` of 0 counts as a figure here and keeps the object.
  return Object.values(weights).some((value) => value !== null) ? weights : null;
}

function pdfUrlOf(files: JsonRecord): string | null {
  const link = stringOrNull(recordOrEmpty(files.pdf).link)?.trim();
  if (!link) return null;
  // The directory must bring its own closing slash, since the two texts are simply joined.
  const directory = stringOrNull(files.directory)?.trim() ?? '';
  return httpsUrlOrNull(/^https?:\/\//i.test(link) ? link : directory + link);
}
