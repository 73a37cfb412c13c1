/*
 * Turns crew and passenger records into the short tags, tones, counts and texts of the people
 * cards. The functions hold no state and can be called in any order.
 */
import { formatNumber } from '#renderer/format/numbers.ts';
import type { Tone } from '#renderer/ui/tone.ts';
import type { PassengerLoad, RosterCrewMember } from '#shared/people/roster.ts';

/**
 * "Captain", "Examiner" and "Purser" must match exactly, while "First Officer" may be part of a
 * longer role such as "Senior First Officer". An unknown role falls through to "Cabin".
 */
export function crewTag(role: string): { tag: string; tone: Tone } {
  if (role === 'Captain') return { tag: 'PIC', tone: 'accent' };
  if (role.includes('First Officer')) return { tag: 'FO', tone: 'accent' };
  if (role === 'Examiner') return { tag: 'Examiner', tone: 'accent' };
  return { tag: role === 'Purser' ? 'Purser' : 'Cabin', tone: 'warning' };
}

/**
 * 999 goes through formatNumber, 4200 becomes "4.2k"; the caller adds the "h".
 */
function formatHours(hours: number): string {
  return hours >= 1000 ? `${(hours / 1000).toFixed(1)}k` : formatNumber(hours);
}

/** "First Officer · EGLL · 4.2kh". */
export function crewDetailLine({
  role,
  baseIcao,
  totalHoursH,
}: Pick<RosterCrewMember, 'role' | 'baseIcao' | 'totalHoursH'>): string {
  // A null total leaves false in the array, which the filter drops along with an empty role or
  // base. Zero hours stay, as "0h" is a non-empty string.
  return [role, baseIcao, totalHoursH !== null && `${formatHours(totalHoursH)}h`].filter(Boolean).join(' · ');
}

/**
 * Both limits are inclusive: 85 is success, 84.9 and 60 are accent, 59.9 is warning.
 */
export function loadTone(percent: number): Tone {
  if (percent >= 85) return 'success';
  return percent >= 60 ? 'accent' : 'warning';
}

export function paxCounts({
  ffStatusBreakdown,
  flags,
  capacity,
  total,
}: PassengerLoad): [label: string, count: number][] {
  // An absent tier defaults to 0, since a single undefined would turn the sum into NaN.
  const { diamond = 0, platinum = 0, gold = 0, silver = 0 } = ffStatusBreakdown;
  return [
    ['Frequent flyers', diamond + platinum + gold + silver],
    ['Special svc', flags.vips + flags.infants + flags.unaccompaniedMinors + flags.wheelchairs],
    ['Empty seats', capacity - total],
  ];
}

/**
 * Partial types an unlisted code as undefined, which obliges a caller to bring a fallback.
 */
export const MEAL_LABELS: Partial<Record<string, string>> = {
  VGML: 'Vegetarian',
  KSML: 'Kosher',
  HNML: 'Hindu',
  MOML: 'Halal',
  CHML: 'Child meal',
  GFML: 'Gluten-free',
  VLML: 'Lacto-ovo veg',
  DBML: 'Diabetic',
};
