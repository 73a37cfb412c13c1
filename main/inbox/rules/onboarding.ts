/*
 * Sends a new career its first mail, once, guarded by a stored setting. A pilot without an airline
 * also gets a short list of airlines that would take them, built by two helpers that work without
 * a mailroom.
 */
import { indexAircraft } from '#main/career/indexAircraft.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { checkAirlineEligibility } from '#shared/airlines/eligibility.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { shuffled } from '#shared/random/unseeded.ts';
import type { Mailroom } from '../delivery/Mailroom.ts';
import type { MetaOf } from '../templates/templateMeta.ts';

const STARTER_OFFER_COUNT = 3;

export function onboard(mailroom: Mailroom, pilot: Pilot): void {
  const { repos } = mailroom;
  if (repos.settings.get('inbox.onboarded') === 'on') return;
  mailroom.deliverWithMeta('mail-welcome', {});
  if (!repos.settings.get('simbrief.pilot_id')) mailroom.deliverWithMeta('mail-simbrief', {});
  if (pilot.currentAirlineId === null) {
    // Shuffled before starterOffersMeta cuts the list to its first three, so with ten open
    // airlines the choice is not tied to their stored order.
    const meta = starterOffersMeta(shuffled(airlinesOpenTo(repos, pilot)));
    if (meta.airlines.length > 0) mailroom.deliverWithMeta('mail-starter-offers', meta);
  }
  // Set whether or not starter offers went out, so a pilot who had none open is not asked again
  // later.
  repos.settings.set('inbox.onboarded', 'on');
  mailroom.changed = true;
}

export function airlinesOpenTo(repos: Repositories, pilot: Pilot): Airline[] {
  const types = indexAircraft(repos);
  return repos.airlines
    .listEligible(pilot.level)
    .filter((airline) => checkAirlineEligibility(pilot, airline, types).eligible);
}

export function starterOffersMeta(airlines: readonly Airline[]): MetaOf<'mail-starter-offers'> {
  return { airlines: airlines.slice(0, STARTER_OFFER_COUNT).map(({ id, name, icao }) => ({ id, name, icao })) };
}
