import { createContext, type ReactNode, useEffect, useRef, useState } from 'react';
import { useRequiredContext } from '#renderer/data/useRequiredContext.ts';
import { Button } from '../Button.tsx';
import { DialogBody } from './DialogBody.tsx';
import { DialogFooter } from './DialogFooter.tsx';
import { DialogHeader } from './DialogHeader.tsx';
import { Modal } from './Modal.tsx';

export interface Question {
  title: string;
  paragraphs: string[];
  /** The labels of the two buttons. */
  yes: string;
  no: string;
  /** A yes costs something that cannot be had back. */
  danger?: boolean;
}

interface OpenQuestion {
  question: Question;
  answer: (yes: boolean) => void;
}

const ShowQuestionContext = createContext<((open: OpenQuestion | null) => void) | null>(null);

/** Draws the questions of `useConfirm`. */
export function ConfirmProvider({ children }: { children: ReactNode }) {
  const [open, setOpen] = useState<OpenQuestion | null>(null);
  return (
    <ShowQuestionContext value={setOpen}>
      {children}
      {open && <ConfirmDialog {...open} />}
    </ShowQuestionContext>
  );
}

/**
 * Asks for a yes or a no. Never use `window.confirm`: under Electron on Windows, text fields take no typing after it.
 * The page goes on while the question is open, so it is withdrawn, as a no, when the caller leaves the screen.
 */
export function useConfirm(): (question: Question) => Promise<boolean> {
  const show = useRequiredContext(ShowQuestionContext, 'useConfirm must be used inside a <ConfirmProvider>');
  const pending = useRef<OpenQuestion | null>(null);
  useEffect(() => () => pending.current?.answer(false), []);

  return (question) =>
    new Promise((resolve) => {
      function answer(yes: boolean) {
        pending.current = null;
        show(null);
        resolve(yes);
      }
      pending.current = { question, answer };
      show(pending.current);
    });
}

function ConfirmDialog({ question: { title, paragraphs, yes, no, danger }, answer }: OpenQuestion) {
  return (
    <Modal open alert onClose={() => answer(false)}>
      <DialogHeader title={title} />
      <DialogBody className="gap-2">
        {paragraphs.map((paragraph) => (
          <p key={paragraph}>{paragraph}</p>
        ))}
      </DialogBody>
      <DialogFooter>
        <Button autoFocus onClick={() => answer(false)}>
          {no}
        </Button>
        <Button variant={danger ? 'danger' : 'primary'} onClick={() => answer(true)}>
          {yes}
        </Button>
      </DialogFooter>
    </Modal>
  );
}
