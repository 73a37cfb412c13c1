/*
 * Asks the player to type a name before a career is removed. The typed text is the only state kept
 * here; `useAction` supplies the busy flag and the error, which lock the dialog during the removal
 * and fill its footer. On success the path of the safety copy goes to the parent through
 * `onDeleted`.
 */
import { Trash2, TriangleAlert } from 'lucide-react';
import { useState } from 'react';
import { careersApi } from '#renderer/data/clients.ts';
import { useAction } from '#renderer/data/useAction.ts';
import { confirmsName, safetyCopyPromise } from '#renderer/features/careerSlots/slotWording.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Field } from '#renderer/ui/form/Field.tsx';
import { Input } from '#renderer/ui/form/Input.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import type { CareerSummary } from '#shared/careers/careerSlots.ts';

interface DeleteCareerModalProps {
  career: CareerSummary;
  onClose: () => void;
  /**
   * Receives null when the removal reports no safety copy.
   */
  onDeleted: (safetyCopy: string | null) => void;
}

export function DeleteCareerModal({ career, onClose, onDeleted }: DeleteCareerModalProps) {
  // A career without a pilot has no name to type, so its slot stands in: for slot 2 the player
  // confirms with "Slot 2".
  const name = career.pilot?.name ?? `Slot ${career.slot}`;
  const [typed, setTyped] = useState('');
  // `onDeleted` waits for the removal, so a removal that fails never reports a deletion.
  const { run, busy, error } = useAction(async () => onDeleted((await careersApi.remove(career.id)).safetyCopy));
  // Guards the Enter key as well as the button. Including `busy` keeps a second Enter from
  // starting another removal while the first still runs.
  const confirmed = confirmsName(typed, name) && !busy;
  const label = (
    <>
      Type <span className="text-danger normal-case">{name}</span> to confirm
    </>
  );
  // `busy || onClose()` ignores attempts to close while the removal runs, in step with the
  // disabled Cancel button.
  return (
    <Modal open onClose={() => busy || onClose()} className="border-danger/40">
      <DialogHeader title="Delete career" leading={<IconTile icon={<TriangleAlert />} tone="danger" />} />
      <DialogBody>
        <p>
          <strong className="font-semibold text-strong">{name}</strong> goes, with their logbook, fleet, money and mail,
          and slot {career.slot} is free again. {safetyCopyPromise(career)}
        </p>
        <Field label={label}>
          <Input
            autoFocus
            autoComplete="off"
            spellCheck={false}
            disabled={busy}
            value={typed}
            onChange={(event) => setTyped(event.target.value)}
            onKeyDown={(event) => event.key === 'Enter' && confirmed && run()}
          />
        </Field>
      </DialogBody>
      <DialogFooter error={error}>
        <Button disabled={busy} onClick={onClose}>
          Cancel
        </Button>
        <Button variant="danger" icon={<Trash2 />} busy={busy} disabled={!confirmed} onClick={() => run()}>
          {busy ? 'Deleting…' : 'Delete career'}
        </Button>
      </DialogFooter>
    </Modal>
  );
}
