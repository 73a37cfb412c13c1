/*
 * Lays out the form for a suggestion or a bug report, while useReport holds the draft, checks it
 * and sends it. Wording and categories come from FORM_TEXTS by kind, so both forms share this
 * markup. Each change goes back as a partial edit. Pressing the button either marks the fields at
 * fault or starts the request, and a failed request leaves its message above the button.
 */
import { Send } from 'lucide-react';
import { useRef } from 'react';
import { flushSync } from 'react-dom';
import { Button } from '#renderer/ui/Button.tsx';
import { ChoiceCard } from '#renderer/ui/form/ChoiceCard.tsx';
import { Field } from '#renderer/ui/form/Field.tsx';
import { Input, Textarea } from '#renderer/ui/form/Input.tsx';
import { PinnedFoot } from '#renderer/ui/PinnedFoot.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { type FeedbackKind, FORM_TEXTS } from './formTexts.ts';
import { useReport } from './useReport.ts';

/**
 * `canSend` governs the button and the line beside it; the fields can be filled in either way.
 * `onSent` is passed on to useReport, which calls it once a report has gone through.
 */
export function ReportForm({ kind, canSend, onSent }: { kind: FeedbackKind; canSend: boolean; onSent: () => void }) {
  const texts = FORM_TEXTS[kind];
  const { draft, edit, errors, sending, failure, send } = useReport(kind, onSent);
  // A new attempt resets the failure, so "Try again" stands only between a failed attempt and the
  // next one.
  const idleLabel = failure ? 'Try again' : texts.submitLabel;
  const fieldsRef = useRef<HTMLDivElement>(null);

  // `send` runs synchronously up to its first await, and flushSync commits the state set on the
  // way, so the errors are in the DOM before the query below looks for them. Without it the first
  // press on an incomplete form would find nothing marked and move no focus. The query takes the
  // first match in document order: with both the detail and the email at fault, the detail gets
  // the focus. The selector matches the attribute whatever its value, so valid fields must not
  // carry it at all.
  function submit(): void {
    flushSync(() => void send());
    // The button is in view wherever the page is scrolled to, and the field at fault may not be.
    fieldsRef.current?.querySelector<HTMLElement>('[aria-invalid]')?.focus();
  }

  return (
    <Card padding="none">
      <div ref={fieldsRef} className="flex flex-col gap-5 p-6">
        <Categories kind={kind} value={draft.topic} onChange={(topic) => edit({ topic })} />
        <Field label={<OptionalLabel text="Summary" />}>
          <Input
            spellCheck
            placeholder={texts.summaryPlaceholder}
            value={draft.summary}
            onChange={({ target }) => edit({ summary: target.value })}
          />
        </Field>
        <Field label={texts.detailLabel} error={errors?.detail}>
          <Textarea
            rows={texts.detailRows}
            placeholder={texts.detailPlaceholder}
            value={draft.detail}
            onChange={({ target }) => edit({ detail: target.value })}
          />
        </Field>
        <Field label={<OptionalLabel text="Your email" />} error={errors?.email}>
          <Input
            type="email"
            placeholder="pilot@example.com"
            value={draft.email}
            onChange={({ target }) => edit({ email: target.value })}
          />
          <p className="text-xs text-subtle">
            Only used to reply about this {texts.noun}. Leave it blank to send anonymously.
          </p>
        </Field>
      </div>
      <PinnedFoot
        data-clear-of-toasts
        className="flex flex-col gap-3 rounded-b-2xl border-t border-dashed border-tear bg-surface px-6 py-4 short:py-3"
      >
        {failure && (
          <Notice role="alert" tone="danger">
            {failure}
          </Notice>
        )}
        <div className="flex items-center justify-between gap-6">
          <p className={canSend ? 'text-xs text-subtle' : 'text-note font-semibold text-warning'}>
            {canSend
              ? 'Your build, platform and language are attached. Nothing else about you is.'
              : 'This build cannot send reports.'}
          </p>
          <Button variant="primary" icon={<Send />} busy={sending} disabled={!canSend} onClick={submit}>
            {sending ? 'Sending' : idleLabel}
          </Button>
        </div>
      </PinnedFoot>
    </Card>
  );
}

function OptionalLabel({ text }: { text: string }) {
  return (
    <span className="flex justify-between">
      {text} <span className="font-medium text-faint">Optional</span>
    </span>
  );
}

/**
 * Works like a group of radio buttons. The draft starts on the first category and a click only
 * replaces the id, so one card is selected at any time and there is no way to choose none.
 */
function Categories({ kind, value, onChange }: { kind: FeedbackKind; value: string; onChange: (id: string) => void }) {
  const { categoryLabel, categories } = FORM_TEXTS[kind];
  return (
    <fieldset>
      <legend className="eyebrow mb-1.5 text-subtle">{categoryLabel}</legend>
      <div className="grid grid-cols-2 gap-2 xl:grid-cols-3">
        {categories.map(({ id, label, hint }) => (
          <ChoiceCard
            key={id}
            selected={id === value}
            title={hint}
            onClick={() => onChange(id)}
            className="flex flex-col gap-0.5 p-3"
          >
            <span className="text-note font-semibold text-strong">{label}</span>
            <span className="text-xs text-muted">{hint}</span>
          </ChoiceCard>
        ))}
      </div>
    </fieldset>
  );
}
