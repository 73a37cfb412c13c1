/*
 * Shows the notes of a flight and swaps them for an editor on request. The outer component knows
 * whether editing is on, while the draft lives in the editor and disappears with it. Saving and
 * cancelling both end in the same close step, which also returns the keyboard focus.
 */
import { Check, Pencil, X } from 'lucide-react';
import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { useAction } from '#renderer/data/useAction.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Textarea } from '#renderer/ui/form/Input.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';

interface NotesSectionProps {
  flightId: number;
  notes: string | null;
  onSave: (flightId: number, notes: string) => Promise<unknown>;
}

export function NotesSection({ flightId, notes, onSave }: NotesSectionProps) {
  const [editing, setEditing] = useState(false);
  // Null while the editor is open, because the edit button is not rendered then.
  const editRef = useRef<HTMLButtonElement>(null);

  function closeEditor() {
    // Renders at once, so that the edit button is back in the document before the next line
    // focuses it. With an ordinary state update the ref would still be null and the focus would be
    // lost.
    flushSync(() => setEditing(false));
    editRef.current?.focus();
  }

  const editButton = (
    <Button ref={editRef} size="sm" icon={<Pencil />} onClick={() => setEditing(true)}>
      {notes ? 'Edit' : 'Add'}
    </Button>
  );
  // An empty string counts as no notes, just like null: the button says Add and the placeholder
  // text stands in.
  return (
    <Card data-clear-of-toasts title="Notes" action={!editing && editButton} headerClassName="h-7.5 mb-2">
      {editing ? (
        <NotesEditor initialText={notes ?? ''} onSave={(text) => onSave(flightId, text)} onClose={closeEditor} />
      ) : (
        <p className={cx('wrap-break-word whitespace-pre-wrap', !notes && 'text-faint italic')}>
          {notes || 'No notes yet.'}
        </p>
      )}
    </Card>
  );
}

interface NotesEditorProps {
  initialText: string;
  onSave: (text: string) => Promise<unknown>;
  onClose: () => void;
}

function NotesEditor({ initialText, onSave, onClose }: NotesEditorProps) {
  // The initial text is read on mount alone, so a later change of the prop does not overwrite what
  // is being typed. Cancelling unmounts the editor, and the next opening starts from the saved
  // notes again.
  const [text, setText] = useState(initialText);
  // Closing is chained to the save. If that rejects, the editor stays open with the draft intact
  // and can show the error.
  const { run, busy, error } = useAction(() => onSave(text).then(onClose), 'Failed to save note');
  return (
    <div className="flex flex-col gap-3">
      <Textarea
        autoFocus
        aria-label="Notes"
        placeholder="What stood out about this flight?"
        value={text}
        disabled={busy}
        onChange={(event) => setText(event.target.value)}
      />
      {error && <ActionErrorBanner message={error} />}
      <div className="flex justify-end gap-2">
        <Button icon={<X />} disabled={busy} onClick={onClose}>
          Cancel
        </Button>
        <Button variant="primary" icon={<Check />} busy={busy} onClick={() => run()}>
          {busy ? 'Saving…' : 'Save'}
        </Button>
      </div>
    </div>
  );
}
