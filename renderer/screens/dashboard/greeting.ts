const DATE_LINE = new Intl.DateTimeFormat('en-GB', { weekday: 'short', day: '2-digit', month: 'short' });

export function greetingFor(hour: number): string {
  if (hour < 12) return 'Good morning';
  return hour < 18 ? 'Good afternoon' : 'Good evening';
}

/** Sun 07 Dec. Some platforms put a comma after the weekday. */
export function dateLine(epoch: number): string {
  return DATE_LINE.format(epoch).replace(',', '');
}
