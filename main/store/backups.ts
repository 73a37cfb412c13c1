import { copyFileSync, existsSync, mkdirSync, readdirSync, rmSync, statSync, utimesSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { DAY_MS, MINUTE_MS, SECOND_MS } from '#shared/math/durations.ts';
import { threeDigits } from '#shared/text/threeDigits.ts';
import { careerFiles, getDatabase } from './careerFile.ts';
import { foldInLogs } from './foldInLogs.ts';
import { renameWithRetry } from './renameWithRetry.ts';
import type { Repositories } from './repositories.ts';
import type { Connection } from './sqlite/connection.ts';
import { reportIfDamage } from './sqlite/corruption.ts';
import { setAsideAsCorrupt, stampedPath } from './sqlite/databaseFiles.ts';
import { assertSound } from './sqlite/soundness.ts';

const AUTO_BACKUP_EVERY_FLIGHTS = 5;
const AUTO_BACKUP_MAX_AGE_MS = 14 * DAY_MS;
const KEEP_PER_KIND = 3;

const FILE_PREFIX = { 'pre-migration': 'pre', auto: 'auto', 'pre-import': 'import' } as const;
type BackupKind = keyof typeof FILE_PREFIX;

const KIND_BY_PREFIX = new Map<string, BackupKind>(
  Object.entries(FILE_PREFIX).map(([kind, prefix]) => [prefix, kind as BackupKind]),
);
const BACKUP_NAME = /^([a-z]+)-(\d+)-.+\.db$/;

export interface CareerBackup {
  path: string;
  kind: BackupKind;
  /** The schema version before a migration; for an automatic backup the logbook's flight count, or 0 for a new pilot. */
  marker: number;
  /** The file's modification time. */
  createdAt: number;
  bytes: number;
}

function describeBackup(folder: string, name: string): CareerBackup | null {
  const [, prefix = '', marker] = BACKUP_NAME.exec(name) ?? [];
  const kind = KIND_BY_PREFIX.get(prefix);
  if (!kind) return null;
  const path = join(folder, name);
  try {
    const { mtimeMs, size } = statSync(path);
    return { path, kind, marker: Number(marker), createdAt: mtimeMs, bytes: size };
  } catch (error) {
    console.warn(`[db] skipping unreadable backup ${path}:`, error);
    return null;
  }
}

/** A career's backups of every kind, newest first; the selected one's unless another folder is named. */
export function listBackups(folder = careerFiles().backups): CareerBackup[] {
  if (!existsSync(folder)) return [];
  return readdirSync(folder)
    .flatMap((name) => describeBackup(folder, name) ?? [])
    .sort((a, b) => b.createdAt - a.createdAt || b.path.localeCompare(a.path));
}

function rotateOut({ path }: CareerBackup): void {
  try {
    rmSync(path);
  } catch (error) {
    console.debug(`[db] leaving ${path} for the next pruning:`, error);
  }
}

/** That of a new pilot lives only while it is the newest, and pushes out none of a pilot who flew. */
function pruneBackups(kind: BackupKind): void {
  const ofKind = listBackups().filter((backup) => backup.kind === kind);
  const flown = ofKind.filter(({ marker }) => kind !== 'auto' || marker > 0);
  const kept = [...ofKind.slice(0, 1), ...flown.slice(0, KEEP_PER_KIND)];
  for (const backup of ofKind) if (!kept.includes(backup)) rotateOut(backup);
}

/** A plain copy lacks whatever is still in the write-ahead log, so the log must be folded in first. */
function copyAfterCheckpoint(db: Connection, target: string): void {
  const isBusy = db.pragma('wal_checkpoint(TRUNCATE)', { simple: true }) !== 0;
  if (isBusy) throw new Error('The write-ahead log could not be checkpointed.');
  copyFileSync(careerFiles().database, target);
}

function writeCopy(db: Connection, target: string): void {
  try {
    db.prepare('VACUUM INTO ?').run(target);
  } catch (vacuumError) {
    // Copies of a damaged file would count as backups, and in time rotate every sound one out.
    assertSound(db);
    console.warn('[db] compacted copy failed, copying the file instead:', vacuumError);
    copyAfterCheckpoint(db, target);
  }
}

/** Leaves a whole copy at `target` or nothing, even if the process is killed: recovery would trust half a backup. */
function writeWholeCopy(db: Connection, target: string): void {
  const partial = join(dirname(target), 'backup.part');
  const clear = () => {
    for (const leftover of [partial, `${partial}-journal`]) rmSync(leftover, { force: true });
  };
  clear();
  try {
    writeCopy(db, partial);
    renameWithRetry(partial, target);
  } finally {
    clear();
  }
}

/** A backup that fails never stops its caller: it answers null and rotates nothing out. */
function writeBackup(db: Connection, kind: BackupKind, marker: number): string | null {
  const { database, backups } = careerFiles();
  if (!existsSync(database)) return null;
  try {
    mkdirSync(backups, { recursive: true });
    const target = stampedPath(join(backups, `${FILE_PREFIX[kind]}-${threeDigits(marker)}-`), '.db');
    writeWholeCopy(db, target);
    pruneBackups(kind);
    return target;
  } catch (error) {
    console.error(`[db] ${kind} backup failed:`, error);
    reportIfDamage(db, error);
    return null;
  }
}

export function backupBeforeMigration(db: Connection, fromVersion: number): string | null {
  return writeBackup(db, 'pre-migration', fromVersion);
}

function shouldAutoBackup(previous: CareerBackup | null, flightCount: number, now: number): boolean {
  // One from before the first flight holds nothing that was flown.
  if (!previous || previous.marker === 0) return true;
  const flownSince = flightCount - previous.marker;
  // A flight has just been logged, so a logbook that is no longer was emptied meanwhile, perhaps for another pilot.
  return (
    flownSince <= 0 || flownSince >= AUTO_BACKUP_EVERY_FLIGHTS || now - previous.createdAt >= AUTO_BACKUP_MAX_AGE_MS
  );
}

/** Those written while the PC's clock was ahead would count as the newest, and rotate out each one that follows. */
function dateBackFutureBackups(now: number): void {
  const ahead = listBackups().filter(({ createdAt }) => createdAt > now + MINUTE_MS);
  for (const [place, { path }] of ahead.entries()) {
    const at = new Date(now - (place + 1) * SECOND_MS);
    utimesSync(path, at, at);
  }
}

function autoBackup(
  db: Connection,
  flightCount: number,
  isDue: (previous: CareerBackup | null) => boolean,
): string | null {
  try {
    dateBackFutureBackups(Date.now());
    const previous = listBackups().find(({ kind }) => kind === 'auto') ?? null;
    return isDue(previous) ? writeBackup(db, 'auto', flightCount) : null;
  } catch (error) {
    console.error('[db] auto backup failed:', error);
    return null;
  }
}

/** Writes the automatic backup when one is due. Call it outside any transaction. */
export function maybeAutoBackup(db: Connection, flightCount: number): string | null {
  return autoBackup(db, flightCount, (previous) => shouldAutoBackup(previous, flightCount, Date.now()));
}

/** For a career that has just got its pilot: neither damage nor a lost log must bring back the one from before a reset. */
export function backUpNewPilot(repos: Repositories): void {
  if (!repos.pilot.get()) return;
  foldInLogs();
  // A ready-made career brings flights with it, but the player has flown none of them.
  autoBackup(getDatabase(), 0, () => true);
}

/** Copies a backup into the selected career's place, keeping what was there. The connection must be closed. */
export function restoreBackup(backup: CareerBackup): void {
  const { database } = careerFiles();
  setAsideAsCorrupt(database);
  mkdirSync(dirname(database), { recursive: true });
  copyFileSync(backup.path, database);
}
