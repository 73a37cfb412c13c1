/*
 * A dropdown with a search field that picks one aircraft type, or none, as the fleet filter. The
 * chosen code belongs to the parent, while the open flag and the search text live here. A pick
 * reports the code first, then closes the panel and clears the search. Closing in other ways keeps
 * the text, so the panel reopens on the same matches.
 */
import { Check, Plane } from 'lucide-react';
import { useId, useRef, useState } from 'react';
import { anyContains, searchKey } from '#renderer/format/textSearch.ts';
import { cx } from '#renderer/ui/cx.ts';
import { FilterTrigger, keepOnPage, MENU_LOOK, MenuOption } from '#renderer/ui/form/menuParts.tsx';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import { useDismissal } from '#renderer/ui/form/useDismissal.ts';
import type { FleetAircraftOption } from './boardLists.ts';

interface FleetAircraftFilterProps {
  /** A type code; null lets every fleet through. */
  value: string | null;
  options: readonly FleetAircraftOption[];
  /**
   * Receives null when 'Any fleet type' is picked.
   */
  onChange: (code: string | null) => void;
}

export function FleetAircraftFilter({ value, options, onChange }: FleetAircraftFilterProps) {
  const [open, setOpen] = useState(false);
  const [query, setQuery] = useState('');
  const rootRef = useRef<HTMLDivElement>(null);
  const triggerRef = useRef<HTMLButtonElement>(null);
  const panelId = useId();

  // Used for dismissal and after a pick; a click on the trigger only flips the flag.
  function close() {
    setOpen(false);
    // Focus goes back to the trigger only if it was inside this control. The panel is still in the
    // document at this point, so a focused search field counts as inside. Without the test,
    // closing by a click on another field would pull focus away from it.
    if (rootRef.current?.contains(document.activeElement)) triggerRef.current?.focus();
  }
  useDismissal(open, rootRef, close);

  // Clearing the query belongs here and not in `close`, because a dismissed search is meant to
  // survive.
  function pick(code: string | null) {
    onChange(code);
    close();
    setQuery('');
  }

  // Undefined when the value is null, which leaves the trigger inactive with its general label.
  const selected = options.find(({ code }) => code === value);
  // One hit among code, name and manufacturer is enough. The filter keeps the option objects
  // themselves, which is why a row can be compared with `selected` by identity.
  const matches = options.filter(({ code, name, manufacturer }) =>
    anyContains([code, name, manufacturer], searchKey(query)),
  );
  return (
    <div ref={rootRef} className="relative shrink-0">
      <FilterTrigger
        ref={triggerRef}
        icon={<Plane />}
        active={selected !== undefined}
        open={open}
        aria-controls={panelId}
        onClick={() => setOpen(!open)}
      >
        {selected?.code ?? 'Fleet type'}
      </FilterTrigger>
      {open && (
        <div ref={keepOnPage} id={panelId} className={cx(MENU_LOOK, 'left-0 w-80 gap-1.5')}>
          <SearchField
            autoFocus
            size="md"
            value={query}
            onChange={setQuery}
            placeholder="Search type, name, manufacturer…"
          />
          <div role="listbox" aria-label="Fleet type" className="flex max-h-75 flex-col gap-px overflow-y-auto">
            <MenuOption selected={value === null} onPick={() => pick(null)}>
              Any fleet type {value === null && <Check size={14} />}
            </MenuOption>
            {matches.map((option) => (
              <TypeOption
                key={option.code}
                option={option}
                selected={option === selected}
                onPick={() => pick(option.code)}
              />
            ))}
          </div>
          {matches.length === 0 && (
            <p className="px-2.5 py-2 text-xs wrap-break-word text-subtle">No fleet type matches "{query}".</p>
          )}
        </div>
      )}
    </div>
  );
}

function TypeOption({
  option,
  selected,
  onPick,
}: {
  option: FleetAircraftOption;
  selected: boolean;
  onPick: () => void;
}) {
  // The plane appears only for types in the hangar; the number at the end counts the airlines that
  // fly the type.
  return (
    <MenuOption selected={selected} onPick={onPick} className="gap-2">
      <span className="figure w-16 shrink-0 font-bold">{option.code}</span>
      <span className="flex-1 truncate">{option.name}</span>
      {option.inSim && <Plane role="img" aria-label="In your hangar" size={13} className="text-accent" />}
      <span className="figure w-7 text-right text-mini text-subtle">{option.airlineCount}</span>
    </MenuOption>
  );
}
