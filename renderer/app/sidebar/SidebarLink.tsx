/*
 * Renders one sidebar row that opens a view, with an optional count and an optional flight marker,
 * which are independent of each other.
 */
import { cx } from '#renderer/ui/cx.ts';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import { entryLook } from './entryLook.ts';
import type { NavItem } from './sections.ts';

interface SidebarLinkProps {
  item: NavItem;
  active: boolean;
  onClick: () => void;
  /**
   * Missing or 0 hides the badge.
   */
  badge?: number;
  /** Marks the row while a flight is held. */
  indicator?: boolean;
}

/**
 * Keeps the badge narrow: 99 is shown as is, 100 becomes "99+".
 */
const MAX_BADGE = 99;

export function SidebarLink({
  item: { view, label, icon: Icon },
  active,
  onClick,
  badge = 0,
  indicator,
}: SidebarLinkProps) {
  // The data-tour name is built from the view id, so renaming a view also renames this hook. The
  // dot conveys its meaning by colour alone, hence the hidden text for screen readers.
  return (
    <button
      type="button"
      data-tour={`nav-${view}`}
      aria-current={active ? 'page' : undefined}
      onClick={onClick}
      className={cx(
        entryLook(active),
        'flex h-9 items-center gap-3 rounded-lg px-3 text-note short:h-7',
        active ? 'font-semibold text-strong' : 'font-medium text-muted hover:text-strong',
      )}
    >
      <Icon className={cx('size-4', active && 'text-accent')} />
      <span className="flex-1 truncate">{label}</span>
      {badge > 0 && (
        <span className="figure min-w-5 rounded-full bg-accent px-1.5 py-0.5 text-center text-2xs font-bold text-on-accent">
          {badge > MAX_BADGE ? `${MAX_BADGE}+` : badge}
        </span>
      )}
      {indicator && (
        <>
          <StatusDot tone="success" className="mx-1.5 shadow-[0_0_8px] shadow-success" />
          <span className="sr-only">Flight active</span>
        </>
      )}
    </button>
  );
}
