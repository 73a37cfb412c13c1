import { Check, TriangleAlert } from 'lucide-react';
import { useState } from 'react';
import { AirlineMark } from '#renderer/ui/airline/AirlineMark.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import type { AircraftByCode } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { AirlineSchedule } from '#shared/airlines/airlineSchedule.ts';
import { DEFAULT_SCHEDULE_PREFS, type SchedulePrefs } from '#shared/airlines/schedulePrefs.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { ChoicesColumn } from './ChoicesColumn.tsx';
import { PreviewPane } from './PreviewPane.tsx';

/** For an airline with neither a logo nor a colour of its own. */
const FALLBACK_BRAND_COLOR = '#073A63';

interface SchedulePreferencesModalProps {
  open: boolean;
  airline: Airline;
  pilot: Pilot;
  aircraftByCode: AircraftByCode;
  airportByIcao: ReadonlyMap<string, Airport>;
  airportByIata: ReadonlyMap<string, Airport>;
  preview: AirlineSchedule | null;
  busy: 'preview' | 'accept' | null;
  error: string | null;
  onCancel: () => void;
  onGenerate: (prefs: SchedulePrefs) => void;
  onAccept: () => void;
}

/** The schedule generator. Its choices last for as long as it is mounted, open or closed. */
export function SchedulePreferencesModal(props: SchedulePreferencesModalProps) {
  const { open, airline, preview, busy, error, onCancel, onGenerate, onAccept } = props;
  const [prefs, setPrefs] = useState<SchedulePrefs>(DEFAULT_SCHEDULE_PREFS);

  return (
    <Modal open={open} onClose={onCancel} size="2xl" label="Schedule generator">
      <div className="flex h-[86vh] flex-col short:h-[calc(100vh-2.25rem)]">
        <DialogHeader
          band
          leading={
            <AirlineMark icao={airline.icao} color={airline.brandColor ?? FALLBACK_BRAND_COLOR} className="size-14" />
          }
          eyebrow="Schedule generator"
          title={
            <span className="flex items-center gap-3">
              {airline.name} <Chip tone="accent">{airline.icao}</Chip>
            </span>
          }
          description="Build as many blocks as you like · nothing changes until you take one on"
        />
        <div className="flex min-h-0 flex-1">
          <ChoicesColumn
            {...props}
            prefs={prefs}
            onChange={(change) => setPrefs({ ...prefs, ...change })}
            hasPreview={preview !== null}
            onBuild={() => onGenerate(prefs)}
          />
          <PreviewPane {...props} schedule={preview} building={busy === 'preview'} />
        </div>
        {error && (
          <Notice
            role="alert"
            tone="danger"
            icon={<TriangleAlert />}
            className="rounded-none border-x-0 border-b-0 px-6"
          >
            {error}
          </Notice>
        )}
        <DialogFooter
          aside={
            preview
              ? 'Taking this on replaces your current block'
              : 'Your current block stays as it is until you take a new one on'
          }
        >
          <Button disabled={busy !== null} onClick={onCancel}>
            Close
          </Button>
          <Button variant="primary" icon={<Check />} disabled={busy !== null || !preview} onClick={onAccept}>
            {busy === 'accept' ? 'Signing on…' : 'Take this block'}
          </Button>
        </DialogFooter>
      </div>
    </Modal>
  );
}
