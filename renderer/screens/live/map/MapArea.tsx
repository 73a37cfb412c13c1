/*
 * Owns the map's style and follow setting, and lays the telemetry bar and the switches over the
 * map as its children. Dragging the map turns following off, so the view is not pulled back to the
 * aircraft against the pilot's hand.
 */
import { LocateFixed } from 'lucide-react';
import type { LiveLeg } from '#renderer/data/world/useLiveLeg.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { MapStyleToggle } from '#renderer/ui/map/MapStyleToggle.tsx';
import { useMapStylePref } from '#renderer/ui/map/mapStyle.ts';
import { LiveTelemetryBar } from '../telemetry/LiveTelemetryBar.tsx';
import { useSimConnected } from '../useLiveSnapshot.ts';
import { LiveFlightMap } from './LiveFlightMap.tsx';
import { useStickyToggle } from './useStickyToggle.ts';

/** The map with its instruments and switches. */
export function MapArea({ leg }: { leg: LiveLeg }) {
  // Only the follow button depends on the connection. `following` itself is not changed when the
  // link drops, so it still applies when the link returns.
  const connected = useSimConnected();
  const [style, setStyle] = useMapStylePref('live-flight:map-style-v1');
  const [following, setFollowing] = useStickyToggle('live-flight:follow-aircraft-v1');
  return (
    <LiveFlightMap leg={leg} style={style} followAircraft={following} onUserDrag={() => setFollowing(false)}>
      <LiveTelemetryBar />
      <MapStyleToggle value={style} onChange={setStyle} />
      {connected && <FollowToggle on={following} onChange={setFollowing} />}
    </LiveFlightMap>
  );
}

/**
 * Holds no state: a click reports the opposite of `on`, and the button changes only once the
 * parent passes the new value back.
 */
function FollowToggle({ on, onChange }: { on: boolean; onChange: (on: boolean) => void }) {
  return (
    <Button
      variant={on ? 'primary' : 'secondary'}
      size="sm"
      icon={<LocateFixed />}
      data-clear-of-toasts
      aria-pressed={on}
      data-map-cover
      title={on ? 'Stop following the aircraft' : 'Follow the aircraft'}
      onClick={() => onChange(!on)}
      className="absolute right-2 bottom-8 z-1000"
    >
      {on ? 'Following' : 'Follow aircraft'}
    </Button>
  );
}
