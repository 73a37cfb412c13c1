import { vi } from 'vitest';
import type { TestApp } from '#main/host/testing/testApp.ts';
import type { FlightCompletionResult } from '#shared/flights/flightEndings.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import type { FlightPlan } from '#tools/fake-sim/flight/flightPlan.ts';
import { type Pacing, scriptedFlight } from '#tools/fake-sim/scriptedFlight.ts';

export interface LegScript extends Omit<FlightPlan, 'from' | 'to' | 'divertTo'>, Pacing {
  /** An ICAO code. */
  divertTo?: string;
}

/** Flies the accepted flight from gate to gate with no hand on the controls, and answers its debrief. */
export async function flyHeldLeg(app: TestApp, script: LegScript = {}): Promise<FlightCompletionResult> {
  const completedBefore = app.shell.pushed('flight-completed').length;
  await playFrames(app, framesOfHeldLeg(app, script));
  const result = app.shell.pushed('flight-completed')[completedBefore]?.[0];
  if (!result) throw new Error('The flight did not complete.');
  return result;
}

/** The fake simulator's frames for the accepted flight, in the aircraft that it was filed on. */
export function framesOfHeldLeg(app: TestApp, { divertTo, ...script }: LegScript = {}): SimSnapshot[] {
  const flight = app.repos.activeFlight.get();
  if (!flight) throw new Error('No flight has been accepted.');
  const aircraft = app.repos.aircraft.findByCode(flight.aircraftCode);
  const plan: FlightPlan = {
    from: airportOf(app, flight.departureIcao),
    to: airportOf(app, flight.arrivalIcao),
    divertTo: divertTo === undefined ? undefined : airportOf(app, divertTo),
    aircraftIcao: flight.aircraftCode,
    aircraftTitle: aircraft?.name,
    cruiseAltitudeFt: aircraft?.cruiseAltitudeFt,
    cruiseSpeedKts: aircraft?.cruiseSpeedKts,
    ...script,
  };
  return [...scriptedFlight(plan, script)];
}

/** Sends frames under the fake clock, then lets what they set off finish. */
export async function playFrames({ simulator }: TestApp, frames: Iterable<SimSnapshot>): Promise<void> {
  simulator.play(frames, vi.advanceTimersByTime);
  await vi.advanceTimersByTimeAsync(0);
}

/** Leaves out the one point that the load of a normal touchdown costs. */
export function areasThatCost({ scoreAreas }: FlightCompletionResult): string[] {
  return scoreAreas.filter(({ key, cost }) => cost > (key === 'landing' ? 1 : 0)).map(({ key }) => key);
}

export function airportOf({ repos }: TestApp, icao: string): Airport {
  const airport = repos.airports.findByIcao(icao);
  if (!airport) throw new Error(`The world data has no ${icao}.`);
  return airport;
}
