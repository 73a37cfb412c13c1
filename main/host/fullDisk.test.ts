/*
 * Checks how flying and completing a leg behave when saving fails. One test blocks writes to both
 * databases and later allows them again, the other makes a single insert fail in the middle of
 * completion.
 */
import { expect, it, vi } from 'vitest';
import { framesOfHeldLeg, playFrames } from '#main/monitoring/testing/flyHeldLeg.ts';
import { startWithOpenLeg } from '#main/monitoring/testing/heldCharter.ts';
import { getDatabase } from '#main/store/careerFile.ts';
import { getAppDatabase } from '#main/store/installation/appDatabase.ts';

function allowWrites(allowed: boolean): void {
  // With query_only on, SQLite refuses writes while reads still work, and no file has to be
  // touched.
  for (const db of [getDatabase(), getAppDatabase()]) db.pragma(`query_only = ${!allowed}`);
}

// A failure that escaped a timer, a frame listener or a promise would fail the test, as it would end the program.
it('flies on while nothing can be saved, says so, and logs the leg once it can', async () => {
  const app = await startWithOpenLeg();
  allowWrites(false);
  await playFrames(app, framesOfHeldLeg(app, { speed: 10 }));
  // The rejection must name the cause and also reassure the player about earlier data.
  await expect(app.request('active-flight:complete')).rejects.toThrow(/read-only.*Nothing saved earlier is lost/);

  allowWrites(true);
  const { flightLogId } = await app.request('active-flight:complete');
  expect((await app.request('logbook:get', flightLogId))?.track.length).toBeGreaterThan(10);
  expect(await app.request('transactions:list', { category: 'flight_payout' })).toHaveLength(1);
});

it.each([
  ['SQLITE_FULL', 'The disk is full'],
  ['SQLITE_BUSY', 'Another program is using'],
])('does not pay for a flight whose completion it reports as failed with %s', async (code, sentence) => {
  const app = await startWithOpenLeg();
  // Without this the leg might be completed during the frames, before the insert is made to fail.
  await app.request('settings:set', 'flight.auto_complete', 'off');
  await playFrames(app, framesOfHeldLeg(app, { speed: 100 }));
  vi.spyOn(app.repos.careerEvent, 'insert').mockImplementation(() => {
    throw Object.assign(new Error('raw words'), { code });
  });
  await expect(app.request('active-flight:complete')).rejects.toThrow(sentence);
  // An empty logbook and a leg still in flight show that the failed completion left neither half
  // behind.
  expect(await app.request('logbook:list')).toEqual([]);
  expect(await app.request('active-flight:get')).toMatchObject({ status: 'in_flight' });
});
