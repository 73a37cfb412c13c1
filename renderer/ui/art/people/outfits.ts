/*
 * Draws the neck and the clothed shoulders as SVG strings, down to y 200. `body` paints the skin
 * and then the layers that the outfit's entry returns, and the entries build on the shared garment
 * functions below. Order is the only depth there is: a later string covers an earlier one, so
 * shirts come before jackets, and wings after both. Outlines are either halves completed by
 * `symmetric` or one-sided shapes that `paired` repeats on the other side.
 */
import { dot, fill, line, moved, paired, symmetric, within } from '../pen.ts';
import { blend, CLOTHS, GOLD, INK, NAVY, SKIN_TONES, shadeSkin, WHITE } from './palette.ts';
import type { Outfit, Traits } from './traits.ts';

const NECK = symmetric('M0 110C6 110 12 110 18 110C18 122 17.5 134 19 144C24 152 30 156 30 160C24 180 12 190 0 190');
/**
 * It reaches 22 to each side, wider than the neck, so `body` clips it to `NECK`. Without the clip
 * it would spill past the skin.
 */
const CHIN_SHADOW = 'M-22 110H22V150C10 152 -10 148 -22 130Z';
/**
 * Begins with a curve and no start point, so it continues from wherever the neckline before it
 * ends, near x 20 and y 144.
 */
const SHOULDER = 'C32 152 54 156 68 163C80 169 85 184 87 200C60 200 30 200 0 200';
const BUTTONED = symmetric(`M0 159C8 156 16 150 20 143${SHOULDER}`);
const OPEN_NECKED = symmetric(`M0 173C6 164 16 154 20 143${SHOULDER}`);
const SCOOPED = symmetric(`M0 168C12 168 21 158 22 145${SHOULDER}`);
const CREW_NECKED = symmetric(`M0 159C10 159 19 154 21 144${SHOULDER}`);
const JACKET_FRONT = 'M22 143C34 151 55 154 69 161C82 168 87 184 89 200H0C11 184 21 164 22 143Z';
/**
 * The inner edge, from `H0` to the end, repeats that of `JACKET_FRONT`. Change both together, or
 * the lapel parts from the opening.
 */
const LAPEL = 'M22 143L31 149L37 166L29 169L34 175L13 200H0C11 184 21 164 22 143Z';
const VEST_FRONT = 'M26 148L55 156C53 174 57 190 63 200H3C14 186 24 168 26 148Z';
const PALE_BLUE = '#d6e5f5';

const OUTFITS: Record<Outfit, (traits: Traits) => string[]> = {
  captain: () => pilotShirt(4),
  firstOfficer: () => pilotShirt(3),
  cabin: ({ gender, cloth }) => {
    const { main, accent } = CLOTHS[cloth];
    const uniform =
      gender === 'f'
        ? [fill(SCOOPED, WHITE), jacket(main), neckerchief(accent)]
        : [shirtAndTie(WHITE, accent), jacket(main)];
    return [...uniform, wings(51, 180)];
  },
  // The cloth goes 60% of the way to a dark slate, which makes a suit more sober than a blazer in
  // the same cloth: navy `#18335c` becomes `#202f46`.
  suit: ({ gender, cloth }) => [
    gender === 'f' ? openShirt(WHITE) : shirtAndTie(WHITE, CLOTHS[cloth].accent),
    jacket(blend(CLOTHS[cloth].main, '#262c38', 0.6)),
  ],
  blazer: ({ gender, cloth }) => [
    gender === 'f'
      ? fill(SCOOPED, '#f3ebdd') + line('M-18 146Q0 176 18 146', GOLD, 1) + dot(0, 162, 2.2, GOLD)
      : openShirt(PALE_BLUE),
    jacket(CLOTHS[cloth].main),
  ],
  knit: ({ cloth }) => {
    const wool = blend(CLOTHS[cloth].main, WHITE, 0.12);
    return [
      fill(CREW_NECKED, wool),
      line('M-23 148C-17 167 17 167 23 148', blend(wool, INK, 0.25), 4),
      paired(fill('M0 158C8 155 16 149 19 140L23 145Q23 157 14 166Z', WHITE), line('M62 184L61 200', INK, 1.4, 0.25)),
    ];
  },
  hiVis: ({ cloth }) => [
    openShirt(blend(CLOTHS[cloth].main, NAVY, 0.6)),
    paired(fill(VEST_FRONT, '#f4872b'), fill('M36 151L46 153.5L45 200H34Z', '#e6ebef')),
  ],
  // Takes no traits, so the cloth has no effect here and gender changes only the width set in
  // `body`.
  doctor: () => [
    fill(OPEN_NECKED, '#3d8fa0'),
    jacket('#f1f4f8'),
    paired(line('M22 143C33 152 36 166 34 182', '#2c3442', 2.8)),
    dot(34, 185, 5.5, '#8c98a8'),
    dot(34, 185, 3, '#dfe5ec'),
    line('M-34 181q-7 4 -6 16M-34 181q6 4 5 16', '#8c98a8', 2),
  ],
};

