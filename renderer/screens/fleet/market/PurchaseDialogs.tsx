/*
 * Shows one dialog at a time for the current purchase step: the detail dialog, whose buy action
 * moves the same offer on, or the buy dialog, which confirms that offer with the choice made in
 * it.
 */
import type { Pilot } from '#shared/pilot/pilot.ts';
import { AircraftDetailModal } from './AircraftDetailModal.tsx';
import { BuyAircraftModal } from './BuyAircraftModal.tsx';
import type { Purchase } from './usePurchase.ts';

interface PurchaseDialogsProps {
  purchase: Purchase;
  ratedCodes: ReadonlySet<string>;
  pilot: Pilot;
}

export function PurchaseDialogs({ purchase, ratedCodes, pilot }: PurchaseDialogsProps) {
  // Without a step there is no offer to show, so neither dialog is mounted.
  if (!purchase.step) return null;
  const { dialog, offer } = purchase.step;
  return dialog === 'detail' ? (
    <AircraftDetailModal
      offer={offer}
      hasRating={ratedCodes.has(offer.aircraft.code)}
      onClose={purchase.close}
      onBuy={() => purchase.buy(offer)}
    />
  ) : (
    <BuyAircraftModal
      offer={offer}
      pilot={pilot}
      busy={purchase.busy}
      error={purchase.error}
      onCancel={purchase.close}
      onConfirm={(choice) => purchase.confirmPurchase(offer, choice)}
    />
  );
}
