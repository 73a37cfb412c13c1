import type { ReactNode } from 'react';

/** Keeps an action's outcome in view, for the button that led to it may be far down the page. */
export function PinnedBanner({ children }: { children: ReactNode }) {
  return <div className="sticky top-3 z-10 flex flex-col gap-2 rounded-xl bg-canvas empty:hidden">{children}</div>;
}
