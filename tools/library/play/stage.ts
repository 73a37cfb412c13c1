import { mock } from 'node:test';
import { startHost } from '#main/host/startHost.ts';
import { installMemoryShell } from '#main/platform/memory/MemoryShell.ts';
import { SimManager } from '#main/sim/SimManager.ts';
import { ScriptedProvider } from '#main/sim/testing/ScriptedProvider.ts';
import { plantSeededCareer } from '#main/store/testing/testCareer.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { hash32 } from '#shared/random/hash.ts';
import { Rng } from '#shared/random/Rng.ts';

export type Stage = Awaited<ReturnType<typeof openStage>>;

/**
 * The whole main process on an empty career, with a clock that stands still and seeded randomness. Both are global, so
 * this needs a process of its own. No timer ever fires: whoever moves the clock also asks for the mail.
 */
export async function openStage(seed: string, now: number) {
  mock.timers.reset();
  mock.timers.enable({ apis: ['Date', 'setTimeout', 'setInterval'], now });
  Math.random = new Rng(hash32(seed)).next;

  const shell = installMemoryShell({ isDevelopment: false });
  // Here the clock is set to let time pass, never to correct it.
  shell.uptimeMs = Date.now;
  plantSeededCareer();
  const simulator = new ScriptedProvider();
  const services = await startHost(shell, () => new SimManager(simulator.managerOptions));
  if (!services) throw new Error(`The program did not start: ${shell.errorBoxes[0]?.text}`);
  // The pilot's own luck has a stream apart, so that a change to the engine's draws does not rewrite the landings.
  return { ...services, shell, simulator, request: shell.request, luck: new Rng(hash32(`${seed} flies`)) };
}

export function setClock(time: number): void {
  mock.timers.setTime(Math.round(time));
}

export function wait(ms: number): void {
  setClock(Date.now() + ms);
}

export function airportOf({ repos }: Stage, icao: string): Airport {
  const airport = repos.airports.findByIcao(icao);
  if (!airport) throw new Error(`The world data has no airport ${icao}.`);
  return airport;
}

export function typeOf({ repos }: Stage, code: string): AircraftType {
  const type = repos.aircraft.findByCode(code);
  if (!type) throw new Error(`The world data has no aircraft type ${code}.`);
  return type;
}
