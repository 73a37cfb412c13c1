import type { EFFECTS } from './effects.ts';
import type { LANDMARKS } from './land/landmarks.ts';
import { LANDSCAPES } from './land/landscapes.ts';
import { VENUES } from './land/venues.ts';
import type { LIGHTS } from './light.ts';
import { ANIMALS } from './motifs/animals.ts';
import { CARGO } from './motifs/cargo.ts';
import { INSTRUMENTS } from './motifs/instruments.ts';
import { MACHINES } from './motifs/machines.ts';
import { PEOPLE } from './motifs/people.ts';
import { SPORTS } from './motifs/sports.ts';
import { TREASURES } from './motifs/treasures.ts';

export const PLACES = { ...LANDSCAPES, ...VENUES };
export const MOTIFS = { ...PEOPLE, ...ANIMALS, ...CARGO, ...MACHINES, ...INSTRUMENTS, ...TREASURES, ...SPORTS };

/** Motifs are lined up in the order given. `parked` puts the aircraft on an apron behind them instead of in the sky. */
export type Element = keyof typeof MOTIFS | keyof typeof LANDMARKS | keyof typeof EFFECTS | 'parked';

export type Scene = readonly [place: keyof typeof PLACES, light: keyof typeof LIGHTS, ...elements: Element[]];
