/*
 * Chooses what fills the window below the title bar. `App` shows either the Careers page alone or
 * `Screen`, which works down from loading through the licence, failure and missing pilot to the
 * normal shell. `App` also holds the slot picked for a new career, which code below sets through
 * `NewCareerContext`. While a slot is set, the wizard lies over the current screen, which stays
 * mounted but inert, so cancelling brings it back with its state.
 */
import { type ComponentProps, useState } from 'react';
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { NewCareerContext } from '#renderer/features/careerSlots/useNewCareer.ts';
import { NewCareerWizard } from '#renderer/screens/setup/NewCareerWizard.tsx';
import { OnboardingGate } from '#renderer/screens/terms/OnboardingGate.tsx';
import { useEulaAccepted } from '#renderer/screens/terms/useEulaAccepted.ts';
import { DialogFrame } from '#renderer/ui/dialog/DialogFrame.tsx';
import { LoadingScreen } from '#renderer/ui/status/LoadingScreen.tsx';
import type { CareerSlot } from '#shared/careers/careerSlots.ts';
import { AppShell } from './AppShell.tsx';
import { CareerSetupGate } from './CareerSetupGate.tsx';
import { CareersAlone } from './crash/CareersAlone.tsx';
import { ErrorState } from './ErrorState.tsx';
import { TitleBar } from './titleBar/TitleBar.tsx';

function Screen({ onOpenCareers }: { onOpenCareers: () => void }) {
  const { pilot, isLoading, error, refetch, createPilot } = usePilot();
  const eula = useEulaAccepted();

  function finishOnboarding() {
    void refetch();
    location.reload();
  }

  // Only the first load blanks the window. A reload with a pilot at hand falls through and leaves
  // the shell mounted.
  if (isLoading && !pilot) return <LoadingScreen />;
  // Tested before `error`, so a failed read of the pilot is not shown until the terms are
  // accepted.
  if (!eula.accepted) {
    return <OnboardingGate hasPilot={pilot !== null} onAcceptEula={eula.accept} onFinish={finishOnboarding} />;
  }
  if (error) return <ErrorState message={error.message} onOpenCareers={onOpenCareers} />;
  // Must come after the error test, or a failed read that leaves no pilot would offer to create
  // one.
  if (!pilot) return <CareerSetupGate createPilot={createPilot} />;
  // Another pilot gets a fresh shell, with none of the old one's dialogs.
  return <AppShell key={`${pilot.id}-${pilot.createdAt}`} pilot={pilot} />;
}

/** A dialog, so that the shortcuts, toasts and tour of the career beneath all stand aside. It leaves the title bar free. */
function NewCareerOverlay(wizard: ComponentProps<typeof NewCareerWizard>) {
  return (
    <DialogFrame
      onClose={null}
      label="New career"
      backdropClassName="top-9 p-0"
      className="h-full animate-none rounded-none border-0 bg-canvas shadow-none"
    >
      <NewCareerWizard {...wizard} />
    </DialogFrame>
  );
}

/** The whole window: the title bar, and under it whatever the state of the career calls for. */
export function App({ careersAlone, onOpenCareers }: { careersAlone: boolean; onOpenCareers: () => void }) {
  const [newCareerSlot, setNewCareerSlot] = useState<CareerSlot | null>(null);
  // Kept in state for its identity: an object built on each render would make every reader of the
  // context render again.
  const [newCareer] = useState({ start: setNewCareerSlot });
  return (
    <NewCareerContext value={newCareer}>
      <div className="flex h-dvh flex-col overflow-hidden">
        <TitleBar />
        <div className="relative min-h-0 flex-1">
          <div inert={newCareerSlot !== null} className="h-full">
            {careersAlone ? <CareersAlone /> : <Screen onOpenCareers={onOpenCareers} />}
          </div>
          {newCareerSlot !== null && <NewCareerOverlay slot={newCareerSlot} onCancel={() => setNewCareerSlot(null)} />}
        </div>
      </div>
    </NewCareerContext>
  );
}
