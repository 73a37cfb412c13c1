import type { FlightOffer } from '#shared/flights/flightOffer.ts';
import { variantFor } from '../casting/variantFor.ts';

/** The sender seed of everything the client writes about one job, so that the same contact signs it all. */
export function offerSeed(offer: Pick<FlightOffer, 'departureIcao' | 'arrivalIcao' | 'deadlineAt'>): number {
  return variantFor(`${offer.departureIcao}${offer.arrivalIcao}${offer.deadlineAt}`);
}
