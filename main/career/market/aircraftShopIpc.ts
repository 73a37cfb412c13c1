/*
 * Connects the aircraft shop's request channels to the functions that read, buy, sell, rename and
 * ferry, with zod schemas for their input. Purchases and sales are also reported to the inbox,
 * after the work itself has succeeded. Listing, refreshing, renaming and ferrying tell the inbox
 * nothing from here.
 */
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftPurchaseResult } from '#shared/market/aircraftShop.ts';
import type { CareerInbox } from '../ports.ts';
import { getAircraftShop, refreshUsedMarket } from './aircraftShop.ts';
import { buyNewAircraft, buyUsedAircraft } from './buyAircraft.ts';
import { ferryAircraft, renameAircraft, sellAircraft } from './ownedAircraft.ts';

const ownedId = z.number().int();
/**
 * When buying, either field may be null or left out.
 */
const naming = { name: z.string().nullish(), registration: z.string().nullish() };
const buyNewInput = z.object({ aircraftCode: z.string(), ...naming });
const buyUsedInput = z.object({ listingId: z.string(), ...naming });
/**
 * Unlike when buying, a null registration is rejected: it can be changed or left out, but not
 * cleared. A name may be null.
 */
const renameInput = z.object({ name: z.string().nullish(), registration: z.string().optional() });
const ferryInput = z.object({ ownedId, destinationIcao: z.string() });

type ShopInbox = Pick<CareerInbox, 'onAircraftBought' | 'onAircraftSold' | 'onGameEvent'>;

export function registerAircraftShopIpc(repos: Repositories, inbox: ShopInbox): void {
  // The purchase is an argument, so it has finished before this runs, and a refused purchase
  // throws without any notice going out.
  const announce = (purchase: AircraftPurchaseResult) => {
    inbox.onAircraftBought(purchase.owned);
    inbox.onGameEvent('aircraftPurchased');
    return purchase;
  };

  handle('aircraft-shop:list', [], () => getAircraftShop(repos));
  handle('aircraft-shop:refresh-used', [], () => refreshUsedMarket(repos));
  handle('aircraft-shop:buy-new', [buyNewInput], (input) => announce(buyNewAircraft(repos, input)));
  handle('aircraft-shop:buy-used', [buyUsedInput], (input) => announce(buyUsedAircraft(repos, input)));
  handle('aircraft-shop:sell', [ownedId], (id) => {
    // Selling comes first, so a refused sale is not reported.
    const sale = sellAircraft(repos, id);
    inbox.onAircraftSold(sale);
    return sale;
  });
  handle('aircraft-shop:rename', [ownedId, renameInput], (id, input) => renameAircraft(repos, id, input));
  handle('aircraft-shop:ferry', [ferryInput], (input) => ferryAircraft(repos, input));
}
