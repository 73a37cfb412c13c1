import { useSyncExternalStore } from 'react';

function watchDocument(onChange: () => void): () => void {
  const observer = new MutationObserver(onChange);
  observer.observe(document.body, { childList: true, subtree: true });
  return () => observer.disconnect();
}

function isDialogOpen(): boolean {
  return document.querySelector('[role$="dialog"][aria-modal="true"]') !== null;
}

export function useDialogOpen(): boolean {
  return useSyncExternalStore(watchDocument, isDialogOpen);
}
