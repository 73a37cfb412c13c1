/*
 * Picks one of several options from a menu that a button opens. The parent owns the value, and
 * only whether the menu is open is kept here. A pick reports its value first and then closes the
 * menu through the same `close` that `useDismissal` receives.
 */
import { Check } from 'lucide-react';
import { type ComponentProps, type ReactNode, useId, useRef, useState } from 'react';
import { cx } from '../cx.ts';
import type { ChoiceProps } from './ChoiceOption.ts';
import { FilterTrigger, keepOnPage, MENU_LOOK, MenuOption } from './menuParts.tsx';
import { useDismissal } from './useDismissal.ts';

interface FilterDropdownProps<Value extends string> extends ChoiceProps<Value> {
  label: string;
  icon?: ReactNode;
  /** The value that lets everything through; the first option's when not given. */
  allValue?: Value;
  /** The edge of the button that the menu lines up with. */
  align?: 'left' | 'right';
  size?: ComponentProps<typeof FilterTrigger>['size'];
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
  size,
  className,
}: FilterDropdownProps<Value>) {
  const [open, setOpen] = useState(false);
  // Spans both the button and the menu, so that `close` can tell whether the focus is in either.
  const rootRef = useRef<HTMLDivElement>(null);
  const buttonRef = useRef<HTMLButtonElement>(null);
  const menuId = useId();
  // Focus that has already moved to a control elsewhere stays there.
  const close = () => {
    setOpen(false);
    // A focused option is about to be removed, which would drop keyboard focus to the top of the page.
    if (rootRef.current?.contains(document.activeElement)) buttonRef.current?.focus();
  };
  useDismissal(open, rootRef, close);

  // With the options `all`, `new` and `used` and no `allValue`, the value `all` leaves the filter
  // inactive and the button shows `label`; `used` makes it active and shows that option's label. A
  // value that matches no option counts as active, yet the button falls back to `label`.
  const active = value !== allValue;
  const chosen = active ? options.find((option) => option.value === value) : undefined;
  return (
    <div ref={rootRef} className={cx('relative shrink-0', className)}>
      <FilterTrigger
        ref={buttonRef}
        icon={icon}
        size={size}
        active={active}
        open={open}
        aria-controls={menuId}
        onClick={() => setOpen(!open)}
      >
        {chosen?.label ?? label}
      </FilterTrigger>
      {open && (
        <div
          ref={keepOnPage}
          id={menuId}
          role="listbox"
          aria-label={label}
          className={cx(MENU_LOOK, 'max-h-80 w-max min-w-45 overflow-y-auto', align === 'left' ? 'left-0' : 'right-0')}
        >
          {options.map((option) => (
            <MenuOption
              key={option.value}
              selected={option.value === value}
              onPick={() => {
                // Also called for the option that is already chosen.
                onChange(option.value);
                close();
              }}
            >
              {option.label}
              {option.value === value && <Check size={14} />}
            </MenuOption>
          ))}
        </div>
      )}
    </div>
  );
}
