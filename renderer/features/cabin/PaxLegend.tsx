import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';

/** One key of a seat map's legend. Without a colour it stands for an empty seat. */
export function PaxLegend({ color, label }: { color?: string; label: string }) {
  return (
    <Eyebrow as="span" className="flex items-center gap-1.5">
      <span
        className={cx('size-2.5 rounded-[3px]', !color && 'border border-faint bg-canvas')}
        style={{ backgroundColor: color }}
      />
      {label}
    </Eyebrow>
  );
}
