/*
 * Draws the look of a printed document from small stateless components that take their content as
 * props or children. The purely ornamental ones are hidden from assistive technology, so a screen
 * reader meets only the text.
 */
import type { ReactNode } from 'react';
import { cx } from '#renderer/ui/cx.ts';

export function Article({
  no,
  title,
  tight = false,
  children,
}: {
  no: number;
  title: string;
  tight?: boolean;
  children: ReactNode;
}) {
  // The heading has two spaces on each side of its dot. whitespace-pre keeps them, where HTML
  // would collapse each pair into one.
  return (
    <section>
      <h3
        className={cx(
          'border-b border-border-strong pb-2 text-xl font-bold whitespace-pre text-accent',
          tight ? 'mb-1' : 'mb-4',
        )}
      >
        {`${no}  ·  ${title}`}
      </h3>
      {children}
    </section>
  );
}

export function PartyLabel({ children }: { children: ReactNode }) {
  return <div className="figure shrink-0 text-2xs font-bold tracking-[0.2em] text-braid">{children}</div>;
}

export function Divider() {
  return (
    <div aria-hidden className="mx-auto my-5 flex w-64 items-center gap-3 *:bg-(--paper-gold)">
      <span className="h-px flex-1" />
      <span className="size-1.5 rotate-45" />
      <span className="h-px flex-1" />
    </div>
  );
}

/** The dots between a label and its value. */
export function Leader() {
  // Grows only inside a flex row, where it takes up the width that label and value leave free.
  return <span aria-hidden className="min-w-4 flex-1 border-b-2 border-dotted border-tear" />;
}

/**
 * The keys double as the tone type of PaperNotice, so a tone added here is accepted there at once.
 */
const NOTICE_TONES = { danger: 'border-danger bg-danger/7', warn: 'border-warning bg-warning/8' };

export function PaperNotice({ tone, children }: { tone: keyof typeof NOTICE_TONES; children: ReactNode }) {
  return <div className={cx('border-l-3 px-4 py-3 text-sm leading-relaxed', NOTICE_TONES[tone])}>{children}</div>;
}
