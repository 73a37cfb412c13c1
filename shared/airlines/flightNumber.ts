/** KL1007 → KLM1007. A code-share's letters are replaced too, and a number already in ICAO form is kept. */
export function toIcaoFlightNumber(fl: string | null, iata: string | null, icao: string): string {
  const number = fl?.trim().toUpperCase() ?? '';
  const prefix = icao.toUpperCase();
  if (number === '' || number.startsWith(prefix)) return number;

  const iataPrefix = iata?.trim().toUpperCase();
  if (iataPrefix && number.startsWith(iataPrefix)) return prefix + number.slice(iataPrefix.length);
  return prefix + (number.replace(/^[A-Z]+/, '') || number);
}
