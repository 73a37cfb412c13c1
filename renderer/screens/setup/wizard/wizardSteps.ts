/*
 * Defines the steps of the wizard: their texts, the order they come in and what each needs before
 * the pilot may go on. These are pure functions of the answers, so the hook can call them on every
 * render. stepTable describes every step, including those that a given run leaves out, while
 * stepOrder picks the ones that apply.
 */
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { MIN_PILOT_NAME_LENGTH } from '#shared/pilot/createPilotInput.ts';
import { type SimulatorId, simulatorName } from '#shared/sim/simulator.ts';
import { resolveStarterLicense } from '../path/startingRatings.ts';
import type { WizardState } from './wizardState.ts';

export type StepId = 'welcome' | 'identity' | 'simulator' | 'hangar' | 'sim-link' | 'career' | 'home-base' | 'review';

/**
 * Used twice over: for the heading of the page and, as meta, for the shorter entry in the
 * checklist.
 */
export interface StepHeading {
  title: string;
  subtitle: string;
}

interface StepEntry extends StepHeading {
  /** The step as the checklist names it. */
  meta: StepHeading;
  /**
   * Offers a skip button that does what Continue does, so it suits only steps that are valid
   * without an answer.
   */
  skippable?: boolean;
  wide?: boolean;
}

/**
 * The Record type makes a missing entry a compile error when a StepId is added.
 */
export function stepTable(simulator: SimulatorId): Record<StepId, StepEntry> {
  const sim = simulatorName(simulator);
  return {
    welcome: {
      meta: { title: 'Welcome', subtitle: 'Flight briefing' },
      title: 'Pre-flight briefing',
      subtitle: "A quick look at what's ahead.",
    },
    identity: {
      meta: { title: 'Crew profile', subtitle: 'Name, photo, ID' },
      title: 'Who are you?',
      subtitle: 'Set up your pilot identity.',
    },
    simulator: {
      meta: { title: 'Simulator', subtitle: 'What you fly in' },
      title: 'Which sim do you fly?',
      subtitle: 'Velantra reads your flights straight from it.',
    },
    hangar: {
      meta: { title: 'Your aircraft', subtitle: `${sim} hangar` },
      title: "What's in your hangar?",
      subtitle: `Aircraft you have installed in ${sim}.`,
    },
    'sim-link': {
      meta: { title: 'Sim link', subtitle: 'Bridge to your PC' },
      title: 'Connect to your simulator',
      subtitle: 'Your Mac reaches MSFS through the bridge on your Windows PC.',
      skippable: true,
    },
    career: {
      meta: { title: 'Career path', subtitle: 'Where you begin' },
      title: 'How will you start?',
      subtitle: 'One choice, and it is the only one here you cannot change later.',
      wide: true,
    },
    'home-base': {
      meta: { title: 'Home base', subtitle: "Where you're based" },
      title: 'Where will you be based?',
      subtitle: 'Pick your home airport.',
    },
    review: {
      meta: { title: 'Review', subtitle: 'Check and launch' },
      title: 'Ready to go?',
      subtitle: 'Nothing is written until you say so. Step back if any of it looks wrong.',
    },
  };
}

/** An answer only ever changes the steps after its own, so the index of the current step stays good. */
export function stepOrder(
  { simulator, fromLibrary }: Pick<WizardState, 'simulator' | 'fromLibrary'>,
  installationSteps: boolean,
  onMac: boolean,
): StepId[] {
  // Starting from the library ends the wizard at the career step: no home base is asked for, and
  // Continue submits right there.
  const tail: StepId[] = fromLibrary ? ['career'] : ['career', 'home-base', 'review'];
  // A further career has four steps, or two when it starts from the library, as the simulator and
  // hangar are already settled.
  if (!installationSteps) return ['identity', ...tail];
  // A first setup for MSFS on a Mac has eight steps with the link. Choosing X-Plane makes it
  // seven, and the library on top of that leaves five.
  const link: StepId[] = onMac && simulator === 'msfs' ? ['sim-link'] : [];
  return ['welcome', 'identity', 'simulator', 'hangar', ...link, ...tail];
}

/**
 * Tells whether Continue is enabled. Called for the current step only, so an earlier step counts
 * on having been passed.
 */
export function isStepValid(stepId: StepId, state: WizardState, aircraft: readonly AircraftType[]): boolean {
  const named = state.name.trim().length >= MIN_PILOT_NAME_LENGTH;
  // Starting from 'zero' needs no licence. Otherwise the path counts as settled once a starter
  // licence can be resolved from the answers and the aircraft list.
  const pathSettled = state.careerPath === 'zero' || resolveStarterLicense(state, aircraft) !== null;
  switch (stepId) {
    case 'identity':
      return named;
    case 'career':
      return state.fromLibrary || pathSettled;
    // Both ask for the whole set again, name included, since the review step submits and the
    // career cannot be built without a path and a base.
    case 'home-base':
    case 'review':
      return named && pathSettled && state.homeBaseIcao !== null;
    // The welcome, simulator, hangar and link steps have a usable default or ask for nothing, so
    // they never hold the pilot up.
    default:
      return true;
  }
}
