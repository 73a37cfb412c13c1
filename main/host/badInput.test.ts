/*
 * Feeds every channel in the sample arguments with bad values, one position at a time while the
 * other arguments stay sound, and expects a worded refusal and no database writes. A second test
 * covers values of the right type that the store could not accept.
 */
import { expect, it } from 'vitest';
import { startWithCharter } from '#main/monitoring/testing/heldCharter.ts';
import { getDatabase } from '#main/store/careerFile.ts';
import { getAppDatabase } from '#main/store/installation/appDatabase.ts';
import { Sql } from '#main/store/sqlite/Sql.ts';
import { SAMPLE_ARGUMENTS } from './testing/sampleArguments.ts';

/** The arguments that may be left out, as "channel position". */
const OPTIONAL = [
  'feedback:send 2',
  'pilot:apply-airline 2',
  'contracts:refresh-charter 1',
  'contracts:refresh-byo-charter 1',
  'transactions:list 1',
  'inbox:list 1',
  'inbox:act 3',
];

/** These read an argument that they cannot use as nothing to do. */
const FORGIVING = ['careers:reveal', 'weather:fetch', 'inbox:mark-read-many'];

/**
 * SQLite's total_changes counts the rows inserted, updated or deleted since the connection opened,
 * so even a write that is later undone shows up. Both databases are counted.
 */
const rowsWritten = () => [getDatabase(), getAppDatabase()].map((db) => new Sql(db).total('SELECT total_changes()'));

/**
 * A string is swapped for a number, and everything else for a string.
 */
const ofAnotherType = (value: unknown) => (typeof value === 'string' ? 7 : 'seven');

it('refuses a missing or wrongly typed argument on every channel, and writes nothing', async () => {
  const { shell } = await startWithCharter();
  const before = rowsWritten();
  const letThrough: string[] = [];
  for (const [channel, args] of Object.entries<unknown[]>(SAMPLE_ARGUMENTS)) {
    for (const [index, sound] of args.entries()) {
      const place = `${channel} ${index + 1}`;
      // Optional positions are not tried with undefined, since leaving them out is allowed.
      for (const bad of OPTIONAL.includes(place) ? [ofAnotherType(sound)] : [ofAnotherType(sound), undefined]) {
        // String serves as the rejection handler, so outcome holds either 'answered' or the
        // error's text. with() copies the list, which leaves the shared samples untouched.
        const outcome = await shell.router.answer(channel, args.with(index, bad)).then(() => 'answered', String);
        const isRefusal =
          /not understood|not a setting|must be text|career slots|Choose a career file|Invalid URL/.test(outcome);
        // Failures are collected and compared at the end, so one run names every channel that let
        // something through.
        if (!isRefusal && !FORGIVING.includes(channel)) letThrough.push(`${place} as ${bad}: ${outcome}`);
      }
    }
  }
  expect(letThrough).toEqual([]);
  expect(rowsWritten()).toEqual(before);
});

it('has a sentence for what the store would refuse in its own words', async () => {
  const { request } = await startWithCharter();
  const [plan] = SAMPLE_ARGUMENTS['active-flight:set-simbrief-ofp'];
  await expect(request('pilot:set-current-location', 'ZZZZ')).rejects.toThrow('Unknown airport: ZZZZ');
  await expect(request('pilot:create', ...SAMPLE_ARGUMENTS['pilot:create'])).rejects.toThrow('already has a pilot');
  // 1e19 is a valid number but exceeds SQLite's largest integer, about 9.22e18.
  await expect(request('active-flight:set-simbrief-ofp', { ...plan, fuelTripKg: 1e19 })).rejects.toThrow(
    'not understood (fuelTripKg',
  );
  // A fraction is rounded and not refused: 264.6 is stored as 265.
  expect(await request('active-flight:set-simbrief-ofp', { ...plan, avgWindDir: 264.6 })).toMatchObject({
    avgWindDir: 265,
  });
});
