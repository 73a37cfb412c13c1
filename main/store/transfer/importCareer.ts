import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { CareerArchivePreview } from '#shared/careers/careerArchive.ts';
import { forgetSeeds } from '../seeding/runSeeds.ts';
import { type Connection, withConnection } from '../sqlite/connection.ts';
import { moveDatabaseFiles } from '../sqlite/databaseFiles.ts';
import { unpackCareerArchive } from './archiveFormat.ts';
import { withScratch } from './scratch.ts';
import { verifyCareer } from './verifyCareer.ts';

/** A change made to a verified career before it lands. */
export type AdjustCareer = (db: Connection) => void;

const MINUTES_PER_TENTH_OF_AN_HOUR = 6;

function openArchive(path: string, scratch: string): CareerArchivePreview {
  if (!existsSync(path)) throw new Error('That career file no longer exists.');
  const { meta, snapshot } = unpackCareerArchive(readFileSync(path));
  writeFileSync(scratch, snapshot);
  const pilot = withConnection(scratch, 'read-write', verifyCareer);
  return {
    path,
    exportedAt: meta.exportedAt,
    appVersion: meta.appVersion,
    pilotName: pilot.name,
    callsign: pilot.callsign,
    level: pilot.level,
    money: pilot.money,
    homeBaseIcao: pilot.homeBaseIcao,
    flights: pilot.flights,
    hours: Math.round(pilot.blockMinutes / MINUTES_PER_TENTH_OF_AN_HOUR) / 10,
    airlineName: pilot.airlineName,
  };
}

/** Verifies an archive and describes it, leaving nothing behind. */
export function readCareerArchive(path: string): CareerArchivePreview {
  return withScratch('incoming', (scratch) => openArchive(path, scratch));
}

/** Verifies and adjusts an archive's career in scratch; only then may `land` move the file to where it belongs. */
export function stageCareerArchive(
  path: string,
  adjust: AdjustCareer | null,
  land: (scratch: string) => void,
): CareerArchivePreview {
  return withScratch('incoming', (scratch) => {
    const preview = openArchive(path, scratch);
    withConnection(scratch, 'read-write', (db) => {
      forgetSeeds(db);
      adjust?.(db);
    });
    land(scratch);
    return preview;
  });
}

/** The career lands at the schema version it was exported with; its first opening migrates and seeds it. */
export function importCareerArchive(
  path: string,
  databasePath: string,
  adjust: AdjustCareer | null,
): CareerArchivePreview {
  if (existsSync(databasePath)) throw new Error('That slot already has a career file.');
  return stageCareerArchive(path, adjust, (scratch) => {
    mkdirSync(dirname(databasePath), { recursive: true });
    moveDatabaseFiles(scratch, databasePath);
  });
}
