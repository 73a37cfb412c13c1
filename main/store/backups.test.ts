/*
 * Exercises the making, listing and rotation of career backups on real files, with a small test
 * career opened anew before each test. Flight counts are passed in directly rather than flown, and
 * each comes back as the `marker` of its backup, so a list of markers shows which backups survive
 * and in what order. Where order or age matters, the tests move the files' times. Failures are
 * brought about by replacing a database call, holding a read transaction or zeroing a page.
 */
import { copyFileSync, readdirSync, utimesSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import Database from 'better-sqlite3';
import { beforeEach, expect, test, vi } from 'vitest';
import { DAY_MS, MINUTE_MS } from '#shared/math/durations.ts';
import { backUpNewPilot, backupBeforeMigration, listBackups, maybeAutoBackup } from './backups.ts';
import { careerFiles, closeDatabase, getDatabase } from './careerFile.ts';
import { foldInLogs } from './foldInLogs.ts';
import type { Repositories } from './repositories.ts';
import { onDamage } from './sqlite/corruption.ts';
import { zeroPage } from './testing/badSector.ts';
import { loggedFlight } from './testing/samples.ts';
import { createTestPilot, openTestCareer } from './testing/testCareer.ts';
import { readPilotSummary, withCareerFile } from './transfer/pilotSummary.ts';

/**
 * Gives the new backup's path, or `null` when none was due or it failed.
 */
const backUp = (flights: number) => maybeAutoBackup(getDatabase(), flights);
const markers = () => listBackups().map(({ marker }) => marker);

/**
 * Just the next `prepare` fails; later ones reach the real database. The backup that follows is
 * thereby forced onto its fallback copy.
 */
function breakVacuum(): void {
  vi.spyOn(getDatabase(), 'prepare').mockImplementationOnce(() => {
    throw new Error('database or disk is full');
  });
}

/** A file's time can be too coarse to tell two backups apart that follow at once. */
function letTimePass(): void {
  for (const { path, createdAt } of listBackups()) {
    const earlier = new Date(createdAt - MINUTE_MS);
    utimesSync(path, earlier, earlier);
  }
}

let repos: Repositories;

beforeEach(() => {
  ({ repos } = openTestCareer({ world: 'small' }));
  createTestPilot(repos);
});

test('every fifth flight is backed up, and three of a kind are kept', () => {
  backupBeforeMigration(getDatabase(), 0);
  writeFileSync(join(careerFiles().backups, 'before-delete-1-x.db'), '');
  for (let flights = 1; flights <= 20; flights++) backUp(flights);
  // Backups fall at flights 1, 6, 11 and 16, and the first of them is rotated out. The 0 is the
  // migration backup, a kind of its own that does not use up one of the three places.
  expect(markers().sort((a, b) => a - b)).toEqual([0, 6, 11, 16]);
  // The four listed backups and the empty `before-delete` file, which stays in the folder without
  // being listed.
  expect(readdirSync(careerFiles().backups)).toHaveLength(5);
});

test('pilots who were reset before they flew leave the backups of those who did', () => {
  for (const flights of [290, 295, 300]) backUp(flights);
  letTimePass();
  // As in a ready-made career.
  repos.flightLog.insert(loggedFlight());
  for (let tried = 0; tried < 4; tried++) backUpNewPilot(repos);
  // Four resets leave a single backup with marker 0, and the three flown ones stay.
  expect(markers()).toEqual([0, 300, 295, 290]);
  // The first flight of the new pilot counts as flown: it takes the place of the 0 and pushes out
  // 290, the oldest.
  backUp(1);
  expect(markers()).toEqual([1, 300, 295]);
  letTimePass();
  for (let tried = 0; tried < 2; tried++) backUpNewPilot(repos);
  expect(markers()).toEqual([0, 1, 300, 295]);
});

test('a write-ahead log lost after a reset does not bring back the pilot from before it', () => {
  // Puts the first pilot into the main file, so that a reset left in the log alone would show in
  // the copy as the old name.
  foldInLogs();
  repos.pilot.reset();
  createTestPilot(repos, { name: 'Noor Haddad' });
  backUpNewPilot(repos);
  const withoutLog = `${careerFiles().database}.copy`;
  // Copying the main file without its log stands for losing the log.
  copyFileSync(careerFiles().database, withoutLog);
  expect(withCareerFile(withoutLog, readPilotSummary)?.name).toBe('Noor Haddad');
});

test('a backup two weeks old is renewed whatever the flight count', () => {
  const path = backUp(10) ?? '';
  // Two flights after the last backup is too soon; only the file's age, set below, makes the same
  // count due.
  expect(backUp(12)).toBeNull();
  const then = new Date(Date.now() - 15 * DAY_MS);
  utimesSync(path, then, then);
  backUp(12);
  expect(markers()).toEqual([12, 10]);
});

test('backups made while the clock was ahead are rotated out in their turn', () => {
  // `days` is the index 0, 1 or 2, so the three backups lie in the future in the order they were
  // made. The one at flight 16 has the earliest time of all, yet must be listed first and not be
  // rotated out.
  for (const [days, flights] of [1, 6, 11].entries()) {
    const ahead = new Date(Date.now() + (365 + days) * DAY_MS);
    utimesSync(backUp(flights) ?? '', ahead, ahead);
  }
  backUp(16);
  expect(markers()).toEqual([16, 11, 6]);
});

test('a copy that is still being written is no backup', () => {
  const listedMeanwhile: number[] = [];
  const db = getDatabase();
  const vacuum = db.prepare('VACUUM INTO ?');
  // Bound before the spy is set; otherwise the replacement below would call itself.
  const run = vacuum.run.bind(vacuum);
  vi.spyOn(db, 'prepare').mockReturnValueOnce(vacuum as ReturnType<typeof db.prepare>);
  vi.spyOn(vacuum, 'run').mockImplementation((target) => {
    const result = run(target);
    // The copy is complete at this point, but the backup code has not regained control, so nothing
    // may be listed yet.
    listedMeanwhile.push(listBackups().length);
    return result;
  });
  backUp(1);
  expect([listedMeanwhile, markers()]).toEqual([[0], [1]]);
});

test('the fallback copy holds what was still in the write-ahead log', () => {
  breakVacuum();
  expect(withCareerFile(backUp(1) ?? '', readPilotSummary)?.name).toBe('Ada Reyes');
});

test('a fallback that cannot checkpoint leaves no file and rotates nothing out', () => {
  for (const flights of [1, 6, 11]) backUp(flights);
  const reader = new Database(careerFiles().database);
  // `BEGIN` alone takes no snapshot in SQLite; it is the read that holds the checkpoint back.
  reader.exec('BEGIN; SELECT * FROM pilot');
  // Makes the blocked checkpoint give up at once instead of waiting for the reader.
  getDatabase().pragma('busy_timeout = 0');
  breakVacuum();
  expect(backUp(16)).toBeNull();
  reader.close();
  expect(markers()).toEqual([11, 6, 1]);
});

test('a damaged career is not backed up over its sound backups, and its damage is reported', () => {
  for (const flights of [1, 6, 11]) backUp(flights);
  // Closed before its file is altered, so that the connection opened next has no sound copy of the
  // page in its cache.
  closeDatabase();
  zeroPage(careerFiles().database, 'transaction_log');
  const heard = vi.fn();
  onDamage(getDatabase(), heard);

  expect(backUp(16)).toBeNull();
  expect(markers()).toEqual([11, 6, 1]);
  expect(heard).toHaveBeenCalled();
});

// Covers a count that falls, from 30 to 1, and one that stays the same, from 1 to 1. Both must
// give a backup, while the second flight comes too soon after it for another.
test.each([1, 30])('after a reset at flight %i, the first flight of the new pilot is backed up', (flights) => {
  backUp(flights);
  expect([backUp(1), backUp(2)]).toEqual([expect.any(String), null]);
});
