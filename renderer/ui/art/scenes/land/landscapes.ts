/*
 * Composes whole scenes out of the terrain, building and tree drawings. A scene is a function that
 * takes a random generator and returns one markup string per depth. Within a layer, joining order
 * is painting order, so water follows the mountains whose feet it covers and houses follow the
 * land they stand on. The helpers in a scene draw from the same `rng` in the order they are
 * called, so inserting or swapping a call changes the numbers that later calls get.
 */
import { fill, line } from '#renderer/ui/art/pen.ts';
import type { Rng } from '#shared/random/Rng.ts';
import { CREAM, GOLD, ICE, LEAF, ORANGE, PINE, PINK, RED, SLATE, STEEL, WHITE, WINE } from '../colours.ts';
import { at, box, flipped } from '../shapes.ts';
import {
  beach,
  dryGround,
  fields,
  headland,
  hills,
  meadow,
  paving,
  range,
  sea,
  tableMountain,
  volcano,
} from './terrain.ts';
import { skyline, streetLamp, terrace, village } from './towns.ts';
import { acacia, broadleaf, cypress, fir, grove, palm, snowyFir } from './trees.ts';

/** Layers from back to front. Landmarks go between them, and the subject stands on `ground`. */
export interface Landscape {
  far: string;
  middle: string;
  near: string;
  /**
   * Painted after `near`, so it hides the feet of anything there that reaches below its top edge.
   */
  ground: string;
  /** What grows or stands at the edge of the foreground. */
  edge?: string;
  isFloodlit?: boolean;
  /** Indoors the hour does not tint the room, and no aircraft is in view. */
  room?: string;
}

const ROCK = '#7787a8';
const SNOW = '#f1f6fb';
const GRASS = '#86b85a';
const JUNGLE = '#3b8f62';
const TILE = '#c8603f';
/**
 * `as const` makes the palettes tuples, which `Walls` in towns.ts needs as proof of at least one
 * colour. Houses cycle through them by index, so the order decides which colours stand side by
 * side.
 */
const NORDIC = [RED, WHITE, GOLD, WINE] as const;
const STUCCO = [CREAM, '#efb877', WHITE, '#e59a82'] as const;
const GLASS = ['#7f9fc4', '#a9bfd6', '#6483ad', '#d5d3cf'] as const;

const coldSea = (rng: Rng) => sea(rng, '#2a6396', '#4b9bb8');
const warmSea = (rng: Rng) => sea(rng, '#1877b4', '#58d6cb');
/**
 * A tongue of land from the left edge to a tip at (300, 254); villages set on it have to end well
 * short of x 300.
 */
const spit = (colour: string) => fill('M0 230C90 226 220 238 300 254C200 262 80 260 0 264Z', colour);

