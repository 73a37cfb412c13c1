import type { Gender } from '#shared/people/names.ts';
import type { HairStyleName } from './hairStyles.ts';
import type { Backdrop, Cloth, EyeColour, HairColour, SkinTone } from './palette.ts';

export type Jaw = 'oval' | 'square' | 'round' | 'heart' | 'long';
export type EyeShape = 'round' | 'almond' | 'tapered';
export type Brows = 'level' | 'arched' | 'soft';
export type Nose = 'fine' | 'straight' | 'broad';
export type Smile = 'gentle' | 'wry' | 'open' | 'beaming';
type FacialHair = 'stubble' | 'moustache' | 'goatee' | 'trimmed' | 'full';
export type Glasses = 'round' | 'square' | 'browline';
type Earrings = 'pearls' | 'hoops';
export type Outfit = 'captain' | 'firstOfficer' | 'cabin' | 'suit' | 'blazer' | 'knit' | 'hiVis' | 'doctor';

/** Everything that decides a portrait. */
export interface Traits {
  gender: Gender;
  /** Years. Lines and grey hair come with it. */
  age: number;
  skin: SkinTone;
  jaw: Jaw;
  /** The width of the head, about 1. */
  build: number;
  eyes: EyeShape;
  eyeColour: EyeColour;
  brows: Brows;
  nose: Nose;
  smile: Smile;
  hair: HairStyleName;
  hairColour: HairColour;
  facialHair: FacialHair | null;
  glasses: Glasses | null;
  earrings: Earrings | null;
  outfit: Outfit;
  /** The colour of a jacket, a jumper or a headscarf. */
  cloth: Cloth;
  /** A pilot's peaked cap. */
  cap: boolean;
  backdrop: Backdrop;
  /** Degrees by which the head leans. */
  tilt: number;
  /** Mirrors the head, and with it the parting and the light. */
  flipped: boolean;
}
