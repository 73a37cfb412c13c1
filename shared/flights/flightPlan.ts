export interface RouteWaypoint {
  ident: string;
  lat: number;
  lon: number;
  /** Lower-case fix type; "apt" for the two airports. */
  type: string;
  /** The airway flown to the fix; null for a direct leg. */
  airway: string | null;
}

export interface SimBriefWeights {
  oewKg: number | null;
  paxCount: number | null;
  baggageKg: number | null;
  cargoKg: number | null;
  payloadKg: number | null;
  estZfwKg: number | null;
  estTowKg: number | null;
  estLwKg: number | null;
  maxZfwKg: number | null;
  maxTowKg: number | null;
  maxLwKg: number | null;
}

/** The figures of a flight plan that keep their names from SimBrief to the logbook. */
export interface PlanFigures {
  cruiseAltitudeFl: number | null;
  cruiseCostIndex: number | null;
  fuelBlockKg: number | null;
  fuelAlternateKg: number | null;
  fuelTaxiKg: number | null;
  fuelTripKg: number | null;
  alternateIcao: string | null;
  pdfUrl: string | null;
  routeText: string | null;
  sidIdent: string | null;
  starIdent: string | null;
  departureRwy: string | null;
  arrivalRwy: string | null;
  airac: string | null;
  avgWindDir: number | null;
  avgWindSpd: number | null;
  avgWindComp: number | null;
  avgTempDev: number | null;
  avgTropopauseFt: number | null;
  isEtops: boolean | null;
}

/** A plan that states nothing, for a made-up one to fill in. */
export const BLANK_PLAN_FIGURES: PlanFigures = {
  cruiseAltitudeFl: null,
  cruiseCostIndex: null,
  fuelBlockKg: null,
  fuelAlternateKg: null,
  fuelTaxiKg: null,
  fuelTripKg: null,
  alternateIcao: null,
  pdfUrl: null,
  routeText: null,
  sidIdent: null,
  starIdent: null,
  departureRwy: null,
  arrivalRwy: null,
  airac: null,
  avgWindDir: null,
  avgWindSpd: null,
  avgWindComp: null,
  avgTempDev: null,
  avgTropopauseFt: null,
  isEtops: null,
};

/** The fields of a fetched SimBrief plan that are applied to the active flight. */
export interface SimBriefOfpInput extends PlanFigures {
  scheduledDepartureAt: number;
  scheduledArrivalAt: number;
  cruiseAltitudeFl: number;
  fuelBlockKg: number;
  fuelAlternateKg: number;
  fuelTaxiKg: number;
  fuelTripKg: number;
  routeText: string;
  routeWaypoints: RouteWaypoint[];
  weights: SimBriefWeights | null;
}

type OfpSnapshotWaypoint = Omit<RouteWaypoint, 'airway'> & { altFt: number | null };

/** The filed plan, frozen into the logbook at completion. */
export interface OfpSnapshot extends PlanFigures {
  routeWaypoints: OfpSnapshotWaypoint[];
  weights: SimBriefWeights | null;
  fetchedAt: number | null;
}
