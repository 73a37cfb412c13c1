import type { AirportType } from '#shared/geo/airport.ts';
import type { WeightUnit } from '#shared/math/mass.ts';
import type { StaffRegion } from '#shared/people/staffRegion.ts';

export interface AirlineRef {
  id: number;
  name: string;
  icao: string;
  country: string;
  /** The airline's first hub. */
  baseIcao: string | null;
  baseCity: string | null;
}

interface RatingChoice {
  groupKey: string;
  label: string;
  /** Names of the group's types that the employer flies. */
  fleetTypes: string[];
}

export interface NewsPlace {
  name: string;
  city: string;
  country: string;
}

/** Everything a template may know: the career at one moment, and the meta that its sender hands in. */
export interface TemplateContext<Meta = object> {
  pilotId: number;
  pilotName: string;
  level: number;
  reputation: number;
  money: number;
  currentAirlineId: number | null;
  currentAirlineName: string | null;
  currentAirlineIcao: string | null;
  /** Of the employer, else of the home base. */
  region: StaffRegion;
  homeBaseIcao: string | null;
  homeBaseCity: string | null;
  homeBaseName: string | null;
  homeBaseType: AirportType | null;
  currentLocationIcao: string | null;
  /** The type of the current roster block. */
  fleetAircraftCode: string | null;
  /** Empty unless the employer owes the pilot a type rating. */
  airlineRatingChoices: RatingChoice[];
  now: number;
  /** Another airline that would take the pilot, drawn afresh for each context. */
  recruitingAirline: AirlineRef | null;
  employerInTrouble: AirlineRef | null;
  /** Every airline but the employer, shuffled. */
  newsCarriers: string[];
  /** Shuffled. */
  newsHubs: NewsPlace[];
  /** The latest distinct arrival airports, newest first. Their `country` is a code. */
  recentAirports: NewsPlace[];
  flightCount: number;
  weightUnit: WeightUnit;
  /** Any key may be missing: the meta can be a sample, or have waited in the queue since an older version. */
  followUpMeta: Partial<Meta>;
}
