/*
 * Shows the page for one kind of feedback: the form first, then a thank-you panel in its place. A
 * single flag switches between them, set by the form once a report is sent and cleared by the
 * panel's button for another one. The form is unmounted in between, so the next report starts with
 * a blank draft and a new id.
 */
import { Check } from 'lucide-react';
import { useState } from 'react';
import { feedbackApi } from '#renderer/data/clients.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { SubViewFrame } from '../SubViewFrame.tsx';
import { type FeedbackKind, FORM_TEXTS } from './formTexts.ts';
import { ReportForm } from './ReportForm.tsx';

/**
 * Kept outside the component so that useAsync gets the same function on every render. An inline
 * one would be new each time, and a hook that depends on its identity would ask again.
 */
const askConfigured = () => feedbackApi.configured();

export function SubmissionView({ kind, onBack }: { kind: FeedbackKind; onBack: () => void }) {
  const { Icon, eyebrow, title } = FORM_TEXTS[kind];
  const [submitted, setSubmitted] = useState(false);
  // Only a definite no shuts the form: without an answer, sending is worth a try.
  const canSend = useAsync(askConfigured).data !== false;
  return (
    <SubViewFrame caption={title} onBack={onBack}>
      <Page className="max-w-4xl">
        <HeaderPlate eyebrow={eyebrow} title={title} badge={<IconTile icon={<Icon />} size="lg" />} />
        {submitted ? (
          <DonePanel kind={kind} onNew={() => setSubmitted(false)} onBack={onBack} />
        ) : (
          <ReportForm kind={kind} canSend={canSend} onSent={() => setSubmitted(true)} />
        )}
      </Page>
    </SubViewFrame>
  );
}

/**
 * The submit button is unmounted when this panel appears, so the focus is moved to the way back.
 * The status role lets screen readers announce the result.
 */
function DonePanel({ kind, onNew, onBack }: { kind: FeedbackKind; onNew: () => void; onBack: () => void }) {
  const { doneTitle, doneBody, newLabel } = FORM_TEXTS[kind];
  return (
    <Card role="status" className="flex animate-rise-in flex-col items-center gap-2 py-12 text-center">
      <IconTile icon={<Check />} tone="success" size="lg" className="mb-2" />
      <h2 className="text-xl font-bold tracking-tight">{doneTitle}</h2>
      <p className="max-w-md text-muted">{doneBody}</p>
      <div className="mt-4 flex gap-2">
        <Button onClick={onNew}>{newLabel}</Button>
        <Button autoFocus variant="primary" onClick={onBack}>
          Back to help
        </Button>
      </div>
    </Card>
  );
}
