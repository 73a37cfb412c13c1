/*
 * Prepares two sound copies of a data folder with three careers, then replays one mishap after
 * another: the live folder is replaced by a copy, one page is zeroed, and the program is started
 * on the result. The two copies differ in which slot was open, which decides whether the damage is
 * met at start or by a switch. A description of the pilots, taken before the copies are made, is
 * what later recoveries are compared with. An error in one mishap becomes a finding and the next
 * one goes ahead.
 */
import { cpSync, existsSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { maybeAutoBackup } from '#main/store/backups.ts';
import { getDatabase } from '#main/store/careerFile.ts';
import { LEGACY_PATHS } from '#main/store/installation/careerPaths.ts';
import { treesOf, zeroPage } from '#main/store/testing/badSector.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { findDamage, hasFileSetAside } from '../checks/careersOnDisk.ts';
import { Referee } from '../checks/Referee.ts';
import { SCREEN_READS } from '../play/everyMove.ts';
import { Player } from '../play/Player.ts';
import { playAWhile } from '../play/playAWhile.ts';
import { MemoryRig } from '../rigs/MemoryRig.ts';
import type { Trial } from '../Trial.ts';

const INSTALLATION = 'app.db';
const CAREER = LEGACY_PATHS.dbFile;
const MOVES = 300;
/** The background check takes a step each time the clock is moved. */
const STEPS_TO_READ_A_CAREER = 30;
/** The newest backup is told by its file's time. */
const COPY = { recursive: true, preserveTimestamps: true };

interface Mishap {
  file: string;
  tree: string;
  page: 'first' | 'last';
  /** How the damaged career is met. */
  setting: 'at start' | 'at start, without a backup' | 'by a switch';
}

/**
 * Zeroes a page of every table and index of the installation and of the first of three careers, one at a time. The
 * rounds are the share of these mishaps to try, in percent.
 */
export async function zeroPages(trial: Trial): Promise<void> {
  const { rounds, rng, folder, findings } = trial;
  const rig = await MemoryRig.start(trial, { movesTimeouts: true });
  const pilots = await fillSlots(rig, trial);
  const sound = { open: join(folder, 'open'), closed: join(folder, 'closed') };
  await saveWithSlotOpen(rig, 2, sound.closed);
  // Saving a copy leaves the program terminated, and the next copy needs it running to switch
  // slots.
  await rig.restart();
  await saveWithSlotOpen(rig, 1, sound.open);

  // The list is drawn up from the sound copy before anything is damaged. With rounds at 25, a draw
  // of 0.2 becomes 20 and keeps the mishap, while 0.3 becomes 30 and drops it.
  for (const mishap of everyMishap(sound.open).filter(() => rng.next() * 100 <= rounds)) {
    const { file, tree, page, setting } = mishap;
    // The program must let go of the folder before it is deleted and replaced.
    rig.shell.terminate();
    rmSync(rig.dataDir, { recursive: true });
    cpSync(setting === 'by a switch' ? sound.closed : sound.open, rig.dataDir, COPY);
    if (setting === 'at start, without a backup')
      rmSync(join(rig.dataDir, LEGACY_PATHS.backupDir), { recursive: true });
    zeroPage(join(rig.dataDir, file), tree, page);
    findings.count(`zeroed pages of ${file === CAREER ? `a career, met ${setting}` : 'the installation'}`);
    try {
      await liveThrough(mishap, rig, pilots);
    } catch (error) {
      findings.fault(`after a zeroed page: ${errorMessage(error)}`, `${page} page of ${tree} in ${file}, ${setting}`);
    }
  }
}

/**
 * With ten places in the career file and four in the installation's, this gives 3 × 10 + 4 = 34
 * mishaps.
 */
function everyMishap(dataDir: string): Mishap[] {
  const settings = ['at start', 'at start, without a backup', 'by a switch'] as const;
  const inFile = (file: string, setting: Mishap['setting']) =>
    treesOf(join(dataDir, file)).map((place) => ({ file, setting, ...place }));
  return [...settings.flatMap((setting) => inFile(CAREER, setting)), ...inFile(INSTALLATION, 'at start')];
}

/** Plays the first career and backs it up as it then stands, so that a restored career is the same career. */
async function fillSlots(rig: MemoryRig, trial: Trial): Promise<string> {
  const player = await Player.join(rig, trial);
  await playAWhile(player, new Referee(rig.dataDir, trial.findings), MOVES);
  maybeAutoBackup(getDatabase(), MOVES);
  for (const slot of [2, 3] as const)
    await rig.ask('careers:create', { slot, pilot: player.newPilot(), tutorialSeen: [] });
  return describePilots(rig);
}

/** By what only flying changes: mail moves money and reputation as time passes. */
async function describePilots(rig: MemoryRig): Promise<string> {
  const { careers } = await rig.ask('careers:overview');
  // Sorting makes the result independent of the order of the list. A missing pilot adds
  // "undefined" to the text instead of throwing, so the comparison still shows the loss.
  return careers
    .map(({ pilot }) => `${pilot?.name} ${pilot?.flights} ${pilot?.blockMinutes}`)
    .sort()
    .join();
}

async function openSlot(rig: MemoryRig, slot: number): Promise<void> {
  const { careers } = await rig.ask('careers:overview');
  // Slots count from 1 and the list from 0, so this relies on the careers being listed in slot
  // order.
  await rig.ask('careers:switch', careers[slot - 1]?.id ?? '');
}

async function saveWithSlotOpen(rig: MemoryRig, slot: number, copy: string): Promise<void> {
  await openSlot(rig, slot);
  rig.shell.terminate();
  cpSync(rig.dataDir, copy, COPY);
}

/**
 * The error ends the current mishap at its first failed demand; zeroPages catches it and records
 * it.
 */
function demand(holds: boolean, otherwise: string): void {
  if (!holds) throw new Error(otherwise);
}

/**
 * The first start meets the damage and leaves time for it to be noticed; the second shows what was
 * left on disk for good.
 */
async function liveThrough({ file, setting }: Mishap, rig: MemoryRig, pilots: string): Promise<void> {
  await rig.restart();
  // In this setting the copy has slot 2 open, so the damaged career is not opened until now.
  if (setting === 'by a switch') await openSlot(rig, 1);
  for (let step = 0; step < STEPS_TO_READ_A_CAREER; step++) await rig.pass(MINUTE_MS);
  demand(file === INSTALLATION || rig.shell.messageBoxes.length > 0, 'the player was not told');

  await rig.restart();
  // With no backup there is nothing to restore from, so the career need not be intact, but its
  // file must still exist.
  if (setting === 'at start, without a backup') {
    demand(existsSync(join(rig.dataDir, CAREER)), 'the career file is gone');
  } else {
    for (const read of SCREEN_READS) await rig.send(read);
    demand((await describePilots(rig)) === pilots, 'a career is not what it was');
    demand(hasFileSetAside(rig.dataDir), 'the damaged file was not kept');
    const [damage] = findDamage(rig.dataDir);
    demand(damage === undefined, `${damage}`);
  }
  // Whatever the setting, damage to one file must not cost the other two careers their pilots.
  for (const slot of [2, 3]) {
    await openSlot(rig, slot);
    demand((await rig.ask('pilot:get')) !== null, 'another career has no pilot');
  }
}
