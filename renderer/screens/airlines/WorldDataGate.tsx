import type { ReactNode } from 'react';
import { cleanIpcError } from '#renderer/data/cleanIpcError.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { Spinner } from '#renderer/ui/status/Spinner.tsx';

/** Holds back a page's body until the world data has loaded, and says why when it could not. */
export function WorldDataGate({ children }: { children: ReactNode }) {
  const { isLoading, error } = useWorldData();
  if (error) return <ActionErrorBanner message={cleanIpcError(error)} />;
  if (!isLoading) return children;
  return (
    <CenteredMessage>
      <Spinner label="Loading the world data" className="size-6" />
    </CenteredMessage>
  );
}
