/*
 * Draws the track flown as joined stretches, with a last line from the newest recorded point to
 * the aircraft. The track is fetched whole at first, extended as samples are appended, and fetched
 * again after a reset or a reconnection. Stretches that `extendTrail` leaves untouched keep their
 * identity, so the memoised `FlownLine` does not draw them again.
 */
import { memo, useEffect, useState } from 'react';
import { flightTrailApi } from '#renderer/data/clients.ts';
import { inBackground } from '#renderer/data/inBackground.ts';
import { onReconnected } from '#renderer/data/onReconnected.ts';
import { MapLine } from '#renderer/ui/map/layers/MapLine.ts';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { nearestLon } from '#shared/geo/longitude.ts';
import { useLiveSnapshot } from '../useLiveSnapshot.ts';
import { extendTrail, type Trail, trailEnd, trailThrough } from './trail.ts';

/** Mirrors the track that the main process records for the active flight. */
function useFlightTrail(startLon: number): Trail {
  const [trail, setTrail] = useState<Trail>([]);
  useEffect(() => {
    // Cleared on cleanup, so a fetch that finishes late cannot set a trail built for an earlier
    // `startLon`.
    let shown = true;
    async function load() {
      const stored = await flightTrailApi.get();
      if (shown) setTrail(trailThrough(stored, startLon));
    }
    inBackground(load());
    // The update starts from the current trail, because this closure outlives many renders and
    // would otherwise extend an old one.
    const stopAppending = flightTrailApi.onAppended((...next) => setTrail((old) => extendTrail(old, [next], startLon)));
    const stopResetting = flightTrailApi.onReset(() => inBackground(load()));
    // Samples recorded during a lost connection may never have reached this listener, so the whole
    // track is read again.
    const stopCatchingUp = onReconnected(() => inBackground(load()));
    return () => {
      shown = false;
      stopAppending();
      stopResetting();
      stopCatchingUp();
    };
  }, [startLon]);
  return trail;
}

export function TrailLayer({ startLon }: { startLon: number }) {
  const trail = useFlightTrail(startLon);
  const end = trailEnd(trail);
  // A single point makes no line yet, so nothing is drawn, not even the link to the aircraft.
  if (!end || trail[0]?.positions.length === 1) return null;
  return (
    <>
      {trail.map(({ id, positions }) => (
        <FlownLine key={id} positions={positions} />
      ))}
      <LineToAircraft from={end} />
    </>
  );
}

const FlownLine = memo(function FlownLine({ positions }: { positions: LatLon[] }) {
  return <MapLine positions={positions} ink="flown" weight={3} opacity={0.85} />;
});

/** In cruise the recorder keeps few samples, and the aircraft would run ahead of its own track. */
function LineToAircraft({ from }: { from: LatLon }) {
  const snapshot = useLiveSnapshot();
  // The longitude is taken nearest to the trail's end, so that the link continues it: from 181, an
  // aircraft at -178 is drawn at 182.
  return snapshot && <FlownLine positions={[from, [snapshot.latitude, nearestLon(snapshot.longitude, from[1])]]} />;
}
