/*
 * Draws the sky behind a scene: shared gradients first, then a full-size background, then whatever
 * the light shows. The random parts draw from one `Rng` in turn, so adding, dropping or reordering
 * a draw changes those after it. Other drawings refer to the gradients by id, so renaming one here
 * breaks them.
 */
import type { Rng } from '#shared/random/Rng.ts';
import { dot, fill, line } from '../pen.ts';
import { mix } from './colours.ts';
import type { Light } from './light.ts';
import { at, box, ellipse, HEIGHT, HORIZON, times, WIDTH } from './shapes.ts';

export const SUN_X = 500;

const CUMULUS = 'M-62 0a13 13 0 0 1 17-12a19 19 0 0 1 30-12a24 24 0 0 1 45 6a15 15 0 0 1 22 9a9 9 0 0 1 12 9Z';

/** The moon is left out when other lights will hang in the sky. */
export function drawSky(light: Light, rng: Rng, hasMoon: boolean): string {
  // Leaving out the moon uses up no random numbers, so the stars and streaks stay where they were.
  return gradients(light) + box(0, 0, WIDTH, HEIGHT, 'url(#sky)') + heavens(light, rng, hasMoon);
}

function gradients({ sky: [zenith, middle, horizon], haze }: Light): string {
  const stop = (offset: number, colour: string, opacity = 1) =>
    `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`;
  const downward = (id: string, ...stops: string[]) =>
    `<linearGradient id="${id}" x2="0" y2="1">${stops.join('')}</linearGradient>`;
  // The sky reaches its horizon colour at 0.6 of the height, y = 216, a little above `HORIZON`.
  return [
    downward('sky', stop(0, zenith), stop(0.34, middle), stop(0.6, horizon)),
    downward('mist', stop(0, haze, 0), stop(1, mix(haze, horizon, 0.6), 0.7)),
    downward('curtain', stop(0, '#86f', 0), stop(0.55, '#3db', 0.25), stop(1, '#8fb', 0.6)),
    downward('nearShade', stop(0, '#124', 0), stop(1, '#124', 0.28)),
    `<radialGradient id="fog">${stop(0, '#fff', 0.3)}${stop(1, '#fff', 0)}</radialGradient>`,
    `<radialGradient id="glow">${stop(0, '#fec', 0.75)}${stop(0.4, '#fda', 0.25)}${stop(1, '#fda', 0)}</radialGradient>`,
  ].join('');
}

function heavens({ shows: [what, y], cloud, sky }: Light, rng: Rng, hasMoon: boolean): string {
  switch (what) {
    case 'sun':
      return sun(y) + streaks(cloud, rng) + clouds(cloud, rng);
    case 'moon':
      return stars(rng) + (hasMoon ? at(SUN_X + 50, y, 1, moon()) : '') + streaks(cloud, rng);
    case 'aurora':
      return stars(rng) + times(3, (n) => curtain(80 + n * 34, rng));
    case 'eclipse':
      // The dark disc is slightly smaller than the bright one and off centre, which leaves a thin
      // rim, wider on one side.
      return stars(rng) + at(360, y, 1, dot(0, 0, 120, 'url(#glow)'), dot(0, 0, 37, '#ffe'), dot(-1, 1, 34.5, sky[0]));
    case 'overcast':
      // The lower-hanging bank comes first, so the one at 22 overlaps it from above.
      return (
        dot(SUN_X, y, 130, 'url(#glow)') +
        cloudBank(52, mix(cloud, sky[0], 0.8), rng) +
        cloudBank(22, sky[0], rng) +
        clouds(cloud, rng) +
        streaks(cloud, rng)
      );
    case 'storm':
      // The lightning is painted first, so that the clouds hide where the bolt begins.
      return lightning() + cloudBank(78, mix(cloud, sky[1], 0.45), rng) + cloudBank(36, cloud, rng);
  }
}

function sun(y: number): string {
  // The sun grows as it sinks: y = 60 gives a radius of 22, y = 120 gives 32.
  const radius = 12 + y / 6;
  const rings = times(3, (n) => dot(SUN_X, y, radius * (1.5 + n * 0.75), '#ffd', 0.1));
  return dot(SUN_X, y, radius * 5, 'url(#glow)') + rings + dot(SUN_X, y, radius, '#fff8dc');
}

function moon(): string {
  return dot(0, 0, 44, 'url(#glow)', 0.35) + fill('M3-17a17 17 0 1 0 13 25a15 15 0 0 1-13-25Z', '#fed');
}

function stars(rng: Rng): string {
  return times(70, () => dot(rng.between(0, WIDTH), rng.between(0, 160), rng.between(0.4, 1.2), '#fff', 0.7));
}

function clouds(colour: string, rng: Rng): string {
  // The clouds start near x = 20, 310 and 600. The middle one is kept low, between 140 and 160.
  return times(3, (n) =>
    at(
      20 + n * 290 + rng.between(-30, 40),
      rng.between(n === 1 ? 140 : 60, 160),
      rng.between(0.6, 1.15),
      fill(CUMULUS, colour, 0.8),
    ),
  );
}

function streaks(colour: string, rng: Rng): string {
  return times(5, (n) => {
    const [x, y] = [n * 135 - rng.between(0, 60), rng.between(90, HORIZON - 40)];
    return line(`M${x} ${y}h${rng.int(50, 110)}m-40 5h${rng.int(40, 80)}`, colour, 5, 0.35);
  });
}

function cloudBank(y: number, colour: string, rng: Rng): string {
  // Billows sit 72 apart and are at least 104 wide, so they overlap. Even the highest and flattest
  // reaches below the box's edge at y - 12 and hides it.
  const billows = times(10, (n) => ellipse(n * 72, y - rng.between(0, 26), rng.int(52, 76), rng.int(20, 32), colour));
  return box(0, 0, WIDTH, y - 12, colour) + billows;
}

function lightning(): string {
  return (
    dot(570, 130, 90, 'url(#glow)', 0.5) +
    line('M590 70l-14 30l9 6l-12 24l14 12l-3 18l16 22l4 48M573 130l-18 10l-4 16M585 106l20 14l3 14', '#ffd', 1.6)
  );
}

function curtain(y: number, rng: Rng): string {
  // One phase for the whole curtain keeps neighbouring strips in a smooth wave; only the length of
  // each strip gets its own random part.
  const phase = rng.between(0, 6);
  // 128 strips of 5 fill the width of 640. Each strip has the gradient to itself, clear at the top
  // and brightest at the hem.
  return times(128, (n) => {
    const hem = y + Math.sin(n / 13 + phase) * 26 + Math.sin(n / 5 + phase) * 6;
    const drop = 62 + Math.sin(n / 7 - phase) * 22 + rng.between(0, 16);
    return box(n * 5, hem - drop, 5, drop, 'url(#curtain)');
  });
}
