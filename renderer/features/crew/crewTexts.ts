import type { RosterCrewMember } from '#shared/people/roster.ts';
import { plural } from '#shared/text/plural.ts';

const FLIGHT_DECK_ROLES = ['Captain', 'First Officer', 'Senior First Officer'];

const SEAT_SIDES: Record<string, string> = {
  Captain: 'LHS',
  'First Officer': 'RHS',
  'Senior First Officer': 'RHS',
  Examiner: 'RHS',
};

export function isFlightDeck(role: string): boolean {
  return FLIGHT_DECK_ROLES.includes(role);
}

/** The door of the cabin crew member at this place in the roster: L1, R1, L2, R2… */
export function cabinStation(index: number): string {
  return `${index % 2 === 0 ? 'L' : 'R'}${Math.floor(index / 2) + 1}`;
}

/** "First Officer · RHS · 2,400h". */
export function dutyLine({ role, totalHoursH }: Pick<RosterCrewMember, 'role' | 'totalHoursH'>): string {
  const hours = totalHoursH === null ? null : `${totalHoursH.toLocaleString()}h`;
  return [role, SEAT_SIDES[role], hours].filter(Boolean).join(' · ');
}

/** "34 yrs · 1 yr of service · 2,400 h". */
export function careerLine(member: Pick<RosterCrewMember, 'age' | 'yearsOfService' | 'totalHoursH'>): string {
  const { age, yearsOfService, totalHoursH } = member;
  const service = `${plural(yearsOfService, 'yr')} of service`;
  const hours = totalHoursH === null ? null : `${totalHoursH.toLocaleString()} h`;
  return [`${age} yrs`, service, hours].filter(Boolean).join(' · ');
}
