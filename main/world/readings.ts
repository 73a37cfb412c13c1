export type JsonObject = Record<string, unknown>;

export function isObject(value: unknown): value is JsonObject {
  return typeof value === 'object' && value !== null;
}

/** The objects among a value's elements; none when it is not a list. */
export function objectsOf(value: unknown): JsonObject[] {
  return Array.isArray(value) ? value.filter(isObject) : [];
}

/** The objects of a file that must hold a list. */
export function objectsOfFile(content: unknown, file: string): JsonObject[] {
  if (!Array.isArray(content)) throw new Error(`${file} does not hold a list.`);
  return objectsOf(content);
}

/** A finite number, given as one or as decimal text. */
export function num(value: unknown): number | null {
  const parsed = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof parsed === 'number' && Number.isFinite(parsed) ? parsed : null;
}

/** A text of at least one character. */
export function str(value: unknown): string | null {
  return typeof value === 'string' && value !== '' ? value : null;
}

/** YAML reads the codes NO and YES as booleans; data that went through it gets them back. */
export function unyaml(value: unknown): unknown {
  if (typeof value !== 'boolean') return value ?? null;
  return value ? 'YES' : 'NO';
}

export function requiredText(value: unknown, what: string): string {
  if (typeof value !== 'string') throw new Error(`${what} is missing.`);
  return value;
}
