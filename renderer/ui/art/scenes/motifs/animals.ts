/*
 * Builds the animal motifs, and a nest of eggs, as SVG strings. Small functions and constants give
 * finished drawings, and the table at the end scales, shifts and wraps them with still, so draw
 * ignores its casting and returns the same picture every time. Feet stand near y 0 and negative y
 * goes up. Parts are painted in the order they are joined, so whatever should look further away
 * has to come first.
 */
import { dot, fill, line, moved } from '#renderer/ui/art/pen.ts';
import { BARK, CREAM, GOLD, INK, ORANGE, PINK, RED, shaded, WHITE, WOOD } from '../colours.ts';
import { at, box, ellipse, flipped, times, turned } from '../shapes.ts';
import { type Motif, still } from './motif.ts';

// Animals face left.

function hoofedBody(coat: string): string {
  // Hooves are INK whatever colour is passed, so the same paths serve the near legs and the shaded
  // far ones.
  const legs = (colour: string) =>
    fill('M-39-58L-34-27L-33-5H-28L-27-27L-21-52ZM18-54L33-29L34-5H39L41-31C39-40 46-50 45-64Z', colour) +
    fill('M-33-5l-3 5h9l-1-5ZM34-5l-3 5h9l-1-5Z', INK);
  // Far legs come first, squeezed to .72 across so that they show between the near pair, and the
  // barrel goes on last to cover the tops of all four.
  const barrel = 'M-38-80C-20-84-5-76 12-80C32-86 46-78 46-62C46-50 38-44 28-46C10-40-12-40-28-44C-42-48-46-66-38-80Z';
  return moved('scale(.72 1)', legs(shaded(coat))) + legs(coat) + fill(barrel, coat);
}

function horse(coat: string, mane: string): string {
  return [
    fill('M40-78C62-80 58-48 62-26C46-36 50-58 42-68Z', mane),
    hoofedBody(coat),
    fill(
      'M-12-79C-26-92-34-110-50-113L-53-122L-57-112C-63-106-70-94-75-87C-76-81-69-78-65-81L-52-91C-47-82-45-70-40-54Z',
      coat,
    ),
    fill('M-52-114C-30-118-22-94-8-80C-26-82-32-102-52-108Z', mane),
    line('M-61-105L-71-89', WHITE, 2.4),
    dot(-57, -102, 1.6, INK),
  ].join('');
}

/**
 * Horns go down first so that the head covers their roots. Goat and reindeer share everything here
 * but coat and horns.
 */
function horned(coat: string, horns: string): string {
  const neck = fill('M-18-79L-42-100L-36-108L-48-104C-58-102-66-94-72-90C-72-83-62-84-54-85C-52-70-46-58-36-50Z', coat);
  return (
    horns +
    hoofedBody(coat) +
    neck +
    fill('M-54-85C-54-68-48-54-38-48L-38-70ZM42-76l11-6l-5 14Z', CREAM) +
    dot(-56, -96, 1.7, INK) +
    dot(-71, -89, 2.4, INK)
  );
}

/**
 * Antlers rise to y -146, so the 0.8 scale in the table brings them to about 117, still above an
 * adult's 100.
 */
const REINDEER = horned(
  '#94765e',
  line('M-50-103C-44-116-30-122-28-146M-42-115l-10-16M-33-126l12-6M-30-134l-10-10M-49-106l-14-8', CREAM, 3),
);

/**
 * The trunk is a stroke 18 wide centred on y -34, covering y -43 to -25, so the red coat must
 * follow it to stay visible.
 */
const DOG = [
  line('M28-36Q44-38 46-56', BARK, 6),
  line('M-10-28V-2h-3M20-28l3 14V-2h-3', BARK, 5),
  line('M-18-30V-2h-4M26-32l6 16V-2h-4', WOOD, 5.5),
  line('M-15-34H23', WOOD, 18),
  fill('M-26-34L-28-48L-42-50L-43-56L-32-60L-28-64L-26-74L-20-64L-16-72L-13-58L-6-40Z', WOOD),
  box(-10, -44, 26, 20, RED, 3),
  line('M3-39v10m-5-5h10', WHITE, 2.5),
  dot(-42, -55, 2.4, INK) + dot(-29, -58, 1.4, INK) + line('M-36-49v4', PINK, 3),
].join('');

const HIDE = '#9a98a2';
/**
 * Horns are painted before the hide, which covers their bases. Rhino and calf share this drawing,
 * so a change here shows in both.
 */
const RHINO = [
  line('M-14-30V-7M34-30V-7', shaded(HIDE), 15) + line('M66-56q8 10 5 26', HIDE, 3),
  fill('M-86-34Q-104-46-102-72Q-94-52-76-46ZM-74-48l-3-17l13 12Z', CREAM),
  fill(
    'M-38-74C-24-88-4-78 14-76C40-84 68-76 68-48L62-24L64 0H44L42-24Q14-16-16-24L-20 0H-40L-38-34C-50-26-66-18-84-20Q-94-26-88-38L-62-54L-52-66L-54-84L-44-72Z',
    HIDE,
  ),
  line('M-34-68Q-24-50-32-34M38-68Q28-48 40-30M-88-26l12 1', shaded(HIDE), 2),
  dot(-62, -44, 1.9, INK),
].join('');

