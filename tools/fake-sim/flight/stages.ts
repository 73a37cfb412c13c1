import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import type { CompletePlan, Fault } from './flightPlan.ts';

const TAXI_KTS = 15;
const FAST_TAXI_KTS = 42;
const FLARE_SECONDS = 6;
const IDLE_THRUST = 0.25;
const EARLIER_TOUCHDOWN_FPM = -90;
const TOUCH_AND_GO_FPM = -420;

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
  /** What it takes however fast the script runs, where the application goes by how long a thing lasts. */
  leastSeconds?: number;
  reach?: Partial<Motion>;
  /** Switches thrown as the stage begins. */
  set?: Partial<SimSnapshot>;
  /** Readings that hold for this stage only. */
  during?: Partial<SimSnapshot>;
  /** Fuel flow as a share of the cruise burn. */
  thrust?: number;
  /** Its time passes without a frame. */
  unseen?: boolean;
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

const PARKING: Stage[] = [
  { seconds: 10, reach: { speedKts: 0 } },
  { seconds: 10, set: { parkingBrake: true } },
  { seconds: 10, set: { enginesRunning: false }, thrust: 0 },
  { seconds: 5, set: { beaconLight: false, seatbeltSign: false, apuRunning: false } },
];

/** A simulator that has loaded a flight knows of no touchdown. */
const RELOADED: Stage = { seconds: 10, set: { touchdownVerticalSpeedFpm: 0 } };
/** While the scenery loads, the aircraft may hang above its stand for a moment. */
const RELOADED_ON_STAND: Stage[] = [
  { ...RELOADED, seconds: 1, during: { onGround: false, altitudeAglFt: 2 } },
  RELOADED,
];

export function flightStages(plan: CompletePlan, profile: Profile): Stage[] {
  return [...taxiOut(plan), ...afterTaxiOut(plan, profile)].filter(
    ({ fault }) => !fault || plan.faults.includes(fault),
  );
}

function afterTaxiOut(plan: CompletePlan, profile: Profile): Stage[] {
  if (plan.faults.includes('taxi-back')) return PARKING;
  const enRoute = [...departure(profile), ...cruise(profile), descent(profile)];
  const final = approach(plan, profile);
  if (plan.faults.includes('crash')) return [...enRoute, ...final, ...crash(plan.touchdownFpm)];
  const arrival = [...final, ...taxiIn(plan.touchdownFpm), ...PARKING];
  if (!plan.faults.includes('reload-at-gate')) return [...enRoute, ...arrival];
  return [...enRoute, ...arrival.map((stage) => ({ ...stage, unseen: true })), ...RELOADED_ON_STAND];
}

function taxiOut({ faults }: CompletePlan): Stage[] {
  const signs = { beaconLight: !faults.includes('no-beacon'), seatbeltSign: !faults.includes('no-seatbelts') };
  return [
    { seconds: 20, thrust: 0 },
    { seconds: 1, set: { touchdownVerticalSpeedFpm: EARLIER_TOUCHDOWN_FPM }, fault: 'reload-in-air' },
    { seconds: 20, set: { apuRunning: true, ...signs } },
    { seconds: 30, set: { enginesRunning: true }, thrust: IDLE_THRUST },
    { seconds: 10, set: { apuRunning: faults.includes('apu-on'), flapsPosition: 1 } },
    { seconds: 10, set: { parkingBrake: false }, reach: { speedKts: TAXI_KTS } },
    { seconds: 60 },
    { seconds: 10, reach: { speedKts: FAST_TAXI_KTS }, fault: 'fast-taxi' },
    { seconds: 40, leastSeconds: 40, fault: 'fast-taxi' },
    { seconds: 10, reach: { speedKts: TAXI_KTS }, fault: 'fast-taxi' },
    { seconds: 20 },
  ];
}

