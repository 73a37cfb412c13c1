/*
 * Checks an incoming flight plan and brings it into one shape. Optional values that are left out
 * become null, while a missing time, fuel figure or route text fails the whole plan.
 */
import { z } from 'zod';
import type { SimBriefOfpInput } from '#shared/flights/flightPlan.ts';
import { round } from '#shared/math/rounding.ts';

/** Within the range of a date, and of a whole number in the store. */
const LARGEST = 1e15;

/**
 * The range is tested before rounding, so 359.6 passes and becomes 360. Infinity fails the range.
 */
const whole = z.number().min(-LARGEST).max(LARGEST).transform(round);
const wholeOrNone = whole.nullable().default(null);
/**
 * Unlike the whole numbers, these keep their fractions and have no range.
 */
const figure = z.number().nullable().default(null);
const text = z.string().nullable().default(null);

/**
 * Only the airway may be missing; one waypoint without coordinates fails the plan.
 */
const waypoint = z.object({ ident: z.string(), lat: z.number(), lon: z.number(), type: z.string(), airway: text });

const weights = z.object({
  oewKg: figure,
  paxCount: figure,
  baggageKg: figure,
  cargoKg: figure,
  payloadKg: figure,
  estZfwKg: figure,
  estTowKg: figure,
  estLwKg: figure,
  maxZfwKg: figure,
  maxTowKg: figure,
  maxLwKg: figure,
});

export const flightPlanSchema: z.ZodType<SimBriefOfpInput> = z.object({
  scheduledDepartureAt: whole,
  scheduledArrivalAt: whole,
  cruiseAltitudeFl: whole,
  cruiseCostIndex: wholeOrNone,
  fuelBlockKg: whole,
  fuelAlternateKg: whole,
  fuelTaxiKg: whole,
  fuelTripKg: whole,
  alternateIcao: text,
  pdfUrl: text,
  routeText: z.string(),
  routeWaypoints: z.array(waypoint).default([]),
  weights: weights.nullable().default(null),
  sidIdent: text,
  starIdent: text,
  departureRwy: text,
  arrivalRwy: text,
  airac: text,
  avgWindDir: wholeOrNone,
  avgWindSpd: wholeOrNone,
  avgWindComp: wholeOrNone,
  avgTempDev: wholeOrNone,
  avgTropopauseFt: wholeOrNone,
  isEtops: z.boolean().nullable().default(null),
});
