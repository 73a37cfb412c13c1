/*
 * Lets the pilot pick a new base from the airline's hubs or by searching the other airports. One
 * selected code drives both lists, the warning and the confirm button, so a pick in one list
 * unmarks the row in the other. Nothing is saved until the pilot confirms; the code then goes to
 * the caller, which carries out the change and passes busy and error back in.
 */
import { MapPin, Search, Star } from 'lucide-react';
import { type ReactNode, useMemo, useState } from 'react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { hubsNearestFirst } from '#renderer/features/airlineRecord/airlineFacts.ts';
import { countryName } from '#renderer/format/countries.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { PickList } from '#renderer/ui/table/PickList.tsx';
import { rowLook } from '#renderer/ui/table/rowLook.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { otherAirports } from './otherAirports.ts';

interface ChangeBaseModalProps {
  airline: Airline;
  /**
   * Null for a pilot without a base; no row is then selected or marked as current at the start.
   */
  currentBaseIcao: string | null;
  /** Where the pilot is. */
  originIcao: string | null;
  busy: boolean;
  error: string | null;
  onCancel: () => void;
  onConfirm: (icao: string) => void;
}

/**
 * Shared by both lists so that they look alike; the search results add a maximum height of their
 * own.
 */
const LIST_FRAME = 'overflow-y-auto rounded-xl border';

export function ChangeBaseModal({
  airline,
  currentBaseIcao,
  originIcao,
  busy,
  error,
  onCancel,
  onConfirm,
}: ChangeBaseModalProps) {
  // Starts at the current base, which leaves the confirm button disabled until another airport is
  // picked. The prop is read on mount only, so a later change of it does not move the selection.
  // ContractInForce mounts the dialog anew for each opening, and an abandoned pick is therefore
  // forgotten.
  const [selected, setSelected] = useState(currentBaseIcao);
  // The order is taken from where the pilot is, not from the current base.
  const hubs = hubsNearestFirst(airline, useWorldData().airportByIcao, originIcao);
  // Covers the current base too if that is not a hub, so the warning can be there from the start.
  // It warns without blocking: an airport off the hub list can still be confirmed.
  const offHub = selected !== null && !airline.hubIcaos.includes(selected);
  // Both lists draw their rows through this closure and so share one selection. AirportSearch
  // receives it as a prop and needs to know nothing of what is selected or current.
  const row = (airport: Airport) => (
    <AirportRow
      key={airport.icao}
      airport={airport}
      selected={airport.icao === selected}
      isCurrent={airport.icao === currentBaseIcao}
      onSelect={() => setSelected(airport.icao)}
    />
  );
  // The confirm button is disabled without a selection and for the current base, where there would
  // be nothing to change. The test inside its click handler also narrows the code from null for
  // onConfirm.
  return (
    <Modal open size="lg" onClose={onCancel}>
      <DialogHeader
        leading={<IconTile icon={<MapPin />} />}
        eyebrow="Change hub"
        title={airline.name}
        description="Pick where you're based. Confirming relocates you to the new airport and anchors future rotations there."
      />
      <DialogBody className="gap-3">
        {hubs.length > 0 && (
          <>
            <CardHeader
              level={3}
              title={
                <>
                  <Star /> Airline hubs
                </>
              }
            />
            <PickList aria-label="Airline hubs" className={cx(LIST_FRAME, 'mb-2')}>
              {hubs.map(row)}
            </PickList>
          </>
        )}
        <AirportSearch hubIcaos={airline.hubIcaos} row={row} />
      </DialogBody>
      <DialogFooter notices={offHub && <OffHubWarning airlineName={airline.name} />} error={error}>
        <Button disabled={busy} onClick={onCancel}>
          Cancel
        </Button>
        <Button
          variant="primary"
          busy={busy}
          disabled={selected === null || selected === currentBaseIcao}
          onClick={() => selected && onConfirm(selected)}
        >
          {busy ? 'Relocating…' : 'Confirm new hub'}
        </Button>
      </DialogFooter>
    </Modal>
  );
}

function OffHubWarning({ airlineName }: { airlineName: string }) {
  return (
    <Notice role="status" tone="warning" className="text-xs">
      That airport isn't one of {airlineName}'s hubs. Schedule generation may struggle to find routes from there. Only
      existing routes in the airline's network are usable, so a non-hub base often produces an empty or short rotation.
    </Notice>
  );
}

/**
 * The search text lives here, so typing does not touch the selection: an airport picked earlier
 * stays selected, and can be confirmed, even when a later search no longer lists it.
 */
function AirportSearch({ hubIcaos, row }: { hubIcaos: readonly string[]; row: (airport: Airport) => ReactNode }) {
  const { airports } = useWorldData();
  const [search, setSearch] = useState('');
  // Picking a row renders this component again through its parent, and the memo spares a new
  // search through the airports while the text is unchanged. The total can exceed the rows
  // returned: with 50 rows of 130 matches, the count reads "50 of 130 matches" and suggests
  // refining the search.
  const { rows, total } = useMemo(() => otherAirports(airports, hubIcaos, search), [airports, hubIcaos, search]);
  // The count appears only for a search with more than spaces in it and at least one row. Without
  // rows, the message quotes the text just as it was typed.
  return (
    <>
      <CardHeader
        level={3}
        title={
          <>
            <Search /> Other airport
          </>
        }
      />
      <SearchField
        size="md"
        value={search}
        onChange={setSearch}
        placeholder="Search by city, country, ICAO, or IATA..."
      />
      {rows.length === 0 ? (
        <CenteredMessage className="min-h-20">No airports match “{search}”</CenteredMessage>
      ) : (
        <PickList aria-label="Other airports" className={cx(LIST_FRAME, 'max-h-65 short:max-h-45')}>
          {rows.map(row)}
        </PickList>
      )}
      {rows.length > 0 && search.trim() !== '' && (
        <p className="figure text-right text-mini text-faint">
          {rows.length} of {total} matches{total > rows.length && ' · refine search'}
        </p>
      )}
    </>
  );
}

interface AirportRowProps {
  airport: Airport;
  selected: boolean;
  isCurrent: boolean;
  onSelect: () => void;
}

/**
 * The two marks are independent: the selected look moves with each click, while the "Current" chip
 * stays on the present base. Right after opening, both can be on the same row.
 */
function AirportRow({ airport, selected, isCurrent, onSelect }: AirportRowProps) {
  // The pressed state tells assistive technology what the row's colours tell the eye. The explicit
  // button type keeps a click from submitting a form around it.
  return (
    <li className={rowLook(selected, true)}>
      <button
        type="button"
        aria-pressed={selected}
        onClick={onSelect}
        className="flex w-full items-center gap-3 px-4 py-2 text-left -outline-offset-2"
      >
        <span className={cx('figure w-12 shrink-0 font-bold', selected ? 'text-accent-bright' : 'text-strong')}>
          {airport.icao}
        </span>
        <span className="min-w-0 flex-1">
          <span className="block truncate text-note font-semibold text-strong">{airport.city}</span>
          <span className="block truncate text-xs text-subtle">
            {airport.name} · {countryName(airport.country)}
          </span>
        </span>
        {isCurrent && <Chip>Current</Chip>}
      </button>
    </li>
  );
}
