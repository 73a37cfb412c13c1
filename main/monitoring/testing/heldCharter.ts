import { vi } from 'vitest';
import { NEW_PILOT } from '#main/career/testing/CareerHarness.ts';
import { postCharter } from '#main/career/testing/sampleJobs.ts';
import { startTestApp, type TestApp } from '#main/host/testing/testApp.ts';
import { sampleSnapshot } from '#main/sim/testing/sampleSnapshot.ts';
import type { CharterContract } from '#shared/flights/flightContract.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

const FRAME_MS = 100;

/** The whole program with a new pilot who has accepted a charter from Amsterdam to Brussels. */
export async function startWithCharter(job: Partial<CharterContract> = {}): Promise<TestApp> {
  const app = await startTestApp();
  const pilot = await app.request('pilot:create', NEW_PILOT);
  if (job.aircraftCode) app.repos.pilot.addLicense(pilot.id, job.aircraftCode);
  await app.request('active-flight:accept', { contractId: postCharter(app.repos, job), travelConsent: true });
  await vi.advanceTimersByTimeAsync(0);
  return app;
}

/** The same, with the leg opened by hand at the stand. */
export async function startWithOpenLeg(job: Partial<CharterContract> = {}): Promise<TestApp> {
  const app = await startWithCharter(job);
  sendFrames(app, 1);
  await app.request('active-flight:start');
  return app;
}

/** Sends one picture several times at the simulator's 10 Hz; by default an aircraft parked at Amsterdam. */
export function sendFrames({ simulator }: TestApp, count: number, readings: Partial<SimSnapshot> = {}): void {
  for (let sent = 0; sent < count; sent++) {
    vi.advanceTimersByTime(FRAME_MS);
    simulator.send(sampleSnapshot(readings));
  }
}
