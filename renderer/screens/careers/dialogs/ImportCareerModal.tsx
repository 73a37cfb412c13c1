/*
 * Lets the player check an inspected career file and choose the free slot that it goes into. The
 * preview fills the header and `FileFacts`, while the chosen slot is kept here and runs through
 * the picker, the explanation and the button's text. Confirming sends that slot to the main
 * process and passes the answer to `onImported`; an error stays in the footer.
 */
import { Upload } from 'lucide-react';
import { useState } from 'react';
import { careersApi } from '#renderer/data/clients.ts';
import { useAction } from '#renderer/data/useAction.ts';
import { SlotPicker } from '#renderer/features/careerSlots/SlotPicker.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { KeyValueList, KeyValueRow } from '#renderer/ui/figures/KeyValueList.tsx';
import type { CareerArchivePreview } from '#shared/careers/careerArchive.ts';
import type { CareerSlot } from '#shared/careers/careerSlots.ts';

interface ImportCareerModalProps {
  preview: CareerArchivePreview;
  /**
   * The only slots on offer, so the picker cannot aim at a career that exists.
   */
  freeSlots: readonly CareerSlot[];
  /**
   * Should be one of `freeSlots`, as it is used without a check.
   */
  initialSlot: CareerSlot;
  onClose: () => void;
  /**
   * Receives what the import returned, not the `preview` shown in the dialog.
   */
  onImported: (imported: CareerArchivePreview) => void;
}

/** Only the slot is sent: the main process remembers the file that it inspected. */
export function ImportCareerModal({ preview, freeSlots, initialSlot, onClose, onImported }: ImportCareerModalProps) {
  // `initialSlot` counts only when the dialog mounts; a later change of the prop does not move the
  // player's choice.
  const [slot, setSlot] = useState(initialSlot);
  // Sends the slot chosen at the time of the click. `onImported` runs only once the import has
  // succeeded, so a failure leaves the dialog open with the choice intact.
  const { run, busy, error } = useAction(async () => onImported(await careersApi.importInto(slot)));
  return (
    <Modal open onClose={() => busy || onClose()}>
      <DialogHeader band eyebrow="Import career" title={preview.pilotName} description={preview.callsign} />
      <DialogBody className="pt-2">
        <FileFacts preview={preview} />
        <SlotPicker label="Into slot" slots={freeSlots} chosen={slot} onChange={setSlot} />
        <p className="text-note text-subtle">
          The career arrives in slot {slot} as a copy of its own; none of your careers change. It uses this PC’s
          settings and hangar, and you open it from the careers page when you want to fly it.
        </p>
      </DialogBody>
      <DialogFooter error={error}>
        <Button disabled={busy} onClick={onClose}>
          Cancel
        </Button>
        <Button variant="primary" icon={<Upload />} busy={busy} onClick={() => run()}>
          {busy ? 'Importing…' : `Import into slot ${slot}`}
        </Button>
      </DialogFooter>
    </Modal>
  );
}

/**
 * Hours are cut to one decimal, so 12.34 reads "12.3 h". A missing airline reads as Freelance and
 * a missing home base as "Not set", so no row is ever left blank.
 */
function FileFacts({ preview }: { preview: CareerArchivePreview }) {
  const { currency, dateTime } = useFormat();
  return (
    <KeyValueList className="[&_dd]:truncate">
      <KeyValueRow label="Level">{preview.level}</KeyValueRow>
      <KeyValueRow label="Balance">{currency(preview.money)}</KeyValueRow>
      <KeyValueRow label="Flights">
        {preview.flights.toLocaleString()} · {preview.hours.toFixed(1)} h
      </KeyValueRow>
      <KeyValueRow label="Employer" plain>
        {preview.airlineName ?? 'Freelance'}
      </KeyValueRow>
      <KeyValueRow label="Home base">{preview.homeBaseIcao ?? 'Not set'}</KeyValueRow>
      <KeyValueRow label="Exported">
        {dateTime(preview.exportedAt)} · v{preview.appVersion}
      </KeyValueRow>
    </KeyValueList>
  );
}
