/*
 * Collects a snapshot of the running program: versions, platform, git commit, row counts of a
 * fixed list of career tables, and data versions kept in app_settings. Reads that touch git or the
 * database go through orNull, so one failure costs one fact. The commit is looked up once per
 * process, while counts and versions are read anew on each call.
 */
import { execFileSync } from 'node:child_process';
import { desktop } from '#main/platform/shell.ts';
import { getDatabase } from '#main/store/careerFile.ts';
import type { DebugInfo } from '#shared/debugTools.ts';
import { errorMessage } from '#shared/errorMessage.ts';

const COUNTED_TABLES = [
  'airport',
  'aircraft_type',
  'airline',
  'airline_hub',
  'airline_fleet',
  'airline_destination',
  'airport_runway',
  'airport_frequency',
  'pilot',
  'pilot_license',
  'pilot_aircraft',
  'active_flight',
  'charter_contract',
  'byo_charter_contract',
  'airline_schedule',
  'flight_log',
  'transaction_log',
  'app_settings',
];
const SEED_VERSION_KEYS = ['world_data_version', 'airline_data_version'];

/**
 * Undefined means not looked up yet and null means looked up in vain, so a failed git call is not
 * repeated either.
 */
let gitCommit: string | null | undefined;

export function debugInfo(): DebugInfo {
  const { appVersion, runtime, platform } = desktop();
  if (gitCommit === undefined) gitCommit = orNull(readGitCommit);
  // A table that cannot be counted stays in the list with null rows, whereas a version key without
  // a row is dropped by flatMap.
  return {
    appVersion,
    shellVersion: runtime.version,
    runtimeVersion: process.versions.node,
    gitCommit,
    platform,
    arch: process.arch,
    tables: COUNTED_TABLES.map((name) => ({ name, rows: orNull(() => countRows(name)) })),
    seeds: SEED_VERSION_KEYS.flatMap((key) => orNull(() => seedVersion(key)) ?? []),
  };
}

function countRows(table: string): number | undefined {
  // SQLite cannot bind a table name as a parameter, so the name goes into the SQL text and must
  // come from COUNTED_TABLES.
  return getDatabase().prepare<[], number>(`SELECT COUNT(*) FROM ${table}`).pluck().get();
}

function seedVersion(key: string): DebugInfo['seeds'][number] | undefined {
  const sql = 'SELECT key, value AS version, updated_at AS updatedAt FROM app_settings WHERE key = ?';
  return getDatabase().prepare<[string], DebugInfo['seeds'][number]>(sql).get(key);
}

function readGitCommit(): string | undefined {
  // The call blocks the process while git runs, hence the limit of one second.
  const options = { cwd: import.meta.dirname, encoding: 'utf8', timeout: 1_000 } as const;
  return (
    execFileSync('git', ['rev-parse', '--short', 'HEAD'], { ...options, stdio: ['ignore', 'pipe', 'ignore'] }).trim() ||
    undefined
  );
}

/** One fact that cannot be read does not spoil the report. */
function orNull<Fact>(read: () => Fact | undefined): Fact | null {
  try {
    return read() ?? null;
  } catch (error) {
    console.debug('[debug] not readable:', errorMessage(error));
    return null;
  }
}
