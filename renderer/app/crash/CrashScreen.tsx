/*
 * Shows the error that stopped the page, along with ways to reload, open Careers, copy the text or
 * send a report. The copied text is built here from the crash details, while `useCrashReport`
 * supplies the send button's label and the note beneath. Reloading and copying do not depend on
 * the reporting service, so they stay on offer whatever becomes of a report.
 */
import { Copy, RotateCw, Send, Users } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { WindowStrip } from '../titleBar/WindowStrip.tsx';
import { type CrashDetails, crashText } from './crashReport.ts';
import { useCrashReport } from './useCrashReport.ts';

/** Reads no provider, since a provider may be what failed. */
export function CrashScreen({ details, onOpenCareers }: { details: CrashDetails; onOpenCareers: () => void }) {
  // A null `sendLabel` takes the send button away, while `note` stays in a `status` element so
  // that changes to it are announced.
  const { sendLabel, note, send } = useCrashReport(details);
  // Worked out on each render, because the boundary first passes details without a component stack
  // and then replaces them with fuller ones.
  const text = crashText(details);
  return (
    <div className="fixed inset-0 flex flex-col bg-canvas">
      <WindowStrip />
      <main className="grid min-h-0 flex-1 place-items-center overflow-y-auto p-6">
        <div className="w-full max-w-2xl rounded-2xl border bg-surface p-8 shadow-paper">
          <Eyebrow tone="danger">Unrecoverable error</Eyebrow>
          <h1 className="mt-2 text-2xl font-bold tracking-tight">Velantra has to restart</h1>
          <p className="mt-2 text-muted">
            Something went wrong while drawing this screen. Your career is stored on disk and is untouched; reloading
            picks it up exactly where it was.
          </p>
          <textarea
            readOnly
            aria-label="Error details"
            value={text}
            className="mt-5 block field-sizing-content max-h-48 w-full resize-none rounded-xl border bg-canvas p-3 font-mono text-mini text-muted wrap-anywhere"
          />
          <div className="mt-5 flex flex-wrap gap-2">
            <Button variant="primary" icon={<RotateCw />} onClick={() => location.reload()}>
              Reload
            </Button>
            <Button icon={<Users />} onClick={onOpenCareers}>
              Open Careers
            </Button>
            <Button icon={<Copy />} onClick={() => navigator.clipboard.writeText(text)}>
              Copy details
            </Button>
            {sendLabel && (
              <Button icon={<Send />} onClick={send}>
                {sendLabel}
              </Button>
            )}
          </div>
          <p role="status" className="mt-3 text-xs text-subtle">
            {note}
          </p>
        </div>
      </main>
    </div>
  );
}
