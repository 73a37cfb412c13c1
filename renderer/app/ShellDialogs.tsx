import { useSyncExternalStore } from 'react';
import type { MessageBox } from '#api/desktop.ts';
import type { BrowserDesktop } from '#renderer/platform/browserDesktop.ts';
import { LINK_LOST } from '#renderer/platform/SocketTransport.ts';
import { FileChooser } from './shellDialogs/FileChooser.tsx';
import { MessageDialog } from './shellDialogs/MessageDialog.tsx';
import { useLeavePageQuestion } from './useLeavePageQuestion.ts';

const LINK_LOST_BOX: MessageBox = { type: 'warning', title: 'Link lost', message: LINK_LOST, buttons: ['Close'] };

/** The browser shell's boxes, choosers and closing question. Electron has native ones, so there this does nothing. */
export function ShellDialogs() {
  return window.browserDesktop ? <OpenDialogs desktop={window.browserDesktop} /> : null;
}

function OpenDialogs({ desktop }: { desktop: BrowserDesktop }) {
  useLeavePageQuestion();
  const dialogs = useSyncExternalStore(desktop.onDialogs, desktop.openDialogs);
  const isLost = useSyncExternalStore(desktop.onLossChanged, desktop.isLost);
  // A box that is open may say why the program has ended.
  if (isLost && dialogs.length === 0) return <MessageDialog box={LINK_LOST_BOX} answer={async () => {}} />;
  return dialogs.map((dialog) =>
    dialog.kind === 'message' ? (
      <MessageDialog key={dialog.id} box={dialog.box} answer={(button) => desktop.answerBox(dialog.id, button)} />
    ) : (
      <FileChooser key={dialog.id} chooser={dialog} desktop={desktop} />
    ),
  );
}
