/*
 * Feeds damaged web answers to a program running inside this process and checks how it copes. The
 * shell's `respond` hook damages a sound answer for each request, while the loop runs errands that
 * cause such requests until the agreed number of answers has been given. Most errands go through
 * the local `ask`, which has the referee judge the outcome and then tests that the result could
 * travel as JSON. Findings gather in the trial, and the stored files are checked once at the end.
 */
import { flightPlanSchema } from '#main/career/flights/flightPlanSchema.ts';
import { fetchUpdatePolicy } from '#main/host/updates/updatePolicy.ts';
import { fetchActiveSigmets } from '#main/monitoring/weather/sigmets.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import type { NonEmpty } from '#shared/random/Rng.ts';
import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';
import { Referee } from '../checks/Referee.ts';
import { Mangler } from '../junk/Mangler.ts';
import { soundAnswer } from '../junk/soundAnswers.ts';
import { advanceFlight } from '../play/flying.ts';
import { Player } from '../play/Player.ts';
import { MemoryRig } from '../rigs/MemoryRig.ts';
import { type Call, call } from '../rigs/Rig.ts';
import type { Trial } from '../Trial.ts';

const PUBLISHER = 'https://publisher.test';
const ERROR_STATUSES = [400, 404, 429, 500] as const;

/** Every request for the web is answered with damage: SimBrief, the weather, the library, feedback and updates. */
export async function mangleAnswers(trial: Trial): Promise<void> {
  const { rounds, rng, findings } = trial;
  // The program shares this process and so this settings object, which is how the made-up
  // addresses reach it.
  Object.assign(BUILD_SETTINGS, { careerLibraryUrl: PUBLISHER, feedbackUrl: PUBLISHER, feedbackApiKey: 'soak' });
  const rig = await MemoryRig.start(trial);
  const player = await Player.join(rig, trial);
  const referee = new Referee(rig.dataDir, findings);
  const mangler = new Mangler(rng);
  await rig.ask('settings:set', 'simbrief.pilot_id', '1234');

  let answered = 0;
  rig.shell.respond = (url) => {
    // One errand may make several requests. Once the quota is used up the rest get sound answers
    // and are not counted, so the total ends exactly at `rounds`.
    if (answered === rounds) return Response.json(soundAnswer(url));
    answered++;
    // Imitates `fetch` when the network fails, which rejects with a TypeError. It counts as an
    // answer too.
    if (player.chance(0.02)) throw new TypeError('fetch failed');
    // The body is mangled under either kind of status, so an error response is damaged as well.
    const status = player.chance(0.1) ? rng.pick(ERROR_STATUSES) : 200;
    return new Response(new Uint8Array(mangler.json(soundAnswer(url))), { status });
  };

  async function ask(request: Call): Promise<unknown> {
    const { result } = await referee.judge(rig, request);
    // Here results are handed over as live objects, so a NaN would go unnoticed that a JSON
    // transport turns into null.
    if (!survivesJson(result)) findings.fault(`${request.channel} answers a number that JSON cannot carry`, '');
    return result;
  }

  /** Whatever plan comes through goes onto the held flight, as it does from the briefing. */
  async function filePlan(): Promise<void> {
    const plan = await ask(call('simbrief:fetch-latest-ofp'));
    if (!plan) return;
    // A plan that the program itself accepted must also satisfy the schema for filing; a mismatch
    // between the two is a finding.
    const input = flightPlanSchema.safeParse(plan);
    if (input.success) await ask(call('active-flight:set-simbrief-ofp', input.data));
    else findings.fault('a fetched plan cannot be filed', input.error.message);
  }

  const errands: NonEmpty<() => Promise<unknown>> = [
    filePlan,
    () => ask(call('weather:fetch', [player.anyIcao()])),
    () => ask(call('career-library:catalog')),
    () => ask(call('career-library:start', { careerId: 'heron', slot: 2, tutorialSeen: [] })),
    () => ask(call('feedback:send', { type: 'bug', topic: 'other', message: 'Soak' }, 'report')),
    () => fetchUpdatePolicy(PUBLISHER),
    () => rig.pass(HOUR_MS).then(fetchActiveSigmets),
    () => player.next([advanceFlight]).then(ask),
  ];
  // Only web requests move the count, so an errand that makes none just leads to another. With the
  // direct 70 percent and one of the eight errands in the rest, filing a plan takes about 74
  // percent of turns if picks are even.
  while (answered < rounds) await (player.chance(0.7) ? filePlan : rng.pick(errands))();
  findings.count('mangled inputs', answered);
  findings.count('mangled inputs, service answers', answered);
  referee.checkFiles('after mangled answers');
}

function survivesJson(result: unknown): boolean {
  const finiteOnly = (_key: string, value: unknown) =>
    typeof value === 'number' && !Number.isFinite(value) ? '' : value;
  // JSON writes NaN and the infinities as null, while the replacer makes them empty strings. So {
  // a: NaN } gives {"a":null} against {"a":""} and fails, whereas a genuine null comes out the
  // same both times.
  return JSON.stringify(result) === JSON.stringify(result, finiteOnly);
}
