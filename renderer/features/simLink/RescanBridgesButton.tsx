import { RefreshCw } from 'lucide-react';
import { simApi } from '#renderer/data/clients.ts';
import { useAction } from '#renderer/data/useAction.ts';
import { Button } from '#renderer/ui/Button.tsx';

/** How long the answers to a fresh network query are given to arrive; they come as pushes. */
const SETTLE_MS = 600;

async function rescan(): Promise<void> {
  await simApi.rescanBridges();
  await new Promise((resolve) => setTimeout(resolve, SETTLE_MS));
}

export function RescanBridgesButton({ className }: { className?: string }) {
  const { run, busy, error } = useAction(rescan);
  const idleLabel = error ? 'Scan failed, retry' : 'Rescan network';
  return (
    <Button
      size="sm"
      icon={<RefreshCw />}
      busy={busy}
      title={error ?? undefined}
      className={className}
      onClick={() => run()}
    >
      {busy ? 'Scanning…' : idleLabel}
    </Button>
  );
}
