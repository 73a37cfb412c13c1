/*
 * Turns the answer to an offer letter into the pilot's active flight. It first clears the board or
 * refuses, then builds the flight from the offer's terms, and last delivers the briefing for it.
 * The steps belong in one commit scope, since the old flight is released before the new one
 * exists.
 */
import { deadlineFrom } from '#main/career/boards/jobTerms.ts';
import { acceptFlight } from '#main/career/flights/acceptFlight.ts';
import { releaseActiveFlight } from '#main/career/flights/dropFlight.ts';
import { broadcast } from '#main/platform/broadcast.ts';
import { afterCommit } from '#main/store/commitScope.ts';
import { generateRegistration } from '#shared/aircraft/registration.ts';
import { contractFromOffer, type FlightOffer } from '#shared/flights/flightOffer.ts';
import { pickRandom, randomBetween } from '#shared/random/Rng.ts';
import type { Mailroom } from '../delivery/Mailroom.ts';
import { deliverFlightBriefing } from '../rules/flight/briefing.ts';

const OFFER_OPERATORS = ['EXC', 'JTX', 'PRV', 'SKY', 'AVR', 'NMD', 'GLD', 'FLY'] as const;

/** Makes an offered job the active flight. The client pays for getting the pilot to the departure. */
export function acceptFlightOffer(mailroom: Mailroom, offer: FlightOffer, parkBriefing: boolean): void {
  const { repos, now } = mailroom;
  // Both refusals come before the first write. A flight past its briefing blocks the job whatever
  // the caller wants; one still in briefing gives way only when parkBriefing is set.
  const held = repos.activeFlight.get();
  if (held) {
    if (held.status !== 'briefing') throw new Error('Finish your current flight before accepting a new job.');
    if (!parkBriefing) throw new Error('Release the flight you have on the board before accepting a new job.');
    releaseActiveFlight(repos);
  }
  // One draw serves as both callsign and flight number, for example SKY4821.
  const flightNumber = `${pickRandom(OFFER_OPERATORS)}${randomBetween(100, 9999)}`;
  // The registration follows the country of the departure airport, or US when that airport is not
  // found.
  const flight = acceptFlight(repos, {
    // The letter lies open for days, so the hours that it gives begin with the answer.
    contract: { ...contractFromOffer(offer), deadlineAt: deadlineFrom(now, offer.distanceNm) },
    callsign: flightNumber,
    flightNumber,
    registration: generateRegistration(repos.airports.findByIcao(offer.departureIcao)?.country ?? 'US'),
    positioningCovered: true,
  });
  deliverFlightBriefing(mailroom, flight);
  // Held back until the commit, so that listeners who reread the active flight find the stored
  // one, and a rollback announces nothing.
  afterCommit(() => broadcast('active-flight:changed'));
}
