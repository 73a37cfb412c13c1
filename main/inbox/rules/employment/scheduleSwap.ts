/*
 * Now and then, after an airline flight, queues a colleague's request to swap rosters. The cheap
 * refusals come first: no employer, an unlucky draw, a request still open or a recent one, then
 * too few pending legs. Only after these is a requester chosen, and the letter keeps a copy of the
 * person and block details it needs.
 */
import { swapRequester } from '#main/inbox/casting/swapRequester.ts';
import type { Mailroom } from '#main/inbox/delivery/Mailroom.ts';
import { SWAP_REASONS } from '#main/inbox/templates/mail/crew/swapWording.ts';
import type { Repositories } from '#main/store/repositories.ts';
import {
  INBOX_SCHEDULE_SWAP_CHANCE,
  INBOX_SCHEDULE_SWAP_COOLDOWN_MS,
  INBOX_SCHEDULE_SWAP_MIN_PENDING,
} from '#shared/balancing/inbox/social.ts';
import { pickName } from '#shared/people/names.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { pickRandom, randomBetween } from '#shared/random/Rng.ts';
import { flightChance } from '../flight/flightChance.ts';
import type { Logbook } from '../rule.ts';

const SWAP_MAIL = 'mail-schedule-swap';

export function maybeDeliverScheduleSwap(mailroom: Mailroom, { latest }: Logbook, pilot: Pilot): void {
  const { repos } = mailroom;
  if (pilot.currentAirlineId === null || latest.airlineId === null) return;
  // The draw must fall below the chance, so a chance of 0 would never bring a request.
  if (flightChance(latest.id, 'scheduleSwap') >= INBOX_SCHEDULE_SWAP_CHANCE) return;
  if (isSwapOutstanding(mailroom) || mailroom.withinCooldown(SWAP_MAIL, INBOX_SCHEDULE_SWAP_COOLDOWN_MS)) return;
  const schedule = repos.airlineSchedule.get();
  if (!schedule || schedule.legs.filter(({ status }) => status === 'pending').length < INBOX_SCHEDULE_SWAP_MIN_PENDING)
    return;

  // Without a suitable colleague a name is made up, with no rank or portrait and zero shared legs.
  const colleague = swapRequester(repos, pilot);
  mailroom.enqueueMailDelayed(SWAP_MAIL, {
    requesterName: colleague?.name ?? strangerName(repos, pilot.currentAirlineId),
    requesterRank: colleague?.rank ?? null,
    requesterLegs: colleague?.legsWithPlayer ?? 0,
    requesterPortrait: colleague?.portrait ?? null,
    reasonIndex: randomBetween(0, SWAP_REASONS.length - 1),
    aircraftCode: schedule.aircraftCode,
    legCount: schedule.legs.length,
  });
}

/**
 * A request counts from the moment it is queued until it is answered or archived, so a second
 * cannot slip in while the first is in the post.
 */
function isSwapOutstanding(mailroom: Mailroom): boolean {
  const unanswered = mailroom.liveMail(SWAP_MAIL).some(({ status }) => status !== 'actioned' && status !== 'archived');
  return unanswered || mailroom.queued(SWAP_MAIL).length > 0;
}

/**
 * The name is drawn with the country of the airline's first hub, or with no country when the hub
 * or its airport is unknown.
 */
function strangerName(repos: Repositories, airlineId: number): string {
  const hub = repos.airlines.findById(airlineId)?.hubIcaos[0];
  return pickName({ pick: pickRandom }, hub && repos.airports.findByIcao(hub)?.country);
}
