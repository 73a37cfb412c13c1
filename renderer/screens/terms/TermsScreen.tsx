/*
 * Holds the player at a form until the box is ticked and the acceptance is stored. The tick
 * enables the button, the two links open a legal text in a modal without touching the tick, and
 * submitting calls onAcceptLegal first and onFinish only if that answers true.
 */
import { ShieldCheck } from 'lucide-react';
import { type SubmitEvent, useState } from 'react';
import { appIcon } from '#renderer/ui/art/appIcon.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Checkbox } from '#renderer/ui/form/Checkbox.tsx';
import { LinkButton } from '#renderer/ui/LinkButton.tsx';
import { LegalDocumentModal } from '#renderer/ui/legal/LegalDocumentModal.tsx';
import type { LegalDocumentId } from '#renderer/ui/legal/legalDocuments.ts';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { DawnSky } from './DawnSky.tsx';

/**
 * onAcceptLegal has to answer synchronously, because its result is tested in the same expression.
 * On false the screen stays as it is, tick included, and the form can be submitted again.
 */
export function TermsScreen({ onAcceptLegal, onFinish }: { onAcceptLegal: () => boolean; onFinish: () => void }) {
  const [agreed, setAgreed] = useState(false);
  // Null means that no text is open. One id is held, so opening the second document replaces the
  // first.
  const [openDocument, setOpenDocument] = useState<LegalDocumentId | null>(null);

  function submit(event: SubmitEvent) {
    // Without this the browser would submit the form itself and load the page anew.
    event.preventDefault();
    // Finishing reloads the window, which would bring this screen back if the acceptance could not be stored.
    if (agreed && onAcceptLegal()) onFinish();
  }

  // The card is capped at the height of the screen and its band cannot shrink, so in a low window
  // the form scrolls beneath the heading.
  return (
    <main className="relative flex h-full items-center justify-center p-6 pb-[10vh]">
      <DawnSky />
      <div className="relative flex max-h-full w-full max-w-md animate-rise-in flex-col overflow-hidden rounded-2xl bg-surface shadow-dialog ring ring-passport-accent/25">
        <PassportBand plane="sm" className="shrink-0 p-7">
          <div className="flex items-center gap-2.5">
            <img src={appIcon} alt="" className="size-7" />
            <Eyebrow tone="accent" className="tracking-[0.3em]">
              Velantra
            </Eyebrow>
          </div>
          <h1 className="mt-5 text-3xl font-bold tracking-tight">Accept the terms</h1>
          <p className="mt-1.5 text-muted">Review and accept the terms to continue.</p>
        </PassportBand>
        <form onSubmit={submit} className="flex flex-col gap-6 overflow-y-auto p-7">
          <Checkbox checked={agreed} onChange={setAgreed} className="text-sm">
            I have read and agree to the{' '}
            <LinkButton onClick={() => setOpenDocument('eula')}>Terms of Sale and Licence</LinkButton> and{' '}
            <LinkButton onClick={() => setOpenDocument('privacy')}>Privacy Policy</LinkButton>.
          </Checkbox>
          <Button type="submit" variant="primary" size="lg" icon={<ShieldCheck />} disabled={!agreed}>
            Agree and continue
          </Button>
        </form>
      </div>
      <LegalDocumentModal document={openDocument} onClose={() => setOpenDocument(null)} />
    </main>
  );
}
