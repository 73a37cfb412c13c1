import { activeFlightApi } from '../clients.ts';
import { sharedRequest } from '../sharedRequest.ts';

let legInAir = false;

export const loadActiveFlight = sharedRequest(async () => {
  const flight = await activeFlightApi.get();
  legInAir = flight?.status === 'in_flight';
  return flight;
});

/** By the latest load, whoever asked for it: a start or a cancellation is followed by a load, but by no push. */
export function isLegInAir(): boolean {
  return legInAir;
}
