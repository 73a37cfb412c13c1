import { useEffect } from 'react';
import { inboxApi } from '#renderer/data/clients.ts';
import { inBackground } from '#renderer/data/inBackground.ts';

/** Asks for a delivery pass at mount and whenever the player comes back to the window. */
export function useInboxSync(): void {
  useEffect(() => {
    const sync = () => inBackground(inboxApi.sync());
    const syncIfVisible = () => {
      if (document.visibilityState === 'visible') sync();
    };
    sync();
    window.addEventListener('focus', sync);
    document.addEventListener('visibilitychange', syncIfVisible);
    return () => {
      window.removeEventListener('focus', sync);
      document.removeEventListener('visibilitychange', syncIfVisible);
    };
  }, []);
}
