/*
 * Offers the two SimBrief operations side by side. Both buttons are disabled while either runs,
 * since they share one `busy` value, but only the running one changes its label; `hasOfp` merely
 * turns "Fetch" into "Refresh".
 */
import { Download, ExternalLink } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';
import type { SimBriefDispatchState } from './useSimBriefDispatch.ts';

export function SimBriefActions({ simbrief, hasOfp }: { simbrief: SimBriefDispatchState; hasOfp: boolean }) {
  const { busy, openDispatch, fetchOfp } = simbrief;
  const fetchLabel = hasOfp ? 'Refresh OFP' : 'Fetch OFP';
  return (
    <div className="grid grid-cols-2 gap-2">
      <Button icon={<ExternalLink />} disabled={busy !== null} onClick={openDispatch}>
        {busy === 'open' ? 'Opening…' : 'Open SimBrief'}
      </Button>
      <Button icon={<Download />} disabled={busy !== null} onClick={fetchOfp}>
        {busy === 'fetch' ? 'Fetching…' : fetchLabel}
      </Button>
    </div>
  );
}
