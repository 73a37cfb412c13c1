/*
 * Turns three kinds of mail enclosure into the same Slip shape, so that one layout can draw them
 * all. Each builder sets a title, a reference and two ends, then passes its facts through known,
 * which drops the blanks. The helpers return null or an empty string for a missing figure, and
 * rely on known to leave that row out.
 */
import type { Formatters } from '#renderer/format/useFormat.ts';
import type { PassEndpoint } from '#renderer/ui/ticket/RoutingBand.tsx';
import type { BriefingDetails, FiledPlan, GeneratedOffer } from '#shared/inbox/attachments.ts';
import { threeDigits } from '#shared/text/threeDigits.ts';

/** A flight as a mail encloses it: its two ends over a grid of facts. */
export interface Slip {
  title: string;
  reference: string;
  from: PassEndpoint;
  to: PassEndpoint;
  facts: { label: string; value: string }[];
}

/** Leaves out what the mail does not know. */
function known(facts: Record<string, string | number | null | undefined>): Slip['facts'] {
  // Rows keep the order in which the labels are written in the builders. Null and undefined become
  // an empty string and are filtered out, while 0 becomes '0' and stays: a cost index of 0 is
  // shown.
  return Object.entries(facts)
    .map(([label, value]) => ({ label, value: String(value ?? '') }))
    .filter(({ value }) => value !== '');
}

function written(figure: number | null, write: (figure: number) => string): string | null {
  // The type test lets zero through, where a truthiness test would lose it. Null is passed on for
  // known to drop.
  return typeof figure === 'number' ? write(figure) : null;
}

function ends({ depIcao, depCity, arrIcao, arrCity }: BriefingDetails | FiledPlan): Pick<Slip, 'from' | 'to'> {
  return { from: { icao: depIcao, city: depCity }, to: { icao: arrIcao, city: arrCity } };
}

function procedure(runway: string | null, ident: string | null): string {
  // A runway '24' with ident 'ABC1A' gives '24 · ABC1A', and either one alone stands without the
  // dot. With neither, the result is an empty string and the row disappears.
  return [runway, ident].filter(Boolean).join(' · ');
}

function windComponent(knots: number): string {
  // The sign carries the direction and is not printed: -12 reads '12 kt head' and 12 reads '12 kt
  // tail'.
  return knots === 0 ? 'Calm' : `${Math.abs(knots)} kt ${knots < 0 ? 'head' : 'tail'}`;
}

export function detailsSlip(details: BriefingDetails, format: Formatters): Slip {
  return {
    title: 'Flight details',
    reference: details.callsign,
    ...ends(details),
    facts: known({
      'Off blocks': details.depTimeZ,
      'On blocks': details.arrTimeZ,
      'Block time': details.blockTime,
      Aircraft: details.aircraftName,
      Registration: details.registration,
      Distance: written(details.distanceNm, format.distance),
      Operator: details.operator,
    }),
  };
}

export function planSlip(plan: FiledPlan, format: Formatters): Slip {
  // The parameter takes null, so a plan that lacks one of its weights loses that row and keeps the
  // rest.
  const weight = (kg: number | null) => written(kg, format.weight);
  return {
    title: 'Filed plan',
    reference: plan.callsign,
    ...ends(plan),
    facts: known({
      Departure: procedure(plan.depRwy, plan.sidIdent),
      Arrival: procedure(plan.arrRwy, plan.starIdent),
      Alternate: plan.alternateIcao,
      Cruise: written(plan.cruiseFl, (level) => `FL${threeDigits(level)}`),
      'Cost index': plan.costIndex,
      Wind: written(plan.windComponentKt, windComponent),
      'Block fuel': weight(plan.fuelBlockKg),
      'Trip fuel': weight(plan.fuelTripKg),
      'Altn fuel': weight(plan.fuelAlternateKg),
      'Zero fuel': weight(plan.zfwKg),
      'Take-off': weight(plan.towKg),
      Landing: weight(plan.landingKg),
      Passengers: plan.paxCount,
      Payload: weight(plan.payloadKg),
      AIRAC: plan.airac,
    }),
  };
}

/**
 * Unlike the other two slips, the ends come from two records: the airport codes from the offer,
 * the city from the display, with the airport's name when the city is null or undefined. A bonus
 * of 0 is turned into null and so gets no row, whereas a payout of 0 would still be written as a
 * fee.
 */
export function offerSlip({ offer, display }: GeneratedOffer, format: Formatters): Slip {
  return {
    title: 'Special charter',
    reference: offer.aircraftCode,
    from: { icao: offer.departureIcao, city: display.depCity ?? display.depName },
    to: { icao: offer.arrivalIcao, city: display.arrCity ?? display.arrName },
    facts: known({
      Distance: written(offer.distanceNm, format.distance),
      Fee: written(offer.payout, format.currency),
      Bonus: written(offer.bonusPayout || null, format.currency),
    }),
  };
}
