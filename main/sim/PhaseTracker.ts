import type { FlightPhase } from '#shared/sim/flightPhase.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

const TAXI_GS_KTS = 5;
const TAKEOFF_GS_KTS = 50;
const LANDING_ALT_FT = 500;
const INITIAL_CLIMB_ALT_FT = 1500;
const APPROACH_ALT_FT = 3000;
const STRONG_VS_FPM = 500;
const LEVEL_OFF_VS_FPM = 100;
// A go-around becomes a climb only well above the approach height, so the phase cannot flicker around it.
const CLIMB_FROM_APPROACH_ALT_FT = APPROACH_ALT_FT + 1000;
const CLIMB_FROM_LANDING_ALT_FT = APPROACH_ALT_FT + 500;

/** Follows the phase from frame to frame, so that it holds through what a single frame would misread. */
export class PhaseTracker {
  #previous: FlightPhase | null = null;
  /** From the first landing on, the ground is never a departure: lifting off again may be only a bounce or a replay. */
  #hasLanded = false;

  update(frame: SimSnapshot): FlightPhase {
    this.#previous = this.#next(frame);
    this.#hasLanded ||= this.#previous === 'taxi-in';
    return this.#previous;
  }

  reset(hasLanded = false): void {
    this.#previous = null;
    this.#hasLanded = hasLanded;
  }

  #next(frame: SimSnapshot): FlightPhase {
    const [previous, hasLanded] = [this.#previous, this.#hasLanded];
    if (frame.onGround && hasLanded && previous !== 'shutdown') return groundPhase('taxi-in', frame);
    if (previous === null) return derivePhaseFromSnapshot(frame);
    return frame.onGround ? groundPhase(previous, frame) : airbornePhase(previous, frame);
  }
}

/** The best guess from one frame alone, when there is no phase to go on from. */
function derivePhaseFromSnapshot(frame: SimSnapshot): FlightPhase {
  if (frame.onGround) return departurePhase(frame);
  const height = phaseHeightFt(frame);
  const fpm = frame.verticalSpeedFpm;
  if (height < LANDING_ALT_FT) return fpm < -LEVEL_OFF_VS_FPM ? 'landing' : 'takeoff';
  if (height < INITIAL_CLIMB_ALT_FT && fpm > LEVEL_OFF_VS_FPM) return 'takeoff';
  if (fpm > STRONG_VS_FPM) return 'climb';
  if (fpm < -STRONG_VS_FPM) return descendingPhase(height);
  return height < APPROACH_ALT_FT && fpm < -LEVEL_OFF_VS_FPM ? 'approach' : 'cruise';
}

function groundPhase(previous: FlightPhase, frame: SimSnapshot): FlightPhase {
  if (previous === 'preflight' || previous === 'taxi' || previous === 'takeoff') return departurePhase(frame);
  if (previous === 'shutdown') return 'shutdown';
  return !frame.enginesRunning && frame.parkingBrake ? 'shutdown' : 'taxi-in';
}

function airbornePhase(previous: FlightPhase, frame: SimSnapshot): FlightPhase {
  const height = phaseHeightFt(frame);
  const fpm = frame.verticalSpeedFpm;
  const climbing = fpm > STRONG_VS_FPM;
  switch (previous) {
    case 'preflight':
    case 'taxi':
    case 'taxi-in':
    case 'shutdown':
      return 'takeoff';
    case 'takeoff':
      return height > INITIAL_CLIMB_ALT_FT ? 'climb' : 'takeoff';
    case 'climb':
      if (fpm < -STRONG_VS_FPM) return descendingPhase(height);
      return Math.abs(fpm) < LEVEL_OFF_VS_FPM ? 'cruise' : 'climb';
    case 'cruise':
      if (fpm < -STRONG_VS_FPM) return descendingPhase(height);
      return climbing ? 'climb' : 'cruise';
    case 'descent':
      if (height < APPROACH_ALT_FT) return 'approach';
      return climbing ? 'climb' : 'descent';
    case 'approach':
      if (climbing && height > CLIMB_FROM_APPROACH_ALT_FT) return 'climb';
      return height < LANDING_ALT_FT && fpm < -LEVEL_OFF_VS_FPM ? 'landing' : 'approach';
    case 'landing':
      return climbing && height > CLIMB_FROM_LANDING_ALT_FT ? 'climb' : 'landing';
  }
}

function departurePhase(frame: SimSnapshot): FlightPhase {
  if (frame.parkingBrake || frame.groundSpeedKts < TAXI_GS_KTS) return 'preflight';
  return frame.groundSpeedKts >= TAKEOFF_GS_KTS ? 'takeoff' : 'taxi';
}

function descendingPhase(heightFt: number): FlightPhase {
  return heightFt < APPROACH_ALT_FT ? 'approach' : 'descent';
}

function phaseHeightFt(frame: SimSnapshot): number {
  return frame.altitudeAglFt ?? frame.altitudeFt;
}
