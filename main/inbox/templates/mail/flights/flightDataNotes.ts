/*
 * Writes two notes drawn from recorded flight data: a safety follow-up about a touchdown and a
 * comparison of fuel burned with fuel planned. Each is gated on a single number in the follow-up
 * meta, and the other values get fallback wording or a zero when they are missing. Both end their
 * main sentence with a phrase from a helper, so the helper's text has to fit the grammar around
 * it.
 */
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { greet } from '#main/inbox/templates/text.ts';
import { formatMass } from '#shared/math/mass.ts';
import { OPEN_LOGBOOK } from '../answers.ts';
import { SAFETY_DESK } from '../desks.ts';
import { loggedRoute } from '../flightNames.ts';
import { type Touchdown, touchdownIn } from './touchdown.ts';

export const mailRoughFlightReview = mailTemplate({
  id: 'mail-rough-flight-review',
  category: 'Safety',
  priority: 'important',
  // Only the log id is required, so the landing rate may still be missing when the letter is
  // built.
  isEligible: (ctx) => typeof ctx.followUpMeta.flightLogId === 'number',
  build(ctx) {
    const meta = ctx.followUpMeta;
    return {
      ...SAFETY_DESK,
      subject: `Safety follow-up: ${loggedRoute(meta)}`,
      body: `${greet(ctx, 'plain')}The flight-data readout for your sector from ${loggedRoute(meta)} flagged the touchdown ${reading(touchdownIn(meta))}. No action is required of you; we write to everyone whose landing trips the filter. The surest way back to a smooth arrival is a stabilised approach, on speed and fully configured in good time. If it is not coming together, a go-around is always the professional call.`,
      signOff: 'neutral',
      actions: [OPEN_LOGBOOK],
    };
  },
});

function reading(touchdown: Touchdown | null): string {
  if (!touchdown) return 'above our firm-landing threshold';
  const { rate, peak, grade } = touchdown;
  return `at ${rate} fpm${peak ? ` and ${peak}` : ''} (${grade})`;
}

export const mailFuelPerformance = mailTemplate({
  id: 'mail-fuel-performance',
  category: 'Ops',
  priority: 'routine',
  // A type check, not a truth check, lets a deviation of exactly 0 through.
  isEligible: (ctx) => typeof ctx.followUpMeta.deltaPct === 'number',
  build(ctx) {
    const meta = ctx.followUpMeta;
    // Follows the pilot's weight unit, whereas the debrief always prints kilograms.
    const mass = (kg = 0) => formatMass(kg, ctx.weightUnit);
    return {
      senderDept: 'dispatch',
      senderOrg: 'Flight Operations',
      subject: `Fuel note: ${loggedRoute(meta)}`,
      body: `You burned ${mass(meta.burnedKg)} against a planned ${mass(meta.plannedKg)}, ${againstPlan(meta.deltaPct ?? 0)}`,
      actions: [],
    };
  },
});

function againstPlan(deltaPct: number): string {
  // Rounding comes before the sign is dropped, and `Math.round` takes halves upwards: -10.5
  // becomes -10 and shows 10, while 15.5 shows 16.
  const shown = Math.abs(Math.round(deltaPct));
  if (shown === 0) return 'right on the OFP. What we planned and what you flew lined up almost exactly.';
  // The direction comes from the unrounded value; anything that rounds to zero, such as -0.3, has
  // already returned.
  return deltaPct < 0
    ? `${shown}% under the OFP. That is tidy energy management: it keeps the bill down, and fuel still in the tanks at the far end keeps your options open.`
    : `${shown}% over the OFP. Have a look at your cruise level and speed schedule on the next sector, since sitting low or pressing on fast is where the difference usually goes.`;
}
