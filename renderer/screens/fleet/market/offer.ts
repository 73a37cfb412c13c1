import type { AircraftByCode, AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { UsedAircraftListing } from '#shared/aircraft/ownedAircraft.ts';
import { isAircraftRated } from '#shared/aircraft/ratingGroups.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

/** Something for sale: a type from the showroom, or with a `listing` one airframe of the used market. */
export interface Offer {
  aircraft: AircraftType;
  listing: UsedAircraftListing | null;
}

/** What the showroom and the used market both need to show an offer and to open it. */
export interface MarketProps {
  ratedCodes: ReadonlySet<string>;
  pilot: Pick<Pilot, 'money'>;
  onPick: (offer: Offer) => void;
}

export function offerPrice({ aircraft, listing }: Offer): number {
  return listing?.listPrice ?? aircraft.purchasePrice;
}

/** Negative when demand has lifted the price above that of a new one. */
function savingAgainstNew(offer: Offer): number {
  return offer.aircraft.purchasePrice - offerPrice(offer);
}

/** "-25%" below the new price, "+4%" above it. */
export function percentAgainstNew(offer: Offer, minus = '-'): string {
  const discount = Math.round((savingAgainstNew(offer) / offer.aircraft.purchasePrice) * 100);
  return `${savingAgainstNew(offer) < 0 ? '+' : minus}${Math.abs(discount)}%`;
}

export function amountAgainstNew(offer: Offer, currency: (amount: number) => string): string {
  const saving = savingAgainstNew(offer);
  return `${saving < 0 ? '+' : '-'}${currency(Math.abs(saving))}`;
}

export function ratedTypeCodes(licenses: readonly string[], aircraftByCode: AircraftByCode): Set<string> {
  const rated = [...aircraftByCode.values()].filter((type) => isAircraftRated(type, licenses, aircraftByCode));
  return new Set(rated.map(({ code }) => code));
}
