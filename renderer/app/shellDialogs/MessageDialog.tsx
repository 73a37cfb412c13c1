/*
 * Shows a message box and reports the user's choice as the index of a button. Buttons and the
 * modal's own close both go through choose, which hides the box and then sends the index.
 */
import { useEffect, useRef, useState } from 'react';
import type { MessageBox } from '#api/desktop.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';

interface MessageDialogProps {
  box: MessageBox;
  answer: (button: number) => Promise<void>;
}

export function MessageDialog({ box, answer }: MessageDialogProps) {
  // Without ids, the first button is both the default and the answer given on closing. With
  // buttons "Retry" and "Quit" and a cancelId of 1, closing the modal answers as "Quit".
  const { title, message, detail, buttons, defaultId = 0, cancelId = 0 } = box;
  const [open, setOpen] = useState(true);
  const defaultButton = useRef<HTMLButtonElement>(null);
  // Runs once after mounting, when the ref already points at the default button, so Enter
  // activates that one.
  useEffect(() => defaultButton.current?.focus(), []);

  // The box closes by itself, because after a fatal error nobody is left to take the answer.
  function choose(button: number) {
    // Hides the box without waiting for the answer; a rejected answer is only logged and does not
    // reopen it.
    setOpen(false);
    answer(button).catch((error) => console.warn('[shell] answer not delivered:', error));
  }

  return (
    <Modal open={open} foremost onClose={() => choose(cancelId)} size={box.type === 'error' ? 'lg' : 'md'}>
      <DialogHeader title={title} />
      <DialogBody className="gap-2">
        {message !== title && <p className="font-semibold text-strong">{message}</p>}
        {detail && <p className="select-text whitespace-pre-wrap break-words text-note text-muted">{detail}</p>}
      </DialogBody>
      <DialogFooter>
        {buttons.map((label, index) => (
          <Button
            key={label}
            ref={index === defaultId ? defaultButton : undefined}
            variant={index === defaultId ? 'primary' : 'secondary'}
            onClick={() => choose(index)}
          >
            {label}
          </Button>
        ))}
      </DialogFooter>
    </Modal>
  );
}
