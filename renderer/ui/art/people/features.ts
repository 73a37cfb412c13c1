/*
 * Draws the parts of the face as SVG text, each from the traits it needs, for head() to stack.
 * Coordinates are those of an untilted head with its middle at x = 0, so most shapes are given for
 * the right side and mirrored. Skin shades and the hair colour are worked out from the traits,
 * which keeps lids, lips and brows in step with the rest of the head. The clip ids "right", "left"
 * and "mouth" are fixed, so a picture can hold only one face.
 */
import { dot, fill, line, moved, paired, symmetric, within } from '../pen.ts';
import { hairColourOf } from './hair.ts';
import { blend, EYE_COLOURS, INK, SKIN_TONES, shadeSkin, WHITE } from './palette.ts';
import type { Brows, EyeShape, Glasses, Nose, Smile, Traits } from './traits.ts';

/** The upper lid from the inner corner outwards, and the lower lid back. */
const LIDS: Record<EyeShape, { upper: string; lower: string }> = {
  round: { upper: 'M8.8 87.5C10 80.2 20 79.8 22.5 86.8', lower: 'C19 89.6 12.5 89.8 8.8 87.5Z' },
  almond: { upper: 'M8.5 87.5C10.5 81 19.5 80.5 23 86.3', lower: 'C19 88.9 12.5 89 8.5 87.5Z' },
  tapered: { upper: 'M8.5 87.5C10.5 81.8 19 81.3 23.2 85.8', lower: 'C19 88.6 12.5 88.8 8.5 87.5Z' },
};

/** The height of a brow's inner end, peak and tail. */
const BROW_LINES: Record<Brows, readonly [number, number, number]> = {
  level: [75.5, 73.5, 77],
  arched: [75.2, 71.5, 77.5],
  soft: [75, 72.5, 78],
};

/**
 * A woman's nose is 0.8 narrower on each side, so "straight" gives her 6.4 instead of 7.2.
 */
const NOSE_HALF_WIDTHS: Record<Nose, number> = { fine: 6, straight: 7.2, broad: 8.8 };

/** Half the width of the mouth, how far the lips part, and its slant in degrees. */
const MOUTHS: Record<Smile, { width: number; gap: number; slant: number }> = {
  gentle: { width: 12.5, gap: 0, slant: 0 },
  wry: { width: 12, gap: 0, slant: -5 },
  open: { width: 13, gap: 4.5, slant: 0 },
  beaming: { width: 14.5, gap: 7, slant: -1 },
};

/**
 * The lens over the right eye; glasses() mirrors it for the other.
 */
const LENSES: Record<Glasses, string> = {
  round: 'M5 86.5a11 10 0 1 0 22 0a11 10 0 1 0 -22 0Z',
  square: 'M8 79H25Q28.5 79 28.3 83L27.5 90Q27 95 22 95H11Q6 95 5.3 90L4.7 83Q4.5 79 8 79Z',
  browline: 'M5 81Q16 77.5 28 80.5C28.5 91 25 95.5 17 95.5C9 95.5 5 91 5 81Z',
};

export function eyes({ eyes: shape, eyeColour, gender, skin }: Traits): string {
  const { upper, lower } = LIDS[shape];
  // Each eye is drawn by itself, because its clip needs its own id and its glint must not be
  // mirrored. The right glint is at 14.2 and the left, once flipped, at -16.6: both 1.2 to the
  // left of their pupil, as if from one light.
  const eye = (id: string, glintX: number) =>
    within(
      id,
      upper + lower,
      fill(upper + lower, '#faf4ee'),
      dot(15.4, 85.5, 4, EYE_COLOURS[eyeColour]),
      dot(15.4, 85.5, 2.1, '#150d0e'),
      dot(glintX, 84.6, 0.9, WHITE),
    );
  // The lid's shade is the eye's own shape moved up by 2.2, so the eye drawn over it leaves just a
  // rim showing. The lashes come last, outside the clip that would cut them.
  return [
    paired(moved('translate(0 -2.2)', fill(upper + lower, shadeSkin(skin, shape === 'tapered' ? 0.1 : 0.24)))),
    eye('right', 14.2),
    moved('scale(-1 1)', eye('left', 16.6)),
    paired(
      line(upper, INK, gender === 'f' ? 1.7 : 1.2),
      gender === 'f' ? fill('M20.5 83.5L25.6 84.2L22.6 87.2Z', INK) : '',
    ),
  ].join('');
}

export function brows(traits: Traits): string {
  const [inner, peak, tail] = BROW_LINES[traits.brows];
  const weight = traits.gender === 'm' ? 3.5 : 2.3;
  // The brow is thickest at its inner end and runs to a point at the tail. For a man's "level"
  // brow the inner end spans 74.5 to 78, his weight of 3.5, and both edges meet at (26.5, 77).
  const top = `M7.5 ${inner - 1}Q20 ${peak - 2} 26.5 ${tail}`;
  const underside = `Q19 ${peak - 2 + weight * 1.2} 7.5 ${inner - 1 + weight}Q5.8 ${inner + 0.6} 7.5 ${inner - 1}Z`;
  return paired(fill(top + underside, blend(hairColourOf(traits), INK, 0.35)));
}

