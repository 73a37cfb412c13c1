/*
 * Gathers neighbouring frequencies of the same type under a readable title and formats their
 * values for display.
 */
import type { AirportFrequency } from '#shared/geo/airport.ts';

const TYPE_LABELS = new Map([
  ['ATIS', 'ATIS'],
  ['CLD', 'Clearance'],
  ['GND', 'Ground'],
  ['TWR', 'Tower'],
  ['APP', 'Approach'],
  ['DEP', 'Departure'],
  ['CTR', 'Centre'],
  ['AFIS', 'AFIS'],
  ['INFO', 'Information'],
  ['AAS', 'A/G'],
  ['CTAF', 'CTAF'],
  ['UNIC', 'Unicom'],
  ['RDO', 'Radio'],
  ['VOLMET', 'VOLMET'],
  ['OPS', 'Company'],
  ['EMERG', 'Emergency'],
  ['OTHER', 'Other'],
]);

export interface FrequencyGroup {
  title: string;
  /**
   * Typed as never empty, so that `rows[0]` can be read without a check.
   */
  rows: [AirportFrequency, ...AirportFrequency[]];
}

/** Runs of one station kind, in the order received. */
export function groupFrequencies(frequencies: readonly AirportFrequency[]): FrequencyGroup[] {
  const groups: FrequencyGroup[] = [];
  for (const row of frequencies) {
    // Undefined for the first row, which therefore opens a group. Only the last group is compared,
    // so TWR, GND, TWR gives three.
    const open = groups.at(-1);
    if (open?.rows[0].type === row.type) open.rows.push(row);
    else groups.push({ title: TYPE_LABELS.get(row.type) ?? row.type, rows: [row] });
  }
  return groups;
}

/**
 * Three decimals keep the figures in a column alike: 118 becomes "118.000".
 */
export function formatMhz(mhz: number): string {
  return mhz.toFixed(3);
}
