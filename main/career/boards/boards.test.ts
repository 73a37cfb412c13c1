/*
 * Drives both job boards through the request channels a client would use, on a harness that holds
 * one career. Most tests create a pilot, bend one condition directly in the repositories (clock,
 * level, balance or refresh window), then read or refresh a board and check the jobs that come
 * back. Jobs are drawn at random, so shares are checked against wide margins and ranges rather
 * than exact lists. Times are compared exactly with Date.now(), which needs a clock that stands
 * still until a test moves it.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { longestRunwayLookup } from '#main/store/repositories/world/AirportRepository.ts';
import { isAircraftRated } from '#shared/aircraft/ratingGroups.ts';
import { WORLD_TYPES, WORLD_TYPES_BY_CODE, worldType } from '#shared/aircraft/testing/worldTypes.ts';
import { BYO_CHARTER_PAX_BANDS } from '#shared/balancing/boards.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { canOperate } from '#shared/geo/suitability.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { clamp } from '#shared/math/rounding.ts';
import { rosterForContract } from '#shared/people/roster/generateRoster.ts';
import { first, setBalance, setLevel } from '../testing/arrange.ts';
import { CareerHarness } from '../testing/CareerHarness.ts';
import { postByoCharter, postCharter } from '../testing/sampleJobs.ts';
import { addOnwardCharterContracts } from './charterBoard.ts';

/**
 * Thrown errors are matched by this text, so rewording the message means changing it here too.
 */
const OUT_OF_REFRESHES = 'Out of free refreshes, and an extra one costs more than you have. Fly a job and come back.';

let career: CareerHarness;

beforeEach(() => {
  career = new CareerHarness();
});

/**
 * An empty list gives 0 / 0, which is NaN and fails the comparisons below, so a board without jobs
 * cannot pass by accident.
 */
const shareOf = <T>(list: T[], test: (item: T) => boolean) => list.filter(test).length / list.length;

describe('the charter board', () => {
  test.each(['EHAM', 'KDEN', 'YSSY', 'HKJK', 'SBGR'])(
    'gives a new pilot based at %s jobs to fly from there',
    async (base) => {
      const pilot = await career.createPilot({ homeBaseIcao: base });
      const { contracts } = await career.request('contracts:list-charter');
      const longestRunwayM = longestRunwayLookup(career.repos.airports);
      // The job id is passed as the message of each expectation, so a failure names the job that
      // broke the rule.
      for (const { id, aircraftCode, departureIcao, arrivalIcao, distanceNm } of contracts) {
        const aircraft = worldType(aircraftCode);
        const [dep, arr] = [career.airport(departureIcao), career.airport(arrivalIcao)];
        expect(isAircraftRated(aircraft, pilot.licenses, WORLD_TYPES_BY_CODE), id).toBe(true);
        expect(canOperate({ aircraft, dep, arr, distanceNm, longestRunwayM }), id).toEqual({ ok: true });
        // Clamping the recomputed distance checks two rules at once: a job of 260 nm would be
        // compared with 250 and fail, and so would a 100 nm job stored as 90.
        expect(distanceNm, id).toBe(clamp(wholeNmBetween(dep, arr), 30, 250));
      }

      const fromBase = contracts.filter((job) => job.departureIcao === base);
      // The floor lies well under the share of about 0.6 that a beginner gets, because the draw is
      // random and a job that finds no sector from the base starts elsewhere.
      expect(fromBase.length / contracts.length).toBeGreaterThan(0.4);
      const job = first(fromBase);
      await career.request('active-flight:accept', { contractId: job.id, travelConsent: false });
      await career.fly();
      expect(career.pilot.currentLocationIcao).toBe(job.arrivalIcao);
      expect(career.pilot.money).toBeGreaterThan(pilot.money);
    },
  );

  test('keeps a beginner on short hops to small airports, and opens up from level 6', async () => {
    await career.createPilot({ homeBaseIcao: 'KBOS' });
    const localJobs = async () => {
      // With the largest safe integer as the time, every posted job counts as expired. The list
      // call then finds an empty board and restocks it, which the second measurement needs in
      // order to see jobs made for level 6.
      career.repos.charterContracts.deleteExpired(Number.MAX_SAFE_INTEGER);
      const { contracts } = await career.request('contracts:list-charter');
      const local = contracts.filter((job) => job.departureIcao === 'KBOS');
      return {
        share: local.length / contracts.length,
        shortHops: shareOf(local, (job) => job.distanceNm <= 120),
        prestige: shareOf(local, (job) => career.airport(job.arrivalIcao).type === 'large'),
      };
    };

    const beginner = await localJobs();
    // A precision of one decimal accepts a difference below 0.05, so the share may lie between
    // 0.55 and 0.65.
    expect(beginner).toMatchObject({ share: expect.closeTo(0.6, 1), prestige: 0 });
    expect(beginner.shortHops).toBeGreaterThan(0.6);
    // Level 6 changes two things together: fewer jobs start at the pilot's location, and large
    // airports become possible destinations.
    setLevel(career, 6);
    const seasoned = await localJobs();
    expect(seasoned.share).toBeCloseTo(0.3, 1);
    expect(seasoned.prestige).toBeGreaterThan(0);
  });

  test('is restocked by a read only once its last job has expired, at no cost', async () => {
    await career.createPilot();
    // A single job is enough to keep the read from restocking, so the board must come back with
    // just this one.
    const id = postCharter(career.repos);
    expect((await career.request('contracts:list-charter')).contracts).toMatchObject([{ id }]);

    vi.setSystemTime(Date.now() + 6 * HOUR_MS);
    const board = await career.request('contracts:list-charter');
    expect(board).toMatchObject({
      lastGeneratedAt: Date.now(),
      nextRefreshAt: Date.now() + 6 * HOUR_MS,
      refreshes: { used: 0, resetsAt: null },
    });
    expect(board.contracts.length).toBeGreaterThan(100);
    // The deadline depends on the distance: 124 nm leaves 6 hours, 125 nm leaves 7.
    for (const job of board.contracts)
      expect(job.deadlineAt).toBe(Date.now() + (job.distanceNm < 125 ? 6 : 7) * HOUR_MS);
  });

  test('is empty without a pilot', async () => {
    expect(await career.request('contracts:list-charter')).toMatchObject({
      contracts: [],
      nextRefreshAt: null,
      refreshes: { allowance: 4 },
    });
  });

  test('gets onward jobs only in a type that the pilot may fly, out of a field that it fits', async () => {
    const { id } = await career.createPilot();
    // The new pilot holds no license that covers the A320, so the call has to answer 0 before it
    // generates anything.
    expect(addOnwardCharterContracts(career.repos, 'EDDF', 'A320'), 'as after a failed check ride').toBe(0);

    // A license for the A319 is enough for jobs in the A320, since a rating covers the whole
    // group.
    career.repos.pilot.addLicense(id, 'A319');
    // The rating is now in order, so the 0 that follows comes from the field being unfit for the
    // type.
    const smallField = first(career.repos.airports.listAll().filter(({ type }) => type === 'small'));
    expect(addOnwardCharterContracts(career.repos, smallField.icao, 'A320')).toBe(0);

    const posted = addOnwardCharterContracts(career.repos, 'EDDF', 'A320');
    // A number equals its own clamp only when it lies within the limits, so this accepts 4 to 7
    // and shows the actual count on failure.
    expect(posted).toBe(clamp(posted, 4, 7));
    // Arrays must match in length as well, so this also proves that nothing else is on the board.
    expect(career.repos.charterContracts.listAvailable(Date.now())).toMatchObject(
      Array(posted).fill({ departureIcao: 'EDDF', aircraftCode: 'A320' }),
    );
  });
});

