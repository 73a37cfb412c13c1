import { rmSync } from 'node:fs';
import { desktop } from '#main/platform/shell.ts';
import { storageFailure } from '#main/platform/storageFailure.ts';
import type { CareerArchivePreview, CareerExportResult } from '#shared/careers/careerArchive.ts';
import {
  type CareerCreateRequest,
  type CareerOpenResult,
  type CareerSlot,
  type CareersOverview,
  IN_AIR_REFUSAL,
  isCareerSlot,
  type LibraryStartRequest,
  MAX_CAREERS,
} from '#shared/careers/careerSlots.ts';
import type { CreatePilotInput } from '#shared/pilot/createPilotInput.ts';
import { providerAfterSimulatorChange } from '#shared/sim/providerConfig.ts';
import { parseSimulator, type SimulatorId } from '#shared/sim/simulator.ts';
import { backUpNewPilot, type CareerBackup, listBackups } from '../backups.ts';
import { careerFilesFor, closeDatabase, isCareerFileMissing, leaveOpenCareer } from '../careerFile.ts';
import { clearDamageNote, hasDamageNote } from '../damageNote.ts';
import { SET_UP_KEY } from '../installation/AppState.ts';
import {
  type CareerRecord,
  type CareerRegistration,
  draftCareer,
  OPEN_CAREER_NOT_DELETABLE,
} from '../installation/CareerRegistry.ts';
import { openCareerDatabase, openCareerWithRecovery } from '../openCareer.ts';
import { type Repositories, rebindRepositories } from '../repositories.ts';
import { removeDatabaseFiles } from '../sqlite/databaseFiles.ts';
import { exportCareer, exportCareerFile } from '../transfer/exportCareer.ts';
import { type AdjustCareer, importCareerArchive, stageCareerArchive } from '../transfer/importCareer.ts';
import { copyBeforeDelete } from '../transfer/safetyCopies.ts';
import { shiftCareerTime } from '../transfer/shiftCareerTime.ts';
import { replaceCareerFile } from './replaceCareerFile.ts';
import { summariseCareer, whyUnreadable } from './summariseCareer.ts';
import { markTutorialSeen } from './tutorialSeen.ts';

/** How the rest of the program follows a change of career. They are called in this order. */
export interface CareerServiceHooks {
  /** The open career is about to be closed. */
  leave(): void;
  /** A career is open again: the new one, or after a failure the one the player came from. */
  enter(): void;
  simulatorChanged(): void;
  restoredFromBackup(backup: CareerBackup): void;
}

type SetupPilot = (input: CreatePilotInput, repos: Repositories) => unknown;

const NOT_RESTORED: CareerOpenResult = { restoredFromBackupAt: null };

/**
 * Changes which careers exist and which one is open. A slot holds a whole career or none: a move that fails takes
 * the half-made career back out and returns to the one the player came from.
 */
export class CareerService {
  readonly #repos: Repositories;
  readonly #hooks: CareerServiceHooks;
  readonly #setupPilot: SetupPilot;

  constructor(repos: Repositories, hooks: CareerServiceHooks, setupPilot: SetupPilot) {
    this.#repos = repos;
    this.#hooks = hooks;
    this.#setupPilot = setupPilot;
  }

