import { Check, ChevronDown } from 'lucide-react';
import { type ReactNode, type RefObject, useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { cx } from '../cx.ts';
import { TONE_TINT } from '../tone.ts';
import type { ChoiceProps } from './ChoiceOption.ts';

interface FilterDropdownProps<Value extends string> extends ChoiceProps<Value> {
  label: string;
  icon?: ReactNode;
  /** The value that lets everything through; the first option's when not given. */
  allValue?: Value;
  /** The edge of the button that the menu lines up with. */
  align?: 'left' | 'right';
  className?: string;
}

export function FilterDropdown<Value extends string>({
  label,
  icon,
  value,
  options,
  onChange,
  allValue = options[0]?.value,
  align = 'left',
  className,
}: FilterDropdownProps<Value>) {
  const [open, setOpen] = useState(false);
  const rootRef = useRef<HTMLDivElement>(null);
  const buttonRef = useRef<HTMLButtonElement>(null);
  const menuId = useId();
  const close = () => {
    setOpen(false);
    // A focused option is about to be removed, which would drop keyboard focus to the top of the page.
    if (rootRef.current?.contains(document.activeElement)) buttonRef.current?.focus();
  };
  useDismissal(open, rootRef, close);

  const active = value !== allValue;
  const chosen = active ? options.find((option) => option.value === value) : undefined;
  return (
    <div ref={rootRef} className={cx('relative shrink-0', className)}>
      <button
        ref={buttonRef}
        type="button"
        aria-haspopup="listbox"
        aria-expanded={open}
        aria-controls={menuId}
        onClick={() => setOpen(!open)}
        className={cx(
          'flex h-11 w-full items-center gap-2 rounded-control border px-3.5 text-note font-semibold whitespace-nowrap transition-colors',
          active ? [TONE_TINT.accent, 'border-accent'] : 'bg-raised text-body hover:border-border-strong',
        )}
      >
        {icon && <span className={cx('[&_svg]:size-4', active ? 'text-accent' : 'text-faint')}>{icon}</span>}
        {chosen?.label ?? label}
        <ChevronDown size={14} className={cx('ml-auto opacity-70 transition-transform', open && 'rotate-180')} />
      </button>
      {open && (
        <div
          id={menuId}
          role="listbox"
          aria-label={label}
          className={cx(
            'absolute top-full z-50 mt-2 flex max-h-80 w-max min-w-45 animate-fade-in flex-col gap-px overflow-y-auto rounded-xl border bg-surface p-1.5 shadow-lifted',
            align === 'left' ? 'left-0' : 'right-0',
          )}
        >
          {options.map((option) => (
            <MenuOption
              key={option.value}
              label={option.label}
              selected={option.value === value}
              onPick={() => {
                onChange(option.value);
                close();
              }}
            />
          ))}
        </div>
      )}
    </div>
  );
}

function MenuOption({ label, selected, onPick }: { label: string; selected: boolean; onPick: () => void }) {
  return (
    <button
      type="button"
      role="option"
      aria-selected={selected}
      onClick={onPick}
      className={cx(
        'flex shrink-0 items-center justify-between gap-4 rounded-lg px-2.5 py-2 text-left text-note -outline-offset-2',
        selected ? [TONE_TINT.accent, 'font-semibold'] : 'hover:bg-raised',
      )}
    >
      {label}
      {selected && <Check size={14} />}
    </button>
  );
}

function useDismissal(open: boolean, rootRef: RefObject<HTMLElement | null>, onDismiss: () => void): void {
  const dismiss = useEffectEvent(onDismiss);
  useEffect(() => {
    if (!open) return;
    const onMouseDown = ({ target }: MouseEvent) => {
      if (target instanceof Node && !rootRef.current?.contains(target)) dismiss();
    };
    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return;
      // Taken first and marked as answered, so that a dialog around the menu stays open.
      event.preventDefault();
      dismiss();
    };
    const listening = new AbortController();
    document.addEventListener('mousedown', onMouseDown, { capture: true, signal: listening.signal });
    document.addEventListener('keydown', onKeyDown, { capture: true, signal: listening.signal });
    return () => listening.abort();
  }, [open, rootRef]);
}
