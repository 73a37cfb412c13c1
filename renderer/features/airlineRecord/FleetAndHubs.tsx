/*
 * Shows an airline's fleet as rows with bars relative to the most numerous type, and its hubs as
 * buttons. Both lists take an optional open callback: with it, a press passes on the code of the
 * type or airport, and without it the buttons are disabled. An empty list gives a short note
 * instead.
 */
import { formatNumber } from '#renderer/format/numbers.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import type { Airport } from '#shared/geo/airport.ts';
import type { FleetRow } from './airlineFacts.ts';

interface FleetCompositionProps {
  /**
   * The airline's own total, used in the title. It need not equal the sum of the row counts, as
   * the rows hold known types only.
   */
  size: number;
  rows: readonly FleetRow[];
  onOpen?: (code: string) => void;
}

export function FleetComposition({ size, rows, onOpen }: FleetCompositionProps) {
  // The most numerous type sets the full bar: counts of 120, 60 and 30 give 100, 50 and 25
  // percent. With no rows this is -Infinity, which does no harm because no bar is drawn then.
  const largest = Math.max(...rows.map(({ count }) => count));
  const title = size > 0 ? `Fleet composition · ${formatNumber(size)} aircraft` : 'Fleet composition';
  return (
    <section className="flex flex-col gap-3">
      <CardHeader title={title} />
      {rows.length === 0 && <p className="text-note text-faint">No fleet on file.</p>}
      {rows.map(({ type, count }) => (
        <div key={type.code}>
          <button
            type="button"
            disabled={!onOpen}
            onClick={() => onOpen?.(type.code)}
            className="mb-1.5 flex w-full items-baseline gap-3 rounded-sm text-left text-note enabled:hover:*:text-accent-bright"
          >
            <span className="figure min-w-10 font-bold text-strong">{type.code}</span>
            <span className="flex-1 truncate text-muted">{type.name}</span>
            <span className="figure font-semibold text-strong">{formatNumber(count)}</span>
          </button>
          <ProgressBar percent={(count / largest) * 100} />
        </div>
      ))}
    </section>
  );
}

/**
 * The buttons are keyed by ICAO code, so the hubs must not repeat one.
 */
export function PrimaryHubs({ hubs, onOpen }: { hubs: readonly Airport[]; onOpen?: (icao: string) => void }) {
  return (
    <section>
      <CardHeader title="Primary hubs" className="mb-3" />
      <div className="flex flex-wrap gap-2">
        {hubs.length === 0 && <p className="text-note text-faint">No hubs listed.</p>}
        {hubs.map(({ icao, city }) => (
          <Button
            key={icao}
            size="sm"
            disabled={!onOpen}
            onClick={() => onOpen?.(icao)}
            className="max-w-full disabled:cursor-default disabled:opacity-100"
          >
            <span className="figure font-bold text-strong">{icao}</span>
            <span className="truncate font-normal text-muted">{city}</span>
          </Button>
        ))}
      </div>
    </section>
  );
}
