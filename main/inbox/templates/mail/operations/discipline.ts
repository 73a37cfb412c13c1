/*
 * Builds the two letters a pilot gets for an exceedance found in the flight data: a warning that
 * hardens with the strike level, and a fine that takes money when it arrives. Both take their
 * facts from the follow-up meta and share one helper for the sender, sign-off and logbook action,
 * and another for the phrase that describes the exceedance. The flight log id is the one fact
 * handed on in the meta of the finished message.
 */
import { sentences } from '#main/inbox/templates/prose.ts';
import { type BuiltMessage, mailTemplate } from '#main/inbox/templates/template.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { greet } from '#main/inbox/templates/text.ts';
import { FINE_PREFIX } from '#shared/finance/transaction.ts';
import { dollars } from '#shared/pilot/funds.ts';
import { OPEN_LOGBOOK } from '../answers.ts';

type Finding = Partial<MetaOf<'mail-foqa-warning'>>;

/**
 * A level of 1 gets the friendly wording, and 2 or more gets the formal one. A missing level
 * counts as 1.
 */
const STERN_FROM_STRIKE = 2;

const labelIn = (meta: Finding) => meta.label ?? 'Flight discipline';

/** The label is the proper name of a check, so it keeps its capital inside the sentence. */
function finding(meta: Finding): string {
  // The phrase starts without an article because the callers put "a further" or "an" in front of
  // it. A missing duration reads as 0s.
  return `exceedance of the ${labelIn(meta)} check on a recent sector (${meta.seconds ?? 0}s)`;
}

/**
 * The return type leaves out subject and body, so a letter that forgets to write its own does not
 * compile.
 */
function standardsNotice(meta: Finding): Omit<BuiltMessage, 'subject' | 'body'> {
  return {
    senderDept: 'safety',
    senderOrg: sentences(meta.airlineName, 'Flight Standards'),
    signOff: 'formal',
    actions: [OPEN_LOGBOOK],
    meta: { flightLogId: meta.flightLogId },
  };
}

export const mailFoqaWarning = mailTemplate({
  id: 'mail-foqa-warning',
  category: 'Notice',
  priority: 'normal',
  // The label is required here, so the fallback in labelIn matters to the fine, which is admitted
  // on its amount alone.
  isEligible: (ctx) => typeof ctx.followUpMeta.label === 'string',
  build(ctx) {
    const meta = ctx.followUpMeta;
    const stern = (meta.level ?? 1) >= STERN_FROM_STRIKE;
    return {
      ...standardsNotice(meta),
      subject: `${stern ? 'Formal notice' : 'A quick word'}: ${labelIn(meta)}`,
      body:
        greet(ctx) +
        sentences(
          stern
            ? `Flight-data monitoring has recorded a further ${finding(meta)}.`
            : `Just a quiet heads-up: flight-data monitoring picked up an ${finding(meta)}.`,
          meta.description,
          stern
            ? 'As we have raised this with you before, this is a formal warning, and a repeat will be read as a pattern. A few clean flights will clear the record.'
            : 'Once is nothing to worry about, but it is worth keeping an eye on.',
        ),
    };
  },
});

/** The fine is charged as the notice arrives, so a delayed letter and its debit stay together. */
export const mailFoqaFine = mailTemplate({
  id: 'mail-foqa-fine',
  category: 'Notice',
  priority: 'important',
  // Only the type is tested, so a fine of 0 still passes. The effects list is then empty.
  isEligible: (ctx) => typeof ctx.followUpMeta.fine === 'number',
  build(ctx) {
    const meta = ctx.followUpMeta;
    // The fine is held as a positive number and negated for the debit: 4500 in the meta becomes an
    // amount of -4500.
    const { fine = 0 } = meta;
    return {
      ...standardsNotice(meta),
      subject: `Notice of fine: ${labelIn(meta)}`,
      body:
        greet(ctx) +
        sentences(
          `Despite our previous warnings, we have recorded a further ${finding(meta)}.`,
          meta.description,
          `Under the flight-standards clause of your contract, a fine of ${dollars(fine)} has been applied to your account.`,
          'A run of clean sectors will clear your record. Until then, further exceedances are charged at an increasing rate.',
        ),
      effectsOnArrival:
        fine > 0
          ? [{ type: 'money', amount: -fine, category: 'manual', description: FINE_PREFIX + labelIn(meta) }]
          : [],
    };
  },
});
