import type { ThankYouLetters } from '../thankYouLetter.ts';
import { EXCELLENT_THANKS } from './thanks/excellent.ts';
import { FAIR_THANKS } from './thanks/fair.ts';
import { TRUSTED_THANKS } from './thanks/trusted.ts';

/** One letter for each special route, answering its story. */
export const SPECIAL_THANKS: ThankYouLetters = { ...FAIR_THANKS, ...TRUSTED_THANKS, ...EXCELLENT_THANKS };
