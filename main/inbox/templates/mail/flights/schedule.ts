/*
 * Announces a new roster block and sums it up from its legs: how many, how far in total, how many
 * airports and which is longest. All the figures are worked out from the same `legs` array, which
 * also goes out unchanged in the letter's meta.
 */
import { paragraphs, sentences, withAside } from '#main/inbox/templates/prose.ts';
import { mailTemplate } from '#main/inbox/templates/template.ts';
import { grouped } from '#main/inbox/templates/text.ts';
import { sumOf } from '#shared/math/sum.ts';
import { plural } from '#shared/text/plural.ts';
import { linkAction } from '../answers.ts';
import { theAircraft } from '../flightNames.ts';

export const mailSchedule = mailTemplate({
  id: 'mail-schedule',
  category: 'Schedule',
  priority: 'normal',
  // A missing list and an empty one are both refused.
  isEligible: (ctx) => Boolean(ctx.followUpMeta.legs?.length),
  build(ctx) {
    const meta = ctx.followUpMeta;
    const { legs = [] } = meta;
    const aircraft = theAircraft(meta.aircraftCode);
    const airline = meta.airlineName ?? ctx.currentAirlineName;
    const totalNm = sumOf(legs, (leg) => leg.distanceNm);
    // Both ends of each leg go into a set, so AMS to LIS and back counts as 2 airports, not 4.
    const airports = new Set(legs.flatMap((leg) => [leg.dep, leg.arr])).size;
    // `toSorted` works on a copy, which keeps `legs` in flying order for the meta. The sort is
    // stable, so the earlier of two equal legs wins; with no legs, `longest` is undefined and its
    // sentence is dropped.
    const [longest] = legs.toSorted((a, b) => b.distanceNm - a.distanceNm);
    return {
      senderDept: 'crew',
      senderOrg: sentences(airline, 'Crew Planning'),
      subject: `Your new schedule: ${plural(legs.length, 'leg')} on ${aircraft}`,
      body: paragraphs(
        `Your next rotation is posted on ${withAside(aircraft, meta.registration)}. It runs ${plural(legs.length, 'leg')} for ${grouped(totalNm)} NM total, touching ${plural(airports, 'airport')}, and the full block is enclosed.`,
        sentences(
          longest &&
            `Longest sector is ${place(longest.depCity, longest.dep)} to ${place(longest.arrCity, longest.arr)} at ${grouped(longest.distanceNm)} NM.`,
          'Please fly the legs in order, top to bottom. The times shown are local slot times; report against them as operations allow.',
        ),
      ),
      actions: [linkAction('open', 'Open schedule', 'flights')],
      meta: { legs },
    };
  },
});

function place(city: string | null, code: string): string {
  return city ? withAside(city, code) : code;
}
