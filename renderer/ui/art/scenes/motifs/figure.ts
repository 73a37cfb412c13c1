/*
 * Draws one person as SVG from a description of clothes, skin, hair and pose. drawFigure joins
 * legs, torso and arms into a body and adds the head last, with pose names looking up elbow and
 * hand points. All parts share fixed coordinates, feet at y 0 and shoulders near -74, so trims and
 * hats fit without being measured.
 */
import { dot, fill, line, paired } from '#renderer/ui/art/pen.ts';
import { INK, NAVY, shaded, WHITE } from '../colours.ts';
import { at, box, ellipse, flipped } from '../shapes.ts';

/** The elbow and the hand of a right arm, from a shoulder at 9, -74. */
const ARMS = {
  down: [13, -59, 13, -45],
  hip: [19, -61, 10, -51],
  raised: [19, -86, 23, -102],
  waving: [22, -74, 27, -90],
  reaching: [18, -62, 30, -66],
  holding: [14, -58, 3, -58],
} as const;

export type Arm = keyof typeof ARMS;

const HATS = {
  helmet: (colour: string) => fill('M-9-93a9 9.5 0 0 1 18 0h2v2.4H-11V-93Z', colour),
  cap: (colour: string) => fill('M-8-93a8 8 0 0 1 16 0l6 1v2L-8-92Z', colour),
  brim: (colour: string) => ellipse(0, -94, 15, 2.4, colour) + box(-7, -103, 14, 9, colour, 3),
  wool: (colour: string) => fill('M-8.4-92a8.4 10 0 0 1 16.8 0Z', colour) + dot(0, -103, 3, WHITE),
  scarf: (colour: string) =>
    fill('M-10-89a10 11 0 0 1 20 0L11-75L0-68L-11-75ZM-5.6-89a5.6 7 0 0 0 11.2 0a5.6 6 0 0 0-11.2 0Z', colour),
  garland: (colour: string) => [-7, -2.5, 2.5, 7].map((x) => dot(x, Math.abs(x) * 0.4 - 98, 2.6, colour)).join(''),
};

export interface Dress {
  top: string;
  bottom?: string;
  cut?: 'shorts' | 'skirt' | 'robe';
  hat?: readonly [keyof typeof HATS, string];
  /** Drawn over the chest: a tie, a stripe, an apron. */
  trim?: string;
  hair?: string;
}

export interface Figure extends Dress {
  skin: string;
  hair: string;
  hasLongHair: boolean;
  arms: readonly [left: Arm, right: Arm];
  isGlad: boolean;
  isChild?: boolean;
  isSeated?: boolean;
}

export function drawFigure(figure: Figure): string {
  const [left, right] = figure.arms;
  const torso = fill('M-11-73Q-10-79-3-79H3Q10-79 11-73L8.6-56L9.6-46H-9.6L-8.6-56Z', figure.top);
  const lee = fill('M-11-73Q-10-79-5-79Q-3-60-5-46H-9.6L-8.6-56Z', INK, 0.13);
  // Long hair is painted behind the body, and left out under a scarf.
  const mane = figure.hasLongHair && figure.hat?.[0] !== 'scarf' ? box(-9.4, -98, 18.8, 23, figure.hair, 8) : '';
  const neck = box(-2.6, -84, 5.2, 8, shaded(figure.skin), 2.6);
  // The left arm is drawn as a right one and mirrored, so ARMS needs points for one side only.
  const body =
    mane + legs(figure) + torso + (figure.trim ?? '') + lee + neck + flipped(arm(figure, left)) + arm(figure, right);
  // A child's head is relatively larger, at 1.3 * 0.64 = 0.832. The shift of 24 keeps the chin on
  // the neck: -80.8 * 1.3 + 24 is about -81.
  return figure.isChild ? at(0, 0, 0.64, body, at(0, 24, 1.3, head(figure))) : body + head(figure);
}

/**
 * A missing cut means trousers. Sitting ignores the cut, and a robe takes its colour from top, so
 * bottom has no effect on it.
 */
function legs({ cut, top, bottom = NAVY, skin, isSeated }: Figure): string {
  if (isSeated) return line('M-2-46H22L25-22', bottom, 10) + line('M25-18h7', INK, 5);
  const leg = fill('M0-50H9.6L8.6-24L8-3H3L1.6-26Z', cut ? skin : bottom) + fill('M2.6-4H8L12-1V1H2.6Z', INK);
  if (cut === 'shorts') return paired(leg, fill('M0-48H9.8L10.6-30H1Z', bottom));
  if (cut === 'skirt') return paired(leg) + fill('M-9-52H9L16-22Q0-18-16-22Z', bottom);
  if (cut === 'robe')
    return paired(leg) + fill('M-9-52H9L14-4Q0-1-14-4Z', top) + fill('M-9.6-47H-5L-6-3L-14-4Z', INK, 0.13);
  return paired(leg);
}

function arm({ top, skin, cut }: Figure, pose: Arm): string {
  const [elbowX, elbowY, handX, handY] = ARMS[pose];
  const upper = `M8.6-74.5L${elbowX} ${elbowY}`;
  const whole = `${upper}L${handX} ${handY}`;
  // Long sleeves end four fifths of the way from elbow to hand: in the down pose, -45 * 0.8 - 59 *
  // 0.2 gives y -47.8.
  const cuff = `${upper}L${handX * 0.8 + elbowX * 0.2} ${handY * 0.8 + elbowY * 0.2}`;
  return (
    line(whole, skin, 4.2) +
    line(cut === 'shorts' || cut === 'skirt' ? upper : cuff, top, 5.8) +
    dot(handX, handY, 2.7, skin)
  );
}

function head({ skin, hair, hat, isGlad }: Figure): string {
  const fringe = fill('M-7.8-87C-11-102 10-103 7.8-88Q6-92 3-94Q-2-91-6-92Z', hair);
  const mouth = isGlad
    ? fill('M-2-85.4h5.6a2.8 2.6 0 0 1-5.6 0Z', WHITE)
    : line('M-.6-84.6q1.4 .7 2.8 0', INK, 0.6, 0.6);
  const eyes = dot(-1.8, -88.8, 0.85, INK) + dot(3.4, -88.8, 0.85, INK);
  return ellipse(0, -89, 7.2, 8.2, skin) + eyes + mouth + fringe + (hat ? HATS[hat[0]](hat[1]) : '');
}
