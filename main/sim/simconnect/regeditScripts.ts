/*
 * Points the `regedit` library at the copy of its scripts outside the application archive, for
 * packaged builds on Windows only; a failure is logged and not thrown.
 */
import { dirname, join } from 'node:path';
import { desktop } from '#main/platform/shell.ts';
import { requireInsideLibrary } from './libraryModules.ts';

interface RegistryReader {
  setExternalVBSLocation(folder: string): string;
}

/** The registry reader runs scripts through the Windows script host, which cannot see inside the application archive. */
export function useUnpackedRegeditScripts(): void {
  if (desktop().platform !== 'win32' || desktop().isDevelopment) return;
  try {
    const libraryRequire = requireInsideLibrary();
    const readerFolder = dirname(libraryRequire.resolve('regedit'));
    // The pattern needs a slash after `app.asar`, so a path that already runs through
    // `app.asar.unpacked` is left as it is.
    const scripts = join(readerFolder.replace(/\bapp\.asar(?=[\\/])/, 'app.asar.unpacked'), 'vbs');
    const reader: RegistryReader = libraryRequire('regedit');
    if (reader.setExternalVBSLocation(scripts) !== 'Folder found and set') {
      console.warn(`[sim] registry scripts not found at ${scripts}; registry lookups will fail`);
    }
  } catch (error) {
    console.warn('[sim] the registry reader was not pointed at its unpacked scripts:', error);
  }
}
