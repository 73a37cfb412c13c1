/*
 * Shows a failed action's message as a dismissible alert. The message is also the key, so a
 * different text mounts a new notice and calls the ref again.
 */
import { bringIntoView } from '../bringIntoView.ts';
import { cx } from '../cx.ts';
import { Notice } from './Notice.tsx';

interface ActionErrorBannerProps {
  message: string;
  onDismiss?: () => void;
  className?: string;
}

export function ActionErrorBanner({ message, onDismiss, className }: ActionErrorBannerProps) {
  return (
    <Notice
      key={message}
      ref={bringIntoView}
      role="alert"
      tone="danger"
      onDismiss={onDismiss}
      className={cx('scroll-my-3 bg-danger/15 dark:text-danger-bright', className)}
    >
      {message}
    </Notice>
  );
}
