/*
 * Decides when the hint about careers is due, finds the button it points at and draws the card in
 * a portal over the page. The settings remember that it was seen, and the tour, the open view and
 * any dialog can hold it back. Once these conditions have held long enough, the anchor is looked
 * up, and `placeHint` turns its rectangle into positions for `HintCard`.
 */
import { Users, X } from 'lucide-react';
import { useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { inBackground } from '#renderer/data/inBackground.ts';
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { tourAnchor } from '#renderer/features/tour/steps/tutorialStep.ts';
import { useTutorial } from '#renderer/features/tour/TutorialProvider.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { useDialogOpen } from '#renderer/ui/dialog/useDialogOpen.ts';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { type AnchorRect, useAnchorRect } from '#renderer/ui/useAnchorRect.ts';
import type { ViewId } from '#shared/navigation.ts';
import { placeHint } from './hintPlacement.ts';
import './careersHint.css';

/**
 * Only the value 'seen' silences the hint; anything else counts as not yet shown.
 */
const SETTING = 'hints.careers_switch';
/** Missing while the list beside it is open, which the card would cover. */
const ANCHOR = `[aria-expanded="false"] ~ ${tourAnchor('nav-careers')}`;
const SHOW_AFTER_MS = 1500;

/** True once `condition` has held for the delay without a break. */
function useHeldFor(delayMs: number, condition: boolean): boolean {
  // Set by the timer alone and cleared by the effect's cleanup, so each new wait starts from
  // false.
  const [due, setDue] = useState(false);
  useEffect(() => {
    if (!condition) return;
    const timer = setTimeout(() => setDue(true), delayMs);
    return () => {
      clearTimeout(timer);
      setDue(false);
    };
  }, [condition, delayMs]);
  // `due` is still true in the render in which the condition breaks, as the cleanup runs only
  // afterwards. Testing the condition again hides the hint at once.
  return condition && due;
}

/**
 * Points at the sidebar's Careers button once per installation, when the tour is over and nothing else is going on. It
 * keeps to the dashboard: on any other page the player is at work.
 */
export function CareersHint({ view, onOpen }: { view: ViewId; onOpen: () => void }) {
  const { isLoading, get, set } = useSettings();
  const { step, justFinished, seenCount } = useTutorial();
  const dialogOpen = useDialogOpen();
  // While the settings load, the hint counts as seen, so it cannot flash up for a player who
  // dismissed it before.
  const unseen = !isLoading && get(SETTING) !== 'seen';
  // A `seenCount` of 0 counts as touring too, which keeps the hint from getting ahead of the tour.
  const touring = step !== null || justFinished || seenCount === 0;
  // An interruption restarts the full wait: if a dialog opens after 1000 ms and closes at 1200,
  // the hint is due at 2700.
  const due = useHeldFor(SHOW_AFTER_MS, unseen && view === 'dashboard' && !touring && !dialogOpen);
  // With an empty list nothing is looked for, and without an anchor nothing is drawn.
  const [anchor] = useAnchorRect(due ? [ANCHOR] : []);

  // Reaching the careers page by any way settles the matter, even if the hint never appeared.
  useEffect(() => {
    if (unseen && view === 'careers') inBackground(set(SETTING, 'seen'));
  }, [unseen, view, set]);

  // Hides nothing itself: the card goes when the setting reads 'seen' and `unseen` turns false.
  const close = () => inBackground(set(SETTING, 'seen'));

  function open() {
    close();
    onOpen();
  }

  return anchor ? createPortal(<HintCard anchor={anchor} onClose={close} onOpen={open} />, document.body) : null;
}

/**
 * The layer spans the window but lets clicks through; only the card takes them, so the page stays
 * usable.
 */
function HintCard({ anchor, onClose, onOpen }: { anchor: AnchorRect; onClose: () => void; onOpen: () => void }) {
  // For a button at top 500, left 10, 40 by 40, in a window 800 high, the card gets bottom 312 and
  // left 12. The arrow's middle lies 18 into the card, at 30, which is the button's own middle.
  const { card, arrow, ring } = placeHint(anchor, window.innerHeight);
  return (
    <div className="pointer-events-none fixed inset-0 z-2100">
      {/* In the inks of the sidebar, which is dark in either theme. */}
      <span
        aria-hidden
        className="careers-hint-ring night on-passport absolute rounded-xl border-2 border-accent"
        style={ring}
      />
      <div
        role="status"
        className="pointer-events-auto absolute animate-rise-in rounded-2xl border bg-surface p-3.5 shadow-dialog"
        style={card}
      >
        <span aria-hidden className="absolute size-3.5 rotate-45 border-r border-b bg-surface" style={arrow} />
        <IconButton label="Dismiss" icon={<X />} size="sm" onClick={onClose} className="absolute top-2 right-2" />
        <div className="flex items-center gap-2.5">
          <IconTile icon={<Users />} size="sm" />
          <h2 className="font-bold">Your careers live here</h2>
        </div>
        <p className="mt-2 text-note text-muted">
          Switch to another pilot, start a second career in a free slot, or take one over from the career library.
        </p>
        <div className="mt-2 flex justify-end gap-2 border-t border-dashed border-tear pt-2.5">
          <Button variant="ghost" size="sm" onClick={onClose}>
            Got it
          </Button>
          <Button variant="primary" size="sm" onClick={onOpen}>
            Show my careers
          </Button>
        </div>
      </div>
    </div>
  );
}
