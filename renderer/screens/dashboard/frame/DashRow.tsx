/*
 * Builds lists whose rows are single full-width buttons, plus the route text that can stand in
 * such a row. The list's negative margin cancels the p-4 of the card column, and each row's px-4
 * brings its content back in line with the header.
 */
import { ChevronRight } from 'lucide-react';
import type { ReactNode } from 'react';
import { cx } from '#renderer/ui/cx.ts';

/** Reaches past the card's padding, so that its rows run from edge to edge. */
export function DashList({ children }: { children: ReactNode }) {
  return <ul className="-mx-4 divide-y">{children}</ul>;
}

interface DashRowProps {
  label: string;
  onClick: () => void;
  className?: string;
  children: ReactNode;
}

/**
 * The label replaces the children as the button's accessible name, so it must carry whatever a
 * screen reader user needs from them. The chevron layer is absolute inside the relative button, so
 * fading it in on hover or focus moves nothing.
 */
export function DashRow({ label, onClick, className, children }: DashRowProps) {
  return (
    <li>
      <button
        type="button"
        aria-label={label}
        onClick={onClick}
        className={cx(
          'group relative flex h-12 w-full items-center gap-2.5 px-4 text-left -outline-offset-2 transition-colors hover:bg-accent/6 focus-visible:bg-accent/6',
          className,
        )}
      >
        {children}
        <span
          aria-hidden
          className="opacity-0 transition-opacity group-hover:opacity-100 group-focus-visible:opacity-100 absolute inset-0 flex items-center justify-end border-l-2 border-accent text-accent"
        >
          <ChevronRight className="size-3.5" />
        </span>
      </button>
    </li>
  );
}

export function RowRoute({ from, to }: { from: string; to: string }) {
  return (
    <span className="figure shrink-0 text-note font-bold text-strong">
      {from} <span className="font-normal text-faint">→</span> {to}
    </span>
  );
}
