/*
 * Shows a dialog with the main facts of one aircraft type. The modal chooses between a full sheet
 * and a short message when there is no aircraft. The sheet looks up the photo and the maker,
 * leaves out whichever is not found, and hands the type on to a grid of figures.
 */
import type { ReactNode } from 'react';
import { aircraftCategoryLabels, engineTypeLabels } from '#renderer/format/labels.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { findManufacturer } from '#shared/aircraft/manufacturers.ts';
import { findAircraftImage } from '../art/aircraftPictures.ts';
import { Chip } from '../Chip.tsx';
import { DialogBody } from '../dialog/DialogBody.tsx';
import { DialogHeader } from '../dialog/DialogHeader.tsx';
import { Modal } from '../dialog/Modal.tsx';
import { StatCell, StatGrid } from '../figures/StatGrid.tsx';
import { CardHeader } from '../page/CardHeader.tsx';
import { CenteredMessage } from '../status/CenteredMessage.tsx';
import { AircraftThumbnail } from './AircraftThumbnail.tsx';

/**
 * open and aircraft are independent: the dialog can be open while aircraft is null, and then shows
 * the message.
 */
interface AircraftInfoModalProps {
  open: boolean;
  onClose: () => void;
  aircraft: AircraftType | null;
}

/** One aircraft type at a glance. */
export function AircraftInfoModal({ open, onClose, aircraft }: AircraftInfoModalProps) {
  // The label is passed just for the fallback, which has no header with a title; otherwise the
  // type's name stands in the header.
  return (
    <Modal open={open} onClose={onClose} label={aircraft ? undefined : 'Aircraft'}>
      {aircraft ? <TypeSheet aircraft={aircraft} /> : <CenteredMessage>Aircraft data unavailable.</CenteredMessage>}
    </Modal>
  );
}

/**
 * Kept apart from the modal so that everything in here can count on an aircraft that is not null.
 */
function TypeSheet({ aircraft }: { aircraft: AircraftType }) {
  const { code, name, manufacturer } = aircraft;
  const photo = findAircraftImage(code);
  // The header prints the manufacturer as stored on the type, so an unknown maker costs the reader
  // the description but not the name.
  const maker = findManufacturer(manufacturer);
  return (
    <>
      <DialogHeader
        leading={<AircraftThumbnail code={code} manufacturer={manufacturer} size="lg" />}
        eyebrow="Aircraft"
        title={name}
        description={
          <span className="flex items-center gap-2">
            <Chip>{code}</Chip>
            {manufacturer}
          </span>
        }
      />
      {photo && <img src={photo} alt="" className="h-44 w-full object-cover" />}
      <DialogBody>
        <KeyFigures aircraft={aircraft} />
        {maker && (
          <div>
            <CardHeader level={3} title={maker.name} />
            <p className="mt-2 text-note text-muted">{maker.description}</p>
          </div>
        )}
      </DialogBody>
      <p className="border-t px-6 py-3.5 text-xs text-subtle">
        Open the Aircraft page for full specs, dimensions, and the variant family.
      </p>
    </>
  );
}

/**
 * Labels come from lookup tables keyed by category and engine type. Weight and flight level go
 * through the useFormat hook, while range, cruise speed and runway have their units written here.
 * A flight level counts hundreds of feet, so a cruise altitude of 35,000 ft is passed on as 350.
 */
function KeyFigures({ aircraft }: { aircraft: AircraftType }) {
  const format = useFormat();
  return (
    <StatGrid>
      <StatCell label="Class">
        <span className="capitalize">{aircraftCategoryLabels[aircraft.category]}</span>
      </StatCell>
      <StatCell label="Engines">
        {aircraft.engineCount}× {engineTypeLabels[aircraft.engineType]}
      </StatCell>
      <StatCell label="Range">{formatNumber(aircraft.rangeNm)} NM</StatCell>
      <StatCell label="Cruise">
        {formatNumber(aircraft.cruiseSpeedKts)} kts{' '}
        <Aside>· {format.flightLevel(Math.round(aircraft.cruiseAltitudeFt / 100))}</Aside>
      </StatCell>
      <StatCell label="Passengers">
        {aircraft.paxTypical} <Aside>/ {aircraft.paxMax} max</Aside>
      </StatCell>
      <StatCell label="MTOW">
        {format.weight(aircraft.mtowKg)} <Aside>· wake {aircraft.icaoWake}</Aside>
      </StatCell>
      <StatCell label="Min runway">{formatNumber(aircraft.minRunwayM)} m</StatCell>
      <StatCell label="Min level">L{aircraft.minPilotLevel}</StatCell>
    </StatGrid>
  );
}

/**
 * Resets the weight and fades the colour, so that a secondary value stays behind the main figure
 * in its cell.
 */
function Aside({ children }: { children: ReactNode }) {
  return <span className="font-normal text-faint">{children}</span>;
}
