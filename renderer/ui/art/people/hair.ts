/*
 * Colours and draws the hair in two passes, since the body has to come between them: hairBehind
 * gives the back shape, hairInFront the rest. Both take their paths from HAIR_STYLES and their
 * colour from hairColourOf, which the brows and the beard use too. The headscarf replaces the
 * front pass altogether, and the peaked cap is a separate layer for head() to put on top.
 */
import { dot, fill, line, moved, paired, symmetric } from '../pen.ts';
import { HAIR_STYLES } from './hairStyles.ts';
import { blend, CLOTHS, GOLD, HAIR_COLOURS, INK, NAVY, SKIN_TONES } from './palette.ts';
import type { Traits } from './traits.ts';

const GREYING_FROM_AGE = 44;
const SCARF_OPENING = symmetric('M0 55C16 57 31 68 33 88C34 104 30 120 20 130C14 135 7 138 0 138');
/**
 * Drawn as one path with the opening; the even-odd rule leaves the face free.
 */
const SCARF = symmetric('M0 29C28 29 43 50 43 80C43 104 40 122 33 138C36 146 40 150 40 155C32 172 16 181 0 181');

/** A man's hair takes on grey with the years; a woman's is grey only when that is its colour. */
export function hairColourOf({ hairColour, age, gender }: Traits): string {
  // A man of 59 gets 15 / 50 = 0.3 of silver. It starts after 44 and stops growing at 0.45,
  // reached at 66.5.
  const grey = gender === 'm' ? Math.min(0.45, Math.max(0, age - GREYING_FROM_AGE) / 50) : 0;
  return blend(HAIR_COLOURS[hairColour], HAIR_COLOURS.silver, grey);
}

export function hairBehind(traits: Traits): string {
  const { back } = HAIR_STYLES[traits.hair];
  // Darkened, so that it recedes behind the head.
  return back ? fill(back, blend(hairColourOf(traits), INK, 0.22)) : '';
}

export function hairInFront(traits: Traits): string {
  if (traits.hair === 'headscarf') return headscarf(traits);
  // A style may lack any of these layers; "shaved" has none and gives an empty string.
  const { clipped, front = [], strands, plaits } = HAIR_STYLES[traits.hair];
  const colour = hairColourOf(traits);
  // Light does not show on pale hair, so its strands are drawn as shadows.
  const light = traits.hairColour === 'silver' ? blend(colour, INK, 0.2) : blend(colour, '#fff0dc', 0.2);
  return [
    clipped ? fill(clipped, blend(colour, SKIN_TONES[traits.skin], 0.27)) : '',
    ...front.map((path) => fill(path, colour)),
    strands ? line(strands, light, 1.5, 0.8) : '',
    plaits ? `${line(plaits, colour, 6.5)}<g stroke-dasharray="1.5 4.5">${line(plaits, light, 3, 0.7)}</g>` : '',
  ].join('');
}

function headscarf({ cloth }: Traits): string {
  const colour = blend(CLOTHS[cloth].main, '#ffffff', 0.22);
  const fold = blend(colour, INK, 0.25);
  return [
    `<path d="${SCARF}${SCARF_OPENING}" fill="${colour}" fill-rule="evenodd"/>`,
    fill(symmetric('M0 53C16 55 29 65 32 80C25 67 12 62 0 62'), fold),
    line('M37 112C32 138 8 152 -26 151M31 146C18 162 -2 166 -22 163M-8 40C-26 46 -37 64 -38 88', fold, 1.6),
  ].join('');
}

export function peakedCap(): string {
  return [
    fill(symmetric('M0 18C20 18 46 25 49 35C49 42 42 47 39 54C26 54 12 54 0 54'), blend(NAVY, '#3f6db0', 0.25)),
    fill(symmetric('M0 43C14 43 30 45 39.5 49C39.5 54 39 59 38.5 64C26 60 12 59 0 59'), '#0d182e'),
    fill(symmetric('M0 56C14 56 30 58 38.5 63C34 70 16 73 0 73'), '#161b27'),
    line('M-37 59C-20 53 20 53 37 59', GOLD, 2.2),
    paired(line('M7 67C15 66.5 22 65.5 28 64', GOLD, 1.8), fill('M4 33L20 30C18 36 11 39 4 39Z', GOLD)),
    moved('translate(0 36)', dot(0, 0, 5, GOLD), dot(0, 0, 2.4, NAVY)),
  ].join('');
}
