/*
 * Shows the checklist in a dialog: a header band with the tally, a row for each task in snapshot
 * order, and a footer with the number left and the reward. The modal counts the unfinished tasks
 * once and hands the header the difference, so both figures come from one count. The parent holds
 * the open state and the current index; a row reports a click by passing its task to onGo, and
 * nothing here changes the snapshot. Titles, progress and state words come from the taskWording
 * helpers, which are given this screen's formatters.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import type { ObjectivesSnapshot, ObjectiveTaskState } from '#shared/objectives/objectivesSnapshot.ts';
import { plural } from '#shared/text/plural.ts';
import { twoDigits } from '#shared/text/twoDigits.ts';
import { TickBox } from './TickBox.tsx';
import { progressLabel, stateWord, taskTitle } from './taskWording.ts';

/**
 * Takes the task itself rather than its id, so the receiver needs no lookup to know where to lead.
 */
type Go = (task: ObjectiveTaskState) => void;

interface ObjectivesModalProps {
  open: boolean;
  snapshot: ObjectivesSnapshot;
  /**
   * Zero-based position in snapshot.tasks of the row to highlight. A value that matches no
   * position, such as -1, leaves the list without a highlight.
   */
  currentIndex: number;
  onGo: Go;
  onClose: () => void;
}

/** The whole checklist, as a page of a cockpit's binder. Unlike the card it counts optional tasks too. */
export function ObjectivesModal({ open, snapshot, currentIndex, onGo, onClose }: ObjectivesModalProps) {
  const { currency } = useFormat();
  // With 7 tasks of which 5 are done this is 2: the footer gets 2, and the header gets 7 - 2 = 5
  // to set against 7.
  const remaining = snapshot.tasks.filter(({ done }) => !done).length;
  return (
    <Modal open={open} onClose={onClose} size="lg">
      <div className="p-5 pt-6">
        <Eyebrow className="ml-4 w-fit rounded-t-lg border border-b-0 bg-raised px-3 py-1.5 text-muted">
          NORMAL PROCEDURES
        </Eyebrow>
        <div className="overflow-hidden rounded-xl border">
          <Header snapshot={snapshot} done={snapshot.tasks.length - remaining} />
          <ol className="divide-y">
            {snapshot.tasks.map((task, index) => (
              <Line key={task.id} task={task} index={index} active={index === currentIndex} onGo={onGo} />
            ))}
          </ol>
          <div className="flex items-center gap-3 border-t border-dashed border-tear px-5 py-3">
            <Eyebrow className="flex-1">{plural(remaining, 'item').toUpperCase()} REMAINING</Eyebrow>
            <Eyebrow>ON COMPLETION</Eyebrow>
            <span className="figure text-lead font-bold text-success">{currency(snapshot.reward)}</span>
          </div>
        </div>
      </div>
    </Modal>
  );
}

/**
 * The heading depends on path: 'zero' gives "First contract" and any other value "First full
 * block". The strip below has a segment per task in list order, not a bar filled from the left, so
 * tasks finished out of order leave gaps in it.
 */
function Header({ snapshot: { path, tasks }, done }: { snapshot: ObjectivesSnapshot; done: number }) {
  return (
    <PassportBand className="p-5">
      <div className="flex items-start justify-between gap-8">
        <div>
          <Eyebrow tone="accent" className="flex items-center gap-2">
            <span aria-hidden className="h-px w-4 bg-current" />
            CHECKLIST 01 · LINE CHECK
          </Eyebrow>
          <h2 className="mt-1 text-2xl font-bold tracking-tight">
            {path === 'zero' ? 'First contract' : 'First full block'}
          </h2>
          <p className="mt-1 text-note text-muted">
            Run these once and you have seen every part of the job. Nothing is locked, so work them in any order.
          </p>
        </div>
        <div className="shrink-0 text-right">
          <div className="figure text-4xl font-bold text-strong">
            {twoDigits(done)}
            <span className="text-lg text-faint">/{twoDigits(tasks.length)}</span>
          </div>
          <Eyebrow>ITEMS COMPLETE</Eyebrow>
        </div>
      </div>
      <div aria-hidden className="mt-4 flex gap-1">
        {tasks.map((task) => (
          <span key={task.id} className={cx('h-1.5 flex-1 rounded-full', task.done ? 'bg-success' : 'bg-faint/25')} />
        ))}
      </div>
    </PassportBand>
  );
}

/**
 * A finished row drops its button and detail text. The highlight follows the index alone, so a
 * finished task at the current index still gets the tint and stripe, though its state reads
 * CHECKED.
 */
function Line({ task, index, active, onGo }: { task: ObjectiveTaskState; index: number; active: boolean; onGo: Go }) {
  const format = useFormat();
  // Null for a finished task or one without progress, and then the span is left out.
  const progress = progressLabel(task, format);
  // The tone of a row that is still open; further down, done is tested first and replaces it with
  // success.
  const openTone = active ? 'warning' : 'neutral';
  return (
    <li className={cx('relative px-5 py-2.5', active && 'bg-warning/6')}>
      {active && <span aria-hidden className="absolute inset-y-0 left-0 w-0.75 bg-warning" />}
      <div className="figure flex min-h-7 items-center gap-2.5 text-xs">
        <span className="w-4 shrink-0 text-mini text-subtle">{twoDigits(index + 1)}</span>
        <TickBox done={task.done} />
        <span className={cx('font-bold uppercase', task.done ? 'text-faint' : 'text-strong')}>
          {taskTitle(task, format)}
        </span>
        {progress && <span className="font-semibold text-accent-bright">{progress}</span>}
        <span aria-hidden className="mt-1.5 min-w-3 flex-1 border-t border-dotted border-border-strong" />
        <Eyebrow tone={task.done ? 'success' : openTone} className="shrink-0">
          {stateWord(task, active)}
        </Eyebrow>
        {!task.done && (
          <Button
            variant={active ? 'primary' : 'secondary'}
            size="sm"
            onClick={() => onGo(task)}
            className="h-7 min-w-32 text-2xs uppercase"
          >
            {task.action} →
          </Button>
        )}
      </div>
      {!task.done && <p className="pr-34 pl-13 text-xs text-subtle">{task.detail}</p>}
    </li>
  );
}
