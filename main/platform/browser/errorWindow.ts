import { accessSync, constants, mkdirSync, mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { appWindowArguments } from './browserArguments.ts';
import { launchDetached } from './systemOpener.ts';

/** Keeps the command line well inside the 32,767 characters that Windows allows. */
const MAX_TEXT_LENGTH = 4_000;
const STYLE = 'color-scheme: light dark; font: 14px/1.5 system-ui; white-space: pre-wrap; overflow-wrap: anywhere';

const escapeHtml = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/** Shows a last message in a window that outlives the program; the app window closes with it, or was never opened. */
export function openErrorWindow(program: string, userDataDir: string, title: string, text: string): Promise<void> {
  const heading = escapeHtml(title);
  const html = `<html style="${STYLE}"><title>${heading}</title><h2>${heading}</h2>${escapeHtml(shortened(text))}`;
  const address = `data:text/html;charset=utf-8;base64,${Buffer.from(html).toString('base64')}`;
  return launchDetached(program, [...appWindowArguments(address, profileFolder(userDataDir)), '--window-size=800,600']);
}

/** No browser starts without a profile, and a data folder that cannot be written to is one of the things to report. */
function profileFolder(userDataDir: string): string {
  const usual = join(userDataDir, 'error-window-profile');
  try {
    mkdirSync(usual, { recursive: true });
    accessSync(usual, constants.W_OK);
    return usual;
  } catch {
    return mkdtempSync(join(tmpdir(), 'velantra-error-window-'));
  }
}

/** The end is kept too: it names the log and the backup. */
function shortened(text: string): string {
  const half = MAX_TEXT_LENGTH / 2;
  return text.length > MAX_TEXT_LENGTH ? `${text.slice(0, half)}\n…\n${text.slice(-half)}` : text;
}
