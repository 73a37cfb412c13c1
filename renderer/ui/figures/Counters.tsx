/*
 * Sets captioned figures side by side on one ruled plate, as a description list in which each
 * counter is a term and its value. A tally can serve as such a value: a toned count, a slash and
 * the total.
 */
import type { ReactNode } from 'react';
import { twoDigits } from '#shared/text/twoDigits.ts';
import { Eyebrow } from '../Eyebrow.tsx';
import { TONE_TEXT, type Tone } from '../tone.ts';

/** A row of `Counter`s for a header plate. */
export function Counters({ children }: { children: ReactNode }) {
  return <dl className="flex divide-x rounded-xl border bg-surface py-2 low:py-1">{children}</dl>;
}

export function Counter({ caption, children }: { caption: string; children: ReactNode }) {
  // The term stands first in the markup, as a description list requires; the reversed column shows
  // it below its value.
  return (
    <div className="flex flex-col-reverse px-3 text-center @4xl:px-4">
      <Eyebrow as="dt" className="text-3xs whitespace-nowrap @max-4xl:tracking-normal">
        {caption}
      </Eyebrow>
      <dd className="figure text-xl font-bold text-strong low:text-base low:leading-5">{children}</dd>
    </div>
  );
}

/** "03/04". */
export function Tally({ count, of, tone }: { count: number; of: number; tone: Tone }) {
  return (
    <>
      <span className={TONE_TEXT[tone]}>{twoDigits(count)}</span>/{twoDigits(of)}
    </>
  );
}
