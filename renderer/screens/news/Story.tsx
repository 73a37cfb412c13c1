import { createContext, use } from 'react';
import { formatRelativePast } from '#renderer/format/durations.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';

/** What every byline of this visit needs: the time, and which stories the reader has not seen before. */
export const PressRunContext = createContext<{ now: number; fresh: readonly string[] }>({ now: 0, fresh: [] });

export function Byline({ story, className }: { story: InboxItem; className?: string }) {
  const { now, fresh } = use(PressRunContext);
  return (
    <Eyebrow className={cx('tracking-widest', className)}>
      {fresh.includes(story.id) && <span className="text-danger">New · </span>}
      {story.sender} · {formatRelativePast(now - story.createdAt)}
    </Eyebrow>
  );
}

/** On the front page a story names its section; inside, the section's heading does. */
export function Story({
  story,
  onFront = false,
  className,
}: {
  story: InboxItem;
  onFront?: boolean;
  className?: string;
}) {
  return (
    <article className={className}>
      {onFront && (
        <Eyebrow tone="accent" className="mb-1.5">
          {story.category}
        </Eyebrow>
      )}
      <h3 className={cx('news-display leading-tight font-bold text-balance', onFront ? 'text-2xl' : 'text-xl')}>
        {story.subject}
      </h3>
      <Byline story={story} className="mt-2" />
      <p className="news-copy mt-2 text-lead leading-normal">{story.body}</p>
    </article>
  );
}
