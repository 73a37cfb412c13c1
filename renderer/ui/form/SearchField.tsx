import { Search, X } from 'lucide-react';
import { type ComponentProps, useRef } from 'react';
import { cx } from '../cx.ts';
import { IconButton } from '../IconButton.tsx';
import { Input } from './Input.tsx';

interface SearchFieldProps extends Omit<ComponentProps<'input'>, 'value' | 'onChange' | 'size'> {
  value: string;
  onChange: (value: string) => void;
  /** Also the accessible name, unless `aria-label` or a `Field` gives one. */
  placeholder: string;
  /** `lg` is as tall as a `FilterDropdown`. */
  size?: 'md' | 'lg';
  /** Marks the field while its text narrows a list, as a `FilterDropdown` marks itself. */
  active?: boolean;
}

export function SearchField({
  value,
  onChange,
  placeholder,
  size = 'lg',
  active = false,
  className,
  ...rest
}: SearchFieldProps) {
  const boxRef = useRef<HTMLDivElement>(null);
  const clear = () => {
    onChange('');
    boxRef.current?.querySelector('input')?.focus();
  };
  return (
    <div ref={boxRef} className={cx('relative flex min-w-0 items-center', className)}>
      <Search size={16} className={cx('pointer-events-none absolute left-3', active ? 'text-accent' : 'text-faint')} />
      <Input
        role="searchbox"
        aria-label={placeholder}
        placeholder={placeholder}
        value={value}
        onChange={(event) => onChange(event.target.value)}
        className={cx(
          'pl-9 text-ellipsis',
          value && 'pr-9',
          size === 'lg' && 'h-11 short:h-9',
          active && 'border-accent',
        )}
        {...rest}
      />
      {value && (
        <IconButton label="Clear search" icon={<X />} size="sm" onClick={clear} className="absolute right-1.5" />
      )}
    </div>
  );
}
