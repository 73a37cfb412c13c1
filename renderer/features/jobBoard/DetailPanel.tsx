import type { ReactNode } from 'react';

/**
 * The column beside a list of jobs. It takes its parent's height, of which the map gets what the figures and buttons
 * leave; `cramped:` classes inside it answer to that height.
 */
export function DetailPanel({ label, children }: { label: string; children: ReactNode }) {
  return (
    <section
      aria-label={label}
      className="flex h-full flex-col gap-4 overflow-y-auto rounded-2xl [container:detail/size] short:gap-2.5"
    >
      {children}
    </section>
  );
}
