/*
 * Matches the crew of a finished flight to the player's standing pool and lets colleagues write:
 * about the landing, about a milestone in shared legs, or to say goodbye. The dice are rolled here
 * and passed as plain numbers to the rules in `crewLifeRules.ts`, which choose the writer or
 * leaver. A departure also changes the store, and comes last so that the leaver can still react to
 * this flight.
 */
import type { Repositories } from '#main/store/repositories.ts';
import { INBOX_CREW_REACTION_CHANCE, INBOX_CREW_REACTION_COOLDOWN_MS } from '#shared/balancing/inbox/social.ts';
import type { CrewMember } from '#shared/people/crewMember.ts';
import type { RosterCrewMember } from '#shared/people/roster.ts';
import type { CareerInbox } from '../ports.ts';
import { CREW_MILESTONE_LEGS, pickDeparture, reactionBandFor, reactionWriter } from './crewLifeRules.ts';
import { crewPoolForPlayer, replaceCrewMember } from './crewPool.ts';

const REACTION_MAIL = 'mail-crew-flight-reaction';

type CrewInbox = Pick<CareerInbox, 'deliverCrewMail' | 'withinCrewMailCooldown'>;

interface CrewFlightOutcome {
  flightLogId: number;
  landingRateFpm: number | null;
  depIcao: string;
  /** Where the aircraft landed, which after a diversion is not where it was going. */
  arrIcao: string;
}

/** What the standing colleagues do after a flight. Expects the flight to be in their legs tally already. */
export function crewAfterFlight(
  repos: Repositories,
  inbox: CrewInbox,
  crew: readonly RosterCrewMember[],
  outcome: CrewFlightOutcome,
): void {
  // Crew made up for one flight have no id. Without a standing colleague among them nothing
  // happens, not even a departure; an empty crew ends here too.
  if (crew.every(({ id }) => id === null)) return;
  const pool = crewPoolForPlayer(repos);
  // The pool supplies the current legs tally and the roster the role flown today. Anybody no
  // longer in the pool drops out.
  const aboard = crew.flatMap(({ id, role }) => {
    const member = pool.find((candidate) => candidate.id === id);
    return member ? [{ member, role }] : [];
  });

  maybeReactToLanding(
    inbox,
    aboard.map(({ member }) => member),
    outcome,
  );
  markMilestones(inbox, aboard);
  maybeSeeSomebodyOff(repos, inbox, pool);
}

function sender(member: CrewMember) {
  return { crewName: member.name, crewRole: member.rank, portrait: member.portrait };
}

function maybeReactToLanding(inbox: CrewInbox, aboard: readonly CrewMember[], outcome: CrewFlightOutcome): void {
  const band = reactionBandFor(outcome.landingRateFpm);
  // Cheap conditions and the dice go first; the inbox is asked about the cooldown only once a
  // writer has been found.
  if (!band || aboard.length === 0 || Math.random() >= INBOX_CREW_REACTION_CHANCE) return;
  const writer = reactionWriter(aboard, Math.random());
  if (!writer || inbox.withinCrewMailCooldown(REACTION_MAIL, INBOX_CREW_REACTION_COOLDOWN_MS)) return;
  inbox.deliverCrewMail(REACTION_MAIL, {
    ...sender(writer),
    seat: writer.seat,
    band,
    flightLogId: outcome.flightLogId,
    dep: outcome.depIcao,
    arr: outcome.arrIcao,
  });
}

/** A crew that flies together reaches its milestones together, so one writes for the flight deck and one for the cabin. */
function markMilestones(inbox: CrewInbox, aboard: readonly { member: CrewMember; role: string }[]): void {
  // The tally must equal a milestone exactly, so each is marked on one flight. `filter` makes a
  // new array, which `sort` may reorder without touching `aboard`.
  const due = aboard
    .filter(({ member }) => CREW_MILESTONE_LEGS.includes(member.legsWithPlayer))
    .sort((a, b) => b.member.legsWithPlayer - a.member.legsWithPlayer);
  for (const seat of ['pilot', 'cabin']) {
    const writer = due.find(({ member }) => member.seat === seat);
    if (!writer) continue;
    const { member, role } = writer;
    // `crewRole` follows the spread on purpose: it replaces the pool rank with the role flown.
    inbox.deliverCrewMail('mail-crew-milestone', { ...sender(member), crewRole: role, legs: member.legsWithPlayer });
  }
}

function maybeSeeSomebodyOff(repos: Repositories, inbox: CrewInbox, pool: readonly CrewMember[]): void {
  // Draws from the whole pool, so a colleague who was not on this flight may be the one to go.
  const departure = pickDeparture(pool, Math.random(), Math.random());
  if (!departure) return;
  const { member, reason } = departure;
  repos.crew.markLeft(member.id, reason, Date.now());
  inbox.deliverCrewMail('mail-crew-departure', { ...sender(member), legs: member.legsWithPlayer, reason });
  // Hired after the leaver is marked, at the same base and airline. The `pool` read earlier still
  // holds the old member.
  replaceCrewMember(repos, member);
}
