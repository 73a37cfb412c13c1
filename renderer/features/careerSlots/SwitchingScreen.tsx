/*
 * Covers the window with a notice naming the career that is being opened.
 */
import { createPortal } from 'react-dom';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import './switchingScreen.css';

/** Covers the whole window from a change of career until the reload. */
export function SwitchingScreen({ name }: { name: string }) {
  // Rendered into `document.body`, so no ancestor's overflow, transform or stacking context can
  // clip the cover or hold it beneath other layers. It has no timer or close button: it stays
  // until its parent stops rendering it or the window reloads.
  return createPortal(
    <div role="status" className="fixed inset-0 z-1600 grid animate-fade-in place-items-center bg-canvas p-6">
      <PassportBand plane="lg" className="w-full max-w-lg rounded-2xl p-8 shadow-plate">
        <Eyebrow tone="accent">Changing career</Eyebrow>
        <p className="mt-2 text-2xl font-bold tracking-tight wrap-anywhere text-strong">Opening {name}’s logbook</p>
        <div aria-hidden className="mt-6 h-1.5 overflow-hidden rounded-full bg-faint/18">
          <div className="switching-bar h-full w-1/3 rounded-full bg-accent" />
        </div>
      </PassportBand>
    </div>,
    document.body,
  );
}
