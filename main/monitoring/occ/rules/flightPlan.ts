/*
 * Raises at most one message about the plan on file: missing, whatever the flight's status, or
 * stale, during briefing only.
 */
import { HOUR_MS } from '#shared/math/durations.ts';
import { dueWhen, OPEN_BRIEFING, type Rule } from './rule.ts';

const OFP_STALE_MS = 6 * HOUR_MS;

const DISPATCH = { system: 'flightPlan', desk: 'Flight Dispatch', action: OPEN_BRIEFING } as const;

export const flightPlanMessages: Rule = ({ now }, flight) => {
  const { simbriefFetchedAt, callsign, acceptedAt, status } = flight;
  // Has to come first, since the age below is counted from this time.
  if (simbriefFetchedAt === null) {
    return [
      {
        ...DISPATCH,
        slug: 'missing',
        severity: 'actionRequired',
        title: 'No flight plan on file',
        body: `Dispatch holds no plan for ${callsign}. File it in SimBrief and fetch it here ${dueWhen(flight)}.`,
        occurredAt: acceptedAt,
      },
    ];
  }
  const ageMs = now - simbriefFetchedAt;
  // A plan exactly six hours old still passes.
  if (status !== 'briefing' || ageMs <= OFP_STALE_MS) return [];
  // Rounded down, so 6 hours 50 minutes reads as 6.
  const hours = Math.floor(ageMs / HOUR_MS);
  return [
    {
      ...DISPATCH,
      slug: 'stale',
      severity: 'advisory',
      title: 'Stale flight plan',
      body: `Plan on file was built ${hours} hours ago. Refetch for current winds and arrival forecast.`,
      occurredAt: simbriefFetchedAt,
    },
  ];
};
