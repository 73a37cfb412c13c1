/*
 * Names the rating that was at stake, with the aircraft codes it covers and a round stamp for the
 * verdict. The same rating is shown on a pass and on a fail; `passed` changes the heading, the
 * colours and the stamp.
 */
import { useState } from 'react';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import type { CheckrideVerdict } from '#shared/ratings/checkrideVerdict.ts';
import { Wings } from './Wings.tsx';

/**
 * The codes double as React keys, so the list must not hold one twice.
 */
export function RatingStrip({ outcome: { passed, groupLabel, coveredCodes } }: { outcome: CheckrideVerdict }) {
  return (
    <div className="flex items-center gap-4 border-b border-dashed border-tear px-6 py-3">
      <span
        className={cx(
          'grid size-13 shrink-0 place-items-center rounded-xl',
          passed ? 'bg-passport text-passport-braid' : 'bg-raised text-faint',
        )}
      >
        <Wings size={26} />
      </span>
      <div className="min-w-0 flex-1">
        <Eyebrow>{passed ? 'Type rating awarded' : 'Rating not awarded'}</Eyebrow>
        <div className={cx('truncate text-xl font-bold tracking-tight', passed ? 'text-strong' : 'text-muted')}>
          {groupLabel}
        </div>
        <div className="mt-1.5 flex flex-wrap gap-1">
          {coveredCodes.map((code) => (
            <Chip key={code} className={passed ? 'text-body' : 'text-subtle'}>
              {code}
            </Chip>
          ))}
        </div>
      </div>
      <Stamp passed={passed} />
    </div>
  );
}

/**
 * The stamp is decoration and hidden from screen readers, since the heading beside it already
 * states the result. Its border and outline take the current text colour, so the tone class
 * colours all of it at once.
 */
function Stamp({ passed }: { passed: boolean }) {
  // The initialiser runs on mount, so later renders keep the date even if midnight passes
  // meanwhile. It is the local day on which the strip is first shown, and the fixed locale keeps
  // its format the same for all players.
  const [date] = useState(() =>
    new Date().toLocaleDateString('en-GB', { day: '2-digit', month: 'short', year: 'numeric' }),
  );
  return (
    <div
      aria-hidden
      className={cx(
        'figure grid size-25 shrink-0 -rotate-9 place-content-center rounded-full border-2 border-current text-center outline -outline-offset-6 outline-current',
        TONE_TEXT[passed ? 'success' : 'shortfall'],
      )}
    >
      <span className="eyebrow text-3xs tracking-wider">Examiner</span>
      <span className="text-xl font-extrabold">{passed ? 'PASS' : 'RETAKE'}</span>
      <span className="text-3xs font-semibold">{date}</span>
    </div>
  );
}
