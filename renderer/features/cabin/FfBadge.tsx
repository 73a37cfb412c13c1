/*
 * Turns a frequent-flyer status into a coloured chip, using the label and classes that `FF_LOOK`
 * holds for it.
 */
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import type { FfStatus } from '#shared/people/roster.ts';
import { FF_LOOK } from './frequentFlyers.ts';

export function FfBadge({ status }: { status: FfStatus | 'blue' | null }) {
  // Blue is treated like no status at all.
  if (!status || status === 'blue') return null;
  const { label, fill, badge } = FF_LOOK[status];
  return (
    <Chip className={cx('h-4.5 px-1.5 text-3xs inset-ring inset-ring-current/25', badge)}>
      <span className={cx('size-1.5 rounded-full', fill)} />
      {label}
    </Chip>
  );
}
