/*
 * Drives CareerService, partly by direct calls and partly through the IPC handlers, on real career
 * files in the test shell's data folder. Each test starts with one open career in slot 1, whose
 * pilot is Ada Reyes, and adds others by creating, importing or starting from an archive. The
 * service's callbacks write their names to `hooks`, which shows whether and in what order a career
 * was left and entered. Archives for import are forged by copying the open database, editing the
 * copy and sealing it.
 */
import { existsSync, readdirSync, readFileSync, rmSync, truncateSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { NEW_PILOT } from '#main/career/testing/CareerHarness.ts';
import type { CareerSlot } from '#shared/careers/careerSlots.ts';
import { maybeAutoBackup } from '../backups.ts';
import { careerFilesFor, getDatabase } from '../careerFile.ts';
import { noteDamage } from '../damageNote.ts';
import { getAppDatabase } from '../installation/appDatabase.ts';
import type { Repositories } from '../repositories.ts';
import { LATEST_MIGRATION_VERSION } from '../schema/migrations.ts';
import { withConnection } from '../sqlite/connection.ts';
import { Sql } from '../sqlite/Sql.ts';
import { zeroPage } from '../testing/badSector.ts';
import { acceptCharter, loggedFlight, mail, NOON } from '../testing/samples.ts';
import { createTestPilot, openTestCareer, type TestCareer } from '../testing/testCareer.ts';
import { packCareerArchive } from '../transfer/archiveFormat.ts';
import { readCareerArchive } from '../transfer/importCareer.ts';
import { CareerService } from './CareerService.ts';
import { registerCareerArchiveIpc, registerCareersIpc } from './careersIpc.ts';

/**
 * 1,500 characters of plain text without the SQLite header, so a file holding this cannot be read
 * as a database.
 */
const GARBAGE = 'not a database '.repeat(100);
/** Passes the import checks, and then cannot be migrated. */
const UNOPENABLE = 'DELETE FROM _migrations WHERE version = 1';

let shell: TestCareer['shell'];
/**
 * One bundle serves the whole test: after a switch, its repositories read the career that is then
 * open.
 */
let repos: Repositories;
let service: CareerService;
/**
 * Callback names in the order of the calls. A test empties the list to watch only what follows.
 */
let hooks: string[];

const inDataFolder = (name: string) => join(shell.userDataDir, name);
/**
 * A folder that was never made counts as empty.
 */
const listFolder = (name: string) => (existsSync(inDataFolder(name)) ? readdirSync(inDataFolder(name)) : []);
const switchTo = (slot: CareerSlot) => shell.request('careers:switch', inSlot(slot).id);

/**
 * Joins the career's record with the paths of its files, so that a test can damage them directly.
 * Throws on an empty slot, so a wrong setup does not pass for a result.
 */
function inSlot(slot: CareerSlot) {
  const career = repos.careers.bySlot(slot);
  if (!career) throw new Error(`Slot ${slot} is empty.`);
  return { ...career, ...careerFilesFor(career) };
}

function create(slot: CareerSlot, name: string) {
  const pilot = {
    name,
    avatarId: null,
    callsign: null,
    nationality: null,
    homeBaseIcao: 'EGLL',
    careerPath: 'zero' as const,
    airlineLicense: null,
    hangarCodes: [],
    ladderLicenses: [],
  };
  // The repeated 'a' lets a test see that the seen steps are stored without duplicates.
  return shell.request('careers:create', { slot, pilot, tutorialSeen: ['a', 'b', 'a'] });
}

/**
 * Packs any bytes behind a well-formed header without looking at them, so a refusal has to come
 * from the import. The path is fixed, and a second call replaces the first archive.
 */
function seal(snapshot: Buffer): string {
  const path = inDataFolder('forged.vlcareer');
  writeFileSync(
    path,
    packCareerArchive(snapshot, { format: 1, appVersion: '1', schemaVersion: 19, exportedAt: 1, pilotName: '' }),
  );
  return path;
}

/** An archive of the open career, after an edit that anyone holding the key material could make. */
function forgeArchive(edit = ''): string {
  // The edit is made to a copy, which leaves the open career as it was. VACUUM INTO refuses a
  // target that already holds data, so a test can forge one archive unless it removes this file.
  const copy = inDataFolder('forged.db');
  getDatabase().prepare('VACUUM INTO ?').run(copy);
  // Unsafe mode lifts the defensive setting under which SQLite refuses direct writes to
  // sqlite_schema, as `editSchema` needs.
  withConnection(copy, 'read-write', (db) => db.unsafeMode().exec(edit));
  return seal(readFileSync(copy));
}

/**
 * Rewrites the stored SQL of a table, index or trigger without touching its rows, which reaches
 * parts that ALTER TABLE cannot change, such as a CHECK. A replace() that finds nothing leaves the
 * text as it was, so the searched text must match the schema to the letter.
 */
function editSchema(change: string, name: string): string {
  return `PRAGMA writable_schema = ON; UPDATE sqlite_schema SET ${change} WHERE name = '${name}'`;
}

/**
 * The LIMIT inside the recursion counts the first row too, so a count of 3 gives the ids 1, 2 and
 * 3.
 */
function queueLetters(count: number): string {
  return `WITH RECURSIVE many(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM many LIMIT ${count})
    INSERT INTO inbox_pending SELECT i, '', '', NULL, '', 0 FROM many`;
}

/**
 * The state that a failed attempt must leave behind. The three folders have to be empty even
 * though slot 1 is open, so a leftover file of any kind fails the test.
 */
function expectOnlyTheFirstCareer(): void {
  expect(service.overview()).toMatchObject({ careers: [{ slot: 1, active: true }], freeSlots: [2, 3] });
  expect(repos.pilot.get()?.name).toBe('Ada Reyes');
  expect(['careers', 'backups', 'transfer'].flatMap(listFolder)).toEqual([]);
}

beforeEach(() => {
  ({ shell, repos } = openTestCareer({ world: 'small' }));
  createTestPilot(repos);
  hooks = [];
  const note = (hook: string) => () => void hooks.push(hook);
  service = new CareerService(
    repos,
    {
      leave: note('leave'),
      enter: note('enter'),
      simulatorChanged: note('simulator'),
      restoredFromBackup: note('restored'),
    },
    ({ name }) => createTestPilot(repos, { name }),
  );
  // The handlers are bound to this test's service and bundle, because shell.request reaches the
  // code through them.
  registerCareersIpc(service);
  registerCareerArchiveIpc(repos);
});

// Restoring the clock here also covers a test that fails before its end.
afterEach(() => {
  vi.useRealTimers();
});

describe('creating and switching', () => {
  test('the bundle follows the open career, and only installation settings are shared', async () => {
    repos.settings.set('display.weight', 'lb');
    await create(3, 'Bo');
    expect(repos.pilot.get()?.name).toBe('Bo');
    expect(repos.settings.getAll()).toMatchObject({ 'display.weight': 'lb', 'tutorial.seen_steps': '["a","b"]' });
    await switchTo(1);
    // The seen steps were stored with Bo's career, so slot 1 has none of them, whereas the weight
    // unit applied in both.
    expect(repos.settings.get('tutorial.seen_steps')).toBe('');
    expect(await shell.request('careers:overview')).toMatchObject({
      careers: [
        { active: true, pilot: { name: 'Ada Reyes' } },
        { active: false, pilot: { name: 'Bo' } },
      ],
      freeSlots: [2],
      installationSetUp: true,
    });
  });

  test('a create that fails leaves no half career', async () => {
    await expect(create(1, 'Bo')).rejects.toThrow('That slot already holds a career.');
    await expect(create(2, ' ')).rejects.toThrow('Pilot name cannot be empty');
    // The taken slot is refused before the open career is left. Only the blank name gets further:
    // it leaves, fails and enters the first career again.
    expect(hooks).toEqual(['leave', 'enter']);
    expectOnlyTheFirstCareer();
  });

  test('a new career takes its slot only once it has its pilot', () => {
    // The check sits in the callback because it has to run in the middle of `create`, when slot 2
    // must still count as free. The later call count makes sure that it ran at all.
    const setupPilot = vi.fn(() => expect(repos.careers.freeSlots()).toEqual([2, 3]));
    const quiet = { leave() {}, enter() {}, simulatorChanged() {}, restoredFromBackup() {} };
    new CareerService(repos, quiet, setupPilot).create({ slot: 2, pilot: NEW_PILOT, tutorialSeen: [] });
    expect(setupPilot).toHaveBeenCalledOnce();
    expect(repos.careers.active()?.slot).toBe(2);
  });

  test('a switch that cannot be recorded never closes the open career, and resumes its services', async () => {
    await create(2, 'Bo');
    const connection = getDatabase();
    // Makes the installation's database refuse writes, so the new open career cannot be recorded.
    // The connection is fetched beforehand to show that this very one stays open and is not merely
    // replaced.
    getAppDatabase().pragma('query_only = ON');
    await expect(switchTo(1)).rejects.toThrow('could not be opened. Velantra may not use its data folder');
    expect([repos.pilot.get()?.name, hooks.at(-1)]).toEqual(['Bo', 'enter']);
    expect(connection.open).toBe(true);
  });

  test('a leg in the air pins the career unless that is damaged; one in briefing does not', async () => {
    // An accepted charter is still in briefing, so the two switches that follow are allowed.
    acceptCharter(repos);
    await create(2, 'Bo');
    await switchTo(1);
    repos.activeFlight.setStatus('in_flight');
    hooks = [];
    await expect(switchTo(2)).rejects.toThrow('You are in the air.');
    await expect(create(3, 'Cy')).rejects.toThrow('You are in the air.');
    // Asking for the career that is already open does nothing, even in the air, so no hook is
    // called.
    await switchTo(1);
    expect(hooks).toEqual([]);

    // The damage note alone lifts the block; the leg is still in flight.
    noteDamage(inSlot(1).database);
    await switchTo(2);
    expect(repos.pilot.get()?.name).toBe('Bo');
  });

  test('a leg in the air pins no damaged career that is left for a new or a ready-made one', async () => {
    // Forged before the charter is accepted, so the archive holds no leg in the air.
    const ready = forgeArchive();
    const start = () => service.startFromLibrary({ slot: 3 }, { generatedAt: NOON }, ready, () => {});
    acceptCharter(repos);
    repos.activeFlight.setStatus('in_flight');
    noteDamage(inSlot(1).database);
    await create(2, 'Bo');
    expect(repos.pilot.get()?.name).toBe('Bo');

    await switchTo(1);
    // After the return to slot 1 the earlier damage note no longer counts, so the leg pins the
    // career again until damage is noted anew.
    expect(start).toThrow('You are in the air.');
    noteDamage(inSlot(1).database);
    expect(service.overview().openIsDamaged).toBe(true);
    start();
    expect(repos.careers.active()?.slot).toBe(3);
  });

  test('a switch restores a damaged career and returns to its simulator', async () => {
    maybeAutoBackup(getDatabase(), 1);
    await create(2, 'Bo');
    // Recorded after the backup was made, so the restored file cannot be the source of 'xplane'
    // below; it has to come from the career's record.
    repos.careers.setSimulator(inSlot(1).id, 'xplane');
    writeFileSync(inSlot(1).database, GARBAGE);
    expect(service.overview().careers[0]).toMatchObject({ pilot: null, unreadable: 'The career file is damaged.' });
    hooks = [];
    expect(await switchTo(1)).toEqual({ restoredFromBackupAt: expect.any(Number) });
    // The simulator change and the notice of the restore follow only once the career has been
    // entered.
    expect(hooks).toEqual(['leave', 'enter', 'simulator', 'restored']);
    expect(repos.settings.getAll()).toMatchObject({ 'sim.simulator': 'xplane', 'sim.provider': 'xplane' });
  });

  test('a switch restores a career whose card says so, though the damage lies deep in its logbook', async () => {
    for (let flight = 0; flight < 500; flight++) repos.flightLog.insert(loggedFlight());
    maybeAutoBackup(getDatabase(), 500);
    await create(2, 'Bo');
    // The file keeps its header and loses a single index page, so merely opening it would not
    // reveal the damage.
    zeroPage(inSlot(1).database, 'idx_flight_log_totals', 'last');
    expect(service.overview().careers[0]?.unreadable).toBe('The career file is damaged.');
    expect(await switchTo(1)).toEqual({ restoredFromBackupAt: expect.any(Number) });
  });

  // truncateSync without a length cuts the file to 0 bytes. SQLite would open that as a new, blank
  // database, so it has to be treated like a file that is gone.
  test.each([
    ['gone', rmSync],
    ['empty', truncateSync],
  ])('a career whose file is %s cannot be opened or exported, but its slot can be freed', async (_, lose) => {
    await create(2, 'Bo');
    lose(inSlot(1).database);
    expect(service.overview().careers[0]?.unreadable).toBe('The career file is missing.');
    expect(() => service.exportTo(inSlot(1).id, inDataFolder('a.vlcareer'))).toThrow('The career file is missing.');
    await expect(switchTo(1)).rejects.toThrow('That career could not be opened. The career file is missing.');
    expect(repos.pilot.get()?.name).toBe('Bo');
    // There is neither a file nor a backup to copy, so the removal goes ahead and reports no
    // safety copy.
    expect(service.remove(inSlot(1).id)).toEqual({ safetyCopy: null });
    expect(repos.careers.freeSlots()).toEqual([1, 3]);
  });
});

describe('deleting', () => {
  // Runs after the outer setup and leaves slot 2 open, so slot 1 can be deleted; the open career
  // cannot.
  beforeEach(() => create(2, 'Bo'));

  test('leaves an archive of the career, and spares the open one', () => {
    expect(() => service.remove(inSlot(2).id)).toThrow('Switch to another career');
    const { id, database } = inSlot(1);
    expect(readCareerArchive(service.remove(id).safetyCopy ?? '').pilotName).toBe('Ada Reyes');
    expect(existsSync(database)).toBe(false);
  });

  test.each([
    ['gone', rmSync],
    ['empty', truncateSync],
  ])('exports the newest backup that can be read when the file is %s', async (_, lose) => {
    await switchTo(1);
    maybeAutoBackup(getDatabase(), 1);
    // The second backup is the newer one and is spoiled, so the export has to pass over it and use
    // the first. If no second backup were made, writing to an empty path would fail and the test
    // with it.
    writeFileSync(maybeAutoBackup(getDatabase(), 6) ?? '', GARBAGE);
    await switchTo(2);
    lose(inSlot(1).database);
    expect(readCareerArchive(service.remove(inSlot(1).id).safetyCopy ?? '').pilotName).toBe('Ada Reyes');
  });

  test('keeps a damaged file as it is', async () => {
    writeFileSync(inSlot(1).database, GARBAGE);
    await expect(switchTo(1)).rejects.toThrow('That career could not be opened. The career file is damaged.');
    // The safety copy is here the damaged file itself, byte for byte, and not an archive, since
    // the contents cannot be read.
    expect(readFileSync(service.remove(inSlot(1).id).safetyCopy ?? '', 'utf8')).toBe(GARBAGE);
  });

  test('is refused when no copy can be written', () => {
    rmSync(inSlot(1).backups, { recursive: true });
    // A plain file in place of the folder makes the safety copy impossible to write, and the
    // career must then stay.
    writeFileSync(inSlot(1).backups, 'a file where the folder should be');
    expect(() => service.remove(inSlot(1).id)).toThrow('could not be written first');
    expect(existsSync(inSlot(1).database)).toBe(true);
  });
});

describe('export and import', () => {
  // Reads whichever career is open at the time of the call, so one call before a switch and one
  // after it compare two files.
  function everyRow() {
    const sql = new Sql(getDatabase());
    const tables = sql.values<string>("SELECT name FROM sqlite_schema WHERE type = 'table' ORDER BY name");
    // Seeding afresh numbers the frequencies anew and stamps its own settings.
    return tables
      .filter((table) => !['airport_frequency', 'sqlite_sequence'].includes(table))
      .map((table) => [table, sql.rows(`SELECT ${table === 'app_settings' ? 'key, value' : '*'} FROM ${table}`)]);
  }

  test('a career goes through whole', async () => {
    // Only Date is faked, so real timers still run for the awaited requests. The fixed time also
    // settles the date in the suggested file name.
    vi.useFakeTimers({ toFake: ['Date'], now: NOON });
    repos.flightLog.insert(loggedFlight());
    repos.pilot.setPriorExperience(62, 2);
    repos.inbox.insert(mail());
    // As many as years of play can leave.
    getDatabase().exec(queueLetters(10_000));
    acceptCharter(repos);
    const original = everyRow();

    const path = inDataFolder('ada.vlcareer');
    // Two picks are queued: the save dialog of the backup takes the first, the open dialog of the
    // import the second.
    shell.pickedPaths.push(path, path);
    await shell.request('career:back-up');
    expect(shell.fileDialogs[0]?.defaultPath).toMatch(/velantra-ada-reyes-2025-05-01\.vlcareer$/);
    // The 3 flights are the logged one and the 2 prior ones. The hours include the 62 prior
    // minutes as well, about 1.03 of the 2.1.
    expect(await shell.request('careers:inspect-import')).toMatchObject({ exportedAt: NOON, flights: 3, hours: 2.1 });
    // A slot out of range is refused without losing the chosen file, so the next import needs no
    // new choice. A successful import uses the choice up, which is why slot 3 is refused
    // afterwards.
    await expect(shell.request('careers:import', 4)).rejects.toThrow('There are 3 career slots.');
    await shell.request('careers:import', 2);
    await expect(shell.request('careers:import', 3)).rejects.toThrow('Choose a career file first');

    // An import fills a slot without leaving or entering a career; the switch below is what opens
    // it.
    expect(hooks).toEqual([]);
    await switchTo(2);
    expect(everyRow()).toEqual(original);
  });

  test('the career asked for is exported, whichever is open', async () => {
    await create(2, 'Bo');
    // Slot 2 stays open throughout, so slot 1 is exported from a career that is closed.
    for (const slot of [1, 2] as const) {
      shell.pickedPaths.push(inDataFolder(`${slot}.vlcareer`));
      await shell.request('careers:export', inSlot(slot).id);
    }
    const names = [1, 2].map((slot) => readCareerArchive(inDataFolder(`${slot}.vlcareer`)).pilotName);
    expect(names).toEqual(['Ada Reyes', 'Bo']);
  });

  test('a career too large for any import is not exported, and says so', () => {
    const db = getDatabase();
    const prepare = db.prepare.bind(db);
    // Prepared before the spy is set, so that its `run` can be replaced. Other statements go
    // through the bound `prepare`, as calling db.prepare inside the mock would call the mock
    // again.
    const vacuum = prepare('VACUUM INTO ?');
    vi.spyOn(db, 'prepare').mockImplementation((text) => (text.startsWith('VACUUM') ? vacuum : prepare(text)));
    vi.spyOn(vacuum, 'run').mockImplementation((target) => {
      writeFileSync(String(target), '');
      // Extends the file to 1,073,741,825 bytes, one more than 1024 ** 3, without having to
      // produce that much data. In decimal units this rounds to the 1.1 GB of the message.
      truncateSync(String(target), 1024 ** 3 + 1);
      return { changes: 0, lastInsertRowid: 0 };
    });
    const path = inDataFolder('large.vlcareer');
    expect(() => service.exportTo(inSlot(1).id, path)).toThrow('takes up 1.1 GB. A career file can hold 1 GB');
    expect(existsSync(path)).toBe(false);
  });

  // Each row is an edit to the copied database and words from the refusal it must cause. The edits
  // change stored figures, add or alter schema objects, or swell the contents. The 30,000 letters
  // are too many, while 10,000 go through in the test above. The amounts 8e15 and -8e15 add up to
  // 0, so a check of the sum alone would accept them.
  test.each([
    ['UPDATE pilot SET money = money + 1', 'consistency check'],
    ['UPDATE pilot SET level = 2', 'consistency check'],
    ['UPDATE pilot SET reputation = 101', 'consistency check'],
    ["INSERT INTO pilot (id, name, created_at) VALUES (2, 'Bo', 1)", 'consistency check'],
    ['CREATE TRIGGER gift AFTER INSERT ON flight_log BEGIN UPDATE pilot SET money = 0; END', 'consistency check'],
    [
      `CREATE TRIGGER gift AFTER INSERT ON flight_log BEGIN UPDATE pilot SET money = 0; END;
        ${editSchema("type = 'TRIGGER'", 'gift')}`,
      'consistency check',
    ],
    [editSchema("sql = replace(sql, ') STRICT', ')')", 'pilot'), 'consistency check'],
    [editSchema("sql = replace(sql, 'nationality TEXT', 'nationality ANY')", 'pilot'), 'consistency check'],
    [
      editSchema("sql = replace(sql, 'amount INTEGER', 'amount INTEGER check (amount > 0)')", 'transaction_log'),
      'consistency check',
    ],
    [
      editSchema("sql = replace(sql, 'amount INTEGER', 'amount INTEGER REFERENCES pilot')", 'transaction_log'),
      'consistency check',
    ],
    [editSchema("sql = replace(sql, 'CHECK (id = 1)', 'CHECK (id = 2)')", 'active_flight'), 'consistency check'],
    [
      editSchema("sql = replace(sql, 'contract_id TEXT', 'contract_id TEXT COLLATE none')", 'flight_log'),
      'consistency check',
    ],
    [editSchema("sql = replace(sql, '''new''', '''ne w''')", 'pilot_aircraft'), 'consistency check'],
    ['CREATE UNIQUE INDEX once ON transaction_log (pilot_id)', 'consistency check'],
    [
      'DROP INDEX idx_flight_log_landed; CREATE INDEX idx_flight_log_landed ON flight_log (pilot_id, json(notes))',
      'consistency check',
    ],
    [queueLetters(30_000), 'consistency check'],
    [
      `INSERT INTO transaction_log (pilot_id, occurred_at, category, amount, description, balance_after)
        VALUES (1, 1, '', 8e15, '', 0), (1, 1, '', -8e15, '', 0)`,
      'consistency check',
    ],
    ['UPDATE airport SET longitude = 1e9', 'consistency check'],
    ['CREATE TABLE extra (a TEXT) STRICT', 'consistency check'],
    ['ALTER TABLE pilot ADD COLUMN extra TEXT AS (name)', 'consistency check'],
    ['UPDATE pilot SET prior_block_minutes = 9e18', 'consistency check'],
    ["UPDATE aircraft_type SET category = 'x'", 'consistency check'],
    ['UPDATE aircraft_type SET pax_typical = 1e15', 'consistency check'],
    ['UPDATE sqlite_sequence SET seq = 9223372036854775807', 'consistency check'],
    ["UPDATE airline SET brand_color = 'url(file://host/x.png)'", 'consistency check'],
    [
      editSchema("sql = replace(sql, '(country)', '(city)')", 'idx_airport_country'),
      'damaged and could not be imported',
    ],
    [`INSERT INTO _migrations VALUES (${LATEST_MIGRATION_VERSION + 1}, 'next', 1)`, 'newer version'],
    ['DELETE FROM pilot', 'does not contain a career'],
    ['ALTER TABLE active_flight DROP COLUMN fuel_trip_kg', 'consistency check'],
    ['DROP TABLE _migrations', 'damaged and could not be imported'],
  ])('an archive after "%s" is refused', (edit, words) => {
    expect(() => service.importInto(2, forgeArchive(edit))).toThrow(words);
    // Being refused is not enough: slot 2 must still be free, and no unpacked copy may remain.
    expectOnlyTheFirstCareer();
  });

  test('a small archive whose indexes would fill the memory when compared is refused', () => {
    // Names one column 1,990 times and adds a comment of 13,000 characters, about 19,000 in all.
    // The 20 indexes bring that to some 380,000 characters, so repetitive that they pack into a
    // small archive.
    const wide = `transaction_log (${Array(1990).fill('id').join()}) WHERE id > 1 /*${'+'.repeat(13_000)}*/`;
    const indexes = Array.from({ length: 20 }, (_, index) => `CREATE INDEX wide${index} ON ${wide};`);
    expect(() => service.importInto(2, forgeArchive(indexes.join('')))).toThrow('consistency check');
  });

  // The changes touch only spaces, line breaks and an SQL comment, never the meaning of the
  // schema. They are the counterpart to the altered constraints above: the comparison must ignore
  // the one and catch the other.
  test.each([
    ['active_flight', "'CHECK (id = 1),', 'CHECK(id=1) , -- One at a time'"],
    ['airline_schedule', "'CHECK (pilot_id = 1)', char(13, 10, 9) || 'CHECK( pilot_id=1 )'"],
    [
      'pilot_aircraft',
      "'CHECK (condition IN (''new'', ''used''))', 'CHECK (condition' || char(10) || 'IN(''new'',''used''))'",
    ],
    ['idx_flight_log_airline', "' WHERE ', char(10) || 'WHERE' || char(9)"],
  ])('an archive in which %s was written with other spacing is taken', (name, change) => {
    service.importInto(2, forgeArchive(editSchema(`sql = replace(sql, ${change})`, name)));
    expect(service.overview().careers[1]?.pilot?.name).toBe('Ada Reyes');
  });

  test('a career whose first opening was killed half-way is still listed', () => {
    service.importInto(2, forgeArchive('SELECT 1'));
    const { database } = inSlot(2);
    // In DELETE mode the pages as they were before the change go to a -journal file beside the
    // database, so a killed process leaves both files behind.
    const files = [database, `${database}-journal`];
    const interrupted = withConnection(database, 'read-write', (db) => {
      // Too large for the cache, so that the file is written before the commit.
      db.exec(
        'PRAGMA journal_mode = DELETE; PRAGMA cache_size = 1; BEGIN; UPDATE pilot SET name = hex(zeroblob(200000))',
      );
      // Read while the transaction is still open, when the database already holds part of the new
      // name.
      return files.map((path) => ({ path, bytes: readFileSync(path) }));
    });
    // By now the connection has been closed and the update undone, so the saved bytes are put back
    // to recreate the state after a kill. The old name appears only if reading the career applies
    // the journal.
    for (const { path, bytes } of interrupted) writeFileSync(path, bytes);
    expect(service.overview().careers[1]).toMatchObject({ unreadable: null, pilot: { name: 'Ada Reyes' } });
  });

  test('an archive with a bad page in a table that the other checks do not read is refused', () => {
    // Called for the copy it leaves in forged.db; the archive it returns is replaced by `seal`
    // after the page has been zeroed.
    forgeArchive();
    zeroPage(inDataFolder('forged.db'), 'idx_custom_route_airline');
    const archive = seal(readFileSync(inDataFolder('forged.db')));
    expect(() => service.importInto(2, archive)).toThrow('damaged and could not be imported');
    expectOnlyTheFirstCareer();
  });

  test("an imported career gets this installation's world, and no portrait from another host", async () => {
    // Kept from the open career to compare with the imported one, whose copy of the types has its
    // ranges set to 0.
    const cessna = repos.aircraft.findByCode('C172');
    service.importInto(
      2,
      forgeArchive("UPDATE aircraft_type SET range_nm = 0; UPDATE pilot SET portrait = 'file://host/x.png'"),
    );
    // An embedded image in the open career shows that portraits are listed as such, so the null
    // beside it is due to the file address.
    repos.pilot.setPortrait('data:image/png;base64,');
    expect(service.overview().careers.map(({ pilot }) => pilot?.portrait)).toEqual(['data:image/png;base64,', null]);
    await switchTo(2);
    // The edit left the number of types and their stored version alone, so isDue by itself would
    // see nothing to do. The C172 is put right only if the versions have been forgotten first, as
    // forgetSeeds does.
    expect([repos.pilot.get()?.portrait, repos.aircraft.findByCode('C172')]).toEqual([null, cessna]);
  });

  test('an archive that holds no database is refused', () => {
    // The archive itself is well formed here; only the contents fail.
    expect(() => service.importInto(2, seal(Buffer.from(GARBAGE)))).toThrow('damaged and could not be imported');
    expectOnlyTheFirstCareer();
  });

  test('only archives are revealed', async () => {
    // The request for a.db is dropped without an error, so the loop goes on to the archive.
    for (const path of ['a.db', 'a.vlcareer']) await shell.request('careers:reveal', path);
    expect(shell.revealedPaths).toEqual(['a.vlcareer']);
  });
});

describe('starting from the library', () => {
  // 'open' stands for the career that is open, which is accepted only while it has no pilot. The
  // last argument records when the start is complete.
  const start = (slot: CareerSlot | 'open', file: string) =>
    service.startFromLibrary({ slot }, { generatedAt: NOON }, file, () => void hooks.push('opened'));

  test.each([2, 'open'] as const)('into slot %s brings an older career to today', (slot) => {
    repos.flightLog.insert(loggedFlight());
    // Without the column and the record of migration 18, the copy is an older career. Opening it
    // has to bring the portrait column back, which then reads as null.
    const file = forgeArchive('ALTER TABLE pilot DROP COLUMN portrait; DELETE FROM _migrations WHERE version = 18');
    expect(() => start('open', file)).toThrow('This career already has a pilot.');
    // Removes the pilot, so that the open career can take the archive; the copy was forged before
    // and still has its pilot.
    repos.pilot.reset();
    vi.useFakeTimers({ toFake: ['Date'], now: NOON + 5000 });
    start(slot, file);
    // The archive counts as generated at NOON and the clock stands 5,000 ms later, so its times
    // move on by 5,000: an arrival at NOON becomes NOON + 5000.
    expect(repos.flightLog.listForPilot(1)).toMatchObject([{ actualArrivalAt: NOON + 5000 }]);
    expect(repos.pilot.get()).toMatchObject({ name: 'Ada Reyes', portrait: null });
    // The list was not emptied, so this also shows that the refused start above called no hook.
    expect(hooks).toEqual(['leave', 'enter', 'opened']);
  });

  test('a career that will not open is taken back out of its slot', () => {
    // This archive gets past the import and fails on opening, when the slot is already in use, so
    // the record and the files have to be removed again.
    expect(() => start(2, forgeArchive(UNOPENABLE))).toThrow('That career could not be opened.');
    expectOnlyTheFirstCareer();
  });

  // The two edits fail at different points: the changed money at the import checks, the other only
  // on opening. In both cases the open career must be as it was.
  test.each(['UPDATE pilot SET money = 1', UNOPENABLE])('a reset career keeps what it holds after "%s"', (edit) => {
    const file = forgeArchive(edit);
    repos.pilot.reset();
    // With the pilot gone, this setting is what shows that the career's own contents were kept and
    // not replaced by a blank file.
    repos.settings.set('schedule.preferred_aircraft', '{"TST":"A320"}');
    expect(() => start('open', file)).toThrow();
    expect([repos.pilot.get(), repos.settings.get('schedule.preferred_aircraft')]).toEqual([null, '{"TST":"A320"}']);
  });
});
