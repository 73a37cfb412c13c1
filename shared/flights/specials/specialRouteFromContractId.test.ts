/*
 * Checks that a contract id leads back to its special job, with hand-picked ids first and then the
 * whole catalogue.
 */
import { expect, test } from 'vitest';
import { specialRouteFromContractId } from './specialRouteFromContractId.ts';
import { SPECIAL_ROUTES } from './tables/specialRoutes.ts';

// The suffix is optional, but the direction, the upper-case prefix and both airports matter. With
// the arrival left out, arrIcao is undefined and matches no job.
test.each([
  ['SPC-BIAR-BIRK-x1y2z3', 'akureyri-foal'],
  ['SPC-BIAR-BIRK', 'akureyri-foal'],
  ['SPC-BIRK-BIAR-x1y2z3', undefined],
  ['CHT-BIAR-BIRK-x1y2z3', undefined],
  ['spc-BIAR-BIRK-x1y2z3', undefined],
  ['SPC-BIAR', undefined],
])('%s names the job %s', (contractId, id) => {
  // The lookup returns null for an unknown id, and the optional chaining turns that into the
  // undefined of the table.
  expect(specialRouteFromContractId(contractId)?.id).toBe(id);
});

test('every job is found again from its own contract id', () => {
  // This holds only while no two jobs share a departure and arrival, since the lookup stops at the
  // first match.
  const found = SPECIAL_ROUTES.map(({ depIcao, arrIcao }) => specialRouteFromContractId(`SPC-${depIcao}-${arrIcao}-x`));
  expect(found).toEqual(SPECIAL_ROUTES);
});
