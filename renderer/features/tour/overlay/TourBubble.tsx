/*
 * Draws a tour step as a card beside its anchor, with a pointer, the guide's text, the progress
 * and the two buttons. It needs a measured rectangle, so the overlay renders it only once the
 * anchor is found. The place is worked out anew at each render, which lets the card follow an
 * anchor that moves.
 */
import { ArrowRight } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import type { AnchorRect } from '#renderer/ui/useAnchorRect.ts';
import { twoDigits } from '#shared/text/twoDigits.ts';
import type { BubblePlace } from '../steps/tutorialStep.ts';
import { BUBBLE_WIDTH, bubblePosition } from './bubblePosition.ts';
import type { TourCardProps } from './TourCardProps.ts';
import { TourGuide } from './TourGuide.tsx';

/**
 * Each entry is for a square turned by 45 degrees that sticks halfway out of the card. Only the
 * two borders that meet at the outer corner are drawn: bottom and left meet at the tip facing
 * left, top and left at the one facing up.
 */
const POINTER = { right: 'top-7.5 -left-2 border-b border-l', below: '-top-2 right-11 border-t border-l' };

/**
 * The keys are positions, so each dot keeps its element between steps and its width can animate.
 * Hidden from screen readers, since the figure beside the dots gives the same count.
 */
function TourDots({ index, total }: { index: number; total: number }) {
  const positions = Array.from({ length: total }, (_, position) => position);
  return (
    <div aria-hidden className="flex gap-1">
      {positions.map((position) => (
        <span
          key={position}
          className={cx(
            'h-1.75 rounded-full transition-[width] duration-250',
            position === index ? 'w-5 bg-accent' : 'w-1.75 bg-border-strong',
          )}
        />
      ))}
    </div>
  );
}

export function TourBubble({ place, rect, ...card }: TourCardProps & { place: BubblePlace; rect: AnchorRect }) {
  // The width is set here from the constant that `bubblePosition` calculates with; a width from a
  // class could break its limits at the window's edge.
  return (
    <section
      aria-label="Guided tour"
      className="tour-bubble pointer-events-auto absolute rounded-2xl border border-border-strong bg-surface p-5 pb-3.5 shadow-dialog"
      style={{ width: BUBBLE_WIDTH, ...bubblePosition(rect, place) }}
    >
      <span aria-hidden className={cx('absolute size-4 rotate-45 border-border-strong bg-surface', POINTER[place])} />
      <div className="flex gap-4">
        <TourGuide portrait={card.guidePortrait} size={54} shape="circle" />
        <div aria-live="polite" className="min-w-0">
          <div className="flex items-baseline gap-2.5">
            <span className="shrink-0 font-bold text-strong">{card.guideName}</span>
            <Eyebrow className="truncate">{card.step.eyebrow}</Eyebrow>
          </div>
          <p className="mt-1.5 text-note leading-normal text-body">{card.body}</p>
        </div>
      </div>
      <div className="mt-3.5 flex items-center gap-3 border-t border-dashed border-tear pt-3">
        <TourDots index={card.index} total={card.total} />
        <span className="figure mr-auto text-mini text-subtle">
          {twoDigits(card.index + 1)}/{card.total}
        </span>
        <Button variant="ghost" onClick={card.onSkip}>
          {card.skipLabel}
        </Button>
        <Button ref={card.forwardRef} variant="primary" iconAfter={<ArrowRight />} onClick={card.onNext}>
          {card.nextLabel}
        </Button>
      </div>
    </section>
  );
}
