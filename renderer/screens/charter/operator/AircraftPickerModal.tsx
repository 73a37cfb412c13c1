/*
 * Lets the pilot pick the aircraft types that filter the charter board, as a searchable grid of
 * cards. The picked codes belong to the caller: each click sends a whole new list through
 * onChange, and the new selection comes back as a prop. Only the search text is kept here, and it
 * narrows the cards without touching the selection. Done therefore just closes the dialog, as
 * there is nothing left to apply.
 */
import { Check, Plane } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { withToggled } from '#renderer/data/withToggled.ts';
import { AircraftThumbnail } from '#renderer/ui/aircraft/AircraftThumbnail.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { ChoiceCard } from '#renderer/ui/form/ChoiceCard.tsx';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { plural } from '#shared/text/plural.ts';
import { searchTypes } from './aircraftChoices.ts';

interface AircraftPickerModalProps {
  open: boolean;
  onClose: () => void;
  /**
   * The types to offer, in the order in which the cards appear, since searching filters them
   * without sorting again.
   */
  types: readonly AircraftType[];
  /** May name types that have since left the board. */
  selectedCodes: readonly string[];
  /**
   * Marks cards with a chip and does not hide or disable the others; limiting the board to these
   * types is a separate filter.
   */
  hangarCodes: ReadonlySet<string>;
  /**
   * Receives the full selection and not the one code that changed. An empty array means no filter.
   */
  onChange: (codes: string[]) => void;
}

/** Chooses the types that the list shows. Every click takes effect at once. */
export function AircraftPickerModal({
  open,
  onClose,
  types,
  selectedCodes,
  hangarCodes,
  onChange,
}: AircraftPickerModalProps) {
  // This state sits outside Modal, so closing the dialog does not reset it: the text lasts for as
  // long as the caller keeps this component mounted, open or not.
  const [query, setQuery] = useState('');
  // A blank query matches every type, because every string includes the empty one. An empty grid
  // under a blank query thus means that the board has no known types, and the "No aircraft match"
  // message is held back for that case.
  const found = searchTypes(types, query);
  // An empty selection stands for all types. It lights the "All aircraft" card, changes the
  // description and disables "Clear all". Codes without a card still count, so the description can
  // say "2 selected" while one card is ticked, and clearing removes both.
  const nothingPicked = selectedCodes.length === 0;
  // The "All aircraft" card stays in the grid whatever the search finds. withToggled adds a
  // missing code or removes a present one, and its result is spread into a new array because
  // onChange takes an array.
  return (
    <Modal open={open} onClose={onClose} size="lg">
      <div className="flex h-[80vh] max-h-180 flex-col">
        <DialogHeader
          title="Filter by aircraft"
          description={
            nothingPicked
              ? `${plural(types.length, 'aircraft type')} on the board · pick any to filter`
              : `${selectedCodes.length} selected · click to add or remove`
          }
        />
        <SearchField
          autoFocus
          size="md"
          placeholder="Search by code, name, or manufacturer…"
          value={query}
          onChange={setQuery}
          className="mx-6 mt-4 mb-2"
        />
        <div className="grid min-h-0 flex-1 auto-rows-max grid-cols-2 gap-2.5 overflow-y-auto px-6 pt-2 pb-4 md:grid-cols-3 xl:grid-cols-4">
          <PickerCard name="All aircraft" detail="No filter" selected={nothingPicked} onClick={() => onChange([])}>
            <IconTile icon={<Plane />} tone="neutral" className="h-14 w-20 rounded-md" />
          </PickerCard>
          {found.map(({ code, name, manufacturer }) => (
            <PickerCard
              key={code}
              name={name}
              detail={manufacturer}
              selected={selectedCodes.includes(code)}
              onClick={() => onChange([...withToggled(selectedCodes, code)])}
            >
              <AircraftThumbnail code={code} manufacturer={manufacturer} size="lg" />
              <span className="flex flex-wrap gap-1">
                <Chip className="px-1.5 tracking-normal">{code}</Chip>
                {hangarCodes.has(code) && (
                  <Chip tone="accent" icon={<Plane />} title="In your hangar" className="px-1.5 tracking-normal">
                    In sim
                  </Chip>
                )}
              </span>
            </PickerCard>
          ))}
          {found.length === 0 && query.trim() !== '' && (
            <CenteredMessage className="col-span-full">No aircraft match "{query}".</CenteredMessage>
          )}
        </div>
        <DialogFooter>
          <Button variant="ghost" disabled={nothingPicked} onClick={() => onChange([])} className="mr-auto">
            Clear all
          </Button>
          <Button variant="primary" onClick={onClose}>
            Done
          </Button>
        </DialogFooter>
      </div>
    </Modal>
  );
}

interface PickerCardProps {
  name: string;
  detail: string;
  selected: boolean;
  onClick: () => void;
  children: ReactNode;
}

/**
 * Draws one choice, with the picture and chips as children above the name and detail. The "All
 * aircraft" card uses it too, so it must not assume an aircraft type.
 */
function PickerCard({ name, detail, selected, onClick, children }: PickerCardProps) {
  return (
    <ChoiceCard selected={selected} onClick={onClick} className="relative flex flex-col gap-2 p-2.5">
      {children}
      <span className="w-full">
        <span className="block text-note leading-tight font-semibold text-strong">{name}</span>
        <span className="block truncate text-mini text-subtle">{detail}</span>
      </span>
      {selected && (
        <Check strokeWidth={3} className="absolute top-2 right-2 size-5 rounded-full bg-accent p-1 text-on-accent" />
      )}
    </ChoiceCard>
  );
}
