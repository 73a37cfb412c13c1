import { useSyncExternalStore } from 'react';

function watchDocument(onChange: () => void): () => void {
  const observer = new MutationObserver(onChange);
  observer.observe(document.body, { childList: true, subtree: true });
  return () => observer.disconnect();
}

/** Whether the document holds an element that the selector matches. */
export function useIsShown(selector: string): boolean {
  return useSyncExternalStore(watchDocument, () => document.querySelector(selector) !== null);
}

/** Whether a modal dialog is on show: of either role, unless one is named. */
export function useDialogOpen(role?: 'dialog' | 'alertdialog'): boolean {
  return useIsShown(`[role${role ? `="${role}"` : '$="dialog"'}][aria-modal="true"]`);
}
