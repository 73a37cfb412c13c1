import { ALL_STEPS } from './steps/allSteps.ts';
import { meetsAll, type TutorialFacts, type TutorialStep } from './steps/tutorialStep.ts';

/** One walk through some of the steps: the main arc, a page tour, or the steps that open just in time. */
export interface TourRun {
  kind: 'arc' | 'page' | 'jit';
  /** The run's scope, in order. Conditions are judged as the run moves, so some may be passed over. */
  steps: readonly TutorialStep[];
  step: TutorialStep;
}

export function firstStep(steps: readonly TutorialStep[], facts: TutorialFacts): TutorialStep | null {
  return steps.find((step) => meetsAll(step.requires, facts)) ?? null;
}

export function nextStep({ steps, step }: TourRun, facts: TutorialFacts): TutorialStep | null {
  return firstStep(steps.slice(steps.indexOf(step) + 1), facts);
}

/** A step that has been shown keeps its place in the count when its condition stops holding. */
export function runProgress(run: TourRun, seen: ReadonlySet<string>, facts: TutorialFacts) {
  const cursor = run.steps.indexOf(run.step);
  const visible = run.steps.filter(
    (step, position) => (position <= cursor && seen.has(step.id)) || meetsAll(step.requires, facts),
  );
  return { index: Math.max(0, visible.indexOf(run.step)), total: visible.length };
}

export function dueAutoFireSteps(seen: ReadonlySet<string>, facts: TutorialFacts): TutorialStep[] {
  return ALL_STEPS.filter((step) => step.autoFire && !seen.has(step.id) && meetsAll(step.requires, facts));
}
