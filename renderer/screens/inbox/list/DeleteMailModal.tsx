import { Trash2 } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';

interface DeleteMailModalProps {
  item: InboxItem;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Asked only of mail that is still to be answered, whose offer or reward would go with it. */
export function DeleteMailModal({ item, onCancel, onConfirm }: DeleteMailModalProps) {
  return (
    <Modal open onClose={onCancel} size="md">
      <DialogHeader title="Delete without answering?" leading={<IconTile icon={<Trash2 />} tone="danger" />} />
      <DialogBody>
        <p>“{item.subject}” is still waiting for your answer. Whatever it offers is deleted with it, for good.</p>
      </DialogBody>
      <DialogFooter>
        <Button onClick={onCancel}>Keep it</Button>
        <Button variant="danger" onClick={onConfirm}>
          Delete
        </Button>
      </DialogFooter>
    </Modal>
  );
}
