/*
 * Draws the wing, fin, tailplane, ventral surface and wing fairing. A wing or tailplane is a root
 * section, a skin running out to the tip, and a tip section on top. The wing is split between
 * drawWing and drawWingEnd so that the caller can paint engines in between. The fin takes its
 * lower heights from the hull, so the hull has to be laid out first.
 */
import { fill, line, within } from '../pen.ts';
import { type Airframe, type Surface, station } from './airframe.ts';
import type { Hull } from './fuselage.ts';
import { mapped, PAINT, path, placed } from './ink.ts';

/**
 * One chord long, with the leading edge at 0 0, so placing it at a surface's x and y puts its
 * front there.
 */
const AEROFOIL = 'M0 0C0 .5 .15 .68 .32 .68C.55 .68 .8 .3 1 -.05C.7 -.2 .45 -.32 .25 -.32C.1 -.32 0 -.25 0 0Z';
/**
 * Repeats the lower curve of AEROFOIL so that the shade ends exactly on the section's edge. The
 * two have to change together.
 */
const ROOT_SHADE = 'M0 0Q.4 .25 1 -.05C.7 -.2 .45 -.32 .25 -.32C.1 -.32 0 -.25 0 0Z';
const FLAP_TRACK = 'M-.7 .3Q-.5 -.9 0 -.8Q.3 -.6 .5 -.2L0 .4Z';
/**
 * The origin is the front of the wing's tip section. The tank starts at -.5 and so projects ahead
 * of it.
 */
const WINGTIPS = {
  blade: 'M0 0Q.35 .04 .5 .3L.95 1L1.2 1L.95 .25Q.92 0 .8 -.03Z',
  fence: 'M.15 0Q.55 .15 .85 .52L.98 .52L.82 0L.92 -.4L.82 -.4Q.55 -.1 .15 0Z',
  split: 'M0 0Q.3 .04 .45 .25L1.1 1L1.32 1L.88 .05L1.2 -.48L1.05 -.48L.35 -.06Z',
  tank: 'M-.5 .05C-.45 .26 .1 .24 .5 .2L1.3 .1L1.3 .03C.8 -.16 -.45 -.25 -.5 .05Z',
};

export function drawWing(frame: Airframe, hull: Hull): string {
  // A delta is a finished path in metres, drawn without scaling. It replaces the strut, flap
  // tracks and surface, and drawWingEnd adds nothing to it.
  if (frame.delta) return fill(frame.delta, PAINT.wing) + line(frame.delta, PAINT.steel, hull.hairline);
  return drawStrut(frame, hull) + drawFlapTracks(frame) + drawSurface(frame.wing, hull);
}

/** The end of the wing is nearer to the eye than any engine. */
export function drawWingEnd(frame: Airframe, hull: Hull, colour: string): string {
  return frame.delta ? '' : drawTipSection(frame.wing, hull) + drawWingtip(frame, colour);
}

function drawTipSection([x, y, , setback, rise, tipChord]: Surface, { hairline }: Hull): string {
  const tip = placed(AEROFOIL, x + setback, y + rise, tipChord, tipChord * 0.13);
  return fill(tip, PAINT.white) + line(tip, PAINT.steel, hairline);
}

/** A wing or tailplane seen from its tip: the root section and the skin that leads out from it. */
function drawSurface([x, y, chord, setback, rise, tipChord]: Surface, { hairline }: Hull): string {
  // A strongly swept surface gets a thinner root. A chord of 6.2 with a setback of 9 gives 0.589
  // m; a chord of 1.63 with a setback of 0.15 gives 0.245 m.
  const thickness = setback > chord * 0.6 ? 0.095 : 0.15;
  const root = placed(AEROFOIL, x, y, chord, chord * thickness);
  // Kept apart from the skin because it is also stroked by itself as the highlight on the leading
  // edge.
  const lead = path`M${x + chord * 0.02} ${y + chord * thickness * 0.1}L${x + setback} ${y + rise}`;
  const skin = lead + path`L${x + setback + tipChord} ${y + rise}L${x + chord} ${y - chord * thickness * 0.05}Z`;
  // The outline is stroked before the fills, which cover the line where root and skin meet and
  // leave only the outer edge.
  return [
    line(root + skin, PAINT.steel, hairline * 2),
    fill(skin, PAINT.wing),
    fill(root, PAINT.wing),
    fill(placed(ROOT_SHADE, x, y, chord, chord * thickness), PAINT.shadow, 0.16),
    line(lead, PAINT.white, hairline * 2, 0.8),
  ].join('');
}

function drawFlapTracks({ wing: [x, y, chord, setback, rise, tipChord] }: Airframe): string {
  if (chord < 5) return '';
  const tracks = [0.12, 0.36, 0.6].map((span) => {
    // Follows the trailing edge from root to tip. For x 10.6, chord 6.2, setback 9 and tip chord
    // 1.2, the middle track at 0.36 sits at 16.8 + 4 × 0.36 = 18.24.
    const edge = x + chord + (setback + tipChord - chord) * span;
    return placed(FLAP_TRACK, edge - chord * 0.03, y + rise * span, chord * 0.24, chord * 0.045);
  });
  return fill(tracks.join(''), PAINT.steel);
}

