/*
 * Shows where an owned aircraft is parked and unfolds the ferry picker on request. The card holds
 * just whether the picker is open; busy, the ferry error and the ferry itself come from the
 * actions. The callback given to ferryOwned folds the picker away.
 */
import { MapPin, Send, X } from 'lucide-react';
import { useState } from 'react';
import { Button } from '#renderer/ui/Button.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { Inset } from '#renderer/ui/page/Inset.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { placeText } from '../airframeTexts.ts';
import { FerryPicker } from './FerryPicker.tsx';
import type { OwnedActions } from './useOwnedActions.ts';

interface MoveCardProps {
  ownedId: number;
  aircraft: AircraftType | null;
  /**
   * Null shows as an unknown location and takes away the Move button.
   */
  origin: Airport | null;
  pilot: Pick<Pilot, 'money'>;
  actions: OwnedActions;
}

export function MoveCard({ ownedId, aircraft, origin, pilot, actions }: MoveCardProps) {
  const [picking, setPicking] = useState(false);
  // A ferry needs the type for its cost and the origin as its start. Keeping both tests in this
  // const also lets TypeScript treat the two as non-null where the picker is rendered.
  const canMove = aircraft !== null && origin !== null;

  function togglePicker(): void {
    // Runs on opening and on closing, so an error from an earlier attempt does not greet the next
    // one.
    actions.clearError();
    setPicking(!picking);
  }

  // Cancel is disabled while busy, so the picker stays open during a ferry. Closing it unmounts
  // FerryPicker, and its search text and destination are forgotten. Should the type or origin turn
  // null while picking, the hint comes back but Cancel remains, so the state can still be reset.
  return (
    <Inset className="flex flex-col gap-3">
      <div className="flex items-center gap-3">
        <IconTile icon={<MapPin />} />
        <Figure label="Currently parked at" size="sm" className="flex-1">
          {origin ? placeText(origin) : 'Location unknown'}
          <div className="flex items-center gap-1.5 text-xs font-medium text-success">
            <StatusDot tone="success" className="size-1.5" />
            Airworthy · idle
          </div>
        </Figure>
        {picking && <IconButton label="Cancel move" icon={<X />} disabled={actions.busy} onClick={togglePicker} />}
        {!picking && canMove && (
          <Button variant="soft" icon={<Send />} onClick={togglePicker}>
            Move
          </Button>
        )}
      </div>
      {picking && canMove ? (
        <FerryPicker
          aircraft={aircraft}
          origin={origin}
          pilot={pilot}
          busy={actions.busy}
          error={actions.errorOf('ferry')}
          onFerry={(icao) => actions.ferryOwned(ownedId, icao, () => setPicking(false))}
        />
      ) : (
        <p className="text-note text-subtle">
          Reposition this airframe to another airport. Pay a crew to ferry it for you, or fly the leg yourself and log
          the hours.
        </p>
      )}
    </Inset>
  );
}
