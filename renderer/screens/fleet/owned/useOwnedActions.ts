import { useState } from 'react';
import { aircraftShopApi } from '#renderer/data/clients.ts';
import { useAction } from '#renderer/data/useAction.ts';

/** The part of the dialog that started a request, and that shows its refusal. */
type Asker = 'name' | 'registration' | 'ferry' | 'sale';

interface Reloads {
  reloadShop: () => Promise<unknown>;
  reloadAfterPayment: () => Promise<unknown>;
}

export type OwnedActions = ReturnType<typeof useOwnedActions>;

/** The selected aircraft and what can be done to it. It outlives the dialog, which may close on a running request. */
export function useOwnedActions({ reloadShop, reloadAfterPayment }: Reloads) {
  const [selectedId, setSelectedId] = useState<number | null>(null);
  const [asker, setAsker] = useState<Asker | null>(null);
  const { run, busy, error, clearError } = useAction((by: Asker, request: () => Promise<void>) => {
    setAsker(by);
    return request();
  });

  return {
    selectedId,
    busy,
    clearError,
    errorOf: (part: Asker) => (part === asker ? error : null),
    select(ownedId: number | null): void {
      clearError();
      setSelectedId(ownedId);
    },
    renameOwned: (ownedId: number, field: 'name' | 'registration', text: string, onSaved: () => void) =>
      run(field, async () => {
        await aircraftShopApi.rename(ownedId, { [field]: text });
        await reloadShop();
        onSaved();
      }),
    ferryOwned: (ownedId: number, destinationIcao: string, onMoved: () => void) =>
      run('ferry', async () => {
        await aircraftShopApi.ferry({ ownedId, destinationIcao });
        await reloadAfterPayment();
        onMoved();
      }),
    sellOwned: (ownedId: number) =>
      run('sale', async () => {
        await aircraftShopApi.sell(ownedId);
        setSelectedId(null);
        await reloadAfterPayment();
      }),
  };
}
