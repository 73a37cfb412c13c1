/** The `short` variant of the style sheet, for what a class cannot decide. */
export function isShortWindow(): boolean {
  return matchMedia('(max-height: 900px)').matches;
}
