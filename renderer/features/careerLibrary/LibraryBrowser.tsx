/*
 * Starts a library career and moves the app over to it. It shows the library page until a start
 * succeeds, then a switching screen with the pilot's name while the app reloads.
 */
import { useState } from 'react';
import { reloadIntoCareer } from '#renderer/data/careers/reloadIntoCareer.ts';
import { careerLibraryApi } from '#renderer/data/clients.ts';
import { SwitchingScreen } from '#renderer/features/careerSlots/SwitchingScreen.tsx';
import { libraryTutorialSeen } from '#renderer/features/tour/seenSteps.ts';
import type { CareerLibraryEntry } from '#shared/careers/careerLibrary.ts';
import type { LibraryStartRequest } from '#shared/careers/careerSlots.ts';
import type { PilotIdentity } from '#shared/pilot/pilot.ts';
import { CareerLibraryPage } from './CareerLibraryPage.tsx';
import type { LibraryTarget } from './libraryTarget.ts';

interface LibraryBrowserProps {
  target: LibraryTarget;
  /** From the setup wizard: the career's pilot takes this name and face. */
  identity?: PilotIdentity;
  /** No career of this installation has had a pilot yet. */
  firstInstall: boolean;
  onBack: () => void;
  backLabel: string;
}

export function LibraryBrowser({ identity, firstInstall, ...page }: LibraryBrowserProps) {
  // The name of the pilot being switched to; null while the library is still showing.
  const [opening, setOpening] = useState<string | null>(null);

  async function start({ id, pilot }: CareerLibraryEntry, slot: LibraryStartRequest['slot']) {
    // If this fails, the lines below do not run: the library stays up and the rejection goes back
    // to the page, which shows it.
    await careerLibraryApi.start({ careerId: id, slot, tutorialSeen: libraryTutorialSeen(firstInstall), identity });
    // A name from the wizard goes before the one the career came with.
    setOpening(identity?.name ?? pilot.name);
    reloadIntoCareer();
  }

  return opening === null ? <CareerLibraryPage {...page} onStart={start} /> : <SwitchingScreen name={opening} />;
}
