/*
 * Turns the tour's state into what is on screen: a spotlight with a bar or bubble for the current
 * step, or the pill once the tour is done. `CurrentStep` stays mounted from step to step, which
 * keeps the spotlight's slots and the focus memory alive.
 */
import { useEffect } from 'react';
import { createPortal } from 'react-dom';
import { useDialogOpen } from '#renderer/ui/dialog/useDialogOpen.ts';
import { useAnchorRect } from '#renderer/ui/useAnchorRect.ts';
import { fillTokens } from '../guide.ts';
import type { TutorialStep } from '../steps/tutorialStep.ts';
import { useTutorial } from '../TutorialProvider.tsx';
import { followAnchor } from './revealAnchor.ts';
import { TourBar } from './TourBar.tsx';
import { TourBubble } from './TourBubble.tsx';
import type { TourCardProps } from './TourCardProps.ts';
import { TourCompletePill } from './TourCompletePill.tsx';
import { TourSpotlight } from './TourSpotlight.tsx';
import { useCardFocus } from './useCardFocus.ts';
import './tour.css';

function buttonLabels(step: TutorialStep, isLast: boolean) {
  // Welcome is tested first, so its labels win even on a last step.
  if (step.welcome) return { nextLabel: 'Start the tour', skipLabel: "I'll explore myself" };
  return { nextLabel: isLast ? 'Finish' : 'Next', skipLabel: 'Exit' };
}

function CurrentStep({ step }: { step: TutorialStep }) {
  const tour = useTutorial();
  // The step's own anchor goes first, since the first rectangle found places the bubble. Without
  // an `anchor`, `alsoAnchors` is ignored.
  const rects = useAnchorRect(step.anchor ? [step.anchor, ...(step.alsoAnchors ?? [])] : []);
  const [anchor] = rects;
  const anchored = anchor !== undefined;
  useEffect(() => (step.anchor ? followAnchor(step.anchor) : undefined), [step.anchor]);
  const forwardRef = useCardFocus(step.id);

  // Skipping and the last step's forward button both end in `finish`.
  const card: TourCardProps = {
    step,
    body: fillTokens(step.body, tour.tokens),
    index: tour.index,
    total: tour.total,
    guideName: tour.guideName,
    guidePortrait: tour.guidePortrait,
    ...buttonLabels(step, tour.isLast),
    forwardRef,
    onNext: tour.isLast ? tour.finish : tour.next,
    onSkip: tour.finish,
  };
  const voice = {
    enabled: tour.voiceEnabled,
    speaking: tour.speaking,
    toggle: () => tour.setVoiceEnabled(!tour.voiceEnabled),
    replay: tour.replayVoice,
  };

  // A bubble step shows as a bar until a rectangle is found. A spotlight step dims the page only
  // once it has something to light; without a spotlight, only a welcome step dims it.
  return (
    <>
      <TourSpotlight rects={step.spotlight ? rects : []} dim={step.spotlight ? anchored : step.welcome === true} />
      {step.type === 'bubble' && anchor ? (
        <TourBubble {...card} place={step.place ?? 'right'} rect={anchor} />
      ) : (
        <TourBar {...card} voice={voice} />
      )}
    </>
  );
}

/** Draws the tour over the whole window. Only its card takes clicks, so what a step points at can be used. */
export function TutorialOverlay() {
  const { step, justFinished, start, dismissComplete } = useTutorial();
  const dialogOpen = useDialogOpen();
  // An open dialog unmounts the card, which mounts afresh when the dialog closes.
  if (dialogOpen || (!step && !justFinished)) return null;
  return createPortal(
    <div className="tour-layer pointer-events-none fixed inset-0 z-2100">
      {step ? <CurrentStep step={step} /> : <TourCompletePill onReplay={start} onDismiss={dismissComplete} />}
    </div>,
    document.body,
  );
}
