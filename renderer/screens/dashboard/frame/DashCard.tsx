/*
 * Draws the common frame of a dashboard card: a section with a header strip above a body that
 * takes the remaining height. Header and body are built once as a fragment, then set either in a
 * bordered paper column or in a PassportBand, so both tones share one layout. The header measures
 * itself against the section's width and not the window's, so the marker and the action's text
 * give way when the card itself is narrow.
 */
import { ArrowRight } from 'lucide-react';
import { type ComponentProps, type ReactNode, useId } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';

export interface CardAction {
  label: string;
  onClick: () => void;
}

/**
 * Whatever else a section accepts passes through to it. The spread comes after aria-labelledby, so
 * a caller's own value would replace the link to the heading.
 */
interface DashCardProps extends ComponentProps<'section'> {
  label: string;
  /** An icon. */
  marker?: ReactNode;
  action?: CardAction;
  /** A remark at the right end of the header. */
  note?: ReactNode;
  tone?: 'paper' | 'navy';
  bodyClassName?: string;
}

/**
 * Shared by both tones. The full height is what lets the body's flex-1 stretch to the foot of the
 * card.
 */
const COLUMN = 'flex h-full flex-col p-4';

/** The frame of a dashboard card. It fills its cell, and is a container for the queries of what it holds. */
export function DashCard({
  label,
  marker,
  action,
  note,
  tone = 'paper',
  className,
  bodyClassName,
  children,
  ...rest
}: DashCardProps) {
  // Many cards can stand on one screen, so each heading needs an id of its own for its section to
  // point at.
  const headingId = useId();
  const content = (
    <>
      <div className="mb-3 flex h-7 shrink-0 items-center gap-1.5 border-b border-dashed border-tear pb-2.5">
        {marker && (
          <span aria-hidden className="text-accent/60 *:size-3 @max-[13rem]:hidden">
            {marker}
          </span>
        )}
        <Eyebrow as="h2" id={headingId} tone="accent" className="flex-1 truncate font-bold @max-[13rem]:tracking-wider">
          {label}
        </Eyebrow>
        {note && <Eyebrow className="shrink-0">{note}</Eyebrow>}
        {action && <HeaderAction {...action} />}
      </div>
      <div className={cx('flex min-h-0 flex-1 flex-col', bodyClassName)}>{children}</div>
    </>
  );
  return (
    <section
      aria-labelledby={headingId}
      className={cx(
        '@container h-full min-w-0 overflow-hidden rounded-2xl [content-visibility:auto]',
        tone === 'navy' ? 'shadow-plate' : 'border bg-surface shadow-paper',
        className,
      )}
      {...rest}
    >
      {tone === 'navy' ? (
        <PassportBand gridSize={22} className="h-full" contentClassName={COLUMN}>
          {content}
        </PassportBand>
      ) : (
        <div className={COLUMN}>{content}</div>
      )}
    </section>
  );
}

/** In the narrowest cells the arrow stands alone, or nothing would be left of the card's label. */
function HeaderAction({ label, onClick }: CardAction) {
  // Below 12rem the text turns sr-only and is not removed, so the button keeps its accessible name
  // while the title still serves the mouse.
  return (
    <button
      type="button"
      title={label}
      onClick={onClick}
      className="eyebrow group -m-1.5 flex shrink-0 items-center gap-1 rounded-md p-1.5 tracking-wider text-accent-bright -outline-offset-2 transition-colors hover:text-strong"
    >
      <span className="@max-[12rem]:sr-only">{label}</span>
      <ArrowRight className="size-3 transition-transform group-hover:translate-x-0.5" />
    </button>
  );
}
