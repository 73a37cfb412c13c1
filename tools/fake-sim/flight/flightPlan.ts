/** An airport, or any other spot to leave from or land on. */
export interface Place {
  latitude: number;
  longitude: number;
  elevationFt?: number | null;
}

const SMOOTH_TOUCHDOWN_FPM = 150;
const CRASH_FPM = 1500;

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
  /** The sign is ignored. By default a crash is hard and any other landing smooth. */
  touchdownFpm?: number;
  faults?: readonly Fault[];
}

export type CompletePlan = FlightPlan & Required<Omit<FlightPlan, 'divertTo'>>;

export function completePlan(plan: FlightPlan): CompletePlan {
  const usualFpm = plan.faults?.includes('crash') ? CRASH_FPM : SMOOTH_TOUCHDOWN_FPM;
  return {
    ...plan,
    aircraftTitle: plan.aircraftTitle ?? 'Airbus A320',
    aircraftIcao: plan.aircraftIcao ?? 'A320',
    cruiseAltitudeFt: plan.cruiseAltitudeFt ?? 35_000,
    cruiseSpeedKts: plan.cruiseSpeedKts ?? 450,
    fuelBurnKgPerHour: plan.fuelBurnKgPerHour ?? 2400,
    touchdownFpm: -Math.abs(plan.touchdownFpm ?? usualFpm),
    faults: plan.faults ?? [],
  };
}
