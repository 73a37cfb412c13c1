import { cx } from '#renderer/ui/cx.ts';
import { TONE_TEXT, type Tone } from '#renderer/ui/tone.ts';

interface RouteEnd {
  code: string;
  /** Under the code: a city or a time. */
  note: string;
}

interface RouteEndsProps {
  from: RouteEnd;
  to: RouteEnd;
  /** The colour of the aircraft between them. */
  tone: Tone;
  className?: string;
}

/** The two ends of a leg in large type, with an aircraft on the dashed line between. */
export function RouteEnds({ from, to, tone, className }: RouteEndsProps) {
  return (
    <div className={className}>
      <div className="figure flex items-center gap-3 text-3xl leading-none font-bold tracking-tight text-strong">
        <span>{from.code}</span>
        <span aria-hidden className="flex flex-1 items-center gap-2">
          <span className="flex-1 border-t border-dashed border-border-strong" />
          <span
            className={cx(
              "text-xl leading-none font-normal [font-variant-emoji:text] before:content-['✈']",
              TONE_TEXT[tone],
            )}
          />
          <span className="flex-1 border-t border-dashed border-border-strong" />
        </span>
        <span>{to.code}</span>
      </div>
      <div className="mt-1 grid grid-cols-2 gap-4 text-xs text-subtle tabular-nums">
        <span className="truncate">{from.note}</span>
        <span className="truncate text-right">{to.note}</span>
      </div>
    </div>
  );
}
