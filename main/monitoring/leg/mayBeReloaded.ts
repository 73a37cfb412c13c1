import { exactDistanceNm } from '#shared/geo/distance.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

const MAX_GAP_MS = 5_000;
const MAX_JUMP_NM = 1;

/**
 * Whether the simulator may have loaded another flight between two frames. A lost link proves nothing either way: a
 * Bridge stays connected when its simulator dies.
 */
export function mayBeReloaded(earlier: SimSnapshot, later: SimSnapshot): boolean {
  const jumpNm = exactDistanceNm(earlier.latitude, earlier.longitude, later.latitude, later.longitude);
  return later.timestamp - earlier.timestamp > MAX_GAP_MS || jumpNm > MAX_JUMP_NM;
}
