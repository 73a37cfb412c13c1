import { useSyncExternalStore } from 'react';

function watchDocument(onChange: () => void): () => void {
  const observer = new MutationObserver(onChange);
  observer.observe(document.body, { childList: true, subtree: true });
  return () => observer.disconnect();
}

/** Whether a modal dialog is on show: of either role, unless one is named. */
export function useDialogOpen(role?: 'dialog' | 'alertdialog'): boolean {
  const selector = `[role${role ? `="${role}"` : '$="dialog"'}][aria-modal="true"]`;
  return useSyncExternalStore(watchDocument, () => document.querySelector(selector) !== null);
}
