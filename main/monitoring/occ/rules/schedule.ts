/*
 * Watches two clocks: the planned off-blocks time during briefing, and the contract deadline for
 * flights without an airline. Each rule compares now with a stored time, and both may speak at
 * once.
 */
import { HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';
import { round } from '#shared/math/rounding.ts';
import { plural } from '#shared/text/plural.ts';
import { allOf, OPEN_BRIEFING, OPEN_LIVE_FLIGHT, type Rule } from './rule.ts';

const SCHEDULE_SLIP_MS = 15 * MINUTE_MS;
const DEADLINE_WARN_MS = 6 * HOUR_MS;
const DEADLINE_PRESSING_MS = DEADLINE_WARN_MS / 3;
const SAID_IN_HOURS_FROM_MIN = 90;

const NETWORK_CONTROL = { system: 'flightPlan', desk: 'Network Control' } as const;

const behindSchedule: Rule = ({ now }, { status, scheduledDepartureAt }) => {
  // A slip of exactly 15 minutes is still tolerated.
  if (status !== 'briefing' || scheduledDepartureAt === null || now - scheduledDepartureAt <= SCHEDULE_SLIP_MS)
    return [];
  const minutes = round((now - scheduledDepartureAt) / MINUTE_MS);
  // Forty minutes is given in minutes, while 120 becomes 2 hours.
  const lateness = minutes >= SAID_IN_HOURS_FROM_MIN ? plural(round(minutes / 60), 'hour') : plural(minutes, 'minute');
  return [
    {
      ...NETWORK_CONTROL,
      slug: 'behind-schedule',
      severity: 'advisory',
      title: 'Past the filed off-blocks time',
      body: `Off-blocks was planned ${lateness} ago and the aircraft has not moved. The filed arrival time stands, so refile or expect to land ${lateness} down.`,
      occurredAt: scheduledDepartureAt,
      action: OPEN_BRIEFING,
    },
  ];
};

const deadline: Rule = ({ now }, { airlineId, deadlineAt }) => {
  const leftMs = deadlineAt - now;
  // Both ends are excluded: a deadline that has passed raises nothing, nor does one exactly six
  // hours away.
  if (airlineId !== null || leftMs <= 0 || leftMs >= DEADLINE_WARN_MS) return [];
  // The floor of one keeps a last few minutes from reading as 0 hours.
  const hours = plural(Math.max(1, round(leftMs / HOUR_MS)), 'hour');
  // The pressing limit is a third of the warning time, two hours, so 90 minutes left asks for
  // action and five hours is only an advisory.
  return [
    {
      ...NETWORK_CONTROL,
      slug: 'deadline',
      severity: leftMs < DEADLINE_PRESSING_MS ? 'actionRequired' : 'advisory',
      title: 'Charter window closing',
      body: `The client expects this flight within ${hours}. After that the booking is released.`,
      action: OPEN_LIVE_FLIGHT,
    },
  ];
};

export const scheduleMessages = allOf(behindSchedule, deadline);
