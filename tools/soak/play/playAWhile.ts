import type { Referee } from '../checks/Referee.ts';
import { call } from '../rigs/Rig.ts';
import { advanceFlight, takeRosterLeg } from './flying.ts';
import type { Player } from './Player.ts';
import { trade } from './trading.ts';

/** Leaves a career with a logbook, mail and dealings behind it, and a job in briefing. */
export async function playAWhile(player: Player, referee: Referee, moves: number): Promise<void> {
  const { rig } = player;
  for (let move = 0; move < moves; move++) {
    await referee.judge(rig, await player.next([advanceFlight, takeRosterLeg, trade]));
  }
  await referee.judge(rig, call('active-flight:cancel'));
  await referee.judge(rig, await player.next([advanceFlight]));
}
