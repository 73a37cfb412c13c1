/*
 * Lists regulation stories as fixed text, none of which looks at the pilot's context. The
 * chart-cycle story is complete as written, and the other two leave a slot for a place.
 */
import { NEWS_DESKS } from '../desks.ts';
import type { FlavorNewsSpec } from '../flavorNews.ts';

/**
 * The noise story repeats {worldHub} in subject and body, so both need the same hub. The fuel
 * story has {country} in its headline alone, and the body never says where the mandate applies, so
 * it cannot stand without that headline.
 */
export const REGULATION_STORIES: readonly FlavorNewsSpec[] = [
  {
    id: 'news-reg-airac',
    category: 'Regulation',
    sender: NEWS_DESKS.regulation,
    subject: 'New chart cycle revises 1,340 procedures',
    body:
      "Thursday's cycle is the heaviest of the year, with arrivals redrawn in nine terminal areas and 210 waypoints " +
      'withdrawn. Several departures keep their names but change their altitude constraints. Crews should confirm ' +
      'the database dates before the first flight, and treat any stored route with suspicion.',
  },
  {
    id: 'news-reg-noise',
    category: 'Regulation',
    sender: NEWS_DESKS.regulation,
    subject: 'Night quota tightens at {worldHub}',
    body:
      'The noise allowance for movements between 23:00 and 06:00 at {worldHub} is to shrink by 12 per cent. Since ' +
      'each flight is charged according to how loud its type is, operators can keep their schedules by sending ' +
      'newer aircraft. Late-running evening departures will draw on the same budget, and dispensations will be ' +
      'rare.',
  },
  {
    id: 'news-reg-emissions',
    category: 'Regulation',
    sender: NEWS_DESKS.regulation,
    subject: '{country} steps up its fuel blending mandate',
    body:
      'Suppliers must raise the share of sustainable fuel in what they deliver from 2 to 5 per cent over three ' +
      'years. The blend meets the same specification as ordinary kerosene and needs no change in handling. It does ' +
      'cost more, and airlines expect about $4 to be added to a short-haul ticket.',
  },
];
