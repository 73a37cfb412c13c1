/*
 * Gathers the news templates in three lists: events, flavour stories and library articles. Events
 * arrive as finished templates, while the other two are specs that `flavorNews` turns into
 * templates, in their own order.
 */
import type { InboxTemplate } from '../template.ts';
import { NEWS_ARTICLES } from './articles/library.ts';
import { CAREER_NEWS } from './events/careerNews.ts';
import { newsHardLanding } from './events/hardLanding.ts';
import { newsHoursMilestone } from './events/hoursMilestone.ts';
import { newsWeatherLive } from './events/liveWeather.ts';
import { ROUTINE_NEWS } from './events/routineNews.ts';
import { FLAVOR_NEWS_SPECS } from './flavor/stories.ts';
import { flavorNews } from './flavorNews.ts';

export const eventNewsTemplates: readonly InboxTemplate[] = [
  ...ROUTINE_NEWS,
  ...CAREER_NEWS,
  newsHoursMilestone,
  newsHardLanding,
  newsWeatherLive,
];

export const flavorNewsTemplates: readonly InboxTemplate[] = FLAVOR_NEWS_SPECS.map(flavorNews);

export const libraryNewsTemplates: readonly InboxTemplate[] = NEWS_ARTICLES.map(flavorNews);
