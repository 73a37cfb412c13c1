import { useId } from 'react';
import type { AnchorRect } from '#renderer/ui/useAnchorRect.ts';

const PAD = 8;
const RADIUS = 14;

function litBox({ left, top, width, height }: AnchorRect) {
  return {
    x: left - PAD,
    y: top - PAD,
    width: Math.max(0, width + 2 * PAD),
    height: Math.max(0, height + 2 * PAD),
    rx: RADIUS,
  };
}

/** The scrim, with a ringed cut-out for each rectangle. The first ring pulses. */
export function TourSpotlight({ rects, dim }: { rects: readonly AnchorRect[]; dim: boolean }) {
  const maskId = useId();
  // A box keeps its slot from step to step, which is what lets it glide.
  const boxes = rects.map((rect, slot) => ({ slot, box: litBox(rect) }));
  return (
    <svg aria-hidden="true" className="tour-glide absolute inset-0 size-full">
      <mask id={maskId}>
        <rect width="100%" height="100%" fill="white" />
        {boxes.map(({ slot, box }) => (
          <rect key={slot} {...box} fill="black" />
        ))}
      </mask>
      {dim && <rect width="100%" height="100%" mask={`url(#${maskId})`} className="fill-(--tour-scrim)" />}
      {boxes.map(({ slot, box }) => (
        <g key={slot} className="fill-none stroke-accent" strokeWidth={2.5}>
          <rect {...box} strokeWidth={9} opacity={0.22} />
          <rect {...box} />
          {slot === 0 && <rect {...box} className="tour-pulse" />}
        </g>
      ))}
    </svg>
  );
}
