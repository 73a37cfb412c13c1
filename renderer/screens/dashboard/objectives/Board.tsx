/*
 * Lists the standing goals inside a dashboard card, each with its reward and a progress bar. It
 * holds no state; the goals and the count of those met come from the caller.
 */
import { CircleDot } from 'lucide-react';
import { useFormat } from '#renderer/format/useFormat.ts';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import type { StandingGoalState } from '#shared/objectives/objectivesSnapshot.ts';
import { DashCard } from '../frame/DashCard.tsx';
import { percentOf } from './taskWording.ts';

/**
 * With none met the note is false, and DashCard then leaves it out of the header.
 */
export function Board({ goals, met }: { goals: readonly StandingGoalState[]; met: number }) {
  return (
    <DashCard marker={<CircleDot />} label="Standing orders" note={met > 0 && `${met} cleared`}>
      <ul className="-mt-2 flex flex-1 flex-col divide-y">
        {goals.map((goal) => (
          <GoalRow key={goal.id} goal={goal} />
        ))}
      </ul>
    </DashCard>
  );
}

/**
 * Rows share the free height equally but stop at 6rem, so a short list does not stretch out of
 * shape. The count has a minimum width, which keeps the bars the same length while counts stay
 * short. The goal's detail appears only as the tooltip.
 */
function GoalRow({ goal }: { goal: StandingGoalState }) {
  const { currency } = useFormat();
  return (
    <li title={goal.detail} className="flex max-h-24 flex-1 flex-col justify-center gap-2">
      <div className="flex items-baseline justify-between gap-3">
        <span className="line-clamp-2 text-note leading-tight font-semibold text-strong">{goal.title}</span>
        <span className="figure text-xs font-bold text-success">{currency(goal.reward)}</span>
      </div>
      <div className="flex items-center gap-3">
        <ProgressBar percent={percentOf(goal.current, goal.goal)} className="flex-1" />
        <span className="figure min-w-10 text-right text-mini text-subtle">
          {goal.current}/{goal.goal}
        </span>
      </div>
    </li>
  );
}
