import { AVATAR_SITTERS } from './people/avatarSitters.ts';
import { drawPortrait } from './people/drawPortrait.ts';
import { inventTraits } from './people/inventTraits.ts';
import { svgPictures } from './svgPictures.ts';

/** What the player's picture is chosen by; a pilot and a slot's summary both have it. */
export interface PilotFace {
  portrait?: string | null;
  avatarId?: string | null;
}

export const findAvatarSrc = svgPictures((id) => {
  const row = AVATAR_SITTERS.get(id);
  if (!row) return null;
  const [gender, look, age, hair, chosen] = row;
  const invented = inventTraits(`avatar-${id}`, { gender, look, outfit: 'captain', ages: [age, age] });
  return drawPortrait({ ...invented, hair, glasses: null, ...chosen });
});

/** The stock avatars, for the picker. `src` is drawn only when it is read. */
export const avatars = [...AVATAR_SITTERS.keys()].map((id) => ({
  id,
  get src() {
    return findAvatarSrc(id);
  },
}));

export function pilotAvatarSrc(pilot: PilotFace): string | null {
  return pilot.portrait || findAvatarSrc(pilot.avatarId);
}
