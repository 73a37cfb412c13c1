/*
 * Draws a tour step as a bar along the bottom of the window: the guide and text first, then
 * narration, progress and the two buttons. It holds no state of its own: the step, the labels and
 * the callbacks come from the overlay, and each click goes straight back through them. The bar
 * also stands in for a bubble whose anchor has no rectangle, so it has to suit steps of both
 * types.
 */
import { RotateCw, Volume2, VolumeX } from 'lucide-react';
import { useRef } from 'react';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { useClearOfControls } from '#renderer/ui/useClearOfControls.ts';
import type { TourCardProps } from './TourCardProps.ts';
import { TourGuide } from './TourGuide.tsx';

interface Voice {
  enabled: boolean;
  speaking: boolean;
  toggle: () => void;
  replay: () => void;
}

/**
 * Replay is disabled while narration is off, and its icon spins for as long as `speaking` holds.
 * The second button takes its label, icon and pressed state from the one `enabled` flag, so the
 * three change together.
 */
function VoiceControls({ enabled, speaking, toggle, replay }: Voice) {
  return (
    <div className="flex gap-1">
      <IconButton
        label="Play narration again"
        title="Play again"
        icon={<RotateCw className={cx(speaking && 'animate-spin [animation-duration:2.4s]')} />}
        disabled={!enabled}
        onClick={replay}
      />
      <IconButton
        label={enabled ? 'Turn narration off' : 'Turn narration on'}
        icon={enabled ? <Volume2 /> : <VolumeX />}
        variant={enabled ? 'soft' : 'ghost'}
        aria-pressed={enabled}
        onClick={toggle}
      />
    </div>
  );
}

export function TourBar({ step, index, total, voice, ...card }: TourCardProps & { voice: Voice }) {
  const barRef = useRef<HTMLElement>(null);
  // Nobody asked for a step that opens by itself, so it covers nothing that the player may be about to press.
  useClearOfControls(barRef, step.autoFire === true);
  // The index counts from zero, so one is added for both the label and the percentage: index 4 of
  // 11 reads STEP 5 OF 11 and fills 45 percent, and the last step fills 100. `total` must be above
  // zero. The guide's name is the title only when the step has no heading.
  return (
    <section
      ref={barRef}
      aria-label="Guided tour"
      className="tour-bar pointer-events-auto absolute inset-x-6 bottom-5.5 flex flex-wrap items-center justify-end gap-x-8 gap-y-2 rounded-2xl border border-border-strong bg-surface px-5 py-4 shadow-dialog"
    >
      <div className="flex min-w-0 grow basis-160 items-center gap-5">
        <TourGuide portrait={card.guidePortrait} size={step.welcome ? 72 : 64} shape="rounded" />
        <div aria-live="polite" className="min-w-0">
          <div className="flex flex-wrap items-baseline gap-x-3">
            <h2 className={cx('font-bold tracking-tight', step.welcome ? 'text-xl' : 'text-base')}>
              {step.heading ?? card.guideName}
            </h2>
            <Eyebrow tone="accent">{step.eyebrow}</Eyebrow>
          </div>
          <p className="mt-1 max-w-4xl text-sm leading-normal text-body">{card.body}</p>
        </div>
      </div>
      <div className="flex items-center gap-4">
        <VoiceControls {...voice} />
        <div className="flex w-30 flex-col gap-1.5">
          <Eyebrow className="tracking-widest whitespace-nowrap">
            STEP {index + 1} OF {total}
          </Eyebrow>
          <ProgressBar label="Tour progress" percent={Math.round(((index + 1) / total) * 100)} />
        </div>
        <Button variant="ghost" onClick={card.onSkip}>
          {card.skipLabel}
        </Button>
        <Button ref={card.forwardRef} variant="primary" size="lg" onClick={card.onNext}>
          {card.nextLabel}
        </Button>
      </div>
    </section>
  );
}