const PENGUIN = [
  fill('M-11-2l-5 3H-2V-3ZM2-3V1H13l-4-4Z', ORANGE),
  fill('M-9-54C-8-66 9-66 10-52C20-36 18-10 12-2H-10C-18-14-16-36-9-48ZM12-42Q26-30 24-16L12-28Z', INK),
  fill('M-7-46C-15-32-15-14-8-3H6C10-18 8-34 2-44Q8-54 2-58Q2-48-7-46Z', WHITE),
  line('M-10-34Q-2-46 3-32L4-14', INK, 2),
  fill('M-8-58l-10 4l10 2Z', ORANGE) + dot(-3, -56, 1.5, PINK),
].join('');

const TORTOISE = [
  line('M-18-10l-3 7M18-10l3 7M-26-14l-12-8', '#a9a264', 9) +
    ellipse(-42, -24, 8, 6, '#a9a264') +
    dot(-44, -26, 1.2, INK),
  fill('M-30-10C-28-48 28-48 32-10Z', BARK),
  fill('M-8-35H10L13-24L1-18L-11-24ZM-14-32L-15-22L-25-15Q-23-27-14-32ZM16-31L17-22L27-15Q25-26 16-31Z', GOLD),
  line('M-30-10H32', WOOD, 4),
].join('');

/**
 * The gold spots drop 1.2 for each 9 across, from -24, -48 to 12, -43.2, to follow the slope of
 * the back.
 */
const LIZARD = [
  fill('M-56 0l8-20l30-10l48 2l22 12l6 16Z', '#a8968a') + fill('M30-28l22 12l6 16H14Z', shaded('#a8968a')),
  fill(
    'M-58-56Q-50-66-36-60C-20-54 4-56 22-46C44-36 62-40 68-14C56-32 40-28 18-34C0-34-22-34-36-48Q-48-50-58-56Z',
    '#566a48',
  ),
  line('M-22-44l4 9l-9 6h-5M16-40l-8 6l9 6h-7', '#43553c', 4.5),
  times(5, (n) => dot(n * 9 - 24, n * 1.2 - 48, 2, GOLD)) + dot(-46, -58, 1.6, GOLD),
].join('');

const KIWI =
  line('M-4-16l-2 15h-7M8-16l2 15h-7', WOOD, 3) +
  ellipse(4, -33, 27, 22, '#8a6242') +
  line('M-12-42L-26-50', '#8a6242', 17) +
  fill('M-33-54Q-52-42-62-22Q-48-38-31-46Z', CREAM) +
  dot(-28, -53, 1.6, INK) +
  line('M0-44l9 3M10-34l9 4M-6-30l9 4M4-22l9 2', BARK, 1.6);

/**
 * The x offsets recentre drawings that reach further on the head side: the tortoise spans about
 * -50 to 32, and a shift of 8 gives -42 to 40, inside its width of 84. The foal is squeezed more
 * in length (.56) than in height (.7), which leaves it long in the leg.
 */
export const ANIMALS = {
  mare: still(136, at(7, 0, 1, horse('#a85f34', '#3a2620'))),
  racehorse: still(
    136,
    at(
      7,
      0,
      1,
      horse('#a85f34', '#3a2620'),
      box(-16, -81, 34, 27, WHITE, 3),
      line('M1-68c-7-10 7-10 0 0c-9 12 9 12 0 0', INK, 2),
      dot(-36, -72, 7, RED),
      dot(-36, -72, 3.5, GOLD),
    ),
  ),
  foal: still(82, moved('translate(4) scale(.56 .7)', horse('#d09a5e', CREAM))),
  goat: still(58, at(4, 0, 0.46, horned(WHITE, line('M-50-103Q-44-126-26-120M-64-84v12', WOOD, 5)))),
  reindeer: still(104, at(8, 0, 0.8, REINDEER)),
  dog: still(78, at(0, 0, 0.85, DOG)),
  rhino: still(176, at(18, 0, 1.05, RHINO)),
  rhinoCalf: still(88, at(9, 0, 0.52, RHINO)),
  penguins: still(116, at(-40, 0, 1, flipped(PENGUIN)), at(2, 3, 1.15, PENGUIN), at(42, 0, 0.85, PENGUIN)),
  tortoise: still(84, at(8, 0, 1, TORTOISE)),
  lizard: still(130, LIZARD),
  kiwi: still(98, at(14, 0, 1, KIWI)),
  eggs: still(
    92,
    ellipse(0, -18, 42, 9, BARK),
    times(3, (n) =>
      turned(n * 23 - 23, -30, n * 14 - 14, ellipse(0, 0, 13, 19, '#e6efd8'), ellipse(4, -7, 3, 5, WHITE)),
    ),
    fill('M-44-20Q0-8 44-20Q38 2 0 1Q-38 2-44-20Z', WOOD),
    line('M-38-13Q0-2 38-14M-26-5Q0 0 28-7', BARK, 1.3),
  ),
} satisfies Record<string, Motif>;
