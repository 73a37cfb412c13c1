/*
 * Shifts a small test career and reads it back through the repositories or plain SQL, checking
 * which values moved and which stayed.
 */
import { expect, test } from 'vitest';
import { getDatabase } from '../careerFile.ts';
import { Sql } from '../sqlite/Sql.ts';
import { mail, NOON } from '../testing/samples.ts';
import { createTestPilot, openTestCareer } from '../testing/testCareer.ts';
import { shiftCareerTime } from './shiftCareerTime.ts';

test('times move in columns and inside JSON, and nothing else does', () => {
  const { repos } = openTestCareer({ world: 'small' });
  createTestPilot(repos);
  const schedule = {
    pilotId: 1,
    airlineId: 1,
    aircraftCode: 'A320',
    registration: 'G-TEST',
    generatedAt: NOON,
    legs: [],
  };
  repos.airlineSchedule.save(schedule);
  // The subject is digits without a leading bracket, so it is not picked as JSON. The body is
  // picked but does not parse. Both ends of the time range count as times, 1.5e12 - 1 does not.
  repos.inbox.insert(
    mail({ subject: String(NOON), body: '[no JSON', meta: { edges: [1.5e12 - 1, 1.5e12, { at: 2.5e12 }] } }),
  );

  // Rounded to 1 before any column is touched.
  shiftCareerTime(getDatabase(), 0.6);
  expect(repos.inbox.get('a')).toMatchObject({
    createdAt: NOON + 1,
    subject: String(NOON),
    body: '[no JSON',
    meta: { edges: [1.5e12 - 1, 1.5e12 + 1, { at: 2.5e12 + 1 }] },
  });
  expect(repos.airlineSchedule.get()).toEqual(schedule);
});

test('hostile table and column names are only names', () => {
  const { repos } = openTestCareer({ world: 'small' });
  const pilot = createTestPilot(repos);
  const table = '"pilot"" SET money = 0 --"';
  // The column declares no type, so both the number pass and the JSON pass run on it.
  getDatabase().exec(`CREATE TABLE ${table} ("a"" = 0 --"); INSERT INTO ${table} VALUES (${NOON}), ('[${NOON}]')`);
  shiftCareerTime(getDatabase(), 5);
  expect(new Sql(getDatabase()).values(`SELECT * FROM ${table}`)).toEqual([NOON + 5, `[${NOON + 5}]`]);
  expect(repos.pilot.get()?.money).toBe(pilot.money);
});
