/** What a search looks for: the typed text, trimmed and in small letters. */
export function searchKey(typed: string): string {
  return typed.trim().toLowerCase();
}

/** An empty key is found in any text. */
export function anyContains(texts: readonly (string | null | undefined)[], key: string): boolean {
  return texts.some((text) => text?.toLowerCase().includes(key));
}
