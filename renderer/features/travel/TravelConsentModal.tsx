/*
 * Shows the route and price of a trip and waits for the player to accept or decline. The itinerary
 * supplies cost and distance, the points supply the route for header and chart, and the pilot's
 * money decides whether the fare can be confirmed. The answer leaves through the callbacks, so the
 * booking itself is up to the caller, which reports it back through busy.
 */
import { TriangleAlert } from 'lucide-react';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import type { TravelItinerary } from '#shared/flights/travel.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { canAfford } from '#shared/pilot/funds.ts';
import { type TravelStat, TravelStats, viaCells } from './TravelStats.tsx';
import { TripChart } from './TripChart.tsx';
import { TripHeader } from './TripHeader.tsx';
import { fareHopSentence } from './tripWording.ts';

interface TravelConsentModalProps {
  itinerary: TravelItinerary;
  points: readonly Airport[];
  pilotMoney: number;
  /** Why nobody else pays for the trip. */
  reason: string;
  busy: boolean;
  airports: readonly Airport[];
  onCancel: () => void;
  onConfirm: () => void;
}

/** Asks the player to pay for the trip to a job's departure. */
export function TravelConsentModal({
  itinerary,
  points,
  pilotMoney,
  reason,
  busy,
  airports,
  onCancel,
  onConfirm,
}: TravelConsentModalProps) {
  const format = useFormat();
  const fare = format.currency(itinerary.cost);
  // Drives the danger tone of the balance, the notice and the disabled confirm button, so that the
  // three cannot disagree.
  const tooDear = !canAfford({ money: pilotMoney }, itinerary.cost);
  // The balance is a plain difference and is not held at zero: 500 on hand and a fare of 620 put
  // -120 in the cell.
  const cells: TravelStat[] = [
    { label: 'Distance', value: format.distance(itinerary.totalDistanceNm) },
    { label: 'Fare', value: fare, tone: 'warning' },
    ...viaCells(points),
    {
      label: 'Balance after',
      value: format.currency(pilotMoney - itinerary.cost),
      tone: tooDear ? 'danger' : undefined,
    },
  ];

  // The chart gets a progress of 0 rather than none, which places the aircraft at the departure
  // and draws the route ahead as a dashed line.
  return (
    <Modal open onClose={onCancel} size="lg">
      <TripHeader kicker="Positioning required" points={points} line={reason + fareHopSentence(points)} />
      <TripChart points={points} progress={0} airports={airports} />
      <TravelStats cells={cells} />
      <DialogFooter
        notices={
          tooDear && (
            <Notice tone="danger" icon={<TriangleAlert />}>
              You have {format.currency(pilotMoney)} on hand. This fare is more than that.
            </Notice>
          )
        }
      >
        <Button disabled={busy} onClick={onCancel}>
          Stay put
        </Button>
        <Button variant="primary" busy={busy} disabled={tooDear} onClick={onConfirm}>
          {busy ? 'Booking…' : `Book the seat · ${fare}`}
        </Button>
      </DialogFooter>
    </Modal>
  );
}
