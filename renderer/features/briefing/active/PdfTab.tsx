/*
 * Shows the OFP's PDF in a frame that fills the tab, or an empty state that tells the pilot how to
 * get one. The same address also feeds a button that opens the document outside the app.
 */
import { ExternalLink, FileText } from 'lucide-react';
import { openExternal } from '#renderer/data/clients.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';

export function PdfTab({ pdfUrl }: { pdfUrl: string | null }) {
  // An empty address counts as missing too. Past this return the type is narrowed to a string,
  // which the button and the frame rely on.
  if (!pdfUrl) {
    return (
      <EmptyState
        icon={<FileText />}
        title="No OFP PDF available yet"
        body="Open SimBrief, dispatch this flight, and refresh the OFP from the Live Flight panel. The generated PDF will appear here."
        className="h-full"
      />
    );
  }
  return (
    <Card padding="none" className="flex h-full flex-col overflow-hidden">
      <div className="flex items-center justify-between border-b px-4 py-2">
        <Eyebrow tone="accent">SimBrief OFP · embedded</Eyebrow>
        <Button size="sm" icon={<ExternalLink />} onClick={() => openExternal(pdfUrl)}>
          Open in browser
        </Button>
      </div>
      {/* Not sandboxed, or the browser's PDF viewer would not run. The content policy admits SimBrief's origin only. */}
      <iframe
        title="SimBrief OFP"
        src={pdfUrl}
        referrerPolicy="no-referrer"
        className="min-h-0 w-full flex-1 bg-raised"
      />
    </Card>
  );
}
