/*
 * Draws a key or key sequence as a keycap, with an optional label; it handles no key presses
 * itself.
 */
import { cx } from '#renderer/ui/cx.ts';

export function KeyHint({ keys, label, className }: { keys: string; label?: string; className?: string }) {
  return (
    <span className={cx('flex items-center gap-1.5 text-mini text-subtle', className)}>
      <kbd className="rounded-md border border-border-strong bg-surface px-1.5 py-px font-mono text-2xs">{keys}</kbd>
      {label}
    </span>
  );
}
