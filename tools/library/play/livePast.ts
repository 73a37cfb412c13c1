/*
 * Stages a pilot's years before the logbook by moving the shared clock through them and recording
 * milestones, levels, ratings and money on the way. `livePast` goes back to the career's start,
 * enrols the pilot, climbs level by level to the start of the present post, then signs with an
 * airline or buys an aircraft. It ends with the clock back where it stood. The order matters: the
 * steps happen at whatever time the clock shows, and the ledger may be cleared only after the
 * purchase has moved its money.
 */
import { indexAircraft } from '#main/career/indexAircraft.ts';
import { requirePilot } from '#main/career/pilot/currentPilot.ts';
import { recordFlightHourMilestones, recordLevelUps, recordReputationGradeUp } from '#main/career/pilot/progression.ts';
import { grantRatingGroup } from '#main/career/ratings/grantRatingGroup.ts';
import { CHECKLISTS } from '#main/monitoring/objectives/checklists.ts';
import { recordMoneyChange } from '#main/store/ledger.ts';
import { groupByRating, isAircraftRated } from '#shared/aircraft/ratingGroups.ts';
import { tierForAircraft } from '#shared/aircraft/tiers.ts';
import { gradeFromAge } from '#shared/market/valuation.ts';
import { DAY_MS, ONE_YEAR_MS } from '#shared/math/durations.ts';
import { totalXpForLevel, xpForNextLevel } from '#shared/pilot/levels.ts';
import type { AirlineWork, CastMember, FreelanceWork } from '../cast/castMember.ts';
import { type Stage, setClock, typeOf } from './stage.ts';

const MONTH_MS = ONE_YEAR_MS / 12;
const AIRLINE_HOURS_PER_MONTH = 62;
const OWN_AIRCRAFT_HOURS_PER_MONTH = 18;
/** Low, to leave room for what the logbook's flights earn. */
const SHARE_OF_LEVEL_DONE = 0.15;

/** The years before the logbook, which opens now: nothing is flown, but the timeline, ratings and aircraft are real. */
export async function livePast(stage: Stage, member: CastMember): Promise<void> {
  const { past, work } = member;
  const logbookOpensAt = Date.now();
  const beganAt = logbookOpensAt - past.years * ONE_YEAR_MS - stage.luck.int(20, 200) * DAY_MS;
  const inPostAt = logbookOpensAt - past.monthsInPost * MONTH_MS;
  // Hours build up slowly at first: none at `beganAt`, all of them when the logbook opens, and
  // about 41% at half time, as 0.5 ** 1.3 is 0.41.
  const hoursAt = (time: number) => past.hours * ((time - beganAt) / (logbookOpensAt - beganAt)) ** 1.3;

  setClock(beganAt);
  await enrol(stage, member);
  for (let level = 2; level <= past.level; level++) {
    const before = Date.now();
    // Early levels come fast and later ones take longer. With ten levels, level 2 falls at 0.2 **
    // 1.6, or 8% of the way to the present post, level 5 at 33%, and level 10 at `inPostAt`.
    setClock(beganAt + (inPostAt - beganAt) * (level / past.level) ** 1.6);
    recordFlightHourMilestones(stage.repos, hoursAt(before), hoursAt(Date.now()));
    reachLevel(stage, member, level);
  }
  setReputation(stage, past.reputation);
  // After the climb through the levels the clock stands at `inPostAt`, so the contract or purchase
  // falls at the start of the post.
  if (work.kind === 'airline') await sign(stage, member, work);
  else if (work.own) await buy(stage, member, work.own);

  setClock((inPostAt + logbookOpensAt) / 2);
  // Takes up where the loop stopped, so that the hours of the time in post are counted once.
  recordFlightHourMilestones(stage.repos, hoursAt(inPostAt), past.hours);
  setClock(logbookOpensAt);
  bringForward(stage, member);
}

async function enrol({ request }: Stage, { name, callsign, nationality, homeBaseIcao }: CastMember): Promise<void> {
  await request('pilot:create', {
    name,
    callsign,
    nationality,
    homeBaseIcao,
    avatarId: null,
    careerPath: 'zero',
    airlineLicense: null,
    hangarCodes: [],
    ladderLicenses: [],
  });
}

