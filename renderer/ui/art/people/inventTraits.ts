/*
 * Turns a sitter's fixed facts and a key into a full set of traits, by drawing from one generator
 * seeded with the hashed key. Age is settled first because thinning, greying and glasses depend on
 * it, and hair colour comes before the backdrop that it limits. The draws form one sequence, so
 * adding, removing or reordering one can change the faces of existing keys.
 */
import type { Gender } from '#shared/people/names.ts';
import { hash32, mix32 } from '#shared/random/hash.ts';
import { Rng } from '#shared/random/Rng.ts';
import { LOOKS, type LookName } from './looks.ts';
import type { Outfit, Traits } from './traits.ts';

export interface Sitter {
  gender: Gender;
  look: LookName;
  outfit: Outfit;
  /** The youngest and the oldest that the sitter may be. */
  ages: readonly [number, number];
}

/** Fills in the rest of a sitter. The same key always gives the same person. */
export function inventTraits(key: string, { gender, look: lookName, outfit, ages }: Sitter): Traits {
  const rng = new Rng(mix32(hash32(key)));
  // `value` is an argument, so its pick is made before the chance is rolled, and even when the
  // result is null. A failed chance therefore uses up the same draws as a passed one.
  const sometimes = <T>(chance: number, value: T): T | null => (rng.next() < chance ? value : null);
  const look = LOOKS[lookName];
  const isMan = gender === 'm';
  const age = rng.int(...ages);
  const thinned = sometimes(isMan && age > 42 ? 0.28 : 0, rng.pick(['receding', 'balding', 'shaved'] as const));
  // The chance is zero or less up to 46, a half at 55, and reaches 1 at 64.
  const greyed = sometimes((age - 46) / 18, rng.pick(['steel', 'silver'] as const));
  const hairColour = greyed ?? rng.pick(look.hairColours);
  // Sky takes the place of wheat behind such hair, whose colour is close to it.
  const isFairHaired = hairColour === 'blond' || hairColour === 'sandy';
  return {
    gender,
    age,
    outfit,
    skin: rng.pick(look.skins),
    jaw: rng.pick(
      isMan ? (['square', 'square', 'oval', 'round', 'long'] as const) : (['oval', 'heart', 'heart', 'round'] as const),
    ),
    build: (isMan ? rng.int(97, 106) : rng.int(93, 100)) / 100,
    eyes: rng.pick(look.eyes),
    eyeColour: rng.pick(look.eyeColours),
    brows: rng.pick(isMan ? (['level', 'soft'] as const) : (['arched', 'soft'] as const)),
    nose: rng.pick(look.noses),
    smile: rng.pick(['gentle', 'wry', 'open', 'open', 'beaming'] as const),
    hair: thinned ?? rng.pick(look.hair[gender]),
    hairColour,
    facialHair: sometimes(
      isMan ? 0.48 : 0,
      rng.pick(['stubble', 'stubble', 'trimmed', 'trimmed', 'full', 'goatee', 'moustache'] as const),
    ),
    glasses: sometimes(age > 44 ? 0.3 : 0.1, rng.pick(['round', 'square', 'browline'] as const)),
    earrings: sometimes(isMan ? 0 : 0.75, rng.pick(['pearls', 'hoops'] as const)),
    cloth: rng.pick(['navy', 'royal', 'teal', 'wine', 'plum', 'charcoal', 'forest'] as const),
    cap: false,
    backdrop: rng.pick(['sky', 'steel', 'lagoon', 'sage', 'lavender', isFairHaired ? 'sky' : 'wheat'] as const),
    tilt: rng.int(-3, 3),
    flipped: rng.next() < 0.5,
  };
}
