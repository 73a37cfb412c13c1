/*
 * Switches one field of an owned aircraft between its resting look and a small form. The draft
 * decides which is shown, and it is kept apart from the stored value until it is submitted. Saving
 * passes renameOwned a callback that closes the form, while busy and the error for this field are
 * read back from the shared actions.
 */
import { Check, Pencil, X } from 'lucide-react';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Input } from '#renderer/ui/form/Input.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { NAME_MAX_LENGTH } from '#shared/market/aircraftNaming.ts';
import type { OwnedActions } from './useOwnedActions.ts';

/**
 * The keys serve as property names of the owned aircraft, as the field given to renameOwned and as
 * the name for errorOf, so a new key has to fit all three.
 */
const FIELDS = {
  name: { 'aria-label': 'Nickname', maxLength: NAME_MAX_LENGTH, placeholder: '(no nickname)' },
  registration: { 'aria-label': 'Registration', maxLength: 10, mono: true },
};

interface InlineEditorProps {
  field: keyof typeof FIELDS;
  owned: OwnedAircraft;
  actions: OwnedActions;
  /** The value as it looks at rest. */
  children: ReactNode;
}

/** Edits the nickname or the registration in place. It only shapes what is typed: the main process judges it. */
export function InlineEditor({ field, owned, actions, children }: InlineEditorProps) {
  const [draft, setDraft] = useState<string | null>(null);
  // False at first, so the edit button does not grab the focus when the page opens. After a save
  // or a cancel it is true, and the focus returns to that button.
  const [wasOpened, setWasOpened] = useState(false);
  const inputRef = useRef<HTMLInputElement>(null);
  const { busy } = actions;
  const error = actions.errorOf(field);

  // The field lost the focus when it was disabled for the save.
  useEffect(() => {
    // A disabled input cannot take the focus, so this waits until busy is off.
    if (error && !busy) inputRef.current?.focus();
  }, [error, busy]);

  // Serves both opening, with text, and cancelling, with null. Either way an old error is cleared.
  function startOver(text: string | null): void {
    setDraft(text);
    setWasOpened(true);
    actions.clearError();
  }

  // The test is for null and not for falsy, because an empty string is a real draft: a missing
  // nickname opens as one, and clearing the field must not close the form.
  if (draft === null) {
    return (
      <div className="flex max-w-full items-center gap-2">
        {children}
        <IconButton
          label={`Edit ${field}`}
          icon={<Pencil />}
          size="sm"
          autoFocus={wasOpened}
          onClick={() => startOver(owned[field] ?? '')}
        />
      </div>
    );
  }

  return (
    <form
      className="w-full"
      onSubmit={(event) => {
        // Keeps the browser from submitting the form itself and reloading the page.
        event.preventDefault();
        void actions.renameOwned(owned.id, field, draft, () => setDraft(null));
      }}
    >
      <div className="flex items-center gap-1.5">
        <Input
          {...FIELDS[field]}
          ref={inputRef}
          autoFocus
          value={draft}
          disabled={busy}
          aria-invalid={error !== null}
          onChange={({ target: { value } }) => setDraft(field === 'registration' ? value.toUpperCase() : value)}
        />
        <IconButton type="submit" label="Save" icon={<Check />} variant="primary" disabled={busy} />
        <IconButton label="Cancel" icon={<X />} variant="secondary" disabled={busy} onClick={() => startOver(null)} />
      </div>
      {error && (
        <p role="alert" className="mt-1.5 text-xs text-danger">
          {error}
        </p>
      )}
    </form>
  );
}
