import type { FlavorNewsSpec } from '../flavorNews.ts';
import { AIRPORTS_STORIES } from './airports.ts';
import { CAREER_STORIES } from './career.ts';
import { FLEET_STORIES } from './fleet.ts';
import { INDUSTRY_STORIES } from './industry.ts';
import { LABOUR_STORIES } from './labour.ts';
import { MARKETS_STORIES } from './markets.ts';
import { NETWORK_STORIES } from './network.ts';
import { PEOPLE_STORIES } from './people.ts';
import { REGULATION_STORIES } from './regulation.ts';
import { SAFETY_STORIES } from './safety.ts';
import { TECH_STORIES } from './tech.ts';
import { TRIGGERED_STORIES } from './triggered.ts';
import { USED_MARKET_STORIES } from './usedMarket.ts';
import { WEATHER_STORIES } from './weather.ts';

/** Short industry stories, some written around the pilot's own situation. */
export const FLAVOR_NEWS_SPECS: readonly FlavorNewsSpec[] = [
  ...INDUSTRY_STORIES,
  ...WEATHER_STORIES,
  ...MARKETS_STORIES,
  ...NETWORK_STORIES,
  ...FLEET_STORIES,
  ...PEOPLE_STORIES,
  ...SAFETY_STORIES,
  ...REGULATION_STORIES,
  ...LABOUR_STORIES,
  ...AIRPORTS_STORIES,
  ...TECH_STORIES,
  ...CAREER_STORIES,
  ...USED_MARKET_STORIES,
  ...TRIGGERED_STORIES,
];
