/*
 * Sets the remaining stories, grouped under section headings, in flowing columns. Headings stay
 * with the text that follows and stories are not split between columns. Section names serve as
 * keys, so they must be unique.
 */
import type { NewsSection } from './edition.ts';
import { Story } from './Story.tsx';

/** The sections run on from column to column, as in print. */
export function InsidePages({ sections }: { sections: readonly NewsSection[] }) {
  // Without this, an empty edition would still show the double rule.
  if (sections.length === 0) return null;
  return (
    <div className="news-columns columns-2 border-t-4 border-double border-strong pt-7 @4xl:columns-3">
      {sections.map(({ name, stories }) => (
        <section key={name} aria-label={name} className="pb-3">
          <h2 className="eyebrow mb-3.5 break-after-avoid bg-strong px-2.5 py-1.5 text-mini tracking-[0.24em] text-surface">
            {name}
          </h2>
          {stories.map((story) => (
            <Story key={story.id} story={story} className="mb-4 break-inside-avoid not-last:border-b not-last:pb-4" />
          ))}
        </section>
      ))}
    </div>
  );
}
