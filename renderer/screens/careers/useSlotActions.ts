/*
 * Holds the state and the actions behind the careers page: which sheet is showing, the last
 * notice, and whether a request is running. Requests to the main process go through one wrapper
 * that clears the old notice and turns a refusal for being in the air into the in-flight sheet.
 * Starting or browsing for a career is checked here instead, before anything opens. Once an import
 * or a deletion is done, the page reports it back so that the sheet closes and the overview is
 * fetched again.
 */
import { useState } from 'react';
import { reloadIntoCareer } from '#renderer/data/careers/reloadIntoCareer.ts';
import type { useCareersOverview } from '#renderer/data/careers/useCareers.ts';
import { careersApi } from '#renderer/data/clients.ts';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { useAction } from '#renderer/data/useAction.ts';
import { deletedNotice, type SlotNotice } from '#renderer/features/careerSlots/slotWording.ts';
import { useNewCareer } from '#renderer/features/careerSlots/useNewCareer.ts';
import type { CareerArchivePreview } from '#shared/careers/careerArchive.ts';
import { type CareerSlot, type CareerSummary, IN_AIR_REFUSAL } from '#shared/careers/careerSlots.ts';
import { errorMessage } from '#shared/errorMessage.ts';

/** What lies over the page, or stands in its place. */
export type Sheet =
  | { kind: 'in-flight' }
  | { kind: 'delete'; career: CareerSummary }
  | { kind: 'import'; preview: CareerArchivePreview; slot: CareerSlot }
  | { kind: 'library'; slot: CareerSlot }
  | { kind: 'switching'; name: string };

export type SlotActions = ReturnType<typeof useSlotActions>;

/** Everything that can be done with a slot, one action at a time. */
export function useSlotActions(overview: ReturnType<typeof useCareersOverview>) {
  const inTheAir = useActiveFlight().data?.status === 'in_flight';
  // A damaged open career does not pin the player. Until the overview has loaded, the damage is
  // unknown and a flight in the air does pin.
  const pinned = inTheAir && !overview.data?.openIsDamaged;
  const newCareer = useNewCareer();
  const [sheet, setSheet] = useState<Sheet | null>(null);
  const [notice, setNotice] = useState<SlotNotice | null>(null);

  const { run, busy, error } = useAction(async (action: () => Promise<void>) => {
    setNotice(null);
    // Only the in-air refusal is handled here. Any other failure is thrown on to useAction, whose
    // error this hook returns.
    try {
      await action();
    } catch (failure) {
      // The main process may know of a take-off before this page does.
      if (errorMessage(failure) !== IN_AIR_REFUSAL) throw failure;
      setSheet({ kind: 'in-flight' });
    }
  });

  function onTheGround(action: () => void) {
    if (pinned) setSheet({ kind: 'in-flight' });
    else action();
  }

  async function switchTo({ id, pilot, slot }: CareerSummary) {
    // The switch must succeed before the sheet changes and the page reloads. If it is refused,
    // this throws first and the page stays in the current career.
    await careersApi.switchTo(id);
    setSheet({ kind: 'switching', name: pilot?.name ?? `slot ${slot}` });
    reloadIntoCareer();
  }

  async function exportCareer({ id }: CareerSummary) {
    const written = await careersApi.exportCareer(id);
    // No notice is set when the export returns nothing.
    if (written) setNotice({ text: `Exported to ${written.path}`, path: written.path });
  }

  async function pickImport(slot: CareerSlot) {
    const preview = await careersApi.inspectImport();
    if (preview) setSheet({ kind: 'import', preview, slot });
  }

  function report(outcome: SlotNotice) {
    // A single sheet state means closing it clears whichever one was open. The refetch is not
    // awaited, so the notice can show before the overview is up to date.
    setSheet(null);
    setNotice(outcome);
    void overview.refetch();
  }

  return {
    busy,
    error,
    notice,
    sheet,
    closeSheet: () => setSheet(null),
    // Left to the main process, which lets the player out of a damaged career even in the air.
    switchTo: (career: CareerSummary) => run(() => switchTo(career)),
    startNew: (slot: CareerSlot) => onTheGround(() => newCareer.start(slot)),
    browse: (slot: CareerSlot) => onTheGround(() => setSheet({ kind: 'library', slot })),
    exportCareer: (career: CareerSummary) => run(() => exportCareer(career)),
    pickImport: (slot: CareerSlot) => run(() => pickImport(slot)),
    // Only opens the question. The outcome comes back later through `deleted`.
    askToDelete: (career: CareerSummary) => setSheet({ kind: 'delete', career }),
    imported: ({ pilotName }: CareerArchivePreview) => report({ text: `${pilotName} imported.`, path: null }),
    deleted: (safetyCopy: string | null) => report(deletedNotice(safetyCopy)),
  };
}
