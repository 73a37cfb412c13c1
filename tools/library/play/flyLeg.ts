import { requirePilot } from '#main/career/pilot/currentPilot.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import type { Fault, FlightPlan } from '#tools/fake-sim/flight/flightPlan.ts';
import { scriptedFlight } from '#tools/fake-sim/scriptedFlight.ts';
import type { CastMember } from '../cast/castMember.ts';
import { dispatchPlan, SLOT_MS } from './dispatchPlan.ts';
import { airportOf, type Stage, typeOf, wait } from './stage.ts';

const SLIPS = ['fast-taxi', 'no-beacon', 'firm', 'firm', 'late'] as const;
const FRAME_MS = 2000;
const BRIEFING_MS = 40 * MINUTE_MS;

/**
 * Files a plan for the accepted flight and flies it from gate to gate, as well as this pilot does on this day. `choose`
 * picks the frames that the engine gets to see.
 */
export async function flyLeg(
  stage: Stage,
  member: CastMember,
  flight: ActiveFlight,
  choose: (frames: Iterable<SimSnapshot>) => SimSnapshot[] = thinned,
): Promise<void> {
  const { delayMin, windFactor, ...handling } = drawDay(stage, member);
  const type = typeOf(stage, flight.aircraftCode);
  const from = airportOf(stage, flight.departureIcao);
  const to = airportOf(stage, flight.arrivalIcao);
  const script: FlightPlan = {
    from,
    to,
    aircraftIcao: type.code,
    aircraftTitle: type.name,
    cruiseSpeedKts: type.cruiseSpeedKts * windFactor,
    cruiseAltitudeFt: member.aircraft.cruiseFt,
    fuelBurnKgPerHour: member.aircraft.fuelKgPerHour,
    ...handling,
  };
  const offBlocksAt = Math.ceil((Date.now() + BRIEFING_MS) / SLOT_MS) * SLOT_MS;
  const startAt = offBlocksAt + delayMin * MINUTE_MS;
  const frames = choose(scriptedFlight(script, { frameIntervalMs: FRAME_MS, startAt }));

  await stage.request('active-flight:set-simbrief-ofp', dispatchPlan({ from, to, offBlocksAt, frames }, stage.luck));
  stage.simulator.play(frames, wait);
  if (stage.repos.activeFlight.get()) throw new Error(`The flight from ${from.icao} to ${to.icao} did not complete.`);
}

interface Day {
  delayMin: number;
  /** Speed over the ground as a share of the type's cruise speed. */
  windFactor: number;
  touchdownFpm: number;
  faults: Fault[];
}

function drawDay({ luck, repos }: Stage, { handling }: CastMember): Day {
  const flown = repos.flightLog.countForPilot(requirePilot(repos).id);
  const slip = flown % handling.slipEvery === 1 ? luck.pick(SLIPS) : null;
  const usualFpm = Math.round((handling.touchdownFpm * luck.int(45, 165)) / 100);
  return {
    delayMin: slip === 'late' ? luck.int(28, 42) : luck.int(-3, 14),
    windFactor: luck.int(88, 106) / 100,
    touchdownFpm: slip === 'firm' ? luck.int(340, 460) : usualFpm,
    faults: slip === null || slip === 'firm' || slip === 'late' ? [] : [slip],
  };
}

/** Only the frames that tell the engine something: each one costs time now and a point of track in the archive. */
function thinned(frames: Iterable<SimSnapshot>): SimSnapshot[] {
  const kept: SimSnapshot[] = [];
  let keptAt = Number.NEGATIVE_INFINITY;
  for (const frame of frames) {
    if (frame.timestamp - keptAt < spacingMs(frame)) continue;
    kept.push(frame);
    keptAt = frame.timestamp;
  }
  return kept;
}

function spacingMs({ onGround, altitudeAglFt, verticalSpeedFpm }: SimSnapshot): number {
  const heightFt = altitudeAglFt ?? 0;
  if (onGround || heightFt < 100) return 0;
  if (heightFt < 3000) return 15_000;
  return verticalSpeedFpm === 0 ? 2 * MINUTE_MS : 40_000;
}
