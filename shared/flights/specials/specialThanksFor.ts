/*
 * Looks up the thank-you letter for a special job by its route id.
 */
import { SPECIAL_THANKS } from './tables/specialThanks.ts';
import type { ThankYouLetter } from './thankYouLetter.ts';

/**
 * A Map knows only the entries put into it, so an id such as 'constructor' finds nothing instead
 * of an inherited object property.
 */
const LETTERS = new Map(Object.entries(SPECIAL_THANKS));

export function specialThanksFor(routeId: string): ThankYouLetter | null {
  return LETTERS.get(routeId) ?? null;
}
