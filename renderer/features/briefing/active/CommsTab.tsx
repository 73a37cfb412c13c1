/*
 * Puts the radio frequencies of the departure and the arrival airport next to each other, or
 * stacked on a narrow window. Both sides use the same card, whose table is given nothing but the
 * ICAO code.
 */
import { Radio } from 'lucide-react';
import { AirportHeading } from '#renderer/ui/airport/AirportHeading.tsx';
import { FrequencyTable } from '#renderer/ui/airport/FrequencyTable.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { Airport } from '#shared/geo/airport.ts';

export function CommsTab({ departure, arrival }: { departure: Airport; arrival: Airport }) {
  return (
    <div className="grid items-start gap-4 lg:grid-cols-2">
      <CommsSide label="Departure" airport={departure} />
      <CommsSide label="Arrival" airport={arrival} />
    </div>
  );
}

/**
 * The label also goes into the card's accessible name, as in "Departure frequencies", which tells
 * the two cards apart.
 */
function CommsSide({ label, airport }: { label: string; airport: Airport }) {
  return (
    <Card aria-label={`${label} frequencies`} className="flex flex-col gap-4">
      <AirportHeading label={label} airport={airport}>
        <IconTile icon={<Radio />} size="sm" />
      </AirportHeading>
      <FrequencyTable icao={airport.icao} />
    </Card>
  );
}
