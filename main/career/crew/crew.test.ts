/*
 * Checks how crew pools are sized, built and staffed, and what colleagues do after a flight.
 * Sizing and departure rules are called directly with chosen numbers, while pools run through a
 * career harness with its own repositories. The flight tests replace the inbox with mocks and fix
 * `Math.random`, so that one number decides each roll and the mails sent can be compared exactly.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { worldType } from '#shared/aircraft/testing/worldTypes.ts';
import { fromPool } from '#shared/people/crew/rosterCrewMember.ts';
import type { CrewMember } from '#shared/people/crewMember.ts';
import type { Gender } from '#shared/people/names.ts';
import { CREW_PORTRAIT_COUNTS, crewPortraitStem } from '#shared/people/portraits.ts';
import { Rng } from '#shared/random/Rng.ts';
import type { CareerInbox } from '../ports.ts';
import { first } from '../testing/arrange.ts';
import { CareerHarness } from '../testing/CareerHarness.ts';
import { buildCrewPool } from './buildCrewPool.ts';
import { crewAfterFlight } from './crewAfterFlight.ts';
import { pickDeparture } from './crewLifeRules.ts';
import { crewPoolForPlayer } from './crewPool.ts';
import { cabinRanks, pilotRanks, poolSizeFor } from './poolSize.ts';

let career: CareerHarness;

beforeEach(() => {
  career = new CareerHarness();
});

/**
 * Groups come out in the order in which their ranks first appear, so the counts read from the most
 * senior rank down.
 */
const countOf = (ranks: string[]) => Object.values(Object.groupBy(ranks, (rank) => rank)).map((same) => same?.length);

describe('standing pools', () => {
  test('grow with the fleet and cover its largest cabin', () => {
    // An unknown fleet and an empty one both count as one airframe, which gives 2 and is raised to
    // the minimum of 3. A fleet of 854 sits just below a rounding step: 2 + 2 ln 854 is about
    // 15.4999, so 15 pilots. At 5000 the formula gives 19 and the cap holds it at 16.
    expect([null, 0, 3, 100, 854, 5000].map((fleet) => poolSizeFor(fleet, 0).pilots)).toEqual([3, 3, 4, 11, 15, 16]);
    // With no cabin to cover, 3 pilots bring round(7.5) = 8. A fleet of 2 also has 3 pilots, but a
    // cabin of 12 plus 4 reserves lifts it to 16. At 100 airframes the ratio wins: round(27.5) =
    // 28.
    expect([poolSizeFor(null, 0), poolSizeFor(2, 12), poolSizeFor(100, 12)].map(({ cabin }) => cabin)).toEqual([
      8, 16, 28,
    ]);
    expect(countOf(pilotRanks(11))).toEqual([3, 8]);
    expect(countOf(cabinRanks(28))).toEqual([4, 4, 20]);
  });

  test('are built once, the employer first, and share no face at one base', async () => {
    // Without a pilot there is no base to build for, so the request answers with an empty list.
    expect(await career.request('crew:pool')).toEqual([]);
    await career.createPilot();
    const charter = await career.request('crew:pool');
    expect(charter).toHaveLength(11);

    const { id } = career.airline('KLM');
    career.repos.pilot.signWithAirline(id, 'EHAM');
    const pool = await career.request('crew:pool');
    expect(pool[0]).toMatchObject({ airlineId: id, rank: 'Senior First Officer' });
    // The charter pool keeps its people and moves behind the employer's. Both are at one base
    // here, so the later build has to avoid the faces that the charter crew already wears.
    expect(pool.slice(-11)).toEqual(charter);
    expect(new Set(pool.map(({ portrait }) => portrait)).size).toBe(pool.length);
    expect(await career.request('crew:pool')).toEqual(pool);
  });

  test('hire the gender that still has a free face, and reuse faces only when all are worn', () => {
    const faces = (gender: Gender) =>
      Array.from({ length: CREW_PORTRAIT_COUNTS.pilot[gender] }, (_, i) =>
        crewPortraitStem('europe', 'pilot', gender, i + 1),
      );
    // Nationalities are rolled, so some of the twelve may come from other regions. Only European
    // faces are marked as worn, hence the filter on their prefix.
    const hire = (worn: string[]) =>
      buildCrewPool({
        seedKey: 'a',
        airline: null,
        baseIcao: 'EHAM',
        baseCountry: 'NL',
        pilotRanks: pilotRanks(12),
        cabinRanks: [],
        usedPortraits: new Set(worn),
      }).filter(({ portrait }) => portrait.startsWith('eu-'));

    expect(new Set(hire(faces('m')).map(({ gender }) => gender))).toEqual(new Set(['f']));
    // With both genders fully worn, the strict pass finds nobody and the looser one takes over: a
    // face worn at the base may return, but still not twice within one build.
    const reused = hire([...faces('m'), ...faces('f')]);
    expect(new Set(reused.map(({ portrait }) => portrait)).size).toBe(reused.length);
  });
});

