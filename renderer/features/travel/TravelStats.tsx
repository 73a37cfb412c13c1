/*
 * Lays out labelled values as one row of equally wide columns. Callers list the cells in display
 * order and spread viaCells among them, so a direct trip simply adds no column.
 */
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { stopCodes } from './tripWording.ts';

export interface TravelStat {
  label: string;
  value: string;
  tone?: 'warning' | 'success' | 'danger';
}

/**
 * The label is the React key and must be unique within the row. A value too long for its column is
 * truncated, and its title still holds the full text.
 */
export function TravelStats({ cells }: { cells: readonly TravelStat[] }) {
  return (
    <dl className="grid auto-cols-fr grid-flow-col divide-x">
      {cells.map(({ label, value, tone }) => (
        <div key={label} className="min-w-0 px-6 py-3.5">
          <Eyebrow as="dt">{label}</Eyebrow>
          <dd
            title={value}
            className={cx('mt-0.5 truncate font-bold tabular-nums', tone ? TONE_TEXT[tone] : 'text-strong')}
          >
            {value}
          </dd>
        </div>
      ))}
    </dl>
  );
}

/** The "Via" cell, or none for a direct trip. */
export function viaCells(points: readonly Airport[]): TravelStat[] {
  const stops = stopCodes(points);
  return stops.length > 0 ? [{ label: 'Via', value: stops.join(' · ') }] : [];
}
