/** A record as SQLite hands it back: flags as numbers, and the fields named by `Json` as text. */
export type Stored<Shape, Json extends keyof Shape = never> = {
  [Field in keyof Shape]: Field extends Json ? string | null : FlagAsNumber<Shape[Field]>;
};

type FlagAsNumber<Value> = Value extends boolean ? number : Value;

export function quoteIdentifier(name: string): string {
  return `"${name.replaceAll('"', '""')}"`;
}

function snakeCase(field: string): string {
  return field.replace(/[A-Z]/g, (capital) => `_${capital.toLowerCase()}`);
}

function toStoredValue(value: unknown): unknown {
  if (value === undefined || value === null) return null;
  if (typeof value === 'boolean') return Number(value);
  return typeof value === 'object' ? JSON.stringify(value) : value;
}

/** Ties a record's fields to a table's columns. A column is its field in snake case unless it is renamed. */
export class Columns<const Field extends string> {
  readonly fields: readonly Field[];
  /** For `SELECT`: every column under its field's name. */
  readonly selection: string;
  /** For `INSERT INTO table`: the column list and its placeholders. */
  readonly insertion: string;
  /** For `UPDATE table SET`. */
  readonly assignments: string;
  readonly #columns: readonly string[];

  constructor(fields: readonly Field[], renamed: Readonly<Record<string, string>> = {}) {
    const columnOf = (field: Field) => quoteIdentifier(renamed[field] ?? snakeCase(field));
    const columns = fields.map(columnOf);
    this.fields = fields;
    this.selection = fields.map((field) => `${columnOf(field)} AS ${quoteIdentifier(field)}`).join(', ');
    this.insertion = `(${columns.join(', ')}) VALUES (${columns.map(() => '?').join(', ')})`;
    this.assignments = columns.map((column) => `${column} = ?`).join(', ');
    this.#columns = columns;
  }

  /**
   * For `INSERT INTO table`, overwriting the row that has the same value in the column `key`. The key itself is not
   * assigned: SQLite would search every table that refers to it, the whole logbook included, for each row.
   */
  upsertion(key: string): string {
    const others = this.#columns.filter((column) => column !== quoteIdentifier(key));
    const overwrite = others.map((column) => `${column} = excluded.${column}`).join(', ');
    return `${this.insertion} ON CONFLICT (${key}) DO UPDATE SET ${overwrite}`;
  }

  /**
   * The values for the placeholders: an absent field as null, a flag as 0 or 1, a list or record as JSON. A field that
   * has no column does not compile, as it would be lost.
   */
  valuesOf<Shape extends Partial<Record<Field, unknown>>>(
    record: Shape & { [Unlisted in Exclude<keyof Shape, Field>]: never },
  ): unknown[] {
    return this.fields.map((field) => toStoredValue(record[field]));
  }
}
