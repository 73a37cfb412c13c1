/*
 * Draws one search result as an option of the palette's list. The parent owns the highlight: the
 * row reports pointer movement and clicks, and is told through `active` whether it is the chosen
 * one. Its `id` must match the one the search field names as active, and it stays out of the tab
 * order because the focus belongs to that field.
 */
import { useEffect, useRef } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import type { PaletteResult } from './searchPalette.ts';

interface PaletteRowProps {
  result: PaletteResult;
  active: boolean;
  onPoint: () => void;
  onRun: () => void;
}

export function PaletteRow({ result: { id, kind, label, sub, icon: Icon }, active, onPoint, onRun }: PaletteRowProps) {
  const row = useRef<HTMLButtonElement>(null);
  useEffect(() => {
    // `nearest` scrolls only as far as needed, so a row already in full view does not make the
    // list jump.
    if (active) row.current?.scrollIntoView({ block: 'nearest' });
  }, [active]);

  return (
    <button
      ref={row}
      id={id}
      type="button"
      role="option"
      tabIndex={-1}
      aria-selected={active}
      // Not on enter: a list that scrolls under a resting pointer would take the selection from the arrow keys.
      onMouseMove={onPoint}
      onClick={onRun}
      className={cx(
        'flex w-full scroll-my-2 items-center gap-3 rounded-control px-2.5 py-1.5 text-left',
        active && 'bg-accent/9',
      )}
    >
      <IconTile icon={<Icon />} size="sm" tone={active ? 'accent' : 'neutral'} />
      <span className="min-w-0 flex-1">
        <span className="block truncate font-medium text-strong">{label}</span>
        {sub && <span className="block truncate text-xs text-subtle">{sub}</span>}
      </span>
      <Eyebrow as="span" tone={active ? 'accent' : undefined}>
        {kind}
      </Eyebrow>
    </button>
  );
}