/** The ratings are spread evenly over the levels, the present aircraft's coming with the last. */
function reachLevel(stage: Stage, { past, aircraft }: CastMember, level: number): void {
  const { repos } = stage;
  // Adds just the difference, so the total lands on the level's threshold whatever the pilot had
  // before.
  repos.pilot.adjustXp(totalXpForLevel(level) - requirePilot(repos).xp);
  recordLevelUps(repos, level - 1, level);
  // With four ratings and ten levels, levels 3, 5, 8 and 10 add one each: at level 5, 4 * 5 / 10
  // gives two. Earlier codes are passed again each time, and `earnRating` skips those already
  // held.
  const ratings = [...past.ratings, aircraft.code];
  for (const code of ratings.slice(0, Math.floor((ratings.length * level) / past.level))) earnRating(stage, code);
}

function earnRating(stage: Stage, code: string): void {
  const { repos } = stage;
  const { id, licenses } = requirePilot(repos);
  if (isAircraftRated(typeOf(stage, code), licenses, indexAircraft(repos))) return;
  const group = groupByRating(repos.aircraft.listAll()).find(({ members }) => members.some((it) => it.code === code));
  if (!group) throw new Error(`No rating covers the ${code}.`);
  // `every` is true for an empty list, so a first rating counts as a new tier.
  const isNewTier = licenses.every((held) => tierForAircraft(typeOf(stage, held)) !== group.tier);
  grantRatingGroup(repos, id, group, isNewTier);
}

function setReputation({ repos }: Stage, reputation: number): void {
  const before = requirePilot(repos).reputation;
  repos.pilot.adjustReputation(reputation - before);
  recordReputationGradeUp(repos, before, reputation);
}

async function sign({ request, repos }: Stage, { homeBaseIcao, past }: CastMember, work: AirlineWork): Promise<void> {
  const airline = (await request('airlines:list')).find(({ icao }) => icao === work.icao);
  if (!airline) throw new Error(`The world data has no airline ${work.icao}.`);
  await request('pilot:apply-airline', airline.id, homeBaseIcao);
  // Two years in post give 24 * 62 = 1488 hours with the airline.
  repos.pilot.addAirlineFlightHours(past.monthsInPost * AIRLINE_HOURS_PER_MONTH);
}

async function buy(stage: Stage, member: CastMember, own: NonNullable<FreelanceWork['own']>): Promise<void> {
  const { name, registration, ageYears, totalHours, price } = own;
  const listing = {
    id: member.id,
    aircraftCode: member.aircraft.code,
    registration,
    ageYears,
    totalHours,
    conditionGrade: gradeFromAge(ageYears),
    listPrice: price,
    locationIcao: member.homeBaseIcao,
    generatedAt: Date.now(),
  };
  // The purchase names the aircraft by its listing id and has to be paid for, so the listing and
  // the money are put in place before the request.
  stage.repos.usedListings.insert(listing);
  recordMoneyChange(stage.repos, { amount: price, category: 'starting_funds', description: 'Raised for an aircraft' });
  const { owned } = await stage.request('aircraft-shop:buy-used', { listingId: listing.id, name });
  stage.repos.pilotAircraft.addHours(owned.id, member.past.monthsInPost * OWN_AIRCRAFT_HOURS_PER_MONTH);
}

/** The ledger opens with the logbook. The money moved to stage the past would chart as a fortune won and lost. */
function openLedger({ repos }: Stage, savings: number): void {
  const { id, money } = requirePilot(repos);
  // Brings the balance to zero before the rows are deleted, so that the savings booked afterwards
  // are both the whole balance and the sole entry.
  recordMoneyChange(repos, { amount: -money, category: 'starting_funds', description: 'Balance carried forward' });
  repos.transactions.deleteAllForPilot(id);
  recordMoneyChange(repos, { amount: savings, category: 'starting_funds', description: 'Balance brought forward' });
}

function bringForward(stage: Stage, { past }: CastMember): void {
  const { repos } = stage;
  repos.pilot.setPriorExperience(past.hours * 60, past.flights);
  repos.pilot.adjustXp(Math.round(xpForNextLevel(past.level) * SHARE_OF_LEVEL_DONE));
  openLedger(stage, past.savings);
  // A pilot of this standing is past the starter checklist, and is not paid for it.
  repos.settings.set('tutorial.objectives_done', JSON.stringify(CHECKLISTS.zero.tasks.map(({ id }) => id)));
  repos.settings.set('tutorial.objectives_reward', 'adopted');
}
