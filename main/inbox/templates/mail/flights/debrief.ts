/*
 * Builds the letter sent after a flight, from log data of which any field may be absent. The
 * landing is first reduced to a `Touchdown` or null, and that one value then decides both the
 * ending of the subject line and the landing paragraph. The helpers hand optional parts to
 * `sentences`, `paragraphs` and `lines` as falsy values when the data is missing, so a sparse
 * record yields a shorter letter, not one with holes.
 */
import { lines, paragraphs, sentences } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { pick } from '#main/inbox/templates/text.ts';
import { formatMass } from '#shared/math/mass.ts';
import { formatBlockHm } from '#shared/text/blockTime.ts';
import { OPEN_LOGBOOK } from '../answers.ts';
import { SAFETY_DESK } from '../desks.ts';
import { loggedRoute, theAircraft, UNKNOWN_AIRPORT } from '../flightNames.ts';
import { DEBRIEF_OPENERS, DEBRIEF_ROUGH, DEBRIEF_SEVERE, DEBRIEF_SMOOTH } from './debriefWording.ts';
import { type Touchdown, touchdownIn } from './touchdown.ts';

type Flight = Partial<MetaOf<'mail-flight-debrief'>>;

/**
 * Both edges count as on schedule: 5 and -5 minutes pass, 6 and -6 do not.
 */
const ON_SCHEDULE_WITHIN_MIN = 5;

/**
 * Keyed by `feel`, but without 'firm', so a caller must rule that value out before indexing.
 */
const COMMENTS = { smooth: DEBRIEF_SMOOTH, rough: DEBRIEF_ROUGH, severe: DEBRIEF_SEVERE };

export const mailFlightDebrief = mailTemplate({
  id: 'mail-flight-debrief',
  category: 'Debrief',
  priority: 'routine',
  isEligible: (ctx) => typeof ctx.followUpMeta.flightLogId === 'number',
  build({ followUpMeta: meta }) {
    const { flightLogId, fuelBurnedKg: fuelKg, scoreTotal: score, callouts = [] } = meta;
    // One key chooses both the opener and the landing comment, which ties the wording to the
    // flight.
    const wordingKey = flightLogId ?? 0;
    const touchdown = touchdownIn(meta);
    return {
      ...SAFETY_DESK,
      subject: `Debrief: ${loggedRoute(meta)}${verdict(meta.divertedToIcao, touchdown)}`,
      body: paragraphs(
        sectorSummary(meta, wordingKey),
        sentences(
          touchdown ? landingReport(touchdown, wordingKey) : 'No touchdown was recorded for this flight.',
          typeof fuelKg === 'number' && `Fuel burned: ${formatMass(fuelKg, 'kg')}.`,
        ),
        typeof score === 'number' && `Flight assessed at ${score} out of 100.`,
        callouts.length > 0 && lines('Worth noting from this sector:', ...callouts.map((callout) => `• ${callout}`)),
      ),
      actions: [OPEN_LOGBOOK],
    };
  },
});

/**
 * A diversion outranks the landing, so a greaser at the alternate still reads ", diverted to
 * EGKK". A firm or unrecorded touchdown adds nothing, while rough and severe share one ending.
 */
function verdict(divertedTo: string | null | undefined, touchdown: Touchdown | null): string {
  if (divertedTo) return `, diverted to ${divertedTo}`;
  if (!touchdown || touchdown.feel === 'firm') return '';
  return touchdown.feel === 'smooth' ? ', nicely flown' : ', review your arrival';
}

function sectorSummary(meta: Flight, wordingKey: number): string {
  const divertedTo = meta.divertedToIcao;
  const lateMin = meta.onTimeDeltaMin;
  return sentences(
    pick(DEBRIEF_OPENERS, wordingKey)(loggedRoute(meta), theAircraft(meta.aircraftCode)),
    divertedTo &&
      `The sector finished at ${divertedTo}, your filed alternate, rather than ${meta.arrIcao ?? UNKNOWN_AIRPORT}.`,
    `Block time ${formatBlockHm(meta.blockMinutes ?? 0)}.`,
    typeof lateMin === 'number' && punctuality(lateMin),
  );
}

function punctuality(lateMin: number): string {
  if (lateMin > ON_SCHEDULE_WITHIN_MIN) return `You arrived ${lateMin} min behind schedule.`;
  // The sign is flipped for display, so -6 reads as "6 min ahead".
  if (lateMin < -ON_SCHEDULE_WITHIN_MIN) return `You arrived ${-lateMin} min ahead of schedule.`;
  return 'You arrived on schedule.';
}

function landingReport({ rate, peak, grade, feel }: Touchdown, wordingKey: number): string {
  return sentences(
    `Touchdown recorded at ${rate} fpm${peak ? `, ${peak}` : ''}, graded ${grade}.`,
    feel !== 'firm' && pick(COMMENTS[feel], wordingKey),
  );
}
