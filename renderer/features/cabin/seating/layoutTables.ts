/** The seats of each block across the cabin, from the left, with an aisle between blocks. */
export type SeatLayout = readonly number[];

const FAMILIES_BY_LAYOUT: [layout: SeatLayout, familyIds: string[]][] = [
  [
    [3, 3],
    ['boeing-737', 'boeing-757', 'airbus-a320', 'bae-146-rj'],
  ],
  [
    [2, 3],
    ['airbus-a220', 'dc9-md80', 'fokker'],
  ],
  [[2, 3, 2], ['boeing-767']],
  [
    [3, 3, 3],
    ['boeing-777', 'boeing-787', 'airbus-a350'],
  ],
  [
    [2, 4, 2],
    ['airbus-a330', 'airbus-a340'],
  ],
  [[3, 4, 3], ['boeing-747']],
  [
    [2, 2],
    ['embraer-ejets', 'embraer-e2', 'bombardier-crj', 'atr-42-72', 'dehavilland-dash8'],
  ],
  [
    [1, 2],
    ['embraer-erj', 'saab', 'bae-jetstream', 'dehavilland-canada', 'bn-islander'],
  ],
  [
    [1, 1],
    [
      'bombardier-global',
      'cessna-citation',
      'embraer-praetor',
      'dassault-falcon',
      'learjet',
      'cessna-300-400',
      'beech-baron',
      'beech-kingair',
      'beech-bonanza',
      'cessna-singles',
      'piper-pa28',
      'cirrus-sr',
      'diamond-da',
      'mooney-m20',
      'socata-tb',
      'pilatus-pc',
      'daher-tbm',
    ],
  ],
];

/** The economy layout of each type-rating family. */
export const FAMILY_TEMPLATES: ReadonlyMap<string, SeatLayout> = new Map(
  FAMILIES_BY_LAYOUT.flatMap(([layout, familyIds]) => familyIds.map((id) => [id, layout] as const)),
);

/** For types whose family has no template. The first that fits holds. */
export const LAYOUTS_BY_SEATS: { upTo: number; layout: SeatLayout }[] = [
  { upTo: 4, layout: [1, 1] },
  { upTo: 9, layout: [1, 2] },
  { upTo: 50, layout: [2, 2] },
  { upTo: 100, layout: [2, 3] },
  { upTo: 220, layout: [3, 3] },
  { upTo: 300, layout: [2, 3, 2] },
  { upTo: 400, layout: [3, 3, 3] },
];
export const WIDEST_LAYOUT: SeatLayout = [3, 4, 3];

/** By the seats abreast in economy. The first that fits holds; a narrower cabin keeps its economy layout. */
export const BUSINESS_LAYOUTS: { fromAbreast: number; layout: SeatLayout }[] = [
  { fromAbreast: 8, layout: [1, 2, 1] },
  { fromAbreast: 7, layout: [2, 2, 2] },
  { fromAbreast: 5, layout: [2, 2] },
  { fromAbreast: 4, layout: [1, 2] },
  { fromAbreast: 3, layout: [1, 1] },
];

/** The types that seat business passengers upstairs, by type code. */
export const UPPER_DECK: Record<string, { businessSeats: number | 'all'; layout: SeatLayout }> = {
  A380: { businessSeats: 'all', layout: [1, 2, 1] },
  B741: { businessSeats: 20, layout: [2, 2] },
  B742: { businessSeats: 20, layout: [2, 2] },
  B744: { businessSeats: 28, layout: [2, 2] },
  B748: { businessSeats: 32, layout: [2, 2] },
};
