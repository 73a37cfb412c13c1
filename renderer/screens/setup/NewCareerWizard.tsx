/*
 * Runs the pilot setup for one given slot and then moves the app into the new career. The wizard's
 * answers go to careersApi, and once the career exists a switching screen covers the page while
 * the reload is under way.
 */
import { useState } from 'react';
import { reloadIntoCareer } from '#renderer/data/careers/reloadIntoCareer.ts';
import { careersApi } from '#renderer/data/clients.ts';
import { SwitchingScreen } from '#renderer/features/careerSlots/SwitchingScreen.tsx';
import { tutorialSeenFor } from '#renderer/features/tour/seenSteps.ts';
import type { CareerSlot } from '#shared/careers/careerSlots.ts';
import type { CreatePilotInput } from '#shared/pilot/createPilotInput.ts';
import { WizardWithLibrary } from './WizardWithLibrary.tsx';

/** Fills an empty career slot. */
export function NewCareerWizard({ slot, onCancel }: { slot: CareerSlot; onCancel: () => void }) {
  // The new pilot's name once the career is created; null while the wizard is open.
  const [opening, setOpening] = useState<string | null>(null);

  async function create(pilot: CreatePilotInput, { showTour }: { showTour: boolean }) {
    // Must finish before the reload. If it fails, the lines below don't run, so the wizard stays
    // open and the error goes back to the caller of onCreate.
    await careersApi.create({ slot, pilot, tutorialSeen: tutorialSeenFor(showTour) });
    setOpening(pilot.name);
    reloadIntoCareer();
  }

  if (opening !== null) return <SwitchingScreen name={opening} />;
  return (
    <WizardWithLibrary
      target={{ kind: 'slot', freeSlots: [slot], initialSlot: slot }}
      installationSteps={false}
      heading={`New career · slot ${slot}`}
      onCreate={create}
      onCancel={onCancel}
    />
  );
}
