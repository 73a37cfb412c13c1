/*
 * Lays out a fuselage and paints it as layered SVG. layOutHull must run first: it turns either
 * kind of body, a parametric tube or a hand-drawn shell, into one Hull in metres, which the engine
 * and surface drawing also read. drawFuselage then stacks paint, glass, windows and shade inside
 * the hull's outline. Tubes get a wrap of colour round the tail and shells a stripe along the
 * side.
 */
import { fill, line, within } from '../pen.ts';
import { type Airframe, type Shell, station, type Tube, type WindowRow } from './airframe.ts';
import { mapped, PAINT, path, placed, rounded, roundedBox } from './ink.ts';

/** A fuselage of either kind, laid out in the aircraft's metres. */
export interface Hull extends Omit<Shell, 'drawnLength'> {
  /**
   * Taken from the lowest to the highest of the levels, so for a tube it equals the body's own
   * depth.
   */
  depth: number;
  /** The width of a panel line, which suits the scale that the whole is seen at. */
  hairline: number;
}

/** The top of a raised forward deck, in depths of the fuselage. */
const HUMP_TOP = 1.17;

export function layOutHull(frame: Airframe): Hull {
  const shape = 'nose' in frame.body ? layOutTube(frame, frame.body) : layOutShell(frame, frame.body);
  // A 29.5 m aircraft gets lines of 0.039 m and an 8.28 m one 0.011 m, so both look equally fine
  // when drawn at the same width.
  return { ...shape, depth: shape.levels[2] - shape.levels[0], hairline: rounded(frame.length / 750) };
}

function layOutShell({ length }: Airframe, shell: Shell): Omit<Shell, 'drawnLength'> {
  // Only x is scaled, by the real length over the drawn length. Heights are already metres, which
  // is why levels and tail pass through unchanged.
  const fit = (outline: string) => placed(outline, 0, 0, length / shell.drawnLength, 1);
  const { outline, glazing, posts = '', seams } = shell;
  return { ...shell, outline: fit(outline), glazing: fit(glazing), posts: fit(posts), seams: fit(seams) };
}

function layOutTube({ length, humpEnd }: Airframe, { nose, depth, belly, cone }: Tube): Omit<Shell, 'drawnLength'> {
  const [taper, top, bottom, overhang] = cone;
  // The body stops short of the overall length by the overhang. With length 12.37, overhang 1.1
  // and taper 5.2, the cone ends at 11.27 and its underside starts to rise at 6.07.
  const end = length - overhang;
  const level = (share: number) => belly + share * depth;
  const fit = (outline: string) => placed(outline, 0, belly, depth, depth);
  // Begins with L, as the tail cone does, because nose, hump and cone are joined into one path.
  // The nose outline therefore has to open that path and leave it unclosed; the cone's Z closes it
  // along the belly.
  const hump = humpEnd ? placed(path`L-1.5 ${HUMP_TOP}C-.8 ${HUMP_TOP} -.6 1 .3 1`, humpEnd, belly, depth, depth) : '';
  const tailCone = path`L-.6 1C-.35 1 -.15 ${(1 + top) / 2} 0 ${top}L0 ${bottom}C-.35 ${bottom * 0.5} -.65 0 -1 0Z`;
  return {
    outline: fit(nose.outline) + hump + placed(tailCone, end, belly, taper, depth),
    glazing: fit(nose.glazing),
    posts: fit(nose.posts),
    seams: fit('M.24 .8Q.31 .4 .24 0'),
    levels: [belly, level(0.4), level(1)],
    tail: [level(top - 0.04), level(0.97)],
  };
}

export function drawFuselage(id: string, frame: Airframe, hull: Hull, colour: string): string {
  const { outline, hairline } = hull;
  // Painted in this order, each over the last: the posts need the glass beneath them, and the two
  // shades come at the end so that they darken the livery and windows too.
  const paintwork = [
    fill(outline, PAINT.white),
    'nose' in frame.body ? tailWrap(frame, hull, colour) : speedStripe(frame, hull, colour),
    line(hull.seams, PAINT.steel, hairline, 0.55),
    fill(hull.glazing, PAINT.glass),
    within(`${id}-glass`, hull.glazing, glint(frame, hull)),
    line(hull.posts ?? '', PAINT.white, hairline * ('nose' in frame.body ? 1.2 : 4)),
    ...(frame.windows ?? []).map((row, deck) => drawDeck(frame, row, deck, hairline)),
    underside(outline, hull.depth * 0.32, 0.09),
    underside(outline, hull.depth * 0.13, 0.13),
  ];
  // Without this, the white undercoat shows as a fringe where the fin meets the fuselage.
  const aft = frame.length - frame.fin[0] + hull.depth * 0.1;
  // H and V are fine here because this path is used as it stands. mapped moves only pairs written
  // as "x y", so a path with these commands can't be passed through it.
  const finRoot = path`M${aft} ${hull.tail[0] + hull.depth * 0.03}H${frame.length}V${frame.height}H${aft}Z`;
  const seal = within(`${id}-root`, finRoot, line(outline, colour, hairline * 3));
  return line(outline, colour, hairline * 1.4, 0.55) + within(id, outline, ...paintwork) + seal;
}

