/*
 * Shows the used listings as a board, with a renewal status and a refresh button above it. The tab
 * joins each listing to its aircraft type by code, and the row makes the pair into one offer, used
 * both for the comparison with the new price and for onPick. The clock is read in the status text
 * alone, so a tick renders that text again and not the list.
 */
import { Hourglass, MapPin, RefreshCw, ShoppingCart } from 'lucide-react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import { useNow } from '#renderer/format/useNow.ts';
import { AircraftThumbnail } from '#renderer/ui/aircraft/AircraftThumbnail.tsx';
import { ConditionChip } from '#renderer/ui/aircraft/ConditionChip.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { DottedLine } from '#renderer/ui/DottedLine.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import { ListRow } from '#renderer/ui/table/ListRow.tsx';
import type { AircraftByCode, AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { UsedAircraftListing } from '#shared/aircraft/ownedAircraft.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { canAfford } from '#shared/pilot/funds.ts';
import { hoursText, yearsText } from '../airframeTexts.ts';
import { formatRelative } from './countdown.ts';
import { type MarketProps, percentAgainstNew } from './offer.ts';
import { RatingPill } from './RatingPill.tsx';

interface UsedMarketTabProps extends MarketProps {
  listings: readonly UsedAircraftListing[];
  aircraftByCode: AircraftByCode;
  /**
   * A time in milliseconds, compared with the clock, or null when no refresh is set.
   */
  nextRefreshAt: number | null;
  refreshBusy: boolean;
  onRefresh: () => void;
}

export function UsedMarketTab({
  listings,
  aircraftByCode,
  nextRefreshAt,
  refreshBusy,
  onRefresh,
  ...market
}: UsedMarketTabProps) {
  // The key on RenewalStatus remounts it when nextRefreshAt changes, so the clock state inside it
  // starts anew with each new refresh time. While a refresh is busy the button is disabled, which
  // keeps a second click from starting another.
  return (
    <>
      <div className="flex items-center gap-2 pl-1 text-note text-subtle">
        <Hourglass size={15} />
        <p className="flex-1">
          <RenewalStatus key={nextRefreshAt} nextRefreshAt={nextRefreshAt} />
        </p>
        <Button
          size="sm"
          icon={<RefreshCw className={cx(refreshBusy && 'animate-spin')} />}
          disabled={refreshBusy}
          onClick={onRefresh}
        >
          {refreshBusy ? 'Refreshing…' : 'Refresh now'}
        </Button>
      </div>
      {listings.length === 0 ? (
        <EmptyState
          icon={<ShoppingCart />}
          title="No listings on the board"
          body="Try refreshing. Sellers come and go. You'll only see aircraft you have ratings for."
        />
      ) : (
        <Card aria-label="Listings" padding="none" className="overflow-hidden">
          {listings.map((listing) => {
            // A listing whose code is not in the map gives undefined, which React renders as
            // nothing, so that row is left out and the others still show.
            const aircraft = aircraftByCode.get(listing.aircraftCode);
            return aircraft && <UsedRow key={listing.id} aircraft={aircraft} listing={listing} {...market} />;
          })}
        </Card>
      )}
    </>
  );
}

function RenewalStatus({ nextRefreshAt }: { nextRefreshAt: number | null }) {
  const now = useNow(MINUTE_MS);
  // This test has to come first: in the comparison below null would count as 0 and be reported as
  // stale.
  if (nextRefreshAt === null) return 'No listings yet, refresh to populate the board.';
  // The exact moment of the refresh already counts as stale, so the countdown below gets a
  // positive duration. With 90 minutes left it gets 5,400,000 ms, which is over an hour, and reads
  // "in 1h 30m".
  if (nextRefreshAt <= now) return 'Listings are stale, pull a fresh batch.';
  return (
    <>
      Next market refresh <b className="text-strong">{formatRelative(nextRefreshAt - now)}</b>
    </>
  );
}

interface UsedRowProps extends MarketProps {
  aircraft: AircraftType;
  listing: UsedAircraftListing;
}

function UsedRow({ aircraft, listing, ratedCodes, pilot, onPick }: UsedRowProps) {
  const format = useFormat();
  // An airport missing from the world data leaves the city blank, and the row still shows the code
  // from the listing.
  const city = useWorldData().airportByIcao.get(listing.locationIcao)?.city;
  // For a list price of 6,000,000 against 8,000,000 new, the saving is 2,000,000 of 8,000,000,
  // shown as 25% with the typographic minus passed in below. At 8,320,000 it would be "+4%". The
  // funds check uses the list price, not the new one.
  const offer = { aircraft, listing };

  return (
    <ListRow label={`${aircraft.name}, ${listing.registration}`} onSelect={() => onPick(offer)} className="px-4">
      <AircraftThumbnail code={aircraft.code} manufacturer={aircraft.manufacturer} size="lg" />
      <div className="flex min-w-0 flex-1 flex-col gap-0.5">
        <div className="figure flex items-center gap-2 text-xs">
          <span className="text-subtle">{aircraft.code}</span>
          <b className="text-strong">{listing.registration}</b>
          <ConditionChip grade={listing.conditionGrade} />
        </div>
        <div className="truncate text-lead font-bold text-strong">{aircraft.name}</div>
        <DottedLine>
          <span>{aircraft.manufacturer}</span>
          <span>{yearsText(listing.ageYears)}y</span>
          <span>{hoursText(listing.totalHours)}</span>
          <span>
            <MapPin />
            <b className="figure">{listing.locationIcao}</b> {city}
          </span>
        </DottedLine>
      </div>
      <div className="flex flex-col items-end">
        <span className="text-xs text-subtle">
          <b className="figure text-accent-bright">{percentAgainstNew(offer, '−')}</b> vs new
        </span>
        <span className="figure text-lg font-bold text-strong">{format.currency(listing.listPrice)}</span>
        <RatingPill rated={ratedCodes.has(aircraft.code)} affordable={canAfford(pilot, listing.listPrice)} />
      </div>
    </ListRow>
  );
}
