/*
 * Draws a chapter's number as a small square badge, filled with the accent colour when the chapter
 * is current.
 */
import { cx } from '#renderer/ui/cx.ts';

export function ChapterNumber({ no, current = false }: { no: string; current?: boolean }) {
  return (
    <span
      className={cx(
        'figure grid size-6.5 shrink-0 place-items-center rounded-md text-mini font-bold',
        current ? 'bg-accent text-on-accent' : 'border bg-raised text-muted',
      )}
    >
      {no}
    </span>
  );
}
