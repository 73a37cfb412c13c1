/*
 * Lays out labelled facts for the dialogs as a description list. Each row is a `dt` and `dd` pair,
 * so it belongs inside `SummaryRows`, which supplies the `dl`.
 */
import type { ReactNode } from 'react';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import type { Tone } from '#renderer/ui/tone.ts';

export function SummaryRows({ children }: { children: ReactNode }) {
  return <dl className="divide-y rounded-xl border bg-raised/35">{children}</dl>;
}

export function SummaryRow({ label, tone, children }: { label: string; tone?: Tone; children: ReactNode }) {
  // `min-w-0` lets the value shrink below its content width, without which a truncated child would
  // push the row wider.
  return (
    <div className="flex items-baseline gap-3 px-4 py-3">
      <Eyebrow as="dt" tone={tone} className="w-14 shrink-0">
        {label}
      </Eyebrow>
      <dd className="flex min-w-0 flex-1 items-baseline justify-between gap-3 text-note">{children}</dd>
    </div>
  );
}
