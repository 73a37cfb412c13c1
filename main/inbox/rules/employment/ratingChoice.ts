import { indexAircraft } from '#main/career/indexAircraft.ts';
import type { Mailroom } from '#main/inbox/delivery/Mailroom.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { airlineOwesRating } from '#shared/airlines/fleetRatings.ts';
import { isAnswered } from '#shared/inbox/answering.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

const LETTER = 'mail-airline-rating-choice';

/**
 * Flight Training writes once per employment, as soon as one of the courses owed is open to the pilot, which may be
 * many levels after signing. Its links answer nothing, so the letter is closed here when the course is no longer owed.
 */
export function reconcileRatingChoice(mailroom: Mailroom, pilot: Pilot): void {
  const joinedAt = pilot.airlineJoinedAt ?? 0;
  const owed = isOwedRating(mailroom.repos, pilot);
  for (const letter of mailroom.repos.inbox.listByTemplate(LETTER)) {
    if (isAnswered(letter) || (owed && letter.meta.joinedAt === joinedAt)) continue;
    mailroom.repos.inbox.setStatus(letter.id, 'actioned');
    mailroom.changed = true;
  }
  if (owed) mailroom.deliverOnce(LETTER, { joinedAt });
}

function isOwedRating(repos: Repositories, pilot: Pilot): boolean {
  const fleet = repos.airlines.findById(pilot.currentAirlineId)?.fleet;
  if (!fleet) return false;
  const fleetCodes = fleet.map(({ aircraftCode }) => aircraftCode);
  return airlineOwesRating(pilot, fleetCodes, indexAircraft(repos));
}
