/*
 * Searches pages and world data as the player types and opens the chosen result. The field keeps
 * the keyboard focus throughout, while the highlighted row is only an index that arrow keys and
 * pointer both move. Choosing a row by Enter or click goes through `run`, which navigates and then
 * closes the palette.
 */
import { Search } from 'lucide-react';
import { type KeyboardEvent, useEffect, useId, useMemo, useRef, useState } from 'react';
import type { Navigate } from '#renderer/data/navigation.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { DialogFrame } from '#renderer/ui/dialog/DialogFrame.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { KeyHint } from './KeyHint.tsx';
import { PaletteRow } from './PaletteRow.tsx';
import { type PaletteResult, searchPalette } from './searchPalette.ts';

const PLACEHOLDER = 'Jump to a page, airport, airline, aircraft…';

/** Mounted only while open, so that each opening starts with an empty query. */
export function CommandPalette({ navigate, onClose }: { navigate: Navigate; onClose: () => void }) {
  const world = useWorldData();
  const [query, setQuery] = useState('');
  const [wantedIndex, setWantedIndex] = useState(0);
  const results = useMemo(() => searchPalette(query, world), [query, world]);
  // Clamped on each render, since the wanted index may lie past the end. With 3 results, Down on
  // the last row asks for 3 and gets 2; with none the index is -1 and `active` is undefined.
  const activeIndex = Math.min(wantedIndex, results.length - 1);
  const active = results[activeIndex];

  // Ties the field to its list for screen readers; `aria-activedescendant` then names the
  // highlighted row, which never takes the focus itself.
  const listId = useId();
  const field = useRef<HTMLInputElement>(null);
  useEffect(() => field.current?.focus(), []);

  function run({ view, payload }: PaletteResult) {
    navigate(view, payload);
    onClose();
  }

  function onKeyDown(event: KeyboardEvent) {
    // Counts from the clamped index, not the wanted one, so presses past the end do not pile up
    // and one Up always leaves the last row.
    if (event.key === 'ArrowDown') setWantedIndex(activeIndex + 1);
    else if (event.key === 'ArrowUp') setWantedIndex(Math.max(0, activeIndex - 1));
    else if (event.key !== 'Enter') return;
    else if (active) run(active);
    // Reached only for the arrows and Enter, even with no results. Without it the arrows would
    // also move the text cursor; other keys returned above and type as usual.
    event.preventDefault();
  }

  return (
    <DialogFrame
      onClose={onClose}
      label="Command palette"
      // A press beside the field must leave the focus in it, where the keys are heard.
      onMouseDown={(event) => event.target !== field.current && event.preventDefault()}
      backdropClassName="items-start bg-black/45 pt-[14vh]"
      className="max-w-xl overflow-hidden"
    >
      <div className="flex items-center gap-3 border-b px-5">
        <Search className="size-4 text-faint" />
        <input
          ref={field}
          role="combobox"
          aria-label={PLACEHOLDER}
          aria-expanded={results.length > 0}
          aria-controls={listId}
          aria-activedescendant={active?.id}
          placeholder={PLACEHOLDER}
          spellCheck={false}
          autoComplete="off"
          value={query}
          onChange={(event) => {
            setQuery(event.target.value);
            // The old position means nothing in a new list, so the best match is highlighted
            // again.
            setWantedIndex(0);
          }}
          onKeyDown={onKeyDown}
          className="h-13 min-w-0 flex-1 text-lead text-strong outline-none"
        />
        <KeyHint keys="Esc" className="max-sm:hidden" />
      </div>
      {/* Keyed, so that a new query starts at the top of the list. */}
      <div
        key={query}
        id={listId}
        role="listbox"
        aria-label="Command palette results"
        tabIndex={-1}
        className="max-h-[55vh] overflow-y-auto p-2 empty:hidden"
      >
        {results.map((result, index) => (
          <PaletteRow
            key={result.id}
            result={result}
            active={index === activeIndex}
            onPoint={() => setWantedIndex(index)}
            onRun={() => run(result)}
          />
        ))}
      </div>
      {results.length === 0 && <CenteredMessage className="min-h-28">No matches.</CenteredMessage>}
      <div className="flex gap-4 border-t border-dashed border-tear bg-canvas/60 px-5 py-2.5">
        <KeyHint keys="↑↓" label="Navigate" />
        <KeyHint keys="⏎" label="Open" />
        <KeyHint keys="g · ?" label="More shortcuts" className="ml-auto" />
      </div>
    </DialogFrame>
  );
}