/** The neck and the dressed shoulders. */
export function body(traits: Traits): string {
  // Only x is scaled: a woman's shirt edge at 87 comes in to about 73, while all heights stay as
  // they are.
  return moved(
    `scale(${traits.gender === 'f' ? 0.84 : 1} 1)`,
    fill(NECK, blend(SKIN_TONES[traits.skin], shadeSkin(traits.skin, 0.2), 0.4)),
    within('neck', NECK, fill(CHIN_SHADOW, shadeSkin(traits.skin, 0.3))),
    ...OUTFITS[traits.outfit](traits),
  );
}

function pilotShirt(stripes: number): string[] {
  // Bars are laid 5 apart from the outer end inwards. Four start at 31, 26, 21 and 16; three stop
  // at 21.
  const braid = Array.from({ length: stripes }, (_, index) => `M${31 - index * 5} -4.5h2.8v9h-2.8Z`).join('');
  return [
    shirtAndTie('#eef3fa', NAVY),
    paired(
      fill('M69 165C80 170 85 184 87 200H63C63 186 65 174 69 165Z', '#d9e2ef'),
      moved(
        'translate(32 153.5) rotate(17)',
        fill('M0 0L4 -4.5H37V4.5H4Z', NAVY),
        fill(braid, GOLD),
        dot(6, 0, 1.3, GOLD),
      ),
      line('M28 187H52', '#cbd5e3', 1.3),
    ),
    wings(40, 180),
  ];
}

/**
 * The collar goes last because its wings cover the upper corners of the knot.
 */
function shirtAndTie(shirt: string, tie: string): string {
  return [
    fill(BUTTONED, shirt),
    fill('M-3.5 167H3.5L8.5 200H-8.5Z', tie),
    fill('M0 157L7 162L3.8 170H-3.8L-7 162Z', blend(tie, INK, 0.18)),
    collar('M0 158C8 155 16 149 18.5 139L23.5 145Q23 160 14.5 171Z', shirt),
  ].join('');
}

function openShirt(shirt: string): string {
  return [
    fill(OPEN_NECKED, shirt),
    line('M0 173V200', blend(shirt, NAVY, 0.2), 1.1),
    collar('M6 164C12 157 17 150 18.5 139L24 145Q26 158 20 172L12 163Z', shirt),
  ].join('');
}

/**
 * Takes one wing, and `paired` supplies the other. The lighter fill and darker outline set the
 * collar off from a shirt of the same colour.
 */
function collar(wing: string, shirt: string): string {
  return paired(fill(wing, blend(shirt, WHITE, 0.15)), line(wing, blend(shirt, NAVY, 0.22), 1));
}

/**
 * The lapel's outline and the arm seam share one stroke, so they are joined into a single path.
 */
function jacket(colour: string): string {
  const seam = blend(colour, NAVY, 0.3);
  return paired(
    fill(JACKET_FRONT, colour),
    fill(LAPEL, blend(colour, WHITE, 0.1)),
    line(`${LAPEL}M66 184L65 200`, seam, 1),
  );
}

function neckerchief(silk: string): string {
  const fold = blend(silk, INK, 0.2);
  return [
    fill('M11 156C7 164 8 174 13 181C20 174 21 164 16 155Z', fold),
    fill('M15 153C25 152 34 158 38 168C27 168 19 164 14 158Z', silk),
    fill('M-19.5 141C-10 151 10 151 19.5 141L22 149C12 161 -12 161 -22 149Z', silk),
    line('M-19 147C-11 155 2 156 10 154', WHITE, 1.2, 0.7),
    dot(14, 155, 4.2, fold),
  ].join('');
}

/**
 * The badge is mirrored about its own centre and then moved, so it ends up on one side of the
 * chest only.
 */
function wings(x: number, y: number): string {
  return moved(`translate(${x} ${y})`, paired(fill('M0 -1.8H11Q8 2.4 0 2.4Z', GOLD)), dot(0, 0.2, 2.5, '#c2953a'));
}
