import { ALL_STEPS } from './steps/allSteps.ts';

/** A stored list that cannot be read counts as empty. */
export function readSeenSteps(text: string | undefined): Set<string> {
  try {
    const stored: unknown = JSON.parse(text || '[]');
    return new Set(Array.isArray(stored) ? stored.filter((id) => typeof id === 'string') : []);
  } catch {
    return new Set();
  }
}

export function writeSeenSteps(seen: Iterable<string>, id: string): string {
  return JSON.stringify([...seen, id]);
}

/** The steps that a pilot made in the wizard starts with as already seen. */
export function tutorialSeenFor(showTour: boolean): string[] {
  return showTour ? [] : ALL_STEPS.map((step) => step.id);
}

/** The same for a career from the library, which is under way and gets no arc. */
export function libraryTutorialSeen(firstInstall: boolean): string[] {
  return ALL_STEPS.filter((step) => !(firstInstall && step.pageTour)).map((step) => step.id);
}
