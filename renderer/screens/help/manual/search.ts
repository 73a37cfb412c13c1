/*
 * Filters the manual's chapters and questions by a typed query, keeping the order of the source
 * lists.
 */
import { anyContains, searchKey } from '#renderer/format/textSearch.ts';
import { CHAPTERS, chapterMeta, type ManualChapter } from './chapters.ts';
import { ALL_QUESTIONS, type ChapterQuestion } from './registry.ts';

export function searchChapters(query: string): ManualChapter[] {
  return CHAPTERS.filter(({ title, blurb }) => anyContains([title, blurb], searchKey(query)));
}

export function searchQuestions(query: string): ChapterQuestion[] {
  // A blank or all-space query yields no questions, rather than reaching the matcher.
  if (query.trim() === '') return [];
  return ALL_QUESTIONS.filter(({ q, tags = [], chapter }) =>
    anyContains([q, ...tags, chapterMeta(chapter).title], searchKey(query)),
  );
}
