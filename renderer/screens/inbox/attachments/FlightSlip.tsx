/*
 * Draws a flight as a ticket-like slip: a band with title, reference and the two airports, a grid
 * of facts, and room for extra content below. The caller prepares the Slip, so this code formats
 * nothing and can serve different kinds of flight mail alike.
 */
import type { ReactNode } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { RouteArc } from '#renderer/ui/ticket/RouteArc.tsx';
import type { PassEndpoint } from '#renderer/ui/ticket/RoutingBand.tsx';
import type { Slip } from './slips.ts';

export function FlightSlip({ slip, children }: { slip: Slip; children?: ReactNode }) {
  // Facts fill rows of three in the order given, so seven of them take two full rows and one place
  // in a third. Their labels are the React keys and must be unique within a slip. Children come
  // last, and the dashed divider sets them off like any other section.
  return (
    <section aria-label={slip.title} className="divide-y divide-dashed divide-tear overflow-hidden rounded-xl border">
      <PassportBand className="border-0 px-4 py-3.5">
        <div className="flex justify-between gap-4">
          <Eyebrow tone="accent">{slip.title}</Eyebrow>
          <Eyebrow tone="braid">{slip.reference}</Eyebrow>
        </div>
        <div className="mt-2 grid grid-cols-[1fr_auto_1fr] gap-3">
          <SlipEnd end={slip.from} />
          <RouteArc />
          <SlipEnd end={slip.to} className="text-right" />
        </div>
      </PassportBand>
      <div className="grid grid-cols-3 gap-x-4 gap-y-3 px-4 py-3.5">
        {slip.facts.map(({ label, value }) => (
          <Figure key={label} label={label} size="sm">
            {value}
          </Figure>
        ))}
      </div>
      {children}
    </section>
  );
}

function SlipEnd({ end, className }: { end: PassEndpoint; className?: string }) {
  // The min-w-0 lets the grid column shrink below its text width, without which a long city name
  // would widen the slip instead of being truncated.
  return (
    <div className={cx('min-w-0', className)}>
      <div className="figure text-2xl font-bold text-strong">{end.icao}</div>
      <div className="truncate text-xs text-muted">{end.city}</div>
    </div>
  );
}
