import { RotateCw } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';
import type { Updates } from './useUpdates.ts';

/** The one way to restart into an update, shut while a leg is in the air. */
export function RestartButton({ updates, size }: { updates: Updates; size?: 'sm' }) {
  return (
    <Button
      variant="primary"
      size={size}
      icon={<RotateCw />}
      busy={updates.installing}
      disabled={updates.inFlight || !updates.flightKnown}
      onClick={updates.install}
    >
      Restart and update
    </Button>
  );
}
