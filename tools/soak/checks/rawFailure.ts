import { errorMessage } from '#shared/errorMessage.ts';

/** How SQLite, the file system and the language word their own failures. */
const RAW_WORDING =
  /constraint failed|no such \w+|datatype mismatch|cannot store|cannot commit|syntax error|database or disk|disk image|disk I\/O|not a database|readonly database|unable to open|\bE[A-Z]{3,}: |Cannot read prop|is not a function|is not iterable|Unexpected (token|end)|Invalid time value|fetch failed/;

const RAW_KINDS = ['SqliteError', 'TypeError', 'RangeError', 'SyntaxError', 'ZodError'];

/** What gives a failed request away as no sentence for the player; none when it is one. */
export function rawFailure(failure: unknown): string | null {
  const thrown = failure instanceof Error && failure.cause instanceof Error ? failure.cause : null;
  const wording = RAW_WORDING.exec(errorMessage(failure))?.[0];
  return wording ?? (thrown && RAW_KINDS.includes(thrown.name) ? thrown.name : null);
}
