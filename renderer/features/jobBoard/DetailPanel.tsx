import type { ReactNode } from 'react';

/**
 * A list's selected job: the map over the figures, or beside them where the panel is wide. It takes its parent's
 * height, of which the map gets what the figures and buttons leave; `cramped:` classes inside it answer to that height.
 */
export function DetailPanel({ label, children }: { label: string; children: ReactNode }) {
  return (
    <section aria-label={label} className="h-full overflow-y-auto rounded-2xl [container:detail/size]">
      <div className="flex h-full flex-col gap-4 short:gap-2.5 @2xl/detail:flex-row @2xl/detail:*:last:w-[58%]">
        {children}
      </div>
    </section>
  );
}
