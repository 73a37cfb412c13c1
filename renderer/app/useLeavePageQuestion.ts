import { useEffect } from 'react';

/** In a browser the main process cannot hold the window open, so the browser's own question stands in for the exit guard. */
export function useLeavePageQuestion(legInAir: boolean): void {
  useEffect(() => {
    if (!legInAir || !window.browserDesktop) return;
    const ask = (event: BeforeUnloadEvent) => event.preventDefault();
    addEventListener('beforeunload', ask);
    return () => removeEventListener('beforeunload', ask);
  }, [legInAir]);
}
