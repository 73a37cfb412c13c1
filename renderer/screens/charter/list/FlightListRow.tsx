/*
 * Fills the shared job row with a flight's own cells: aircraft, distance and block time, in the
 * order of the grid's tracks. The remaining props pass through to `JobRow`, which draws the route
 * before these cells and the reward, deadline and actions after them.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import { formatBlockHm } from '#shared/text/blockTime.ts';
import { CodeLink } from './CodeLink.tsx';
import { FLIGHT_GRID_COLS } from './flightGrid.ts';
import { FigureCell, JobRow, type JobRowProps } from './JobRow.tsx';

interface FlightListRowProps extends JobRowProps<FlightContract> {
  onAircraftClick?: (code: string) => void;
  blockMinutes?: number | null;
}

/**
 * A `blockMinutes` that is left out becomes null and shows a dash, while 0 is still formatted as a
 * time.
 */
export function FlightListRow({ onAircraftClick, blockMinutes = null, ...row }: FlightListRowProps) {
  const format = useFormat();
  const { aircraftCode, distanceNm } = row.contract;
  return (
    <JobRow grid={FLIGHT_GRID_COLS} {...row}>
      <CodeLink code={aircraftCode} onClick={onAircraftClick} className="text-note font-semibold" />
      <FigureCell>{format.distance(distanceNm)}</FigureCell>
      {blockMinutes === null ? (
        <FigureCell className="text-faint">-</FigureCell>
      ) : (
        <FigureCell>{formatBlockHm(blockMinutes)}</FigureCell>
      )}
    </JobRow>
  );
}
