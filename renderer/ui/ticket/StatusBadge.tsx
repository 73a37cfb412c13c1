/*
 * Maps a ticket's status to a fixed label and colours, and draws them as a small badge that
 * neither shrinks nor wraps.
 */
import { cx } from '../cx.ts';

const OPEN = 'bg-ocean/12 text-accent-bright';

const STATUS_BADGE = {
  available: { label: 'AVAILABLE', look: OPEN },
  scheduled: { label: 'SCHEDULED', look: OPEN },
  active: { label: '● ACTIVE', look: 'bg-passport-accent text-passport' },
  completed: { label: '✓ FLOWN', look: 'bg-success/10 text-success' },
  expired: { label: 'EXPIRED', look: 'bg-raised text-faint' },
};

/**
 * Derived from the table, so a status added there is at once accepted by the badge.
 */
export type TicketStatus = keyof typeof STATUS_BADGE;

export function StatusBadge({ status }: { status: TicketStatus }) {
  const { label, look } = STATUS_BADGE[status];
  return (
    <span className={cx('eyebrow shrink-0 rounded-[5px] px-2 py-1 text-3xs font-bold whitespace-nowrap', look)}>
      {label}
    </span>
  );
}
