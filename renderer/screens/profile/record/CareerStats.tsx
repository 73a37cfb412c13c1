/*
 * Sums up the logbook as a grid of figures, the aircraft types with the most hours and the most
 * flown routes. The flights pass through functions that return plain rows, and this code only lays
 * them out and adds city names from the world data. With no flights a message takes the place of
 * all three parts.
 */
import { type ReactNode, useMemo } from 'react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { InsetTile } from '#renderer/ui/figures/InsetTile.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { formatBlockHm } from '#shared/text/blockTime.ts';
import { plural } from '#shared/text/plural.ts';
import { topRoutes, topTypeHours } from './logbookStats.ts';
import { statTiles } from './statTiles.ts';

const TYPES_SHOWN = 6;
const ROUTES_SHOWN = 5;

export function CareerStats({ flights, paxCarried }: { flights: readonly FlightLogSummary[]; paxCarried: number }) {
  const { currency } = useFormat();
  const { airportByIcao } = useWorldData();
  // The formatter is a dependency because the tiles hold finished text, which has to be built
  // again when the currency format changes. The three memos also run for an empty logbook, since
  // hooks must not sit behind a condition.
  const tiles = useMemo(() => statTiles(flights, paxCarried, currency), [flights, paxCarried, currency]);
  const types = useMemo(() => topTypeHours(flights, TYPES_SHOWN), [flights]);
  const routes = useMemo(() => topRoutes(flights, ROUTES_SHOWN), [flights]);

  // Both airports must be known. If either is missing the result is null and the chip shows the
  // route without a note, rather than half a pair of cities.
  function cities(dep: string, arr: string): string | null {
    const [from, to] = [airportByIcao.get(dep), airportByIcao.get(arr)];
    return from && to ? `${from.city}/${to.city}` : null;
  }

  // The last tile spans two columns, so seven tiles fill eight cells: four full rows of two, or
  // two full rows of four on a wide card.
  return (
    <Card title="Career stats" subtitle="From logbook">
      {flights.length === 0 ? (
        <CenteredMessage className="mx-auto min-h-24 max-w-md">
          Stats populate after your first completed flight. Block hours, scores, on-time performance, and your
          most-flown routes show up here.
        </CenteredMessage>
      ) : (
        <>
          <div className="grid grid-cols-2 gap-2.5 *:last:col-span-2 @3xl:grid-cols-4">
            {tiles.map((tile) => (
              <InsetTile key={tile.label} {...tile} />
            ))}
          </div>
          <Tallies heading="Hours by type">
            {types.map(({ code, minutes, flights: count }) => (
              <Tally key={code} subject={code} figure={formatBlockHm(minutes)} note={plural(count, 'flight')} />
            ))}
          </Tallies>
          <Tallies heading="Favourite routes">
            {routes.map(({ key, dep, arr, count }) => (
              <Tally key={key} subject={`${dep} ↔ ${arr}`} figure={`${count}×`} note={cities(dep, arr)} />
            ))}
          </Tallies>
        </>
      )}
    </Card>
  );
}

function Tallies({ heading, children }: { heading: string; children: ReactNode }) {
  return (
    <>
      <Eyebrow as="h3" className="mt-5 mb-2">
        {heading}
      </Eyebrow>
      <div className="flex flex-wrap gap-1.5">{children}</div>
    </>
  );
}

/**
 * The brackets belong to the note, so a null note leaves no empty pair behind. Only the note is
 * set to truncate, which spares the subject and figure when a long pair of cities runs out of
 * room.
 */
function Tally({ subject, figure, note }: { subject: string; figure: string; note: string | null }) {
  return (
    <Chip plain className="max-w-full">
      <b className="figure text-strong">{subject}</b> · <span className="figure">{figure}</span>
      {note && <span className="truncate font-normal"> ({note})</span>}
    </Chip>
  );
}
