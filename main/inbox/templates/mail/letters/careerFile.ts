/*
 * Sets out a pilot's career record as a letter: the biography, a block of facts and the next
 * departure. Everything about the career comes from one `dossier` object, which is also passed on
 * in the letter's meta, while the pilot's name comes from the context. Without a dossier there is
 * nothing to fall back on, so the letter is not eligible.
 */
import { lines, paragraphs } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet, grouped } from '#main/inbox/templates/text.ts';
import { CAREER_DOSSIER_TEMPLATE_ID, type CareerDossier } from '#shared/careers/careerDossier.ts';
import { dollars } from '#shared/pilot/funds.ts';
import { linkAction } from '../answers.ts';
import { APP_SENDER } from '../desks.ts';

export const mailCareerDossier = mailTemplate({
  id: CAREER_DOSSIER_TEMPLATE_ID,
  category: 'Career',
  priority: 'important',
  ttlMs: null,
  isEligible: (ctx) => Boolean(ctx.followUpMeta.dossier),
  build(ctx) {
    const { dossier } = ctx.followUpMeta;
    // Building without a dossier fails loudly here; the check also narrows the type for the code
    // below.
    if (!dossier) throw new Error('The career file cannot be written without a dossier.');
    return {
      ...APP_SENDER,
      subject: `Your career file: ${dossier.rank} ${ctx.pilotName}`,
      body:
        greet(ctx) +
        paragraphs('This is your file as it stands on record.', dossier.bio, facts(dossier), nextFlight(dossier.next)),
      actions: [
        linkAction('open-live-flight', 'Open Live Flight', 'live-flight'),
        linkAction('open-career', 'View career', 'career'),
      ],
      meta: { dossier },
    };
  },
});

/**
 * A null employer reads as "Freelance", and an empty fleet drops its line altogether.
 */
function facts(dossier: CareerDossier): string {
  const { employer, fleet } = dossier;
  return lines(
    `Rank: ${dossier.rank}, level ${dossier.level}`,
    `Employer: ${employer ? `${employer.name}, based at ${employer.base}` : 'Freelance'}`,
    `Experience: ${grouped(dossier.hours)} hours over ${grouped(dossier.flights)} flights`,
    `Type ratings: ${dossier.ratings.join(', ')}`,
    fleet.length > 0 && `Aircraft of your own: ${fleet.join('; ')}`,
    `In the bank: ${dollars(dossier.money)}`,
  );
}

/**
 * Time and date are both fixed to UTC. Without that, a departure at 00:05 on 7 March would show as
 * 6 March on a machine set to a zone west of Greenwich.
 */
function nextFlight({ flightNumber, from, to, aircraft, offBlocksAt }: CareerDossier['next']): string {
  const offBlocks = new Date(offBlocksAt);
  const time = offBlocks.toLocaleTimeString('en-GB', { timeZone: 'UTC', hour: '2-digit', minute: '2-digit' });
  const day = offBlocks.toLocaleDateString('en-GB', { timeZone: 'UTC', day: 'numeric', month: 'long' });
  return `Your next flight is ${flightNumber} from ${from} to ${to} in the ${aircraft}, off blocks at ${time} UTC on ${day}. It is briefed and waiting for you in Live Flight. The rest of the file is yours to write.`;
}
