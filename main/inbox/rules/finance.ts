/*
 * Turns three money events into inbox mail: a balance running low, an aircraft bought and an
 * aircraft sold. The low-balance caution is a latch kept in the settings, so whether it goes out
 * depends on earlier calls as well as on the balance. The other two keep no state here and take
 * their figures from the record handed in.
 */
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { INBOX_LOW_BALANCE_CLEAR, INBOX_LOW_BALANCE_THRESHOLD } from '#shared/balancing/inbox/thresholds.ts';
import type { AircraftSale } from '#shared/market/aircraftShop.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import type { Mailroom } from '../delivery/Mailroom.ts';
import { aircraftNameOf } from './lookups.ts';

/** After one caution the bank stays quiet until the balance has properly recovered. */
export function maybeDeliverFinance(mailroom: Mailroom, { money: balance }: Pilot): void {
  const { settings } = mailroom.repos;
  if (settings.get('inbox.low_balance_warned') === 'on') {
    // A balance exactly at the clear mark re-arms the caution, but the mail itself has to wait for
    // a later call.
    if (balance >= INBOX_LOW_BALANCE_CLEAR) settings.set('inbox.low_balance_warned', 'off');
  } else if (balance < INBOX_LOW_BALANCE_THRESHOLD && mailroom.deliverWithMeta('mail-low-balance', { balance })) {
    // Set only once the delivery reports success, so a caution that did not go out is tried again.
    settings.set('inbox.low_balance_warned', 'on');
  }
}

export function deliverPurchaseMail(mailroom: Mailroom, owned: OwnedAircraft): void {
  const { id, aircraftCode, registration, purchasePrice, purchasedAt } = owned;
  const aircraftName = owned.name || aircraftNameOf(mailroom.repos, aircraftCode);
  mailroom.deliverOnce('mail-aircraft-purchased', {
    // The id alone will not do: that of a sold aircraft is given out again.
    key: `${id}:${purchasedAt}`,
    ownedId: id,
    aircraftCode,
    aircraftName,
    registration,
    price: purchasePrice,
  });
}

export function deliverSaleMail(mailroom: Mailroom, { aircraftCode, registration, salePrice }: AircraftSale): void {
  const aircraftName = aircraftNameOf(mailroom.repos, aircraftCode);
  mailroom.deliverWithMeta('mail-aircraft-sold', { aircraftCode, aircraftName, registration, salePrice });
}
