import type { SpecialRoute } from '../specialRoute.ts';
import { EXCELLENT_ROUTES } from './routes/excellent.ts';
import { FAIR_ROUTES } from './routes/fair.ts';
import { TRUSTED_ROUTES } from './routes/trusted.ts';

/** Ordered by tier, then by id. */
export const SPECIAL_ROUTES: readonly SpecialRoute[] = [...FAIR_ROUTES, ...TRUSTED_ROUTES, ...EXCELLENT_ROUTES];
