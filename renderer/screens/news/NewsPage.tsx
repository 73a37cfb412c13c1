/*
 * Lays out the news inbox as a newspaper page. Loaded items are first cut down to those that have
 * not expired, then checked for unread ones, then split into a front page, sections and recruiting
 * notices, all within one render. The time and the ids of the fresh stories reach the bylines
 * through PressRunContext instead of props, so a part that prints a Byline must sit inside that
 * provider to get real values.
 */
import { CircleAlert, Newspaper } from 'lucide-react';
import { useInbox } from '#renderer/data/inbox/useInbox.ts';
import type { LoadStatus } from '#renderer/data/useAsync.ts';
import { useNow } from '#renderer/format/useNow.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import { SkeletonRows } from '#renderer/ui/status/SkeletonRows.tsx';
import { currentStories, makeUpEdition } from './edition.ts';
import { FrontPage } from './FrontPage.tsx';
import { InsidePages } from './InsidePages.tsx';
import { Masthead } from './Masthead.tsx';
import { RecruitingNotices } from './RecruitingNotices.tsx';
import { PressRunContext } from './Story.tsx';
import { useFreshStories } from './useFreshStories.ts';
import './news.css';

export function NewsPage() {
  const now = useNow();
  const news = useInbox('news');
  const stories = currentStories(news.data ?? [], now);
  // Gets the filtered list, so an unread story that has already expired is neither flagged as new
  // nor marked read.
  const fresh = useFreshStories(stories);
  const { front, sections, recruiting } = makeUpEdition(stories);

  return (
    <Page role="region" aria-label="News" tabIndex={0} className="max-w-[1400px]">
      <Card padding="none" className="@container flex flex-col gap-7 rounded-md px-7 pt-6 pb-9 xl:px-11">
        <Masthead now={now} storyCount={stories.length} freshCount={fresh.length} />
        {stories.length === 0 && <NoStories load={news} />}
        <PressRunContext value={{ now, fresh }}>
          <FrontPage stories={front} />
          <RecruitingNotices notices={recruiting} />
          <InsidePages sections={sections} />
        </PressRunContext>
      </Card>
    </Page>
  );
}

function NoStories({ load }: { load: LoadStatus }) {
  // Loading is tested before the error, and the error before the empty message. The last case also
  // covers a feed whose items have all expired.
  if (load.isLoading) return <SkeletonRows label="Loading the news" rows={6} />;
  if (!load.error) {
    return (
      <EmptyState
        icon={<Newspaper />}
        title="Nothing off the press yet"
        body="Stories from around the industry arrive through the day."
      />
    );
  }
  return (
    <EmptyState
      tone="danger"
      icon={<CircleAlert />}
      title="The news could not be loaded"
      body={load.error.message}
      action={<Button onClick={load.refetch}>Try again</Button>}
    />
  );
}
