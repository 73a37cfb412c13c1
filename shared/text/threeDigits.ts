/** As headings and flight levels are written: 090. */
export function threeDigits(value: number): string {
  return String(value).padStart(3, '0');
}
