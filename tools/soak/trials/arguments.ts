/*
 * Sends a mixture of junk and honest calls to one in-memory rig. In each round the player's next
 * move is prepared first, a call with mangled arguments is judged strictly, and then the untouched
 * move is sent, so the junk lands in the middle of a career that goes on. The files on disk are
 * checked once, after the last round.
 */
import { MEMBERS, type RequestChannel } from '#api/table.ts';
import { SAMPLE_ARGUMENTS } from '#main/host/testing/sampleArguments.ts';
import { Referee } from '../checks/Referee.ts';
import { Mangler } from '../junk/Mangler.ts';
import { EVERY_MOVE } from '../play/everyMove.ts';
import { Player } from '../play/Player.ts';
import { MemoryRig } from '../rigs/MemoryRig.ts';
import type { Call } from '../rigs/Rig.ts';
import type { Trial } from '../Trial.ts';

const samples: Partial<Record<RequestChannel, unknown[]>> = SAMPLE_ARGUMENTS;

const EVERY_CHANNEL: Call[] = MEMBERS.filter(({ kind }) => kind === 'request')
  .map(({ channel }) => channel as RequestChannel)
  .map((channel) => ({ channel, args: samples[channel] ?? [] }));

/** Sends every channel mangled arguments, and mangles the requests of a career in progress, whose ids are real. */
export async function mangleArguments(trial: Trial): Promise<void> {
  const { rounds, rng, findings } = trial;
  const rig = await MemoryRig.start(trial);
  const player = await Player.join(rig, trial);
  const referee = new Referee(rig.dataDir, findings);
  const mangler = new Mangler(rng);
  const withArguments = EVERY_CHANNEL.filter(({ args }) => args.length > 0);

  for (let round = 0; round < rounds; round++) {
    const move = await player.next(EVERY_MOVE);
    // The first rounds go through the channels in order, one a round. After that the move itself
    // lends its arguments, or, if it has none to mangle, a random channel with sample arguments
    // does.
    const { channel, args } = EVERY_CHANNEL[round] ?? (move.args.length > 0 ? move : (rng.pick(withArguments) ?? move));
    await referee.judgeStrictly(rig, { channel, args: Object.values(mangler.member(args)) });
    findings.count('mangled inputs');
    findings.count('mangled inputs, channel arguments');
    await referee.judge(rig, move);
  }
  referee.checkFiles('after mangled arguments');
}
