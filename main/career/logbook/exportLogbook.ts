/*
 * Builds the export text from the pilot's flights, asks for a path and writes the file there.
 */
import { writeFile } from 'node:fs/promises';
import { desktop } from '#main/platform/shell.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { LogbookExportFormat } from '#shared/flights/flightLog.ts';
import { logbookExportFilename, toLogbookCsv, toLogbookJson } from './exportFormats.ts';
import { buildExportRow } from './exportRow.ts';

/** Saves the logbook where the player chooses. Answers the path, or null without a pilot or when they cancel. */
export async function exportLogbook(repos: Repositories, format: LogbookExportFormat): Promise<string | null> {
  const pilot = repos.pilot.get();
  if (!pilot) return null;
  const rows = repos.flightLog.listForPilot(pilot.id).map((entry) => buildExportRow(entry, repos));
  // Checked before the dialog, so a player with no flights is not asked for a path first.
  if (rows.length === 0) throw new Error('Your logbook is empty, nothing to export.');

  // One reading of the clock dates both the JSON contents and the suggested file name, so the two
  // cannot disagree around midnight.
  const now = Date.now();
  const contents = format === 'csv' ? toLogbookCsv(rows) : toLogbookJson(rows, now);
  const path = await desktop().showSaveDialog({
    title: 'Export logbook',
    defaultPath: logbookExportFilename(format, now),
    filters: [{ name: format.toUpperCase(), extensions: [format] }],
  });
  if (!path) return null;
  // An existing file at the path is replaced. A failed write rejects, so a returned path means
  // that the file was written.
  await writeFile(path, contents, 'utf8');
  return path;
}
