import { Check } from 'lucide-react';
import { cx } from './cx.ts';

/** The round mark on a choice, filled while it is chosen. The button around it tells assistive technology. */
export function CheckMark({ on, className }: { on: boolean; className?: string }) {
  return (
    <span
      aria-hidden
      className={cx(
        'grid size-5 shrink-0 place-items-center rounded-full border transition-colors',
        on ? 'border-accent bg-accent text-on-accent' : 'border-faint/60',
        className,
      )}
    >
      {on && <Check size={12} strokeWidth={3.5} />}
    </span>
  );
}
