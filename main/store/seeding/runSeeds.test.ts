/*
 * Runs the seeding again on a career that already holds the small test world, then reads the
 * result through the repositories or plain SQL. A step writes only when it is due, so tests make
 * one due first: `outdate` spoils the stored versions and `ship` swaps the resource files the
 * seeds come from. They then check that ids and the player's references survive, and that a failed
 * run leaves no trace.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { beforeEach, expect, test } from 'vitest';
import { installMemoryShell } from '#main/platform/memory/MemoryShell.ts';
import { desktop } from '#main/platform/shell.ts';
import { getDatabase } from '../careerFile.ts';
import { AirlineRepository } from '../repositories/world/AirlineRepository.ts';
import { longestRunwayLookup } from '../repositories/world/AirportRepository.ts';
import type { Repositories } from '../repositories.ts';
import { AIRPORT_ICAO_COLUMNS } from '../schema/dataMigrations.ts';
import { Sql } from '../sqlite/Sql.ts';
import { writeSmallWorld } from '../testing/smallWorld.ts';
import { createTestPilot, openTestCareer } from '../testing/testCareer.ts';
import { runSeeds } from './runSeeds.ts';

let repos: Repositories;
/**
 * All three version keys end this way, and '0' equals none of the current versions, so each step
 * sees a mismatch.
 */
const outdate = () => getDatabase().exec("UPDATE app_settings SET value = '0' WHERE key LIKE '%_data_version'");
/**
 * Has to run before runSeeds. The folder is taken from the shell installed at that moment, and the
 * new shell then points to the resources rewritten there.
 */
const ship = (overrides: Record<string, string>) =>
  installMemoryShell({ resourceDir: writeSmallWorld(join(desktop().userDataDir, 'resources'), overrides) });

beforeEach(() => {
  ({ repos } = openTestCareer({ world: 'small' }));
});

test('the seeded world reads back, without the codes that resolve to nothing', () => {
  expect(repos.airlines.listEligible(10)).toMatchObject([
    {
      icao: 'TST',
      hubIcaos: ['EGLL'],
      destinationIcaos: ['EHAM', 'LFPG'],
      fleet: [
        { aircraftCode: 'B738', count: 20 },
        { aircraftCode: 'A320', count: 10 },
      ],
    },
  ]);
  expect(repos.airports.findByIata('LHR')).toMatchObject({ icao: 'EGLL', elevationFt: 100, scheduled: true });
  expect(repos.airports.listConnecting()).toHaveLength(4);
  expect(repos.airports.listFrequencies('EGLL').map(({ mhz }) => mhz)).toEqual([128.075, 118.5, 118.7, 121.6]);
  expect(repos.airports.listRunways('EGTF').map(({ leId }) => leId)).toEqual(['12', '06', '01']);
  expect(['EGTF', 'ZZZZ'].map(longestRunwayLookup(repos.airports))).toEqual([914, null]);
  expect(repos.aircraft.listByCategory('supersonic')).toMatchObject([{ code: 'CONC', simbriefType: '' }]);
});

test('an up-to-date career is not written; an outdated one is refreshed in place', () => {
  const { id } = repos.airlines.findByIcao('TST') ?? {};
  const pilot = createTestPilot(repos, { currentAirlineId: id ?? null });
  // The edit alters neither the row count nor the version, so isDue does not notice it and the
  // name stays until `outdate`.
  getDatabase().exec("UPDATE airline SET name = 'Edited'");
  // total_changes() counts the rows this connection has inserted, updated or deleted, so an equal
  // figure shows that the run wrote nothing.
  const changes = () => new Sql(getDatabase()).total('SELECT total_changes()');
  const before = changes();
  runSeeds(getDatabase());
  expect(changes()).toBe(before);

  outdate();
  runSeeds(getDatabase());
  expect(repos.airlines.findByIcao('TST')).toMatchObject({ id, name: 'Test Air' });
  expect(repos.airports.listRunways('EGLL')).toHaveLength(1);
  expect(repos.pilot.get()).toEqual(pilot);
});

