/**
 * Holds the manual's table of contents as two constant lists, the parts and the chapters, linked
 * by each chapter's part id. Because both are declared `as const`, the id types come straight from
 * the data, so a new entry widens them without a second edit. The lookups rely on array order: it
 * decides the order within a part and which chapter follows which. The printed `no` is typed by
 * hand, so inserting a chapter means renumbering those after it.
 */
export const PARTS = [
  { id: 'start', title: 'Start here' },
  { id: 'work', title: 'Getting work' },
  { id: 'flying', title: 'Flying' },
  { id: 'career', title: 'Your career' },
  { id: 'living', title: 'Living with the app' },
] as const;

type ManualPart = (typeof PARTS)[number];

/** In reading order. The blurbs are searched, so they use the words that a pilot would type. */
export const CHAPTERS = [
  {
    id: 'overview',
    no: '01',
    part: 'start',
    title: 'What this is',
    blurb: 'The life of a job, the two career paths and a tour of every page',
  },
  {
    id: 'sim-link',
    no: '02',
    part: 'start',
    title: 'Connecting to your sim',
    blurb: 'What the link does, MSFS or X-Plane on this machine, and reading its status',
  },
  {
    id: 'bridge',
    no: '03',
    part: 'start',
    title: 'The Bridge',
    blurb: 'Flying from a Mac or a second PC: install, connect and diagnose',
  },
  {
    id: 'first-flight',
    no: '04',
    part: 'start',
    title: 'Your first flight',
    blurb: 'From a new career to the first line in your logbook',
  },
  {
    id: 'charter',
    no: '05',
    part: 'work',
    title: 'The charter board',
    blurb: 'Where contracts come from, refreshing, deadlines and filters',
  },
  {
    id: 'own-aircraft',
    no: '06',
    part: 'work',
    title: 'Flying your own aircraft',
    blurb: 'The board that pays you for owning, and what travel and ferries cost',
  },
  {
    id: 'airlines',
    no: '07',
    part: 'work',
    title: 'Airlines',
    blurb: 'Applying, signing a contract, your pay and the price of resigning',
  },
  {
    id: 'rotation',
    no: '08',
    part: 'work',
    title: 'The rotation',
    blurb: 'Schedule blocks, how to skip a leg, regenerating and custom routes',
  },
  {
    id: 'dispatch',
    no: '09',
    part: 'flying',
    title: 'Briefing and dispatch',
    blurb: 'Linking SimBrief, what a flight plan brings and flying without one',
  },
  {
    id: 'live-flight',
    no: '10',
    part: 'flying',
    title: 'The live flight',
    blurb: 'The page you fly with, its moving map and starting the clock',
  },
  {
    id: 'completion',
    no: '11',
    part: 'flying',
    title: 'Completion',
    blurb: 'Ending, releasing or cancelling a flight, and the Operations Center',
  },
  {
    id: 'scoring',
    no: '12',
    part: 'flying',
    title: 'Scoring',
    blurb: 'Landing rate, punctuality and discipline, and what the score changes',
  },
  {
    id: 'progression',
    no: '13',
    part: 'career',
    title: 'Miles and ranks',
    blurb: 'The level curve, where miles come from and the two rank ladders',
  },
  {
    id: 'ratings',
    no: '14',
    part: 'career',
    title: 'Type ratings',
    blurb: 'The ladder, what a rating covers, check rides and cheaper ways up',
  },
  {
    id: 'reputation',
    no: '15',
    part: 'career',
    title: 'Standing',
    blurb: 'What moves your reputation, what it unlocks and how to recover',
  },
  {
    id: 'money',
    no: '16',
    part: 'career',
    title: 'Money and fleet',
    blurb: 'The ledger, buying and selling aircraft, and the hangar',
  },
  {
    id: 'inbox',
    no: '17',
    part: 'living',
    title: 'Inbox and news',
    blurb: 'Mail that wants a decision, and what happens if you ignore it',
  },
  {
    id: 'settings',
    no: '18',
    part: 'living',
    title: 'Settings, careers and backups',
    blurb: 'Every setting, the three career slots, career files and updates',
  },
  {
    id: 'troubleshooting',
    no: '19',
    part: 'living',
    title: 'Troubleshooting',
    blurb: 'Symptoms, where to look, and things that only seem broken',
  },
] as const;

export type ManualChapter = (typeof CHAPTERS)[number];
export type ChapterId = ManualChapter['id'];

/**
 * The fallback to the first chapter covers an id that gets past the type check at run time, and it
 * also removes `undefined` from the result of `find`. Callers therefore always receive an entry of
 * CHAPTERS itself, not a copy, which chapterAfter depends on.
 */
export function chapterMeta(id: ChapterId): ManualChapter {
  return CHAPTERS.find((chapter) => chapter.id === id) ?? CHAPTERS[0];
}

/**
 * Keeps reading order, since `filter` does: 'career' gives progression, ratings, reputation,
 * money. A chapter whose part matches no id in PARTS would never be returned for a valid argument.
 */
export function chaptersInPart(part: ManualPart['id']): ManualChapter[] {
  return CHAPTERS.filter((chapter) => chapter.part === part);
}

export function chapterAfter(id: ChapterId): ManualChapter | null {
  // `indexOf` compares by identity and finds the entry because chapterMeta returns the array's own
  // object. For 'settings' the index is 17, so the result is 'troubleshooting' at 18; for
  // 'troubleshooting' itself, index 19 is past the end and becomes null.
  return CHAPTERS[CHAPTERS.indexOf(chapterMeta(id)) + 1] ?? null;
}
