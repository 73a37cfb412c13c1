/*
 * Shows the closing message of a finished tour, with one button to run it again and one to dismiss
 * it. It keeps no timer or state, so it stays until the overlay stops rendering it. The `status`
 * role lets screen readers announce it without taking the focus.
 */
import { Plane, X } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';

export function TourCompletePill({ onReplay, onDismiss }: { onReplay: () => void; onDismiss: () => void }) {
  return (
    <PassportBand
      role="status"
      grid={false}
      className="tour-pill pointer-events-auto absolute right-6 bottom-5.5 rounded-full p-2 shadow-dialog"
      contentClassName="flex items-center gap-2.5"
    >
      <IconTile icon={<Plane />} size="sm" className="rounded-full" />
      <span className="text-note font-semibold text-strong">Tour complete. Happy landings.</span>
      <Button variant="soft" size="sm" className="rounded-full" onClick={onReplay}>
        Replay
      </Button>
      <IconButton label="Dismiss" icon={<X />} size="sm" className="rounded-full" onClick={onDismiss} />
    </PassportBand>
  );
}
