import type { SocketMessage } from './browserShell.ts';

/** Shorter lists go as they are, and stay readable in the browser's tools. */
const MIN_TABLE_ROWS = 200;

/** A long list of like records, which would be more than half names: only the first keeps them. */
interface Table {
  kind: 'table';
  id: number;
  first: object;
  others: unknown[][];
}

export function writeSocketMessage(message: SocketMessage): string {
  return inAscii(JSON.stringify((message.kind === 'result' && asTable(message.id, message.result)) || message));
}

/** The page decodes and parses a long text several times faster when it has no letter beyond ASCII. */
function inAscii(json: string): string {
  return json.replace(/[^\0-\x7f]/g, (unit) => `\\u${unit.charCodeAt(0).toString(16).padStart(4, '0')}`);
}

export function readSocketMessage(text: string): SocketMessage {
  const message: SocketMessage | Table = JSON.parse(text);
  if (message.kind !== 'table') return message;
  const { id, first, others } = message;
  const names = Object.keys(first);
  const records = others.map((values) => {
    const record: Record<string, unknown> = { ...first };
    names.forEach((name, index) => {
      record[name] = values[index];
    });
    return record;
  });
  return { kind: 'result', id, result: [first, ...records] };
}

function asTable(id: number, list: unknown): Table | null {
  if (!Array.isArray(list) || list.length < MIN_TABLE_ROWS || !list.every(isRecord)) return null;
  const [first = {}] = list;
  const names = Object.keys(first);
  const rows = list.map((record) => names.map((name) => record[name]));
  // JSON leaves an undefined value out of a record, but would turn it into null in a row.
  const alike =
    list.every((record) => Object.keys(record).length === names.length) &&
    rows.every((values) => !values.includes(undefined));
  return alike ? { kind: 'table', id, first, others: rows.slice(1) } : null;
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return value instanceof Object && Object.getPrototypeOf(value) === Object.prototype;
}
