/*
 * Draws the way out of the wizard, or nothing when no handler is given, so callers can place it
 * without checking first whether leaving is possible.
 */
import { ArrowLeft } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';

export interface CancelOptions {
  /** Without it, the wizard cannot be left. */
  onCancel?: () => void;
  cancelLabel?: string;
}

export function CancelButton({
  onCancel,
  cancelLabel = 'Back to careers',
  className,
}: CancelOptions & { className: string }) {
  if (!onCancel) return null;
  return (
    <Button variant="ghost" icon={<ArrowLeft />} onClick={onCancel} className={cx('-ml-3 self-start', className)}>
      {cancelLabel}
    </Button>
  );
}
