import type Database from 'better-sqlite3';
import type { Connection } from './connection.ts';
import { reportIfDamage } from './corruption.ts';

/** Runs statements on one connection, preparing each text once. */
export class Sql {
  readonly #db: Connection;
  readonly #prepared = new Map<string, Database.Statement>();

  constructor(db: Connection) {
    this.#db = db;
  }

  get inTransaction(): boolean {
    return this.#db.inTransaction;
  }

  run(text: string, ...params: unknown[]): Database.RunResult {
    return this.#execute(text, (statement) => statement.run(...params));
  }

  row<Row>(text: string, ...params: unknown[]): Row | null {
    const row = this.#execute(text, (statement) => statement.pluck(false).get(...params));
    return (row ?? null) as Row | null;
  }

  rows<Row>(text: string, ...params: unknown[]): Row[] {
    return this.#execute(text, (statement) => statement.pluck(false).all(...params)) as Row[];
  }

  /** The first column of the first row. */
  value<Value>(text: string, ...params: unknown[]): Value | null {
    const value = this.#execute(text, (statement) => statement.pluck(true).get(...params));
    return (value ?? null) as Value | null;
  }

  /** The first column of every row. */
  values<Value>(text: string, ...params: unknown[]): Value[] {
    return this.#execute(text, (statement) => statement.pluck(true).all(...params)) as Value[];
  }

  /** A count or a sum; 0 when there is nothing to add up. */
  total(text: string, ...params: unknown[]): number {
    return this.value<number>(text, ...params) ?? 0;
  }

  /** Inside another transaction this is a savepoint. */
  transaction<T>(work: () => T): T {
    return this.#db.transaction(work)();
  }

  #execute<T>(text: string, use: (statement: Database.Statement) => T): T {
    try {
      return use(this.#statement(text));
    } catch (error) {
      reportIfDamage(this.#db, error);
      throw error;
    }
  }

  #statement(text: string): Database.Statement {
    let statement = this.#prepared.get(text);
    if (!statement) {
      statement = this.#db.prepare(text);
      this.#prepared.set(text, statement);
    }
    return statement;
  }
}
