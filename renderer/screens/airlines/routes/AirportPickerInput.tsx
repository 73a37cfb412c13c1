/*
 * Renders a text box that turns typed text into the code of an airport from a given list. While
 * open, the box shows the search text held here; while closed, it shows the parent's `value`, so
 * half-typed text never passes for a choice. A known code typed in full, or a pick from the
 * suggestions, goes up through `onChange`. Focus opens the list, and a pick, a dismissal or
 * tabbing away closes it.
 */
import { type FocusEvent, useMemo, useRef, useState } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import { Input } from '#renderer/ui/form/Input.tsx';
import { keepOnPage, MENU_LOOK, MenuOption } from '#renderer/ui/form/menuParts.tsx';
import { useDismissal } from '#renderer/ui/form/useDismissal.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { suggestAirports } from './suggestAirports.ts';

const describe = ({ city, name }: Airport) => (city ? `${city} · ${name}` : name);

interface AirportPickerInputProps {
  /** An ICAO code, or empty. */
  value: string;
  airports: readonly Airport[];
  placeholder: string;
  /** Only ever called with the code of one of `airports`. */
  onChange: (icao: string) => void;
}

/** The `Field` around it gives its name and marks it invalid. */
export function AirportPickerInput({ value, airports, placeholder, onChange }: AirportPickerInputProps) {
  const rootRef = useRef<HTMLDivElement>(null);
  const [query, setQuery] = useState('');
  const [open, setOpen] = useState(false);
  const suggestions = useMemo(() => suggestAirports(airports, query), [airports, query]);
  // Undefined for an empty or unknown code, in which case the line below the box is left out.
  const chosen = useMemo(() => airports.find(({ icao }) => icao === value), [airports, value]);
  useDismissal(open, rootRef, () => setOpen(false));

  // Focus calls this with an empty text, so each visit starts a new search. That leaves `value`
  // alone, because the text has no four characters to report.
  function type(text: string) {
    setQuery(text);
    setOpen(true);
    const code = text.trim().toUpperCase();
    // Typing "ehaa " reports EHAA at once if the list has it, and the list stays open. Any other
    // text leaves the last reported code in force.
    if (code.length === 4 && airports.some(({ icao }) => icao === code)) onChange(code);
  }

  function pick(icao: string) {
    onChange(icao);
    setQuery('');
    setOpen(false);
  }

  // React's blur event bubbles, so one handler on the root covers both the box and the options.
  const closeWhenTabbedAway = {
    onBlur: ({ relatedTarget }: FocusEvent) => {
      // `relatedTarget` is null when focus goes to nothing focusable, so only a move to an element
      // outside closes the list here.
      if (relatedTarget && !rootRef.current?.contains(relatedTarget)) setOpen(false);
    },
  };

  return (
    <div ref={rootRef} {...closeWhenTabbedAway}>
      <div className="relative">
        <Input
          mono
          value={open ? query : value}
          placeholder={placeholder}
          onFocus={() => type('')}
          onChange={(event) => type(event.target.value)}
          className="uppercase placeholder:font-sans placeholder:normal-case"
        />
        {open && suggestions.length > 0 && (
          <div
            ref={keepOnPage}
            role="listbox"
            aria-label="Airports"
            className={cx(MENU_LOOK, 'right-0 w-max max-w-88 min-w-full')}
          >
            {suggestions.map((airport) => (
              <MenuOption key={airport.icao} selected={false} onPick={() => pick(airport.icao)} className="gap-3">
                <span className="figure font-bold text-strong">{airport.icao}</span>
                <span className="flex-1 truncate text-xs text-muted">{describe(airport)}</span>
                {airport.iata && <span className="figure text-mini text-faint">{airport.iata}</span>}
              </MenuOption>
            ))}
          </div>
        )}
      </div>
      {/* It keeps its room while hidden, or the press that closes the list would move its own target. */}
      {chosen && (
        <div className={cx('mt-1.5 truncate text-xs text-subtle', open && 'invisible')}>{describe(chosen)}</div>
      )}
    </div>
  );
}
