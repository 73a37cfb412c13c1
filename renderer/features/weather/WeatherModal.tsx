/*
 * Shows the weather briefing for one departure and arrival in an extra-large dialog titled with
 * their two ICAO codes. It keeps no state: the caller holds `open`, passes `onClose`, and must
 * supply both airports even while the dialog is closed, because the title reads their codes on
 * each render.
 */
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import type { Airport } from '#shared/geo/airport.ts';
import { WeatherBriefingPanel } from './WeatherBriefingPanel.tsx';

interface WeatherModalProps {
  open: boolean;
  onClose: () => void;
  departure: Airport;
  arrival: Airport;
}

/** The weather tab of the briefings, as a dialog of its own. */
export function WeatherModal({ open, onClose, departure, arrival }: WeatherModalProps) {
  return (
    <Modal open={open} onClose={onClose} size="xl">
      <DialogHeader eyebrow="Weather briefing" title={`${departure.icao} → ${arrival.icao}`} />
      <WeatherBriefingPanel departure={departure} arrival={arrival} className="bg-canvas p-5" />
    </Modal>
  );
}
