/*
 * Lists a chapter’s questions as rows that unfold their answers, with at most one open at a time.
 * QuestionList holds the id of the open row and tells each row whether it is open, and a row
 * reports a press through onToggle. A row that was asked for from outside also takes focus and
 * scrolls into view.
 */
import { ChevronDown } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import { Card } from '#renderer/ui/page/Card.tsx';
import { Prose } from '../manual/kit/blocks.tsx';
import type { QuestionEntry } from '../manual/questionEntry.ts';

interface QuestionListProps {
  questions: readonly QuestionEntry[];
  title?: string;
  /** The question that starts open and is brought into view. */
  openId?: string;
}

export function QuestionList({ questions, title, openId }: QuestionListProps) {
  // A single id, not a flag per row, is what keeps two answers from being open together. With “a”
  // open, pressing “b” stores “b”, and pressing “b” again stores null and closes it.
  const [shownId, setShownId] = useState(openId ?? null);
  // Stands after useState because hooks must run in the same order on every render, even when the
  // list is empty.
  if (questions.length === 0) return null;
  return (
    <Card title={title} headerClassName="mb-2" className="pb-3">
      <ul className="divide-y">
        {questions.map((entry) => (
          <QuestionRow
            key={entry.id}
            entry={entry}
            open={entry.id === shownId}
            sought={entry.id === openId}
            onToggle={() => setShownId(entry.id === shownId ? null : entry.id)}
          />
        ))}
      </ul>
    </Card>
  );
}

interface QuestionRowProps {
  entry: QuestionEntry;
  open: boolean;
  /**
   * Separate from open: it stays true after the reader closes the row.
   */
  sought: boolean;
  onToggle: () => void;
}

function QuestionRow({ entry: { q, Answer }, open, sought, onToggle }: QuestionRowProps) {
  const buttonRef = useRef<HTMLButtonElement>(null);
  // Depends on sought alone, so opening and closing rows never pulls the focus or the scroll
  // position back.
  useEffect(() => {
    if (!sought) return;
    // Focusing would normally scroll by itself, so that is turned off and the call below alone
    // decides where the row lands.
    buttonRef.current?.focus({ preventScroll: true });
    // The pane's own scroll behaviour decides whether this glides.
    buttonRef.current?.scrollIntoView({ block: 'start' });
  }, [sought]);

  return (
    <li>
      <button
        ref={buttonRef}
        type="button"
        aria-expanded={open}
        onClick={onToggle}
        className={cx(
          'flex w-full scroll-mt-6 items-center justify-between gap-4 rounded-md py-3 text-left transition-colors hover:text-accent-bright',
          open ? 'font-semibold text-accent-bright' : 'font-medium text-strong',
        )}
      >
        {q}
        <ChevronDown size={16} className={cx('shrink-0 transition-transform', open ? 'rotate-180' : 'text-faint')} />
      </button>
      {open && (
        <Prose className="mb-5 max-w-3xl animate-fade-in border-l-2 border-accent/30 pl-4">
          <Answer />
        </Prose>
      )}
    </li>
  );
}
