/*
 * Shows an airport's runways as a table with one line for each, or a short note if there are none.
 */
import { formatNumber } from '#renderer/format/numbers.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { Table, Td, Th, Tr } from '#renderer/ui/table/Table.tsx';
import type { Runway } from '#shared/geo/airport.ts';
import { formatHeadings } from './sheetFigures.ts';

/**
 * The order must match the cells of `RunwayLine`, since nothing but position ties a heading to its
 * column.
 */
const HEAD = (
  <>
    <Th>Designators</Th>
    <Th numeric>Length</Th>
    <Th numeric>Width</Th>
    <Th numeric>Headings</Th>
    <Th numeric>Status</Th>
  </>
);

/**
 * The subtitle counts closed runways too, unlike the "open" figure on the sheet: three runways
 * with one closed give "3 total" here and "2 open" there.
 */
export function RunwaysCard({ runways }: { runways: readonly Runway[] }) {
  return (
    <Card title="Runways" subtitle={`${runways.length} total`}>
      {runways.length === 0 ? (
        <p className="text-xs text-faint">No runway data.</p>
      ) : (
        <Table label="Runways" head={HEAD} className="@max-xl:text-xs @max-xl:[--cell-x:0.25rem]">
          {runways.map((runway) => (
            <RunwayLine key={runway.id} runway={runway} />
          ))}
        </Table>
      )}
    </Card>
  );
}

/**
 * A missing designator becomes a dash, as in "09 / -". The truthiness tests treat a length or
 * width of 0 like a missing one.
 */
function RunwayLine({ runway }: { runway: Runway }) {
  const { leId, heId, lengthFt, widthFt, closed } = runway;
  return (
    <Tr>
      <Td className="figure font-bold whitespace-nowrap text-strong">
        {leId ?? '-'} / {heId ?? '-'}
      </Td>
      <Td numeric className="text-strong">
        {lengthFt ? formatNumber(lengthFt) : '-'} <span className="text-2xs text-faint">ft</span>
      </Td>
      <Td numeric>{widthFt ? `${widthFt} ft` : '-'}</Td>
      <Td numeric>{formatHeadings(runway)}</Td>
      <Td numeric>{closed ? <Chip tone="danger">Closed</Chip> : <Chip tone="success">Open</Chip>}</Td>
    </Tr>
  );
}
