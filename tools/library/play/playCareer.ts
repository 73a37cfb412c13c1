import { DAY_MS, HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';
import type { CastMember } from '../cast/castMember.ts';
import { flyLeg } from './flyLeg.ts';
import { discardMail, readMail } from './keepInbox.ts';
import { livePast } from './livePast.ts';
import { openStage, type Stage, wait } from './stage.ts';
import { lineUpJobs } from './takeWork.ts';

/** Any day serves, since a start moves the career's dates up to the present. A fixed one makes every build alike. */
const LOGBOOK_OPENS_AT = Date.UTC(2026, 0, 5, 7);
/** No further leg is begun this long after reporting for duty. */
const LAST_DEPARTURE_MS = 4 * HOUR_MS;
/** Delayed letters come one at a time. */
const DELIVERIES_PER_REST = 6;

/** Plays a career from its first lesson to the briefing of its next flight, and leaves it open. */
export async function playCareer(member: CastMember): Promise<Stage> {
  const stage = await openStage(member.id, LOGBOOK_OPENS_AT);
  await livePast(stage, member);
  discardMail(stage);

  const jobs = await lineUpJobs(stage, member);
  let onDutySince = Date.now();
  for (const accept of jobs.slice(0, -1)) {
    if (Date.now() - onDutySince > LAST_DEPARTURE_MS) {
      rest(stage, stage.luck.int(1, 3) * DAY_MS - (Date.now() - onDutySince) + stage.luck.int(0, 90) * MINUTE_MS);
      onDutySince = Date.now();
    }
    stage.objectives.get();
    await flyLeg(stage, member, await accept());
    wait(stage.luck.int(5, 25) * MINUTE_MS);
  }

  stage.objectives.get();
  rest(stage, stage.luck.int(14, 20) * HOUR_MS);
  await jobs.at(-1)?.();
  // An empty board is stocked when the player first looks at it.
  stage.repos.charterContracts.deleteExpired(Number.MAX_SAFE_INTEGER);
  return stage;
}

/** What arrives in the second half of a rest is still unread at its end. */
function rest(stage: Stage, ms: number): void {
  for (let delivery = 1; delivery <= DELIVERIES_PER_REST; delivery++) {
    wait(ms / DELIVERIES_PER_REST);
    stage.inbox.sync();
    if (delivery === DELIVERIES_PER_REST / 2) readMail(stage);
  }
}
