/*
 * Saves a career, open or not, as an archive file. Both ways in find the pilot's name first, and
 * fail if there is none, then share one path: copy the database to scratch, check its size, read
 * it, pack it and put it in place of the target. The target is not touched until the whole archive
 * is in memory.
 */
import { readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { desktop } from '#main/platform/shell.ts';
import type { CareerExportResult } from '#shared/careers/careerArchive.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { getDatabase } from '../careerFile.ts';
import { renameWithRetry } from '../renameWithRetry.ts';
import type { Repositories } from '../repositories.ts';
import { schemaVersionOf } from '../schema/migrations.ts';
import type { Connection } from '../sqlite/connection.ts';
import { Sql } from '../sqlite/Sql.ts';
import { FORMAT, MAX_SNAPSHOT_BYTES, packCareerArchive } from './archiveFormat.ts';
import { withCareerFile } from './pilotSummary.ts';
import { withScratch } from './scratch.ts';

const GB = 1024 ** 3;
const NO_CAREER = 'There is no career to back up yet.';

export function requirePilotToExport(repos: Repositories): Pilot {
  const pilot = repos.pilot.get();
  if (!pilot) throw new Error(NO_CAREER);
  return pilot;
}

/** Writes the open career to an archive. */
export function exportCareer(repos: Repositories, targetPath: string): CareerExportResult {
  return writeCareerArchive(getDatabase(), requirePilotToExport(repos).name, targetPath);
}

/** Writes a career that is not open to an archive. */
export function exportCareerFile(databasePath: string, targetPath: string): CareerExportResult {
  return withCareerFile(databasePath, (db) => {
    const pilotName = new Sql(db).value<string>('SELECT name FROM pilot LIMIT 1');
    if (pilotName === null) throw new Error(NO_CAREER);
    return writeCareerArchive(db, pilotName, targetPath);
  });
}

/** A career file that no import would take is worse than none: the player would rely on it. */
function assertImportable(bytes: number): void {
  if (bytes <= MAX_SNAPSHOT_BYTES) return;
  // Rounds up to a tenth, so a career just over the limit reads as 1.1 GB and not as the 1 GB that
  // would have fitted.
  const gigabytes = Math.ceil((bytes / GB) * 10) / 10;
  throw new Error(
    `This career takes up ${gigabytes} GB. A career file can hold ${MAX_SNAPSHOT_BYTES / GB} GB, so it was not saved.`,
  );
}

function writeCareerArchive(db: Connection, pilotName: string, targetPath: string): CareerExportResult {
  const snapshot = withScratch('snapshot', (scratch) => {
    // VACUUM INTO writes one complete, compacted database file, including changes that are still
    // in the write-ahead log. Copying the main file alone could miss those.
    new Sql(db).run('VACUUM INTO ?', scratch);
    // Measured on disk, so that an oversized career is refused before it is read into memory.
    assertImportable(statSync(scratch).size);
    return readFileSync(scratch);
  });
  const archive = packCareerArchive(snapshot, {
    format: FORMAT,
    appVersion: desktop().appVersion,
    schemaVersion: schemaVersionOf(db),
    exportedAt: Date.now(),
    pilotName,
  });
  replaceFile(targetPath, archive);
  return { path: targetPath, bytes: archive.length };
}

/** The target may be an earlier archive, which a write that fails half-way must not destroy. */
function replaceFile(path: string, content: Buffer): void {
  // The partial file lies beside the target, so the rename stays on one volume and replaces the
  // old archive in one step.
  const partial = `${path}.part`;
  try {
    writeFileSync(partial, content);
    renameWithRetry(partial, path);
  } finally {
    // After a successful rename there is nothing left to remove, and force keeps that from being
    // an error.
    rmSync(partial, { force: true });
  }
}
