/*
 * Writes the mail saying that a flight plan has been filed, for any meta with a string departure.
 * build first decides whether the enclosed plan is usable, and that one result steers the notes,
 * the wording, the document link and the returned meta. planNotes supplies short clauses which
 * build joins into a single sentence.
 */
import { paragraphs, sentenceCase, sentences } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import type { FiledPlan } from '#shared/inbox/attachments.ts';
import type { InboxAction } from '#shared/inbox/inboxAction.ts';
import { joinWithAnd } from '#shared/text/joinWithAnd.ts';
import { OPEN_LIVE_FLIGHT } from '../answers.ts';
import { DISPATCH_DESK } from '../desks.ts';
import { flightHeading } from '../flightNames.ts';

/**
 * In knots, and inclusive; wind from either direction is measured against it.
 */
const NOTABLE_WIND_KT = 10;

export const mailSimBriefBriefing = mailTemplate({
  id: 'mail-simbrief-briefing',
  category: 'Briefing',
  priority: 'normal',
  isEligible: (ctx) => typeof ctx.followUpMeta.dep === 'string',
  build({ followUpMeta: meta }) {
    // A plan without both airports counts as no plan. The letter is still sent, but without notes
    // or link and with ofp set to null.
    const ofp = meta.ofp?.depIcao && meta.ofp.arrIcao ? meta.ofp : null;
    const notes = ofp ? planNotes(ofp) : [];
    return {
      ...DISPATCH_DESK,
      subject: `Flight plan filed: ${flightHeading(meta)}`,
      body: paragraphs(
        sentences(
          `Your plan for the ${meta.aircraftCode ?? 'aircraft'} is filed and loaded against the flight.`,
          ofp && 'The main figures are enclosed.',
          notes.length > 0 && `${sentenceCase(joinWithAnd(notes))}.`,
        ),
        ofp?.pdfUrl
          ? 'The full weights, the wind chart and the procedures are on the OFP, which you can open below.'
          : 'You will find the weights and procedures on the flight plan in Live Flight.',
      ),
      actions: ofp?.pdfUrl ? [openDocumentAction(ofp.pdfUrl), OPEN_LIVE_FLIGHT] : [OPEN_LIVE_FLIGHT],
      meta: { ofp },
    };
  },
});

/**
 * The clauses start in lower case because they are joined with "and", and only the start of the
 * finished sentence is capitalised. A missing wind counts as 0 and adds nothing.
 */
function planNotes({ alternateIcao, windComponentKt, airac }: FiledPlan): string[] {
  const wind = windComponentKt ?? 0;
  const notes: string[] = [];
  if (alternateIcao) notes.push(`we have filed ${alternateIcao} as your alternate`);
  // Compares the exact wind and rounds only for print. A negative component is a head wind: -18
  // gives "18 kt of head wind".
  if (Math.abs(wind) >= NOTABLE_WIND_KT) {
    notes.push(`the route averages ${Math.abs(Math.round(wind))} kt of ${wind < 0 ? 'head' : 'tail'} wind`);
  }
  if (airac) notes.push(`the navigation data is AIRAC ${airac}`);
  return notes;
}

/**
 * An external action carries its own url, where the link to Live Flight names a view inside the
 * app.
 */
function openDocumentAction(url: string): InboxAction {
  return {
    id: 'ofp-pdf',
    label: 'Open the OFP',
    kind: 'external',
    url,
    consequenceText: 'Opens the full briefing in your browser to read or print',
  };
}
