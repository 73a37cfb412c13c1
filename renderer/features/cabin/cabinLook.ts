import type { Cabin, PaxMember } from '#shared/people/roster.ts';

export const CABIN_INK: Record<Cabin, string> = { business: 'var(--lavender)', economy: 'var(--accent-bright)' };
export const CABIN_BG: Record<Cabin, string> = { business: 'bg-lavender', economy: 'bg-accent' };

const PALETTE = ['jungle', 'coral', 'desert', 'glacier', 'sunset'];

export function cabinCode(cabin: Cabin): string {
  return cabin === 'business' ? 'J' : 'Y';
}

export function cabinLabel(cabin: Cabin): string {
  return cabin === 'business' ? 'Business' : 'Economy';
}

/** The colour of the n-th travelling party, counted from 0. */
export function groupColor(n: number): string {
  return `var(--${PALETTE[n % PALETTE.length]})`;
}

/** Party id to colour, in the order in which the parties appear on the manifest. */
export function buildGroupColors(manifest: readonly Pick<PaxMember, 'groupId'>[]): Map<number, string> {
  const parties = new Set(manifest.flatMap(({ groupId }) => groupId ?? []));
  return new Map([...parties].map((groupId, n) => [groupId, groupColor(n)]));
}
