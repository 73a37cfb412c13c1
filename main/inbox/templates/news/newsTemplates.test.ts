/*
 * Builds event, flavour and library news for one sample pilot and checks the finished text, the
 * eligibility rules and the metadata. `build` finds a template by id and runs it for `LINE_PILOT`
 * with a test's overrides laid on top, without asking whether the story is eligible. Eligibility
 * is tested apart, by listing which flavour stories are withheld when facts about the pilot
 * change. Several expectations quote sample data such as Amsterdam (EHAM), so a change to the
 * shared context shows up here.
 */
import { describe, expect, test } from 'vitest';
import { SAMPLE_CONTEXT } from '#main/inbox/testing/sampleContext.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import type { TemplateContext } from '../templateContext.ts';
import { WORLD_HUBS } from '../worldHubs.ts';
import { NEWS_ARTICLES } from './articles/library.ts';
import { eventNewsTemplates, flavorNewsTemplates, libraryNewsTemplates } from './newsTemplates.ts';

const ALL = [...eventNewsTemplates, ...flavorNewsTemplates, ...libraryNewsTemplates];

/**
 * Eligible for every flavour story, as the first row of the withheld table demands. Reputation 75
 * and 100 flights sit right at their limits, since 74 and 99 each lose a story, and 7 December
 * falls among the first-snow months.
 */
const LINE_PILOT: TemplateContext = {
  ...SAMPLE_CONTEXT,
  pilotName: 'Ada Vos',
  reputation: 75,
  currentAirlineName: 'Polder Air',
  newsCarriers: ['Alpha Air', 'Bravo Air'],
  newsHubs: [...WORLD_HUBS],
  recentAirports: [{ name: 'Flesland', city: 'Bergen', country: 'NO' }],
  flightCount: 100,
  now: Date.UTC(2026, 11, 7),
};

const NO_BASE = { homeBaseIcao: null, homeBaseCity: null, homeBaseName: null, homeBaseType: null };
const NO_JOB = { currentAirlineName: null, fleetAircraftCode: null };

/**
 * `followUpMeta` is set last, so it wins over one given in `overrides`. An unknown id throws at
 * once, which tells a mistyped id from a faulty story.
 */
function build(id: string, followUpMeta: object = {}, overrides: Partial<TemplateContext> = {}) {
  const template = ALL.find((candidate) => candidate.id === id);
  if (!template) throw new Error(`No template ${id}`);
  return template.build({ ...LINE_PILOT, ...overrides, followUpMeta });
}

