/*
 * Shows the route of the fetched plan as a waypoint table, with procedures and dispatch figures in
 * a narrow column beside it. The row texts come ready from the plan figure helpers, and this code
 * only decides between table and placeholder and picks the marker of each waypoint. The side cards
 * stay in place without a plan.
 */
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { Table, Td, Th, Tr } from '#renderer/ui/table/Table.tsx';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { RouteWaypoint } from '#shared/flights/flightPlan.ts';
import { hasOfp } from './briefedFlight.ts';
import { FigureCard } from './FigureCard.tsx';
import { PendingOfp } from './PendingOfp.tsx';
import { dispatchRows, procedureRows, waypointRows } from './planFigures.ts';

export function FlightPlanTab({ active }: { active: ActiveFlight }) {
  // A fetched plan can still come without waypoints, and the placeholder then takes the place of
  // an empty table.
  const hasRoute = hasOfp(active) && active.routeWaypoints.length > 0;
  return (
    <div className="grid grid-cols-[minmax(0,1fr)_300px] items-start gap-4">
      <Card padding="sm" className="overflow-hidden">
        {hasRoute ? <WaypointTable waypoints={active.routeWaypoints} /> : <PendingOfp />}
      </Card>
      <div className="flex flex-col gap-4">
        <FigureCard title="Procedures" rows={procedureRows(active)} />
        <FigureCard title="Dispatch" rows={dispatchRows(active)} />
      </div>
    </div>
  );
}

function WaypointTable({ waypoints }: { waypoints: RouteWaypoint[] }) {
  const head = (
    <>
      <Th>Waypoint</Th>
      <Th>Airway</Th>
      <Th numeric>Leg</Th>
      <Th numeric>Coordinates</Th>
    </>
  );
  // Rows are keyed by index because an ident need not be unique. The dot compares that index with
  // the waypoint count, so it must be the waypoint's place counted from 0.
  return (
    <Table label="Waypoints" head={head} dense>
      {waypointRows(waypoints).map((row) => (
        <Tr key={row.index}>
          <Td>
            <div className="flex items-center gap-3">
              <span className={cx('size-2.5 shrink-0 rounded-full', wpDotClass(row.index, waypoints.length))} />
              <div>
                <div className="figure font-bold text-strong">{row.ident}</div>
                <Eyebrow className="text-3xs">{row.kind}</Eyebrow>
              </div>
            </div>
          </Td>
          <Td className="figure">{row.airway}</Td>
          <Td numeric>{row.leg}</Td>
          <Td numeric className="text-subtle">
            {row.coordinates}
          </Td>
        </Tr>
      ))}
    </Table>
  );
}

/**
 * With 5 waypoints, index 0 gets the accent dot, 1 to 3 the warning colour and 4 a ring. The first
 * test wins for a lone waypoint, which gets the accent dot.
 */
function wpDotClass(index: number, count: number): string {
  if (index === 0) return 'bg-accent';
  return index === count - 1 ? 'border-2 border-strong' : 'bg-warning';
}
