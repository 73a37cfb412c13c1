import type { Connection } from '../sqlite/connection.ts';
import { Sql } from '../sqlite/Sql.ts';

/** A repository keeps the connection it was made over for its whole life. */
export abstract class Repository {
  protected readonly sql: Sql;

  constructor(db: Connection) {
    this.sql = new Sql(db);
  }
}
