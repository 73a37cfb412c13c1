import { indexByCode } from './indexByCode.ts';

/** What the player's picture is chosen by; a pilot and a slot's summary both have it. */
export interface PilotFace {
  portrait?: string | null;
  avatarId?: string | null;
}

/** "01" to "44". There is no "23"; careers store these ids, so they are never renumbered. */
const AVATAR_IDS = Array.from({ length: 44 }, (_, index) => String(index + 1).padStart(2, '0')).filter(
  (id) => id !== '23',
);

const byId = indexByCode(
  import.meta.glob<string>('../../../src/assets/avatars/*.{jpg,svg}', { eager: true, import: 'default' }),
);

export function findAvatarSrc(id: string | null | undefined): string | null {
  return id && AVATAR_IDS.includes(id) ? (byId.get(id) ?? null) : null;
}

/** The stock avatars, for the picker. `src` is looked up only when it is read. */
export const avatars = AVATAR_IDS.map((id) => ({
  id,
  get src() {
    return findAvatarSrc(id);
  },
}));

export function pilotAvatarSrc(pilot: PilotFace): string | null {
  return pilot.portrait || findAvatarSrc(pilot.avatarId);
}
