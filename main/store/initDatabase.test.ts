/*
 * Damages or deletes the store's files between two starts and checks what the second start brings
 * back. A test begins with an open career that has a pilot, usually writes a backup, and lets
 * restartAfter close the career, do the harm and start the store again. What was restored, passed
 * over or begun anew is read from the result, and what was set aside from the file names in the
 * data folder that contain ".corrupt-".
 */
import { randomUUID } from 'node:crypto';
import { copyFileSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import Database from 'better-sqlite3';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { desktop } from '#main/platform/shell.ts';
import { maybeAutoBackup } from './backups.ts';
import { careerFiles, getDatabase } from './careerFile.ts';
import { initDatabaseWithRecovery } from './initDatabase.ts';
import { SET_UP_KEY } from './installation/AppState.ts';
import { draftCareer } from './installation/CareerRegistry.ts';
import { withCorruptionRecovery } from './recovery.ts';
import type { Repositories } from './repositories.ts';
import { zeroPage } from './testing/badSector.ts';
import { loggedFlight } from './testing/samples.ts';
import { closeTestCareer, createTestPilot, openTestCareer } from './testing/testCareer.ts';

/**
 * Not empty, so the career counts as damaged and not as missing. The text also shows later which
 * file a kept copy was made from.
 */
const GARBAGE = 'not a database '.repeat(100);

let repos: Repositories;
let careerFile: string;
const inDataFolder = (name: string) => join(desktop().userDataDir, name);
const keptCopies = () =>
  readdirSync(desktop().userDataDir)
    .filter((name) => name.includes('.corrupt-'))
    .sort();

/**
 * Closing comes first, so that the mishap meets files no connection is still writing to, and the
 * start has to open them anew.
 */
function restartAfter(mishap: () => void) {
  closeTestCareer();
  mishap();
  return initDatabaseWithRecovery();
}

beforeEach(() => {
  ({ repos } = openTestCareer({ world: 'small' }));
  createTestPilot(repos);
  // Remembered here because a start that begins another career selects that one, and careerFiles()
  // then answers with its path.
  careerFile = careerFiles().database;
});

describe('a lost career file', () => {
  // The last column counts the copies set aside. A file cut to nothing is treated as missing but
  // still kept, while a deleted one leaves nothing to keep.
  test.each([
    ['overwritten', () => writeFileSync(careerFile, GARBAGE), 1],
    ['cut in half', () => writeFileSync(careerFile, readFileSync(careerFile).subarray(0, 100_000)), 1],
    ['cut to nothing', () => writeFileSync(careerFile, ''), 1],
    ['deleted', () => rmSync(careerFile), 0],
  ])('%s, comes back from its backup', (_, mishap, copies) => {
    const backup = maybeAutoBackup(getDatabase(), 1);
    const started = restartAfter(mishap);
    expect(started.restoredFrom?.path).toBe(backup);
    expect(started.repos.pilot.get()?.name).toBe('Ada Reyes');
    expect(keptCopies()).toHaveLength(copies);
  });

  test('comes back from the older backup when the newer is damaged too', () => {
    const older = maybeAutoBackup(getDatabase(), 1);
    // An automatic backup is due five flights after the last, and 6 - 1 = 5 just reaches that.
    // With a count of 5 no second one would be written.
    writeFileSync(maybeAutoBackup(getDatabase(), 6) ?? '', GARBAGE.toUpperCase());
    expect(restartAfter(() => writeFileSync(careerFile, GARBAGE)).restoredFrom?.path).toBe(older);
    // The newer backup was copied into the career's place before it proved damaged, so it is set
    // aside in its turn, after the career file.
    expect(keptCopies().map((name) => readFileSync(inDataFolder(name), 'utf8'))).toEqual([
      GARBAGE,
      GARBAGE.toUpperCase(),
    ]);
  });

  test('is kept together with its write-ahead log', () => {
    maybeAutoBackup(getDatabase(), 1);
    restartAfter(() => {
      writeFileSync(careerFile, '');
      writeFileSync(`${careerFile}-wal`, 'newest changes');
    });
    // The log's copy carries the mark in its name too, but the database's shorter name sorts
    // first, so the log is found by adding the ending to it.
    expect(readFileSync(inDataFolder(`${keptCopies()[0]}-wal`), 'utf8')).toBe('newest changes');
  });

  test('deleted without a backup, starts afresh', () => {
    const { repos: fresh } = restartAfter(() => rmSync(careerFile));
    expect([fresh.pilot.get(), fresh.airports.count()]).toEqual([null, 5]);
  });

  // Slot 1 stays with the lost career, so the new one is drafted in slot 2 and has no pilot.
  test.each([
    ['damaged, without a backup', false, () => writeFileSync(careerFile, GARBAGE)],
    ['deleted, with a damaged backup', true, () => rmSync(careerFile)],
  ])('%s, stays as it is beside a new one', (_, backUp, mishap) => {
    if (backUp) writeFileSync(maybeAutoBackup(getDatabase(), 1) ?? '', GARBAGE);
    const started = restartAfter(mishap);
    expect(started.passedOver).toMatchObject({ career: { slot: 1 }, begunAnew: true });
    expect([started.repos.careers.active()?.slot, started.repos.pilot.get()]).toEqual([2, null]);
    // Both sides are false for the deleted file, which must not reappear, and both are the garbage
    // text for the damaged one, which must not be touched.
    expect(existsSync(careerFile) && readFileSync(careerFile, 'utf8')).toBe(!backUp && GARBAGE);
  });

  test('stops the start when every slot is lost', () => {
    // With slots 2 and 3 taken there is no free slot for an empty career, and neither of these can
    // be opened instead, so the first career's error reaches the caller.
    for (const slot of [2, 3] as const) repos.careers.register(draftCareer(slot, 'msfs'));
    expect(() => restartAfter(() => writeFileSync(careerFile, GARBAGE))).toThrow('file is not a database');
    expect(readFileSync(careerFile, 'utf8')).toBe(GARBAGE);
  });
});

describe('a bad sector', () => {
  // Indexes are among the trees because reading the tables alone need not touch them. One of them
  // is an index that SQLite makes by itself for a uniqueness constraint.
  test.each(['pilot', 'pilot_license', 'transaction_log', 'idx_flight_log_airline', 'sqlite_autoindex_airline_hub_1'])(
    'at the root of %s is found on opening, and the backup restored',
    (tree) => {
      const backup = maybeAutoBackup(getDatabase(), 1);
      expect(restartAfter(() => zeroPage(careerFile, tree)).restoredFrom?.path).toBe(backup);
      expect(keptCopies()).toHaveLength(1);
    },
  );

  test('deep in a backup passes that backup over', () => {
    // Enough rows to spread the table over several pages, so that the damage can lie away from its
    // root.
    for (let flight = 0; flight < 200; flight++) repos.flightLog.insert(loggedFlight());
    const older = maybeAutoBackup(getDatabase(), 1);
    zeroPage(maybeAutoBackup(getDatabase(), 6) ?? '', 'flight_log', 'last');
    expect(restartAfter(() => zeroPage(careerFile, 'pilot')).restoredFrom?.path).toBe(older);
  });

  test.each(['career', 'app_state', 'app_settings', 'hangar'])('in the installation’s %s costs no career', (table) => {
    const started = restartAfter(() => zeroPage(inDataFolder('app.db'), table));
    expect(started.repos.pilot.get()?.name).toBe('Ada Reyes');
    expect(keptCopies()).toEqual([expect.stringMatching(/^app\.db\.corrupt-/)]);
  });
});

test.each(['DISK I/O ERROR', 'no such table: pilot'])('a passing "%s" costs the career nothing', (message) => {
  maybeAutoBackup(getDatabase(), 1);
  // Changed after the backup was written, so restoring that backup would lose the new callsign.
  repos.pilot.setCallsign('NEWEST');
  const failingOpen = () => {
    throw new Error(message);
  };
  expect(() => withCorruptionRecovery(failingOpen)).toThrow(message);
  closeTestCareer();
  expect(initDatabaseWithRecovery().repos.pilot.get()?.callsign).toBe('NEWEST');
});

test('a disk too full to open the career on is not taken for damage', () => {
  maybeAutoBackup(getDatabase(), 1);
  // Only the first call throws. If the failure were taken for damage and the opening tried again,
  // the second call would succeed and the error would never come out.
  const open = vi.fn().mockImplementationOnce(() => {
    throw new Database.SqliteError('disk I/O error', 'SQLITE_IOERR_SHMSIZE');
  });
  expect(() => withCorruptionRecovery(open)).toThrow('disk I/O error');
  expect(open).toHaveBeenCalledOnce();
});

test('a damaged installation database is set aside, and the register rebuilt from the career files', () => {
  const { repos: rebuilt } = restartAfter(() => {
    writeFileSync(inDataFolder('app.db'), GARBAGE);
    mkdirSync(inDataFolder('careers'));
    // The career file in the data folder takes slot 1, which leaves two slots for the three copies
    // named by a UUID. The one called "notes" must not get in, and the 36 characters of each id
    // show that it did not.
    for (const name of ['notes', randomUUID(), randomUUID(), randomUUID()]) {
      copyFileSync(careerFile, inDataFolder(`careers/${name}.db`));
    }
  });
  expect(keptCopies()).toEqual([expect.stringMatching(/^app\.db\.corrupt-/)]);
  expect(rebuilt.careers.active()).toMatchObject({ slot: 1, dbFile: 'velantra.db' });
  expect(rebuilt.careers.list().map(({ id }) => id.length)).toEqual([36, 36, 36]);
  // A second start on the same installation connection answers with the bundle already built for
  // it.
  expect(initDatabaseWithRecovery().repos).toBe(rebuilt);
});

test('an installation from before slots hands over its settings and hangar, once', () => {
  // These tables lie in the career's own file. Once app.db is gone, the next start takes the
  // settings and hangar from there, and the aircraft go to the simulator named in the settings.
  getDatabase().exec(`
    INSERT INTO app_settings VALUES ('sim.simulator', 'xplane', 1), ('display.theme', 'dark', 1);
    INSERT INTO pilot_hangar VALUES (1, 'C172', 1), (1, 'A320', 2);`);
  const { repos: adopted } = restartAfter(() => rmSync(inDataFolder('app.db')));
  expect([adopted.hangar.getCodes(), adopted.hangar.getCodes('msfs')]).toEqual([['A320', 'C172'], []]);
  expect(adopted.careers.active()?.simulator).toBe('xplane');
  expect(adopted.appState.get(SET_UP_KEY)).toBe('1');
  expect(adopted.settings.get('display.theme')).toBe('dark');

  // A handover repeated at the next start could bring "dark" back from the career file. The
  // default "light" shows that it ran once.
  adopted.settings.delete('display.theme');
  closeTestCareer();
  expect(initDatabaseWithRecovery().repos.settings.getAll()['display.theme']).toBe('light');
});
