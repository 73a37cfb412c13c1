/*
 * Draws the scrolling job list of the operator tab and the three dialogs that a row can open: the
 * briefing, the airport and the aircraft type. Filtering, sorting, selection and pins come from
 * the board passed in, and clicks on a row go back to it. Only the dialogs' own state is kept
 * here. Because the list may be long, just the rows around the visible part are rendered, inside a
 * list element that has the height of all of them.
 */
import { useRef, useState } from 'react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { FlightBriefingModal } from '#renderer/features/briefing/job/FlightBriefingModal.tsx';
import { AircraftInfoModal } from '#renderer/ui/aircraft/AircraftInfoModal.tsx';
import { useWindowedRows } from '#renderer/ui/table/useWindowedRows.ts';
import { FlightListHeader } from '../list/FlightListHeader.tsx';
import { FlightListRow } from '../list/FlightListRow.tsx';
import { type AirportOfJob, JobAirportModal } from '../list/JobAirportModal.tsx';
import { JobListCard } from '../list/JobListCard.tsx';
import { ferryNmFromCurrent, jobAirports } from '../list/jobAirports.ts';
import { ANY_CHARTER, chainFromIcao, charterBlockMinutes } from './operatorList.ts';
import type { OperatorBoard } from './useOperatorBoard.ts';

/** Pixels. */
const ROW_PITCH = 65;

/** The operator's jobs, with the dialogs that their rows open. Only the rows in view are drawn. */
export function CharterList({ board, locationIcao }: { board: OperatorBoard; locationIcao: string | null }) {
  const { airportByIcao, aircraftByCode } = useWorldData();
  // Holds an id and not the job, so the briefing is looked up on the current board at each render.
  const [briefingId, setBriefingId] = useState<string | null>(null);
  // Keeps the job along with the airport code, so this dialog does not depend on the job still
  // being on the board.
  const [shownAirport, setShownAirport] = useState<AirportOfJob | null>(null);
  // Holds a code that may have no aircraft record. The dialog then opens with null for its
  // aircraft, which is why it is shown by testing the code and not the record.
  const [shownTypeCode, setShownTypeCode] = useState<string | null>(null);
  const scrollRef = useRef<HTMLDivElement>(null);
  const listRef = useRef<HTMLUListElement>(null);
  const { list } = board;
  // The window is computed from ROW_PITCH, so each row must be exactly that tall, border included;
  // a row of another height would put the wrong jobs in view. Padding stands in for the rows
  // skipped above: with 200 jobs and start at 40, the list is 13,000 pixels high and the first
  // drawn row begins at 2,600.
  const { start, end } = useWindowedRows({ scrollRef, listRef, count: list.rows.length, pitch: ROW_PITCH });
  // Gives nothing while no briefing is asked for, and also once the job has left the board, so the
  // dialog goes away with its job.
  const briefed = board.resolve(briefingId);

  return (
    <>
      <JobListCard
        board={board.loader}
        list={list}
        refresh={board.refresh}
        onClearFilters={() => board.changeFilters(ANY_CHARTER)}
        scrollRef={scrollRef}
        columnHeader={<FlightListHeader sort={list.sort} onSort={list.sortBy} />}
      >
        <ul
          ref={listRef}
          data-tour="charter-list"
          style={{ height: list.rows.length * ROW_PITCH, paddingTop: start * ROW_PITCH }}
        >
          {list.rows.slice(start, end).map((job) => (
            <li key={job.id} className="border-b *:h-full *:py-0" style={{ height: ROW_PITCH }}>
              <FlightListRow
                contract={job}
                {...jobAirports(job, airportByIcao)}
                selected={job === list.selected}
                pinned={board.pins.pinned.has(job.id)}
                blockMinutes={charterBlockMinutes(job, aircraftByCode)}
                ferryFromCurrentNm={ferryNmFromCurrent(job.departureIcao, locationIcao, airportByIcao)}
                continuesFromIcao={chainFromIcao(job, list.selected, board.previous)}
                detailsDataTour={job === list.rows[0] ? 'leg-details' : undefined}
                onClick={() => board.select(job.id)}
                onSeeDetails={() => setBriefingId(job.id)}
                onAirportClick={(icao) => setShownAirport({ icao, job })}
                onAircraftClick={setShownTypeCode}
              />
            </li>
          ))}
        </ul>
      </JobListCard>
      {briefed && (
        <FlightBriefingModal open mode="charter" airline={null} {...briefed} onClose={() => setBriefingId(null)} />
      )}
      {shownAirport && <JobAirportModal {...shownAirport} onClose={() => setShownAirport(null)} />}
      {shownTypeCode !== null && (
        <AircraftInfoModal
          open
          aircraft={aircraftByCode.get(shownTypeCode) ?? null}
          onClose={() => setShownTypeCode(null)}
        />
      )}
    </>
  );
}