test('a refresh assigns no code that the logbook refers to, which would search it once for each airport and type', () => {
  // An UPDATE OF trigger fires when its column is named in SET, even if the value stays the same,
  // so these catch an upsert that assigns the key needlessly.
  getDatabase().exec(`
    CREATE TEMP TRIGGER airport_key AFTER UPDATE OF icao ON airport BEGIN SELECT RAISE(ABORT, 'assigned'); END;
    CREATE TEMP TRIGGER type_key AFTER UPDATE OF code ON aircraft_type BEGIN SELECT RAISE(ABORT, 'assigned'); END`);
  outdate();
  expect(() => runSeeds(getDatabase())).not.toThrow();
});

test('fuller data reaches a career without a version being raised', () => {
  ship({ 'airport_frequencies.json': '[{"icao":"EHAM","type":"TWR","mhz":119.225}]' });
  runSeeds(getDatabase());
  expect(repos.airports.listFrequencies('EHAM')).toMatchObject([{ mhz: 119.225 }]);
});

test.each([
  ['its own airports', ''],
  ['no airports', 'DELETE FROM airport_runway; DELETE FROM airport_frequency; DELETE FROM airport'],
  [
    'both codes',
    "INSERT INTO airport (icao, name, city, country, latitude, longitude) VALUES ('EGZZ', '', '', '', 0, 0)",
  ],
])('a career with %s follows an airport to its new code', (_name, preparation) => {
  const db = getDatabase();
  createTestPilot(repos);
  db.exec(`INSERT INTO inbox_pending VALUES ('1', 'mail-airline-offer', '', NULL, '{"baseIcao":"EGLL"}', 0)`);
  db.exec(`PRAGMA foreign_keys = OFF; ${preparation}; PRAGMA foreign_keys = ON`);
  const airports = readFileSync(join(desktop().resourceDir, 'airports.json'), 'utf8');
  ship({ 'airports.json': airports.replace('"icao":"EGLL"', '"icao":"EGZZ","retired":"EGLL"') });
  runSeeds(db);

  expect(repos.airports.count()).toBe(5);
  expect(repos.airports.findByIata('LHR')?.icao).toBe('EGZZ');
  expect(repos.pilot.get()).toMatchObject({ homeBaseIcao: 'EGZZ', currentLocationIcao: 'EGZZ' });
  // The airline step is not due here, so the hub has to be changed by the code move and not by a
  // fresh seeding.
  expect(repos.airlines.findByIcao('TST')?.hubIcaos).toEqual(['EGZZ']);
  // A code inside JSON text is out of reach for foreign keys, so it needs a check of its own.
  expect(new Sql(db).value('SELECT meta FROM inbox_pending')).toBe('{"baseIcao":"EGZZ"}');
  expect(db.pragma('foreign_key_check')).toEqual([]);
});

test('no column that holds an airport is left out when a code changes', () => {
  // Takes the columns from the live schema, so a new one ending in _icao fails the test until
  // AIRPORT_ICAO_COLUMNS names it. The airport table's own icao column has no such ending.
  const inSchema = new Sql(getDatabase()).values<string>(`
    SELECT t.name || '.' || c.name FROM sqlite_schema t, pragma_table_info(t.name) c
    WHERE t.type = 'table' AND c.name GLOB '*_icao' AND c.name <> 'airline_icao'`);
  const moved = Object.entries(AIRPORT_ICAO_COLUMNS).flatMap(([table, names]) =>
    names.map((name) => `${table}.${name}`),
  );
  expect(moved.sort()).toEqual(inSchema.sort());
});

test('an unreadable airline file costs no airline its network', () => {
  const airlines = repos.airlines.listAll();
  // With airlines already stored, an incomplete read keeps the step from being due, so their hubs
  // and fleets are not deleted.
  ship({ 'airlines_north_america.json': '{ cut short' });
  runSeeds(getDatabase());
  expect(new AirlineRepository(getDatabase()).listAll()).toEqual(airlines);
});

test('a run that fails part-way changes nothing', () => {
  outdate();
  // The airport step replaces the four frequencies with none before the airline step meets the bad
  // row, so finding four again shows the rollback.
  ship({ 'airport_frequencies.json': '[]', 'airlines_africa.json': '[{"icao":"BAD","name":"Bad","size":1.5}]' });
  expect(() => runSeeds(getDatabase())).toThrow();
  expect(repos.airports.listFrequencies('EGLL')).toHaveLength(4);
});
