/*
 * Judges a long run of random moves on one in-memory rig, with the clock jumping ahead now and
 * then, and checks the files at intervals. When the run is over, the open career is written to an
 * archive and imported into another slot, and the two careers are compared field by field.
 */
import { isDeepStrictEqual } from 'node:util';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';
import { readCareers } from '../checks/careersOnDisk.ts';
import { Referee } from '../checks/Referee.ts';
import { EVERY_MOVE } from '../play/everyMove.ts';
import { Player } from '../play/Player.ts';
import { MemoryRig } from '../rigs/MemoryRig.ts';
import { call } from '../rigs/Rig.ts';
import type { Trial } from '../Trial.ts';

const FILE_CHECK_EVERY = 500;

/** Plays at random for months of game time; then the open career must survive an export and an import. */
export async function operateAtRandom(trial: Trial): Promise<void> {
  const { rounds, rng, findings } = trial;
  const rig = await MemoryRig.start(trial);
  const player = await Player.join(rig, trial);
  const referee = new Referee(rig.dataDir, findings);
  for (let round = 1; round <= rounds; round++) {
    if (player.chance(0.1)) await rig.pass(rng.pick([MINUTE_MS, MINUTE_MS, HOUR_MS, 6 * HOUR_MS, 2 * DAY_MS]));
    const { outcome } = await referee.judgeStrictly(rig, await player.next(EVERY_MOVE));
    findings.count('random operations');
    if (outcome === 'refused') findings.count('random operations, refused with a sentence');
    // Rounds start at 1, so 1200 of them are checked after 500 and 1000; the check after the
    // import covers the rest.
    if (round % FILE_CHECK_EVERY === 0) referee.checkFiles(`after ${round} operations`);
  }
  findings.count('random operations, flights completed', referee.flightsLogged);
  // Random play can end without a pilot, and there would be no career to export.
  if (!(await rig.ask('pilot:get'))) await referee.judge(rig, call('pilot:create', player.newPilot()));
  await exportAndImport(player, trial);
  referee.checkFiles('after the import');
}

async function exportAndImport(player: Player, { findings }: Trial): Promise<void> {
  const { rig } = player;
  const { careers } = await rig.ask('careers:overview');
  const open = careers.find(({ active }) => active);
  // Deleting the others leaves just the original and its import to compare, and frees the slot for
  // it.
  for (const { id, active } of careers) if (!active) await rig.ask('careers:delete', id);
  const path = player.newArchivePath();
  rig.choose(path);
  await rig.ask('career:back-up');
  rig.choose(path);
  // The import names only a slot, so the archive has to be chosen and inspected first.
  await rig.ask('careers:inspect-import');
  await rig.ask('careers:import', open?.slot === 1 ? 2 : 1);

  const [first, second] = readCareers(rig.dataDir).values();
  // Without the test of the first, two missing careers would count as equal.
  if (first && isDeepStrictEqual(first, second)) findings.count('random operations, then exported and imported');
  else findings.fault('the imported career differs from the exported one', path);
}
