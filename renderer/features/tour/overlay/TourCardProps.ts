import type { Ref } from 'react';
import type { TutorialStep } from '../steps/tutorialStep.ts';

/** What the bubble and the bar both show. */
export interface TourCardProps {
  step: TutorialStep;
  body: string;
  index: number;
  total: number;
  guideName: string;
  guidePortrait: string;
  nextLabel: string;
  skipLabel: string;
  forwardRef: Ref<HTMLButtonElement>;
  onNext: () => void;
  onSkip: () => void;
}
