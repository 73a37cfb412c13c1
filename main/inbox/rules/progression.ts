/*
 * Finds out what changed in a pilot's career by comparing the pilot with a snapshot kept in the
 * settings, and writes mail or news for the thresholds passed in between. The announcing functions
 * read the old snapshot and the current pilot, and the new snapshot replaces the old one after
 * they have all run. A second run without changes therefore finds nothing to announce. Several
 * thresholds passed in one step yield one message about the highest, not one for each.
 */
import { z } from 'zod';
import { indexAircraft } from '#main/career/indexAircraft.ts';
import type { AircraftByCode, AircraftTier } from '#shared/aircraft/aircraftType.ts';
import { isAircraftRated, isTierUnlocked } from '#shared/aircraft/ratingGroups.ts';
import { TIER_DISPLAY_ORDER, TIERS, tierForAircraft } from '#shared/aircraft/tiers.ts';
import {
  INBOX_AIRLINE_HOURS_BONUS,
  INBOX_AIRLINE_HOURS_MILESTONES,
  INBOX_REPUTATION_MILESTONE_BONUS,
  INBOX_REPUTATION_MILESTONES,
} from '#shared/balancing/inbox/milestones.ts';
import { INBOX_REPUTATION_DROP_FLOORS } from '#shared/balancing/inbox/thresholds.ts';
import { crossedFlightHourMilestones } from '#shared/pilot/flightHourMilestones.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { airlinePosition, airlineRankIndex } from '#shared/pilot/ranks.ts';
import { reputationGrade } from '#shared/pilot/reputationGrade.ts';
import type { Mailroom } from '../delivery/Mailroom.ts';
import { readStoredSetting } from '../delivery/storedSetting.ts';
import { deliverTriggered } from '../delivery/unprompted.ts';
import { airlineNameOf } from './lookups.ts';

/**
 * The optional fields let a stored snapshot without them still parse. What is missing is handled
 * where it is compared.
 */
const snapshotSchema = z.object({
  level: z.number(),
  reputation: z.number(),
  airlineJoinedAt: z.number().nullish(),
  airlineFlightHours: z.number(),
  careerFlightHours: z.number().optional(),
  licenses: z.array(z.string()),
});

type ProgressionSnapshot = z.infer<typeof snapshotSchema>;

/** Writes about every threshold crossed since the last run. The first run only takes the snapshot: no backlog. */
export function reconcileProgression(mailroom: Mailroom, pilot: Pilot): void {
  const { repos } = mailroom;
  const { level, reputation, airlineJoinedAt, airlineFlightHours } = pilot;
  // The log counts block minutes, the milestones hours: 90 minutes become 1.5.
  const careerFlightHours = repos.flightLog.totalBlockMinutesForPilot(pilot.id) / 60;
  const before = readStoredSetting(repos, 'inbox.progression', snapshotSchema);
  if (before) {
    announceLevel(mailroom, before, pilot);
    announceTopReputation(mailroom, before, pilot);
    offerPayTalk(mailroom, before, pilot);
    announceReputation(mailroom, before, pilot);
    announceEmployerHours(mailroom, before, pilot);
    // A snapshot without career hours starts from the present figure, so the whole career so far
    // is not taken for one big step.
    announceCareerHours(mailroom, before.careerFlightHours ?? careerFlightHours, careerFlightHours);
    announceRatings(mailroom, before.licenses, pilot.licenses);
  }
  // toSorted makes a copy, which leaves the pilot's own list in its order.
  const licenses = pilot.licenses.toSorted();
  const snapshot: ProgressionSnapshot = {
    level,
    reputation,
    airlineJoinedAt,
    airlineFlightHours,
    careerFlightHours,
    licenses,
  };
  // Must stay after the announcements, which need the old values. Since it follows the pilot
  // downwards too, a reputation that falls and climbs back past a milestone crosses it again.
  repos.settings.set('inbox.progression', JSON.stringify(snapshot));
}

/**
 * Counts a mark when from lies below it and to reaches it. With marks 25, 50 and 75, going from 20
 * to 60 gives 50, while going from 50 to 60 gives undefined, as 50 was reached before. The marks
 * must be in ascending order, because findLast takes the last match for the highest.
 */
function highestCrossed(marks: readonly number[], from: number, to: number): number | undefined {
  return marks.findLast((mark) => from < mark && mark <= to);
}

function announceLevel(mailroom: Mailroom, before: ProgressionSnapshot, { level }: Pilot): void {
  if (level > before.level) {
    mailroom.deliverWithMeta('mail-level-up', { level });
    deliverTriggered(mailroom, 'levelUp');
  }
  if (airlinePosition(level) === 'Captain' && airlinePosition(before.level) !== 'Captain') {
    mailroom.deliverOnce('news-rank-captain', { scope: 'career' });
  }
}

function announceTopReputation(mailroom: Mailroom, before: ProgressionSnapshot, { reputation }: Pilot): void {
  if (reputationGrade(reputation).label === 'A+' && reputationGrade(before.reputation).label !== 'A+') {
    mailroom.deliverOnce('news-top-reputation', { scope: 'career' });
  }
}

