/*
 * Leads a career without a pilot to its first one, through the setup wizard or by way of the
 * Careers page to another career. The careers overview decides which steps the wizard needs and
 * whether there is anywhere else to go. Both the overview and the settings must have loaded before
 * either is drawn.
 */
import { useState } from 'react';
import { useCareersOverview } from '#renderer/data/careers/useCareers.ts';
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { tutorialSeenFor } from '#renderer/features/tour/seenSteps.ts';
import { CareersPage } from '#renderer/screens/careers/CareersPage.tsx';
import { WizardWithLibrary } from '#renderer/screens/setup/WizardWithLibrary.tsx';
import { LoadingScreen } from '#renderer/ui/status/LoadingScreen.tsx';
import type { CreatePilotInput } from '#shared/pilot/createPilotInput.ts';

/** What the window shows while the open career has no pilot. */
export function CareerSetupGate({ createPilot }: { createPilot: (input: CreatePilotInput) => Promise<unknown> }) {
  const { data: overview, isLoading } = useCareersOverview();
  const settings = useSettings();
  const [showingCareers, setShowingCareers] = useState(false);
  // A missing overview counts as not set up, so the wizard then includes the installation steps.
  const installationSetUp = overview?.installationSetUp ?? false;
  // With only the active career in the list this is false, and the wizard gets no "Switch career"
  // button handler.
  const hasOtherCareers = overview?.careers.some((career) => !career.active) ?? false;

  async function create(input: CreatePilotInput, { showTour }: { showTour: boolean }) {
    // Even an empty list is written: a failed attempt with the tour declined has left every step marked.
    if (installationSetUp) await settings.set('tutorial.seen_steps', JSON.stringify(tutorialSeenFor(showTour)));
    // Runs after the setting is stored; if that write rejects, no pilot is created.
    await createPilot(input);
  }

  if (isLoading || settings.isLoading) return <LoadingScreen />;
  if (showingCareers) {
    return (
      <main className="flex h-full flex-col overflow-y-auto">
        <CareersPage onBack={() => setShowingCareers(false)} />
      </main>
    );
  }
  return (
    <WizardWithLibrary
      target={{ kind: 'open' }}
      installationSteps={!installationSetUp}
      onCreate={create}
      onCancel={hasOtherCareers ? () => setShowingCareers(true) : undefined}
      cancelLabel="Switch career"
    />
  );
}
