/*
 * Composes one SVG picture for a special route from a place, an hour and a list of element names.
 * The names are looked up in separate tables for landmarks, motifs and effects; scenery and
 * figures are relit for the hour, and the layers are joined from back to front. One generator
 * passes through place, subject, sky and effects in that order, so moving a call that draws from
 * it can change the picture.
 */
import type { SpecialRoute } from '#shared/flights/specials/specialRoute.ts';
import { sumOf } from '#shared/math/sum.ts';
import { hash32 } from '#shared/random/hash.ts';
import { Rng } from '#shared/random/Rng.ts';
import { moved } from '../pen.ts';
import { arrivingAircraft, departingAircraft, parkedAircraft } from './aircraft.ts';
import { INK } from './colours.ts';
import { EFFECTS } from './effects.ts';
import { LANDMARKS } from './land/landmarks.ts';
import type { Landscape } from './land/landscapes.ts';
import { apron } from './land/terrain.ts';
import { LIGHTS, relit, spotlight } from './light.ts';
import type { Casting, Motif } from './motifs/motif.ts';
import { type Element, MOTIFS, PLACES, type Scene } from './scene.ts';
import { at, box, ellipse, HEIGHT, WIDTH } from './shapes.ts';
import { drawSky } from './sky.ts';
import { AIRCRAFT_BY_CATEGORY, MIXED_SKINS, SKINS_BY_REGION } from './tables/casting.ts';
import { SOLEMN_JOBS } from './tables/jobScenes.ts';

const GAP = 6;
const LARGEST_SUBJECT = 1.55;
const NEAR_SHADE = box(0, 300, WIDTH, HEIGHT - 300, 'url(#nearShade)');

/** One picture of a job. The same arguments always give the same SVG. */
export function drawScene(route: SpecialRoute, [place, hour, ...elements]: Scene, isThanks: boolean): string {
  const rng = new Rng(hash32(route.id, Number(isThanks)));
  const light = LIGHTS[hour];
  const land: Landscape = PLACES[place](rng);
  const groundLight = land.isFloodlit ? spotlight(light) : light;
  const landmarks = chosen(LANDMARKS, elements);
  const isParked = elements.includes('parked');
  // A second generator, seeded by the route alone, gives the request and its thanks the same
  // aircraft. It also leaves the draws of `rng` untouched. A category without aircraft ends as an
  // empty code.
  const type = new Rng(hash32(route.id)).pick(AIRCRAFT_BY_CATEGORY[route.category] ?? []) ?? '';
  const isGlad = isThanks && !SOLEMN_JOBS.includes(route.id);
  const casting = { rng, skins: SKINS_BY_REGION[route.depIcao.charAt(0)] ?? MIXED_SKINS, isGlad };
  const [centre, room] = stageOf(land, isParked);
  const subject = lineUp(chosen<Motif>(MOTIFS, elements), casting, room);
  // The edge stands at the left, where a parked aircraft or a landmark would collide with it, so
  // it gives way to both.
  const edge = land.edge && !isParked && landmarks.length === 0 ? at(44, 346, 1.75, land.edge) : '';
  const flight = isParked || land.room ? '' : (isThanks ? departingAircraft : arrivingAircraft)(type);
  // The order is the depth, from the sky to the effects. Effects are not relit and lie over the
  // subject too.
  const layers = [
    drawSky(light, rng, !land.isFloodlit && !elements.includes('fireworks') && !elements.includes('lanterns')),
    relit(land.far, light, 0.42),
    relit(land.middle + landmarks.map((landmark) => landmark.behind).join(''), light, 0.2),
    relit(land.near, groundLight, 0.1),
    relit(isParked ? apron() : land.ground, groundLight, 0),
    relit(landmarks.map((landmark) => landmark.before).join(''), spotlight(light), 0.06),
    land.room ?? NEAR_SHADE + relit(edge, light, 0),
    relit(isParked ? parkedAircraft(type) : flight, spotlight(light), 0),
    relit(at(centre, 336, 1, subject), land.room ? LIGHTS.noon : spotlight(light), 0),
    ...chosen(EFFECTS, elements).map((effect) => effect(rng)),
  ];
  return framed(layers.join(''), isThanks);
}

/** Where across the picture the subject stands, and how wide it may be. */
function stageOf(land: Landscape, isParked: boolean): readonly [centre: number, room: number] {
  // Indoors the subject has the middle to itself. Beside a parked aircraft, which spans x 25 to
  // 335, it is centred on 486 and at most 270 wide, so it starts no further left than 351.
  if (land.room) return [WIDTH / 2, 440];
  return isParked ? [486, 270] : [430, 360];
}

/**
 * Names that the table lacks add nothing, so one list can serve all the tables. The result keeps
 * the order of `elements`.
 */
function chosen<T>(table: Readonly<Partial<Record<Element, T>>>, elements: readonly Element[]): T[] {
  return elements.flatMap((element) => table[element] ?? []);
}

/** The motifs side by side about the origin, as large as `room` allows. */
function lineUp(motifs: readonly Motif[], casting: Casting, room: number): string {
  // Each motif brings a gap of 6, half on either side. With a room of 360, three motifs 100 wide
  // take 318 and grow by 1.13; a single one would grow by 3.4 and is held at 1.55.
  const width = sumOf(motifs, (motif) => motif.width + GAP);
  let left = -width / 2;
  const placed = motifs.map((motif) => {
    const x = left + (motif.width + GAP) / 2;
    left += motif.width + GAP;
    return at(x, 0, 1, ellipse(-3, 1, motif.width * 0.54, 4.5, INK, 0.2), motif.draw(casting));
  });
  return at(0, 0, Math.min(LARGEST_SUBJECT, room / width), ...placed);
}

/** Every scene is composed with its subject on the right; a thanks is mirrored, to stand beside its request. */
function framed(drawing: string, isMirrored: boolean): string {
  // The matrix turns x into `WIDTH - x`, so the subject moves to the left and the aircraft's nose
  // points left.
  const body = isMirrored ? moved(`matrix(-1 0 0 1 ${WIDTH} 0)`, drawing) : drawing;
  const root = `xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" width="1280" height="720"`;
  // Decimals are cut after the third, not rounded: 12.34567 becomes 12.345. The lookahead leaves
  // numbers with an exponent whole.
  return `<svg ${root} stroke-linecap="round" stroke-linejoin="round">${body.replace(/(\.\d{3})\d+(?![\de])/g, '$1')}</svg>`;
}
