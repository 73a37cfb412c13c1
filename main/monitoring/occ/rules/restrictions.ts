/*
 * Gives each booked restriction one standing notice whose wording switches between kept and
 * breached as the live readings change. The APU state is compared directly, while the flap lever
 * is judged by flapsBeyondRestriction. Both wordings are raised under the same slug, so a breach
 * replaces the reminder instead of adding to it.
 */
import { flapsBeyondRestriction } from '#shared/flights/restrictions.ts';
import type { Advisory, Rule } from './rule.ts';

type Wording = Pick<Advisory, 'severity' | 'title' | 'body'>;

// No text names a lever position: one index means different flap settings on different airframes.
const WORDINGS: Record<'apu' | 'flaps', { kept: Wording; breached: Wording }> = {
  apu: {
    kept: {
      severity: 'information',
      title: 'No APU on this rotation',
      body: 'Ground power and an air start at both ends. The APU stays off from block to block.',
    },
    breached: {
      severity: 'critical',
      title: 'APU is running',
      body: 'This flight is booked without APU use. Shut it down and take ground power or a bleed start.',
    },
  },
  flaps: {
    kept: {
      severity: 'information',
      title: 'Reduced-flap landing requested',
      body: 'Land one stage up from full flap.',
    },
    breached: {
      severity: 'critical',
      title: 'Flaps beyond the restriction',
      body: 'The lever is on full flap and this flight is booked to land a stage above it. Come back one if the approach allows.',
    },
  },
};

/** On a check ride the examiner's notices take the place of these. */
export const restrictionMessages: Rule = (input, flight) => {
  if (flight.checkrideGroupKey !== null) return [];
  // The time is the flight's acceptance in both cases, so it does not mark when a breach began.
  const notice = (kind: keyof typeof WORDINGS, breached: boolean): Advisory => ({
    system: 'aircraft',
    desk: 'Fleet',
    slug: `${kind}-restriction`,
    ...WORDINGS[kind][breached ? 'breached' : 'kept'],
    standing: true,
    occurredAt: flight.acceptedAt,
    action: null,
  });
  // Worked out for every flight that gets this far, but used only when flaps are restricted.
  const flapsBreached = flapsBeyondRestriction({
    flapsPosition: input.flapsPosition,
    handlePositions: input.flapsHandlePositions,
    flapsMaxIndex: flight.flapsMaxIndex,
  });
  // Only an explicit true counts as a breach: an APU state that is not known shows the reminder.
  return [
    ...(flight.apuRestricted ? [notice('apu', input.apuRunning === true)] : []),
    ...(flight.flapsRestricted ? [notice('flaps', flapsBreached)] : []),
  ];
};
