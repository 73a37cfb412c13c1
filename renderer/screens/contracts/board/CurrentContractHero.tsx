/*
 * Shows the pilot's present contract as a card: the airline's facts on the left, and a stub with
 * the two actions on the right. Everything printed is derived during render from the airline, the
 * pilot and the world data, with no state held here. The same reference and signing date are each
 * used twice, so the texts and the barcode of one pass agree.
 */
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import {
  contractBase,
  payoutMultiplier,
  topTypes,
  totalAirframes,
} from '#renderer/features/airlineRecord/airlineFacts.ts';
import { AirlineMark } from '#renderer/ui/airline/AirlineMark.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { BarcodeStrip } from '#renderer/ui/ticket/BarcodeStrip.tsx';
import { Perforation } from '#renderer/ui/ticket/Perforation.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { positionForPilot } from '#shared/pilot/ranks.ts';
import { CAPITALS } from '../buttonLettering.ts';
import { passDate, passReference, wholeDays } from '../contractTexts.ts';
import { RowStat } from './RowStat.tsx';

interface CurrentContractHeroProps {
  airline: Airline;
  pilot: Pilot;
  /**
   * Opens the contract; nothing in this card changes.
   */
  onView: () => void;
  /**
   * Called directly by the button, without a question in between, so any confirmation is up to the
   * parent.
   */
  onResign: () => void;
}

/** The contract in force, as an employment pass with a tear-off stub. */
export function CurrentContractHero({ airline, pilot, onView, onResign }: CurrentContractHeroProps) {
  // Takes the pilot as well as the airline, unlike the hub shown in the list rows. Without a base
  // the stat shows '-' and no city.
  const base = contractBase(airline, pilot, useWorldData().airportByIcao);
  // Printed in the heading and also used as the seed of the barcode, so the stripes go with the
  // airline's reference.
  const reference = passReference(airline);
  // Receives the joining time even when it is null, so `passDate` has to cope with a pilot who has
  // none.
  const signed = passDate(pilot.airlineJoinedAt);
  // Time elapsed since joining, in milliseconds until `wholeDays` converts it; flights play no
  // part. A null joining time gives '0d' instead of a count from the epoch. The clock is read
  // during render, so a card left open keeps its number until something renders it again.
  const days = pilot.airlineJoinedAt === null ? 0 : wholeDays(Date.now() - pilot.airlineJoinedAt);
  return (
    <Card padding="none" className="flex overflow-hidden border-0 inset-ring inset-ring-border">
      <span aria-hidden className="w-1.5 shrink-0 bg-accent" />
      <div className="min-w-0 flex-1 p-5 @4xl:px-6">
        <div className="flex items-center gap-4">
          <AirlineMark icao={airline.icao} color={null} className="size-14" />
          <div className="min-w-0 flex-1">
            <div className="flex items-center gap-2.5">
              <h3 className="truncate text-2xl font-bold tracking-tight">{airline.name}</h3>
              <Chip>{airline.icao}</Chip>
              <Chip tone="success" className="ml-auto">
                In service
              </Chip>
            </div>
            <Eyebrow className="mt-1 tracking-wider">
              Contract {reference} · Signed {signed}
            </Eyebrow>
          </div>
        </div>
        <div className="mt-4 grid grid-cols-3 gap-x-4 gap-y-3 border-t pt-4 @4xl:grid-cols-5">
          <RowStat label="Home base" value={base?.icao ?? '-'} sub={base?.city} />
          <RowStat label="Fleet" value={totalAirframes(airline)} sub={topTypes(airline, 2)} />
          <RowStat label="Payout mult." value={payoutMultiplier(airline)} tone="success" />
          <RowStat label="Rank" value={positionForPilot(pilot)} plain />
          <RowStat label="Days flown" value={`${days}d`} sub={`since ${signed}`} />
        </div>
      </div>
      <Perforation />
      <div className="flex w-55 shrink-0 flex-col justify-center gap-2 p-5">
        <Eyebrow className="text-center">EMPLOYMENT PASS</Eyebrow>
        <BarcodeStrip seed={reference} className="mb-1" />
        <Button variant="primary" onClick={onView} className={CAPITALS}>
          View details →
        </Button>
        <Button variant="danger-soft" onClick={onResign} className={CAPITALS}>
          Terminate · penalty
        </Button>
      </div>
    </Card>
  );
}
