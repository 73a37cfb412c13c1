import { round } from '#shared/math/rounding.ts';

/** The service gives statute miles for every station, whatever the report itself uses. */
export function visibilityText(visibility: string): string {
  return `${visibility} SM`;
}

/** A setting reported in inches arrives with tenths of a hectopascal, which no altimeter takes. */
export function qnhText(altimHpa: number): string {
  return `Q${round(altimHpa)}`;
}
