import { createHash } from 'node:crypto';
import { copyFileSync, existsSync, mkdtempSync, renameSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { installMemoryShell, MemoryShell, type MemoryShellOptions } from '#main/platform/memory/MemoryShell.ts';
import { desktop } from '#main/platform/shell.ts';
import { totalXpForLevel } from '#shared/pilot/levels.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { closeDatabase } from '../careerFile.ts';
import { initDatabaseWithRecovery } from '../initDatabase.ts';
import { closeAppDatabase } from '../installation/appDatabase.ts';
import { LEGACY_PATHS } from '../installation/careerPaths.ts';
import type { PilotInsert } from '../repositories/pilot/PilotRepository.ts';
import type { Repositories } from '../repositories.ts';
import { migrations } from '../schema/migrations.ts';
import { runSeeds } from '../seeding/runSeeds.ts';
import { openWriteAhead } from '../sqlite/connection.ts';
import { MigrationLog } from '../sqlite/MigrationLog.ts';
import { writeSmallWorld } from './smallWorld.ts';

export interface TestCareer {
  shell: MemoryShell;
  repos: Repositories;
}

interface TestCareerOptions extends Omit<MemoryShellOptions, 'userDataDir'> {
  /** The small world is EGLL, EHAM, LFPG, KJFK and EGTF, with the airlines TST and OCN and every aircraft type. */
  world?: 'shipped' | 'small';
}

let smallWorldDir: string | undefined;

/** Starts the store on a fresh installation with one seeded career and no pilot, closing any earlier one. */
export function openTestCareer({ world = 'shipped', ...options }: TestCareerOptions = {}): TestCareer {
  closeTestCareer();
  if (world === 'small') {
    smallWorldDir ??= writeSmallWorld(new MemoryShell().userDataDir);
    options.resourceDir = smallWorldDir;
  }
  const shell = installMemoryShell(options);
  plantSeededCareer();
  return { shell, repos: initDatabaseWithRecovery().repos };
}

export function closeTestCareer(): void {
  closeDatabase();
  closeAppDatabase();
}

/** Gives the installed shell's fresh data folder its first career file, so that the store starts without seeding. */
export function plantSeededCareer(): void {
  const { userDataDir, resourceDir } = desktop();
  // A test run's workers share one folder, which goes with the run, so a template is never stale.
  const cacheDir = process.env.VL_TEST_FOLDER ?? dirname(userDataDir);
  const template = join(cacheDir, `seeded-${createHash('sha256').update(resourceDir).digest('hex')}.db`);
  if (!existsSync(template)) writeTemplate(template);
  copyFileSync(template, join(userDataDir, LEGACY_PATHS.dbFile));
}

function writeTemplate(template: string): void {
  const draft = join(mkdtempSync(`${template}-`), 'draft.db');
  openWriteAhead(draft, (db) => {
    const log = new MigrationLog(db, '_migrations');
    for (const migration of migrations) log.apply(migration);
    runSeeds(db);
  }).close();
  if (!existsSync(template)) renameSync(draft, template);
}

/** A pilot at London whose ledger and level are in order, so that the career can be exported and imported. */
export function createTestPilot(repos: Repositories, overrides: Partial<PilotInsert> = {}): Pilot {
  const pilot = repos.pilot.create({
    name: 'Ada Reyes',
    level: 1,
    xp: totalXpForLevel(overrides.level ?? 1),
    money: 5000,
    reputation: 60,
    avatarId: null,
    callsign: null,
    nationality: 'GB',
    careerPath: 'zero',
    homeBaseIcao: 'EGLL',
    currentAirlineId: null,
    initialLicenseCode: 'C172',
    ...overrides,
  });
  const { id: pilotId, money } = pilot;
  if (money !== 0) {
    repos.transactions.insert({
      pilotId,
      category: 'starting_funds',
      amount: money,
      description: 'Starting funds',
      balanceAfter: money,
    });
  }
  return pilot;
}
