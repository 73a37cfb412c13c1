/*
 * Builds numbered steps, bullets and label-and-value rows. A wrapper draws the `ol` or `ul` and
 * its items draw the `li`, so an item belongs directly inside its own wrapper.
 */
import type { PropsWithChildren } from 'react';

export function Steps({ children }: PropsWithChildren) {
  return <ol className="flex flex-col gap-3">{children}</ol>;
}

/**
 * `n` is given by the caller, not counted, so inserting or moving a step means renumbering the
 * ones after it.
 */
export function Step({ n, children }: PropsWithChildren<{ n: number }>) {
  return (
    <li className="flex gap-3">
      <span className="figure grid size-6 shrink-0 place-items-center rounded-full bg-passport text-mini leading-none font-bold text-passport-text inset-ring inset-ring-passport-accent/35">
        {n}
      </span>
      <div className="min-w-0">{children}</div>
    </li>
  );
}

export function Bullets({ children }: PropsWithChildren) {
  return <ul className="flex flex-col gap-2">{children}</ul>;
}

export function Bullet({ children }: PropsWithChildren) {
  // The dot's top margin is in `em`, so it keeps its place beside the first line when the text
  // size changes.
  return (
    <li className="flex gap-3 pl-1">
      <span aria-hidden className="mt-[0.66em] size-1.5 shrink-0 rounded-full bg-accent" />
      <div className="min-w-0">{children}</div>
    </li>
  );
}

export function SystemRows({ children }: PropsWithChildren) {
  return <ul className="divide-y rounded-xl border px-4">{children}</ul>;
}

export function SystemRow({ label, value, hint }: { label: string; value: string; hint?: string }) {
  // The hint spans both columns and so falls on a row of its own below the label and value.
  return (
    <li className="grid grid-cols-[minmax(0,1fr)_auto] items-baseline gap-x-6 py-3">
      <span className="font-medium text-strong">{label}</span>
      <span className="figure text-right text-note font-bold text-strong">{value}</span>
      {hint && <span className="col-span-2 max-w-xl text-xs leading-relaxed text-subtle">{hint}</span>}
    </li>
  );
}
