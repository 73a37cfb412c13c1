/*
 * Shows the starter tasks until the snapshot is marked complete, then swaps to the standing goals
 * in the same cell. The checklist card offers a few open tasks, and a modal receives the full
 * snapshot. Both lead through one handler to a task's target, and whether the modal is open is the
 * only state held here.
 */
import { ArrowRight, SquareCheck } from 'lucide-react';
import { useState } from 'react';
import type { Navigate } from '#renderer/data/navigation.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import type { ObjectivesSnapshot, ObjectiveTaskState } from '#shared/objectives/objectivesSnapshot.ts';
import { DashCard } from '../frame/DashCard.tsx';
import { Board } from './Board.tsx';
import { ObjectivesModal } from './ObjectivesModal.tsx';
import { TickBox } from './TickBox.tsx';
import { percentOf, progressLabel, taskTitle } from './taskWording.ts';

/**
 * Caps the open tasks on the card itself; the header's action opens the modal for the rest.
 */
const SHOWN = 4;

interface ObjectivesCardProps {
  snapshot: ObjectivesSnapshot;
  navigate: Navigate;
  /** Its cell of the grid. */
  className: string;
}

/** The starter checklist, and after it the board of standing goals. */
export function ObjectivesCard({ snapshot, navigate, className }: ObjectivesCardProps) {
  // The wrapper stays the same for both views, so the grid cell and the data-tour mark do not
  // depend on progress.
  return (
    <div data-tour="dashboard-checklist" className={className}>
      {snapshot.complete ? (
        <Board goals={snapshot.goals} met={snapshot.goalsMet} />
      ) : (
        <Checklist snapshot={snapshot} navigate={navigate} />
      )}
    </div>
  );
}

function Checklist({ snapshot, navigate }: { snapshot: ObjectivesSnapshot; navigate: Navigate }) {
  const { tasks, requiredDone, requiredTotal, reward } = snapshot;
  const { currency } = useFormat();
  const [open, setOpen] = useState(false);
  // Filtering keeps the snapshot's order, so the first entry is the current task, and the next one
  // moves up once it is done.
  const openTasks = tasks.filter(({ done }) => !done);

  // Used by the rows and the modal alike. Closing first does no harm when the modal is already
  // shut.
  function go(task: ObjectiveTaskState) {
    setOpen(false);
    navigate(task.target);
  }

  // The bar and the "to go" count cover required tasks only: 5 done of 8 leaves "3 to go". The
  // rows can include optional tasks as well. The modal's currentIndex is a position in the full
  // task list, so with two done tasks in front it is 2, while the same task is row 0 here.
  return (
    <DashCard
      marker={<SquareCheck />}
      label="Line check"
      action={{ label: `All ${tasks.length}`, onClick: () => setOpen(true) }}
      className="border-accent/45"
    >
      <ProgressBar percent={percentOf(requiredDone, requiredTotal)} className="shrink-0" />
      <p className="mt-2 text-xs text-subtle">
        <b className="font-semibold text-strong">{requiredTotal - requiredDone} to go</b> ·{' '}
        <b className="font-semibold text-cash">{currency(reward)}</b> when you finish
      </p>
      <ul className="mt-1.5 flex flex-1 flex-col divide-y">
        {openTasks.slice(0, SHOWN).map((task, index) => (
          <ObjectiveRow key={task.id} task={task} current={index === 0} onGo={go} />
        ))}
      </ul>
      <ObjectivesModal
        open={open}
        snapshot={snapshot}
        currentIndex={tasks.findIndex(({ done }) => !done)}
        onGo={go}
        onClose={() => setOpen(false)}
      />
    </DashCard>
  );
}

interface ObjectiveRowProps {
  task: ObjectiveTaskState;
  current: boolean;
  onGo: (task: ObjectiveTaskState) => void;
}

/**
 * Only the current row gets the button, the bold title and the accented box, which leaves one
 * clear next step. The other rows are plain text and can be started from here only once they move
 * to the top.
 */
function ObjectiveRow({ task, current, onGo }: ObjectiveRowProps) {
  const format = useFormat();
  const progress = progressLabel(task, format);
  return (
    <li className="flex max-h-20 grow flex-wrap content-center items-center gap-x-2.5 gap-y-1 py-1">
      <TickBox className={cx(current && 'border-accent')} />
      <p
        className={cx(
          'min-w-0 flex-1 basis-32 text-xs leading-tight @xs:text-note',
          current ? 'font-bold text-strong' : 'text-muted',
        )}
      >
        {taskTitle(task, format)}{' '}
        {progress && <span className="figure font-semibold text-accent-bright">{progress}</span>}{' '}
        {task.optional && <Chip className="h-4 px-1.5 align-middle text-3xs">Optional</Chip>}
      </p>
      {current && (
        <Button
          variant="primary"
          size="sm"
          iconAfter={<ArrowRight />}
          onClick={() => onGo(task)}
          className="ml-auto h-7"
        >
          {task.action}
        </Button>
      )}
    </li>
  );
}
