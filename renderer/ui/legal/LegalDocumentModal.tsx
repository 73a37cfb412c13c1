/*
 * Shows one legal document in a dialog, with its title in a fixed header above a scrolling body.
 * The document's id doubles as the open state, so null draws nothing at all. Keying the scroll
 * area by that id gives a newly chosen document a fresh one, not the scroll position of the last.
 */
import { Modal } from '../dialog/Modal.tsx';
import { Eyebrow } from '../Eyebrow.tsx';
import { ScrollArea } from '../ScrollArea.tsx';
import { LegalMarkdown } from './LegalMarkdown.tsx';
import { documentBody, LEGAL_DOCUMENTS, type LegalDocumentId } from './legalDocuments.ts';

export function LegalDocumentModal({ document, onClose }: { document: LegalDocumentId | null; onClose: () => void }) {
  if (!document) return null;
  const { title, source } = LEGAL_DOCUMENTS[document];
  return (
    <Modal open onClose={onClose} size="lg">
      <div className="flex max-h-[calc(85vh-2px)] flex-col">
        <div className="shrink-0 border-b px-8 pt-6 pb-4">
          <Eyebrow className="tracking-[0.25em]">Velantra</Eyebrow>
          <h2 className="mt-1 text-lg font-semibold">{title}</h2>
        </div>
        <ScrollArea key={document} label={title} className="px-8 py-6">
          <LegalMarkdown source={documentBody(source)} />
        </ScrollArea>
      </div>
    </Modal>
  );
}
