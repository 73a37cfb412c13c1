/*
 * Lays out one list item with its leading content, two lines of text, a short bar and a figure. It
 * renders an li, so the caller supplies the surrounding list.
 */
import type { ReactNode } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { TONE_TEXT, TONE_TINT, type Tone } from '#renderer/ui/tone.ts';

interface MarkRowProps {
  name: string;
  detail: string;
  /**
   * Sets the bar alone. The figure is passed separately and may use another scale.
   */
  percent: number;
  figure: ReactNode;
  tone?: Tone;
  /**
   * Tints the row and makes the name bolder. The bar and the figure take their colour from tone,
   * so a caller sets both.
   */
  failed?: boolean;
  /** What leads the row. */
  children: ReactNode;
}

/** One line of the examiner's sheet: an area's weight before the flight, its mark afterwards. */
export function MarkRow({ name, detail, percent, figure, tone = 'accent', failed = false, children }: MarkRowProps) {
  return (
    <li className={cx('flex items-center gap-2.5 rounded-xl border px-3 py-2', failed && TONE_TINT.shortfall)}>
      {children}
      <div className="min-w-0 flex-1">
        <div className={cx('text-note text-strong', failed ? 'font-semibold' : 'font-medium')}>{name}</div>
        <div className="text-mini text-subtle">{detail}</div>
      </div>
      <ProgressBar percent={percent} tone={tone} className="w-12 shrink-0" />
      <span className={cx('figure w-7 text-right text-note font-bold', TONE_TEXT[tone])}>{figure}</span>
    </li>
  );
}
