/*
 * Turns the search text into matching answers and matching chapters. One trimmed query feeds both
 * searches. The answers card is shown even with no match, when it offers words to try, while the
 * chapters card appears only if it has something to list. An answer opens its chapter at that
 * question; a tile opens the chapter alone.
 */
import { ChevronRight } from 'lucide-react';
import { useMemo } from 'react';
import { Card } from '#renderer/ui/page/Card.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { type ChapterId, chapterMeta } from '../manual/chapters.ts';
import type { ChapterQuestion } from '../manual/registry.ts';
import { searchChapters, searchQuestions } from '../manual/search.ts';
import { ChapterTiles } from './ChapterTiles.tsx';

/**
 * Because questionId is optional, this type also fits the tiles' onOpen, which passes just a
 * chapter.
 */
export type OpenManual = (chapter: ChapterId, questionId?: string) => void;

export function SearchResults({ search, openManual }: { search: string; openManual: OpenManual }) {
  // “bridge” and “bridge ” give the same query, so a trailing space does not run the searches
  // again.
  const query = search.trim();
  // Both searches depend on the query alone, so a render caused by a new callback reuses the
  // previous pair.
  const [questions, chapters] = useMemo(() => [searchQuestions(query), searchChapters(query)], [query]);
  // The subtitle quotes the untrimmed text, and whitespace-pre keeps its spaces visible. The
  // status role lets screen readers announce the new count without moving focus.
  return (
    <>
      <Card
        title="Answers"
        subtitle={<span role="status" className="whitespace-pre">{`${questions.length} matching “${search}”`}</span>}
      >
        {questions.length === 0 ? (
          <CenteredMessage>
            Nothing matches. Try a word from the app, like “bridge”, “skip” or “rating”.
          </CenteredMessage>
        ) : (
          <ul className="-mx-2 -my-1 divide-y">
            {questions.map((entry) => (
              <AnswerRow key={entry.id} entry={entry} onOpen={() => openManual(entry.chapter, entry.id)} />
            ))}
          </ul>
        )}
      </Card>
      {chapters.length > 0 && (
        <Card title="Chapters" subtitle={`${chapters.length} matching`}>
          <ChapterTiles chapters={chapters} onOpen={openManual} />
        </Card>
      )}
    </>
  );
}

/**
 * A question carries only its chapter id, so the number and title under it are looked up here.
 */
function AnswerRow({ entry, onOpen }: { entry: ChapterQuestion; onOpen: () => void }) {
  const { no, title } = chapterMeta(entry.chapter);
  return (
    <li>
      <button
        type="button"
        onClick={onOpen}
        className="flex w-full items-center justify-between gap-4 rounded-lg px-2 py-2.5 text-left transition-colors hover:bg-raised/60"
      >
        <span className="flex flex-col gap-0.5">
          <span className="font-medium text-strong">{entry.q}</span>
          <span className="figure text-mini text-subtle">{`${no} · ${title}`}</span>
        </span>
        <ChevronRight size={16} className="shrink-0 text-faint" />
      </button>
    </li>
  );
}
