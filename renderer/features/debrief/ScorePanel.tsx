/*
 * Shows a flight's total score as a graded pill in the header, above the sheet of its components.
 * The same total picks the pill's colour, its letter and the figure out of 100, and is passed on
 * to the sheet, so they agree. It is not recomputed from the components.
 */
import { cx } from '#renderer/ui/cx.ts';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import { debriefTone } from '#renderer/ui/score/debriefTone.ts';
import { flightScoreGrade } from '#renderer/ui/score/grade.ts';
import { ScoreSheet } from '#renderer/ui/score/ScoreSheet.tsx';
import type { ScoreComponent } from '#renderer/ui/score/scoreComponents.ts';

export function ScorePanel({ total, components }: { total: number; components: readonly ScoreComponent[] }) {
  const pill = (
    <span className={cx('figure rounded-full border px-3 py-1 font-bold', debriefTone(total).chip)}>
      Grade {flightScoreGrade(total).letter} · {total}/100
    </span>
  );
  return (
    <section className="flex flex-col gap-3">
      <CardHeader level={3} title="Flight score" action={pill} />
      <ScoreSheet components={components} total={total} />
    </section>
  );
}
