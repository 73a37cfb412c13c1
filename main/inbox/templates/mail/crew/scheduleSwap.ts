/*
 * Writes a colleague's request to take over the pilot's block, in one of three voices chosen by
 * the legs flown together. Strangers and known colleagues are relayed by Crew Planning, and a
 * close colleague with a portrait writes in person. swapRequest settles sender, subject and body;
 * the template adds the two answers and keeps the requester's name in the meta.
 */
import { drawn, sentences } from '#main/inbox/templates/prose.ts';
import { type BuiltMessage, mailTemplate } from '#main/inbox/templates/template.ts';
import type { TemplateContext } from '#main/inbox/templates/templateContext.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { firstName, greet, pick } from '#main/inbox/templates/text.ts';
import {
  INBOX_SCHEDULE_SWAP_DIRECT_LEGS,
  INBOX_SCHEDULE_SWAP_KNOWN_LEGS,
  INBOX_SCHEDULE_SWAP_REPUTATION,
} from '#shared/balancing/inbox/social.ts';
import { plural } from '#shared/text/plural.ts';
import { dismissAction, reputationChange } from '../answers.ts';
import { colleagueSender } from '../desks.ts';
import { SWAP_DIRECT, SWAP_REASONS, SWAP_RELAYS_KNOWN, SWAP_RELAYS_STRANGER } from './swapWording.ts';

/**
 * Partial because build may meet a letter with facts missing, so each reader below supplies its
 * own default.
 */
type SwapRequest = Partial<MetaOf<'mail-schedule-swap'>>;

export const mailScheduleSwap = mailTemplate({
  id: 'mail-schedule-swap',
  category: 'Ops',
  priority: 'routine',
  isEligible: (ctx) => typeof ctx.followUpMeta.requesterName === 'string',
  build(ctx) {
    const meta = ctx.followUpMeta;
    return {
      ...swapRequest(meta, ctx),
      actions: [
        {
          id: 'accept',
          label: 'Take the swap',
          kind: 'effect',
          consequenceText: 'Roll a completely new schedule',
          effects: [reputationChange(INBOX_SCHEDULE_SWAP_REPUTATION), { type: 'regenerateSchedule' }],
        },
        dismissAction('decline', 'Keep my schedule'),
      ],
      meta: { requesterName: requesterName(meta) },
    };
  },
});

/**
 * Shared by the letter and its meta, so both carry the same name even when the fallback is used.
 */
function requesterName(meta: SwapRequest): string {
  return meta.requesterName ?? 'A colleague';
}

/** The better the two know each other, the more personal the request. */
function swapRequest(meta: SwapRequest, ctx: TemplateContext): Omit<BuiltMessage, 'actions'> {
  const name = requesterName(meta);
  // Missing legs count as 0, which leads to the stranger's voice.
  const { requesterRank: rank, requesterPortrait: portrait, requesterLegs: legs = 0, legCount = 0 } = meta;
  const known = legs >= INBOX_SCHEDULE_SWAP_KNOWN_LEGS;
  // A letter in a colleague's own voice always shows a real face.
  const direct = legs >= INBOX_SCHEDULE_SWAP_DIRECT_LEGS && Boolean(portrait);

  const relays = known ? SWAP_RELAYS_KNOWN : SWAP_RELAYS_STRANGER;
  // The seed joins name and leg count, as in "Ines Prado-4", so another colleague or another block
  // length can bring up another wording.
  const letter = pick(direct ? SWAP_DIRECT : relays, `${name}-${legCount}`);
  const subject = letter.subject(name);
  // A stranger is introduced without a name here, although the name still goes into subject and
  // first; the stranger pool has to leave those two unused.
  const body = letter.body({
    who: known ? sentences(rank, name) : 'One of your colleagues',
    first: firstName({ pilotName: name }),
    block: describeBlock(meta.aircraftCode, legCount),
    reason: drawn(SWAP_REASONS, meta.reasonIndex)[direct ? 'own' : 'relayed'],
    legs,
  });

  if (direct) {
    // The rank takes the place of the organisation under the sender's name, with "Line pilot" when
    // there is none.
    const sender = colleagueSender(name, rank ?? 'Line pilot', portrait);
    return { ...sender, subject, body: greet(ctx, 'first') + body, signOff: 'warm' };
  }
  return { senderDept: 'crew', senderOrg: 'Crew Planning', subject, body: greet(ctx) + body, signOff: 'neutral' };
}

function describeBlock(aircraftCode: string | undefined, legCount: number): string {
  // With no legs to count, the aircraft is left out as well. Otherwise B738 and 4 legs give "your
  // current B738 block (4 legs)".
  if (legCount <= 0) return 'your current block';
  return sentences('your current', aircraftCode, `block (${plural(legCount, 'leg')})`);
}
