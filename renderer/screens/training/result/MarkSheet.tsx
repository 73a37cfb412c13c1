/*
 * Lays out the marks of a check ride: the total against the pass mark, the graded lines, and a
 * closing remark or debrief. The total comes in beside the outcome, while the pass mark, the lines
 * and the failures are read from the outcome itself. Whether the ride was passed is taken from
 * `outcome.passed` and not worked out again from the score, since a tone or text of its own could
 * then contradict the verdict.
 */
import { Chip } from '#renderer/ui/Chip.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import type { Tone } from '#renderer/ui/tone.ts';
import type { CheckrideLine, CheckrideVerdict } from '#shared/ratings/checkrideVerdict.ts';
import { twoDigits } from '#shared/text/twoDigits.ts';
import { MarkRow } from '../MarkRow.tsx';
import { examinerRemark, lineTone, scoreStanding } from './verdictWording.ts';

interface MarkSheetProps {
  outcome: CheckrideVerdict;
  /**
   * On a scale of 0 to 100, as it is printed over 100 and used as a percentage for the bar.
   */
  scoreTotal: number;
}

/** The overall score, every graded line, and what the examiner has to say about them. */
export function MarkSheet({ outcome, scoreTotal }: MarkSheetProps) {
  return (
    <>
      <OverallScore outcome={outcome} scoreTotal={scoreTotal} />
      <ul className="grid grid-cols-2 gap-2 xl:grid-cols-3">
        {outcome.lines.map((line) => (
          <LineRow key={line.key} line={line} />
        ))}
      </ul>
      <DebriefCard outcome={outcome} />
    </>
  );
}

function OverallScore({ outcome, scoreTotal }: MarkSheetProps) {
  // Follows the verdict and not the score, so the figure, the chip and the bar share one colour
  // even if a ride was failed with a total above the pass mark.
  const tone = outcome.passed ? 'success' : 'shortfall';
  const { minScore } = outcome.standard;
  return (
    <div className="flex items-end gap-8">
      <Figure label="Overall score" tone={tone}>
        <span className="text-5xl tracking-tight">{scoreTotal}</span>
        <span className="text-faint">/100</span>
      </Figure>
      <div className="flex-1 pb-2">
        <div className="mb-2.5 flex items-center justify-between">
          <Chip tone={tone}>{scoreStanding(outcome, scoreTotal)}</Chip>
          <Eyebrow>Pass mark {minScore}</Eyebrow>
        </div>
        <ScoreBar value={scoreTotal} mark={minScore} tone={tone} />
      </div>
    </div>
  );
}

/**
 * Value and mark share the scale of 0 to 100: a mark of 70 puts the tick at 70% of the width, and
 * a value of 64 ends short of it. The tick is hidden from screen readers, as the pass mark is
 * written out above the bar.
 */
function ScoreBar({ value, mark, tone }: { value: number; mark: number; tone: Tone }) {
  return (
    <div className="relative">
      <ProgressBar percent={value} tone={tone} className="h-2" />
      <span aria-hidden className="absolute -inset-y-1 w-0.5 rounded-full bg-strong" style={{ left: `${mark}%` }} />
    </div>
  );
}

/**
 * The score serves twice, as the length of the bar and as the printed figure, so it has to be a
 * percentage too. The tone is worked out once for the row and its dot, which keeps them in the
 * same colour.
 */
function LineRow({ line }: { line: CheckrideLine }) {
  const tone = lineTone(line);
  return (
    <MarkRow
      name={line.name}
      detail={line.detail}
      percent={line.score}
      figure={line.score}
      tone={tone}
      failed={line.failed}
    >
      <StatusDot tone={tone} />
    </MarkRow>
  );
}

/**
 * A pass gets a note if examinerRemark has something to say, and otherwise nothing is drawn. A
 * fail lists what fell short, with the required and the flown value side by side.
 */
function DebriefCard({ outcome }: { outcome: CheckrideVerdict }) {
  if (outcome.passed) {
    const remark = examinerRemark(outcome);
    return (
      remark && (
        <Notice tone="warning" icon={null} title="Note">
          {remark}
        </Notice>
      )
    );
  }
  // The failures keep the order of the outcome and are numbered from one, so the order in which
  // they arrive is the order the pilot reads them in.
  return (
    <Notice tone="shortfall" icon={null} title="Debrief">
      Work these before you book again:
      <ol className="mt-1.5 flex flex-col gap-1">
        {outcome.failures.map(({ key, label, required, actual }, index) => (
          <li key={key} className="flex items-baseline gap-2.5">
            <span className="figure text-mini font-bold text-shortfall">{twoDigits(index + 1)}</span>
            <span>
              <b className="font-semibold text-strong">{label}</b> needed {required}, you flew {actual}.
            </span>
          </li>
        ))}
      </ol>
    </Notice>
  );
}
