/*
 * Draws the events of a flight as a row of evenly spaced dots on a dashed line, each with its Zulu
 * time and label. The order is that of the array, and the spacing says nothing about the time
 * between events.
 */
import { formatTimeZulu } from '#renderer/format/dates.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { FlightReportEvent } from './trackAnalysis.ts';

/**
 * Typed as a full record, so a tone added to the event type fails to compile until it has a colour
 * here.
 */
const EVENT_DOT: Record<FlightReportEvent['tone'], string> = {
  muted: 'bg-faint',
  accent: 'bg-accent',
  amber: 'bg-warning',
  success: 'bg-success',
  dark: 'bg-strong',
};

export function FlightEventsCard({ events }: { events: readonly FlightReportEvent[] }) {
  // The dashed line sits at half the height of a dot, and the surface-coloured ring cuts a gap in
  // it around each one. Labels serve as keys, so they must differ within a flight.
  return (
    <Card title="Flight events">
      <ol className="relative flex before:absolute before:inset-x-0 before:top-1.5 before:border-t before:border-dashed before:border-tear">
        {events.map(({ label, ts, tone }) => (
          <li key={label} className="relative flex flex-1 flex-col items-center">
            <span className={cx('size-3 rounded-full ring-4 ring-surface', EVENT_DOT[tone])} />
            <span className="figure mt-2 font-bold text-strong">{formatTimeZulu(ts)}</span>
            <span className="text-xs text-subtle">{label}</span>
          </li>
        ))}
      </ol>
    </Card>
  );
}
