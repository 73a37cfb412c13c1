/*
 * Draws a tinted box with an optional icon, title, action and dismiss button around its message.
 * The tone decides the tint and, unless the caller gives an icon, the icon too. It keeps no state:
 * dismissing just calls `onDismiss`, and the caller has to stop rendering the notice.
 */
import { CircleAlert, CircleCheck, Info, TriangleAlert, X } from 'lucide-react';
import type { ReactNode, Ref } from 'react';
import { cx } from '../cx.ts';
import { IconButton } from '../IconButton.tsx';
import { TONE_TINT, type Tone } from '../tone.ts';

/**
 * Tones left out here fall back to the info icon.
 */
const ICONS: Partial<Record<Tone, ReactNode>> = {
  success: <CircleCheck />,
  warning: <TriangleAlert />,
  shortfall: <TriangleAlert />,
  danger: <CircleAlert />,
};

interface NoticeProps {
  tone?: Tone;
  title?: ReactNode;
  /** The tone's own icon when not given; null for none. */
  icon?: ReactNode;
  action?: ReactNode;
  onDismiss?: () => void;
  /** Give one when the notice appears in answer to something and should be announced. */
  role?: 'alert' | 'status';
  ref?: Ref<HTMLDivElement>;
  className?: string;
  children?: ReactNode;
}

/**
 * The default icon reads `tone`, so `tone` must stay ahead of it in the parameters. Defaults apply
 * to undefined alone, which is why null can mean no icon. With a title the children become a
 * spaced body below it; without one they stand directly in the box.
 */
export function Notice({
  tone = 'accent',
  title,
  icon = ICONS[tone] ?? <Info />,
  action,
  onDismiss,
  role,
  ref,
  className,
  children,
}: NoticeProps) {
  return (
    <div
      ref={ref}
      role={role}
      className={cx('flex items-start gap-2 rounded-xl border px-3.5 py-2.5 text-note', TONE_TINT[tone], className)}
    >
      {icon && <span className="mt-0.5 shrink-0 [&_svg]:size-4">{icon}</span>}
      <div className="min-w-0 flex-1 wrap-break-word">
        {title && <div className="font-semibold">{title}</div>}
        {title ? children && <div className="mt-0.5 text-body">{children}</div> : children}
      </div>
      {action && <div className="-my-1 flex shrink-0 items-center gap-2 self-center">{action}</div>}
      {onDismiss && (
        <IconButton label="Dismiss" icon={<X />} size="sm" onClick={onDismiss} className="-my-1 -mr-2 text-current" />
      )}
    </div>
  );
}
