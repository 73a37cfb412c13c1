import { errorMessage } from '#shared/errorMessage.ts';

/** How SQLite, the file system and the language word their own failures. */
const RAW_WORDING =
  /constraint failed|no such \w+|datatype mismatch|cannot store|cannot commit|syntax error|database or disk|disk image|disk I\/O|not a database|readonly database|unable to open|\bE(?:IO|[A-Z]{4,}): |Cannot read prop|is not a function|is not iterable|Unexpected (token|end)|Invalid time value|fetch failed/;

const RAW_KINDS = ['SqliteError', 'TypeError', 'RangeError', 'SyntaxError', 'ZodError'];

const causeOf = (error: unknown) => (error instanceof Error && error.cause instanceof Error ? error.cause : null);

/** What gives a failed request away as no sentence for the player; none when it is one. */
export function rawFailure(failure: unknown): string | null {
  const sent = causeOf(failure);
  // `handle` sends a plain copy of what was thrown, unless it has a sentence of its own for it.
  const thrown = causeOf(sent)?.message === sent?.message ? causeOf(sent) : sent;
  const wording = RAW_WORDING.exec(errorMessage(failure))?.[0];
  return wording ?? (thrown && RAW_KINDS.includes(thrown.name) ? thrown.name : null);
}
