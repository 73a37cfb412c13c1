/*
 * Shows the career slots as a grid of cards and hosts the screens and dialogs that act on them.
 * Two hooks feed it: the overview supplies the careers and free slots, while `useSlotActions`
 * holds the open sheet, the notice, the error and the busy flag. A card or header button calls an
 * action, and the sheet's `kind` then decides what is drawn: switching and library replace the
 * whole page, the others lie over it as dialogs. The dialogs report back through `actions.deleted`
 * and `actions.imported`.
 */
import { BookOpen, Upload } from 'lucide-react';
import type { ReactNode } from 'react';
import { useCareersOverview } from '#renderer/data/careers/useCareers.ts';
import { careersApi } from '#renderer/data/clients.ts';
import { inBackground } from '#renderer/data/inBackground.ts';
import { LibraryBrowser } from '#renderer/features/careerLibrary/LibraryBrowser.tsx';
import { BackButton } from '#renderer/features/careerSlots/BackButton.tsx';
import { PinnedBanner } from '#renderer/features/careerSlots/PinnedBanner.tsx';
import { SwitchingScreen } from '#renderer/features/careerSlots/SwitchingScreen.tsx';
import type { SlotNotice } from '#renderer/features/careerSlots/slotWording.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { LoadFailure } from '#renderer/ui/status/LoadFailure.tsx';
import { LoadingScreen } from '#renderer/ui/status/LoadingScreen.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { CAREER_SLOTS, type CareerSlot, type CareerSummary } from '#shared/careers/careerSlots.ts';
import { DeleteCareerModal } from './dialogs/DeleteCareerModal.tsx';
import { FlightInProgressModal } from './dialogs/FlightInProgressModal.tsx';
import { ImportCareerModal } from './dialogs/ImportCareerModal.tsx';
import { CareerCard } from './slots/CareerCard.tsx';
import { EmptySlotCard } from './slots/EmptySlotCard.tsx';
import { UnfinishedCard } from './slots/UnfinishedCard.tsx';
import type { SlotActions } from './useSlotActions.ts';
import { useSlotActions } from './useSlotActions.ts';

interface CareersPageProps {
  /** Given by a screen that this page stands in for. */
  onBack?: () => void;
  /**
   * Has an effect only together with `onBack`, since without that no back button is drawn.
   */
  backLabel?: string;
  /**
   * Stands between the back button and the pinned messages.
   */
  banner?: ReactNode;
  /**
   * Handed on to the dialog about a flight in progress, which leaves out its second button when
   * this is missing.
   */
  onOpenLiveFlight?: () => void;
}

