import { cx } from '#renderer/ui/cx.ts';
import { Figure } from '#renderer/ui/figures/Figure.tsx';

interface RowStatProps {
  label: string;
  value: string | number;
  sub?: string;
  tone?: 'success' | 'danger';
  /** Ordinary lettering, for a title. */
  plain?: boolean;
}

/** A figure of a row or of the employment pass. No line of it wraps, so that rows keep their height. */
export function RowStat({ label, value, sub, tone, plain = false }: RowStatProps) {
  return (
    <Figure label={label} tone={tone} className="*:truncate @max-4xl:*:first:tracking-wider">
      <div className={cx('truncate', plain && 'font-sans')}>{value}</div>
      <div className="h-4 truncate font-sans text-xs font-normal text-subtle">{sub}</div>
    </Figure>
  );
}
