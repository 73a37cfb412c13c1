/** An airport, or any other spot to leave from or land on. */
export interface Place {
  latitude: number;
  longitude: number;
  elevationFt?: number | null;
}

export const FAULTS = [
  'fast-taxi',
  'bounce',
  'pause',
  'overspeed',
  'stall',
  'no-seatbelts',
  'no-beacon',
  'apu-on',
  'taxi-back',
  'rejected-takeoff',
  'go-around',
  'touch-and-go',
  'replay',
  'crash',
  'reload-in-air',
  'reload-at-gate',
  'wrong-clock',
] as const;

export type Fault = (typeof FAULTS)[number];

/** One flight to script. Without the optional fields it is a clean leg in a narrow-body airliner. */
export interface FlightPlan {
  from: Place;
  to: Place;
  /** Turns away part of the way there and lands here instead. */
  divertTo?: Place;
  aircraftTitle?: string;
  aircraftIcao?: string;
  /** The highest the flight will go; a short leg stays lower. */
  cruiseAltitudeFt?: number;
  cruiseSpeedKts?: number;
  fuelBurnKgPerHour?: number;
  /** The sign is ignored. */
  touchdownFpm?: number;
  faults?: readonly Fault[];
}

export type CompletePlan = FlightPlan & Required<Omit<FlightPlan, 'divertTo'>>;

export function completePlan(plan: FlightPlan): CompletePlan {
  return {
    ...plan,
    aircraftTitle: plan.aircraftTitle ?? 'Airbus A320',
    aircraftIcao: plan.aircraftIcao ?? 'A320',
    cruiseAltitudeFt: plan.cruiseAltitudeFt ?? 35_000,
    cruiseSpeedKts: plan.cruiseSpeedKts ?? 450,
    fuelBurnKgPerHour: plan.fuelBurnKgPerHour ?? 2400,
    touchdownFpm: -Math.abs(plan.touchdownFpm ?? 150),
    faults: plan.faults ?? [],
  };
}
