import { ArrowDownToLine, BadgeDollarSign, Mail, RadioTower, Star, TriangleAlert, X } from 'lucide-react';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import type { Tone } from '#renderer/ui/tone.ts';
import type { ToastKind, ToastNotification } from './toast.ts';

interface ToastCardProps {
  notification: ToastNotification;
  /** Null keeps the toast until the player deals with it. */
  durationMs: number | null;
  onDismiss: () => void;
  onOpen: () => void;
}

const EXIT_MS = 180;

const ACCENT: Record<ToastKind, { icon: ReactNode; tone: Tone }> = {
  mail: { icon: <Mail />, tone: 'accent' },
  money: { icon: <BadgeDollarSign />, tone: 'success' },
  occ: { icon: <RadioTower />, tone: 'accent' },
  expiry: { icon: <TriangleAlert />, tone: 'warning' },
  reputation: { icon: <Star />, tone: 'accent' },
  update: { icon: <ArrowDownToLine />, tone: 'accent' },
};

/** Calls back once after `delayMs`; a new delay starts the countdown again and null cancels it. */
function useCountdown(delayMs: number | null, onElapsed: () => void): void {
  const elapse = useEffectEvent(onElapsed);
  useEffect(() => {
    if (delayMs === null) return;
    const timer = setTimeout(() => elapse(), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs]);
}

export function ToastCard({
  notification: { kind, title, body, amount },
  durationMs,
  onDismiss,
  onOpen,
}: ToastCardProps) {
  const { currency } = useFormat();
  const [leaving, setLeaving] = useState(false);
  useCountdown(durationMs, () => setLeaving(true));
  useCountdown(leaving ? EXIT_MS : null, onDismiss);

  return (
    <li
      className={cx(
        'pointer-events-auto relative rounded-xl border bg-surface shadow-lifted transition-[opacity,translate] duration-200 starting:translate-x-4 starting:opacity-0',
        leaving && 'translate-x-4 opacity-0',
      )}
    >
      <button
        type="button"
        onClick={onOpen}
        className="flex w-full items-center gap-3 rounded-[inherit] p-3 pr-10 text-left transition-colors hover:bg-raised/55"
      >
        <IconTile {...ACCENT[kind]} />
        <span className="min-w-0">
          <span
            className={cx('block truncate font-semibold', amount === undefined ? 'text-strong' : 'figure text-cash')}
          >
            {amount === undefined ? title : `+${currency(amount)}`}
          </span>
          <span className="block truncate text-xs text-subtle">{body}</span>
        </span>
      </button>
      <IconButton
        label="Dismiss"
        icon={<X />}
        size="sm"
        onClick={() => setLeaving(true)}
        className="absolute top-1.5 right-1.5"
      />
    </li>
  );
}
