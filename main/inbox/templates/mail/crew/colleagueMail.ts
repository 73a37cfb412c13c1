/*
 * Turns a colleague's details into one of three letters to the pilot: a reaction to a landing, a
 * farewell or a milestone of shared legs. Each template requires a writer's name, chooses a text
 * from the wording tables, and calls it with the pilot's first name. Sender and role come from
 * shared helpers, so the fallbacks for a missing role or name are the same throughout.
 */
import { paragraphs } from '#main/inbox/templates/prose.ts';
import { mailTemplate, type Sender } from '#main/inbox/templates/template.ts';
import type { TemplateContext } from '#main/inbox/templates/templateContext.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { firstName, pick } from '#main/inbox/templates/text.ts';
import { plural } from '#shared/text/plural.ts';
import { colleagueSender } from '../desks.ts';
import { UNKNOWN_AIRPORT } from '../flightNames.ts';
import { isCabinRole } from './cabinRole.ts';
import {
  DEPARTURE_LINES,
  MILESTONE_CABIN,
  MILESTONE_DECK,
  REACTION_CABIN_ROUGH,
  REACTION_CABIN_SMOOTH,
  REACTION_DECK_ROUGH,
  REACTION_DECK_SMOOTH,
} from './colleagueWording.ts';

type Colleague = Partial<MetaOf<'mail-crew-milestone'>>;

/**
 * Indexed by seat and then by band, so these keys must match the strings that the reaction's build
 * settles on.
 */
const REACTIONS = {
  deck: { smooth: REACTION_DECK_SMOOTH, rough: REACTION_DECK_ROUGH },
  cabin: { smooth: REACTION_CABIN_SMOOTH, rough: REACTION_CABIN_ROUGH },
};

/**
 * Shared gate of the three templates: without a crewName there is nobody to sign the letter.
 */
const hasWriter = ({ followUpMeta: meta }: TemplateContext<Colleague>) => typeof meta.crewName === 'string';
/**
 * "Crew" is not a cabin role, so a colleague without a role gets the deck wording for a milestone.
 */
const roleIn = (meta: Colleague) => meta.crewRole ?? 'Crew';

function writerIn(meta: Colleague): Sender {
  return colleagueSender(meta.crewName ?? 'A colleague', roleIn(meta), meta.portrait);
}

export const mailCrewFlightReaction = mailTemplate({
  id: 'mail-crew-flight-reaction',
  category: 'Ops',
  priority: 'routine',
  isEligible: hasWriter,
  build(ctx) {
    const meta = ctx.followUpMeta;
    // Seat and band are narrowed to known keys before the lookup. Whatever is not 'cabin' counts
    // as deck, and whatever is not 'rough' counts as smooth, so the lookup cannot miss.
    const seat = meta.seat === 'cabin' ? 'cabin' : 'deck';
    const band = meta.band === 'rough' ? 'rough' : 'smooth';
    const { flightLogId, arr = UNKNOWN_AIRPORT } = meta;
    // The key joins flight and role, as in "12-Purser", so it stays the same for one colleague's
    // role on one flight and differs between roles.
    const letter = pick(REACTIONS[seat][band], `${flightLogId ?? 0}-${roleIn(meta)}`);
    return {
      ...writerIn(meta),
      subject: band === 'smooth' ? `That one into ${arr}` : `About the arrival into ${arr}`,
      body: letter(firstName(ctx)),
      signOff: 'warm',
      signOffKey: `mail-crew-flight-reaction-${seat}-${band}`,
      actions: [],
      meta: { flightLogId, dep: meta.dep ?? UNKNOWN_AIRPORT, arr },
    };
  },
});

export const mailCrewDeparture = mailTemplate({
  id: 'mail-crew-departure',
  category: 'Ops',
  priority: 'normal',
  isEligible: hasWriter,
  build(ctx) {
    const meta = ctx.followUpMeta;
    const { reason = 'transfer', legs = 0 } = meta;
    // A reason other than 'upgrade' or 'retired' takes the transfer letter, so an unknown value
    // still finds a subject and a body.
    const { subject, body } = DEPARTURE_LINES[reason === 'upgrade' || reason === 'retired' ? reason : 'transfer'];
    return {
      ...writerIn(meta),
      subject,
      body: paragraphs(
        body(firstName(ctx)),
        legs > 0 && `P.S. We flew ${plural(legs, 'leg')} together. Yes, I counted.`,
      ),
      signOff: 'warm',
      signOffKey: `mail-crew-departure-${reason}`,
      actions: [],
    };
  },
});

export const mailCrewMilestone = mailTemplate({
  id: 'mail-crew-milestone',
  category: 'Recognition',
  priority: 'routine',
  isEligible: hasWriter,
  build(ctx) {
    const meta = ctx.followUpMeta;
    const { legs = 0 } = meta;
    // The leg count is part of the key, so the same colleague has a new key at the next milestone.
    // The chosen letter gets the count as well, to quote it in the text.
    const letter = pick(isCabinRole(roleIn(meta)) ? MILESTONE_CABIN : MILESTONE_DECK, `${meta.crewName}-${legs}`);
    return {
      ...writerIn(meta),
      subject: `${legs} legs together now`,
      body: letter(firstName(ctx), legs),
      signOff: 'warm',
      actions: [],
    };
  },
});
