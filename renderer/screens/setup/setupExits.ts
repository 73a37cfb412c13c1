import type { ComponentType } from 'react';
import type { LibraryTarget } from '#renderer/screens/careers/library/libraryTarget.ts';
import type { PilotIdentity } from '#shared/pilot/pilot.ts';

interface SetupExits {
  CareersPage?: ComponentType<{ onBack: () => void }>;
  LibraryBrowser?: ComponentType<{
    target: LibraryTarget;
    identity: PilotIdentity;
    firstInstall: boolean;
    backLabel: string;
    onBack: () => void;
  }>;
}

/** The screens that the wizard can be left for. It offers the way to those listed here. */
export const SETUP_EXITS: SetupExits = {};
