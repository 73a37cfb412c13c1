/** The sign to print before a magnitude: a true minus sign, and nothing for zero. */
export function signOf(value: number | null): string {
  if (!value) return '';
  return value < 0 ? '−' : '+';
}
