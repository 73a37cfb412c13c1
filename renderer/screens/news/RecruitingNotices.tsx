/*
 * Prints the job notices of the news feed in a box of their own, one row per notice in the order
 * given. The text of a row comes from Story, which reads the time and the fresh ids from
 * PressRunContext.
 */
import { AirlineBadge } from '#renderer/ui/aircraft/AirlineBadge.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { Story } from './Story.tsx';

/** The boxed appointments column: carriers that are hiring. */
export function RecruitingNotices({ notices }: { notices: readonly InboxItem[] }) {
  // Without notices the whole section goes, heading included, so no empty box is left on the page.
  if (notices.length === 0) return null;
  return (
    <section
      aria-label="Recruiting"
      className="grid gap-6 border-4 border-double border-braid bg-braid/5 p-6 @4xl:grid-cols-[14rem_1fr]"
    >
      <div>
        <Eyebrow className="text-muted">Situations vacant</Eyebrow>
        <h2 className="news-display text-4xl leading-tight font-extrabold">Recruiting</h2>
      </div>
      <div className="flex flex-col gap-5 divide-y">
        {notices.map((notice) => (
          <RecruitingNotice key={notice.id} notice={notice} />
        ))}
      </div>
    </section>
  );
}

function RecruitingNotice({ notice }: { notice: InboxItem }) {
  // The values in meta are not typed as strings, so each is tested with typeof before it is drawn.
  // A notice with neither still prints its story.
  const { airlineIcao, baseCity } = notice.meta;
  return (
    <div className="flex items-start gap-4 not-last:pb-5">
      {typeof airlineIcao === 'string' && <AirlineBadge icao={airlineIcao} size="lg" />}
      <Story story={notice} className="min-w-0 flex-1" />
      {typeof baseCity === 'string' && (
        <Figure label="Base" size="sm" align="right" className="max-w-32">
          {baseCity}
        </Figure>
      )}
    </div>
  );
}
