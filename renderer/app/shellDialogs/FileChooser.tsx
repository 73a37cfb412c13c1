/*
 * Lets the user pick a file or folder inside the page, with folder listings and the final answer
 * both going through the desktop object under the chooser's id. Two folder values are kept: the
 * one being listed and the text in the folder box. Opening a folder sets both, while typing
 * changes only the text until Enter is pressed. Each way out runs the same answer action, with
 * null for a cancel and a folder and name for a choice.
 */
import { ArrowUp, File, Folder } from 'lucide-react';
import { useState } from 'react';
import type { FolderListing, PageDialog } from '#api/browserShell.ts';
import { useAction } from '#renderer/data/useAction.ts';
import { useAsync, useRefetchOnChange } from '#renderer/data/useAsync.ts';
import type { BrowserDesktop } from '#renderer/platform/browserDesktop.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Field } from '#renderer/ui/form/Field.tsx';
import { Input } from '#renderer/ui/form/Input.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { ListRow } from '#renderer/ui/table/ListRow.tsx';

/**
 * Used when the dialog brings no button label of its own. The keys are the chooser's modes.
 */
const CONFIRM_LABELS = { open: 'Open', save: 'Save', folder: 'Choose this folder' };

interface FileChooserProps {
  chooser: Extract<PageDialog, { kind: 'chooser' }>;
  desktop: BrowserDesktop;
}

/**
 * The rest object holds the starting folder and file name. They seed the state on the first render
 * only, so a different chooser needs a fresh mount to start from its own values.
 */
export function FileChooser({ chooser: { id, mode, dialog, ...start }, desktop }: FileChooserProps) {
  const [folder, setFolder] = useState(start.folder);
  // Kept apart from the listed folder, so that a half-typed path does not ask for a listing at
  // each key.
  const [typedFolder, setTypedFolder] = useState(start.folder);
  const [name, setName] = useState(start.fileName);
  // The loader reads the current folder, and the hook after it ties a refetch to a change of that
  // folder.
  const listing = useAsync(() => desktop.listFolder(id, folder));
  useRefetchOnChange(folder, listing.refetch);
  // A null pick tells the desktop that the user cancelled.
  const answer = useAction((pick: { folder: string; name: string } | null) => desktop.answerChooser(id, pick));

  const parent = listing.data?.parent;
  // A failed answer takes precedence over a failed listing, since only one message fits the
  // footer.
  const error = answer.error ?? listing.error?.message;
  const cancel = () => answer.run(null);
  // Sends the text of the folder box, not the listed folder. With "/a" listed and "/a/b" typed but
  // not entered, the answer is "/a/b".
  const confirm = () => answer.run({ folder: typedFolder, name });

  // Clears the last answer's error first, because it would otherwise hide an error from the new
  // listing. The chosen file name is kept, so a save can move to another folder without typing it
  // again.
  function enter(path: string) {
    answer.clearError();
    setFolder(path);
    setTypedFolder(path);
  }

  return (
    <Modal open onClose={cancel} size="lg">
      <DialogHeader title={dialog.title} description={dialog.filters?.[0]?.name} />
      <DialogBody className="gap-3">
        <div className="flex gap-2">
          <IconButton
            label="Up one folder"
            variant="secondary"
            icon={<ArrowUp />}
            disabled={!parent}
            onClick={() => parent && enter(parent)}
          />
          <Input
            aria-label="Folder"
            value={typedFolder}
            onChange={(event) => setTypedFolder(event.target.value)}
            onKeyDown={(event) => event.key === 'Enter' && enter(typedFolder)}
          />
        </div>
        <Entries
          listing={listing.data}
          selected={name}
          onPick={(entry) => (entry.isFolder ? enter(entry.path) : setName(entry.name))}
        />
        {mode !== 'folder' && (
          <Field label="File name">
            <Input
              value={name}
              onChange={(event) => setName(event.target.value)}
              onKeyDown={(event) => event.key === 'Enter' && confirm()}
            />
          </Field>
        )}
      </DialogBody>
      <DialogFooter error={error}>
        <Button onClick={cancel}>Cancel</Button>
        <Button variant="primary" busy={answer.busy} disabled={mode !== 'folder' && name === ''} onClick={confirm}>
          {dialog.buttonLabel ?? CONFIRM_LABELS[mode]}
        </Button>
      </DialogFooter>
    </Modal>
  );
}

interface EntriesProps {
  listing: FolderListing | null;
  /**
   * Compared with the entry names, so typing a name that is in the listing also highlights its
   * row.
   */
  selected: string;
  onPick: (entry: FolderListing['entries'][number]) => void;
}

/**
 * While the listing is null the box stays blank: the comparison with 0 then sees undefined, so the
 * note about an empty folder shows only once a listing without entries has arrived.
 */
function Entries({ listing, selected, onPick }: EntriesProps) {
  return (
    <div className="h-[min(18rem,30vh)] overflow-y-auto rounded-control border">
      {listing?.entries.length === 0 && <p className="p-4 text-note text-subtle">Nothing to show in this folder.</p>}
      {listing?.entries.map((entry) => (
        <ListRow
          key={entry.name}
          label={entry.name}
          selected={entry.name === selected}
          onSelect={() => onPick(entry)}
          className="gap-2.5 py-1.5 text-note"
        >
          {entry.isFolder ? (
            <Folder className="size-4 shrink-0 text-accent" />
          ) : (
            <File className="size-4 shrink-0 text-subtle" />
          )}
          <span className="truncate">{entry.name}</span>
        </ListRow>
      ))}
    </div>
  );
}
