/*
 * Plays against the program in a process of its own and kills that process while a chosen kind of
 * request is under way. The step the killed request ended with is kept until a new process runs on
 * the same folder, and is then compared with what was saved. One player and one referee last
 * through all launches, so the player has to be pointed at each new rig before it moves again. How
 * long requests took when they were answered decides when the kill falls.
 */
import { join } from 'node:path';
import { setTimeout as delay } from 'node:timers/promises';
import type { RequestChannel } from '#api/table.ts';
import type { NonEmpty } from '#shared/random/Rng.ts';
import type { Step } from '../checks/findLosses.ts';
import { Referee } from '../checks/Referee.ts';
import { advanceFlight } from '../play/flying.ts';
import { type Move, Player } from '../play/Player.ts';
import { changeSlots, switchCareer } from '../play/slots.ts';
import { trade } from '../play/trading.ts';
import { ProcessRig } from '../rigs/ProcessRig.ts';
import { ProgramProcess } from '../rigs/ProgramProcess.ts';
import type { Trial } from '../Trial.ts';

interface Target {
  during: string;
  channels: readonly RequestChannel[];
  /** The moves that lead there. */
  moves: NonEmpty<Move>;
}

/** A career cannot be left in the air. */
const landedFirst =
  (move: Move): Move =>
  async (player, pilot) =>
    ((await player.rig.ask('active-flight:get'))?.status === 'in_flight' ? advanceFlight : move)(player, pilot);

/**
 * With no career to switch to, a change of slots is tried, which can add one for a later switch.
 */
const switchOrAdd: Move = async (player, pilot) => (await switchCareer(player, pilot)) ?? changeSlots(player, pilot);

const COMPLETION: Target = { during: 'a completion', channels: ['active-flight:complete'], moves: [advanceFlight] };

/**
 * The completion is listed twice, so an even pick aims at it in 2 of 6 rounds and at the others in
 * 1 of 6 each.
 */
const TARGETS: NonEmpty<Target> = [
  COMPLETION,
  COMPLETION,
  {
    during: 'a trade',
    channels: ['aircraft-shop:buy-new', 'aircraft-shop:buy-used', 'aircraft-shop:sell'],
    moves: [trade],
  },
  { during: 'a career switch', channels: ['careers:switch'], moves: [landedFirst(switchOrAdd)] },
  { during: 'an import', channels: ['careers:import'], moves: [landedFirst(changeSlots)] },
  {
    during: 'the making, export or deletion of a career',
    channels: ['careers:create', 'careers:export', 'careers:delete'],
    moves: [landedFirst(changeSlots)],
  },
];

const MOST_MOVES = 200;

/** Kills the real program while it works on a request, starts it again, and looks at what is saved. */
export async function killRepeatedly(trial: Trial): Promise<void> {
  const { rounds, rng, folder, findings } = trial;
  const dataDir = join(folder, 'data');
  const launch = () => ProcessRig.connect(new ProgramProcess(dataDir), dataDir);
  let rig = await launch();
  const player = await Player.join(rig, trial);
  const referee = new Referee(dataDir, findings);
  /** How long each channel took when it last answered: the span within which a kill can catch it at work. */
  const durations = new Map<RequestChannel, number>();

  async function playUntilKilled({ channels, moves }: Target): Promise<Step> {
    for (let move = 0; move < MOST_MOVES; move++) {
      const call = await player.next(moves);
      const sentAt = performance.now();
      // Not awaited yet: the kill has to come while the request is still being worked on.
      const answer = referee.attempt(rig, call);
      // False for a channel that is not aimed at and undefined for one not yet timed, so a channel
      // has to answer once before it can be killed. About three in ten timed requests are let
      // through, which refreshes their span.
      const span = channels.includes(call.channel) && durations.get(call.channel);
      if (span && player.chance(0.7)) {
        // If the channel last took 40 ms and the draw is 0.25, the kill comes 10 ms after sending.
        await delay(rng.next() * span);
        await rig.program.stop('SIGKILL');
        return answer;
      }
      const step = await answer;
      // Refusals are left out, as they need not take as long as the work itself.
      if (step.outcome === 'answered') durations.set(call.channel, performance.now() - sentAt);
      referee.compare(step, 'between kills');
    }
    throw new Error(`${MOST_MOVES} moves did not lead to ${channels.join(' or ')}.`);
  }

  for (let round = 0; round < rounds; round++) {
    const target = rng.pick(TARGETS);
    const step = await playUntilKilled(target);
    findings.count('kills');
    findings.count(`kills, aimed at ${target.during}`);
    if (step.outcome === 'cut short') findings.count('kills, before the answer came');

    rig = await launch();
    player.rig = rig;
    // This answer shows that the new process is serving requests before the saved state is judged.
    const { careers } = await rig.ask('careers:overview');
    referee.compare(step, `kill ${round}`);
    referee.checkFiles(`kill ${round}, during ${step.channel}`);
    if (careers.some(({ pilot }) => !pilot)) findings.fault('a slot holds half a career', `during ${step.channel}`);
  }
  await rig.program.stop('SIGTERM');
}
