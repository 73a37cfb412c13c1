import type { FlavorNewsSpec } from '../flavorNews.ts';
import { AIRPORT_ARTICLES } from './airport.ts';
import { CREW_ROOM_ARTICLES } from './crewRoom.ts';
import { FLEET_ARTICLES } from './fleet.ts';
import { INDUSTRY_ARTICLES } from './industry.ts';
import { LABOUR_ARTICLES } from './labour.ts';
import { MARKETS_ARTICLES } from './markets.ts';
import { NETWORK_ARTICLES } from './network.ts';
import { PROFILES_ARTICLES } from './profiles.ts';
import { REGULATION_ARTICLES } from './regulation.ts';
import { SAFETY_ARTICLES } from './safety.ts';
import { TECH_ARTICLES } from './tech.ts';
import { WEATHER_ARTICLES } from './weather.ts';

/** The trade press: fixed texts that any pilot may read at any time, made local by their tokens. */
export const NEWS_ARTICLES: readonly FlavorNewsSpec[] = [
  ...INDUSTRY_ARTICLES,
  ...MARKETS_ARTICLES,
  ...NETWORK_ARTICLES,
  ...WEATHER_ARTICLES,
  ...SAFETY_ARTICLES,
  ...REGULATION_ARTICLES,
  ...FLEET_ARTICLES,
  ...LABOUR_ARTICLES,
  ...TECH_ARTICLES,
  ...CREW_ROOM_ARTICLES,
  ...AIRPORT_ARTICLES,
  ...PROFILES_ARTICLES,
];
