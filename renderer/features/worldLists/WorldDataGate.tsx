import type { ReactNode } from 'react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { LoadPlaceholder } from '#renderer/ui/status/LoadPlaceholder.tsx';

/** Holds back a page's body until the world data has loaded, and says why when it could not. */
export function WorldDataGate({ children }: { children: ReactNode }) {
  const world = useWorldData();
  return world.isLoading || world.error ? <LoadPlaceholder label="Loading the world data" load={world} /> : children;
}