function departure({ departureFt, cruiseFt, cruiseKts }: Profile): Stage[] {
  const rotateKts = Math.min(145, cruiseKts * 0.55);
  const climbFpm = Math.min(2200, 600 + cruiseKts * 3.5);
  const climb = (feet: number) => (feet / climbFpm) * 60;
  return [
    { seconds: 20, reach: { speedKts: rotateKts * 0.9 }, fault: 'rejected-takeoff' },
    { seconds: 20, reach: { speedKts: TAXI_KTS }, fault: 'rejected-takeoff' },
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
    { seconds: 30, leastSeconds: 30, during: { overspeedWarning: true }, fault: 'overspeed' },
    { seconds: 15, leastSeconds: 15, during: { stallWarning: true }, fault: 'stall' },
    { seconds: 60, unseen: true, fault: 'reload-in-air' },
    { ...RELOADED, fault: 'reload-in-air' },
    { seconds: cruiseSeconds / 2 },
  ];
}

function descent({ arrivalFt, cruiseFt, cruiseKts }: Profile): Stage {
  const descentFpm = Math.min(2000, 600 + cruiseKts * 3);
  return {
    seconds: ((cruiseFt - arrivalFt - 2900) / descentFpm) * 60,
    reach: { altitudeFt: arrivalFt + 2900, speedKts: Math.min(210, cruiseKts * 0.8) },
    thrust: 0.4,
  };
}

function approach({ touchdownFpm }: CompletePlan, { arrivalFt, cruiseKts }: Profile): Stage[] {
  const finalFt = arrivalFt + 480;
  const flare = (fpm: number): Stage[] => [
    { seconds: 40, set: { flapsPosition: 3 }, reach: { altitudeFt: arrivalFt - (fpm / 60) * FLARE_SECONDS } },
    { seconds: FLARE_SECONDS, reach: { altitudeFt: arrivalFt }, thrust: IDLE_THRUST },
  ];
  // Any shorter, and the next landing would pass for the end of a bounce.
  const circuit: Stage[] = [
    { seconds: 60, leastSeconds: 10, set: { onGround: false }, reach: { altitudeFt: arrivalFt + 1200 }, thrust: 2.5 },
    { seconds: 120, leastSeconds: 10, reach: { altitudeFt: finalFt }, thrust: 0.8 },
  ];
  return [
    {
      seconds: 180,
      set: { gearDown: true, flapsPosition: 2 },
      reach: { altitudeFt: finalFt, speedKts: Math.min(135, cruiseKts * 0.55) },
      thrust: 0.8,
    },
    ...onlyWith('go-around', circuit),
    ...onlyWith('touch-and-go', [...flare(TOUCH_AND_GO_FPM), contact(TOUCH_AND_GO_FPM), { seconds: 8 }, ...circuit]),
    ...flare(touchdownFpm),
  ];
}

function contact(fpm: number): Stage {
  return { seconds: 1, set: { onGround: true, touchdownVerticalSpeedFpm: fpm }, during: { gForce: 1 - fpm / 800 } };
}

/** The aircraft stops where it hits. */
function crash(fpm: number): Stage[] {
  const impact = contact(fpm);
  const wrecked = { groundSpeedKts: 0, indicatedAirspeedKts: 0, enginesRunning: false };
  return [{ ...impact, set: { ...impact.set, ...wrecked }, reach: { speedKts: 0 }, thrust: 0 }, { seconds: 10 }];
}

function taxiIn(touchdownFpm: number): Stage[] {
  const replaying = { paused: true, groundSpeedKts: 130 };
  return [
    contact(touchdownFpm),
    { seconds: 3, during: { onGround: false, altitudeAglFt: 3 }, fault: 'bounce' },
    { seconds: 30, reach: { speedKts: TAXI_KTS } },
    { seconds: 20, during: { ...replaying, onGround: false, altitudeAglFt: 50 }, fault: 'replay' },
    { seconds: 10, during: replaying, fault: 'replay' },
    { seconds: 90, set: { flapsPosition: 0, seatbeltSign: false } },
  ];
}

function onlyWith(fault: Fault, stages: Stage[]): Stage[] {
  return stages.map((stage) => ({ ...stage, fault }));
}