function drawWingtip({ wing: [x, y, , setback, rise, tipChord], wingtip }: Airframe, colour: string): string {
  if (!wingtip) return '';
  const [form, size] = wingtip;
  // A tank keeps its proportions, while the other forms widen with both the tip chord and the
  // size: 1.2 and 1.4 give 1.54 m.
  const width = form === 'tank' ? size : (tipChord * 1.5 + size * 0.7) / 1.8;
  const outline = placed(WINGTIPS[form], x + setback, y + rise, width, size);
  const [edge, skin] = form === 'tank' ? [PAINT.steel, PAINT.white] : [PAINT.white, colour];
  return line(outline, edge, size * 0.035) + fill(outline, skin);
}

function drawStrut({ wing: [x, y, chord, , rise], strut }: Airframe, { hairline }: Hull): string {
  if (!strut) return '';
  const outline = path`M${strut[0]} ${strut[1]}L${x + chord * 0.3} ${y + rise * 0.3}`;
  // The narrower stroke on top leaves a steel edge of 1.5 hairlines on either side.
  return line(outline, PAINT.steel, hairline * 10) + line(outline, PAINT.wing, hairline * 7);
}

export function drawFin(id: string, frame: Airframe, hull: Hull, colour: string): string {
  const { length, height, fin, tailplane } = frame;
  const [foot, base] = hull.tail;
  // Fin positions count forward from the tail end: with length 12.37, a fin[0] of 3.5 puts the
  // root's front at 8.87.
  const [root, chord, tip, tipChord] = [length - fin[0], fin[1], length - fin[2], fin[3]];
  const span = height - base;
  // Points on the fin, by share of the local chord and of the span.
  const onFin = (outline: string) =>
    mapped(outline, (u, v) => [root + (tip - root) * v + u * (chord + (tipChord - chord) * v), base + v * span]);
  // Starts fin[4] metres ahead of the root to form a fillet, and goes down to foot, below the
  // fin's base. The fuselage, painted later, hides that lower edge.
  const outline =
    path`M${root - fin[4]} ${foot}L${root - fin[4]} ${base}` +
    onFin(path`C${-fin[4] / chord / 3} .08 0 .1 0 .3L0 .93Q0 1 .2 1L.92 1Q1 1 1 .95L1 0`) +
    path`L${root + chord - (base - foot) * 0.25} ${foot}Z`;
  // A second fin would hide behind the first, so it is drawn a little forward, as if seen from off the beam.
  const lead = (y: number) => (tailplane === 'vee' ? Math.max(0, y - base) * 1.05 : chord * 0.4);
  // For a vee the shift grows with height, so the far fin leans away from a shared base; 1.77 m up
  // it is 1.86 m forward. Twin fins shift evenly by 0.4 of the chord.
  const farFin = mapped(outline, (x, y) => [x - lead(y), y]);
  return [
    tailplane === 'vee' || frame.twinFins ? fill(farFin, colour) + fill(farFin, PAINT.sky, 0.3) : '',
    fill(outline, colour),
    within(
      id,
      outline,
      fill(onFin('M.1 .1Q.62 .3 1.05 .88L1.05 .68Q.66 .24 .1 .1Z'), PAINT.gold),
      fill(onFin('M.22 .07Q.7 .18 1.05 .58L1.05 .45Q.72 .14 .22 .07Z'), PAINT.sky),
      line(onFin('M.7 0L.68 1'), PAINT.white, hull.hairline, 0.22),
      line(onFin('M0 .3L0 .95'), PAINT.white, hull.hairline * 5, 0.25),
    ),
  ].join('');
}

export function drawTailplane(frame: Airframe, hull: Hull): string {
  // A vee has no separate tailplane, since drawFin has already drawn both of its surfaces.
  if (frame.tailplane === null || frame.tailplane === 'vee') return '';
  const [x, ...rest] = frame.tailplane;
  // Only the first number goes through station. A wing's x is used directly, so the two kinds of
  // row are not interchangeable.
  const surface: Surface = [station(frame, x), ...rest];
  return drawSurface(surface, hull) + drawTipSection(surface, hull);
}

export function drawVentral(frame: Airframe, { hairline }: Hull): string {
  if (!frame.ventral) return '';
  const outline = mapped(frame.ventral, (x, y) => [station(frame, x), y]);
  return fill(outline, PAINT.wing) + line(outline, PAINT.steel, hairline);
}

/** The bulge under an airliner where its wings meet. */
export function drawWingFairing({ body, wing: [x, y, chord] }: Airframe): string {
  // Shells and tubes with a wing above mid-depth get no bulge. With belly 0.6 and depth 1.6 the
  // limit is 1.4 m, so a wing at 0.8 has one.
  if (!('nose' in body) || y > body.belly + body.depth / 2) return '';
  const bulge = 'M-.3 .5C-.15 0 -.1 -1 .2 -1L.95 -1C1.2 -1 1.3 0 1.5 .5Z';
  const outline = placed(bulge, x, body.belly, chord, body.depth * 0.06);
  return fill(outline, PAINT.wing) + fill(outline, PAINT.shadow, 0.15);
}
