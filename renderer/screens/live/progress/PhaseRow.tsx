/*
 * Draws six flight phases in a row and marks where the flight stands. The position of the current
 * phase in the list decides the state of the rest: those before it are done, those after it
 * pending. That state then picks the colours and the icon of each step.
 */
import {
  Check,
  Flag,
  type LucideIcon,
  Plane,
  PlaneLanding,
  PlaneTakeoff,
  TrendingDown,
  TrendingUp,
} from 'lucide-react';
import { memo } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import type { BroadPhase } from './collapsePhase.ts';

/**
 * The order is the order of flight and carries meaning, since states come from comparing indexes.
 * The row's grid has six columns to match, so a new phase needs a change there too.
 */
const PHASES: readonly { id: BroadPhase; label: string; icon: LucideIcon }[] = [
  { id: 'departure', label: 'Departure', icon: PlaneTakeoff },
  { id: 'climb', label: 'Climb', icon: TrendingUp },
  { id: 'cruise', label: 'Cruise', icon: Plane },
  { id: 'descent', label: 'Descent', icon: TrendingDown },
  { id: 'approach', label: 'Approach', icon: PlaneLanding },
  { id: 'arrival', label: 'Arrival', icon: Flag },
];

/**
 * Keyed by step state; these keys are also the type of the state that PhaseTab accepts.
 */
const LOOKS = {
  done: { badge: 'bg-success text-on-accent', label: 'font-bold text-strong' },
  active: { badge: 'bg-accent text-on-accent', label: 'bg-accent/8 font-bold text-accent-bright' },
  pending: { badge: 'border-[1.5px] border-border-strong', label: 'text-faint' },
};

/**
 * The strip above renders again as its clock ticks. The one prop here is a plain string, so memo
 * can skip the row until the phase really changes.
 */
export const PhaseRow = memo(function PhaseRow({ current }: { current: BroadPhase }) {
  const currentIndex = PHASES.findIndex(({ id }) => id === current);
  // For cruise, at index 2, departure and climb are done, and descent onwards is pending. After a
  // go-around the phase can step back, and later steps turn pending again.
  const stateAt = (index: number) => (index < currentIndex ? 'done' : index > currentIndex ? 'pending' : 'active');
  return (
    <ol aria-label="Flight phases" className="grid grid-cols-6 border-b border-dashed border-tear">
      {PHASES.map((phase, index) => (
        <PhaseTab key={phase.id} phase={phase} state={stateAt(index)} />
      ))}
    </ol>
  );
});

function PhaseTab({ phase, state }: { phase: (typeof PHASES)[number]; state: keyof typeof LOOKS }) {
  // A finished step swaps its own icon for a check mark, and a pending one has none, which leaves
  // an empty ring.
  const Icon = { done: Check, active: phase.icon, pending: null }[state];
  return (
    <li
      aria-current={state === 'active' ? 'step' : undefined}
      className={cx(
        'flex flex-col items-center gap-x-2 gap-y-0.5 py-1.5 text-2xs @2xl:flex-row @2xl:px-2 @2xl:py-2 @2xl:text-xs @5xl:px-4 @5xl:py-3 @5xl:text-note',
        LOOKS[state].label,
      )}
    >
      <span
        className={cx(
          'grid size-4.5 shrink-0 place-items-center rounded-full @2xl:size-5 @5xl:size-6',
          LOOKS[state].badge,
        )}
      >
        {Icon && <Icon className="size-3 @5xl:size-3.5" />}
      </span>
      {phase.label}
    </li>
  );
}
