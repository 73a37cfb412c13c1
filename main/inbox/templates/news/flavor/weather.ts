/*
 * Supplies four weather stories as data for `flavorNews`. The cold front and the fog are set at
 * the pilot's home base, so they are addressed to the player and need `hasBase`. The heat wave is
 * fixed text with the default delivery, and the first snow picks a hub from the context and runs
 * in its own months only. Texts given as functions are called with the context at delivery, before
 * `personalise` fills any tokens.
 */
import type { TemplateContext } from '#main/inbox/templates/templateContext.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import { NEWS_DESKS } from '../desks.ts';
import type { FlavorNewsSpec } from '../flavorNews.ts';
import { base, baseWithCode, hasBase } from '../situation.ts';

const SNOWY_CITIES = ['Frankfurt', 'Munich', 'Zurich', 'Copenhagen', 'Chicago', 'Denver', 'Toronto', 'Seoul'];

/** October to January, counted as `getUTCMonth` does. */
const FIRST_SNOW_MONTHS = [9, 10, 11, 0];

/**
 * Takes the first of the context's hubs whose city is on the snowy list, by exact spelling, and
 * gives the hub's name, not its city. With hubs in Singapore, Denver and Munich, in that order,
 * the Denver one is named.
 */
function snowedInHub({ newsHubs }: TemplateContext): string {
  return newsHubs.find(({ city }) => SNOWY_CITIES.includes(city))?.name ?? 'a northern hub';
}

export const WEATHER_STORIES: readonly FlavorNewsSpec[] = [
  {
    id: 'news-weather-front',
    category: 'Weather',
    sender: NEWS_DESKS.weather,
    subject: (ctx) => `Slow cold front holds low ceilings over ${base(ctx)}`,
    // Adds the code that the headline leaves out: "Amsterdam" above becomes "Amsterdam (EHAM)"
    // here. A base without a city reads "EHAM" in both.
    body: (ctx) =>
      `A cold front has stalled across ${baseWithCode(ctx)}, and the cloud base is expected to stay between 400 and ` +
      '800 feet for the next 36 hours. The wind will veer sharply when it finally clears. Nearby airfields lie ' +
      'under the same sheet, so an alternate worth the name may be 100 miles away.',
    audience: 'player',
    isEligible: hasBase,
  },
  {
    id: 'news-weather-fog',
    category: 'Weather',
    sender: NEWS_DESKS.weather,
    subject: (ctx) => `Dawn fog likely at ${base(ctx)} for three mornings`,
    body: (ctx) =>
      `Clear nights, damp ground and barely two knots of wind will let fog form at ${baseWithCode(ctx)} from about ` +
      '04:00. Visibility may drop to 200 metres, and is often at its worst just after sunrise. It should lift by ' +
      'mid-morning; early arrivals are warned that a runway in plain view from overhead can vanish in the flare.',
    audience: 'player',
    isEligible: hasBase,
  },
  {
    id: 'news-weather-heat',
    category: 'Weather',
    sender: NEWS_DESKS.weather,
    subject: 'Heat wave sends density altitudes soaring',
    body:
      'With afternoon temperatures reaching 41°C, an airfield 2,000 feet above the sea is performing like one at ' +
      'more than 5,000. Take-off runs are longer, climbs are flatter and several airlines have left freight behind ' +
      'to make the weight. Pilots are urged to work from the temperature at departure time, which may be ten ' +
      'degrees above the one at breakfast.',
  },
  {
    id: 'news-weather-winter',
    category: 'Weather',
    sender: NEWS_DESKS.weather,
    subject: (ctx) => `First snow and de-icing queues upset the day at ${snowedInHub(ctx)}`,
    // Headline and body each look the hub up, and agree because both search the same list in the
    // same order.
    body: (ctx) =>
      "The season's first snowfall came a week before the extra de-icing staff were due to start, and 140 flights " +
      `on the boards at ${snowedInHub(ctx)} ran late as a result. Waits for the spray rigs reached 50 minutes. Several ` +
      'aircraft outlasted their holdover time on the way to the runway and went back to be treated again.',
    // The months wrap around the year's end, hence a list instead of a range. The check is in UTC:
    // 7 December gives 11 and passes, 7 July gives 6 and fails.
    isEligible: ({ now }) => FIRST_SNOW_MONTHS.includes(new Date(now).getUTCMonth()),
    // There is one first snow in a season, so none follows before the months are over.
    cooldownMs: FIRST_SNOW_MONTHS.length * 31 * DAY_MS,
  },
];
