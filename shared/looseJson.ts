// Readers for what a peer or a web service sent, where a member that is absent or of another type must fail nothing.

export type JsonRecord = Readonly<Record<string, unknown>>;

export function isRecord(value: unknown): value is JsonRecord {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

export function recordOrEmpty(value: unknown): JsonRecord {
  return isRecord(value) ? value : {};
}

export function stringOrNull(value: unknown): string | null {
  return typeof value === 'string' ? value : null;
}

export function numericOrNull(value: unknown): number | null {
  return typeof value === 'number' && Number.isFinite(value) ? value : null;
}

/** A text as it stands, or a number written out. */
export function textOrNull(value: unknown): string | null {
  return stringOrNull(value) ?? numericOrNull(value)?.toString() ?? null;
}
