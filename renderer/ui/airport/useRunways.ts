import { useEffect, useState } from 'react';
import { airportsApi } from '#renderer/data/clients.ts';
import { inBackground } from '#renderer/data/inBackground.ts';
import type { Runway } from '#shared/geo/airport.ts';

/**
 * An airport's runways, longest first, loaded again each time `active` turns true. Null until they arrive, unless
 * the same airport's are still held. A failure is only logged.
 */
export function useRunways(icao: string | null, active = true): readonly Runway[] | null {
  const [held, setHeld] = useState<{ icao: string; runways: readonly Runway[] } | null>(null);
  useEffect(() => {
    if (!active || icao === null) return;
    let stale = false;
    inBackground(
      airportsApi.runways(icao).then((runways) => {
        if (!stale) setHeld({ icao, runways });
      }),
    );
    return () => {
      stale = true;
    };
  }, [icao, active]);
  return held?.icao === icao ? held.runways : null;
}
