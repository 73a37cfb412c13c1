/*
 * Tests career import against archives that should not be trusted. A career is played and exported
 * once, and each round then derives a bad archive from that one export and offers it for
 * inspection. A refusal ends the round; a damaged archive that gets through is a fault, and a
 * forged one is imported, opened and removed again by `visitForgery`. The rounds share one running
 * program, so each has to leave the spare slot free for the next.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { writeSmallWorld } from '#main/store/testing/smallWorld.ts';
import { packCareerArchive, unpackCareerArchive } from '#main/store/transfer/archiveFormat.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { Referee } from '../checks/Referee.ts';
import { forgeCareer, STRANGER } from '../junk/forgeCareer.ts';
import { Mangler } from '../junk/Mangler.ts';
import { SCREEN_READS } from '../play/everyMove.ts';
import { Player } from '../play/Player.ts';
import { playAWhile } from '../play/playAWhile.ts';
import { MemoryRig } from '../rigs/MemoryRig.ts';
import { call } from '../rigs/Rig.ts';
import type { Trial } from '../Trial.ts';

const MOVES_BEFORE_EXPORT = 80;
const SPARE_SLOT = 2;

/** Half the archives are damaged in transit. The others are forged: every build can seal one, so the seal is valid. */
export async function mangleArchives(trial: Trial): Promise<void> {
  const { rounds, rng, folder, findings } = trial;
  // In a small world a career is mostly the player's own rows, and quick to seal.
  const rig = await MemoryRig.start(trial, { resourceDir: writeSmallWorld(folder) });
  const referee = new Referee(rig.dataDir, findings);
  const mangler = new Mangler(rng);
  const genuine = await exportPlayedCareer(await Player.join(rig, trial), referee);
  // Unpacked once: the forgeries start from this snapshot and are sealed again with the genuine
  // meta data.
  const { snapshot, meta } = unpackCareerArchive(genuine);
  const path = join(folder, 'mangled.vlcareer');

  for (let round = 0; round < rounds; round++) {
    // Odd rounds forge and even rounds damage, so ten rounds give five of each.
    const forgery = round % 2 ? forgeCareer(snapshot, join(folder, 'forgery.db'), rng, mangler) : null;
    writeFileSync(path, forgery ? packCareerArchive(forgery.snapshot, meta) : mangler.bytes(genuine));
    // The same path is overwritten each round, but the choice is made anew before the inspection
    // that uses it.
    rig.choose(path);
    const { outcome } = await referee.judgeStrictly(rig, call('careers:inspect-import'));
    findings.count('mangled inputs');
    findings.count(`mangled inputs, ${forgery ? 'forged' : 'damaged'} archives`);
    // Refusal is the expected end for a bad archive, so it is counted above and needs nothing
    // more.
    if (outcome === 'refused') continue;
    if (!forgery) findings.fault('a damaged archive was accepted', `round ${round}`);
    else await visitForgery(rig, trial, forgery.edit);
    referee.compare({ channel: 'careers:import', outcome: 'answered' }, forgery?.edit ?? '');
  }
  referee.checkFiles('after mangled archives');
}

async function exportPlayedCareer(player: Player, referee: Referee): Promise<Buffer> {
  const { rig } = player;
  await playAWhile(player, referee, MOVES_BEFORE_EXPORT);
  const path = player.newArchivePath();
  // The back-up request takes no path, so the destination has to be chosen first. The file is read
  // only after the request has been answered.
  rig.choose(path);
  await rig.ask('career:back-up');
  return readFileSync(path);
}

/** An edit that no check can tell from play is let in. Its screens may fail; a restart and the way out may not. */
async function visitForgery(rig: MemoryRig, { findings }: Trial, edit: string): Promise<void> {
  findings.count('mangled inputs, forged archives let in and tried');
  try {
    await rig.ask('careers:import', SPARE_SLOT);
    // Relies on the order of the overview: the played career comes first and the import second.
    const [home, forged] = (await rig.ask('careers:overview')).careers;
    await rig.ask('careers:switch', forged?.id ?? '');
    // Restarting after the switch makes the program start up with the forged career in place, not
    // merely change over to it.
    await rig.restart();
    // `allSettled` keeps one failing screen from hiding the others, since failures are allowed
    // here and only the content shown is searched.
    const shown = await Promise.allSettled([...SCREEN_READS, call('pilot:get')].map((read) => rig.send(read)));
    if (JSON.stringify(shown).includes(STRANGER)) findings.fault("a stranger's address reached the page", edit);
    await rig.pass(MINUTE_MS);
    if ((await rig.ask('active-flight:get'))?.status === 'in_flight') await rig.ask('active-flight:cancel');
    await rig.ask('careers:switch', home?.id ?? '');
  } catch (error) {
    const failure = errorMessage(error);
    // The one failure tolerated is the program saying that the career could not be opened.
    // Anything else on the way in or out is a finding, reported with the edit that caused it.
    if (!failure.includes('could not be opened')) findings.fault(`a forged career was let in: ${failure}`, edit);
  }
  // Sits outside the try so that cleaning up follows a failed visit too. If the import never
  // landed there is no second career and nothing is deleted.
  const [, forged] = (await rig.ask('careers:overview')).careers;
  if (forged) await rig.ask('careers:delete', forged.id);
}
