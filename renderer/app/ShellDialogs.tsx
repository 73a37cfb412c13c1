import { useSyncExternalStore } from 'react';
import type { BrowserDesktop } from '#renderer/platform/browserDesktop.ts';
import { FileChooser } from './shellDialogs/FileChooser.tsx';
import { MessageDialog } from './shellDialogs/MessageDialog.tsx';

/** The browser shell's message boxes and file choosers. Electron has native ones, so there this draws nothing. */
export function ShellDialogs() {
  return window.browserDesktop ? <OpenDialogs desktop={window.browserDesktop} /> : null;
}

function OpenDialogs({ desktop }: { desktop: BrowserDesktop }) {
  const dialogs = useSyncExternalStore(desktop.onDialogs, desktop.openDialogs);
  return dialogs.map((dialog) =>
    dialog.kind === 'message' ? (
      <MessageDialog key={dialog.id} box={dialog.box} answer={(button) => desktop.answerBox(dialog.id, button)} />
    ) : (
      <FileChooser key={dialog.id} chooser={dialog} desktop={desktop} />
    ),
  );
}
