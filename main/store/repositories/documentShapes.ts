// What a stored document must look like to be handed on: a career may come from anyone. A shape names the members
// that screens and rules take for granted, and lets any other through as it is.

import { z } from 'zod';
import { planDocumentOrNull } from '#shared/flights/planDocument.ts';
import type { TrackTuple } from '#shared/flights/track.ts';

function shape(schema: z.ZodType): (value: unknown) => boolean {
  return (value) => schema.safeParse(value).success;
}

const text = z.string();
const figure = z.number();
/** No one job, flight or letter comes near. Even a logbook of millions of these does not overflow a sum. */
export const LARGEST_SHARE = 1e10;
/** A map that is to show any other place holds up the page. Some simulators count longitudes to 360°. */
const LIMITS = { latitude: 90, longitude: 360 };
const within = (limit: number) => figure.min(-limit).max(limit);
/** The page draws each on the map. The longest of routes have two hundred. */
export const MOST_WAYPOINTS = 1000;

const texts = z.array(text);
const figures = z.record(text, figure.nullable());
const plain = z.union([text, figure, z.boolean()]).nullish();

/** These members, and besides them only such as hold neither a list nor a record. */
const record = (members: z.ZodRawShape) => z.object(members).catchall(plain);

const waypoints = record({ ident: text, lat: within(LIMITS.latitude), lon: within(LIMITS.longitude), type: text });

const crew = z.array(
  record({ name: text, role: text, nationality: text, languages: texts, certifications: texts, avatarSeed: figure }),
);

export const isText = shape(text);
export const isWaypoint = shape(waypoints);
export const isWeights = shape(figures);
export const isFiledPlan = shape(
  record({
    routeWaypoints: z.array(waypoints).max(MOST_WAYPOINTS),
    weights: figures.nullish(),
    pdfUrl: text.nullish(),
  }),
);

export const isScheduleLeg = shape(
  z.object({
    fl: text,
    dep: text,
    arr: text,
    depT: text.nullish(),
    arrT: text.nullish(),
    distanceNm: figure,
    status: z.enum(['pending', 'active', 'completed', 'skipped']),
    flightLogId: figure.optional(),
  }),
);

export const isScoreBreakdown = shape(
  z.object({
    total: figure,
    landing: figure.nullable(),
    ontime: figure.nullish(),
    extras: figures.optional(),
    areas: z
      .array(z.object({ key: text, name: text, reading: text, weight: figure, score: figure, cost: figure }))
      .optional(),
    comments: texts.optional(),
  }),
);

export const isRoster = shape(
  z.object({
    crew: z.object({ flightCrew: crew, cabinCrew: crew }),
    pax: record({
      flags: figures,
      ffStatusBreakdown: figures,
      cabins: z.object({ business: figures, economy: figures }),
      manifest: z.array(record({ name: text, cabin: text, nationality: text })),
    }),
  }),
);

export const isInboxAction = shape(
  z.object({
    id: text,
    label: text,
    kind: text,
    deeplink: z.object({}).optional(),
    url: text.refine(planDocumentOrNull).optional(),
    effects: z.array(z.object({ type: text, amount: within(LARGEST_SHARE).int().optional() })).optional(),
    consequenceText: text.optional(),
  }),
);

/** By hand, since a track has thousands. A reading that was not a number is stored as null. */
export function isTrackSample(value: unknown): value is TrackTuple {
  const isReading = (reading: unknown, index: number) => Number.isFinite(reading) || (index > 2 && reading === null);
  if (!Array.isArray(value) || value.length < 3 || !value.every(isReading)) return false;
  return Math.abs(value[1]) <= LIMITS.latitude && Math.abs(value[2]) <= LIMITS.longitude;
}
