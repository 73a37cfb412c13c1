import { createContext, type ReactNode, use, useId } from 'react';
import { cx } from '../cx.ts';

interface FieldWiring {
  id?: string;
  'aria-labelledby'?: string;
  'aria-describedby'?: string;
  'aria-invalid'?: true;
}

const FieldContext = createContext<FieldWiring>({});

/** The attributes that tie a control to the label and message of the `Field` around it, if there is one. */
export function useFieldWiring(): FieldWiring {
  return use(FieldContext);
}

interface FieldProps {
  label: ReactNode;
  hint?: ReactNode;
  error?: string | null;
  /** Label and hint at the left, control at the right: a row of a settings panel. */
  row?: boolean;
  className?: string;
  /** One control. */
  children: ReactNode;
}

export function Field({ label, hint, error, row = false, className, children }: FieldProps) {
  const id = useId();
  const note = error || hint;
  const wiring: FieldWiring = {
    id,
    'aria-labelledby': `${id}-label`,
    'aria-describedby': note ? `${id}-note` : undefined,
    'aria-invalid': error ? true : undefined,
  };
  const caption = (
    <label
      id={`${id}-label`}
      htmlFor={id}
      className={row ? 'block text-sm font-semibold text-strong' : 'eyebrow text-subtle'}
    >
      {label}
    </label>
  );
  const message = note && (
    <div
      id={`${id}-note`}
      role={error ? 'alert' : undefined}
      className={cx('text-xs', error ? 'text-danger' : 'text-subtle')}
    >
      {note}
    </div>
  );
  const control = <FieldContext value={wiring}>{children}</FieldContext>;

  return row ? (
    <div className={cx('flex items-center justify-between gap-6 py-3.5', className)}>
      <div className="flex min-w-0 flex-col gap-0.5">
        {caption}
        {message}
      </div>
      <div className="flex shrink-0 items-center gap-2">{control}</div>
    </div>
  ) : (
    <div className={cx('flex min-w-0 flex-col gap-1.5', className)}>
      {caption}
      {control}
      {message}
    </div>
  );
}
