import { execFile } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import type { FlightPlan } from '#tools/fake-sim/flight/flightPlan.ts';

/** One airline pilot at four moments, each a data folder. */
export interface Careers {
  /** 10 flights in the logbook. */
  young: string;
  /** 5,000 flights in the logbook. */
  long: string;
  /** The long career, with the haul accepted and its plan filed. */
  briefed: string;
  /** The same, halfway through the haul. */
  cruising: string;
  /** A flight of more than 14 hours. */
  haul: FlightPlan;
  /** The clock of all but the cruising career, whose clock is the real one. */
  haulStartsAt: number;
}

/** Playing a career takes over the clock, so it is done in a process of its own. */
export async function prepareCareers(folder: string): Promise<Careers> {
  console.log('Playing the careers…');
  await promisify(execFile)(process.execPath, [join(import.meta.dirname, 'worker.ts'), folder]);
  return JSON.parse(readFileSync(join(folder, 'careers.json'), 'utf8'));
}