test('every story is distinct and reads whole, however little is known of the pilot', () => {
  expect(new Set(ALL.map(({ id }) => id)).size).toBe(ALL.length);
  // The second pass strips base, job, recent airports and carriers but keeps the hubs. Stories are
  // built even where they would be withheld, so each needs wording to fall back on.
  for (const overrides of [{}, { ...NO_BASE, ...NO_JOB, recentAirports: [], newsCarriers: [] }]) {
    const stories = ALL.map(({ id }) => build(id, {}, overrides));
    expect(new Set(stories.map(({ subject }) => subject)).size).toBe(ALL.length);
    for (const { subject, body } of stories) {
      // Braces betray a token that was never filled, and a double space a piece that came out
      // empty.
      expect(`${subject} ${body}`).not.toMatch(/[{}\n]|undefined|null|NaN|false| {2}/);
      expect(body).toMatch(/^[^a-z].+\."?$/);
    }
  }
});

test('articles fit the page', () => {
  // Takes `unknown` because a spec's text may also be a function; an article written that way
  // counts as a misfit. Both limits are included, and lengths are measured before any token is
  // filled.
  const fits = (text: unknown, min: number, max: number) =>
    typeof text === 'string' && text.length >= min && text.length <= max;
  // An id such as news-b-quiet-runway passes: one letter from a to d, then two to four lower-case
  // words.
  const misfits = NEWS_ARTICLES.filter(
    ({ id, subject, body }) =>
      !/^news-[a-d](-[a-z]+){2,4}$/.test(id) || !fits(subject, 41, 73) || !fits(body, 177, 621),
  );
  expect(misfits).toEqual([]);
});

describe('flavour news', () => {
  // Each row pairs a change to `LINE_PILOT` with the exact stories it withholds, in the order of
  // `flavorNewsTemplates`. `base-fleet-hub` appears under both a missing job and a missing base
  // because it needs the two together.
  test.each([
    [{}, []],
    [{ reputation: 74 }, ['reputation-demand']],
    [{ flightCount: 99 }, ['t-line-veterans']],
    [{ now: Date.UTC(2026, 6, 7) }, ['weather-winter']],
    [{ homeBaseType: 'medium' as const }, ['network-newroute']],
    [{ homeBaseType: 'small' as const }, ['network-newroute', 'network-frequency', 'airport-terminal']],
    [{ recentAirports: [] }, ['t-recent-field']],
    [NO_JOB, ['fleet-type-demand', 'fleet-type-upgrade', 'employer-ontime', 'employer-growth', 'base-fleet-hub']],
    [
      NO_BASE,
      [
        'industry-base',
        'weather-front',
        'weather-fog',
        'network-newroute',
        'network-frequency',
        'airport-terminal',
        'base-fleet-hub',
        't-line-veterans',
        't-rating-courses',
      ],
    ],
  ])('a pilot with %j is spared the stories that would not be true', (overrides, slugs) => {
    const withheld = flavorNewsTemplates.filter((template) => !template.isEligible({ ...LINE_PILOT, ...overrides }));
    expect(withheld.map(({ id }) => id)).toEqual(slugs.map((slug) => `news-${slug}`));
  });

  test('a story that moves the used market quotes the figure that it moves it by', () => {
    const movers = flavorNewsTemplates.map(({ id }) => build(id)).filter((story) => story.effectsOnArrival);
    // Only the first percentage in a body is compared, and without its sign, so a fall is quoted
    // as "15" beside a `pct` of -15. The seven days are written out, so a new shared duration
    // fails here while the stories still speak of a week.
    expect(movers.map(({ body, effectsOnArrival }) => [body.match(/(\d+) per cent/)?.[1], effectsOnArrival])).toEqual(
      [15, 12, -15, -12].map((pct) => [`${Math.abs(pct)}`, [{ type: 'usedMarketShift', pct, durationMs: 7 * DAY_MS }]]),
    );
  });

  test('headline and body name the same carrier, and the base by city or else by code', () => {
    // Subject and body are personalised separately, each starting again at the first carrier,
    // which is why both say Alpha Air.
    const story = build('news-network-newroute');
    expect(story.subject).toMatch(/^Alpha Air .* from Amsterdam$/);
    expect(story.body).toContain('Alpha Air from Amsterdam (EHAM),');
    expect(build('news-network-newroute', {}, { homeBaseCity: '' }).body).toContain('from EHAM,');
  });
});

describe('event news', () => {
  const landing = { aircraft: 'Airbus A320', airportName: 'Flesland', airportCity: 'Bergen', arrIcao: 'ENBR' };

  test('a hard landing is reported by severity and operator', () => {
    // An `fpm` of 719.6 is printed as 720. With no severity the headline says hard landing; the
    // crash below says heavy landing, and its missing airline becomes a charter.
    const hard = build('news-hard-landing', { ...landing, airline: 'Polder Air', fpm: 719.6, flightLogId: 7 });
    expect(hard).toMatchObject({
      subject: 'Polder Air Airbus A320 in hard landing at Bergen',
      meta: { flightLogId: 7 },
    });
    expect(hard.body).toMatch(/^An Airbus A320 operated by Polder Air .* Flesland \(ENBR\).* 720 feet .* own power/);

    const crash = build('news-hard-landing', {
      aircraft: 'Cessna 172',
      arrIcao: 'ENBR',
      airportCity: '',
      severity: 'crash',
    });
    expect(crash.subject).toBe('Charter Cessna 172 in heavy landing at ENBR');
    expect(crash.body).toMatch(
      /^A Cessna 172 on a charter flight .* at ENBR earlier today\. The aircraft was towed .* mandatory/,
    );
  });

  test('the first snow falls where it snows, and once a season', () => {
    const subjects = WORLD_HUBS.map((hub) => build('news-weather-winter', {}, { newsHubs: [hub] }).subject);
    // Counts the hubs that name Denver or fall back to the generic wording. Another snowy city
    // spelt differently from the hub data would join them and push the number past 25.
    expect(subjects.filter((subject) => /Denver|northern hub/.test(subject))).toHaveLength(25);

    const { cooldownMs } = flavorNewsTemplates.find(({ id }) => id === 'news-weather-winter') ?? {};
    // Months count from zero: 1 October to 1 February is 123 days, and from there to the next 1
    // October is 242. The cooldown of 4 × 31 = 124 days lies between, so a story sent on the first
    // day outlasts its season, and one sent on the last still leaves room for the next.
    const [start, end, next] = [Date.UTC(2026, 9), Date.UTC(2027, 1), Date.UTC(2027, 9)] as const;
    expect(cooldownMs).toBeGreaterThanOrEqual(end - start);
    expect(cooldownMs).toBeLessThan(next - end);
  });

  test.each([
    ['Polder Air', 3],
    [null, 2],
  ])('the statement of operator %s rotates through %i wordings', (airline, wordings) => {
    // Six ids in a row are a multiple of both pool sizes, and the other inputs stay the same, so
    // the number of distinct bodies is the number of wordings.
    const bodies = [0, 1, 2, 3, 4, 5].map(
      (flightLogId) => build('news-hard-landing', { ...landing, airline, flightLogId }).body,
    );
    expect(new Set(bodies).size).toBe(wordings);
  });

  test.each([
    ['news-hours-milestone', { hours: 500 }, NO_JOB, /reached 500 flight hours out of Amsterdam.* Fellow pilots/],
    ['news-hours-milestone', { hours: 1000 }, NO_BASE, /crossed 1,000 flight hours, .* Colleagues at Polder Air/],
    ['news-hours-milestone', { hours: 2500 }, {}, /^Seasoned pilot Ada Vos/],
    ['news-hours-milestone', { hours: 10_000 }, {}, /10,000 flight hours, .* veteran/],
    ['news-career-anniversary', { years: 1, key: '0:1' }, NO_JOB, /^Ada Vos this week marks 1 year since/],
    ['news-career-anniversary', { years: 5, key: '0:5' }, {}, /at Polder Air, this week marks 5 years/],
    ['news-rank-captain', { scope: 'career' }, NO_JOB, /to Captain, .* Peers/],
    ['news-rank-captain', { scope: 'career' }, {}, /Captain at Polder Air, .* right-hand seat/],
    ['news-top-reputation', { scope: 'career' }, {}, /^Ada Vos/],
  ])('%s keeps %j for the send-once check', (id, meta, overrides, body) => {
    // The metadata must come back with the fields it was given, since `SEND_ONCE_KEYS` names one
    // of them as the mark of the cause: `hours` for the milestone, `key` for the anniversary,
    // `scope` for the rank and the reputation.
    expect(build(id, meta, overrides)).toMatchObject({ meta, body: expect.stringMatching(body) });
  });

  test('a weather advisory names the airport once', () => {
    const advisory = (place: string) => build('news-weather-live', { place, placeIcao: 'ENBR', key: 'k' });
    expect(advisory('Bergen')).toMatchObject({
      subject: 'Advisory: significant weather near Bergen',
      meta: { key: 'k' },
    });
    expect(advisory('Bergen').body).toContain('around Bergen (ENBR).');
    // A place that is already the code gets no second copy in brackets.
    expect(advisory('ENBR').body).toContain('around ENBR.');
  });
});
