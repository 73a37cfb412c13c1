/*
 * Lays out the manual chapters it is given as a grid of buttons and reports the id of the one
 * pressed. It keeps no state and does no filtering or sorting, so the caller decides which
 * chapters appear and in what order.
 */
import { ChapterNumber } from '../ChapterNumber.tsx';
import type { ChapterId, ManualChapter } from '../manual/chapters.ts';

interface ChapterTilesProps {
  chapters: readonly ManualChapter[];
  /**
   * Receives the id alone. The button wraps the call in an arrow function because a bare handler
   * would be given the click event in place of a chapter id.
   */
  onOpen: (chapter: ChapterId) => void;
}

export function ChapterTiles({ chapters, onOpen }: ChapterTilesProps) {
  return (
    <div className="grid grid-cols-2 gap-2.5 min-[1800px]:grid-cols-4">
      {chapters.map(({ id, no, title, blurb }) => (
        <button
          key={id}
          type="button"
          onClick={() => onOpen(id)}
          className="flex items-start gap-3 rounded-xl border p-3 text-left transition-colors hover:border-accent/50 hover:bg-accent/5"
        >
          <ChapterNumber no={no} />
          <span className="flex min-w-0 flex-col gap-0.5">
            <span className="text-note font-semibold text-strong">{title}</span>
            <span className="text-xs text-subtle">{blurb}</span>
          </span>
        </button>
      ))}
    </div>
  );
}
