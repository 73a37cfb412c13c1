/*
 * Lays out the passenger side of a briefing in two columns: the load, frequent flyer and special
 * service cards on the left, the seat map with its legend and the manifest on the right. Each card
 * gets the same passenger record and works out its own figures from it. The aircraft is needed for
 * the seat map alone.
 */
import { cabinLoads } from '#renderer/features/cabin/cabinLoads.ts';
import { CABIN_INK, groupColor } from '#renderer/features/cabin/cabinLook.ts';
import { FrequentFlyersCard, LoadCard, SpecialServicesCard } from '#renderer/features/cabin/LoadCards.tsx';
import { ManifestCard } from '#renderer/features/cabin/ManifestCard.tsx';
import { PaxLegend } from '#renderer/features/cabin/PaxLegend.tsx';
import { SeatMap } from '#renderer/features/cabin/seatMap/SeatMap.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Card } from '#renderer/ui/page/Card.tsx';
import { ScrollArea } from '#renderer/ui/ScrollArea.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { FlightBriefing } from './flightBriefing.ts';

interface PassengerBriefingPanelProps {
  briefing: FlightBriefing;
  aircraft: AircraftType;
  className?: string;
}

/**
 * The Business entry in the legend depends on seats, not on passengers, so an empty business cabin
 * still has it and an aircraft without one does not. The colour of group 0 stands as the sample
 * for parties travelling together. Seats are drawn at a fixed size, so a long cabin scrolls inside
 * its area rather than shrinking to fit the card.
 */
export function PassengerBriefingPanel({ briefing: { pax }, aircraft, className }: PassengerBriefingPanelProps) {
  return (
    <div className={cx('grid grid-cols-[340px_minmax(0,1fr)] items-start gap-4', className)}>
      <div className="flex flex-col gap-4">
        <LoadCard pax={pax} />
        <FrequentFlyersCard pax={pax} />
        <SpecialServicesCard pax={pax} />
      </div>
      <div className="flex flex-col gap-4">
        <Card title="Seat map" subtitle={`${pax.total} / ${pax.capacity}`}>
          <div className="mb-3 flex flex-wrap gap-x-5 gap-y-1">
            {cabinLoads(pax).business.seats > 0 && <PaxLegend color={CABIN_INK.business} label="Business" />}
            <PaxLegend color={CABIN_INK.economy} label="Economy" />
            <PaxLegend color={groupColor(0)} label="Travelling together" />
            <PaxLegend label="Empty" />
          </div>
          <ScrollArea label="Seat map">
            <SeatMap aircraft={aircraft} pax={pax} seatSize={14} orientation="horizontal" />
          </ScrollArea>
        </Card>
        <ManifestCard pax={pax} />
      </div>
    </div>
  );
}