test('neither board posts a job twice, however often it is topped up', async () => {
  await career.createPilot();
  // Three rounds stay within the four free refreshes of each board, so the balance plays no part.
  for (let round = 0; round < 3; round++) {
    await career.request('contracts:refresh-charter');
    await career.request('contracts:refresh-byo-charter');
    addOnwardCharterContracts(career.repos, 'EHAM', 'C152');
  }
  const { contracts: charters } = await career.request('contracts:list-charter');
  const { contracts: own } = await career.request('contracts:list-byo-charter');
  // Own-aircraft jobs are told apart by their head count and charters by their type, the same keys
  // that the generators use to keep jobs unique.
  const jobs = [...charters, ...own].map(
    (job) => `${job.departureIcao} ${job.arrivalIcao} ${'pax' in job ? job.pax : job.aircraftCode}`,
  );
  // Keeps second and later occurrences, so a failure lists the repeated jobs instead of a bare
  // count.
  expect(jobs.filter((job, index) => jobs.indexOf(job) !== index)).toEqual([]);
});

describe('refreshing', () => {
  beforeEach(() => career.createPilot());

  test('is free within the allowance, paid beyond it, and free again in the next window', async () => {
    // The setting holds the start of the window and the refreshes used in it. Starting at 3 makes
    // the next refresh the last free one.
    career.repos.settings.set('charter.refreshes', `${Date.now()}:3`);
    const resetsAt = Date.now() + 6 * HOUR_MS;
    // One short of the 2,500 that an extra refresh costs: the free one must still work and the
    // paid one must be refused.
    setBalance(career, 2_499);
    const spent = await career.request('contracts:refresh-charter');
    expect(spent.refreshes).toEqual({ allowance: 4, used: 4, left: 0, resetsAt, nextCost: 2_500 });

    await expect(career.request('contracts:refresh-charter')).rejects.toThrow(OUT_OF_REFRESHES);
    // A refused refresh leaves the jobs and the count as they were, and each board counts its own
    // refreshes.
    expect(await career.request('contracts:list-charter')).toEqual(spent);
    expect((await career.request('contracts:list-byo-charter')).refreshes.left).toBe(4);

    setBalance(career, 2_500);
    // A paid refresh does not raise the used count, so the figures equal those after the fourth
    // free one.
    expect((await career.request('contracts:refresh-charter')).refreshes).toEqual(spent.refreshes);
    expect(career.ledger.at(-1)).toMatchObject({
      category: 'board_refresh',
      description: 'Extra charter board refresh',
      balanceAfter: 0,
    });

    // The window ends at the very moment of resetsAt, not after it, and the refresh that follows
    // opens a new one.
    vi.setSystemTime(resetsAt);
    expect((await career.request('contracts:refresh-charter')).refreshes).toMatchObject({
      used: 1,
      resetsAt: resetsAt + 6 * HOUR_MS,
    });
  });

  test('charges and counts nothing when the batch cannot be stored', async () => {
    // With all four refreshes used, this one has to be paid for, so a charge that outlived the
    // failure would show in the balance.
    const window = `${Date.now()}:4`;
    career.repos.settings.set('charter.byo_refreshes', window);
    const { money } = career.pilot;
    const pushes = career.shell.pushes.length;
    // The insert runs inside the board's addBatch, so the error arises in the middle of the
    // refresh.
    vi.spyOn(career.repos.byoCharterContracts, 'insertBatch').mockImplementation(() => {
      throw new Error('disk full');
    });

    await expect(career.request('contracts:refresh-byo-charter')).rejects.toThrow('disk full');
    expect(career.pilot.money).toBe(money);
    expect(career.repos.settings.get('charter.byo_refreshes')).toBe(window);
    expect(career.shell.pushes).toHaveLength(pushes);
  });

  test('reads a malformed window as none', async () => {
    postCharter(career.repos);
    // In turn: no separator, no start, no count, and a count that is not a number.
    for (const text of ['abc', ':3', `${Date.now()}:`, `${Date.now()}:x`]) {
      career.repos.settings.set('charter.refreshes', text);
      expect((await career.request('contracts:list-charter')).refreshes, text).toMatchObject({
        left: 4,
        resetsAt: null,
      });
    }
  });

  test('cuts the board back to its cap, oldest first, sparing pinned jobs', async () => {
    // The index doubles as the age, so BYO-0 is the oldest job and would be the first to go if it
    // were not pinned.
    for (let i = 0; i < 500; i++) postByoCharter(career.repos, { id: `BYO-${i}`, generatedAt: i });
    const ids = (await career.request('contracts:refresh-byo-charter', ['BYO-0'])).contracts.map(({ id }) => id);
    // The pinned job comes on top of the cap of 500. With 100 new jobs, the 99 oldest unpinned
    // ones go, BYO-1 to BYO-99.
    expect(ids).toHaveLength(501);
    expect(ids).toEqual(expect.arrayContaining(['BYO-0', 'BYO-499']));
    expect(ids).not.toContain('BYO-1');
  });
});