describe('after a flight', () => {
  const inbox = {
    deliverCrewMail: vi.fn<CareerInbox['deliverCrewMail']>(),
    withinCrewMailCooldown: vi.fn(() => false),
  };
  let colleague: CrewMember;

  beforeEach(async () => {
    inbox.withinCrewMailCooldown.mockReturnValue(false);
    await career.createPilot();
    // A charter pool has 8 cabin crew: one purser, one senior and six of this lowest rank. Flying
    // one of them as purser below shows apart the rank held and the role flown.
    colleague = first(crewPoolForPlayer(career.repos).filter(({ rank }) => rank === 'Cabin Crew'));
  });

  /** The mails after the colleague's nth leg, flown as purser, when every roll of the dice gives `roll`. */
  function mailAfter(legs: number, landingRateFpm: number | null, roll: number) {
    // Legs add up over repeated calls within one test. `colleague` itself keeps its old tally,
    // which does no harm because `crewAfterFlight` looks the member up again by id.
    for (let leg = 0; leg < legs; leg++) career.repos.crew.recordLegFlown([colleague.id], Date.now());
    vi.spyOn(Math, 'random').mockReturnValue(roll);
    inbox.deliverCrewMail.mockClear();
    const crew = [fromPool(new Rng(), colleague, 'Purser', worldType('A320'))];
    crewAfterFlight(career.repos, inbox, crew, { flightLogId: 1, landingRateFpm, depIcao: 'EHAM', arrIcao: 'EBBR' });
    return inbox.deliverCrewMail.mock.calls;
  }

  // Reactions need three legs together, a landing in one of the two bands and a roll under the
  // chance, which 0.44 passes and 0.45 does not. The rolls of 0 show that luck cannot make up for
  // a middling landing, an unknown rate or too few legs. The mail names the rank held, not the
  // role flown.
  test.each([
    [3, -120, 0.44, ['smooth']],
    [3, -500, 0.44, ['rough']],
    [3, -300, 0, []],
    [3, null, 0, []],
    [3, -120, 0.45, []],
    [2, -120, 0, []],
  ])('a colleague of %d legs, after %s fpm and a roll of %d, writes %j', (legs, fpm, roll, bands) => {
    expect(mailAfter(legs, fpm, roll)).toMatchObject(
      bands.map((band) => ['mail-crew-flight-reaction', { band, crewRole: 'Cabin Crew', seat: 'cabin', arr: 'EBBR' }]),
    );
  });

  test('a milestone is marked in the role flown, whatever the cooldown on reactions', () => {
    // A roll of 0 would let the smooth landing through, so the cooldown alone keeps the reaction
    // out of the exact list below.
    inbox.withinCrewMailCooldown.mockReturnValue(true);
    expect(mailAfter(10, -100, 0)).toEqual([
      ['mail-crew-milestone', { crewName: colleague.name, crewRole: 'Purser', portrait: colleague.portrait, legs: 10 }],
    ]);
  });

  test('a crew that reaches a milestone together sends one letter from the flight deck and one from the cabin', () => {
    const pool = crewPoolForPlayer(career.repos);
    for (let leg = 0; leg < 10; leg++)
      career.repos.crew.recordLegFlown(
        pool.map(({ id }) => id),
        Date.now(),
      );
    inbox.deliverCrewMail.mockClear();
    // All eleven stand at 10 legs. No landing rate means no reaction, and nobody has the 25 legs
    // needed to leave, so the two milestone letters are all that can arrive.
    const crew = pool.map((member) =>
      fromPool(new Rng(), member, member.seat === 'pilot' ? 'First Officer' : 'Purser', worldType('A320')),
    );
    crewAfterFlight(career.repos, inbox, crew, {
      flightLogId: 1,
      landingRateFpm: null,
      depIcao: 'EHAM',
      arrIcao: 'EBBR',
    });
    expect(inbox.deliverCrewMail.mock.calls).toMatchObject([
      ['mail-crew-milestone', { crewRole: 'First Officer' }],
      ['mail-crew-milestone', { crewRole: 'Purser' }],
    ]);
  });

  test('a long-serving colleague may leave, and a newcomer takes the place', () => {
    // The tally goes 24, 26, 27. At 24 even a roll of 0 moves nobody, at 26 the roll of 0.06 just
    // misses the chance, and at 27 a roll of 0.05 falls under it. The milestone at 25 is never
    // seen because the outcome is handled only after the last leg of each call.
    expect(mailAfter(24, null, 0)).toEqual([]);
    expect(mailAfter(2, null, 0.06)).toEqual([]);
    expect(mailAfter(1, null, 0.05)).toMatchObject([
      ['mail-crew-departure', { crewName: colleague.name, legs: 27, reason: 'transfer' }],
    ]);

    const pool = crewPoolForPlayer(career.repos);
    expect(pool).toHaveLength(11);
    expect(pool.at(-1)).toMatchObject({
      seat: 'cabin',
      rank: 'Cabin Crew',
      baseIcao: 'EHAM',
      airlineId: null,
      legsWithPlayer: 0,
    });
    // The leaver's face still counts as worn at the base, so the newcomer gets another.
    expect(pool.map(({ portrait }) => portrait)).not.toContain(colleague.portrait);
  });

  test('the leaver is one of the five longest-serving, with a reason that fits', () => {
    const pilot = (id: number, age: number): CrewMember => ({
      ...colleague,
      id,
      seat: 'pilot',
      age,
      yearsOfService: id,
      legsWithPlayer: 30 + id,
    });
    // Legs are 30 plus the id, so the shortlist runs 7, 6, 5, 4, 3 and the sixth, id 1, is cut.
    // Picks of 0, 0.2 and 0.99 land on places 0, 1 and 4. Number 6 is a year short of retiring but
    // has the six years for an upgrade; number 3 has neither.
    const pool = [pilot(1, 30), pilot(3, 30), pilot(4, 30), pilot(5, 30), pilot(6, 59), pilot(7, 60)];
    expect([0, 0.2, 0.99].map((pick) => pickDeparture(pool, 0, pick))).toMatchObject([
      { member: { id: 7 }, reason: 'retired' },
      { member: { id: 6 }, reason: 'upgrade' },
      { member: { id: 3 }, reason: 'transfer' },
    ]);
  });
});
