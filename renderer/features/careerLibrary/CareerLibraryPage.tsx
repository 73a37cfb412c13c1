/*
 * Shows the careers that can be started and passes the chosen one to the caller, together with the
 * slot it should go in. The catalogue and the start action each report their own progress and
 * errors, and the page merges the errors into one banner. While a start is running, the back
 * button is disabled and the list is told that it is busy.
 */
import { BookOpen, CloudOff } from 'lucide-react';
import { useState } from 'react';
import { useLibraryCatalog } from '#renderer/data/careers/useCareers.ts';
import { useAction } from '#renderer/data/useAction.ts';
import { BackButton } from '#renderer/features/careerSlots/BackButton.tsx';
import { PinnedBanner } from '#renderer/features/careerSlots/PinnedBanner.tsx';
import { SlotPicker } from '#renderer/features/careerSlots/SlotPicker.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import { LoadingScreen } from '#renderer/ui/status/LoadingScreen.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import type { CareerLibraryEntry } from '#shared/careers/careerLibrary.ts';
import type { LibraryStartRequest } from '#shared/careers/careerSlots.ts';
import { twoDigits } from '#shared/text/twoDigits.ts';
import { LibraryList } from './LibraryList.tsx';
import type { LibraryTarget } from './libraryTarget.ts';

interface CareerLibraryPageProps {
  target: LibraryTarget;
  /**
   * The promise lets the page stay busy until the start has finished and show an error if it
   * fails.
   */
  onStart: (career: CareerLibraryEntry, destination: LibraryStartRequest['slot']) => Promise<void>;
  onBack: () => void;
  backLabel: string;
}

export function CareerLibraryPage({ target, onStart, onBack, backLabel }: CareerLibraryPageProps) {
  const catalog = useLibraryCatalog();
  // Read on the first render only; a later change of target does not move the chosen slot. It
  // stays null when the target is not a slot, and then no picker appears.
  const [slot, setSlot] = useState(target.kind === 'slot' ? target.initialSlot : null);
  // Without a slot the destination is 'open'.
  const start = useAction((career: CareerLibraryEntry) => onStart(career, slot ?? 'open'));
  // While there is no data the list counts as empty, so a failed load shows the empty state under
  // its error.
  const careers = catalog.data?.careers ?? [];
  // A failed start takes precedence over a failed load, as the banner has room for one message.
  const error = start.error ?? catalog.error?.message;

  // Has to come after the hooks, which React needs to run in the same order on every render.
  if (catalog.isLoading) return <LoadingScreen />;
  return (
    <Page className="@container">
      <HeaderPlate
        eyebrow="Pilot / Careers / Library"
        title="Career library"
        keepDescription
        description="Step into a pilot who is already flying: their ratings, their employer or their own aircraft, a logbook of recent flights, and one flight briefed and waiting. The name and photo are yours to change in Settings."
        rightSlot={
          target.kind === 'slot' &&
          slot && <SlotPicker label="Start in slot" slots={target.freeSlots} chosen={slot} onChange={setSlot} />
        }
      />
      <BackButton disabled={start.busy} onClick={onBack}>
        {backLabel}
      </BackButton>
      <PinnedBanner>{error && <ActionErrorBanner message={error} />}</PinnedBanner>
      {catalog.data?.offline && (
        <Notice tone="neutral" icon={<CloudOff />}>
          The library could not be reached. Shown are the careers that come with the app and the ones listed when it was
          last online.
        </Notice>
      )}
      {careers.length === 0 ? (
        <EmptyState icon={<BookOpen />} title="There are no ready-made careers to show right now." />
      ) : (
        <LibraryList
          careers={careers}
          busy={start.busy}
          startLabel={slot ? `Start in slot ${twoDigits(slot)}` : 'Start'}
          onStart={start.run}
        />
      )}
    </Page>
  );
}
