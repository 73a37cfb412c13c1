/*
 * Supplies the blocks of text that the manual's pages are built from. `Section` is the frame: a
 * card with a heading, whose children it wraps in `Prose`, so a chapter gets type and spacing
 * without asking. The smaller blocks sit inside that flow and set their own size or colour.
 */
import { Lightbulb } from 'lucide-react';
import type { PropsWithChildren, ReactNode } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';

/** Running text: chapters and answers write bare `p`, `b`, `i` and `code` inside it. */
export function Prose({ className, children }: PropsWithChildren<{ className?: string }>) {
  // The `b` and `code` rules are descendant selectors, so they also reach text in lists, notes and
  // tables nested inside.
  return (
    <div
      className={cx(
        'flex flex-col gap-3.5 text-sm leading-[1.7] text-pretty text-body select-text [&_b]:font-semibold [&_b]:text-strong [&_code]:font-mono [&_code]:text-note [&_code]:text-strong',
        className,
      )}
    >
      {children}
    </div>
  );
}

export function Section({ title, icon, children }: PropsWithChildren<{ title: string; icon?: ReactNode }>) {
  return (
    <Card padding="lg">
      <div className="mb-4 flex items-center gap-3">
        {icon && <IconTile icon={icon} size="sm" />}
        <h2 className="text-lg leading-snug font-bold tracking-tight text-strong">{title}</h2>
        <span aria-hidden className="min-w-6 flex-1 border-t border-dashed border-tear" />
      </div>
      <Prose>{children}</Prose>
    </Card>
  );
}

export function Lede({ children }: PropsWithChildren) {
  // A `p` can hold only inline content, so lists and other blocks have to stay outside.
  return <p className="text-base leading-relaxed text-strong">{children}</p>;
}

export function SmallPrint({ children }: PropsWithChildren) {
  return <p className="text-xs leading-relaxed text-subtle">{children}</p>;
}

export function Note({ children }: PropsWithChildren) {
  // `min-w-0` lets the text shrink beside the icon; a flex item would otherwise not go below its
  // longest word.
  return (
    <div
      role="note"
      className="flex gap-3 rounded-xl border border-braid/35 bg-braid/8 px-4 py-3 text-note leading-relaxed"
    >
      <Lightbulb size={16} className="mt-0.5 shrink-0 text-braid" />
      <div className="min-w-0">{children}</div>
    </div>
  );
}

/** Sets its `PathCard`s side by side, as far as they fit. */
export function PathCards({ children }: PropsWithChildren) {
  // Three cards need 3 × 11rem plus two 0.75rem gaps, 34.5rem; in less width the third wraps.
  return <div className="grid grid-cols-[repeat(auto-fit,minmax(11rem,1fr))] gap-3">{children}</div>;
}

export function PathCard({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <div className="rounded-xl border bg-raised/60 p-4">
      <h3 className="font-semibold text-strong">{title}</h3>
      <p className="mt-1 text-note leading-relaxed text-muted">{children}</p>
    </div>
  );
}
