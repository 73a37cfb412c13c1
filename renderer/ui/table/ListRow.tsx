import type { ComponentProps } from 'react';
import { cx } from '../cx.ts';
import { rowLook } from './rowLook.ts';

interface ListRowProps extends Omit<ComponentProps<'div'>, 'onSelect'> {
  /** The accessible name of the row's action, such as "EHAM to EGJJ". */
  label: string;
  onSelect: () => void;
  selected?: boolean;
}

/**
 * A selectable row of free layout. Its action is a button stretched over the row, not around it, so the row can hold
 * controls of its own, which lie above that one.
 */
export function ListRow({ label, onSelect, selected = false, className, children, ...rest }: ListRowProps) {
  return (
    <div
      className={cx(
        'relative isolate flex items-center gap-4 px-2.5 py-3 [:where(&_:is(a,button,input,label))]:relative [:where(&_:is(a,button,input,label))]:z-2',
        rowLook(selected, true),
        className,
      )}
      {...rest}
    >
      <button
        type="button"
        aria-label={label}
        aria-current={selected || undefined}
        onClick={onSelect}
        className="absolute inset-0 z-1 rounded-[inherit] -outline-offset-2"
      />
      {children}
    </div>
  );
}
