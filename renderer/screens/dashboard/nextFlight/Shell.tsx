/*
 * Provides the outer frame and the bottom bar of the next flight card. Shell lays its children in
 * a height-limited flex column under a fixed header, so the caller decides which child stretches
 * with flex-1 and which keeps its size. Footer is meant as the last child of that column.
 */
import { ArrowRight, FileText } from 'lucide-react';
import type { ReactNode } from 'react';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import type { CardAction } from '../frame/DashCard.tsx';

/**
 * The textured flag turns on the grid and the large plane together.
 */
interface ShellProps {
  hint?: string | null;
  badge?: ReactNode;
  textured?: boolean;
  children: ReactNode;
}

/**
 * The section has a fixed aria-label, so its name stays "Next flight" whatever the hint adds to
 * the visible heading.
 */
export function Shell({ hint, badge, textured = false, children }: ShellProps) {
  return (
    <section aria-label="Next flight" className="@container h-full">
      <PassportBand
        grid={textured}
        plane={textured ? 'lg' : undefined}
        className="h-full rounded-2xl shadow-plate"
        contentClassName="flex h-full max-h-[max(24rem,100vh-11.5rem)] flex-col px-6 pb-5"
      >
        <div className="flex h-14 shrink-0 items-center justify-between gap-3">
          <Eyebrow as="h2" tone="accent" className="flex items-center gap-2 tracking-[0.22em]">
            <span aria-hidden className="h-px w-4 bg-current" />
            Next flight
            {hint && <span className="text-faint">· {hint}</span>}
          </Eyebrow>
          {badge}
        </div>
        {children}
      </PassportBand>
    </section>
  );
}

interface FooterProps {
  left?: ReactNode;
  cta: string;
  onClick: () => void;
  secondary?: CardAction | null;
}

const LETTERING = 'figure text-mini font-bold tracking-wider uppercase';

/**
 * The left cell is rendered even when empty, because its flex-1 is what pushes the buttons to the
 * right edge. The secondary action takes its text and click from a CardAction, but its icon is
 * fixed here.
 */
export function Footer({ left, cta, onClick, secondary }: FooterProps) {
  return (
    <div data-clear-of-toasts className="flex shrink-0 items-center gap-2 border-t border-dashed border-tear pt-4">
      <div className="min-w-0 flex-1 text-xs text-muted">{left}</div>
      {secondary && (
        <Button icon={<FileText />} onClick={secondary.onClick} className={cx(LETTERING, 'bg-transparent')}>
          {secondary.label}
        </Button>
      )}
      <Button variant="primary" iconAfter={<ArrowRight />} onClick={onClick} className={LETTERING}>
        {cta}
      </Button>
    </div>
  );
}
