/*
 * Lists runways in the order given, one row each, with a dash for what is unknown. `feetOrDash`
 * turns a nullable figure into text for the length and width columns.
 */
import { formatNumber } from '#renderer/format/numbers.ts';
import type { Runway } from '#shared/geo/airport.ts';
import { Table, Td, Th, Tr } from '../table/Table.tsx';

/** Aerodrome figures are in feet whatever the unit settings. */
export function feetOrDash(feet: number | null): string {
  // Only null becomes a dash; a figure of 0 is still printed in feet.
  return feet === null ? '-' : `${formatNumber(feet)} ft`;
}

const HEAD = (
  <>
    <Th>Ident</Th>
    <Th numeric>Length</Th>
    <Th numeric>Width</Th>
    <Th className="w-2/5 pl-12">Surface</Th>
  </>
);

/**
 * The ident joins whichever ends have a name: "09" and "27" give "09 / 27", "09" alone stays "09",
 * and none gives a dash.
 */
export function RunwayTable({ runways }: { runways: readonly Runway[] }) {
  return (
    <Table dense label="Runways" head={HEAD} className="figure">
      {runways.map(({ id, leId, heId, closed, lengthFt, widthFt, surface }) => (
        <Tr key={id}>
          <Td className="font-bold text-strong">
            {[leId, heId].filter(Boolean).join(' / ') || '-'}
            {closed && <span className="text-mini font-medium text-danger"> closed</span>}
          </Td>
          <Td numeric>{feetOrDash(lengthFt)}</Td>
          <Td numeric>{feetOrDash(widthFt)}</Td>
          <Td className="pl-12 text-subtle">{surface || '-'}</Td>
        </Tr>
      ))}
    </Table>
  );
}
