/*
 * Builds the head from back to front: ears, skin, shading, creases, beard, features, glasses, then
 * hair and cap. The order carries meaning: the beard must precede the mouth, or it would cover the
 * lips, and the hair comes late enough to fall over brows and glasses. One outline, made from
 * skull and jaw, is filled with skin and also clips the shading and the beard, so both follow the
 * chosen jaw.
 */
import { dot, fill, line, moved, paired, symmetric, within } from '../pen.ts';
import { brows, creases, eyes, glasses, mouth, nose } from './features.ts';
import { hairColourOf, hairInFront, peakedCap } from './hair.ts';
import { HAIR_STYLES } from './hairStyles.ts';
import { blend, GOLD, INK, SKIN_TONES, shadeSkin, WHITE } from './palette.ts';
import type { Jaw, Traits } from './traits.ts';

const SKULL = 'M0 36C22 36 36 50 36 76C36 84 36 92 35 100';
/**
 * Each jaw continues from the skull's last point, (35, 100), and must end at x = 0, where the
 * mirrored half begins. The chin lies between 138 and 142.
 */
const JAWS: Record<Jaw, string> = {
  oval: 'C33.5 113 29 122 21 130C15 136 8 139 0 139',
  square: 'C34.5 112 33 121 27 128C19 136 12 140 0 140',
  round: 'C34.5 116 30 125 21 132C15 136 8 138 0 138',
  heart: 'C33 112 27 121 18 130C12 136 6 138 0 138',
  long: 'C34 114 30 125 21 134C15 140 8 142 0 142',
};

/**
 * Reaches past the cheek to x = 44; the clip to the face trims it.
 */
const SHADED_SIDE = 'M18 36C30 54 31 70 29.5 86C32 104 26 126 4 143H44V36Z';
const BEARD = symmetric('M0 108.5C6 107 12 108 17 110.5C25 110 32 102 33.5 86C36 86 40 86 42 86C44 130 40 156 0 156');
const BRISTLES = 'M29 110l-1.5 5M24 117l-1.5 5M18 125l-1.5 4M10.5 130l-1 4M3.5 132v4';
const GOATEE = symmetric('M0 108.5C7 107 14 109 17 114C19 122 16 133 11 138C8 141 4 142 0 142');
const MOUSTACHE = symmetric('M0 109C5 106.8 13 108.5 16.5 114.5C11 114 5 114.8 0 113.4');
const AROUND_THE_MOUTH = symmetric('M0 113C5 113 10 112 14.5 113.5C14 121 9 127 4 127C3 126.6 1 126.4 0 126.4');

/** The features sit a little off centre, so that the head seems slightly turned. */
const TURN = 'translate(-1.4 0)';

export function head(traits: Traits): string {
  const outline = symmetric(SKULL + JAWS[traits.jaw]);
  return [
    HAIR_STYLES[traits.hair].hidesEars ? '' : ears(traits),
    fill(outline, SKIN_TONES[traits.skin]),
    within('face', outline, modelling(traits)),
    moved(TURN, creases(traits)),
    beard(traits, outline),
    moved(TURN, mouth(traits), moustache(traits), nose(traits), eyes(traits), brows(traits)),
    moved(TURN, glasses(traits)),
    traits.cap ? within('underCap', 'M-70 56H70V200H-70Z', hairInFront(traits)) + peakedCap() : hairInFront(traits),
  ].join('');
}

function ears({ skin, earrings }: Traits): string {
  return paired(
    fill('M34 85C37 79 43 81 42.5 89C42 96 39 104 33.5 103Z', shadeSkin(skin, 0.12)),
    line('M37 87C39.5 84.5 40.5 89 37.5 95', shadeSkin(skin, 0.4), 1.3),
    earrings === 'pearls' ? dot(37.2, 102, 2.3, WHITE) : '',
    earrings === 'hoops' ? line('M37.5 102a3.6 5 0 1 1 -1 0', GOLD, 1.5) : '',
  );
}

/** The shaded cheek, the shadow of the hair, and some colour. */
function modelling({ skin, hair, gender, cap }: Traits): string {
  const shadow = shadeSkin(skin, 0.15);
  // Styles without front paths, such as "buzz", cast no shadow.
  const fringe = HAIR_STYLES[hair].front ?? [];
  return [
    fill(SHADED_SIDE, shadow),
    moved('translate(0 2.8)', ...fringe.map((path) => fill(path, shadow))),
    cap ? fill('M-40 50H40V68Q0 85 -40 68Z', shadow) : '',
    '<radialGradient id="blush"><stop stop-color="#e2504a"/><stop offset="1" stop-color="#e2504a" stop-opacity="0"/></radialGradient>',
    paired(dot(21, 102, 12, 'url(#blush)', gender === 'f' ? 0.2 : 0.12)),
  ].join('');
}

function beard(traits: Traits, outline: string): string {
  const { facialHair, skin } = traits;
  if (!facialHair || facialHair === 'moustache') return '';
  const colour = hairColourOf(traits);
  // Stubble is a faint tint kept inside the face, without bristles or added bulk.
  if (facialHair === 'stubble') return within('beard', outline, fill(BEARD, blend(colour, '#30303a', 0.4), 0.2));
  const growth = fill(
    facialHair === 'goatee' ? GOATEE : BEARD,
    blend(colour, SKIN_TONES[skin], facialHair === 'full' ? 0.04 : 0.22),
  );
  const bulk = facialHair === 'full' ? 1.11 : 1.02;
  // Stretches the beard downwards from y = 108 together with its clip, so it can pass the chin:
  // with 1.11 a chin at 140 becomes 108 + 32 × 1.11 = 143.5, and with 1.02 it becomes 140.6.
  const grown = `translate(0 108) scale(1.015 ${bulk}) translate(0 -108)`;
  const bristles =
    facialHair === 'goatee' ? '' : paired(line(BRISTLES, blend(colour, SKIN_TONES[skin], 0.45), 0.9, 0.7));
  // A patch of skin clears the beard around the mouth. It gets the same turn as the mouth, which
  // is drawn over it later.
  return (
    moved(grown, within('beard', outline, growth, bristles)) +
    moved(TURN, fill(AROUND_THE_MOUTH, shadeSkin(skin, 0.06)))
  );
}

function moustache(traits: Traits): string {
  return traits.facialHair && traits.facialHair !== 'stubble'
    ? fill(MOUSTACHE, blend(hairColourOf(traits), INK, 0.1))
    : '';
}
