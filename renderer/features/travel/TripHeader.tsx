/*
 * Builds the heading of a travel dialog from the airports in route order, with the two ends set
 * large and the stops between them small.
 */
import { ArrowRight } from 'lucide-react';
import { Fragment } from 'react';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import type { Airport } from '#shared/geo/airport.ts';

interface TripHeaderProps {
  kicker: string;
  points: readonly Airport[];
  line: string;
}

/**
 * The code is the React key, so a route should name an airport only once. The arrows are labelled
 * "to" for screen readers.
 */
export function TripHeader({ kicker, points, line }: TripHeaderProps) {
  const title = (
    <span className="figure flex flex-wrap items-center gap-x-2.5">
      {points.map(({ icao }, index) => (
        <Fragment key={icao}>
          {index > 0 && <ArrowRight size={16} role="img" aria-label="to" className="text-faint" />}
          <span className={index === 0 || index === points.length - 1 ? 'text-2xl' : 'text-base text-muted'}>
            {icao}
          </span>
        </Fragment>
      ))}
    </span>
  );
  return <DialogHeader eyebrow={kicker} title={title} description={line} className="border-b-0" />;
}
