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

/** Whether a dialog is on show. */
export function useDialogOpen(): boolean {
  return useIsShown('[aria-modal="true"]');
}
