/*
 * Writes the dispatch desk's briefing before a contracted flight. The first paragraph releases the
 * flight and gives its block figures, the second covers crew and passengers, and the last depends
 * on whether a crew is listed. Each helper returns one piece of text or null, and the prose
 * functions join what is there, so a sparse meta gives a shorter letter. The crew and details that
 * shaped the text are also returned as meta, with null or an empty list for what was missing.
 */
import { lines, paragraphs, sentences } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { grouped } from '#main/inbox/templates/text.ts';
import type { BriefingDetails, ManifestCrewEntry } from '#shared/inbox/attachments.ts';
import { plural } from '#shared/text/plural.ts';
import { OPEN_LIVE_FLIGHT } from '../answers.ts';
import { isCabinRole } from '../crew/cabinRole.ts';
import { DISPATCH_DESK } from '../desks.ts';
import { flightHeading, plannedRoute } from '../flightNames.ts';

type Briefing = Partial<MetaOf<'mail-flight-briefing'>>;

/**
 * Inclusive: five legs together make a colleague familiar, four do not.
 */
const FAMILIAR_FROM_LEGS = 5;

export const mailFlightBriefing = mailTemplate({
  id: 'mail-flight-briefing',
  category: 'Briefing',
  priority: 'normal',
  isEligible: (ctx) => typeof ctx.followUpMeta.contractId === 'string',
  build({ followUpMeta: meta }) {
    const crew = meta.crew ?? [];
    const details = meta.details ?? null;
    // Also guards the sentence about the only pilot: every() is true for an empty list, so without
    // this check a flight with no listed crew would claim it too.
    const crewed = crew.length > 0;
    return {
      ...DISPATCH_DESK,
      subject: `${crewed ? 'Crew' : 'Flight'} briefing: ${flightHeading(meta)}`,
      body: paragraphs(
        sentences(release(meta, details), details && blockFigures(details)),
        lines(
          crewed && crew.every(({ role }) => isCabinRole(role)) && 'You are the only pilot rostered.',
          familiarity(crew),
          cabinCrew(meta),
          passengers(meta),
        ),
        crewed
          ? 'Brief your crew at the aircraft. If you want anything changed, call the desk before you walk out to it.'
          : 'The flight deck is yours alone on this one. We will write if anything changes.',
      ),
      actions: [OPEN_LIVE_FLIGHT],
      meta: { crew, details },
    };
  },
});

/**
 * Prefers the details and falls back to the meta. City names are used only as a pair, so a single
 * known city gives way to the planned route. Without a callsign the sentence simply starts with
 * "You".
 */
function release(meta: Briefing, details: BriefingDetails | null): string {
  const { callsign } = meta;
  const route = details?.depCity && details.arrCity ? `${details.depCity} to ${details.arrCity}` : plannedRoute(meta);
  const aircraft = details?.aircraftName ?? meta.aircraftCode ?? 'aircraft';
  const tail = details?.registration ? `, tail ${details.registration}` : '';
  return `${callsign ? `${callsign}, you` : 'You'} are released from ${route} in the ${aircraft}${tail}.`;
}

/**
 * The distance must be a finite number before it is printed, and the block time hangs on that
 * sentence, so it is dropped along with it. The two clock times appear together or not at all.
 */
function blockFigures({ distanceNm, blockTime, depTimeZ, arrTimeZ }: BriefingDetails): string {
  return sentences(
    Number.isFinite(distanceNm) &&
      `Block distance is ${grouped(distanceNm)} nm${blockTime ? `, planned at ${blockTime}` : ''}.`,
    depTimeZ && arrTimeZ && `Off blocks at ${depTimeZ}, on blocks at ${arrTimeZ}.`,
  );
}

/**
 * The order of the checks matters. Zero comes first because an empty crew would otherwise match
 * "all of this crew" (0 equals 0), and the full crew comes before the single regular so that a
 * crew of one familiar colleague gets the warmer line.
 */
function familiarity(crew: readonly ManifestCrewEntry[]): string | null {
  const familiar = crew.filter(({ legsTogether }) => legsTogether >= FAMILIAR_FROM_LEGS).length;
  if (familiar === 0) return null;
  if (familiar === crew.length) return 'No introductions needed: you have flown with all of this crew before.';
  if (familiar === 1) return 'One of the crew is a regular of yours.';
  return `You know ${familiar} of the crew well from earlier trips.`;
}

/**
 * The purser is named only within this sentence, so a name without a positive cabin count is not
 * mentioned.
 */
function cabinCrew(meta: Briefing): string | null {
  const count = meta.cabinCount ?? 0;
  if (count <= 0) return null;
  const { purser } = meta;
  return `You have ${count} cabin crew${purser ? `, with ${purser} as purser` : ''}.`;
}

/**
 * A party is described first and needs no seat count; otherwise an unknown capacity gives no
 * sentence at all. The load factor is quoted from the meta, not worked out here: 156 aboard, 189
 * seats and 83 give "156 of 189 seats taken, a load factor of 83%".
 */
function passengers(meta: Briefing): string | null {
  const aboard = meta.paxTotal ?? 0;
  const seats = meta.paxCapacity ?? 0;
  const { party, vips = 0 } = meta;
  if (party) return `${plural(aboard, 'passenger')} aboard. ${party}.`;
  if (seats <= 0) return null;
  if (aboard <= 0) return 'This leg carries no passengers.';
  const load = `${aboard} of ${plural(seats, 'seat')} taken, a load factor of ${meta.loadFactorPct ?? 0}%`;
  return vips > 0 ? `${load}, with ${plural(vips, 'VIP')} aboard.` : `${load}.`;
}
