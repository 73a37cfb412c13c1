import { useState } from 'react';
import { aircraftShopApi } from '#renderer/data/clients.ts';
import { useAction } from '#renderer/data/useAction.ts';
import type { Offer } from './offer.ts';

/** As typed; the main process trims both and fills in a blank registration. */
export interface PurchaseChoice {
  name: string;
  registration: string;
}

export type Purchase = ReturnType<typeof usePurchase>;

/** The way from looking at an offer, through the buy dialog, to owning it. */
export function usePurchase(onBought: () => Promise<unknown>) {
  const [step, setStep] = useState<{ dialog: 'detail' | 'buy'; offer: Offer } | null>(null);
  const [confirmed, setConfirmed] = useState(step);
  const {
    run: confirmPurchase,
    busy,
    error,
    clearError,
  } = useAction(async ({ aircraft, listing }: Offer, choice: PurchaseChoice) => {
    setConfirmed(step);
    if (listing) await aircraftShopApi.buyUsed({ listingId: listing.id, ...choice });
    else await aircraftShopApi.buyNew({ aircraftCode: aircraft.code, ...choice });
    // Another dialog may be open by now.
    setStep((open) => (open === step ? null : open));
    await onBought();
  });

  function goTo(next: typeof step): void {
    clearError();
    setStep(next);
  }

  return {
    step,
    busy,
    error: step === confirmed ? error : null,
    confirmPurchase,
    view: (offer: Offer) => goTo({ dialog: 'detail', offer }),
    buy: (offer: Offer) => goTo({ dialog: 'buy', offer }),
    close: () => goTo(null),
  };
}
