/*
 * Builds the training desk's letters for a new type rating and for a licence that reaches a higher
 * class. Both pass the aircraft in the follow-up meta through one helper, which accepts a single
 * aircraft or a list and returns codes and names of equal length. Another helper turns the names
 * into a phrase that stays short however many there are.
 */
import { paragraphs, withAside } from '#main/inbox/templates/prose.ts';
import { mailTemplate, type Sender } from '#main/inbox/templates/template.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { greet } from '#main/inbox/templates/text.ts';
import { joinWithAnd } from '#shared/text/joinWithAnd.ts';
import { OPEN_FLEET } from '../answers.ts';

type Ratings = Partial<MetaOf<'mail-type-rating-earned'>>;

/**
 * Keeps a bulk rating from filling the letter; the names beyond this are counted instead.
 */
const MAX_NAMES_SHOWN = 8;

const TRAINING_DESK: Sender = { senderDept: 'flight-ops', senderOrg: 'Training & Standards' };

export const mailTypeRatingEarned = mailTemplate({
  id: 'mail-type-rating-earned',
  category: 'Training',
  priority: 'normal',
  // Goes through ratedTypes, so a single aircraftCode is enough, while names without any code are
  // not.
  isEligible: (ctx) => ratedTypes(ctx.followUpMeta).codes.length > 0,
  build(ctx) {
    const { codes, names } = ratedTypes(ctx.followUpMeta);
    // The defaults chain: the first name falls back to the code, and the code to "new". When
    // ratedTypes has put codes in place of the names, name equals code, and the letter then writes
    // the code once and not again as its own aside.
    const [code = 'new'] = codes;
    const [name = code] = names;
    const several = codes.length > 1;
    return {
      ...TRAINING_DESK,
      subject: several ? `Type ratings added: ${codes.length}` : `Type rating added: ${code}`,
      body:
        greet(ctx, 'plain') +
        (several
          ? `Your check is complete and the new ratings are on your licence. With immediate effect, you are cleared to operate the ${nameList(names)}.`
          : `Your ${name === code ? code : withAside(name, code)} type rating has been signed off and added to your licence. The check is complete, and you are cleared to operate the type with immediate effect.`),
      signOff: 'neutral',
      actions: [OPEN_FLEET],
      meta: { aircraftCodes: codes },
    };
  },
});

export const mailAircraftTierUnlocked = mailTemplate({
  id: 'mail-aircraft-tier-unlocked',
  category: 'Training',
  priority: 'important',
  isEligible: (ctx) => typeof ctx.followUpMeta.tierLabel === 'string',
  build(ctx) {
    const meta = ctx.followUpMeta;
    const { tierLabel = 'next' } = meta;
    // Only the tier label is required, so there may be no aircraft at all. The list of names is
    // then empty, and the paragraph about what the endorsement covers is left out.
    const { names } = ratedTypes(meta);
    return {
      ...TRAINING_DESK,
      subject: `Licence endorsement: ${tierLabel}`,
      body:
        greet(ctx, 'plain') +
        paragraphs(
          `Your latest rating takes your licence into the ${tierLabel} class. We have endorsed your file, and the qualification now shows on your record. Turn back to the first page of your logbook some time: this is a long way from where you started.`,
          names.length > 0 && `The endorsement covers the ${nameList(names)}, cleared with immediate effect.`,
        ),
      signOff: 'neutral',
      actions: [OPEN_FLEET],
      meta: { tierLabel },
    };
  },
});

/** Names that cannot be paired with the codes are dropped in favour of the codes. */
function ratedTypes(meta: Ratings): { codes: string[]; names: string[] } {
  // The list wins over the single field, even when it is empty, because ?? passes over null and
  // undefined only.
  const codes = meta.aircraftCodes ?? (meta.aircraftCode ? [meta.aircraftCode] : []);
  const names = meta.aircraftNames ?? (meta.aircraftName ? [meta.aircraftName] : []);
  // Two codes with one name give the two codes twice. Only the lengths are compared, so names must
  // already be in the order of their codes.
  return { codes, names: names.length === codes.length ? names : codes };
}

/**
 * Eleven names give the first eight, then ", plus 3 more". Exactly eight are shown in full, with
 * no tail.
 */
function nameList(names: readonly string[]): string {
  const shown = joinWithAnd(names.slice(0, MAX_NAMES_SHOWN));
  return names.length > MAX_NAMES_SHOWN ? `${shown}, plus ${names.length - MAX_NAMES_SHOWN} more` : shown;
}
