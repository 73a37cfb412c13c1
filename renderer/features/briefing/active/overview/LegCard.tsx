/*
 * Draws the leg of an active flight as one card, with the departure on the left, the route arrow
 * in the middle and the arrival on the right. Times, runways, distance and cruise level are read
 * from the active flight record, while the bearing comes from the derived briefing. Both ends
 * share one component, which mirrors itself for the arrival.
 */
import { RouteArrow } from '#renderer/features/briefing/RouteArrow.tsx';
import { formatTimeZulu } from '#renderer/format/dates.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { Airport } from '#shared/geo/airport.ts';
import { threeDigits } from '#shared/text/threeDigits.ts';
import { type BriefedFlight, blockTimeText, cruiseLevelText } from '../briefedFlight.ts';

export function LegCard({ flight }: { flight: BriefedFlight }) {
  const format = useFormat();
  const { active, departure, arrival, briefing } = flight;
  return (
    <Card className="grid grid-cols-3 items-center gap-5">
      <LegEnd label="Departure" airport={departure} time={active.scheduledDepartureAt} runway={active.departureRwy} />
      <RouteArrow
        above={`${format.distance(active.distanceNm)} · ${blockTimeText(flight)}`}
        below={`${cruiseLevelText(active)} · BEARING ${threeDigits(briefing.bearing)}°`}
      />
      <LegEnd label="Arrival" airport={arrival} time={active.scheduledArrivalAt} runway={active.arrivalRwy} />
    </Card>
  );
}

interface LegEndProps {
  label: 'Departure' | 'Arrival';
  airport: Airport;
  time: number | null;
  /**
   * Null drops the whole RWY part, whereas a null time leaves a dash in its place.
   */
  runway: string | null;
}

/**
 * The label also decides the side: the literal 'Arrival' turns the figure to the right, so new
 * wording has to change the comparison too. The name row takes no prop for this and follows the
 * text-right class of an enclosing element.
 */
function LegEnd({ label, airport, time, runway }: LegEndProps) {
  return (
    <Figure label={`${label} · ${airport.icao}`} size="lg" align={label === 'Arrival' ? 'right' : 'left'}>
      {time ? formatTimeZulu(time) : '-'}
      {/* The name gives way first: the runway is the part that the pilot needs. */}
      <div className="grid grid-flow-col justify-start font-sans text-xs font-normal text-subtle in-[.text-right]:justify-end">
        <span className="truncate">{airport.name}</span>
        {runway && <span className="whitespace-pre"> · RWY {runway}</span>}
      </div>
    </Figure>
  );
}
