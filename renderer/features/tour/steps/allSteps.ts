/*
 * Joins the arc, standalone and page-tour steps into one list for marking steps as seen.
 */
import { TUTORIAL_STEPS } from './arcSteps.ts';
import { PAGE_TOUR_STEPS } from './pageTours.ts';
import { STANDALONE_STEPS } from './standaloneSteps.ts';
import type { TutorialStep } from './tutorialStep.ts';

export const ALL_STEPS: readonly TutorialStep[] = [...TUTORIAL_STEPS, ...STANDALONE_STEPS, ...PAGE_TOUR_STEPS];
