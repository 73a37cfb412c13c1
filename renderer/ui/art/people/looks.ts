/*
 * Holds the pools from which a face is drawn, so that skin, hair, eyes and nose come from one
 * matching group. `inventTraits` looks up the group by name and picks from its lists separately.
 * Frequency is set by repetition alone: in `REGION_LOOKS`, Europe's twelve entries hold fair eight
 * times, olive twice, and deep and brown once each.
 */
import type { Gender } from '#shared/people/names.ts';
import type { StaffRegion } from '#shared/people/staffRegion.ts';
import type { NonEmpty } from '#shared/random/Rng.ts';
import type { HairStyleName } from './hairStyles.ts';
import type { EyeColour, HairColour, SkinTone } from './palette.ts';
import type { EyeShape, Nose } from './traits.ts';

export type LookName = 'fair' | 'olive' | 'golden' | 'brown' | 'deep';

/** Traits that go together. A repeated entry is drawn more often. */
interface Look {
  skins: NonEmpty<SkinTone>;
  /**
   * Steel and silver are in none of these lists, since `inventTraits` brings them in by age.
   */
  hairColours: NonEmpty<HairColour>;
  /**
   * Not drawn from for a man whose hair has thinned, since that style replaces the pick.
   */
  hair: Record<Gender, NonEmpty<HairStyleName>>;
  eyes: NonEmpty<EyeShape>;
  eyeColours: NonEmpty<EyeColour>;
  noses: NonEmpty<Nose>;
}

/**
 * Without `as const` the names would widen to `string`, which does not fit `HairStyleName`.
 */
const STRAIGHT_HAIR = {
  m: ['sidePart', 'quiff', 'crop', 'fringe', 'combedBack'],
  f: ['bun', 'chignon', 'ponytail', 'pixie', 'bob', 'bangs', 'long', 'tresses'],
} as const;
/**
 * The spread already holds a `sidePart`, so a man gets it in two entries of eight and each other
 * style in one.
 */
const MIXED_HAIR = {
  m: [...STRAIGHT_HAIR.m, 'sidePart', 'waves', 'buzz'],
  f: [...STRAIGHT_HAIR.f, 'curls'],
} as const;
/**
 * Fade and coils each take two of the men's six entries. A man can be shaved here at any age,
 * while thinning needs more than 42 years.
 */
const COILED_HAIR = {
  m: ['fade', 'fade', 'coils', 'coils', 'buzz', 'shaved'],
  f: ['afro', 'puff', 'braids', 'braids', 'curls', 'bun', 'bob', 'chignon'],
} as const;

/**
 * Blond and sandy occur under `fair` alone, in three of its nine entries, so the backdrop swap in
 * `inventTraits` concerns that look only.
 */
export const LOOKS: Readonly<Record<LookName, Look>> = {
  fair: {
    skins: ['porcelain', 'rose', 'rose', 'sand'],
    hairColours: ['espresso', 'brown', 'brown', 'hazel', 'auburn', 'copper', 'sandy', 'blond', 'blond'],
    hair: MIXED_HAIR,
    eyes: ['round', 'almond'],
    eyeColours: ['blue', 'blue', 'green', 'brown'],
    noses: ['fine', 'straight'],
  },
  olive: {
    skins: ['sand', 'honey', 'tan'],
    hairColours: ['black', 'espresso', 'espresso', 'brown'],
    hair: MIXED_HAIR,
    eyes: ['round', 'almond'],
    eyeColours: ['dark', 'brown', 'brown', 'green'],
    noses: ['fine', 'straight', 'straight'],
  },
  golden: {
    skins: ['porcelain', 'sand', 'sand', 'honey'],
    hairColours: ['black', 'black', 'espresso'],
    hair: STRAIGHT_HAIR,
    eyes: ['tapered', 'tapered', 'almond'],
    eyeColours: ['dark'],
    noses: ['fine', 'straight'],
  },
  brown: {
    skins: ['tan', 'bronze', 'bronze', 'chestnut'],
    hairColours: ['black', 'black', 'espresso'],
    hair: MIXED_HAIR,
    eyes: ['round', 'almond'],
    eyeColours: ['dark', 'brown'],
    noses: ['fine', 'straight', 'broad'],
  },
  deep: {
    skins: ['chestnut', 'umber', 'umber', 'ebony'],
    hairColours: ['black'],
    hair: COILED_HAIR,
    eyes: ['round', 'almond'],
    eyeColours: ['dark'],
    noses: ['straight', 'broad'],
  },
};

/** A region's faces take these in turn, so that even a set of twelve has the whole mix. */
export const REGION_LOOKS: Readonly<Record<StaffRegion, NonEmpty<LookName>>> = {
  europe: ['fair', 'olive', 'fair', 'fair', 'deep', 'fair', 'fair', 'olive', 'fair', 'brown', 'fair', 'fair'],
  'north-america': ['fair', 'deep', 'fair', 'olive', 'fair', 'golden', 'fair', 'brown', 'fair', 'deep', 'olive'],
  'south-america': ['olive', 'brown', 'fair', 'olive', 'deep', 'olive', 'brown', 'olive'],
  asia: ['golden', 'brown', 'golden', 'olive', 'golden', 'golden', 'brown'],
  africa: ['deep', 'deep', 'olive', 'deep', 'deep', 'brown', 'deep', 'deep', 'fair', 'deep', 'deep'],
  oceania: ['fair', 'brown', 'fair', 'golden', 'fair', 'olive', 'fair', 'brown', 'fair', 'deep', 'fair'],
};
