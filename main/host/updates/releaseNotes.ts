const MAX_LINES = 12;

/** Plain lines from what a release feed gives: text that may hold HTML, or a list of entries with a `note`. */
export function parseReleaseNotes(notes: unknown): string[] {
  const text = Array.isArray(notes) ? notes.map((entry) => entry?.note ?? '').join('\n') : notes;
  if (typeof text !== 'string') return [];
  return text
    .replace(/<br\s*\/?>|<\/(?:p|li|ul|ol|h\d)>/gi, '\n')
    .replace(/<[^>]*>/g, '')
    .split('\n')
    .map((line) => line.replace(/^\s*[-*+•]\s+/, '').trim())
    .filter(Boolean)
    .slice(0, MAX_LINES);
}
