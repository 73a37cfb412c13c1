import { ChevronDown } from 'lucide-react';
import type { ComponentProps, ReactNode, RefCallback } from 'react';
import { bringIntoView } from '../bringIntoView.ts';
import { cx } from '../cx.ts';
import { scrollingBoxOf } from '../scrollingBoxOf.ts';
import { TONE_TINT } from '../tone.ts';

/** A panel that drops from its positioned parent, over what follows. */
export const MENU_LOOK =
  'absolute top-full z-50 mt-2 flex scroll-mb-3 animate-fade-in flex-col gap-px rounded-xl border bg-surface p-1.5 shadow-lifted';

/**
 * For a menu's `ref`: one that would make the page scroll sideways lines up with its parent's right edge instead, and
 * one that opens past the foot of the window is scrolled to.
 */
export const keepOnPage: RefCallback<HTMLElement> = (menu) => {
  const page = menu && scrollingBoxOf(menu);
  if (!page) return;
  let opening = true;
  const resizes = new ResizeObserver(() => {
    Object.assign(menu.style, { left: '', right: '' });
    if (page.scrollWidth > page.clientWidth) Object.assign(menu.style, { left: 'auto', right: '0' });
    if (opening) bringIntoView(menu);
    opening = false;
  });
  resizes.observe(page);
  return () => resizes.disconnect();
};

interface FilterTriggerProps extends ComponentProps<'button'> {
  icon?: ReactNode;
  /** The filter narrows the list. */
  active: boolean;
  open: boolean;
  /** `md` is as tall as a `Segmented`. */
  size?: 'md' | 'lg';
}

export function FilterTrigger({ icon, active, open, size = 'lg', children, ...rest }: FilterTriggerProps) {
  return (
    <button
      type="button"
      aria-haspopup="listbox"
      aria-expanded={open}
      className={cx(
        'flex w-full items-center gap-2 rounded-control border px-3.5 text-note font-semibold whitespace-nowrap transition-colors',
        size === 'lg' ? 'h-11 short:h-9' : 'h-9',
        active ? [TONE_TINT.accent, 'border-accent'] : 'bg-raised text-body hover:border-border-strong',
      )}
      {...rest}
    >
      {icon && <span className={cx('[&_svg]:size-4', active ? 'text-accent' : 'text-faint')}>{icon}</span>}
      {children}
      <ChevronDown size={14} className={cx('ml-auto opacity-70 transition-transform', open && 'rotate-180')} />
    </button>
  );
}

interface MenuOptionProps {
  selected: boolean;
  onPick: () => void;
  className?: string;
  children: ReactNode;
}

export function MenuOption({ selected, onPick, className, children }: MenuOptionProps) {
  return (
    <button
      type="button"
      role="option"
      aria-selected={selected}
      onClick={onPick}
      className={cx(
        'flex shrink-0 items-center justify-between gap-4 rounded-lg px-2.5 py-2 text-left text-note -outline-offset-2',
        selected ? [TONE_TINT.accent, 'font-semibold'] : 'hover:bg-raised',
        className,
      )}
    >
      {children}
    </button>
  );
}
