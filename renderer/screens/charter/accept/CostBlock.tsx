/*
 * Renders one cost as a notice with a title, a subtitle and a formatted amount, coloured by
 * whether the pilot can pay.
 */
import { TriangleAlert } from 'lucide-react';
import type { ReactNode } from 'react';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { TONE_TEXT } from '#renderer/ui/tone.ts';

interface CostBlockProps {
  /**
   * Decided by the caller; the block never compares the amount with a balance.
   */
  affordable: boolean;
  icon: ReactNode;
  title: string;
  subtitle: string;
  label: string;
  amount: number;
  children?: ReactNode;
}

/** One thing that must be paid for before a job can start. */
export function CostBlock({ affordable, icon, title, subtitle, label, amount, children }: CostBlockProps) {
  const format = useFormat();
  // One tone drives both the notice and the amount. When the cost is out of reach, the warning
  // triangle also replaces the caller's icon.
  const tone = affordable ? 'warning' : 'danger';
  return (
    <Notice tone={tone} icon={affordable ? icon : <TriangleAlert />} title={title}>
      <p className="text-xs text-muted">{subtitle}</p>
      <p className="mt-2 flex items-baseline justify-between gap-4">
        {label} <span className={cx('figure font-semibold', TONE_TEXT[tone])}>{format.currency(amount)}</span>
      </p>
      {children}
    </Notice>
  );
}
