/*
 * Offers a backup of the career and, below it, a reset that has to be confirmed by typing a word.
 * DangerPanel swaps the form for a warning during a flight. Otherwise ResetForm runs the reset and
 * then opens ResetDoneDialog with the path of the safety copy, which may be null.
 */
import { Check, Trash2, X } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { pilotApi } from '#renderer/data/clients.ts';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { useAction } from '#renderer/data/useAction.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Field } from '#renderer/ui/form/Field.tsx';
import { Input } from '#renderer/ui/form/Input.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { ArchiveCard } from './ArchiveCard.tsx';
import { ResetDoneDialog } from './ResetDoneDialog.tsx';

/**
 * Both the word in the field's label and the word compared against. Surrounding spaces are ignored
 * but case counts: " RESET " unlocks the button, "reset" does not.
 */
const CONFIRMATION = 'RESET';
/**
 * This list and the next are only wording for the player and control nothing. They have to be kept
 * in step with what the reset really does. Each text is also a React key in Outcome, so it may
 * occur only once in its list.
 */
const GONE = [
  'Pilot, level and money',
  'Licences and ratings',
  'Employer and roster',
  'Owned aircraft',
  'Logbook, ledger and mail',
];
const KEPT = [
  'Your other careers',
  'All settings',
  'SimBrief ID and hangar',
  'Automatic backups',
  'Saved career files',
];

function Outcome({ title, icon, items }: { title: string; icon: ReactNode; items: readonly string[] }) {
  return (
    <div className="rounded-xl bg-raised/60 p-4">
      <Eyebrow as="h3">{title}</Eyebrow>
      <ul className="mt-2 space-y-1 text-note [&_svg]:size-3.5 [&_svg]:shrink-0">
        {items.map((item) => (
          <li key={item} className="flex items-center gap-2">
            {icon}
            {item}
          </li>
        ))}
      </ul>
    </div>
  );
}

function ResetForm() {
  const [typed, setTyped] = useState('');
  // The path is wrapped in an object because null has two meanings here: a null state says that no
  // reset has happened, while { safetyCopy: null } says that it has, without a copy.
  const [done, setDone] = useState<{ safetyCopy: string | null } | null>(null);
  // If the reset is refused, setDone is not reached. The banner then shows the error, and the
  // typed word stays in place for another try.
  const { run, busy, error } = useAction(async () => setDone({ safetyCopy: await pilotApi.reset() }));
  return (
    <>
      <form
        className="flex items-end gap-2 border-t border-dashed border-tear pt-4"
        onSubmit={(event) => {
          // Keeps the browser from submitting the form itself, which would load the page anew and
          // lose the result.
          event.preventDefault();
          void run();
        }}
      >
        <Field label={`Type ${CONFIRMATION} to confirm`} className="max-w-64 flex-1">
          <Input mono value={typed} onChange={(event) => setTyped(event.target.value)} />
        </Field>
        <Button type="submit" variant="danger" icon={<Trash2 />} busy={busy} disabled={typed.trim() !== CONFIRMATION}>
          Reset career
        </Button>
      </form>
      {error && <ActionErrorBanner message={error} />}
      {done && <ResetDoneDialog {...done} />}
    </>
  );
}

export function DangerPanel() {
  // Only the status 'in_flight' blocks the reset. With no flight data the comparison is false and
  // the form shows. When a flight begins the form is unmounted, so the word has to be typed again
  // afterwards.
  const inFlight = useActiveFlight().data?.status === 'in_flight';
  return (
    <>
      <ArchiveCard />
      <Card title="Start over" headerClassName="mb-0" className="flex flex-col gap-4 border-danger/40">
        <p className="text-note text-muted">
          A reset empties this career and opens the setup of a new pilot in the same slot. It cannot be undone in the
          game, but a safety copy goes to the backups folder first.
        </p>
        <div className="grid grid-cols-2 gap-3">
          <Outcome title="Gone" icon={<X className="text-danger" />} items={GONE} />
          <Outcome title="Kept" icon={<Check className="text-success" />} items={KEPT} />
        </div>
        {inFlight ? (
          <Notice tone="warning">You are in the air. Finish or cancel the flight first.</Notice>
        ) : (
          <ResetForm />
        )}
      </Card>
    </>
  );
}
