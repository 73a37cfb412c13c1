/*
 * Stores aircraft codes per simulator, one row for each pair. Calls that name no simulator ask the
 * injected function each time, so they follow a change of simulator without a new repository.
 */
import type { SimulatorId } from '#shared/sim/simulator.ts';
import { Repository } from '../repositories/Repository.ts';
import type { Connection } from '../sqlite/connection.ts';

const ADD = 'INSERT OR IGNORE INTO hangar (simulator, aircraft_code, added_at) VALUES (?, ?, ?)';

/** The aircraft types installed in each simulator; not the aircraft that the pilot owns in a career. */
export class HangarRepository extends Repository {
  readonly #currentSimulator: () => SimulatorId;

  constructor(db: Connection, currentSimulator: () => SimulatorId) {
    super(db);
    this.#currentSimulator = currentSimulator;
  }

  getCodes(simulator = this.#currentSimulator()): string[] {
    return this.sql.values('SELECT aircraft_code FROM hangar WHERE simulator = ? ORDER BY aircraft_code', simulator);
  }

  isEmpty(simulator = this.#currentSimulator()): boolean {
    return this.getCodes(simulator).length === 0;
  }

  add(code: string): void {
    this.sql.run(ADD, this.#currentSimulator(), code, Date.now());
  }

  remove(code: string): void {
    this.sql.run('DELETE FROM hangar WHERE simulator = ? AND aircraft_code = ?', this.#currentSimulator(), code);
  }

  setCodes(codes: readonly string[], simulator = this.#currentSimulator()): void {
    const now = Date.now();
    // Delete and inserts share a transaction, so a failure midway keeps the old list. A code given
    // twice is stored once, because the insert ignores an existing pair, and an empty list clears
    // the simulator's hangar.
    this.sql.transaction(() => {
      this.sql.run('DELETE FROM hangar WHERE simulator = ?', simulator);
      for (const code of codes) this.sql.run(ADD, simulator, code, now);
    });
  }
}
