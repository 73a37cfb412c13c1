import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import type { CompletePlan, Fault } from './flightPlan.ts';

const TAXI_KTS = 15;
const FAST_TAXI_KTS = 42;
const FLARE_SECONDS = 6;
const IDLE_THRUST = 0.25;

/** The values that change evenly through a stage. */
export interface Motion {
  speedKts: number;
  altitudeFt: number;
  /** Elevation of the ground below. */
  terrainFt: number;
}

/** One step of the script. Whatever it does not name stays as the step before left it. */
export interface Stage {
  seconds: number;
  reach?: Partial<Motion>;
  /** Switches thrown as the stage begins. */
  set?: Partial<SimSnapshot>;
  /** Readings that hold for this stage only. */
  during?: Partial<SimSnapshot>;
  /** Fuel flow as a share of the cruise burn. */
  thrust?: number;
  /** The stage is flown only when the plan asks for this fault. */
  fault?: Fault;
}

/** The figures of one flight that the stages are cut to. */
export interface Profile {
  departureFt: number;
  arrivalFt: number;
  cruiseFt: number;
  cruiseKts: number;
  cruiseSeconds: number;
}

export function flightStages(plan: CompletePlan, profile: Profile): Stage[] {
  return [
    ...departure(plan, profile),
    ...cruise(profile),
    ...arrival(plan, profile),
    ...taxiIn(plan.touchdownFpm),
  ].filter(({ fault }) => !fault || plan.faults.includes(fault));
}

function departure({ faults }: CompletePlan, { departureFt, cruiseFt, cruiseKts }: Profile): Stage[] {
  const rotateKts = Math.min(145, cruiseKts * 0.55);
  const climbFpm = Math.min(2200, 600 + cruiseKts * 3.5);
  const climb = (feet: number) => (feet / climbFpm) * 60;
  const signs = { beaconLight: !faults.includes('no-beacon'), seatbeltSign: !faults.includes('no-seatbelts') };
  return [
    { seconds: 20, thrust: 0 },
    { seconds: 20, set: { apuRunning: true, ...signs } },
    { seconds: 30, set: { enginesRunning: true }, thrust: IDLE_THRUST },
    { seconds: 10, set: { apuRunning: faults.includes('apu-on'), flapsPosition: 1 } },
    { seconds: 10, set: { parkingBrake: false }, reach: { speedKts: TAXI_KTS } },
    { seconds: 60 },
    { seconds: 10, reach: { speedKts: FAST_TAXI_KTS }, fault: 'fast-taxi' },
    { seconds: 40, fault: 'fast-taxi' },
    { seconds: 10, reach: { speedKts: TAXI_KTS }, fault: 'fast-taxi' },
    { seconds: 20 },
    { seconds: 30, reach: { speedKts: rotateKts }, thrust: 2.5 },
    { seconds: climb(400), set: { onGround: false }, reach: { altitudeFt: departureFt + 400 } },
    {
      seconds: climb(2600),
      set: { gearDown: false },
      reach: { altitudeFt: departureFt + 3000, speedKts: Math.min(230, cruiseKts * 0.8) },
    },
    {
      seconds: climb(cruiseFt - departureFt - 3000),
      set: { flapsPosition: 0 },
      reach: { altitudeFt: cruiseFt, speedKts: cruiseKts },
      thrust: 1.7,
    },
  ];
}

function cruise({ arrivalFt, cruiseSeconds }: Profile): Stage[] {
  return [
    { seconds: cruiseSeconds / 2, reach: { terrainFt: arrivalFt }, thrust: 1 },
    { seconds: 120, during: { paused: true }, fault: 'pause' },
    { seconds: 30, during: { overspeedWarning: true }, fault: 'overspeed' },
    { seconds: 15, during: { stallWarning: true }, fault: 'stall' },
    { seconds: cruiseSeconds / 2 },
  ];
}

function arrival({ touchdownFpm }: CompletePlan, { arrivalFt, cruiseFt, cruiseKts }: Profile): Stage[] {
  const descentFpm = Math.min(2000, 600 + cruiseKts * 3);
  const flareFt = (-touchdownFpm / 60) * FLARE_SECONDS;
  return [
    {
      seconds: ((cruiseFt - arrivalFt - 2900) / descentFpm) * 60,
      reach: { altitudeFt: arrivalFt + 2900, speedKts: Math.min(210, cruiseKts * 0.8) },
      thrust: 0.4,
    },
    {
      seconds: 180,
      set: { gearDown: true, flapsPosition: 2 },
      reach: { altitudeFt: arrivalFt + 480, speedKts: Math.min(135, cruiseKts * 0.55) },
      thrust: 0.8,
    },
    { seconds: 40, set: { flapsPosition: 3 }, reach: { altitudeFt: arrivalFt + flareFt } },
    { seconds: FLARE_SECONDS, reach: { altitudeFt: arrivalFt }, thrust: IDLE_THRUST },
  ];
}

function taxiIn(touchdownFpm: number): Stage[] {
  const impact = { gForce: 1 - touchdownFpm / 800 };
  return [
    { seconds: 1, set: { onGround: true, touchdownVerticalSpeedFpm: touchdownFpm }, during: impact },
    { seconds: 3, during: { onGround: false, altitudeAglFt: 3 }, fault: 'bounce' },
    { seconds: 30, reach: { speedKts: TAXI_KTS } },
    { seconds: 90, set: { flapsPosition: 0 } },
    { seconds: 10, reach: { speedKts: 0 } },
    { seconds: 10, set: { parkingBrake: true } },
    { seconds: 10, set: { enginesRunning: false }, thrust: 0 },
    { seconds: 5, set: { beaconLight: false, seatbeltSign: false, apuRunning: false } },
  ];
}
