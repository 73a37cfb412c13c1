/*
 * Queues the trips that are pushed in and shows the one at the head over the rest of the app. The
 * airports of a trip are looked up on arrival, so the queue holds only trips that can be drawn.
 * Closing the dialog removes its trip by id, which brings the next one forward.
 */
import { type ReactNode, useRef, useState } from 'react';
import { travelApi } from '#renderer/data/clients.ts';
import { usePush } from '#renderer/data/usePush.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import type { PilotPositionedEvent } from '#shared/flights/travel.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { routeAirports } from './planTrip.ts';
import { TravelModal } from './TravelModal.tsx';

interface QueuedTrip {
  id: number;
  event: PilotPositionedEvent;
  points: Airport[];
}

/** Plays every positioning trip, one at a time. The trip is already booked, so one that cannot be drawn is let go. */
export function TravelProvider({ children }: { children: ReactNode }) {
  const { airports, airportByIcao } = useWorldData();
  const [queue, setQueue] = useState<QueuedTrip[]>([]);
  // The id is the dialog's React key, so the next trip mounts afresh and does not inherit the
  // progress of the last.
  const lastId = useRef(0);

  usePush(travelApi.onPositioned, (event) => {
    const points = routeAirports(event.legs, airportByIcao);
    if (!points) return;
    const id = ++lastId.current;
    setQueue((trips) => [...trips, { id, event, points }]);
  });

  const [trip] = queue;
  return (
    <>
      {children}
      {trip && (
        <TravelModal
          key={trip.id}
          event={trip.event}
          points={trip.points}
          airports={airports}
          onClose={() => setQueue((trips) => trips.filter(({ id }) => id !== trip.id))}
        />
      )}
    </>
  );
}
