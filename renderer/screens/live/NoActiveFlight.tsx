/*
 * Draws the empty state of the live page as a ticket: the blank route and the advice on how to get
 * a flight on the left, a perforation, then a stub with a barcode. It takes no props and holds no
 * state, so it looks the same whatever led to it.
 */
import { Plane } from 'lucide-react';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { BarcodeStrip } from '#renderer/ui/ticket/BarcodeStrip.tsx';
import { Perforation } from '#renderer/ui/ticket/Perforation.tsx';

/** A boarding pass that has not been filled in. */
export function NoActiveFlight() {
  // The dotted route is hidden from screen readers, as it would be read out as bare punctuation;
  // the heading below carries the message. The barcode's seed is a fixed string because there is
  // no flight to take one from.
  return (
    <section className="flex w-full max-w-2xl overflow-hidden rounded-2xl bg-surface shadow-paper inset-ring inset-ring-border">
      <div className="min-w-0 flex-1 p-7">
        <div className="flex items-center justify-between">
          <Eyebrow tone="accent">Boarding pass</Eyebrow>
          <Chip>Not issued</Chip>
        </div>
        <div aria-hidden className="figure my-6 flex items-center gap-5 text-4xl font-bold text-faint">
          <span>····</span>
          <span className="text-2xl font-normal">→</span>
          <span>····</span>
        </div>
        <div className="flex gap-4 border-t border-dashed border-tear pt-6">
          <IconTile icon={<Plane />} />
          <div>
            <h1 className="text-lg font-bold tracking-tight">No active flight</h1>
            <p className="mt-1 text-note text-subtle">
              Take a job from the charter board or your airline schedule and your briefing lands here: route map,
              METARs, crew, and the start gate.
            </p>
          </div>
        </div>
      </div>
      <Perforation />
      <div className="flex w-44 shrink-0 flex-col justify-end gap-3 p-7">
        <Eyebrow>Gate · Seat</Eyebrow>
        <BarcodeStrip seed="no-active-flight" className="h-12 opacity-40" />
      </div>
    </section>
  );
}
