import { useEffect, useEffectEvent } from 'react';

type Subscribe<Args extends unknown[]> = (listener: (...args: Args) => void) => () => void;

/** Listens to a push while mounted, always with the latest `listener`: `usePush(inboxApi.onChanged, refetch)`. */
export function usePush<Args extends unknown[]>(subscribe: Subscribe<Args>, listener: (...args: Args) => void): void {
  const onPush = useEffectEvent(listener);
  useEffect(() => subscribe((...args) => onPush(...args)), [subscribe]);
}
