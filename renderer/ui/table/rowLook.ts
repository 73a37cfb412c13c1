import { cx } from '../cx.ts';

/** The rule, hover and selection that table rows and list rows share. */
export function rowLook(selected: boolean, selectable: boolean): string {
  return cx(
    'border-b -outline-offset-2 transition-colors last:border-b-0',
    selectable && 'cursor-pointer',
    selected ? 'bg-accent/9' : selectable && 'hover:bg-raised/55',
  );
}
