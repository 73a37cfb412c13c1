/*
 * Keeps one row per career in the installation database and remembers which career is open. The
 * lookups by id and by slot, and through them the list of free slots, search one listing ordered
 * by slot, so they see the same rows with the simulator already parsed. The open career is stored
 * apart from the rows, as an id in the app state, and opening a career writes both that id and the
 * row's time stamp. Startup relies on this to find the last open career before it falls back to
 * the rows.
 */
import { randomUUID } from 'node:crypto';
import { CAREER_SLOTS, type CareerSlot } from '#shared/careers/careerSlots.ts';
import { parseSimulator, type SimulatorId } from '#shared/sim/simulator.ts';
import { Repository } from '../repositories/Repository.ts';
import { Columns } from '../sqlite/Columns.ts';
import type { Connection } from '../sqlite/connection.ts';
import { ACTIVE_KEY, AppState } from './AppState.ts';
import { type CareerPaths, careerPathsFor, LEGACY_PATHS } from './careerPaths.ts';

export interface CareerRegistration extends CareerPaths {
  id: string;
  slot: CareerSlot;
  /** The simulator the career was last flown on. */
  simulator: SimulatorId;
}

export interface CareerRecord extends CareerRegistration {
  createdAt: number;
  lastOpenedAt: number;
}

export const OPEN_CAREER_NOT_DELETABLE = 'Switch to another career before deleting this one.';

const CAREER = new Columns(['id', 'slot', 'dbFile', 'backupDir', 'simulator', 'createdAt', 'lastOpenedAt']);

/** A career yet to be made, with files of its own. */
export function draftCareer(slot: CareerSlot, simulator: SimulatorId): CareerRegistration {
  const id = randomUUID();
  return { id, slot, ...careerPathsFor(id), simulator };
}

/** The register of career slots. It knows where a career's files are, and never touches them. */
export class CareerRegistry extends Repository {
  readonly #state: AppState;

  constructor(db: Connection) {
    super(db);
    this.#state = new AppState(db);
  }

  list(): CareerRecord[] {
    return this.sql
      .rows<CareerRecord>(`SELECT ${CAREER.selection} FROM career ORDER BY slot`)
      .map((row) => ({ ...row, simulator: parseSimulator(row.simulator) }));
  }

  get(id: string): CareerRecord | null {
    return this.list().find((career) => career.id === id) ?? null;
  }

  bySlot(slot: CareerSlot): CareerRecord | null {
    return this.list().find((career) => career.slot === slot) ?? null;
  }

  freeSlots(): CareerSlot[] {
    return CAREER_SLOTS.filter((slot) => !this.bySlot(slot));
  }

  /**
   * An id whose row is gone gives null just as a missing id does, so `resolveStartupCareer` falls
   * through to the lowest slot.
   */
  active(): CareerRecord | null {
    const id = this.#state.get(ACTIVE_KEY);
    return id === null ? null : this.get(id);
  }

  setActive(id: string, now = Date.now()): void {
    this.sql.transaction(() => {
      // The update doubles as the existence check. With no row changed, the throw leaves the
      // transaction before the key is written, so the previously active career stays active.
      const { changes } = this.sql.run('UPDATE career SET last_opened_at = ? WHERE id = ?', now, id);
      if (changes === 0) throw new Error('That career does not exist.');
      this.#state.set(ACTIVE_KEY, id);
    });
  }

  register({ now = Date.now(), ...career }: CareerRegistration & { now?: number }): CareerRecord {
    // A new career counts as opened at the moment it is made. A slot, database file or backup
    // folder that another row already holds fails the insert on its UNIQUE constraint.
    const values = CAREER.valuesOf({ ...career, createdAt: now, lastOpenedAt: now });
    this.sql.run(`INSERT INTO career ${CAREER.insertion}`, values);
    const record = this.get(career.id);
    if (!record) throw new Error('The career could not be registered.');
    return record;
  }

  remove(id: string): void {
    if (this.#state.get(ACTIVE_KEY) === id) throw new Error(OPEN_CAREER_NOT_DELETABLE);
    this.sql.run('DELETE FROM career WHERE id = ?', id);
  }

  setSimulator(id: string, simulator: SimulatorId): void {
    this.sql.run('UPDATE career SET simulator = ? WHERE id = ?', simulator, id);
  }

  /** The active career; else the lowest slot; else a first career, registered now. */
  resolveStartupCareer(simulator: SimulatorId, now = Date.now()): CareerRecord {
    const active = this.active();
    if (active) return active;
    const career = this.list()[0] ?? this.register({ id: randomUUID(), slot: 1, ...LEGACY_PATHS, simulator, now });
    this.setActive(career.id, now);
    // `career` was read before `setActive` wrote the new time, so the time is laid over the copy
    // here.
    return { ...career, lastOpenedAt: now };
  }
}
