/*
 * Finds a browser by testing full paths in order of preference; the first that exists wins, and
 * null means that none did.
 */
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The installed Chrome, Edge or Chromium; `VL_BROWSER` names one that lies elsewhere. */
export function findBrowser(): string | null {
  // The variable's path is returned without a look at the disk; an empty one counts as unset.
  return process.env.VL_BROWSER || (candidates().find((path) => existsSync(path)) ?? null);
}

function candidates(): string[] {
  const { env, platform } = process;
  if (platform === 'win32') {
    const roots = [env.PROGRAMFILES, env['PROGRAMFILES(X86)'], env.LOCALAPPDATA].filter((root) => root !== undefined);
    // The program varies slowest: Chrome is tried under each root before Edge is.
    return [
      'Google/Chrome/Application/chrome.exe',
      'Microsoft/Edge/Application/msedge.exe',
      'Chromium/Application/chrome.exe',
    ].flatMap((program) => roots.map((root) => join(root, program)));
  }
  if (platform === 'darwin') {
    return ['Google Chrome', 'Microsoft Edge', 'Chromium'].map(
      (name) => `/Applications/${name}.app/Contents/MacOS/${name}`,
    );
  }
  // An empty entry would leave a bare name, looked up in the current folder.
  const folders = (env.PATH ?? '').split(delimiter).filter(Boolean);
  return ['google-chrome', 'google-chrome-stable', 'microsoft-edge', 'chromium', 'chromium-browser'].flatMap((name) =>
    folders.map((folder) => join(folder, name)),
  );
}
