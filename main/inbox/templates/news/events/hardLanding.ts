/*
 * Turns one hard arrival into a press report. operatorOf() settles who was flying and supplies the
 * headline label, the phrase for the report and a list of statements; build() works out the place
 * and severity and joins the pieces. The aftermath follows severity and the quotation follows the
 * operator, so the two vary independently and have to make sense in every pairing.
 */
import { elementAt } from '#main/inbox/casting/variantFor.ts';
import { sentenceCase, sentences } from '#main/inbox/templates/prose.ts';
import { newsTemplate } from '#main/inbox/templates/template.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { grouped } from '#main/inbox/templates/text.ts';
import { withArticle } from '#shared/text/withArticle.ts';
import { NEWS_DESKS } from '../desks.ts';

const HARD_AFTERMATH = 'It rolled out without incident and taxied in under its own power; no injuries were reported.';

const CRASH_AFTERMATH =
  'The aircraft was towed clear of the runway, and no injuries were reported. An arrival of that force triggers a ' +
  'mandatory engineering inspection before it can fly again.';

/**
 * A function, unlike the other two lists, because each quotation contains the airline's name.
 */
const airlineStatements = (airline: string) => [
  `A spokesperson for ${airline} called the landing "firm but safe" and said that engineers were ` +
    'inspecting the aircraft.',
  `In a statement, ${airline} said the arrival was "within the limits the airframe is built for" and that the ` +
    'landing gear was being examined.',
  `"Firmer than we like, but never unsafe," said a spokesperson for ${airline}, adding that the aircraft would ` +
    'be checked overnight.',
];

const CHARTER_STATEMENTS = [
  'The charter operator described the arrival as "firm but under control" and has asked an engineer to inspect ' +
    'the aircraft.',
  'Reached by telephone, the charter operator said that everyone was "safely down, if rather suddenly" and that ' +
    'the airframe was being looked over.',
];

const CHECKRIDE_STATEMENTS = [
  'The examiner aboard said that the arrival "will come up in the debrief"; an engineer is inspecting the aircraft.',
  'Asked how the check ride had ended, the examiner said "earlier than planned" and left the rest to the engineers.',
];

/** Who flew it: how the headline and the report put it, and what is said afterwards. */
function operatorOf({ airline, isCheckride }: Partial<MetaOf<'news-hard-landing'>>) {
  // The airline is tested first, so a check ride flown with an airline name is still reported as
  // that airline's flight.
  if (airline) return { headline: airline, report: `operated by ${airline}`, statements: airlineStatements(airline) };
  return isCheckride
    ? { headline: 'Training', report: 'on a check ride', statements: CHECKRIDE_STATEMENTS }
    : { headline: 'Charter', report: 'on a charter flight', statements: CHARTER_STATEMENTS };
}

export const newsHardLanding = newsTemplate({
  id: 'news-hard-landing',
  category: 'Safety',
  priority: 'normal',
  // The aircraft is the one detail required; the rest have fallbacks in build.
  isEligible: ({ followUpMeta }) => typeof followUpMeta.aircraft === 'string',
  build({ followUpMeta: meta }) {
    const { arrIcao, fpm, flightLogId = 0 } = meta;
    const aircraft = meta.aircraft || 'aircraft';
    // Falls back from name to code to a vague phrase, and city then falls back to the result. With
    // only arrIcao 'EGLL', both are 'EGLL'.
    const airport = meta.airportName || arrIcao || 'a regional field';
    const city = meta.airportCity || airport;
    // Adds the code in brackets only when it says something new: 'Heathrow (EGLL)', but plain
    // 'EGLL' when the code already stands in for the name.
    const where = arrIcao && arrIcao !== airport ? `${airport} (${arrIcao})` : airport;
    // A missing or different severity counts as a hard landing.
    const crash = meta.severity === 'crash';
    const operator = operatorOf(meta);
    // The typeof test keeps a rate of 0, which a truthiness test would drop; without a number,
    // sentences() receives false in that position. flightLogId picks the statement, with 0 used
    // when it is undefined.
    const body = sentences(
      `${sentenceCase(withArticle(aircraft))} ${operator.report} came down hard at ${where} earlier today.`,
      typeof fpm === 'number' &&
        `The touchdown was recorded at around ${grouped(fpm)} feet per minute, well outside normal limits.`,
      crash ? CRASH_AFTERMATH : HARD_AFTERMATH,
      elementAt(operator.statements, flightLogId),
    );
    return {
      sender: NEWS_DESKS.aviation,
      // The press understates: a crash is "heavy", and a heavy landing merely "hard".
      subject: `${operator.headline} ${aircraft} in ${crash ? 'heavy' : 'hard'} landing at ${city}`,
      body,
      actions: [],
    };
  },
});
