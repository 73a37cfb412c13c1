import { useState } from 'react';
import { aircraftShopApi } from '#renderer/data/clients.ts';
import { useAction } from '#renderer/data/useAction.ts';

/** The parts of the dialog that start requests. Each shows its own refusal. */
type Part = 'name' | 'registration' | 'ferry' | 'sale';

interface Reloads {
  reloadShop: () => Promise<unknown>;
  reloadAfterPayment: () => Promise<unknown>;
}

export type OwnedActions = ReturnType<typeof useOwnedActions>;

/** The selected aircraft and what can be done to it. It outlives the dialog, which may close on a running request. */
export function useOwnedActions({ reloadShop, reloadAfterPayment }: Reloads) {
  const [selectedId, setSelectedId] = useState<number | null>(null);
  const [asker, setAsker] = useState<{ ownedId: number; part: Part } | null>(null);
  const { run, busy, error, clearError } = useAction((by: typeof asker, request: () => Promise<void>) => {
    setAsker(by);
    return request();
  });

  return {
    selectedId,
    busy,
    clearError,
    errorOf: (part: Part) => (asker?.part === part && asker.ownedId === selectedId ? error : null),
    select(ownedId: number | null): void {
      clearError();
      setSelectedId(ownedId);
    },
    renameOwned: (ownedId: number, field: 'name' | 'registration', text: string, onSaved: () => void) =>
      run({ ownedId, part: field }, async () => {
        await aircraftShopApi.rename(ownedId, { [field]: text });
        await reloadShop();
        onSaved();
      }),
    ferryOwned: (ownedId: number, destinationIcao: string, onMoved: () => void) =>
      run({ ownedId, part: 'ferry' }, async () => {
        await aircraftShopApi.ferry({ ownedId, destinationIcao });
        await reloadAfterPayment();
        onMoved();
      }),
    sellOwned: (ownedId: number) =>
      run({ ownedId, part: 'sale' }, async () => {
        await aircraftShopApi.sell(ownedId);
        // Another aircraft may be open by now.
        setSelectedId((open) => (open === ownedId ? null : open));
        await reloadAfterPayment();
      }),
  };
}
