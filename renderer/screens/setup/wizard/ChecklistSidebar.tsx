/*
 * Draws the list of steps beside the wizard and marks how far the pilot has come. Progress is a
 * single number, current: the look of each node follows from comparing its own index with it, so
 * nothing is stored here. The way out sits at the foot.
 */
import { Check, Diamond } from 'lucide-react';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { CancelButton, type CancelOptions } from './CancelButton.tsx';
import type { StepHeading } from './wizardSteps.ts';

/**
 * The connector is the line from a node down to the next one, so it takes the success colour only
 * when the step above it is done.
 */
const LOOK = {
  done: { node: 'bg-success text-passport', title: 'font-medium text-body', connector: 'bg-success/60' },
  active: {
    node: 'bg-accent text-passport shadow-[0_0_18px] shadow-accent/60 ring-4 ring-accent/20',
    title: 'font-bold text-strong',
    connector: 'bg-faint/25',
  },
  later: { node: 'border border-faint/45 text-muted', title: 'font-medium text-muted', connector: 'bg-faint/25' },
};

/**
 * Takes zero-based positions and shows them counted from 1. With current at 2, the nodes at 0 and
 * 1 show a check mark, the one at 2 shows '3' and is announced as the current step, and the rest
 * are muted.
 */
function ChecklistNode({ step, index, current }: { step: StepHeading; index: number; current: number }) {
  const isDone = index < current;
  const isActive = index === current;
  // Done is tested first, and what is left is either the active step or a later one.
  const look = isDone ? LOOK.done : LOOK[isActive ? 'active' : 'later'];
  return (
    <li aria-current={isActive ? 'step' : undefined} className="group relative flex gap-4 pb-8 last:pb-0 short:pb-5">
      <span aria-hidden className={cx('absolute top-9.5 bottom-1 left-4 w-px group-last:hidden', look.connector)} />
      <span
        className={cx(
          'figure grid size-8 shrink-0 place-items-center rounded-full text-xs font-bold transition',
          look.node,
        )}
      >
        {isDone ? <Check size={16} strokeWidth={3} /> : index + 1}
      </span>
      <div className="-mt-0.5">
        <div className={look.title}>{step.title}</div>
        <div className="text-xs text-subtle">{step.subtitle}</div>
      </div>
    </li>
  );
}

export interface SidebarOptions extends CancelOptions {
  heading?: string;
}

/**
 * The rest props hold onCancel and cancelLabel and go to the button untouched. Titles serve as
 * keys, so two steps in one list must not share a title.
 */
export function ChecklistSidebar({
  current,
  steps,
  heading = 'Pre-flight checklist',
  ...cancel
}: SidebarOptions & { current: number; steps: readonly StepHeading[] }) {
  return (
    <aside aria-label={heading} className="hidden w-64 shrink-0 md:block xl:w-80">
      <PassportBand plane="lg" className="h-full" contentClassName="flex h-full flex-col p-7 xl:p-10 short:py-7">
        <Eyebrow tone="accent" icon={<Diamond className="fill-current text-passport-braid" />} className="gap-2.5">
          {heading}
        </Eyebrow>
        <ol className="mt-14 short:mt-8">
          {steps.map((step, index) => (
            <ChecklistNode key={step.title} step={step} index={index} current={current} />
          ))}
        </ol>
        <CancelButton {...cancel} className="mt-auto" />
      </PassportBand>
    </aside>
  );
}