/** The shade on the lowest `reach` metres of a shape. It has to be clipped to the shape. */
export function underside(outline: string, reach: number, opacity: number): string {
  // Under the even-odd rule the outline and its raised copy cancel where they overlap. What
  // remains is a strip along the bottom and another above the top, and the clip removes the upper
  // one.
  const raised = mapped(outline, (x, y) => [x, y + reach]);
  return `<path d="${outline}${raised}" fill-rule="evenodd" fill="${PAINT.shadow}" opacity="${opacity}"/>`;
}

function glint({ length }: Airframe, { levels, depth }: Hull): string {
  return fill(placed('M0 -.24L1 -.2L1 1L0 1Z', 0, levels[2], length, depth), PAINT.sky, 0.22);
}

/** The fin's colour, carried down round the tail cone to the belly. */
function tailWrap({ length, fin }: Airframe, { levels: [belly], depth }: Hull, colour: string): string {
  const crest = length - fin[0] + depth * 0.1;
  // A larger lead moves the edge forward, six times as far at the belly as at the crest. For a
  // depth of 1.6 m the gold shows 0.21 m wide at the top and 1.25 m at the belly.
  const sweep = (lead: number) =>
    placed(
      path`M${-2.6 - lead * 6} -.02C${-1.1 - lead} .08 ${-0.55 - lead} .45 ${-lead} 1.02L9 1.02L9 -.02Z`,
      crest,
      belly,
      depth,
      depth,
    );
  return fill(sweep(0.13), PAINT.gold) + fill(sweep(0), colour);
}

/** A stripe that starts at a point behind the nose and widens into the fin's colour. */
function speedStripe({ length, fin }: Airframe, { levels, tail, depth }: Hull, colour: string): string {
  const y = levels[1];
  const crest = length - fin[0];
  // Both bands share their upper edge and differ only in how far the lower one drops, so the gold
  // shows just beneath the colour.
  const band = (drop: number) =>
    path`M${length * 0.06} ${y}L${crest * 0.66} ${y}Q${crest * 0.9} ${y} ${crest} ${tail[1] + depth * 0.2}` +
    path`L${length} ${tail[1] + depth * 0.2}L${length} ${tail[0] - drop * 0.6}` +
    path`Q${crest * 0.8} ${y - drop * 1.3} ${length * 0.3} ${y - drop * 0.8}Q${length * 0.14} ${y - drop * 0.6} ${length * 0.06} ${y}Z`;
  return fill(band(depth * 0.21), PAINT.gold) + fill(band(depth * 0.15), colour);
}

/** One row of windows, with its doors and exits. */
function drawDeck(frame: Airframe, row: WindowRow, deck: number, hairline: number): string {
  const [from, to, y, pitch, width, height] = row;
  // Doors and exits belong to the first row; a second deck has windows alone.
  const doors = deck === 0 ? (frame.doors ?? []).map((x) => station(frame, x)) : [];
  const exits = deck === 0 ? (frame.exits ?? []).map((x) => frame.wing[0] + x) : [];
  const doorHeight = 'nose' in frame.body ? Math.min(1.9, frame.body.depth * 0.62) : 1.2;
  const doorWidth = Math.max(0.62, doorHeight * 0.46);
  const first = station(frame, from);
  // Both ends count: a span of 1.9 m at a pitch of 0.8 gives floor(2.375) + 1 = 3 windows, at 0,
  // 0.8 and 1.6 m.
  const seats = Array.from(
    { length: Math.floor((station(frame, to) - first) / pitch) + 1 },
    (_, n) => first + n * pitch,
  );
  // Leaves out windows that would crowd a door. With a door 0.62 m wide and windows of 0.4 m,
  // centres within 0.71 m of the door go.
  const panes = seats.filter((x) => doors.every((door) => Math.abs(door - x) > doorWidth / 2 + width));
  // Moves each exit to the nearest window position, so that its frame surrounds a pane: 1.9 m
  // along at a pitch of 0.8 becomes 1.6.
  const hatches = exits.map((x) => first + Math.round((x - first) / pitch) * pitch);
  const openings = [
    ...doors.map((x) => roundedBox(x, y - doorHeight * 0.12, doorWidth, doorHeight, 0.16)),
    ...hatches.map((x) => roundedBox(x, y - 0.1, pitch, 1, 0.12)),
  ];
  const glass = [
    ...panes.map((x) => roundedBox(x, y, width, height, Math.min(width, height) * 0.48)),
    ...doors.map((x) => roundedBox(x, y + 0.06, 0.16, 0.2, 0.08)),
  ];
  return line(openings.join(''), PAINT.steel, hairline) + fill(glass.join(''), PAINT.glass);
}
