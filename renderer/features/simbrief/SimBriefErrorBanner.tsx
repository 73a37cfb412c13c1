/*
 * Shows a SimBrief problem as a dismissible notice, in one of two forms chosen by `error.kind`.
 */
import { ExternalLink, FileText } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import type { DispatchError } from './simBriefExchange.ts';

interface SimBriefErrorBannerProps {
  error: DispatchError;
  onDismiss: () => void;
  onOpenDispatch: () => void;
}

export function SimBriefErrorBanner({ error, onDismiss, onOpenDispatch }: SimBriefErrorBannerProps) {
  if (error.kind === 'error') {
    return (
      <Notice role="alert" tone="danger" title={error.title} onDismiss={onDismiss}>
        {error.detail}
      </Notice>
    );
  }
  // What remains is `no-ofp`: a status rather than an alert, with a button that opens SimBrief,
  // since a plan has to be generated there before a fetch can succeed.
  return (
    <Notice role="status" tone="warning" icon={<FileText />} title={error.title} onDismiss={onDismiss}>
      <p>{error.detail}</p>
      <Button size="sm" icon={<ExternalLink />} onClick={() => onOpenDispatch()} className="mt-2">
        Open SimBrief
      </Button>
    </Notice>
  );
}
