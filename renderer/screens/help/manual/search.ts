import { CHAPTERS, chapterMeta, type ManualChapter } from './chapters.ts';
import { ALL_QUESTIONS, type ChapterQuestion } from './registry.ts';

/** The query is looked for as one piece, not word by word. */
function anyContains(texts: readonly string[], query: string): boolean {
  const piece = query.trim().toLowerCase();
  return texts.some((text) => text.toLowerCase().includes(piece));
}

export function searchChapters(query: string): ManualChapter[] {
  return CHAPTERS.filter(({ title, blurb }) => anyContains([title, blurb], query));
}

export function searchQuestions(query: string): ChapterQuestion[] {
  if (query.trim() === '') return [];
  return ALL_QUESTIONS.filter(({ q, tags = [], chapter }) =>
    anyContains([q, ...tags, chapterMeta(chapter).title], query),
  );
}