  overview(): CareersOverview {
    const { careers, appState } = this.#repos;
    return {
      careers: careers.list().map((career) => summariseCareer(career, this.#isOpen(career))),
      freeSlots: careers.freeSlots(),
      installationSetUp: appState.get(SET_UP_KEY) !== null,
      openIsDamaged: this.#openIsDamaged(),
    };
  }

  /** Empty when the career has no pilot or cannot be read. */
  pilotNameOf(id: string): string {
    const career = this.#require(id);
    return summariseCareer(career, this.#isOpen(career)).pilot?.name ?? '';
  }

  switchTo(id: string): CareerOpenResult {
    const target = this.#require(id);
    const previous = this.#requireActive();
    if (target.id === previous.id) return NOT_RESTORED;
    this.#assertMayLeave();

    this.#hooks.leave();
    let restoredFrom: CareerBackup | null;
    try {
      restoredFrom = leaveOpenCareer(() => {
        const backup = openCareerWithRecovery(target);
        rebindRepositories(this.#repos);
        this.#repos.careers.setActive(target.id);
        return backup;
      });
    } catch (error) {
      this.#resume();
      throw new Error(`That career could not be opened. ${storageFailure(error) ?? whyUnreadable(error)}`, {
        cause: error,
      });
    }

    this.#hooks.enter();
    if (this.#followSimulator(target.simulator)) this.#hooks.simulatorChanged();
    if (restoredFrom) this.#hooks.restoredFromBackup(restoredFrom);
    return { restoredFromBackupAt: restoredFrom?.createdAt ?? null };
  }

  create(request: Omit<CareerCreateRequest, 'slot'> & { slot: unknown }): CareerOpenResult {
    const slot = this.#requireFreeSlot(request.slot);
    this.#assertMayLeave();

    const career = draftCareer(slot, this.#simulator());
    try {
      this.#hooks.leave();
      leaveOpenCareer(() => {
        openCareerDatabase(career, 'create');
        rebindRepositories(this.#repos);
        this.#setupPilot(request.pilot, this.#repos);
        markTutorialSeen(this.#repos, request.tutorialSeen);
        this.#repos.appState.set(SET_UP_KEY, '1');
        // Only now, so that a process killed on the way leaves the slot free.
        this.#repos.careers.register(career);
        this.#repos.careers.setActive(career.id);
      });
    } catch (error) {
      try {
        this.#resume();
      } finally {
        this.#takeBackOut(career);
      }
      throw error;
    }
    this.#hooks.enter();
    backUpNewPilot(this.#repos);
    return NOT_RESTORED;
  }

  /** The backup folder stays, with the safety copy in it. Of a career whose file is gone, that is its newest backup. */
  remove(id: string): { safetyCopy: string | null } {
    const career = this.#require(id);
    if (this.#isOpen(career)) throw new Error(OPEN_CAREER_NOT_DELETABLE);
    const { database, backups } = careerFilesFor(career);
    const remains = isCareerFileMissing(database) ? listBackups(backups).map(({ path }) => path) : [database];
    const safetyCopy = copyBeforeDelete(remains, backups);
    if (remains.length > 0 && !safetyCopy) {
      throw new Error(
        'A copy of this career could not be written first, so it was not deleted. Try again in a moment.',
      );
    }
    this.#repos.careers.remove(id);
    removeDatabaseFiles(database);
    clearDamageNote(database);
    return { safetyCopy };
  }

  exportTo(id: string, targetPath: string): CareerExportResult {
    const career = this.#require(id);
    if (this.#isOpen(career)) return exportCareer(this.#repos, targetPath);
    return exportCareerFile(careerFilesFor(career).database, targetPath);
  }

  /** Puts an archive into an empty slot without opening it. */
  importInto(slot: unknown, path: string, adjust: AdjustCareer | null = null): CareerArchivePreview {
    const career = draftCareer(this.#requireFreeSlot(slot), this.#simulator());
    const preview = importCareerArchive(path, careerFilesFor(career).database, adjust);
    try {
      this.#repos.careers.register(career);
    } catch (error) {
      removeCareerFiles(career);
      throw error;
    }
    return preview;
  }

  /** Opens a ready-made career, with its dates moved so that the moment it was generated becomes now. */
  startFromLibrary<Entry extends { generatedAt: number }>(
    { slot }: Pick<LibraryStartRequest, 'slot'>,
    entry: Entry,
    file: string,
    opened: (entry: Entry) => void,
  ): CareerOpenResult {
    const adjust: AdjustCareer = (db) => shiftCareerTime(db, Date.now() - entry.generatedAt);
    this.#assertMayLeave();
    const result =
      slot === 'open' ? this.#replaceEmptyOpenCareer(file, adjust) : this.#importAndSwitch(slot, file, adjust);
    opened(entry);
    backUpNewPilot(this.#repos);
    return result;
  }

  #importAndSwitch(slot: CareerSlot, file: string, adjust: AdjustCareer): CareerOpenResult {
    this.importInto(slot, file, adjust);
    const career = this.#repos.careers.bySlot(slot);
    if (!career) throw new Error('The career did not land in its slot.');
    try {
      return this.switchTo(career.id);
    } catch (error) {
      if (!this.#isOpen(career)) this.#takeBackOut(career);
      throw error;
    }
  }

  /** A career without a pilot may have been reset, and still hold routes, crews and settings worth not losing. */
  #replaceEmptyOpenCareer(file: string, adjust: AdjustCareer): CareerOpenResult {
    const career = this.#requireActive();
    if (this.#repos.pilot.get()) throw new Error('This career already has a pilot.');
    stageCareerArchive(file, adjust, (staged) => {
      this.#hooks.leave();
      try {
        replaceCareerFile(career, staged);
      } catch (error) {
        this.#reopen(career);
        throw error;
      }
      rebindRepositories(this.#repos);
      this.#repos.appState.set(SET_UP_KEY, '1');
      this.#hooks.enter();
    });
    return NOT_RESTORED;
  }

  #reopen(previous: CareerRecord): void {
    closeDatabase();
    openCareerDatabase(previous, 'fail');
    this.#resume();
  }

  #resume(): void {
    rebindRepositories(this.#repos);
    this.#hooks.enter();
  }

  #takeBackOut(career: CareerRegistration): void {
    if (this.#repos.careers.get(career.id)) this.#repos.careers.remove(career.id);
    removeCareerFiles(career);
  }

  /** Sets the installation to the simulator a career was last flown on, and answers whether that was a change. */
  #followSimulator(to: SimulatorId): boolean {
    const from = this.#simulator();
    if (from === to) return false;
    const { settings } = this.#repos;
    const onMac = desktop().platform === 'darwin';
    settings.set('sim.provider', providerAfterSimulatorChange(from, settings.get('sim.provider'), to, onMac));
    settings.set('sim.simulator', to);
    return true;
  }

  #simulator(): SimulatorId {
    return parseSimulator(this.#repos.settings.get('sim.simulator'));
  }

  #isOpen(career: CareerRecord): boolean {
    return this.#repos.careers.active()?.id === career.id;
  }

  #require(id: string): CareerRecord {
    const career = this.#repos.careers.get(id);
    if (!career) throw new Error('That career no longer exists.');
    return career;
  }

  #requireActive(): CareerRecord {
    const career = this.#repos.careers.active();
    if (!career) throw new Error('No career is open.');
    return career;
  }

  #requireFreeSlot(slot: unknown): CareerSlot {
    if (!isCareerSlot(slot)) throw new Error(`There are ${MAX_CAREERS} career slots.`);
    if (this.#repos.careers.bySlot(slot)) throw new Error('That slot already holds a career.');
    return slot;
  }

  #openIsDamaged(): boolean {
    const open = this.#repos.careers.active();
    return open !== null && hasDamageNote(careerFilesFor(open).database);
  }

  /**
   * The live leg is being written to the open career. A flight in briefing simply waits in its file. In a damaged
   * career a leg may be impossible to end, and would pin the player for good.
   */
  #assertMayLeave(): void {
    if (!this.#openIsDamaged() && this.#repos.activeFlight.get()?.status === 'in_flight') {
      throw new Error(IN_AIR_REFUSAL);
    }
  }
}

function removeCareerFiles(career: CareerRegistration): void {
  const { database, backups } = careerFilesFor(career);
  removeDatabaseFiles(database);
  rmSync(backups, { recursive: true, force: true });
}
