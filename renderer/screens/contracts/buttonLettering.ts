/** The buttons of the paperwork are lettered like its captions. */
export const CAPITALS = 'figure text-mini font-bold tracking-wider uppercase';
