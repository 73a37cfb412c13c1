/*
 * Lists technology stories as finished strings. They have no slots, functions or eligibility
 * tests, so the wording is identical whoever reads it.
 */
import { NEWS_DESKS } from '../desks.ts';
import type { FlavorNewsSpec } from '../flavorNews.ts';

/**
 * Numbers in the headlines need care when the text is edited. The 45 airports of the datalink
 * story are given again in its body, but the drop from 90 pages to 12 and the seven airports for
 * engines-off taxiing appear in their headlines alone.
 */
export const TECH_STORIES: readonly FlavorNewsSpec[] = [
  {
    id: 'news-tech-efb',
    category: 'Tech',
    sender: NEWS_DESKS.tech,
    subject: 'Notice filtering shrinks the briefing pack from 90 pages to 12',
    body:
      'A flight-bag update sorts notices by whether they touch the planned route, the aircraft type and the time of ' +
      'the flight. Closed runways come first and grass cutting last, and nothing is deleted. In trials, crews found ' +
      'a planted critical item 96 times in 100, against 61 with the full printout.',
  },
  {
    id: 'news-tech-datalink',
    category: 'Tech',
    sender: NEWS_DESKS.tech,
    subject: 'Datalink clearances reach 45 more airports',
    body:
      'Crews at a further 45 airports can now receive their departure clearance as text and load it without copying ' +
      'a word. The gain is greatest in bad weather, when a revised route can be sent to a whole queue of aircraft ' +
      'at once. Delivery frequencies at the first sites are 60 per cent quieter.',
  },
  {
    id: 'news-tech-taxibot',
    category: 'Tech',
    sender: NEWS_DESKS.tech,
    subject: 'Engines-off taxiing spreads to seven more airports',
    body:
      'Tugs steered from the flight deck are now taking aircraft almost to the runway, where the engines are ' +
      "started in time for a few minutes' warm-up. On a 20-minute taxi a narrow-body saves about 170 kg of fuel. " +
      'The remaining difficulty is building roads for the tugs to get back.',
  },
];
