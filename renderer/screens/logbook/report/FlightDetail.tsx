/*
 * Lays out the full-size report dialog for one logged flight. The derived facts are worked out
 * once, at the top, and handed down, so that the cards agree on their figures. Changes travel the
 * other way: deleting and saving notes go through the promises that the caller passes in, and
 * nothing is stored here.
 */
import { Trash2 } from 'lucide-react';
import { useAction } from '#renderer/data/useAction.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { useConfirm } from '#renderer/ui/dialog/ConfirmProvider.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { MapStyleToggle } from '#renderer/ui/map/MapStyleToggle.tsx';
import { useMapStylePref } from '#renderer/ui/map/mapStyle.ts';
import { Card } from '#renderer/ui/page/Card.tsx';
import { ScrollArea } from '#renderer/ui/ScrollArea.tsx';
import type { FlightLogEntry } from '#shared/flights/flightLog.ts';
import type { Roster } from '#shared/people/roster.ts';
import { FlightProfileCard } from './charts/FlightProfileCard.tsx';
import { FlightEventsCard } from './FlightEventsCard.tsx';
import { NotesSection } from './NotesSection.tsx';
import { CrewCard } from './people/CrewCard.tsx';
import { PaxCard } from './people/PaxCard.tsx';
import { FlightTrackPlayer } from './player/FlightTrackPlayer.tsx';
import { ReportFigures } from './ReportFigures.tsx';
import { ReportHeader } from './ReportHeader.tsx';
import { RouteCard } from './RouteCard.tsx';
import { deleteQuestion } from './reportWording.ts';
import { SimBriefSnapshot } from './SimBriefSnapshot.tsx';
import { LandingCard, ScoreBreakdownCard } from './scoreCards.tsx';
import { type ReportFacts, useReportFacts } from './useReportFacts.ts';

/**
 * One column on narrow windows and two equal ones from the xl breakpoint. PeopleOnBoard combines
 * it with column widths of its own.
 */
const PAIR = 'grid grid-cols-1 gap-5 xl:grid-cols-2';

interface FlightDetailProps {
  open: boolean;
  flight: FlightLogEntry;
  onClose: () => void;
  /**
   * Has to reject when saving fails: the notes editor closes as soon as this promise resolves.
   */
  onUpdateNotes: (id: number, notes: string) => Promise<void>;
  /**
   * Called with the flight's id, and not before the user has confirmed the question.
   */
  onDelete: (id: number) => Promise<void>;
}

/** The flight report: everything that the logbook keeps of one leg. */
export function FlightDetail({ open, flight, onClose, onUpdateNotes, onDelete }: FlightDetailProps) {
  // Holds the track statistics and events as well as the airports, airline, aircraft and distance,
  // which is why most cards take it beside the flight itself.
  const facts = useReportFacts(flight);
  const { stats, events } = facts;
  // Some cards depend on the data. The profile needs two track points, since one makes no line;
  // the people need a roster; the events appear from three upwards. The length tests give true or
  // false, not a number, so React prints no stray 0 when they fail. SimBriefSnapshot is rendered
  // regardless and returns null by itself when the flight has no plan.
  return (
    <Modal open={open} onClose={onClose} size="full" label="Flight report">
      <ScrollArea label="Report sections" className="bg-canvas">
        <div className="mx-auto flex max-w-[1500px] flex-col gap-5 px-6 pt-3 pb-6">
          <ActionBar flight={flight} onDelete={onDelete} />
          <ReportHeader flight={flight} facts={facts} />
          <div className="grid grid-cols-2 gap-5">
            <RouteCard flight={flight} facts={facts} />
            <ReportFigures flight={flight} stats={stats} />
          </div>
          <GroundTrack flight={flight} facts={facts} />
          {flight.track.length >= 2 && <FlightProfileCard flight={flight} stats={stats} />}
          {flight.roster && <PeopleOnBoard roster={flight.roster} facts={facts} />}
          <SimBriefSnapshot flight={flight} />
          <div className={PAIR}>
            <LandingCard flight={flight} touchGs={stats.touchGs} maxDesc={stats.maxDesc} />
            <ScoreBreakdownCard flight={flight} />
          </div>
          {events.length > 2 && <FlightEventsCard events={events} />}
          <NotesSection flightId={flight.id} notes={flight.notes} onSave={onUpdateNotes} />
        </div>
      </ScrollArea>
    </Modal>
  );
}

/**
 * The delete button with its progress and error text. It does not call onClose after a deletion:
 * what shows next is decided by the owner of `open` and `flight`.
 */
function ActionBar({ flight, onDelete }: Pick<FlightDetailProps, 'flight' | 'onDelete'>) {
  const { run, busy, error } = useAction(onDelete, 'Failed to delete flight');
  const confirm = useConfirm();
  // The answer is awaited first, and a refusal ends the expression there, so `run` is not reached.
  const askAndDelete = async () => (await confirm(deleteQuestion(flight))) && run(flight.id);
  return (
    <div className="-mb-2 flex min-h-8 items-center gap-3 pr-10">
      <Button variant="danger-soft" size="sm" icon={<Trash2 />} busy={busy} onClick={askAndDelete}>
        {busy ? 'Deleting…' : 'Delete flight'}
      </Button>
      {error && (
        <p role="alert" className="text-note text-danger">
          {error}
        </p>
      )}
    </div>
  );
}

/**
 * Gives the player the flight's id as its key. Another flight therefore mounts a new player, and
 * state kept inside the old one cannot leak into the next track.
 */
function GroundTrack({ flight, facts }: { flight: FlightLogEntry; facts: ReportFacts }) {
  const { departure, arrival, distanceNm, aircraft } = facts;
  // The style lives here and not in the player because the toggle, passed in as an overlay, and
  // the map have to read the same value. It also outlasts a remount of the player.
  const [style, setStyle] = useMapStylePref('logbook:map-style-v1', 'map');
  // The title checks for null, so a distance of 0 still gets its figure.
  return (
    <Card title={distanceNm === null ? 'Ground track' : `Ground track · ${formatNumber(distanceNm)} NM flown`}>
      <FlightTrackPlayer
        key={flight.id}
        departure={departure}
        arrival={arrival}
        track={flight.track}
        style={style}
        aircraftCategory={aircraft?.category ?? null}
        mapOverlay={<MapStyleToggle value={style} onChange={setStyle} />}
      />
    </Card>
  );
}

/**
 * Either card may be absent: CrewCard returns null for an empty crew, and a check ride has no
 * passenger card. The wrapper has to cope with both cases, so it hides when it is empty and lets a
 * single card span all columns. With two cards the split is 2 to 3 from the xl breakpoint.
 */
function PeopleOnBoard({ roster, facts }: { roster: Roster; facts: ReportFacts }) {
  return (
    <div className={cx(PAIR, 'items-start empty:hidden *:only:col-span-full xl:grid-cols-[2fr_3fr]')}>
      <CrewCard crew={roster.crew} />
      {!facts.isCheckride && <PaxCard pax={roster.pax} aircraft={facts.aircraft} />}
    </div>
  );
}
