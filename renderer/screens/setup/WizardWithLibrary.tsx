/*
 * Joins the setup wizard and the career library into one screen that shows one of them at a time.
 * Choosing the library hands over the pilot's identity, which the library then works with; going
 * back clears it and reveals the wizard again.
 */
import { useState } from 'react';
import { LibraryBrowser } from '#renderer/features/careerLibrary/LibraryBrowser.tsx';
import type { LibraryTarget } from '#renderer/features/careerLibrary/libraryTarget.ts';
import type { PilotIdentity } from '#shared/pilot/pilot.ts';
import { PilotSetupWizard, type PilotSetupWizardProps } from './wizard/PilotSetupWizard.tsx';

/** The wizard stays mounted behind the career library, so that coming back finds every answer as it was left. */
export function WizardWithLibrary({
  target,
  ...wizard
}: Omit<PilotSetupWizardProps, 'onChooseLibrary'> & { target: LibraryTarget }) {
  // Doubles as the switch between the two views: null shows the wizard, an identity hides it and
  // mounts the library.
  const [identity, setIdentity] = useState<PilotIdentity | null>(null);
  return (
    <>
      <div hidden={identity !== null} className="h-full">
        <PilotSetupWizard {...wizard} onChooseLibrary={setIdentity} />
      </div>
      {identity && (
        <main className="flex h-full flex-col overflow-y-auto bg-canvas">
          <LibraryBrowser
            target={target}
            identity={identity}
            firstInstall={wizard.installationSteps}
            backLabel="Back to setup"
            onBack={() => setIdentity(null)}
          />
        </main>
      )}
    </>
  );
}
