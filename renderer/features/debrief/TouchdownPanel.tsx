/*
 * Shows the touchdown rate next to a grid of facts that arrive already worded. The landing is
 * scored here from descent rate and G force, and that score sets the colour and the verdict under
 * the figure. The number itself counts up from zero when it appears.
 */
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { debriefTone } from '#renderer/ui/score/debriefTone.ts';
import { signOf } from '#renderer/ui/score/signOf.ts';
import { scoreLanding } from '#shared/flights/scoring/landing.ts';
import { round } from '#shared/math/rounding.ts';
import type { Fact } from './debriefWording.ts';
import { useCountFromZero } from './useCountFromZero.ts';

interface TouchdownPanelProps {
  fpm: number | null;
  gForce: number | null;
  facts: readonly Fact[];
}

/**
 * Without a measured rate the whole left block is dropped and the facts take the full width.
 * Labels serve as keys, so they must differ within `facts`.
 */
export function TouchdownPanel({ fpm, gForce, facts }: TouchdownPanelProps) {
  return (
    <div className="flex items-center gap-6 border-b bg-raised/60 px-6 py-4 low:py-2.5">
      {fpm !== null && <TouchdownRate fpm={fpm} gForce={gForce} />}
      <dl className="grid min-w-0 flex-1 grid-cols-3 gap-x-4 gap-y-3">
        {facts.map(({ label, value }) => (
          <div key={label} className="*:truncate">
            <Eyebrow as="dt">{label}</Eyebrow>
            <dd className="figure font-bold text-strong">{value}</dd>
          </div>
        ))}
      </dl>
    </div>
  );
}

function TouchdownRate({ fpm, gForce }: { fpm: number; gForce: number | null }) {
  const { total, rate } = scoreLanding(fpm, gForce);
  const { text } = debriefTone(total);
  // The counter climbs through the magnitude only, and the sign is printed separately in front. A
  // rate of -182.4 is rounded to -182 and counts from 0 to 182.
  const figure = useCountFromZero(Math.abs(round(fpm)));
  return (
    <div className="w-46.5 shrink-0 border-r border-dashed border-tear">
      <Eyebrow>Touchdown rate</Eyebrow>
      <div className="figure my-0.5 whitespace-nowrap">
        <span className={cx('text-4xl font-bold tracking-tight', text)}>
          {signOf(fpm)}
          {figure}
        </span>{' '}
        <span className="text-xs text-faint">fpm</span>
      </div>
      <div className={cx('eyebrow text-mini', text)}>{rate.label}</div>
    </div>
  );
}
