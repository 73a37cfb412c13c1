/*
 * Registers the handlers through which the page lists, switches, creates, deletes, exports and
 * imports careers. Most pass their checked arguments to `CareerService`; those that need a file
 * first show a dialog, and a cancelled dialog answers null. An import takes two calls, inspect and
 * then confirm, which share the picked path.
 */
import { join } from 'node:path';
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import { desktop } from '#main/platform/shell.ts';
import { CAREER_ARCHIVE_EXTENSION, careerArchiveFilename, isCareerArchive } from '#shared/careers/careerArchive.ts';
import { createPilotInputSchema } from '#shared/pilot/createPilotInputSchema.ts';
import type { Repositories } from '../repositories.ts';
import { exportCareer, requirePilotToExport } from '../transfer/exportCareer.ts';
import { readCareerArchive } from '../transfer/importCareer.ts';
import type { CareerService } from './CareerService.ts';

const FILE_FILTER = { name: 'Velantra career', extensions: [CAREER_ARCHIVE_EXTENSION] };

/**
 * The slot passes unchecked here because `CareerService.create` itself refuses a value that is no
 * slot or one already taken. Without `tutorialSeen` the list is empty, and the new career gets no
 * such setting.
 */
const createRequest = z.object({
  slot: z.unknown(),
  pilot: createPilotInputSchema,
  tutorialSeen: z.array(z.string()).default([]),
});

function chooseExportPath(title: string, pilotName: string): Promise<string | null> {
  const defaultPath = join(desktop().documentsDir, careerArchiveFilename(pilotName, Date.now()));
  return desktop().showSaveDialog({ title, defaultPath, filters: [FILE_FILTER] });
}

/**
 * An unset or empty variable falls through to the dialog, and outside development it is not read.
 */
async function chooseArchive(): Promise<string | null> {
  const scripted = desktop().isDevelopment ? process.env.VL_DEBUG_PICK_FILE : undefined;
  return scripted || desktop().showOpenDialog({ title: 'Import career', filters: [FILE_FILTER] });
}

export function registerCareersIpc(careers: CareerService): void {
  // The page never names the file to import: it can only confirm the one the player picked here.
  let pendingImport: string | null = null;

  handle('careers:overview', [], () => careers.overview());
  handle('careers:switch', [z.string()], (id) => careers.switchTo(id));
  handle('careers:create', [createRequest], (request) => careers.create(request));
  handle('careers:delete', [z.string()], (id) => careers.remove(id));

  handle('careers:export', [z.string()], async (id) => {
    const path = await chooseExportPath('Export career', careers.pilotNameOf(id));
    return path ? careers.exportTo(id, path) : null;
  });

  handle('careers:inspect-import', [], async () => {
    const path = await chooseArchive();
    const preview = path ? readCareerArchive(path) : null;
    // Set only after the archive has been read, so an unreadable file never becomes the pending
    // one. Cancelling the dialog sets null, which withdraws an earlier pick.
    pendingImport = path;
    return preview;
  });

  handle('careers:import', [z.unknown()], (slot) => {
    if (!pendingImport) throw new Error('Choose a career file first, then confirm the import.');
    const preview = careers.importInto(slot, pendingImport);
    // Cleared only on success: after a refusal, such as a taken slot, the player can confirm again
    // with another slot without picking the file anew.
    pendingImport = null;
    return preview;
  });

  handle('careers:reveal', [z.unknown()], (path) => {
    if (typeof path === 'string' && isCareerArchive(path)) desktop().revealInFolder(path);
  });
}

export function registerCareerArchiveIpc(repos: Repositories): void {
  handle('career:back-up', [], async () => {
    // The pilot is required before the dialog opens, so a failure there comes before the player is
    // asked for a path.
    const path = await chooseExportPath('Back up career', requirePilotToExport(repos).name);
    return path ? exportCareer(repos, path) : null;
  });
}
