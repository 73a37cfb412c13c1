/** What a registration must look like once it is trimmed and upper-cased. */
export const REGISTRATION_PATTERN = /^[A-Z0-9-]{2,10}$/;

export const NAME_MAX_LENGTH = 40;

export function normaliseRegistration(raw: string | null | undefined): string {
  return (raw ?? '').trim().toUpperCase();
}

/** An owned aircraft's nickname as stored; null when blank. */
export function normaliseName(raw: string | null | undefined): string | null {
  // Cut by code point, or half of an emoji could be left at the end.
  return [...(raw ?? '').trim()].slice(0, NAME_MAX_LENGTH).join('') || null;
}
