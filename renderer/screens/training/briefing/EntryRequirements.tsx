/*
 * Lists the conditions for a check ride, with a chip in the heading that sums them up. The chip
 * and the rows read the same met flags, so they cannot disagree. It only displays: nothing here
 * enables or blocks the filing.
 */
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import { TONE_FILL, TONE_TEXT, TONE_TINT } from '#renderer/ui/tone.ts';
import type { EntryRequirement } from '#shared/ratings/checkridePlan.ts';

export function EntryRequirements({ requirements }: { requirements: readonly EntryRequirement[] }) {
  return (
    <section>
      <CardHeader level={3} title="Entry requirements" action={<RequirementChip requirements={requirements} />} />
      <ul className="mt-2.5 grid grid-cols-2 gap-2 xl:grid-cols-4">
        {requirements.map((requirement) => (
          <RequirementRow key={requirement.key} requirement={requirement} />
        ))}
      </ul>
    </section>
  );
}

function RequirementChip({ requirements }: { requirements: readonly EntryRequirement[] }) {
  // Four requirements with one unmet give "1 outstanding". An empty list counts zero and reads
  // "All met".
  const outstanding = requirements.filter(({ met }) => !met).length;
  return outstanding > 0 ? (
    <Chip tone="shortfall">{outstanding} outstanding</Chip>
  ) : (
    <Chip tone="success">All met</Chip>
  );
}

function RequirementRow({ requirement: { label, value, met } }: { requirement: EntryRequirement }) {
  // Colours the mark and the value in both cases, while the row itself is tinted only when the
  // requirement is unmet.
  const tone = met ? 'success' : 'shortfall';
  // The mark is a bare character, so it is given the role of an image and a label for screen
  // readers. The title keeps a truncated label readable.
  return (
    <li
      className={cx('flex items-center gap-2.5 rounded-xl border px-3 py-2.5 text-note', !met && TONE_TINT.shortfall)}
    >
      <span
        role="img"
        aria-label={met ? 'Met' : 'Not met'}
        className={cx(
          'grid size-4.5 shrink-0 place-items-center rounded-full text-2xs font-bold text-on-accent',
          TONE_FILL[tone],
        )}
      >
        {met ? '✓' : '!'}
      </span>
      <span title={label} className="flex-1 truncate text-body">
        {label}
      </span>
      <span className={cx('figure text-xs font-semibold whitespace-nowrap', TONE_TEXT[tone])}>{value}</span>
    </li>
  );
}
