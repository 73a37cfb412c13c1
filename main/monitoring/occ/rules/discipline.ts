/*
 * Turns each finding that foqaFindings returns for the flight into one advisory, in the same
 * order. That function decides what counts as a finding and for how many seconds; this code only
 * adds the system, desk and note that belong to its type.
 */
import { TAXI_SPEED_LIMIT_KTS } from '#shared/balancing/flightRules.ts';
import { foqaFindings } from '#shared/flights/scoring/foqaFindings.ts';
import type { FoqaType } from '#shared/flights/scoring/score.ts';
import type { OccDesk, OccSystem } from '#shared/occ/occSnapshot.ts';
import type { Rule } from './rule.ts';

/**
 * Keyed by the full FoqaType union, so a newly added type fails to compile until it has an entry
 * here.
 */
const DISCIPLINE_HOME: Record<FoqaType, { system: OccSystem; desk: OccDesk; note: string }> = {
  seatbelt: {
    system: 'crew',
    desk: 'Crew Control',
    note: 'The sign stays on for taxi, climb and descent.',
  },
  beacon: { system: 'aircraft', desk: 'Ground', note: 'Beacon on whenever an engine is turning.' },
  taxi: { system: 'airports', desk: 'Ground', note: `Ground movement is limited to ${TAXI_SPEED_LIMIT_KTS} knots.` },
  apu: { system: 'aircraft', desk: 'Fleet', note: 'This rotation is booked without APU use.' },
  flaps: { system: 'aircraft', desk: 'Fleet', note: 'This rotation is booked for a reduced-flap landing.' },
};

export const disciplineMessages: Rule = (_input, flight) =>
  foqaFindings(flight).map(({ type, label, seconds }) => {
    const { system, desk, note } = DISCIPLINE_HOME[type];
    return {
      system,
      desk,
      slug: `foqa-${type}`,
      severity: 'advisory',
      title: `${label} recorded`,
      body: `${seconds} seconds on this leg. ${note}`,
      action: null,
    };
  });
