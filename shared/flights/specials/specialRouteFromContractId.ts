import type { SpecialRoute } from './specialRoute.ts';
import { SPECIAL_ROUTES } from './tables/specialRoutes.ts';

/** The special job behind an id of the form SPC-BIAR-BIRK-…; null for every other id. */
export function specialRouteFromContractId(id: string): SpecialRoute | null {
  const [prefix, depIcao, arrIcao] = id.split('-');
  if (prefix !== 'SPC') return null;
  return SPECIAL_ROUTES.find((route) => route.depIcao === depIcao && route.arrIcao === arrIcao) ?? null;
}
