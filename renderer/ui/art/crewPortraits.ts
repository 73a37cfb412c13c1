import { crewPortraitId } from '#shared/people/portraits.ts';
import type { RosterCrewMember } from '#shared/people/roster.ts';
import { indexByCode } from './indexByCode.ts';

/** What a crew member's picture is chosen by. */
export type CrewFace = Pick<RosterCrewMember, 'name' | 'role' | 'nationality' | 'avatarSeed'>;

const byCode = indexByCode(
  import.meta.glob<string>('../../../src/assets/people/crew/*/*.{jpg,svg}', { eager: true, import: 'default' }),
);

/** The picture of a stem such as "af-cabin-f-001". */
export function crewPortraitByStem(stem: string | null | undefined): string | null {
  return stem ? (byCode.get(stem.toUpperCase()) ?? null) : null;
}

export function crewPortrait(member: CrewFace): string | null {
  return crewPortraitByStem(crewPortraitId(member));
}
