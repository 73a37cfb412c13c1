import { execFile } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import type { FlightPlan } from '#tools/fake-sim/flight/flightPlan.ts';

/** One airline pilot at five moments, each a data folder. */
export interface Careers {
  /** 10 flights in the logbook. */
  young: string;
  /** 5,000 flights in the logbook. */
  long: string;
  /** The long career, with the haul accepted and its plan filed. */
  briefed: string;
  /** The same, halfway through the haul. */
  cruising: string;
  /** The young career, halfway through the same haul. */
  youngCruising: string;
  /** A flight of more than 14 hours. */
  haul: FlightPlan;
  /** The clock of all but the cruising careers, whose clock is the real one. */
  haulStartsAt: number;
}

/** One career before the haul, with its plan filed, and halfway through it. */
export interface Moments extends Pick<Careers, 'briefed' | 'cruising' | 'haul' | 'haulStartsAt'> {
  resting: string;
}

export async function prepareCareers(folder: string): Promise<Careers> {
  console.log('Playing the careers…');
  const now = Date.now();
  const [few, { resting, ...many }] = await Promise.all([play(folder, 10, now), play(folder, 5000, now)]);
  return { ...many, long: resting, young: few.resting, youngCruising: few.cruising };
}

/** Playing a career takes over the clock, so it is done in a process of its own. The same time plays the same career. */
async function play(parent: string, flights: number, now: number): Promise<Moments> {
  const folder = join(parent, `${flights}-flights`);
  const worker = join(import.meta.dirname, 'worker.ts');
  await promisify(execFile)(process.execPath, [worker, folder, String(flights), String(now)]);
  return JSON.parse(readFileSync(join(folder, 'moments.json'), 'utf8'));
}
