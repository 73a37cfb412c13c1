/*
 * Tells the buyer where the offered aircraft stands and, if the pilot is at another known airport,
 * what bringing it over adds to the price. Both places are looked up by code in the world data.
 */
import { MapPin } from 'lucide-react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { computeFerryCost } from '#shared/flights/ferry.ts';
import { deliveryAirport } from '#shared/market/deliveryAirport.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { placeText } from '../airframeTexts.ts';
import type { Offer } from './offer.ts';

interface StandNoticeProps {
  offer: Offer;
  pilot: Pick<Pilot, 'currentLocationIcao' | 'homeBaseIcao'>;
}

/** Where the aircraft will stand once it is bought, and what the ferry from there comes to. */
export function StandNotice({ offer: { aircraft, listing }, pilot }: StandNoticeProps) {
  const { currency } = useFormat();
  const { airportByIcao } = useWorldData();
  // A listing brings its own airport. For a new aircraft the maker and the pilot's home base
  // decide, and the callback tells deliveryAirport which codes the world data knows.
  const standIcao =
    listing?.locationIcao ??
    deliveryAirport(aircraft.manufacturer, pilot.homeBaseIcao, (icao) => airportByIcao.has(icao));
  const stand = airportByIcao.get(standIcao ?? '');
  // Both airports come from one map, so comparing the objects is enough to see that they are the
  // same place. If the pilot's location is unknown, the notice names the stand and leaves out the
  // ferry.
  const here = airportByIcao.get(pilot.currentLocationIcao ?? '');
  if (!stand) return null;
  return (
    <Notice icon={<MapPin />}>
      {listing ? 'It stands' : 'You take it over'} at <b>{placeText(stand)}</b>
      {here === stand && ', where you are'}.
      {here && here !== stand && (
        <>
          {' '}
          A ferry to you at {here.icao} costs <b>{currency(computeFerryCost(aircraft, stand, here).cost)}</b> more.
        </>
      )}
    </Notice>
  );
}
