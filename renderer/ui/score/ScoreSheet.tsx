/*
 * Lists the scored areas of a flight as rows and closes with a notice that sums up the points
 * lost. The components supply both the rows and the sum, while the total is passed through
 * untouched. Each row takes its colours from its own score, and the notice takes its tone and icon
 * from whether anything was lost.
 */
import { Check, TriangleAlert } from 'lucide-react';
import { sumOf } from '#shared/math/sum.ts';
import { plural } from '#shared/text/plural.ts';
import { cx } from '../cx.ts';
import { Notice } from '../status/Notice.tsx';
import { debriefTone } from './debriefTone.ts';
import type { ScoreComponent } from './scoreComponents.ts';

interface ScoreSheetProps {
  components: readonly ScoreComponent[];
  /** Quoted as given, never derived from the rows. */
  total: number;
  columns?: 1 | 2;
}

export function ScoreSheet({ components, total, columns = 2 }: ScoreSheetProps) {
  if (components.length === 0) return null;
  // Areas without a deduction count as 0, so costs of 7 and none give "Marked down 7 points."
  const lost = sumOf(components, ({ deducted = 0 }) => deducted);
  const verdict = lost > 0 ? `Marked down ${plural(lost, 'point')}.` : 'Nothing marked against you.';
  return (
    <div className="flex flex-col gap-3">
      <ul className={cx('grid gap-2', columns === 2 ? 'grid-cols-2' : 'grid-cols-1')}>
        {components.map((component) => (
          <ScoreSheetRow key={component.key} component={component} />
        ))}
      </ul>
      <Notice tone={lost > 0 ? 'danger' : 'success'} icon={lost > 0 ? <TriangleAlert /> : <Check />}>
        {verdict} Flight score <strong className="font-bold">{total}</strong> out of 100.
      </Notice>
    </div>
  );
}

/**
 * An absent `deducted` leaves its cell empty but in place, which keeps the scores aligned. A 0
 * would be printed as "0", so the field has to be left out when nothing was lost.
 */
function ScoreSheetRow({ component: { label, note, score, deducted } }: { component: ScoreComponent }) {
  const tone = debriefTone(score);
  return (
    <li className="flex items-center gap-2.5 rounded-control border px-3 py-2 low:py-1">
      <span className={cx('size-[7px] shrink-0 rounded-full', tone.dot)} />
      <span className="min-w-12 flex-1 truncate text-note font-medium text-strong">{label}</span>
      <span className="figure truncate text-mini text-faint">{note}</span>
      <span className="figure w-6 shrink-0 text-right text-xs font-semibold text-danger">
        {deducted && `−${deducted}`}
      </span>
      <span className={cx('figure w-7 shrink-0 text-right text-note font-bold', tone.text)}>{score}</span>
    </li>
  );
}
