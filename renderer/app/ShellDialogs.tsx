import { useSyncExternalStore } from 'react';
import type { BrowserDesktop } from '#renderer/platform/browserDesktop.ts';
import { FileChooser } from './shellDialogs/FileChooser.tsx';
import { MessageDialog } from './shellDialogs/MessageDialog.tsx';
import { useLeavePageQuestion } from './useLeavePageQuestion.ts';

/** The browser shell's boxes, choosers and closing question. Electron has native ones, so there this does nothing. */
export function ShellDialogs() {
  return window.browserDesktop ? <OpenDialogs desktop={window.browserDesktop} /> : null;
}

function OpenDialogs({ desktop }: { desktop: BrowserDesktop }) {
  useLeavePageQuestion();
  const dialogs = useSyncExternalStore(desktop.onDialogs, desktop.openDialogs);
  return dialogs.map((dialog) =>
    dialog.kind === 'message' ? (
      <MessageDialog key={dialog.id} box={dialog.box} answer={(button) => desktop.answerBox(dialog.id, button)} />
    ) : (
      <FileChooser key={dialog.id} chooser={dialog} desktop={desktop} />
    ),
  );
}
