/*
 * Draws a dot, a dashed line with a plane in its middle, and a ring.
 */
import { Plane } from 'lucide-react';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';

/**
 * The same element stands on both sides of the plane. Both copies grow equally, which keeps the
 * plane centred.
 */
const DASHES = <span className="flex-1 border-t border-dashed border-current/55" />;

/** The leg as a line between its two ends, with a caption above and below. */
export function RouteArrow({ above, below }: { above: string; below: string }) {
  // Screen readers get only the two captions, since the drawing is hidden from them.
  return (
    <div className="flex min-w-0 flex-1 flex-col gap-1.5 text-center whitespace-nowrap">
      <div className="figure text-xs font-semibold text-accent-bright">{above}</div>
      <div aria-hidden className="flex items-center gap-2 text-accent-bright">
        <span className="size-2 rounded-full bg-current" />
        {DASHES}
        <Plane className="size-4.5 rotate-45" />
        {DASHES}
        <span className="size-2.5 rounded-full border-2 border-current" />
      </div>
      <Eyebrow>{below}</Eyebrow>
    </div>
  );
}
