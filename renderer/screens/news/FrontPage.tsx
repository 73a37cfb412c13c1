/*
 * Lays out the leading stories by their order in the list: the first becomes the lead, the next
 * two go beside it, and the rest run below. In a narrow container the three blocks stack in that
 * same order.
 */
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { Engraving } from './Engraving.tsx';
import { Byline, Story } from './Story.tsx';

/** The lead over two stories, with two more down the side. */
export function FrontPage({ stories: [lead, ...rest] }: { stories: readonly InboxItem[] }) {
  if (!lead) return null;
  const beside = rest.slice(0, 2);
  // Five stories split into one, two and two. There is no upper limit here, so a sixth would make
  // a third column below.
  const below = rest.slice(2);
  // On a wide page the side stories span both rows, next to the lead and the row beneath it.
  // Without side stories the lead takes the full width.
  return (
    <section aria-label="Front page" className="grid grid-cols-1 gap-6 @4xl:grid-cols-[minmax(0,2fr)_minmax(0,1fr)]">
      <LeadStory story={lead} className={cx(beside.length === 0 && 'col-span-full')} />
      {beside.length > 0 && (
        <StoryRow
          stories={beside}
          className="@4xl:row-span-2 @4xl:flex @4xl:flex-col @4xl:border-t-0 @4xl:border-l @4xl:pt-0 @4xl:pl-6 @4xl:*:not-first:border-t @4xl:*:not-first:border-l-0 @4xl:*:not-first:pt-6 @4xl:*:not-first:pl-0"
        />
      )}
      {below.length > 0 && <StoryRow stories={below} />}
    </section>
  );
}

function StoryRow({ stories, className }: { stories: readonly InboxItem[]; className?: string }) {
  // Columns are created per story with equal widths, so the row fits whatever number it is given.
  return (
    <div
      className={cx(
        'grid auto-cols-fr grid-flow-col gap-6 border-t pt-6 *:not-first:border-l *:not-first:pl-6',
        className,
      )}
    >
      {stories.map((story) => (
        <Story key={story.id} story={story} onFront />
      ))}
    </div>
  );
}

function LeadStory({ story, className }: { story: InboxItem; className: string }) {
  return (
    <article className={cx('flex flex-col', className)}>
      <Eyebrow tone="accent">{story.category}</Eyebrow>
      <h2 className="news-display mt-1.5 text-[clamp(2rem,3.8cqw,3rem)] leading-[1.08] font-extrabold tracking-tight text-balance">
        {story.subject}
      </h2>
      <Byline story={story} className="mt-3" />
      <Engraving category={story.category} className="my-4 h-[clamp(9rem,19cqw,15rem)] max-h-[26cqw] grow" />
      <p className="news-copy news-columns news-drop-cap columns-2 text-base leading-normal">{story.body}</p>
    </article>
  );
}
