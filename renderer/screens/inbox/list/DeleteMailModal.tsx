/*
 * Asks for confirmation before a mail is filed or deleted, in words taken from the question it is
 * given. It keeps no state and sends no request: both buttons only call back, so the caller has to
 * close it and carry out the disposal.
 */
import { Archive, Trash2 } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import type { DisposalQuestion } from './disposal.ts';

interface DeleteMailModalProps {
  question: DisposalQuestion;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Asked only of mail whose offer, reward or bonus would go with it. */
export function DeleteMailModal({ question, onCancel, onConfirm }: DeleteMailModalProps) {
  const { item, disposal, title, loss } = question;
  // Sets the icon and the confirming button together, so that they name the same act. The title
  // and the loss arrive already worded for it.
  const filing = disposal === 'file';
  return (
    <Modal open onClose={onCancel} size="md">
      <DialogHeader title={title} leading={<IconTile icon={filing ? <Archive /> : <Trash2 />} tone="danger" />} />
      <DialogBody>
        <p>
          “{item.subject}” {loss}
        </p>
      </DialogBody>
      <DialogFooter>
        <Button onClick={onCancel}>Keep it</Button>
        <Button variant="danger" onClick={onConfirm}>
          {filing ? 'File it' : 'Delete'}
        </Button>
      </DialogFooter>
    </Modal>
  );
}
