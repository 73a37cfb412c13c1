/*
 * Runs a logbook export from a button, with a menu to pick the format and a message for the
 * result. Choosing a format closes the menu and starts the export, whose path or error comes back
 * as state from useLogbookExport. Menu and message share one portal into the document body, placed
 * by the button's measured rectangle.
 */
import { Check, Download } from 'lucide-react';
import { type CSSProperties, useEffect, useId, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { logbookApi } from '#renderer/data/clients.ts';
import { useAction } from '#renderer/data/useAction.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { type AnchorRect, useAnchorRect } from '#renderer/ui/useAnchorRect.ts';
import type { LogbookExportFormat } from '#shared/flights/flightLog.ts';
import { ExportMenu } from './ExportMenu.tsx';

const SAVED_SHOWN_MS = 6000;
const GAP_PX = 8;

/**
 * Lines the panel's right edge up with the button's. In a window 1200 wide, a button at left 1000
 * with width 100 gives right 100; the maximum keeps at least 8 px to the window's edge.
 */
function anchoredStyle({ top, left, width, height }: AnchorRect): CSSProperties {
  return { top: top + height + GAP_PX, right: Math.max(GAP_PX, window.innerWidth - left - width) };
}

function useLogbookExport() {
  const [savedPath, setSavedPath] = useState<string | null>(null);
  const action = useAction(async (format: LogbookExportFormat) => {
    // Takes the old message down while the new export runs, and lets a second save to the same
    // path count as a change, so that its timer starts afresh.
    setSavedPath(null);
    setSavedPath(await logbookApi.export(format));
  });
  useEffect(() => {
    if (savedPath === null) return;
    const timer = setTimeout(() => setSavedPath(null), SAVED_SHOWN_MS);
    // Without this, the timer of an earlier message could hide a later one too soon.
    return () => clearTimeout(timer);
  }, [savedPath]);
  return { ...action, savedPath };
}

/** The menu and the message float at the top of the window, since the header plate clips what leaves it. */
export function ExportLogbookButton({ disabled }: { disabled: boolean }) {
  const id = useId();
  const buttonRef = useRef<HTMLButtonElement>(null);
  const [open, setOpen] = useState(false);
  const { run, busy, error, savedPath } = useLogbookExport();
  const hasMessage = Boolean(error ?? savedPath);
  // The generated id may hold characters that mean something in a selector, hence the escape.
  const [anchor] = useAnchorRect(open || hasMessage ? [`#${CSS.escape(id)}`] : []);

  function choose(format: LogbookExportFormat) {
    setOpen(false);
    // The promise is not awaited here; the outcome shows through busy, error and savedPath.
    void run(format);
  }

  return (
    <>
      <Button
        id={id}
        ref={buttonRef}
        icon={<Download />}
        busy={busy}
        disabled={disabled}
        title={disabled ? 'No flights to export yet' : 'Export your logbook to a file'}
        aria-haspopup="menu"
        aria-expanded={open}
        onClick={() => setOpen(!open)}
      >
        Export
      </Button>
      {anchor &&
        createPortal(
          <div
            className="fixed z-1050 grid animate-fade-in items-start justify-items-end *:[grid-area:1/1]"
            style={anchoredStyle(anchor)}
          >
            {hasMessage && <ExportMessage error={error} savedPath={savedPath} />}
            {open && <ExportMenu buttonRef={buttonRef} onChoose={choose} onClose={() => setOpen(false)} />}
          </div>,
          document.body,
        )}
    </>
  );
}

function ExportMessage({ error, savedPath }: { error: string | null; savedPath: string | null }) {
  return (
    <div className="w-80 rounded-xl bg-surface shadow-lifted">
      {error ? (
        <Notice role="status" tone="danger">
          {error}
        </Notice>
      ) : (
        <Notice role="status" tone="success" icon={<Check />}>
          Saved to <span className="figure text-xs break-all text-body">{savedPath}</span>
        </Notice>
      )}
    </div>
  );
}
