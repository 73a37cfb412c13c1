/*
 * Text controls that share one look and tie themselves to the `Field` around them, if there is
 * one.
 */
import type { ComponentProps } from 'react';
import { cx } from '../cx.ts';
import { useFieldWiring } from './Field.tsx';

export const INPUT_LOOK =
  'h-9 w-full min-w-0 rounded-control border border-border-strong bg-surface px-3 text-note text-strong -outline-offset-1 transition-[border-color] placeholder:font-normal enabled:hover:border-faint disabled:cursor-not-allowed disabled:opacity-50 aria-invalid:border-danger aria-invalid:outline-danger';

/** `mono` is for codes, callsigns and figures. */
export function Input({ mono = false, className, ...rest }: ComponentProps<'input'> & { mono?: boolean }) {
  // The order of the spreads matters: the wiring of the `Field` comes after the defaults, and the
  // caller's attributes win over both. An `id` given here therefore replaces the one that the
  // field's label points to.
  return (
    <input
      type="text"
      autoComplete="off"
      spellCheck={false}
      className={cx(INPUT_LOOK, mono && 'figure font-bold', className)}
      {...useFieldWiring()}
      {...rest}
    />
  );
}

export function Textarea({ className, ...rest }: ComponentProps<'textarea'>) {
  // `h-auto` lifts the fixed height of the shared look, so that `rows` counts.
  return (
    <textarea rows={4} className={cx(INPUT_LOOK, 'h-auto resize-y py-2', className)} {...useFieldWiring()} {...rest} />
  );
}
