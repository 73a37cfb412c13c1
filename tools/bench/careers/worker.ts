import '#tools/build/applySettings.ts';
import { cpSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { getDatabase } from '#main/store/careerFile.ts';
import { tutorialSeenFor } from '#renderer/features/tour/seenSteps.ts';
import { DAY_MS, HOUR_MS } from '#shared/math/durations.ts';
import { scriptedFlight } from '#tools/fake-sim/scriptedFlight.ts';
import { CAST } from '#tools/library/cast/cast.ts';
import { flyLeg } from '#tools/library/play/flyLeg.ts';
import { livePast } from '#tools/library/play/livePast.ts';
import { openStage, setClock, wait } from '#tools/library/play/stage.ts';
import { lineUpJobs } from '#tools/library/play/takeWork.ts';
import { acceptHaul } from './acceptHaul.ts';
import { lengthenCareer } from './lengthenCareer.ts';
import type { Moments } from './prepareCareers.ts';

// Run by `prepareCareers` with the folder to fill, the length of the logbook and the time.
const [folder = '', flights, time] = process.argv.slice(2);
const now = Number(time);
const haulStartsAt = now - 7 * HOUR_MS;

const member = CAST.find(({ aircraft }) => aircraft.code === 'B788');
if (member?.work.kind !== 'airline') throw new Error('The library has no airline pilot on the 787.');
const stage = await openStage('bench', now - 7 * DAY_MS);

function saveAs(name: string): string {
  // As a program that has ended leaves it.
  getDatabase().pragma('wal_checkpoint(TRUNCATE)');
  cpSync(stage.shell.userDataDir, join(folder, name), { recursive: true });
  return join(folder, name);
}

await livePast(stage, member);
await stage.request('settings:set', 'tutorial.seen_steps', JSON.stringify(tutorialSeenFor(false)));
await stage.request('settings:set', 'hints.careers_switch', 'seen');
// The roster's other legs are left for the completion measure.
const jobs = await lineUpJobs(stage, { ...member, work: { ...member.work, legsFlown: 14 } });
// Every frame counts here, since the tracks are to be as long as real ones.
for (const accept of jobs.slice(0, 10)) await flyLeg(stage, member, await accept(), (frames) => [...frames]);
setClock(haulStartsAt);
stage.inbox.sync();
lengthenCareer(stage, Number(flights));
const resting = saveAs('resting');

const haul = await acceptHaul(stage, member.aircraft.code);
const briefed = saveAs('briefed');

const frames = scriptedFlight(haul).filter(({ timestamp }) => timestamp < now);
stage.simulator.play(frames, wait);
stage.trackRecorder.flush();
const cruising = saveAs('cruising');

const moments: Moments = { resting, briefed, cruising, haul, haulStartsAt };
writeFileSync(join(folder, 'moments.json'), JSON.stringify(moments));