test('the own-aircraft board starts jobs where the pilot and the fleet are, on runways long enough for the load', async () => {
  await career.createPilot();
  setBalance(career, 1_000_000);
  const { owned } = await career.request('aircraft-shop:buy-new', { aircraftCode: 'C172' });
  // Parking the aircraft away from the pilot, who is at EHAM, makes the two shares measurable
  // separately.
  career.repos.pilotAircraft.updateLocation(owned.id, 'LEMD');

  const { contracts } = await career.request('contracts:list-byo-charter');
  expect(contracts.length).toBe(clamp(contracts.length, 80, 120));
  expect(shareOf(contracts, (job) => job.departureIcao === 'EHAM')).toBeCloseTo(0.3, 1);
  expect(shareOf(contracts, (job) => job.departureIcao === 'LEMD')).toBeCloseTo(0.3, 1);
  const longestRunwayM = longestRunwayLookup(career.repos.airports);
  for (const { id, pax, distanceNm, departureIcao, arrivalIcao } of contracts) {
    // A job does not name its band, so the band is found again from the head count.
    const band = first(BYO_CHARTER_PAX_BANDS.filter(({ min, max }) => pax >= min && pax <= max));
    expect(distanceNm, id).toBe(clamp(distanceNm, band.distMin, band.distMax));
    for (const icao of [departureIcao, arrivalIcao]) {
      // An unknown runway length passes, just as it does when the batch is generated.
      expect(longestRunwayM(icao) ?? band.minRunwayM, id).toBeGreaterThanOrEqual(band.minRunwayM);
    }
  }
});

test('an own-aircraft job carries the passengers that the board names, in whatever type flies it', async () => {
  await career.createPilot();
  const { contracts } = await career.request('contracts:list-byo-charter');
  for (const { id, pax, departureIcao, arrivalIcao } of contracts) {
    const [departure, arrival] = [career.airport(departureIcao), career.airport(arrivalIcao)];
    const fitting = WORLD_TYPES.filter(({ paxMax }) => paxMax >= pax).sort((a, b) => a.paxMax - b.paxMax);
    // The smallest and the largest type that seat the party are the extremes; a load derived from
    // the seat count would differ between them.
    for (const aircraft of [fitting.at(0), fitting.at(-1)]) {
      if (!aircraft) throw new Error(`No type seats ${pax}.`);
      // The head count is not passed in, so the roster has only the contract id to learn it from.
      const load = rosterForContract({ contractId: id, aircraft, airline: null, departure, arrival }).pax;
      expect([load.total, load.capacity >= pax], `${pax} in the ${aircraft.code}`).toEqual([pax, true]);
    }
  }
});
