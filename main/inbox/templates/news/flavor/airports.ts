/*
 * Lists airport stories as plain data. The first is written around the pilot's own base through
 * functions of the context, while the other two are fixed strings with named slots in braces.
 */
import { NEWS_DESKS } from '../desks.ts';
import type { FlavorNewsSpec } from '../flavorNews.ts';
import { base, baseWithCode, hasAirlineBase } from '../situation.ts';

/**
 * The slots {worldHub} and {city} sit in ordinary quotes, so the language leaves them as literal
 * text. Where a slot stands in both subject and body, as in the runway story, both must get the
 * same value or the headline and the text will disagree.
 */
export const AIRPORTS_STORIES: readonly FlavorNewsSpec[] = [
  {
    id: 'news-airport-terminal',
    category: 'Airport',
    sender: NEWS_DESKS.network,
    // Subject and body both name the base, so hasAirlineBase has to hold before either is used.
    subject: (ctx) => `Terminal expansion approved at ${base(ctx)}`,
    body: (ctx) =>
      `Work starts next quarter on an extension that will give ${baseWithCode(ctx)} a third more room for ` +
      'passengers, four new gates and a crew channel through security. It is due to take 26 months. Two stands and ' +
      'part of the apron taxilane will close meanwhile, so expect unfamiliar parking and a crane in the notices.',
    audience: 'player',
    isEligible: hasAirlineBase,
  },
  {
    id: 'news-airport-runway',
    category: 'Airport',
    sender: NEWS_DESKS.network,
    subject: 'Second runway reopens at {worldHub}',
    body:
      'Eleven weeks of rebuilding ended four days early at {worldHub}, once a calibration aircraft had passed the ' +
      'landing aids. Flow restrictions that were adding an average of 14 minutes to peak arrivals have been lifted. ' +
      'The new pavement is designed to last 20 years.',
  },
  {
    id: 'news-airport-tower',
    category: 'Airport',
    sender: NEWS_DESKS.network,
    subject: 'Regional field is now controlled by camera from {city}',
    body:
      'A mast carrying 14 cameras has replaced the tower at a regional airfield, whose controllers now sit before a ' +
      'curved wall of screens in {city}. Infrared gives them a better view at night than the windows did. Pilots ' +
      'use the same frequency and phrases, and the field can stay open three hours longer each day.',
  },
];
