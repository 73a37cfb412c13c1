/*
 * Turns a job's standing into the main button's label, tooltip and disabled flag, with the text
 * and the flag worked out separately.
 */
import type { ScheduleLegStatus } from '#shared/airlines/airlineSchedule.ts';

export interface JobStanding {
  mode: 'charter' | 'airline';
  hasActiveFlight: boolean;
  isNextLeg: boolean;
  legStatus: ScheduleLegStatus;
}

interface Wording {
  label: string;
  title?: string;
}

/**
 * The order of the checks sets the precedence: a held flight hides everything else, and a charter
 * returns before its leg fields are read.
 */
function wording({ mode, hasActiveFlight, isNextLeg, legStatus }: JobStanding): Wording {
  if (hasActiveFlight) return { label: 'On a flight', title: 'You already have an active flight' };
  if (mode === 'charter') return { label: 'Accept flight →' };
  if (legStatus === 'completed') return { label: 'Already flown', title: 'You already flew this leg' };
  if (legStatus === 'skipped') return { label: 'Skipped', title: 'You skipped this leg, no replay' };

  const title = isNextLeg ? undefined : 'Fly the previous leg of your rotation first';
  if (legStatus === 'active') return { label: 'In progress', title };
  return { label: isNextLeg ? 'Begin flight →' : 'Fly previous leg first', title };
}

/** What the button that takes a job says, and whether it can be pressed. */
export function mainAction(standing: JobStanding, expired = false): Wording & { disabled: boolean } {
  // An expired charter keeps its usual label and is merely disabled. Leg status plays no part
  // here, so a finished leg is disabled only through `isNextLeg`.
  const outOfReach = standing.mode === 'charter' ? expired : !standing.isNextLeg;
  return { ...wording(standing), disabled: standing.hasActiveFlight || outOfReach };
}
