/*
 * Wraps a group of sidebar links under an optional heading that toggles them; the collapsed state
 * is held by the parent.
 */
import { ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';
import { cx } from '#renderer/ui/cx.ts';

interface NavSectionProps {
  heading: string | null;
  collapsed: boolean;
  onToggle: (heading: string) => void;
  children: ReactNode;
}

/**
 * Collapsing unmounts the children, which also takes them out of the tab order. Without a heading
 * there is no button to reopen them, so the parent must then pass false.
 */
export function NavSection({ heading, collapsed, onToggle, children }: NavSectionProps) {
  return (
    <div className="flex flex-col gap-0.5 short:gap-0">
      {heading && (
        <button
          type="button"
          aria-expanded={!collapsed}
          onClick={() => onToggle(heading)}
          className="eyebrow flex h-7 items-center justify-between rounded-lg px-3 text-faint -outline-offset-2 transition-colors hover:text-strong short:h-6"
        >
          {heading}
          <ChevronRight className={cx('size-3 transition-transform', !collapsed && 'rotate-90')} />
        </button>
      )}
      {!collapsed && children}
    </div>
  );
}
