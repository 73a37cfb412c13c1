/*
 * Works a completed plan out into segments, each with the aircraft's progress at its start and end
 * and the readings that hold in between. The stages are run twice: once without a cruise, to learn
 * how far the others fly, and once with the cruise that fills the rest of the route. Progress at a
 * moment within a segment is then interpolated from its two ends.
 */
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import type { CompletePlan } from './flightPlan.ts';
import { lengthenTo, planRoute, type Route, routeLengthNm } from './route.ts';
import { flightStages, type Motion, type Profile } from './stages.ts';

const SECONDS_PER_HOUR = 3600;
/**
 * Height above the higher airport. It must exceed 3000 ft, where the last climb stage begins, and
 * 2900 ft, where the descent ends, or those stages would get a negative duration.
 */
const LEAST_CRUISE_HEIGHT_FT = 4000;
const LEAST_CRUISE_NM = 4;
/** Leaves about a third of a short leg for the cruise. */
const CRUISE_FT_PER_NM = 130;

interface Progress extends Motion {
  /**
   * Distance and fuel are running totals since the departure stand, not amounts for one stage.
   */
  flownNm: number;
  burnedKg: number;
}

/** A stage with everything worked out. */
export interface Segment {
  seconds: number;
  leastSeconds: number;
  start: Progress;
  end: Progress;
  readings: Partial<SimSnapshot>;
  unseen: boolean;
}

export interface Timeline {
  route: Route;
  segments: Segment[];
  tripFuelKg: number;
}

/** Fits the script to the route: the cruise takes up whatever distance the other stages leave. */
export function buildTimeline(plan: CompletePlan): Timeline {
  const direct = planRoute(plan);
  const profile = profileWithoutCruise(plan, direct);
  const otherStagesNm = runStages(plan, profile).total.flownNm;
  // The added miles keep the cruise time below from coming out negative, even on a circuit whose
  // direct length is zero.
  const route = lengthenTo(direct, otherStagesNm + LEAST_CRUISE_NM);
  // With 200 nm of route, 110 nm of it flown by other stages, and 450 kts, the cruise lasts 90 /
  // 450 × 3600 = 720 seconds.
  const cruiseSeconds = ((routeLengthNm(route) - otherStagesNm) / profile.cruiseKts) * SECONDS_PER_HOUR;
  const { segments, total } = runStages(plan, { ...profile, cruiseSeconds });
  return { route, segments, tripFuelKg: total.burnedKg };
}

/** Where the aircraft is a fraction of the way through a segment. */
export function progressAt({ start, end }: Segment, fraction: number): Progress {
  // This form gives exactly the start at 0 and exactly the end at 1, with no rounding left over.
  const between = (key: keyof Progress) => start[key] * (1 - fraction) + end[key] * fraction;
  const speedKts = between('speedKts');
  const meanKts = (start.speedKts + end.speedKts) / 2;
  // Speed changes evenly, so distance does not. Going from 0 to 30 kts, halfway through the time
  // the speed is 15 and the share 0.5 × 15 / 2 / 15 = 0.25. A segment that stands still would
  // divide by zero, so its share is 0.
  const distanceShare = meanKts === 0 ? 0 : (fraction * (start.speedKts + speedKts)) / 2 / meanKts;
  return {
    speedKts,
    altitudeFt: between('altitudeFt'),
    terrainFt: between('terrainFt'),
    burnedKg: between('burnedKg'),
    flownNm: start.flownNm + (end.flownNm - start.flownNm) * distanceShare,
  };
}

function profileWithoutCruise(plan: CompletePlan, route: Route): Profile {
  const departureFt = route.start.elevationFt ?? 0;
  const arrivalFt = route.end.elevationFt ?? 0;
  const wantedFt = Math.min(plan.cruiseAltitudeFt, routeLengthNm(route) * CRUISE_FT_PER_NM);
  const leastFt = Math.max(departureFt, arrivalFt) + LEAST_CRUISE_HEIGHT_FT;
  // Rounds up to whole thousands: 200 nm allows 26,000 ft, while a circuit at sea level gets the
  // least height, 4000 ft.
  const cruiseFt = Math.ceil(Math.max(wantedFt, leastFt) / 1000) * 1000;
  // Dense air slows a jet that is held low.
  const cruiseKts = Math.min(plan.cruiseSpeedKts, 230 + cruiseFt * 0.008);
  return { departureFt, arrivalFt, cruiseFt, cruiseKts, cruiseSeconds: 0 };
}

function runStages(plan: CompletePlan, profile: Profile): { segments: Segment[]; total: Progress } {
  const { departureFt } = profile;
  let start: Progress = { speedKts: 0, altitudeFt: departureFt, terrainFt: departureFt, flownNm: 0, burnedKg: 0 };
  let switches: Partial<SimSnapshot> = {};
  let thrust = 0;
  const segments: Segment[] = [];
  for (const stage of flightStages(plan, profile)) {
    // Switches and thrust carry over to later stages; `during` is merged into this segment's
    // readings only.
    switches = { ...switches, ...stage.set };
    thrust = stage.thrust ?? thrust;
    // A paused stage takes time but covers no distance and burns no fuel.
    const hours = stage.during?.paused ? 0 : stage.seconds / SECONDS_PER_HOUR;
    // A fresh copy, because the totals are added to it in place and `start` is also the end of the
    // previous segment.
    const end = { ...start, ...stage.reach };
    end.flownNm += ((start.speedKts + end.speedKts) / 2) * hours;
    end.burnedKg += plan.fuelBurnKgPerHour * thrust * hours;
    const readings = { ...switches, ...stage.during };
    const { seconds, leastSeconds = 0, unseen = false } = stage;
    segments.push({ seconds, leastSeconds, start, end, readings, unseen });
    start = end;
  }
  return { segments, total: start };
}
