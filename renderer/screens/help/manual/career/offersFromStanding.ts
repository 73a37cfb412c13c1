import { SPECIAL_ROUTES } from '#shared/flights/specials/tables/specialRoutes.ts';

/** The least standing at which any job is offered by mail. */
export const OFFERS_FROM_STANDING = Math.min(...SPECIAL_ROUTES.map(({ minReputation }) => minReputation));
