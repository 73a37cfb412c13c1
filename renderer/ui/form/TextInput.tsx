import { type ComponentProps, useState } from 'react';
import { cx } from '../cx.ts';
import { Input } from './Input.tsx';

interface TextInputProps extends Omit<ComponentProps<'input'>, 'value' | 'onChange' | 'onBlur'> {
  value: string;
  onChange: (value: string) => void;
}

/** A setting's text field: it commits when it loses focus, and a change from outside discards unsaved typing. */
export function TextInput({ value, onChange, className, ...rest }: TextInputProps) {
  const [draft, setDraft] = useState({ of: value, text: value });
  if (draft.of !== value) setDraft({ of: value, text: value });
  return (
    <Input
      mono
      value={draft.text}
      onChange={(event) => setDraft({ of: value, text: event.target.value })}
      onBlur={() => {
        if (draft.text !== value) onChange(draft.text);
      }}
      className={cx('w-56', className)}
      {...rest}
    />
  );
}
