/*
 * Shows six key figures of a flight as a grid of small tiles. Speed, altitude and climb come from
 * the recorded track, the rest from the logbook entry itself.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { StatTile } from '#renderer/ui/figures/StatTile.tsx';
import type { FlightLogEntry } from '#shared/flights/flightLog.ts';
import { flightLevelAt, gLoad, groupedFpm, knots, orDash } from '../readings.ts';
import type { TrackStats } from './trackAnalysis.ts';

export function ReportFigures({ flight, stats }: { flight: FlightLogEntry; stats: TrackStats }) {
  const format = useFormat();
  // Readings that may be missing go through orDash, which shows a dash for null but still writes a
  // measured 0. The payout has no such case and is formatted directly. Weight and currency use the
  // formatters from the hook, the others fixed units.
  return (
    <div className="grid grid-cols-3 gap-3 whitespace-nowrap">
      <StatTile size="sm" label="Top speed" value={orDash(stats.topGs, knots)} />
      <StatTile size="sm" label="Max alt" value={orDash(stats.peakAlt, flightLevelAt)} />
      <StatTile size="sm" label="Fuel burned" value={orDash(flight.fuelBurnedKg, format.weight)} />
      <StatTile size="sm" label="Max climb" value={orDash(stats.maxClimb, groupedFpm)} />
      <StatTile size="sm" label="Touchdown g" value={orDash(flight.landingGForce, gLoad)} />
      <StatTile size="sm" label="Payout" value={format.currency(flight.payout)} tone="success" />
    </div>
  );
}
