import { type ComponentProps, useState } from 'react';
import { cx } from '../cx.ts';
import { Input } from './Input.tsx';

interface TextInputProps extends Omit<ComponentProps<'input'>, 'value' | 'onChange' | 'onBlur' | 'onKeyDown'> {
  value: string;
  onChange: (value: string) => void;
}

/** A setting's text field: it commits on Enter and when it loses focus, and a change from outside discards unsaved typing. */
export function TextInput({ value, onChange, className, ...rest }: TextInputProps) {
  const [draft, setDraft] = useState({ of: value, text: value });
  if (draft.of !== value) setDraft({ of: value, text: value });
  function commit() {
    if (draft.text !== value) onChange(draft.text);
  }
  return (
    <Input
      mono
      value={draft.text}
      onChange={(event) => setDraft({ of: value, text: event.target.value })}
      onBlur={commit}
      onKeyDown={({ key, nativeEvent }) => {
        // Enter may also end the composing of a character.
        if (key === 'Enter' && !nativeEvent.isComposing) commit();
      }}
      className={cx('w-56', className)}
      {...rest}
    />
  );
}