export function CareersPage({ onBack, backLabel = 'Back to setup', banner, onOpenLiveFlight }: CareersPageProps) {
  const overview = useCareersOverview();
  const actions = useSlotActions(overview);
  const { sheet, closeSheet, notice } = actions;
  // Empty while there is no data, which also keeps the header buttons away until the overview has
  // been read.
  const freeSlots = overview.data?.freeSlots ?? [];
  // Undefined when every slot is taken; the header then offers neither the library nor an import,
  // as there is nowhere to put a career.
  const [lowestFree] = freeSlots;
  // An action's error goes before one of the overview. The overview's own error appears here only
  // while earlier data is still on show; without data, `LoadFailure` reports it in place of the
  // grid, and the player does not read it twice.
  const error = actions.error ?? (overview.data && overview.error?.message);

  // Asked before the loading state, so an overview that loads during the switch cannot replace
  // this screen.
  if (sheet?.kind === 'switching') return <SwitchingScreen name={sheet.name} />;
  if (overview.isLoading) return <LoadingScreen />;
  // Comes after the loading check, because the library needs the free slots, and these are an
  // empty list until the overview has arrived.
  if (sheet?.kind === 'library') {
    // `as const` keeps `kind` as the literal 'slot' instead of widening it to string.
    const target = { kind: 'slot', freeSlots, initialSlot: sheet.slot } as const;
    return <LibraryBrowser target={target} firstInstall={false} backLabel="Back to careers" onBack={closeSheet} />;
  }
  return (
    <Page className="@container">
      <HeaderPlate
        eyebrow="Pilot / Careers"
        title="Careers"
        description="Up to three careers on this PC, each with its own pilot, logbook, money, fleet and mail. Settings and your hangar are shared between them."
        rightSlot={lowestFree && <HeaderButtons slot={lowestFree} actions={actions} />}
      />
      {onBack && <BackButton onClick={onBack}>{backLabel}</BackButton>}
      {banner}
      <PinnedBanner>
        {error && <ActionErrorBanner message={error} />}
        {notice && <SuccessNotice {...notice} />}
      </PinnedBanner>
      {overview.data ? (
        <div className="grid grid-cols-2 gap-5 @4xl:grid-cols-3 short:gap-3">
          {CAREER_SLOTS.map((slot) => (
            <Slot
              key={slot}
              slot={slot}
              career={overview.data?.careers.find((career) => career.slot === slot)}
              actions={actions}
            />
          ))}
        </div>
      ) : (
        // Empty slots would tell a player that the careers are gone.
        overview.error && (
          <LoadFailure title="Your careers could not be read" error={overview.error} onRetry={overview.refetch} />
        )
      )}
      {sheet?.kind === 'in-flight' && (
        <FlightInProgressModal onClose={closeSheet} onOpenLiveFlight={onOpenLiveFlight} />
      )}
      {sheet?.kind === 'delete' && (
        <DeleteCareerModal career={sheet.career} onClose={closeSheet} onDeleted={actions.deleted} />
      )}
      {sheet?.kind === 'import' && (
        <ImportCareerModal
          preview={sheet.preview}
          freeSlots={freeSlots}
          initialSlot={sheet.slot}
          onClose={closeSheet}
          onImported={actions.imported}
        />
      )}
    </Page>
  );
}

/**
 * Both buttons start from the slot given, but do not bind the player to it: the library and the
 * import dialog also receive the whole list of free slots.
 */
function HeaderButtons({ slot, actions }: { slot: CareerSlot; actions: SlotActions }) {
  return (
    <div className="flex flex-col gap-2 @4xl:flex-row low:flex-row">
      <Button icon={<BookOpen />} disabled={actions.busy} onClick={() => actions.browse(slot)}>
        Career library
      </Button>
      <Button icon={<Upload />} disabled={actions.busy} onClick={() => actions.pickImport(slot)}>
        Import career
      </Button>
    </div>
  );
}

/**
 * The button appears only with a path to reveal; without one the notice is text alone.
 */
function SuccessNotice({ text, path }: SlotNotice) {
  const show = path && (
    <Button size="sm" onClick={() => inBackground(careersApi.reveal(path))}>
      Show
    </Button>
  );
  return (
    <Notice role="status" tone="success" action={show} className="wrap-anywhere">
      {text}
    </Notice>
  );
}

/**
 * Chooses between three cards: no career gives the empty slot, a career without a pilot the
 * unfinished card, and any other the full card.
 */
function Slot({
  slot,
  career,
  actions,
}: {
  slot: CareerSlot;
  career: CareerSummary | undefined;
  actions: SlotActions;
}) {
  if (!career) {
    return (
      <EmptySlotCard
        slot={slot}
        busy={actions.busy}
        onStart={() => actions.startNew(slot)}
        onBrowse={() => actions.browse(slot)}
        onImport={() => actions.pickImport(slot)}
      />
    );
  }
  // What both kinds of taken slot need. The handlers close over `career`, so the cards can call
  // them without arguments.
  const card = {
    career,
    busy: actions.busy,
    onSwitch: () => actions.switchTo(career),
    onDelete: () => actions.askToDelete(career),
  };
  // This check also narrows `career.pilot`, so that `CareerCard` can demand a pilot that is not
  // null. Export is offered only past this point.
  if (!career.pilot) return <UnfinishedCard {...card} />;
  return <CareerCard {...card} pilot={career.pilot} onExport={() => actions.exportCareer(career)} />;
}
