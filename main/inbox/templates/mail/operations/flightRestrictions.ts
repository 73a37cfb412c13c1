/*
 * Builds the letter that tells a pilot which cost restrictions a rotation carries. The kinds in
 * the follow-up meta are first cut down to those the text table knows, and that filtered list then
 * drives the heading, the singular or plural wording, the instruction lines and the meta handed
 * on.
 */
import { lines, paragraphs } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { greet } from '#main/inbox/templates/text.ts';
import { plannedRoute } from '../flightNames.ts';

type RestrictedFlight = Partial<MetaOf<'mail-flight-restrictions'>>;

/**
 * RestrictionKind is derived from these keys, so an entry added here passes the filter at once.
 * The letter says "two" for any count above one, and heading takes a single kind that is not apu
 * for flaps, so a third kind means changing both.
 */
const RESTRICTION_LINES = {
  apu: 'No APU on this rotation. Ground power and an air start at both ends, block to block.',
  flaps: 'Reduced-flap landing, one stage up from full, where the approach and the runway allow.',
};

type RestrictionKind = keyof typeof RESTRICTION_LINES;

/**
 * Own keys only, so a string such as "toString" is not taken for a kind, as it would be with the
 * in operator.
 */
const isKnownKind = (kind: string): kind is RestrictionKind => Object.hasOwn(RESTRICTION_LINES, kind);

export const mailFlightRestrictions = mailTemplate({
  id: 'mail-flight-restrictions',
  category: 'Ops',
  priority: 'important',
  isEligible: (ctx) => Boolean(ctx.followUpMeta.restrictions?.length),
  build(ctx) {
    const meta = ctx.followUpMeta;
    const kinds = (meta.restrictions ?? []).filter(isKnownKind);
    const { callsign = 'This rotation' } = meta;
    return {
      senderDept: 'flight-ops',
      subject: `${heading(kinds)} on ${callsign}`,
      body:
        greet(ctx, 'first') +
        paragraphs(
          `${describeFlight(callsign, meta)} carries ${kinds.length > 1 ? 'two cost restrictions' : 'a cost restriction'} this rotation.`,
          lines(...kinds.map((kind) => RESTRICTION_LINES[kind])),
          'Both airports are set up for it, and the figures on your flight plan already allow for it. The flight data will be reviewed against the restriction on arrival.',
        ),
      signOff: 'neutral',
      actions: [{ id: 'ack', label: 'Understood', kind: 'acknowledge', consequenceText: 'Noted for this rotation' }],
      meta: { restrictions: kinds },
    };
  },
});

function heading(kinds: readonly RestrictionKind[]): string {
  if (kinds.length > 1) return 'Cost restrictions';
  return kinds[0] === 'apu' ? 'APU restriction' : 'Flap restriction';
}

function describeFlight(callsign: string, meta: RestrictedFlight): string {
  const type = meta.aircraftCode;
  const onType = type ? ` on the ${type}` : '';
  // The route needs both airports. When it is there, it is set off by commas, hence the one at the
  // end of the line below, before "carries". Without it there is no aside to close, and the result
  // is plain: "NWY12 on the A320".
  if (!meta.dep || !meta.arr) return callsign + onType;
  return `${callsign}, ${plannedRoute(meta)}${onType},`;
}
