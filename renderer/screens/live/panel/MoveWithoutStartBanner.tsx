/*
 * Watches the live snapshot for ground movement before the flight is started, and then shows a
 * warning with a start button. Movement trips a latch in component state, so slowing down again
 * does not hide the warning. Starting itself is left to the caller, which also reports when it is
 * busy.
 */
import { CirclePlay } from 'lucide-react';
import { useState } from 'react';
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { ROLLING_THRESHOLD_KTS } from '#shared/balancing/flightRules.ts';
import { isRollingAtDeparture } from '#shared/flights/departure.ts';
import type { Position } from '#shared/geo/distance.ts';
import { useLiveSnapshot } from '../useLiveSnapshot.ts';

interface MoveWithoutStartBannerProps {
  departure: Position;
  starting: boolean;
  onStart: () => void;
}

/** For a leg in briefing. Once the aircraft has rolled, the warning stays for as long as this is mounted. */
export function MoveWithoutStartBanner({ departure, starting, onStart }: MoveWithoutStartBannerProps) {
  const snapshot = useLiveSnapshot();
  const [tripped, setTripped] = useState(false);
  const autoStart = useSettings().get('flight.auto_start') === 'on';
  // Falsy without a snapshot or in the air, so neither a lost link nor a flying aircraft trips the
  // warning.
  const rolling = snapshot?.onGround && snapshot.groundSpeedKts >= ROLLING_THRESHOLD_KTS;
  // Setting state during render makes React render again at once, and the check on tripped keeps
  // that from looping. With automatic start on, rolling at the departure field is let through
  // without a warning; rolling elsewhere still trips it.
  if (!tripped && rolling && !(autoStart && isRollingAtDeparture(snapshot, departure))) setTripped(true);
  if (!tripped) return null;
  return (
    <Notice role="alert" tone="warning" title={<span className="eyebrow">Aircraft is moving</span>}>
      <p>
        You haven't started the flight yet. Press Start to begin tracking the route, or hold short until you're ready.
      </p>
      <Button
        variant="warning"
        size="sm"
        icon={<CirclePlay />}
        disabled={starting}
        onClick={onStart}
        className="mt-2.5"
      >
        {starting ? 'Starting…' : 'Start Flight now'}
      </Button>
    </Notice>
  );
}
