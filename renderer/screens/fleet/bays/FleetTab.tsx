/*
 * Shows the pilot's fleet as four summary tiles, one bay card per owned aircraft and a button to
 * the showroom. Without any aircraft, a hint on where to buy one takes the place of all three.
 */
import { ArrowRight, Warehouse } from 'lucide-react';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { StatTile } from '#renderer/ui/figures/StatTile.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import type { AircraftByCode } from '#shared/aircraft/aircraftType.ts';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { fleetWorth, paidTotal } from '#shared/market/fleetWorth.ts';
import { sumOf } from '#shared/math/sum.ts';
import { hoursText } from '../airframeTexts.ts';
import { HangarBayCard } from './HangarBayCard.tsx';

interface FleetTabProps {
  owned: readonly OwnedAircraft[];
  aircraftByCode: AircraftByCode;
  /**
   * Receives the whole aircraft; FleetPage keeps only its id.
   */
  onPick: (aircraft: OwnedAircraft) => void;
  onShowroom: () => void;
}

export function FleetTab({ owned, aircraftByCode, onPick, onShowroom }: FleetTabProps) {
  const format = useFormat();
  if (owned.length === 0) {
    return (
      <EmptyState
        icon={<Warehouse />}
        title="No aircraft owned yet"
        body="Head over to the Showroom or Used market to add your first airframe."
      />
    );
  }

  // Bay numbers come from the position in the list, so they shift when an earlier aircraft leaves,
  // while the React key stays with the aircraft's id. An aircraft whose code is not in the index
  // still gets a card, with a null type, but it adds nothing to the fleet's worth.
  return (
    <>
      <div className="grid grid-cols-4 gap-3">
        <StatTile label="Fleet value" value={format.currency(fleetWorth(owned, aircraftByCode))} tone="success" />
        <StatTile label="Aircraft" value={owned.length.toLocaleString()} />
        <StatTile label="Total hours" value={hoursText(sumOf(owned, ({ totalHours }) => totalHours))} />
        <StatTile label="Paid total" value={format.currency(paidTotal(owned))} />
      </div>
      {owned.map((aircraft, index) => (
        <HangarBayCard
          key={aircraft.id}
          bay={index + 1}
          owned={aircraft}
          type={aircraftByCode.get(aircraft.aircraftCode) ?? null}
          onClick={() => onPick(aircraft)}
        />
      ))}
      <Button
        variant="ghost"
        size="lg"
        iconAfter={<ArrowRight />}
        onClick={onShowroom}
        className="h-14 rounded-2xl border-dashed border-tear"
      >
        + Acquire another airframe · Browse showroom
      </Button>
    </>
  );
}
