/*
 * Draws a row of section buttons with the current one underlined. It holds no state: a click
 * passes the tab's id to the caller, and the mark moves only when `active` comes back changed.
 */
import type { ComponentProps, ReactNode } from 'react';
import { cx } from '../cx.ts';
import { TONE_TINT } from '../tone.ts';

/**
 * Class names are written out whole because Tailwind finds them by scanning the source text.
 */
const MAX_WIDTH_CLASSES = {
  sm: 'max-w-sm',
  md: 'max-w-md',
  lg: 'max-w-lg',
  xl: 'max-w-xl',
  '2xl': 'max-w-2xl',
  '4xl': 'max-w-4xl',
  '5xl': 'max-w-5xl',
  '6xl': 'max-w-6xl',
  '7xl': 'max-w-7xl',
};

/**
 * A count of 0 is still shown; only undefined leaves the badge out.
 */
export interface PageTab<Id extends string = string> {
  id: Id;
  label: string;
  icon?: ReactNode;
  count?: number;
}

/**
 * The nav's own `onChange` takes a DOM event, so it is omitted to make way for one that takes an
 * id. A null `maxWidth` lets the row span the full width.
 */
interface PageTabsProps<Id extends string> extends Omit<ComponentProps<'nav'>, 'onChange'> {
  tabs: readonly PageTab<Id>[];
  active: Id;
  onChange: (id: Id) => void;
  maxWidth?: keyof typeof MAX_WIDTH_CLASSES | null;
}

export function PageTabs<Id extends string>({
  tabs,
  active,
  onChange,
  maxWidth = '6xl',
  className,
  ...rest
}: PageTabsProps<Id>) {
  return (
    <nav aria-label="Sections" className={cx('shrink-0 border-b px-8', className)} {...rest}>
      <div className={cx('mx-auto -mb-px flex w-full gap-1 overflow-x-auto', maxWidth && MAX_WIDTH_CLASSES[maxWidth])}>
        {tabs.map((tab) => (
          <PageTabsButton key={tab.id} tab={tab} current={tab.id === active} onClick={() => onChange(tab.id)} />
        ))}
      </div>
    </nav>
  );
}

/**
 * Takes its colour and badge tone from `current`, which also sets `aria-current` for assistive
 * technology.
 */
function PageTabsButton({ tab, current, onClick }: { tab: PageTab; current: boolean; onClick: () => void }) {
  return (
    <button
      type="button"
      aria-current={current ? 'page' : undefined}
      onClick={onClick}
      className={cx(
        'relative flex h-11 shrink-0 items-center gap-2 rounded-lg px-3.5 text-note font-semibold whitespace-nowrap -outline-offset-2 transition-colors short:h-9 [&_svg]:size-4',
        current ? 'text-accent-bright' : 'text-subtle hover:text-strong',
      )}
    >
      {tab.icon}
      {tab.label}
      {tab.count !== undefined && (
        <span
          className={cx(
            'figure min-w-5 rounded-full px-1.5 py-0.5 text-center text-2xs font-semibold',
            TONE_TINT[current ? 'accent' : 'neutral'],
          )}
        >
          {tab.count}
        </span>
      )}
      {current && <span aria-hidden className="absolute inset-x-2 bottom-0 h-0.5 rounded-full bg-current" />}
    </button>
  );
}
