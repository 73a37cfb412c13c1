/*
 * Shows the export formats as a menu that its parent mounts while it is open. On mounting it
 * focuses the first item and listens on the whole document, so that a press outside, Escape or Tab
 * closes it, while arrow keys are handled on the menu itself. It keeps no state and reports
 * through its callbacks.
 */
import { type KeyboardEvent, type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { LogbookExportFormat } from '#shared/flights/flightLog.ts';

const FORMATS: { format: LogbookExportFormat; label: string; hint: string }[] = [
  { format: 'csv', label: 'CSV', hint: 'For trackers that import a logbook, like SimToolkitPro or Volanta.' },
  { format: 'json', label: 'JSON', hint: 'Everything, unabridged. For backups and your own tools.' },
];

const ARROW_STEPS: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

interface ExportMenuProps {
  buttonRef: RefObject<HTMLElement | null>;
  onChoose: (format: LogbookExportFormat) => void;
  onClose: () => void;
}

export function ExportMenu({ buttonRef, onChoose, onClose }: ExportMenuProps) {
  const menuRef = useRef<HTMLDivElement>(null);

  // The button counts as inside. Otherwise pressing it would close the menu on mousedown, and the
  // click that follows would open it again.
  const closeIfOutside = useEffectEvent((event: MouseEvent) => {
    const inside = event.composedPath().some((node) => node === menuRef.current || node === buttonRef.current);
    if (!inside) onClose();
  });
  const closeOnLeavingKey = useEffectEvent(({ key }: { key: string }) => {
    if (key !== 'Escape' && key !== 'Tab') return;
    // Focus moves before the menu goes, or it would be lost with the focused item. Tab keeps its
    // default action and so moves on from the button.
    buttonRef.current?.focus();
    onClose();
  });
  useEffect(() => {
    menuRef.current?.querySelector('button')?.focus();
    // One signal removes both listeners on unmount. The effect runs once, yet its effect events
    // still see the latest props.
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    document.addEventListener('mousedown', (event) => closeIfOutside(event), options);
    document.addEventListener('keydown', (event) => closeOnLeavingKey(event), options);
    return () => listening.abort();
  }, []);

  function moveFocus(event: KeyboardEvent<HTMLElement>) {
    const step = ARROW_STEPS[event.key];
    if (!step) return;
    event.preventDefault();
    const items = [...event.currentTarget.querySelectorAll('button')];
    const focused = items.findIndex((item) => item.matches(':focus'));
    // Wraps at both ends. With two items, down from index 1 gives 2 % 2 = 0, and up from 0 gives
    // -1, which at() reads as the last.
    items.at((focused + step) % items.length)?.focus();
  }

  return (
    <div
      ref={menuRef}
      role="menu"
      aria-label="Export format"
      onKeyDown={moveFocus}
      className="relative w-75 rounded-xl border bg-surface p-1.5 shadow-lifted"
    >
      {FORMATS.map(({ format, label, hint }) => (
        <button
          key={format}
          type="button"
          role="menuitem"
          tabIndex={-1}
          onClick={() => onChoose(format)}
          className="block w-full rounded-lg px-3 py-2 text-left -outline-offset-2 hover:bg-raised"
        >
          <span className="figure block text-xs font-bold tracking-widest text-strong">{label}</span>
          <span className="text-xs text-subtle">{hint}</span>
        </button>
      ))}
    </div>
  );
}
