/*
 * Two trials deny the program its storage and check that saved careers survive. One restrains
 * SQLite inside the in-memory rig for the length of a request; the other restrains a real process
 * for the length of a launch. Both tell a refusal for want of storage by the same sentence, and
 * both lift the restraint within the round to see whether work goes on and the files are sound.
 */
import { chmodSync, readdirSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { getDatabase } from '#main/store/careerFile.ts';
import { getAppDatabase } from '#main/store/installation/appDatabase.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import type { Step } from '../checks/findLosses.ts';
import { Referee } from '../checks/Referee.ts';
import { EVERY_MOVE } from '../play/everyMove.ts';
import { advanceFlight, flyHandsOff } from '../play/flying.ts';
import { Player } from '../play/Player.ts';
import { changeSlots, switchCareer } from '../play/slots.ts';
import { trade } from '../play/trading.ts';
import { MemoryRig } from '../rigs/MemoryRig.ts';
import { ProcessRig } from '../rigs/ProcessRig.ts';
import { ProgramProcess, type Restraints } from '../rigs/ProgramProcess.ts';
import type { Trial } from '../Trial.ts';

/**
 * Has to match the program's own wording. If that changes, refusals go uncounted and a launch that
 * does explain itself is reported as a fault.
 */
const STORAGE_SENTENCE = /Nothing saved earlier is lost/;
const NO_PAGE_LIMIT = 2 ** 30;
const NOBODY = 65_534;
const BLOCK_LIMITS = [0, 16, 100, 400, 1200] as const;
const MOVES_A_LAUNCH = 30;
const LOOKING: Step = { channel: 'active-flight:get', outcome: 'answered' };

/**
 * Looks up both databases at each use instead of keeping them, since a request in between can
 * switch the open career.
 */
const setPragma = (pragma: string) => [getDatabase(), getAppDatabase()].map((db) => db.pragma(pragma));

/** Pages freed by deletions would give a full database room for a long while. */
function useUpFreePages(): void {
  const db = getDatabase();
  db.exec('CREATE TABLE IF NOT EXISTS ballast (weight BLOB)');
  // Inserts until the free list is empty, so that the next page needed has to come from growing
  // the file.
  while (db.pragma('freelist_count', { simple: true })) db.exec('INSERT INTO ballast VALUES (zeroblob(4000))');
}

/**
 * Portable. SQLite itself is told that its files may not grow (a limit below their size stops at their size) or may not
 * be written, and reports either as it would of the disk. The timers and the frames run on meanwhile.
 */
export async function jamDatabases(trial: Trial): Promise<void> {
  const { rounds, findings } = trial;
  const rig = await MemoryRig.start(trial);
  const player = await Player.join(rig, trial);
  const referee = new Referee(rig.dataDir, findings);
  for (let round = 0; round < rounds; round++) {
    const isFull = player.chance(0.6);
    if (isFull) useUpFreePages();
    setPragma(isFull ? 'max_page_count = 1' : 'query_only = ON');
    // Lets the program's timers meet the jam before a request does.
    await rig.pass(MINUTE_MS);
    const call = await player.next(player.chance(0.5) ? [advanceFlight, flyHandsOff] : EVERY_MOVE);
    const { outcome, refusal } = await referee.judge(rig, call);
    const jam = `storage, requests on a ${isFull ? 'full' : 'read-only'} database`;
    findings.count(jam);
    if (STORAGE_SENTENCE.test(refusal)) findings.count(`${jam}, refused for it`);

    // Both restraints are lifted whichever was set. This precedes the repeat below, which sends a
    // refused call again on working databases.
    setPragma(`max_page_count = ${NO_PAGE_LIMIT}`);
    setPragma('query_only = OFF');
    if (outcome === 'refused') await referee.judge(rig, call);
  }
  referee.checkFiles('after jammed databases');
}

function setWritable(folder: string, writable: boolean): void {
  // The dot includes the folder itself. The names are all read before the first permission
  // changes.
  for (const name of ['.', ...readdirSync(folder, { recursive: true, encoding: 'utf8' })]) {
    const path = join(folder, name);
    // Folders become 555 or 755 and files 444 or 644, so everything stays readable and folders can
    // still be entered.
    chmodSync(path, (statSync(path).isDirectory() ? 0o555 : 0o444) | (writable ? 0o200 : 0));
  }
}

/**
 * POSIX only. The real program starts and plays under a file-size limit, where the system fails its writes, or on a
 * data folder without write permission. Permissions do not bind root, who launches it as another user for that.
 */
export async function starveProcess(trial: Trial): Promise<void> {
  const { rounds, folder, findings } = trial;
  if (process.platform === 'win32') return findings.count('storage, launches left out on Windows', rounds);
  const dataDir = join(folder, 'data');
  let rig = await ProcessRig.connect(new ProgramProcess(dataDir), dataDir);
  const player = await Player.join(rig, trial);
  const referee = new Referee(dataDir, findings);
  // The other user needs to pass through this folder to reach the data.
  chmodSync(dirname(folder), 0o755);

  async function play(): Promise<void> {
    // The rig is replaced at each launch, and the player would otherwise go on asking a stopped
    // process.
    player.rig = rig;
    for (let move = 0; move < MOVES_A_LAUNCH; move++) {
      const call = await player.next([advanceFlight, advanceFlight, advanceFlight, trade, switchCareer, changeSlots]);
      const { refusal } = await referee.judge(rig, call);
      if (STORAGE_SENTENCE.test(refusal)) findings.count('storage, requests refused under a file-size limit');
    }
    await rig.program.stop('SIGTERM');
  }

  async function launchRestrained(restraints: Restraints, how: string): Promise<void> {
    const program = new ProgramProcess(dataDir, restraints);
    findings.count(`storage, launches ${how}`);
    // No address means that the program ended before it could serve. That is accepted as long as
    // its output gives the storage sentence.
    if (await program.launchAddress()) {
      rig = await ProcessRig.connect(program, dataDir);
      await play();
    } else if (!STORAGE_SENTENCE.test(program.output)) {
      findings.fault(`a launch ${how} ends without saying why`, program.output);
    }
  }

  await play();
  for (let round = 0; round < rounds; round++) {
    // Five limits and one gap make a cycle of six: round 5 finds nothing and gets the unwritable
    // folder, and round 6 starts again at 0. The test is for undefined because 0 is a real limit.
    const fileBlocks = BLOCK_LIMITS[round % (BLOCK_LIMITS.length + 1)];
    if (fileBlocks === undefined) {
      setWritable(dataDir, false);
      await launchRestrained(process.getuid?.() === 0 ? { uid: NOBODY } : {}, 'on an unwritable data folder');
      // Write permission has to be back before the unrestrained launch below.
      setWritable(dataDir, true);
    } else {
      await launchRestrained({ fileBlocks }, 'under a file-size limit');
    }
    // A launch without restraints shows what the restrained one left behind.
    rig = await ProcessRig.connect(new ProgramProcess(dataDir), dataDir);
    referee.compare(LOOKING, `after restrained launch ${round}`);
    referee.checkFiles(`after restrained launch ${round}`);
    await rig.program.stop('SIGTERM');
  }
}
