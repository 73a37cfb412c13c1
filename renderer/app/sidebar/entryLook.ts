import { cx } from '#renderer/ui/cx.ts';

/** The focus ring, hover and selection that everything in the sidebar that opens a view shares. */
export function entryLook(active: boolean): string {
  return cx('w-full text-left -outline-offset-2 transition-colors', active ? 'bg-accent/14' : 'hover:bg-surface');
}
