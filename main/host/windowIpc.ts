import { safeExternalUrl } from '#main/platform/externalLinks.ts';
import { desktop } from '#main/platform/shell.ts';

/** The window's chrome and the system browser. A refused link is no fault of the program, so these log nothing. */
export function registerWindowIpc(): void {
  const shell = desktop();
  shell.serve('window:minimize', async () => shell.window?.minimize());
  shell.serve('window:toggle-maximize', async () => shell.window?.toggleMaximize());
  shell.serve('window:close', async () => void shell.window?.close());
  shell.serve('shell:open-external', async ([address]) => shell.openExternal(safeExternalUrl(String(address)).href));
}
