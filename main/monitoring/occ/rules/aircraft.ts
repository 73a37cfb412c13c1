/*
 * Raises messages about the airframe: overspeed and stall time recorded on the leg, and a
 * simulator aircraft that differs from the filed one. The two time rules are joined in
 * aircraftMessages and ignore the flight's status, while the identity rule is exported by itself
 * and applies only during briefing.
 */
import { aircraftMatch } from '#shared/aircraft/aircraftMatch.ts';
import { round } from '#shared/math/rounding.ts';
import { withArticle } from '#shared/text/withArticle.ts';
import { allOf, OPEN_BRIEFING, OPEN_LIVE_FLIGHT, type Rule } from './rule.ts';

const SERIOUS_OVERSPEED_SEC = 30;
const SERIOUS_STALL_SEC = 15;

const FLEET = { system: 'aircraft', desk: 'Fleet', action: OPEN_LIVE_FLIGHT } as const;

const overspeed: Rule = (_input, { overspeedSec }) => {
  // Both the cut-off and the severity use the rounded figure, so they agree with the seconds shown
  // in the body.
  const seconds = round(overspeedSec);
  if (seconds < 1) return [];
  return [
    {
      ...FLEET,
      slug: 'overspeed',
      severity: seconds >= SERIOUS_OVERSPEED_SEC ? 'actionRequired' : 'advisory',
      title: 'Overspeed recorded',
      body: `${seconds} seconds above Vmo or Mmo on this leg. Reduce speed and hold inside the envelope.`,
    },
  ];
};

/**
 * Starts one severity higher than overspeed: 3 seconds asks for action and 18 is critical.
 */
const stall: Rule = (_input, { stallSec }) => {
  const seconds = round(stallSec);
  if (seconds < 1) return [];
  return [
    {
      ...FLEET,
      slug: 'stall',
      severity: seconds >= SERIOUS_STALL_SEC ? 'critical' : 'actionRequired',
      title: 'Stall warning recorded',
      body: `${seconds} seconds of stall warning on this leg. Recover the speed and hold it.`,
    },
  ];
};

export const aircraftMessages = allOf(overspeed, stall);

export const aircraftIdentityMessages: Rule = (input, { status, callsign, aircraftCode, registration }) => {
  if (status !== 'briefing') return [];
  const { verdict, sawCode } = aircraftMatch(input.simAircraftTitle, input.aircraft, input.aircraftCatalogue);
  // The body names the type that was seen, so a mismatch without a code raises nothing.
  if (verdict !== 'mismatch' || sawCode === null) return [];
  return [
    {
      ...FLEET,
      slug: 'wrong-type',
      severity: 'actionRequired',
      title: 'Airframe does not match the plan',
      body: `${callsign} is filed on ${withArticle(aircraftCode)} as ${registration}. You are in ${withArticle(sawCode)}, and the plan's fuel and times are for the filed type.`,
      action: OPEN_BRIEFING,
    },
  ];
};
