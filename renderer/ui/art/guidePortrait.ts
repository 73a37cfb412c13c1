/*
 * Holds one complete set of traits, chosen by hand, and draws it for the key "kestrel"; another
 * key gives null. The comparison is exact, so portraitFor lower-cases the key first and "Kestrel"
 * finds the same picture.
 */
import { drawPortrait } from './people/drawPortrait.ts';
import type { Traits } from './people/traits.ts';
import { svgPictures } from './svgPictures.ts';

const KESTREL: Traits = {
  gender: 'm',
  age: 56,
  skin: 'honey',
  jaw: 'square',
  build: 1.02,
  eyes: 'almond',
  eyeColour: 'blue',
  brows: 'soft',
  nose: 'straight',
  smile: 'open',
  hair: 'sidePart',
  hairColour: 'silver',
  facialHair: 'full',
  glasses: null,
  earrings: null,
  outfit: 'captain',
  cloth: 'navy',
  cap: true,
  backdrop: 'sky',
  tilt: -2,
  flipped: false,
};

const byKey = svgPictures((key) => (key === 'kestrel' ? drawPortrait(KESTREL) : null));

/** The portrait of a named character, such as the tour's guide "kestrel". */
export function portraitFor(key: string): string | null {
  return byKey(key.toLowerCase());
}
