/*
 * Turns a check ride's verdict into the words and the tone shown for it; each function is pure and
 * reads just the verdict fields it needs.
 */
import type { Tone } from '#renderer/ui/tone.ts';
import type { CheckrideLine, CheckrideVerdict } from '#shared/ratings/checkrideVerdict.ts';
import { plural } from '#shared/text/plural.ts';

/** A line that scores this much draws no remark. */
const FLAWLESS_SCORE = 95;

export function failHeadline({ failures, attemptsRemaining }: CheckrideVerdict): string {
  const outlook =
    attemptsRemaining > 0
      ? `Your course covers ${plural(attemptsRemaining, 'more attempt')}.`
      : 'The course is spent, but the school credits your ground school on a re-sit.';
  return `${plural(failures.length, 'item')} came in below standard, so the examiner could not sign you off. ${outlook}`;
}

/** A good score can still fail on a hard limit; then it is the items that are counted. */
export function scoreStanding({ passed, failures, standard }: CheckrideVerdict, scoreTotal: number): string {
  if (passed) return 'Signed off';
  // With a minimum of 70, a total of 64 is 6 marks short; 85 gives -15, so the failed items are
  // counted.
  const marksShort = standard.minScore - scoreTotal;
  return marksShort > 0 ? `${marksShort} marks short` : `${plural(failures.length, 'item')} below standard`;
}

export function examinerRemark({ lines }: CheckrideVerdict): string | null {
  // toSorted leaves the verdict's own array alone and is stable, so the first of equal scores
  // wins. Without lines, weakest is undefined and no remark follows.
  const [weakest] = lines.toSorted((a, b) => a.score - b.score);
  if (!weakest || weakest.score >= FLAWLESS_SCORE) return null;
  const { name, score, detail } = weakest;
  return `Examiner remark: comfortably inside the standard, but ${name.toLowerCase()} was the weakest item at ${score} (${detail}). Worth tidying before the next line check.`;
}

export function lineTone({ failed, score }: CheckrideLine): Tone {
  // Failure is tested before the score, because a line with 92 can still have failed.
  if (failed) return 'shortfall';
  if (score >= 90) return 'success';
  return score >= 80 ? 'accent' : 'warning';
}
