/*
 * Renders the own-aircraft jobs as selectable rows and opens a briefing or an airport dialog from
 * them. Only the state of those two dialogs lives here; filters, sorting, selection and the chosen
 * aircraft belong to the board that is passed in. A briefing is stored as a job id, and its job,
 * aircraft and airports are looked up again on each render.
 */
import { useRef, useState } from 'react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { FlightBriefingModal } from '#renderer/features/briefing/job/FlightBriefingModal.tsx';
import { resolveJob } from '../accept/resolveJob.ts';
import { type AirportOfJob, JobAirportModal } from '../list/JobAirportModal.tsx';
import { JobListCard } from '../list/JobListCard.tsx';
import { ferryNmFromCurrent, jobAirports } from '../list/jobAirports.ts';
import { ByoFlightListHeader, ByoFlightListRow } from './ByoFlightListRow.tsx';
import { ANY_BYO_JOB, byoToFlightContract } from './byoJobs.ts';
import { pickAircraftForBriefing } from './fleetFit.ts';
import type { OwnAircraftBoard } from './useOwnAircraftBoard.ts';

/** The own-aircraft jobs, with the dialogs that their rows open. */
export function ByoList({ board, locationIcao }: { board: OwnAircraftBoard; locationIcao: string | null }) {
  const { airportByIcao, aircraft: catalogue } = useWorldData();
  // An id rather than the job itself, so the briefing follows the loaded contracts: after a reload
  // it shows the fresh job, or findJob finds nothing.
  const [briefingId, setBriefingId] = useState<string | null>(null);
  // Keeps the job together with the airport, so this dialog does not depend on the job still being
  // in the list.
  const [shownAirport, setShownAirport] = useState<AirportOfJob | null>(null);
  const scrollRef = useRef<HTMLDivElement>(null);
  const { list } = board;

  const briefedJob = board.findJob(briefingId);
  // Without a job there is nothing to pick. Otherwise the chosen aircraft comes first, then
  // another of the fleet that fits, then a type from the catalogue. In that last case there is no
  // owned aircraft, and the briefing gets no registration.
  const airframe = briefedJob && pickAircraftForBriefing(briefedJob, board.rated, catalogue, board.chosenId);
  const briefed = resolveJob(briefedJob, airframe?.type, airportByIcao);

  return (
    <>
      <JobListCard
        board={board.loader}
        list={list}
        refresh={board.refresh}
        onClearFilters={() => board.changeFilters(ANY_BYO_JOB)}
        scrollRef={scrollRef}
        columnHeader={<ByoFlightListHeader sort={list.sort} onSort={list.sortBy} />}
      >
        <ul>
          {list.rows.map((job) => (
            <li key={job.id} className="border-b">
              <ByoFlightListRow
                contract={job}
                {...jobAirports(job, airportByIcao)}
                selected={job === list.selected}
                ferryFromCurrentNm={ferryNmFromCurrent(job.departureIcao, locationIcao, airportByIcao)}
                onClick={() => board.select(job.id)}
                onSeeDetails={() => setBriefingId(job.id)}
                onAirportClick={(icao) => setShownAirport({ icao, job })}
              />
            </li>
          ))}
        </ul>
      </JobListCard>
      {briefed && (
        <FlightBriefingModal
          open
          mode="charter"
          airline={null}
          {...briefed}
          contract={byoToFlightContract(briefed.contract, briefed.aircraft.code)}
          registration={airframe?.owned?.registration}
          onClose={() => setBriefingId(null)}
        />
      )}
      {shownAirport && <JobAirportModal {...shownAirport} onClose={() => setShownAirport(null)} />}
    </>
  );
}
