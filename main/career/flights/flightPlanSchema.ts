import { z } from 'zod';
import type { SimBriefOfpInput } from '#shared/flights/flightPlan.ts';

const figure = z.number().nullable().default(null);
const text = z.string().nullable().default(null);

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
  scheduledDepartureAt: z.number(),
  scheduledArrivalAt: z.number(),
  cruiseAltitudeFl: z.number(),
  cruiseCostIndex: figure,
  fuelBlockKg: z.number(),
  fuelAlternateKg: z.number(),
  fuelTaxiKg: z.number(),
  fuelTripKg: z.number(),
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
  avgWindDir: figure,
  avgWindSpd: figure,
  avgWindComp: figure,
  avgTempDev: figure,
  avgTropopauseFt: figure,
  isEtops: z.boolean().nullable().default(null),
});
