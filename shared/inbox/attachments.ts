import type { FlightOffer } from '#shared/flights/flightOffer.ts';

// The records in a mail's meta that the reading pane draws under the letter.

/** `details` of a flight briefing. */
export interface BriefingDetails {
  callsign: string;
  aircraftCode: string;
  aircraftName: string;
  registration: string;
  /** The airline's name, or "Charter". */
  operator: string;
  depIcao: string;
  arrIcao: string;
  depCity: string | null;
  arrCity: string | null;
  distanceNm: number;
  /** "07:05Z". */
  depTimeZ: string | null;
  arrTimeZ: string | null;
  /** "2h 05m". */
  blockTime: string | null;
}

/** One entry in the `crew` of a flight briefing. */
export interface ManifestCrewEntry {
  name: string;
  role: string;
  portrait: string;
  nationality: string;
  age: number;
  yearsOfService: number;
  totalHoursH: number | null;
  legsTogether: number;
}

/** `ofp` of a dispatch mail: the plan as it was first filed. */
export interface FiledPlan {
  depIcao: string;
  arrIcao: string;
  depCity: string | null;
  arrCity: string | null;
  alternateIcao: string | null;
  callsign: string;
  aircraftCode: string;
  cruiseFl: number | null;
  costIndex: number | null;
  fuelBlockKg: number | null;
  fuelTripKg: number | null;
  fuelTaxiKg: number | null;
  fuelAlternateKg: number | null;
  paxCount: number | null;
  payloadKg: number | null;
  zfwKg: number | null;
  towKg: number | null;
  landingKg: number | null;
  maxZfwKg: number | null;
  maxTowKg: number | null;
  sidIdent: string | null;
  starIdent: string | null;
  depRwy: string | null;
  arrRwy: string | null;
  airac: string | null;
  /** Negative is a headwind. */
  windComponentKt: number | null;
  routeText: string | null;
  pdfUrl: string | null;
}

/** One entry in the `legs` of a schedule mail. */
export interface ScheduleMailLeg {
  fl: string;
  /** Departure and arrival, as IATA codes. */
  dep: string;
  arr: string;
  depCity: string | null;
  arrCity: string | null;
  depT: string | null;
  distanceNm: number;
}

/** `display` of a job offer: the names behind the codes of its `offer`. */
export interface OfferDisplay {
  depCity: string | null;
  depName: string;
  depCountry: string;
  arrCity: string | null;
  arrName: string;
  arrCountry: string;
  aircraftName: string;
  specialTitle: string;
  specialClient: string;
  specialBody: string;
}

export interface GeneratedOffer {
  offer: FlightOffer;
  display: OfferDisplay;
}
