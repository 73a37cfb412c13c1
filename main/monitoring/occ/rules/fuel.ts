/*
 * Checks fuel at three stages: the filed plan's reserve, the load at the start against the planned
 * block, and the fuel on board against the alternate's share in flight. Each rule stays silent
 * when a figure it compares is missing. Comparisons are made in kilograms, and formatMass converts
 * to the chosen unit only for the text.
 */
import { formatMass } from '#shared/math/mass.ts';
import { allOf, dueWhen, OPEN_BRIEFING, REVIEW_WEATHER, type Rule } from './rule.ts';

/** Of the trip fuel. */
const THIN_RESERVE_FRACTION = 0.03;
/** Of the block fuel. */
const UNDERFUELLED_FRACTION = 0.97;

const DISPATCH = { system: 'fuel', desk: 'Flight Dispatch', action: OPEN_BRIEFING } as const;

const thinReserve: Rule = ({ weightUnit }, flight) => {
  const { fuelBlockKg, fuelTripKg, fuelTaxiKg, fuelAlternateKg } = flight;
  if (fuelBlockKg === null || fuelTripKg === null) return [];
  // A missing taxi or alternate figure counts as zero, while a missing trip or block figure has
  // already ended the rule.
  const committedKg = fuelTripKg + (fuelTaxiKg ?? 0) + (fuelAlternateKg ?? 0);
  const reserveKg = fuelBlockKg - committedKg;
  // With 3,500 kg of trip fuel the limit is 105 kg. A 5,000 kg block against 4,400 committed
  // leaves 600 and passes; a 4,450 kg block leaves 50 and is thin.
  if (reserveKg >= fuelTripKg * THIN_RESERVE_FRACTION) return [];

  const [block, committed, reserve] = [fuelBlockKg, committedKg, reserveKg].map((kg) => formatMass(kg, weightUnit));
  // Both outcomes share one slug, as they are degrees of the same condition and only one can be
  // returned.
  const common = { ...DISPATCH, slug: 'thin-reserve', occurredAt: flight.simbriefFetchedAt ?? flight.acceptedAt };
  if (reserveKg < 0) {
    const body = `Filed block of ${block} is short of trip, taxi and alternate combined (${committed}). Replan ${dueWhen(flight)}.`;
    return [{ ...common, severity: 'critical', title: 'Block fuel below requirement', body }];
  }
  const body = `Trip, taxi and alternate take ${committed} of a ${block} block. ${reserve} remains for holding or a second approach.`;
  return [{ ...common, severity: 'advisory', title: 'Thin reserve', body }];
};

const underBlock: Rule = ({ weightUnit }, { startFuelKg, fuelBlockKg }) => {
  // A planned block of 4,450 kg sets the limit at 4,316.5, so a start with 4,100 is reported.
  if (startFuelKg === null || fuelBlockKg === null || startFuelKg >= fuelBlockKg * UNDERFUELLED_FRACTION) return [];
  const [loaded, block] = [startFuelKg, fuelBlockKg].map((kg) => formatMass(kg, weightUnit));
  return [
    {
      ...DISPATCH,
      slug: 'under-block',
      severity: 'advisory',
      title: 'Loaded below planned block',
      body: `Off blocks with ${loaded} against a planned block of ${block}.`,
    },
  ];
};

const intoReserve: Rule = ({ fuelOnBoardKg, weightUnit }, { status, fuelAlternateKg }) => {
  // The negation covers an alternate figure of zero as well as null, since neither gives a reserve
  // to fall into.
  if (status !== 'in_flight' || fuelOnBoardKg === null || !fuelAlternateKg || fuelOnBoardKg >= fuelAlternateKg)
    return [];
  const [onBoard, alternate] = [fuelOnBoardKg, fuelAlternateKg].map((kg) => formatMass(kg, weightUnit));
  return [
    {
      ...DISPATCH,
      slug: 'into-reserve',
      severity: 'critical',
      title: 'Below alternate fuel',
      body: `${onBoard} on board against ${alternate} planned for the alternate. Confirm your landing field.`,
      action: REVIEW_WEATHER,
    },
  ];
};

export const fuelMessages = allOf(thinReserve, underBlock, intoReserve);
