/*
 * Sends the mails that belong to a flight between its acceptance and its landing: charter
 * confirmation, restrictions, a jumpseat request and a deadline reminder. Each sender tests the
 * active flight for itself and leaves it to deliverOnce to keep repeated calls down to one mail.
 * They share the contract id and the two airports as the common part of their data.
 */
import type { Mailroom } from '#main/inbox/delivery/Mailroom.ts';
import { JUMPSEAT_ROLES } from '#main/inbox/templates/mail/crew/jumpseatWording.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { flightCrewSize } from '#shared/aircraft/reference.ts';
import { INBOX_JUMPSEAT_CHANCE } from '#shared/balancing/inbox/social.ts';
import { INBOX_CHARTER_DEADLINE_WARN_MS } from '#shared/balancing/inbox/thresholds.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { pickName } from '#shared/people/names.ts';
import { operationFromContractId } from '#shared/people/roster/flightOperation.ts';
import { pickRandom, randomBetween } from '#shared/random/Rng.ts';

export function charterBookingMeta(flight: ActiveFlight): MetaOf<'mail-charter-accepted'> {
  const { aircraftCode, payout, deadlineAt } = flight;
  return { ...jobOf(flight), aircraftCode, payout, deadlineAt };
}

function jobOf({ contractId, departureIcao, arrivalIcao }: ActiveFlight) {
  return { contractId, dep: departureIcao, arr: arrivalIcao };
}

export function confirmCharterBooking(mailroom: Mailroom, flight: ActiveFlight): void {
  if (flight.airlineId === null) mailroom.deliverOnce('mail-charter-accepted', charterBookingMeta(flight));
}

/** The restrictions were rolled at acceptance; this only reports them. */
export function maybeDeliverRestrictions(mailroom: Mailroom, flight: ActiveFlight): void {
  // The field names are built from the kind, here apuRestricted and flapsRestricted, so a further
  // kind needs a flight field of the same pattern.
  const restrictions = (['apu', 'flaps'] as const).filter((kind) => flight[`${kind}Restricted`]);
  if (restrictions.length === 0) return;
  const { callsign, aircraftCode } = flight;
  mailroom.deliverOnce('mail-flight-restrictions', { ...jobOf(flight), restrictions, callsign, aircraftCode });
}

/** Only a flight deck for two has a third seat to ask for. */
export function maybeDeliverJumpseat(mailroom: Mailroom, flight: ActiveFlight): void {
  // The random draw comes last, so flights with an operation never use one up. It is made afresh
  // on each call, unlike flightChance, so a second call is a second chance.
  if (operationFromContractId(flight.contractId) !== null || Math.random() >= INBOX_JUMPSEAT_CHANCE) return;
  const aircraft = mailroom.repos.aircraft.findByCode(flight.aircraftCode);
  if (!aircraft || flightCrewSize(aircraft) < 2) return;
  const departure = mailroom.repos.airports.findByIcao(flight.departureIcao);
  mailroom.deliverOnce('mail-jumpseat', {
    ...jobOf(flight),
    requesterName: pickName({ pick: pickRandom }, departure?.country),
    roleIndex: randomBetween(0, JUMPSEAT_ROLES.length - 1),
  });
}

export function maybeDeliverCharterDeadline(mailroom: Mailroom, flight: ActiveFlight): void {
  const { airlineId, checkrideGroupKey, deadlineAt } = flight;
  // A null airline alone would let check rides through, hence the group key as well.
  if (airlineId !== null || checkrideGroupKey !== null) return;
  // A gap equal to the limit already sends the reminder, and so does a deadline that has passed,
  // where the difference is negative.
  if (deadlineAt - mailroom.now > INBOX_CHARTER_DEADLINE_WARN_MS) return;
  mailroom.deliverOnce('mail-charter-deadline', { ...jobOf(flight), deadlineAt });
}