export function nose({ nose: shape, skin, gender }: Traits): string {
  const wing = NOSE_HALF_WIDTHS[shape] - (gender === 'f' ? 0.8 : 0);
  // Only the right side of the nose is shaded, to agree with the shaded cheek; the underside and
  // nostrils are symmetric.
  const side = `M3.5 84C3 92 ${wing - 1} 97 ${wing + 0.5} 102Q${wing + 0.5} 105 3 106C5 100 1.5 95 3.5 84Z`;
  const underside = symmetric(`M0 104.3C3 104.3 ${wing - 3} 101.5 ${wing} 102.5C${wing} 105.5 3 107.6 0 107.6`);
  return [
    fill(side, shadeSkin(skin, 0.2)),
    fill(underside, shadeSkin(skin, 0.3)),
    paired(line(`M${wing - 4} 104.6q1.4 -1 2.8 -.5`, blend(shadeSkin(skin, 0.7), INK, 0.2), 1.3)),
    line('M-.8 93L-1.2 100', blend(SKIN_TONES[skin], '#ffe9d2', 0.16), 2.4, 0.8),
  ].join('');
}

export function mouth({ smile, skin, gender, nose: shape }: Traits): string {
  const { width, gap, slant } = MOUTHS[smile];
  const isWoman = gender === 'f';
  const fullness = (isWoman ? 4.2 : 3) + (shape === 'broad' ? 0.8 : 0);
  const lip = isWoman ? blend(shadeSkin(skin, 0.42), '#ad3348', 0.42) : blend(shadeSkin(skin, 0.34), '#b05c58', 0.2);
  const crease = blend(lip, '#1e060b', 0.68);
  // Where the upper lip ends on the centre line. With "open" the lips part from 116 to 120.5, and
  // a man's lower lip, 3 thick unless his nose is broad, ends at 123.5.
  const parting = gap ? 116 : 117.6;
  // These two make a right half between them: out to the corner of the mouth, then back to x = 0,
  // as symmetric() requires. The corner stays at 113.5, above the middle, which makes the smile.
  const fromCentre = (y: number) => `M0 ${y}C4 ${y} ${width - 4} ${y - 0.8} ${width} 113.5`;
  const backToCentre = (y: number) => `C${width - 2.5} ${y - 2.5} 5 ${y} 0 ${y}`;
  const bow = parting - fullness * 0.62;
  const lips = `M0 ${bow + 0.4}C3 ${bow - 1.2} 7 ${bow + 0.6} ${width} 113.5${backToCentre(parting + gap + fullness)}`;
  const opening = symmetric(fromCentre(parting) + backToCentre(parting + gap));
  // The teeth end at 120.6 and are clipped to the opening. They fill an "open" mouth, but under
  // "beaming", which parts down to 123, a dark strip remains below them.
  const teeth = symmetric(`M0 112C4 112 8 112 ${width - 1} 112C${width - 1} 119 6 120.6 0 120.6`);
  return moved(
    `rotate(${slant} 0 116)`,
    fill(symmetric(lips), lip),
    gap
      ? within('mouth', opening, fill(opening, crease), fill(teeth, '#fffcf7'))
      : paired(line(fromCentre(parting), crease, 1.2)),
    paired(line(`M${width - 0.6} 112.2q1.6 .6 2 2.2`, shadeSkin(skin, 0.4), 1)),
  );
}

/** Smile lines, which everyone has, and the lines that come with age. */
export function creases({ age, skin, gender }: Traits): string {
  // Women's lines come five years later: the steps at 38, 42 and 50 are reached at 43, 47 and 55.
  const years = gender === 'f' ? age - 5 : age;
  const colour = shadeSkin(skin, 0.36);
  return [
    paired(line('M11 103C15 105.5 18 109 18.8 114', colour, 1.1, years >= 38 ? 0.7 : 0.16)),
    years >= 42 ? paired(line('M11.5 92Q17 94 22 91M25.5 87.5l3 1.5M26 85.5l3 -.3', colour, 0.9, 0.65)) : '',
    years >= 50 ? line('M-15 63Q0 60 15 63M-11 67.5Q0 65.5 11 67.5', colour, 0.9, 0.55) : '',
    gender === 'm' ? line('M-4 129.5Q0 130.8 4 129.5', colour, 1.2, 0.45) : '',
  ].join('');
}

export function glasses({ glasses: style }: Traits): string {
  if (!style) return '';
  const frame = style === 'round' ? '#5b3d28' : '#232733';
  // The last line holds half the bridge, from x = 0 to the lens, and one side arm; mirroring
  // completes both.
  return paired(
    fill(LENSES[style], WHITE, 0.13),
    line(LENSES[style], frame, style === 'square' ? 1.8 : 1.1),
    line('M0 82.5Q3 82.5 5 84M28 83L35.5 81.5', frame, 1.6),
    style === 'browline' ? line('M5.5 81Q16 77.5 28 80.5', frame, 2.6) : '',
  );
}
