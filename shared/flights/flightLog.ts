import type { Roster } from '#shared/people/roster.ts';
import type { OfpSnapshot } from './flightPlan.ts';
import type { ScoreArea } from './scoring/score.ts';
import type { TrackPoint } from './track.ts';

/** One logbook row as the list shows it. */
export interface FlightLogSummary {
  id: number;
  contractId: string | null;
  airlineId: number | null;
  departureIcao: string;
  /** The planned arrival, also after a diversion. */
  arrivalIcao: string;
  alternateIcao: string | null;
  divertedToIcao: string | null;
  aircraftCode: string;
  registration: string | null;
  callsign: string | null;
  scheduledDepartureAt: number | null;
  scheduledArrivalAt: number | null;
  actualDepartureAt: number;
  actualArrivalAt: number;
  blockMinutes: number;
  scoreTotal: number;
  landingRateFpm: number | null;
  landingGForce: number | null;
  payout: number;
  fuelBurnedKg: number | null;
  pilotLevelAtCompletion: number;
  hasTrack: boolean;
  hasSimBrief: boolean;
  notes: string | null;
  createdAt: number;
}

/** The marks of a flight as they are kept in the logbook. */
export interface ScoreBreakdown {
  total: number;
  landing: number;
  /** Null without a filed schedule. */
  ontime: number | null;
  route: null;
  /** Whole seconds per warning or discipline finding; absent when there were none. */
  extras?: Record<string, number>;
  areas: Omit<ScoreArea, 'detail'>[];
  comments: string[];
}

/** One logbook flight in full. */
export interface FlightLogEntry extends FlightLogSummary {
  scoreBreakdown: ScoreBreakdown | null;
  simbrief: OfpSnapshot | null;
  track: TrackPoint[];
  roster: Roster | null;
}

type RequiredOnInsert =
  | 'departureIcao'
  | 'arrivalIcao'
  | 'aircraftCode'
  | 'actualDepartureAt'
  | 'actualArrivalAt'
  | 'blockMinutes'
  | 'scoreTotal'
  | 'payout'
  | 'pilotLevelAtCompletion';

export type FlightLogInsert = { pilotId: number } & Pick<FlightLogEntry, RequiredOnInsert> &
  Partial<Omit<FlightLogEntry, RequiredOnInsert | 'id' | 'hasTrack' | 'hasSimBrief' | 'createdAt'>>;

export type LogbookExportFormat = 'csv' | 'json';
