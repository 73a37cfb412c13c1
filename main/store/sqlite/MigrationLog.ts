import type { Connection } from './connection.ts';
import { Sql } from './Sql.ts';

export interface SchemaMigration {
  version: number;
  description: string;
  up(db: Connection): void;
}

/** The bookkeeping table in which a database records the migrations it has received. */
export class MigrationLog {
  readonly #db: Connection;
  readonly #sql: Sql;
  readonly #table: string;

  constructor(db: Connection, table: '_migrations' | '_app_migrations') {
    this.#db = db;
    this.#sql = new Sql(db);
    this.#table = table;
    db.exec(`CREATE TABLE IF NOT EXISTS ${table} (
      version INTEGER PRIMARY KEY,
      description TEXT NOT NULL,
      applied_at INTEGER NOT NULL
    ) STRICT`);
  }

  pending(migrations: readonly SchemaMigration[]): SchemaMigration[] {
    const applied = new Set(this.#sql.values<number>(`SELECT version FROM ${this.#table}`));
    return migrations.filter(({ version }) => !applied.has(version)).sort((a, b) => a.version - b.version);
  }

  /** The change and its record commit together or not at all. */
  apply({ version, description, up }: SchemaMigration): void {
    this.#sql.transaction(() => {
      up(this.#db);
      this.#sql.run(`INSERT INTO ${this.#table} VALUES (?, ?, ?)`, version, description, Date.now());
    });
  }
}
