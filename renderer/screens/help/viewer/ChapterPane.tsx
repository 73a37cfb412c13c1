/*
 * Draws one chapter of the manual as a scrolling pane: a banner, the chapter’s content, its
 * questions and a button to the next chapter. The chapter id drives it all, as the key into the
 * registry tables and the argument to the chapter lookups. The pane keeps no state of its own. A
 * press on the footer button goes out through onSelect, and the parent answers by passing a new
 * chapter.
 */
import { ArrowRight } from 'lucide-react';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { type ChapterId, chapterAfter, chapterMeta } from '../manual/chapters.ts';
import { CHAPTER_CONTENT, CHAPTER_QUESTIONS } from '../manual/registry.ts';
import { QuestionList } from './QuestionList.tsx';

interface ChapterPaneProps {
  chapter: ChapterId;
  /**
   * Optional: when absent, the chapter’s question list starts with every row closed.
   */
  questionId?: string;
  onSelect: (chapter: ChapterId) => void;
}

export function ChapterPane({ chapter, questionId, onSelect }: ChapterPaneProps) {
  const { no, title, blurb } = chapterMeta(chapter);
  // The component goes into a capitalised variable because JSX reads a lowercase tag as an HTML
  // element.
  const Content = CHAPTER_CONTENT[chapter];
  // The question list is keyed by questionId because it reads its opening id only on mount.
  // Without the key, a changed id would leave the old row open. Smooth scrolling is set on this
  // element under motion-safe, so readers who ask for reduced motion get a jump instead.
  return (
    <div className="relative min-w-0 flex-1 overflow-y-auto motion-safe:scroll-smooth">
      <article aria-label={title} className="mx-auto flex max-w-4xl flex-col gap-4 p-4 xl:p-7">
        <PassportBand
          plane="sm"
          className="rounded-2xl px-6 py-6 shadow-plate"
          contentClassName="flex items-center gap-5"
        >
          <span className="figure text-5xl leading-none font-bold text-passport-braid">{no}</span>
          <div className="min-w-0 border-l border-dashed border-passport-accent/40 pl-5">
            <h1 className="text-3xl leading-tight font-bold tracking-tight">{title}</h1>
            <p className="mt-1 text-muted">{blurb}</p>
          </div>
        </PassportBand>
        <Content />
        <QuestionList key={questionId} title="Questions" questions={CHAPTER_QUESTIONS[chapter]} openId={questionId} />
        <ChapterFooter chapter={chapter} onSelect={onSelect} />
      </article>
    </div>
  );
}

function ChapterFooter({ chapter, onSelect }: ChapterPaneProps) {
  const next = chapterAfter(chapter);
  // With no chapter to follow there is nowhere to lead, so the footer is left out altogether.
  if (!next) return null;
  return (
    <button
      type="button"
      onClick={() => onSelect(next.id)}
      className="flex items-center gap-3 rounded-2xl border border-dashed border-tear px-6 py-4 text-left transition-colors hover:border-accent hover:bg-surface"
    >
      <span className="flex flex-1 flex-col gap-1">
        <Eyebrow as="span" tone="accent">
          Next
        </Eyebrow>
        <span className="text-lg font-bold tracking-tight text-strong">{next.title}</span>
      </span>
      <span className="figure text-2xl font-bold text-muted">{next.no}</span>
      <ArrowRight size={18} className="text-accent-bright" />
    </button>
  );
}