export const LANDSCAPES = {
  // `edge` is a single tree on the origin, so whoever uses it has to place it.
  alpine: (rng) => ({
    far: range(rng, ROCK, 150, 0.42),
    middle: hills(rng, '#4f8f68', 224, 16) + grove(rng, fir, 34, 240, 0.24),
    near: hills(rng, '#6ca75c', 262, 10) + grove(rng, fir, 7, 282, 0.5, 0, 220),
    ground: meadow(rng, GRASS),
    edge: fir,
  }),
  snowfield: (rng) => ({
    far: range(rng, '#8a9cc0', 155, 0.5),
    middle: hills(rng, '#c9dcf0', 226, 14) + grove(rng, snowyFir, 28, 242, 0.26),
    near: hills(rng, '#dce9f6', 264, 10) + grove(rng, snowyFir, 6, 282, 0.5, 0, 220),
    ground: dryGround(rng, SNOW),
    edge: snowyFir,
  }),
  tundra: (rng) => ({
    far: hills(rng, '#d5e2f2', 196, 22),
    middle: hills(rng, '#b9d0ea', 232, 12) + grove(rng, snowyFir, 16, 246, 0.2),
    near: hills(rng, '#dce9f6', 266, 8),
    ground: dryGround(rng, SNOW),
    edge: snowyFir,
  }),
  // The lower range is joined before the sea, so the water covers its base.
  fjord: (rng) => ({
    far: range(rng, ROCK, 135, 0.25),
    middle: range(rng, '#3f7468', 84, 0, 3) + coldSea(rng),
    near: spit('#5f9660') + village(rng, 5, 246, NORDIC, SLATE),
    ground: meadow(rng, '#76a85c'),
  }),
  arctic: (rng) => ({
    far: range(rng, '#8ea3c6', 125, 0.75),
    middle: coldSea(rng) + fill('M300 250l12-14l10 5l10-10l20 19ZM570 246l10-9l24 9Z', ICE),
    near: spit(SNOW) + village(rng, 5, 246, NORDIC, SLATE),
    ground: dryGround(rng, SNOW),
  }),
  // Mirroring about x 0 and then moving by 640 turns x into 640 - x, so the spit enters from the
  // right and its tip lands at 340.
  harbour: (rng) => ({
    far: range(rng, ROCK, 130, 0.42),
    middle: coldSea(rng),
    near: at(640, 0, 1, flipped(spit('#6f8f70'), village(rng, 8, 244, NORDIC, SLATE))),
    ground: paving('#a89c8e'),
  }),
  // The cottage line at 160 depends on the cliff. Near x 60 the rock is about 93 units high, and
  // 262 - 93 × 1.15 is about 155. Change the base or the scale alone and the houses float or sink.
  cliffs: (rng) => ({
    far: at(170, 233, 0.7, headland(ROCK, JUNGLE)),
    middle: coldSea(rng),
    near: at(0, 262, 1.15, headland('#8b8288', GRASS)) + village(rng, 2, 160, [WHITE], SLATE, 60),
    ground: meadow(rng, GRASS),
  }),
  strand: (rng) => ({
    far: range(rng, '#6c8f86', 70, 0, 3),
    middle: sea(rng, '#2f78a4', '#7fd0cc'),
    near: spit(GRASS) + village(rng, 3, 244, [WHITE], SLATE, 40),
    ground: beach(rng),
  }),
  // The islet is painted over its palms to bury their feet. It spans x 310 to 460, and the palms
  // keep between 330 and 440 so that none stands in open water.
  atoll: (rng) => ({
    far: grove(rng, palm, 8, 231, 0.16, 330, 440) + fill('M310 233q70-12 150 0Z', JUNGLE),
    middle: warmSea(rng),
    near: spit('#f3dca8') + grove(rng, palm, 8, 246, 0.5, 0, 220),
    ground: beach(rng),
    edge: palm,
  }),
  island: (rng) => ({
    far: range(rng, JUNGLE, 125, 0, 3),
    middle: warmSea(rng),
    near: spit(LEAF) + grove(rng, palm, 7, 242, 0.38, 0, 230) + village(rng, 5, 250, [WHITE, PINK, GOLD, ICE], RED),
    ground: beach(rng),
    edge: palm,
  }),
  // Inside the body `volcano` is still the imported function; the property name does not shadow
  // it.
  volcano: (rng) => ({
    far: hills(rng, '#6c8f86', 226, 6),
    middle: volcano('#86757c') + warmSea(rng),
    near: spit(JUNGLE) + village(rng, 6, 248, STUCCO, TILE),
    ground: meadow(rng, '#7fae58'),
  }),
  // Three rows of houses go down the slope, the lower painted over the upper. Their last cottages
  // stand near x 100, 150 and 220, following the land as it widens.
  riviera: (rng) => ({
    far: range(rng, '#8d93a0', 115, 0, 3),
    middle: warmSea(rng),
    near:
      fill('M0 176C90 170 170 226 290 256L0 266Z', '#8aa05c') +
      grove(rng, cypress, 5, 196, 0.36, 0, 110) +
      village(rng, 4, 208, STUCCO, TILE) +
      village(rng, 6, 231, STUCCO, TILE, 0) +
      village(rng, 8, 254, STUCCO, TILE),
    ground: paving('#e3c79c'),
    edge: broadleaf('#6f9a58', ORANGE),
  }),
  // The dome has radius 15 on a base at y 146, so its top is at 131, where the cross starts. These
  // numbers have to move together.
  aegean: (rng) => ({
    far: range(rng, '#a3949a', 56, 0, 3),
    middle: sea(rng, '#175fa8', '#2fa5cf'),
    near:
      at(0, 268, 1.15, headland('#b9866a', '#d8b98c')) +
      fill('M68 146a15 15 0 0 1 30 0Z', '#2468c0') +
      box(68, 146, 30, 24, WHITE) +
      line('M83 131v-9m-3 3h6', WHITE, 1.5) +
      village(rng, 6, 176, [WHITE], null) +
      village(rng, 4, 196, [WHITE], null, 24),
    ground: paving('#efe8dc'),
  }),
  cape: (rng) => ({
    far: '',
    middle: tableMountain('#8a8a92') + coldSea(rng),
    near: village(rng, 9, 234, STUCCO, null),
    ground: beach(rng),
  }),
  farmland: (rng) => ({
    far: hills(rng, '#5f9484', 186, 22),
    middle: hills(rng, '#79ad62', 222, 14) + grove(rng, broadleaf(), 10, 240, 0.22),
    near: fields(rng, '#9cc05e') + village(rng, 2, 252, [WHITE], TILE, 230),
    ground: meadow(rng, '#74ab52'),
    edge: broadleaf(),
  }),
  orchard: (rng) => ({
    far: range(rng, '#978f9c', 140, 0.25),
    middle: hills(rng, '#b5b164', 226, 12),
    near: fields(rng, '#9cc05e') + grove(rng, broadleaf(LEAF, RED), 12, 270, 0.46),
    ground: meadow(rng, GRASS),
    edge: broadleaf(LEAF, RED),
  }),
  highlands: (rng) => ({
    far: range(rng, '#8a84a4', 160, 0.42),
    middle: hills(rng, '#8d9c5c', 212, 22) + hills(rng, '#a9ad5e', 236, 10),
    near: fields(rng, '#8fb058') + village(rng, 4, 252, STUCCO, TILE),
    ground: dryGround(rng, '#bb8f60'),
  }),
  // The last grove stands at y 312 or lower, beneath the crest of the ground, which therefore
  // hides the feet of its trunks.
  rainforest: (rng) => ({
    far: range(rng, '#4f9484', 125, 0, 3),
    middle: hills(rng, PINE, 232, 8) + grove(rng, broadleaf(JUNGLE), 24, 256, 0.55),
    near: hills(rng, JUNGLE, 274, 5) + grove(rng, palm, 5, 280, 0.9) + grove(rng, broadleaf(), 20, 312, 0.55),
    ground: meadow(rng, '#7db655'),
    edge: palm,
  }),
  savannah: (rng) => ({
    far: range(rng, '#8f86a0', 70, 0, 3),
    middle: hills(rng, '#c2ac5e', 232, 3) + grove(rng, acacia, 7, 238, 0.2),
    near: hills(rng, '#d6b65c', 262, 4) + at(150, 278, 1.15, acacia),
    ground: meadow(rng, '#e0bd62'),
  }),
  desert: (rng) => ({
    far: range(rng, '#b98a78', 70, 0, 3),
    middle: hills(rng, '#dda066', 228, 14) + hills(rng, '#eab676', 246, 12, 4),
    near: hills(rng, '#d9995c', 274, 10, 2) + grove(rng, palm, 4, 284, 0.5, 40, 230),
    ground: dryGround(rng, '#f0c88a'),
    edge: palm,
  }),
  // The second skyline goes in front of the water, and the strip from 250 to 254 covers its foot
  // line at 252.
  city: (rng) => ({
    far: skyline(rng, 250, 120, GLASS),
    middle: coldSea(rng) + skyline(rng, 252, 70, GLASS),
    near: box(0, 250, 640, 4, SLATE),
    ground: paving('#a9a8b4'),
    edge: at(0, 0, 0.8, streetLamp),
  }),
  tropicalCity: (rng) => ({
    far: range(rng, JUNGLE, 120, 0, 3),
    middle: warmSea(rng) + skyline(rng, 240, 58, [WHITE, CREAM, STEEL]),
    near: box(0, 239, 640, 4, CREAM),
    ground: paving('#e6d3b0'),
    edge: palm,
  }),
  gulf: (rng) => ({
    far: skyline(rng, 240, 96, GLASS),
    middle: hills(rng, '#e3ac70', 244, 8),
    near: hills(rng, '#d9995c', 270, 8, 2) + grove(rng, palm, 7, 280, 0.42),
    ground: dryGround(rng, '#f0c88a'),
    edge: palm,
  }),
  // The sea is moved down by 40 to serve as a canal, seen between the quay strip that ends at 273
  // and the paving that starts at 292.
  oldTown: (rng) => ({
    far: hills(rng, '#6f9490', 204, 16),
    middle: terrace(rng, 246, STUCCO, SLATE),
    near: at(0, 40, 1, coldSea(rng)) + terrace(rng, 270, STUCCO, TILE) + box(0, 268, 640, 5, '#b5a48e'),
    ground: paving('#c9b79c'),
    edge: at(0, 0, 0.8, streetLamp),
  }),
} satisfies Record<string, (rng: Rng) => Landscape>;
