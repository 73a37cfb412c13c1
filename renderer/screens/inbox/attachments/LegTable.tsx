/*
 * Tabulates the legs of a rostered block, one row per leg in the order received. Each leg is first
 * given a position counted from one, which serves as both the row number and the row key.
 * Distances go through the shared formatter, while departure times are shown as they come.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { Table, Td, Th, Tr } from '#renderer/ui/table/Table.tsx';
import type { ScheduleMailLeg } from '#shared/inbox/attachments.ts';

export function LegTable({ legs }: { legs: readonly ScheduleMailLeg[] }) {
  const format = useFormat();
  // The index starts at zero, so the first leg becomes 1. Position makes a reliable key because
  // the same flight number may occur twice in a block.
  const rows = legs.map((leg, index) => ({ ...leg, position: index + 1 }));
  // The city line needs both names, since half of it would read oddly. A departure time that is
  // null or undefined shows a dot in place of an empty cell.
  return (
    <div className="overflow-hidden rounded-xl border">
      <Table
        label="Rostered legs"
        dense
        head={
          <>
            <Th numeric>#</Th>
            <Th>Flight</Th>
            <Th>Route</Th>
            <Th numeric>Dep</Th>
            <Th numeric>Distance</Th>
          </>
        }
      >
        {rows.map((leg) => (
          <Tr key={leg.position}>
            <Td numeric className="text-faint">
              {leg.position}
            </Td>
            <Td className="figure">{leg.fl}</Td>
            <Td>
              <div className="figure font-bold whitespace-nowrap text-strong">
                {leg.dep} → {leg.arr}
              </div>
              {leg.depCity && leg.arrCity && (
                <div className="text-xs text-subtle">
                  {leg.depCity} to {leg.arrCity}
                </div>
              )}
            </Td>
            <Td numeric>{leg.depT ?? '·'}</Td>
            <Td numeric>{format.distance(leg.distanceNm)}</Td>
          </Tr>
        ))}
      </Table>
    </div>
  );
}
