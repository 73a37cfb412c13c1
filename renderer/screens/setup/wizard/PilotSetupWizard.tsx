/*
 * Runs the career setup from the first question to the hand-over. useWizard owns the answers, the
 * position and the submission; this component looks up the texts for the current step, fills the
 * shell with them and puts the matching step inside. Steps report changes as patches, which flow
 * back through the hook and may alter the order of steps as well as the answers.
 */
import { bringIntoView } from '#renderer/ui/bringIntoView.ts';
import { LoadingScreen } from '#renderer/ui/status/LoadingScreen.tsx';
import { HomeBaseStep } from '../homeBase/HomeBaseStep.tsx';
import { IdentityStep } from '../identity/IdentityStep.tsx';
import { WelcomeIntroStep } from '../identity/WelcomeIntroStep.tsx';
import { CareerPathStep } from '../path/CareerPathStep.tsx';
import { ReviewStep } from '../review/ReviewStep.tsx';
import { TourChoice } from '../review/TourChoice.tsx';
import { HangarStep } from '../simulator/HangarStep.tsx';
import { SimLinkStep } from '../simulator/SimLinkStep.tsx';
import { SimulatorStep } from '../simulator/SimulatorStep.tsx';
import type { SidebarOptions } from './ChecklistSidebar.tsx';
import { useWizard, type Wizard, type WizardOptions } from './useWizard.ts';
import { WizardShell } from './WizardShell.tsx';
import { stepTable } from './wizardSteps.ts';

export type PilotSetupWizardProps = WizardOptions & SidebarOptions;

/**
 * A new StepId needs a case here as well as an entry in stepTable and a place in stepOrder.
 */
function CurrentStep({ wizard, options }: { wizard: Wizard; options: WizardOptions }) {
  const { state, patchState: onChange, airports, aircraft } = wizard;
  switch (wizard.stepId) {
    case 'welcome':
      return <WelcomeIntroStep />;
    case 'identity':
      return <IdentityStep state={state} onChange={onChange} />;
    // Gets its own handler in place of onChange, since changing the simulator also replaces the
    // hangar and writes settings.
    case 'simulator':
      return <SimulatorStep value={state.simulator} onChange={wizard.chooseSimulator} />;
    case 'hangar':
      return <HangarStep state={state} aircraft={aircraft} onChange={onChange} />;
    case 'sim-link':
      return <SimLinkStep />;
    case 'career':
      // Whether the library is offered depends on a handler having been given, so the choice
      // cannot appear without something to carry it out.
      return (
        <CareerPathStep
          state={state}
          aircraft={aircraft}
          onChange={onChange}
          libraryOffered={options.onChooseLibrary !== undefined}
          asksForHangar={options.installationSteps}
        />
      );
    case 'home-base':
      return <HomeBaseStep state={state} airports={airports} onChange={onChange} />;
    case 'review': {
      // During installation the tour is not asked about: showTour starts as true there and stays
      // so.
      const tourChoice = options.installationSteps ? null : (
        <TourChoice checked={wizard.showTour} onChange={wizard.setShowTour} />
      );
      return <ReviewStep state={state} airports={airports} aircraft={aircraft} tourChoice={tourChoice} />;
    }
  }
}

/**
 * Undefined leaves the label to the shell's default. The library wording is tested before
 * submitting, so it does not change while that hand-over runs.
 */
function continueLabel({ isLast, state, submitting }: Wizard): string | undefined {
  if (!isLast) return undefined;
  if (state.fromLibrary) return 'Open the library';
  return submitting ? 'Creating…' : 'Begin career';
}

/** Asks who the pilot is and how the career starts, and hands the answers to its caller. */
export function PilotSetupWizard({ heading, onCancel, cancelLabel, ...options }: PilotSetupWizardProps) {
  // The heading and cancel props are split off for the shell, and what remains is what the hook
  // needs.
  const wizard = useWizard(options);
  // Stands after the hook, whose state lives in this component and so outlasts the loading screen.
  if (wizard.isLoading) return <LoadingScreen />;

  const { stepId, index, state, error } = wizard;
  // Built from the chosen simulator on each render, because some titles and subtitles contain its
  // name.
  const steps = stepTable(state.simulator);
  const { title, subtitle, wide, skippable } = steps[stepId];
  // Skipping runs the same handler as continuing; the two differ only in wording. The final look
  // is tied to the review step, so a library start, which ends at the career step, keeps the plain
  // button. Errors are shown on those two steps alone, as they are the ones that can come last and
  // submit.
  return (
    <WizardShell
      step={index}
      steps={wizard.order.map((id) => steps[id].meta)}
      title={title}
      subtitle={subtitle}
      width={wide ? 'wide' : 'default'}
      heading={heading}
      onCancel={onCancel}
      cancelLabel={cancelLabel}
      onBack={index > 0 ? wizard.goBack : undefined}
      onSkip={skippable ? wizard.handleContinue : undefined}
      skipLabel="Set this up later"
      onContinue={wizard.handleContinue}
      continueDisabled={!wizard.canContinue}
      continueLabel={continueLabel(wizard)}
      isFinal={stepId === 'review'}
    >
      <CurrentStep wizard={wizard} options={options} />
      {error && (stepId === 'career' || stepId === 'review') && (
        <p ref={bringIntoView} role="alert" className="scroll-mb-4 text-center font-medium text-danger">
          {error}
        </p>
      )}
    </WizardShell>
  );
}
