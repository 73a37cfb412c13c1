import type { ReactNode } from 'react';
import { IconTile } from '#renderer/ui/IconTile.tsx';

/** What a card says in place of its list or chart. */
export function CardEmpty({ icon, children }: { icon: ReactNode; children: ReactNode }) {
  return (
    <div className="flex min-h-0 flex-1 flex-col items-center justify-center gap-3 text-center">
      <IconTile icon={icon} tone="neutral" className="text-faint" />
      <p className="max-w-60 text-note text-balance text-subtle">{children}</p>
    </div>
  );
}
