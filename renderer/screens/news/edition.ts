import { hasExpired } from '#shared/inbox/answering.ts';
import type { InboxItem, InboxPriority } from '#shared/inbox/inboxItem.ts';

const RECRUITING_TEMPLATE_ID = 'news-recruiting';
const FRONT_PAGE_STORIES = 5;

/** The order in which the sections are printed. A category that is not listed follows them. */
const SECTION_ORDER = [
  'Industry',
  'Markets',
  'Network',
  'Fleet',
  'Airport',
  'Weather',
  'Safety',
  'Regulation',
  'Labour',
  'Tech',
  'People',
];

const NEWS_VALUE: Record<InboxPriority, number> = { routine: 0, normal: 1, important: 2, urgent: 3 };

export interface NewsSection {
  name: string;
  stories: InboxItem[];
}

/** Every story is printed once: on the front page, in its section or among the recruiting notices. */
export interface Edition {
  /** The lead comes first. */
  front: InboxItem[];
  sections: NewsSection[];
  recruiting: InboxItem[];
}

/** The feed keeps a story after its time is up; the paper does not. */
export function currentStories(items: readonly InboxItem[], now: number): InboxItem[] {
  return items.filter((item) => !hasExpired(item, now));
}

export function makeUpEdition(items: readonly InboxItem[]): Edition {
  const newestFirst = items.toSorted((a, b) => b.createdAt - a.createdAt);
  const stories = newestFirst.filter(({ templateId }) => templateId !== RECRUITING_TEMPLATE_ID);
  const front = stories
    .toSorted((a, b) => NEWS_VALUE[b.priority] - NEWS_VALUE[a.priority])
    .slice(0, FRONT_PAGE_STORIES);
  return {
    front,
    sections: intoSections(stories.filter((story) => !front.includes(story))),
    recruiting: newestFirst.filter(({ templateId }) => templateId === RECRUITING_TEMPLATE_ID),
  };
}

function intoSections(stories: readonly InboxItem[]): NewsSection[] {
  return [...new Set([...SECTION_ORDER, ...stories.map(({ category }) => category)])]
    .map((name) => ({ name, stories: stories.filter(({ category }) => category === name) }))
    .filter((section) => section.stories.length > 0);
}
