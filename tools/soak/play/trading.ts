/*
 * Buys, sells and looks after aircraft, reading the shop afresh on each turn so that ids are
 * current. `trade` tries a sale first, then tops up money, then buys, and stops at the first that
 * applies.
 */
import { call } from '../rigs/Rig.ts';
import type { Move } from './Player.ts';

const LARGEST_FLEET = 6;

export const trade: Move = async (player, pilot) => {
  const { rig, rng } = player;
  const { owned, used, allAircraft } = await rig.ask('aircraft-shop:list');
  const mine = rng.pick(owned);
  // The chance of selling grows with the fleet: with none owned nothing is sold, and with six a
  // sale is certain, which keeps the fleet small.
  if (mine && rng.int(1, LARGEST_FLEET) <= owned.length) return call('aircraft-shop:sell', mine.id);
  if (pilot.money < 1_000_000) return call('pilot:adjust-money', rng.int(1, 9_000_000));
  const listing = rng.pick(used);
  if (listing && player.chance(0.5)) return call('aircraft-shop:buy-used', { listingId: listing.id });
  // The first aircraft in the shop joins the licensed types, so a type the pilot may not fly can
  // be asked for.
  return call('aircraft-shop:buy-new', { aircraftCode: rng.pick([...pilot.licenses, allAircraft[0]?.code]) ?? '' });
};

export const tendFleet: Move = async (player) => {
  const { rig, rng } = player;
  const mine = rng.pick((await rig.ask('aircraft-shop:list')).owned);
  if (!mine) return call('aircraft-shop:refresh-used');
  return rng.pick([
    call('aircraft-shop:ferry', { ownedId: mine.id, destinationIcao: player.anyIcao() }),
    call('aircraft-shop:rename', mine.id, { name: 'Heron', registration: `PH-AB${rng.pick(['A', 'B', 'C'])}` }),
  ]);
};