function offerPayTalk(mailroom: Mailroom, before: ProgressionSnapshot, pilot: Pilot): void {
  const { currentAirlineId, level, payLevel } = pilot;
  const rankIndex = airlineRankIndex(level);
  // A talk needs an employer, a rise in rank and not just in level, and pay that lags behind: at
  // level 8 with pay level 8 there is nothing to negotiate.
  if (currentAirlineId === null || rankIndex <= airlineRankIndex(before.level) || payLevel >= level) return;
  const employer = mailroom.repos.airlines.findById(currentAirlineId);
  mailroom.deliverOnce('mail-contract-negotiation', {
    rankIndex,
    rankTitle: airlinePosition(level),
    forLevel: level,
    oldPayLevel: payLevel,
    minPilotLevel: employer?.minPilotLevel ?? 1,
    airlineName: employer?.name ?? null,
  });
}

function announceReputation(mailroom: Mailroom, before: ProgressionSnapshot, { reputation }: Pilot): void {
  const milestone = highestCrossed(INBOX_REPUTATION_MILESTONES, before.reputation, reputation);
  if (milestone) {
    const bonus = INBOX_REPUTATION_MILESTONE_BONUS[milestone] ?? 0;
    mailroom.deliverWithMeta('mail-reputation-milestone', { reputation: milestone, bonus });
  }
  // The arguments are swapped to detect a fall. With a floor of 50, dropping from 60 to 45 counts,
  // and so does 50 to 49, but 60 to exactly 50 does not.
  if (highestCrossed(INBOX_REPUTATION_DROP_FLOORS, reputation, before.reputation)) {
    mailroom.deliverWithMeta('mail-reputation-drop', { reputation });
  }
}

function announceEmployerHours(mailroom: Mailroom, before: ProgressionSnapshot, pilot: Pilot): void {
  // Hours with an employer can be compared only within one employment. The joining time identifies
  // it, so after a change of airline the first run just records the new starting point.
  if (pilot.airlineJoinedAt === null || pilot.airlineJoinedAt !== before.airlineJoinedAt) return;
  const hours = highestCrossed(INBOX_AIRLINE_HOURS_MILESTONES, before.airlineFlightHours, pilot.airlineFlightHours);
  if (!hours) return;
  mailroom.deliverWithMeta('mail-airline-flight-hours', {
    hours,
    bonus: INBOX_AIRLINE_HOURS_BONUS[hours] ?? 0,
    airlineName: airlineNameOf(mailroom.repos, pilot.currentAirlineId),
  });
}

function announceCareerHours(mailroom: Mailroom, from: number, to: number): void {
  // Takes the last milestone of the list, so a long step brings one news item.
  const hours = crossedFlightHourMilestones(from, to).at(-1);
  if (hours) mailroom.deliverOnce('news-hours-milestone', { hours });
}

/** A rating that opens a tier is announced in that tier's mail only. */
function announceRatings(mailroom: Mailroom, before: readonly string[], held: readonly string[]): void {
  // filter returns a new array, so sorting it leaves the held licences untouched.
  const added = held.filter((code) => !before.includes(code)).sort();
  if (added.length === 0) return;
  const types = indexAircraft(mailroom.repos);
  // Undefined for a code that is not in the aircraft index. Such a code matches no opened tier and
  // ends up in the type rating mail.
  const tierOf = (code: string) => {
    const type = types.get(code);
    return type && tierForAircraft(type);
  };
  const named = (aircraftCodes: string[]) => ({
    aircraftCodes,
    aircraftNames: aircraftCodes.map((code) => types.get(code)?.name ?? code),
  });

  // Tests the same tier against the old and the new licences, so a tier that was open already is
  // left out.
  const opened = TIER_DISPLAY_ORDER.filter(
    (tier) => isTierUnlocked(tier, held, types) && !isTierUnlocked(tier, before, types),
  );
  for (const tier of opened) {
    const earned = added.filter((code) => tierOf(code) === tier);
    // A family may reach into a tier in which the pilot has earned nothing.
    const codes = earned.length > 0 ? earned : coveredCodes(tier, held, types);
    mailroom.deliverWithMeta('mail-aircraft-tier-unlocked', { tier, tierLabel: TIERS[tier].label, ...named(codes) });
  }
  // What remains are ratings in tiers that were open before. If one new rating opens a tier and
  // another falls in an older tier, the pilot gets a mail about each.
  const others = added.filter((code) => !opened.some((tier) => tier === tierOf(code)));
  if (others.length > 0) mailroom.deliverWithMeta('mail-type-rating-earned', named(others));
}

/**
 * Lists the types of a tier that the held licences cover without a rating earned there, so the
 * tier mail still has aircraft to name.
 */
function coveredCodes(tier: AircraftTier, held: readonly string[], types: AircraftByCode): string[] {
  return [...types.values()]
    .filter((type) => tierForAircraft(type) === tier && isAircraftRated(type, held, types))
    .map(({ code }) => code);
}
