/*
 * Shows the manual as a list of chapters beside the chapter being read. The current place, a
 * chapter and perhaps a question within it, lives in ManualView and feeds both sides. The contents
 * list and the pane’s footer button change it through the same select function, so the highlight
 * and the text move together.
 */
import { useState } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { ChapterNumber } from '../ChapterNumber.tsx';
import { type ChapterId, chaptersInPart, PARTS } from '../manual/chapters.ts';
import { SubViewFrame } from '../SubViewFrame.tsx';
import { ChapterPane } from './ChapterPane.tsx';

interface ManualViewProps {
  initialChapter: ChapterId;
  initialQuestionId?: string;
  onBack: () => void;
}

export function ManualView({ initialChapter, initialQuestionId, onBack }: ManualViewProps) {
  // The initial props are read on the first render only. Passing different ones later does not
  // move the reader unless the component is mounted afresh.
  const [place, setPlace] = useState<{ chapter: ChapterId; questionId?: string }>({
    chapter: initialChapter,
    questionId: initialQuestionId,
  });
  // Replaces the whole place, which drops any questionId. Keeping it would carry a question from
  // the old chapter into the new one.
  const select = (chapter: ChapterId) => setPlace({ chapter });
  // Keying the pane by chapter gives each chapter a new scroll container, so it starts at the top
  // and not at the depth reached in the previous one.
  return (
    <SubViewFrame caption="Pilot manual" onBack={onBack}>
      <div className="flex min-h-0 flex-1">
        <Contents current={place.chapter} onSelect={select} />
        <ChapterPane key={place.chapter} {...place} onSelect={select} />
      </div>
    </SubViewFrame>
  );
}

/**
 * Serves as a ref callback, which React also calls with null on detaching, hence the optional
 * call. It sits at module level to keep one identity: an inline function would be called again
 * after every render and could pull the list back while the reader scrolls it. With “nearest”, a
 * button already in view does not move.
 */
function bringIntoView(button: HTMLButtonElement | null): void {
  button?.scrollIntoView({ block: 'nearest' });
}

function Contents({ current, onSelect }: { current: ChapterId; onSelect: (chapter: ChapterId) => void }) {
  return (
    <nav aria-label="Chapters" className="flex w-56 shrink-0 flex-col gap-4 overflow-y-auto border-r p-3 pt-5 xl:w-70">
      {PARTS.map((part) => (
        <div key={part.id}>
          <Eyebrow className="mb-1.5 px-2">{part.title}</Eyebrow>
          {chaptersInPart(part.id).map(({ id, no, title }) => (
            <button
              key={id}
              type="button"
              ref={id === current ? bringIntoView : undefined}
              aria-current={id === current ? 'page' : undefined}
              onClick={() => onSelect(id)}
              className={cx(
                'flex w-full items-center gap-2.5 rounded-control border px-1.5 py-1 text-left text-note transition-colors',
                id === current
                  ? 'border-accent/50 bg-accent/10 font-semibold text-strong'
                  : 'border-transparent text-body hover:bg-surface',
              )}
            >
              <ChapterNumber no={no} current={id === current} />
              <span className="leading-tight">{title}</span>
            </button>
          ))}
        </div>
      ))}
    </nav>
  );
}
