/*
 * Opens the airport sheet for one end of a job, with a null airport when the code is unknown.
 */
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { AirportInfoModal } from '#renderer/ui/airport/AirportInfoModal.tsx';
import type { JobTerms } from '#shared/flights/flightContract.ts';

/**
 * `icao` must be one of the job's two ends, since any code but the departure's is shown as the
 * arrival.
 */
export interface AirportOfJob {
  icao: string;
  job: JobTerms;
}

/** The sheet of an airport that was clicked in a job's row. */
export function JobAirportModal({ icao, job, onClose }: AirportOfJob & { onClose: () => void }) {
  const { airportByIcao } = useWorldData();
  return (
    <AirportInfoModal
      open
      onClose={onClose}
      airport={airportByIcao.get(icao) ?? null}
      role={icao === job.departureIcao ? 'departure' : 'arrival'}
    />
  );
}
