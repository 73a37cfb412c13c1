/** "1 hour", "2 hours". */
export function plural(count: number, unit: string): string {
  // Zero takes the plural too: "0 hours". The plural is a bare added s.
  return `${count} ${unit}${count === 1 ? '' : 's'}`;
}
