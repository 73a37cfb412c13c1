/*
 * Exercises the repositories together against an SQLite test career, which is opened afresh with
 * one pilot before each test. To get data that is damaged or foreign, tests write to the tables
 * with raw SQL and then read through the repositories, which must drop the bad part and still
 * answer. Within a test the steps build on one another: ids, totals and statuses carry over, so
 * moving a line can change the numbers expected after it.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import type { SimBriefOfpInput } from '#shared/flights/flightPlan.ts';
import type { CrewMemberInsert } from '#shared/people/crewMember.ts';
import { totalXpForLevel } from '#shared/pilot/levels.ts';
import { getDatabase } from './careerFile.ts';
import { commitScope } from './commitScope.ts';
import type { Repositories } from './repositories.ts';
import { acceptCharter, charterJob, loggedFlight, mail, NOON } from './testing/samples.ts';
import { createTestPilot, openTestCareer, type TestCareer } from './testing/testCareer.ts';

let shell: TestCareer['shell'];
let repos: Repositories;
const ids = <Id>(records: { id: Id }[]) => records.map(({ id }) => id);

// Both variables are assigned anew for each test, so a test must read them while it runs; a copy
// taken in a describe body would still be undefined.
beforeEach(() => {
  ({ shell, repos } = openTestCareer({ world: 'small' }));
  createTestPilot(repos);
});

describe('the pilot', () => {
  test('levels up and down with experience, and hears only of reputation that moved', () => {
    repos.pilot.adjustXp(totalXpForLevel(3));
    expect(repos.pilot.get()).toMatchObject({ level: 3, payLevel: 1 });
    // A loss far larger than the balance stops at 0 experience and level 1.
    repos.pilot.adjustXp(-1e6);
    expect(repos.pilot.get()).toMatchObject({ level: 1, xp: 0 });
    repos.pilot.adjustReputation(55);
    repos.pilot.adjustReputation(5);
    // The pilot stands at 60 beforehand: 55 is cut to 40 by the ceiling of 100, and the further 5
    // moves nothing, so only one message is pushed.
    expect(shell.pushed('pilot:reputation')).toEqual([[{ delta: 40, reputationAfter: 100 }]]);
  });

  test('gathers airline hours and changes base only while employed', () => {
    // Run once without an employer and once with one. The second run ends at 1.5 hours, not 3,
    // which shows that the first run's hours were not kept anywhere.
    const work = () => {
      repos.pilot.addAirlineFlightHours(1.5);
      repos.pilot.setAirlineBase('EHAM');
      return repos.pilot.get();
    };
    expect(work()).toMatchObject({ airlineFlightHours: 0, currentLocationIcao: 'EGLL' });
    repos.pilot.signWithAirline(1, 'EGLL');
    expect(work()).toMatchObject({ airlineFlightHours: 1.5, currentLocationIcao: 'EHAM', airlineBaseIcao: 'EHAM' });
    repos.pilot.clearAirline();
    expect(repos.pilot.get()).toMatchObject({ currentAirlineId: null, airlineFlightHours: 0, airlineBaseIcao: null });
  });

  test('is created whole or not at all', () => {
    // The pilot from the setup has to go first; only then does the null at the end prove that
    // neither failed creation left a row.
    repos.pilot.reset();
    expect(() => createTestPilot(repos, { name: ' ' })).toThrow('Pilot name cannot be empty');
    // This refusal comes from the database itself, so whatever the creation had written by then
    // must be undone as well.
    expect(() => createTestPilot(repos, { initialLicenseCode: 'NONE' })).toThrow('FOREIGN KEY');
    expect(repos.pilot.get()).toBeNull();
  });
});

describe('the active flight', () => {
  const plan: SimBriefOfpInput = {
    scheduledDepartureAt: NOON,
    scheduledArrivalAt: NOON + 1,
    cruiseAltitudeFl: 90,
    cruiseCostIndex: 20,
    fuelBlockKg: 100,
    fuelAlternateKg: 20,
    fuelTaxiKg: 5,
    fuelTripKg: 60,
    alternateIcao: 'LFPG',
    pdfUrl: null,
    routeText: 'DCT',
    routeWaypoints: [{ ident: 'BPK', lat: 51, lon: 0, type: 'vor', airway: null }],
    weights: null,
    sidIdent: 'BPK7F',
    starIdent: null,
    departureRwy: '09',
    arrivalRwy: '27',
    airac: '2505',
    avgWindDir: 270,
    avgWindSpd: 20,
    avgWindComp: 12,
    avgTempDev: -2,
    avgTropopauseFt: 36_000,
    isEtops: false,
  };

  test('the held leg follows every write, but not one that is rolled back', () => {
    const { activeFlight } = repos;
    expect(activeFlight.getHeldLeg()).toBeNull();
    acceptCharter(repos);
    expect(activeFlight.getHeldLeg()?.status).toBe('briefing');
    // The message reads the held leg inside the scope. It therefore proves that the write was
    // visible before the rollback, and the check afterwards proves that the held copy went back
    // together with the row.
    const startAndFail = () => {
      activeFlight.setStatus('in_flight');
      throw new Error(`failed ${activeFlight.getHeldLeg()?.status}`);
    };
    expect(() => commitScope(startAndFail)).toThrow('failed in_flight');
    expect(activeFlight.getHeldLeg()?.status).toBe('briefing');
  });

  test('a restart forgets the readings and keeps the plan; a new job forgets both', () => {
    const { activeFlight } = repos;
    const accepted = acceptCharter(repos);
    // Set before the plan is applied, so that the record kept in planned holds both and the later
    // comparison covers the restrictions too.
    activeFlight.setRestrictions({ apuRestricted: true, flapsRestricted: false, flapsMaxIndex: 2 });
    const planned = activeFlight.setSimBriefOfp(plan);
    // The weights come back under another name, simbriefWeights, and are split off to be compared
    // on their own.
    const { weights, ...planFields } = plan;
    expect(planned).toMatchObject({ ...planFields, simbriefWeights: weights, apuRestricted: true });

    activeFlight.setStatus('in_flight');
    activeFlight.setTrack([[1, 2, 3, 4, 5, 6, 7, 8]]);
    activeFlight.setLanding(-120.5, 1.2);
    activeFlight.setStartFuelKg(1234.5);
    activeFlight.setWarningSeconds(1.5, 2);
    activeFlight.setFoqaSeconds({
      seatbeltViolationSec: 1,
      beaconViolationSec: 2,
      taxiOverspeedSec: 3,
      apuViolationSec: 4,
      flapsViolationSec: 5,
    });
    // The fuel is rounded to whole kilograms, 1234.5 to 1235, while the landing rate keeps its
    // fraction.
    expect(activeFlight.get()).toMatchObject({
      startFuelKg: 1235,
      landingRateFpm: -120.5,
      stallSec: 2,
      apuViolationSec: 4,
    });

    activeFlight.resetToBriefing();
    // Equality with the whole earlier record covers both halves: the plan and restrictions are
    // still there, and no reading is left.
    expect(activeFlight.get()).toEqual(planned);
    expect([activeFlight.getTrack(), activeFlight.getLanding()]).toEqual([[], { fpm: null, gForce: null }]);
    // Apart from the time of acceptance, the new job must equal the first one as it was before any
    // plan, so nothing may leak from one flight into the next.
    expect(acceptCharter(repos)).toEqual({ ...accepted, acceptedAt: expect.any(Number) });
  });

  test('a plan needs a flight, and unreadable documents never fail a read', () => {
    expect(() => repos.activeFlight.setSimBriefOfp(plan)).toThrow('No active flight to apply the SimBrief OFP to.');
    acceptCharter(repos);
    // Two of the values are valid JSON of the wrong kind, an object for a list and a list for an
    // object; the third is cut short and cannot be parsed at all.
    getDatabase().exec(
      "UPDATE active_flight SET route_waypoints = '{}', simbrief_weights_blob = '[]', track_blob = '[1'",
    );
    // No plan was applied to this flight, so isEtops is null, which differs from a plan that says
    // false.
    expect(repos.activeFlight.get()).toMatchObject({ routeWaypoints: [], simbriefWeights: null, isEtops: null });
    expect(repos.activeFlight.getTrack()).toEqual([]);
  });
});

test('a document of the wrong shape is left out, and the sound ones beside it are kept', () => {
  const leg = {
    fl: 'TS1',
    dep: 'LHR',
    arr: 'AMS',
    depT: null,
    arrT: null,
    distanceNm: 200,
    status: 'pending',
  } as const;
  const airlineId = repos.airlines.findByIcao('TST')?.id ?? 0;
  // The two legs are identical, so after one is damaged the other shows exactly what must survive.
  repos.airlineSchedule.save({
    pilotId: 1,
    airlineId,
    aircraftCode: 'A320',
    registration: 'G-A',
    generatedAt: 1,
    legs: [leg, leg],
  });
  const flightId = repos.flightLog.insert(loggedFlight());
  repos.inbox.insert(mail());
  acceptCharter(repos);
  // All of these parse as JSON and fail only in a nested value. The inner json('{}') makes SQLite
  // insert an object; a bare '{}' would be stored as text.
  getDatabase().exec(`
    UPDATE airline_schedule SET legs_json = json_set(legs_json, '$[0].fl', json('{}'));
    UPDATE active_flight SET route_waypoints = '[null]', simbrief_weights_blob = '{"oewKg":{}}', track_blob = '[[1,"x",3]]';
    UPDATE flight_log SET score_breakdown_json = '{"total":1,"landing":1,"comments":[{}]}', track_json = '[[]]',
      simbrief_json = '{"routeWaypoints":[],"routeText":{}}';
    UPDATE inbox_item SET actions = '[null]'`);

  // Lists lose just the bad element, as here, whereas a single document such as the score
  // breakdown is dropped whole and reads as null.
  expect(repos.airlineSchedule.get()?.legs).toEqual([leg]);
  expect(repos.activeFlight.get()).toMatchObject({ routeWaypoints: [], simbriefWeights: null });
  expect(repos.flightLog.getById(flightId)).toMatchObject({ scoreBreakdown: null, simbrief: null, track: [] });
  expect([repos.activeFlight.getTrack(), repos.inbox.get('a')?.actions]).toEqual([[], []]);
});

test('a capped board loses its oldest live jobs, never a pinned or an expired one', () => {
  const board = repos.charterContracts;
  // Generated at 0 to 3 and due at 20 to 23, so all four are live at time 10, and a is the oldest.
  const live = ['a', 'b', 'c', 'd'].map((id, index) => charterJob({ id, generatedAt: index, deadlineAt: 20 + index }));
  board.insertBatch([...live, charterJob({ id: 'expired', deadlineAt: 10, generatedAt: 9 })]);
  // The pinned a does not count towards the cap of 2. Of b, c and d the oldest goes, which makes
  // one removal; the pin without a job changes nothing.
  expect(board.pruneToCap(['a', 'absent'], 2, 10)).toBe(1);
  expect(ids(board.listAvailable(10))).toEqual(['a', 'c', 'd']);
  // The elements are evaluated from left to right: 9 belongs to the expired job, which is then
  // deleted, and 3 is what remains, from d.
  expect([board.lastGeneratedAt(), board.deleteExpired(10), board.lastGeneratedAt()]).toEqual([9, 1, 3]);

  // The second job names an unknown airport. The valid job e before it must vanish too, so the
  // board still holds three.
  expect(() => board.insertBatch([charterJob({ id: 'e' }), charterJob({ arrivalIcao: 'ZZZZ' })])).toThrow(
    'FOREIGN KEY',
  );
  expect(board.listAvailable(10)).toHaveLength(3);
});

test('links lead only to SimBrief, and maps only to places on the globe', () => {
  // The address starts with the text of the real host name, so a check of the prefix alone would
  // accept it; the whole host has to be compared.
  const stranger = 'https://www.simbrief.com.stranger.test/plan.pdf';
  const own = 'https://www.simbrief.com/ofp/flightplans/plan.pdf';
  const waypoint = (ident: string, lon: number) => ({ ident, lat: 50, lon, type: 'wpt' });
  // 1e300 is a finite number and passes a check of type, so only a check of the range of
  // longitudes can drop it.
  const routeWaypoints = [waypoint('FAR', 1e300), waypoint('REDFA', 2.5)];
  const flightIds = [own, stranger].map((pdfUrl) => {
    const flightId = repos.flightLog.insert(loggedFlight());
    // Only the waypoint within range is filed here, so the link is the one thing that can be
    // refused in these records.
    const filed = JSON.stringify({ pdfUrl, routeWaypoints: routeWaypoints.slice(1) });
    getDatabase().prepare('UPDATE flight_log SET simbrief_json = ? WHERE id = ?').run(filed, flightId);
    return flightId;
  });
  const action = { label: 'Install the update', kind: 'external' } as const;
  repos.inbox.insert(
    mail({
      actions: [
        { ...action, id: 'own', url: own },
        { ...action, id: 'stranger', url: stranger },
      ],
    }),
  );
  acceptCharter(repos);
  getDatabase()
    .prepare("UPDATE active_flight SET pdf_url = ?, route_waypoints = ?, track_blob = '[[1,50,1e300],[2,50,2.5]]'")
    .run(stranger, JSON.stringify(routeWaypoints));

  // A refused link becomes null and the rest of the document stays; had the document been dropped,
  // this would give undefined and the comparison would fail.
  expect(flightIds.map((id) => repos.flightLog.getById(id)?.simbrief?.pdfUrl)).toEqual([own, null]);
  expect(repos.inbox.get('a')?.actions.map(({ id }) => id)).toEqual(['own']);
  expect(repos.activeFlight.get()).toMatchObject({ pdfUrl: null, routeWaypoints: [waypoint('REDFA', 2.5)] });
  expect(repos.activeFlight.getTrack()).toEqual([[2, 50, 2.5]]);
});

test('the logbook rounds its readings, and drops only the document it cannot read', () => {
  const track = [{ ts: NOON, lat: 51.4, lon: -0.4, altFt: 80, iasKt: 60, gsKt: 55, hdgDeg: 90, vsFpm: 500 }];
  // Both values end in a half, and halves round upwards: -152.5 becomes -152 and 830.5 becomes
  // 831.
  const tracked = repos.flightLog.insert(loggedFlight({ track, landingRateFpm: -152.5, fuelBurnedKg: 830.5 }));
  repos.flightLog.insert(loggedFlight({ actualArrivalAt: NOON + 1 }));
  getDatabase().exec(`UPDATE flight_log SET roster_json = '{"crew":{"flightCrew":[],"cabinCrew":[]},"pax":{}}'`);

  expect(repos.flightLog.getById(tracked)).toMatchObject({
    track,
    landingRateFpm: -152,
    fuelBurnedKg: 831,
    roster: null,
  });
  // The flight inserted second leads the list, and it has no track. It is also the one that the
  // count since noon finds.
  expect(repos.flightLog.listForPilot(1).map(({ hasTrack }) => hasTrack)).toEqual([false, true]);
  expect(repos.flightLog.countForPilotSince(1, NOON)).toBe(1);
  // The second call finds no row any more and says so with false instead of throwing.
  expect([repos.flightLog.deleteById(tracked), repos.flightLog.deleteById(tracked)]).toEqual([true, false]);
});

describe('the inbox', () => {
  test('deleted mail is hidden but still counts as sent; dismissed mail does not', () => {
    const { inbox } = repos;
    inbox.insert(mail({ id: 'garbled' }));
    // The update has no WHERE clause, so it must run while this is the only mail; any inserted
    // earlier would be garbled too.
    getDatabase().exec("UPDATE inbox_item SET meta = '{', actions = '['");
    inbox.insert(mail({ id: 'deleted', meta: { milestone: 10 }, createdAt: NOON + 1 }));
    inbox.insert(mail({ id: 'dismissed', meta: { milestone: 20 }, status: 'archived' }));
    inbox.deleteItem('deleted', NOON);

    // One unread mail is left, the garbled one: the deleted mail and the archived one do not
    // count.
    expect([inbox.get('deleted'), inbox.unreadCounts().total]).toEqual([null, 1]);
    expect(inbox.get('garbled')).toEqual(mail({ id: 'garbled' }));
    expect([10, 20].map((milestone) => inbox.existsByMeta('mail-reward', '$.milestone', milestone))).toEqual([
      true,
      false,
    ]);
    // This is the creation time of the deleted mail, so deleting a mail does not make it look as
    // if none had been sent.
    expect(inbox.lastDeliveredAt('mail-reward', NOON + 1)).toBe(NOON + 1);
  });

  test('pins lead the feed, filing reads and unpins, and expiry spares what was answered', () => {
    const { inbox } = repos;
    inbox.insert(mail({ id: 'old', createdAt: 1, expiresAt: 50 }));
    // It has the same expiry as the other mail but is already answered, so the expiry below must
    // pass over it.
    inbox.insert(mail({ id: 'new', createdAt: 2, expiresAt: 50, status: 'actioned' }));
    inbox.setPinned('old', 5);
    // Without the pin the newer mail would come first, as the last check of this test shows.
    expect(ids(inbox.list())).toEqual(['old', 'new']);
    inbox.archive('old', 7);
    expect(inbox.listArchived('mail')).toMatchObject([{ id: 'old', status: 'read', readAt: 7, pinnedAt: null }]);
    // The limit is inclusive: at 49 nothing expires and at 50 one mail does. Being archived does
    // not protect it.
    expect([inbox.expirePast(49), inbox.expirePast(50)]).toEqual([0, 1]);
    inbox.unarchive('old');
    expect(inbox.list('mail').map(({ status }) => status)).toEqual(['actioned', 'expired']);
  });
});

test('crew pools are apart per employer, and a leaver keeps their face', () => {
  const person = (portrait: string, airlineId: number | null): CrewMemberInsert => ({
    airlineId,
    portrait,
    baseIcao: 'EGLL',
    seat: 'cabin',
    rank: 'Purser',
    name: 'Sam Lee',
    gender: 'f',
    nationality: 'GB',
    age: 40,
    yearsOfService: 12,
    totalHoursH: null,
    languages: ['English'],
    certifications: [],
    avatarSeed: 7,
  });
  repos.crew.insertPool([person('a', null), person('b', null), person('c', 1)]);
  // Ids follow the order of insertion, so 1 is the person with portrait a and 2 the one with
  // portrait b.
  repos.crew.markLeft(1, 'retired', NOON);
  repos.crew.recordLegFlown([2], NOON);
  expect(repos.crew.listPool('EGLL', null)).toMatchObject([
    { ...person('b', null), legsWithPlayer: 1, lastFlownAt: NOON },
  ]);
  // Portrait a is still in use although its owner has left, and c counts although it belongs to an
  // airline's pool.
  expect(repos.crew.usedPortraitsAtBase('EGLL')).toEqual(new Set(['a', 'b', 'c']));
});

test('an owned aircraft gathers whole hours and does not clash with its own tail', () => {
  const { pilotAircraft } = repos;
  const bought = pilotAircraft.insert({
    pilotId: 1,
    aircraftCode: 'C172',
    registration: 'G-ABCD',
    name: null,
    condition: 'used',
    purchasedAt: NOON,
    purchasePrice: 90_000,
    ageYearsAtPurchase: 12.5,
    totalHours: 100,
    locationIcao: 'EGTF',
  });
  // Rounded one by one these add 0, 1 and 3 hours, which takes 100 to 104; the hours at purchase
  // stay at 100.
  for (const hours of [0.4, 0.5, 2.6]) pilotAircraft.addHours(bought.id, hours);
  expect(pilotAircraft.listForPilot(1)).toEqual([{ ...bought, totalHours: 104, hoursAtPurchase: 100 }]);
  // The second argument leaves out the aircraft itself, so it may keep its own registration when
  // it is checked again.
  expect([pilotAircraft.registrationExists('G-ABCD'), pilotAircraft.registrationExists('G-ABCD', bought.id)]).toEqual([
    true,
    false,
  ]);
});

test('the highest reputation band is found whatever the order, past unreadable meta', () => {
  // Without any band event the answer is -1, which lies below a rank of 0.
  expect(repos.careerEvent.maxReputationBandRank(1)).toBe(-1);
  // Inserted in falling order, so taking the latest event would give 2 and not the highest rank.
  for (const rank of [9, 4, 2])
    repos.careerEvent.insert(1, { type: 'reputation_grade_up', title: 'Up', meta: { rank } });
  // Id 1 is the event with rank 9. Once its meta is unreadable, the highest rank left is 4, which
  // is neither the first nor the last inserted.
  getDatabase().exec("UPDATE career_event SET meta_json = '{' WHERE id = 1");
  expect(repos.careerEvent.maxReputationBandRank(1)).toBe(4);
  // The newest event comes first, and the one with unreadable meta stays in the list with an empty
  // object.
  expect(repos.careerEvent.listForPilot(1).map(({ meta }) => meta)).toEqual([{ rank: 2 }, { rank: 4 }, {}]);
});
