/*
 * Turns prepared logbook rows into the text of a CSV or JSON export and names the file. CSV runs
 * each row through a table of column functions and then `csvField`; JSON maps each row with
 * `jsonFlight`. Both use the same date helpers, so dates and times are in UTC in either format.
 * The CSV rounds landing and fuel figures, while the JSON passes them on as stored.
 */
import type { LogbookExportFormat } from '#shared/flights/flightLog.ts';
import { formatBlockMinutes } from '#shared/text/blockTime.ts';
import type { LogbookExportRow } from './exportRow.ts';

// Other logbook tools read these files: their columns, keys, order and formats are fixed.

function isoDate(ms: number): string {
  // `toISOString` works in UTC, so near midnight this can be a different day from the player's
  // local one.
  return new Date(ms).toISOString().slice(0, 10);
}

function isoDateTime(ms: number | null): string {
  // Cuts off the milliseconds and puts the zone back: 2026-03-14T09:00:00.000Z becomes
  // 2026-03-14T09:00:00Z. A missing time becomes empty text, in JSON too.
  return ms === null ? '' : `${new Date(ms).toISOString().slice(0, 19)}Z`;
}

function rounded(value: number | null): number | null {
  // Null is passed through because `Math.round(null)` would give 0 and make a missing figure look
  // measured. -182.6 becomes -183.
  return value === null ? null : Math.round(value);
}

/** A number that is written with a fixed count of decimals. */
type Decimal = { digits: string };
/**
 * The kind decides the treatment in `csvField`: strings get the formula guard, while numbers and
 * decimals may start with a minus sign. That is why a g-force of -0.5 travels as digits "-0.50"
 * and not as a plain string.
 */
type CsvValue = string | number | Decimal | null;

/**
 * Each key is a header and its function fills the field below it. The order of the entries is the
 * order of the columns, so moving or renaming one changes the file.
 */
const CSV_COLUMNS: Record<string, (row: LogbookExportRow) => CsvValue> = {
  Date: ({ entry }) => isoDate(entry.actualDepartureAt),
  'Flight Number': ({ entry }) => entry.callsign,
  Airline: ({ airlineIcao }) => airlineIcao,
  'Aircraft Type': ({ entry }) => entry.aircraftCode,
  'Aircraft Name': ({ aircraftName }) => aircraftName,
  Registration: ({ entry }) => entry.registration,
  'From ICAO': ({ departure }) => departure.icao,
  'From IATA': ({ departure }) => departure.iata,
  'From Name': ({ departure }) => departure.name,
  'To ICAO': ({ arrival }) => arrival.icao,
  'To IATA': ({ arrival }) => arrival.iata,
  'To Name': ({ arrival }) => arrival.name,
  'Alternate ICAO': ({ entry }) => entry.alternateIcao,
  'Diverted To ICAO': ({ entry }) => entry.divertedToIcao,
  'Off Block (UTC)': ({ entry }) => isoDateTime(entry.actualDepartureAt),
  'On Block (UTC)': ({ entry }) => isoDateTime(entry.actualArrivalAt),
  'Scheduled Departure (UTC)': ({ entry }) => isoDateTime(entry.scheduledDepartureAt),
  'Scheduled Arrival (UTC)': ({ entry }) => isoDateTime(entry.scheduledArrivalAt),
  'Block Time': ({ entry }) => formatBlockMinutes(entry.blockMinutes),
  'Block Minutes': ({ entry }) => entry.blockMinutes,
  'Distance (NM)': ({ distanceNm }) => distanceNm,
  'Landing Rate (fpm)': ({ entry }) => rounded(entry.landingRateFpm),
  'Landing G': ({ entry }) => (entry.landingGForce === null ? null : { digits: entry.landingGForce.toFixed(2) }),
  'Fuel Burned (kg)': ({ entry }) => rounded(entry.fuelBurnedKg),
  Score: ({ entry }) => entry.scoreTotal,
  Payout: ({ entry }) => entry.payout,
  Notes: ({ entry }) => entry.notes,
};

/**
 * Headers are written without `csvField`, so a column name must not contain a comma, a quote or a
 * line break.
 */
const CSV_HEADERS = Object.keys(CSV_COLUMNS);

/** A spreadsheet would run such text as a formula, and an imported career's text is a stranger's. */
const FORMULA_START = /^[=+\-@\t\r]/;

function csvField(value: CsvValue): string {
  if (value !== null && typeof value === 'object') return value.digits;
  // The leading apostrophe makes a spreadsheet show the text instead of computing it: =A1 is
  // written as '=A1. Null becomes an empty field.
  const text = typeof value === 'string' && FORMULA_START.test(value) ? `'${value}` : String(value ?? '');
  // Quoting comes after the guard so that the apostrophe ends up inside the quotes. Inner quotes
  // are doubled, so a "b" becomes "a ""b""".
  return /[",\r\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text;
}

export function toLogbookCsv(rows: readonly LogbookExportRow[]): string {
  const records = rows.map((row) => Object.values(CSV_COLUMNS).map((column) => csvField(column(row))));
  // The last record ends with a line break as well, and an empty list still gives the header line.
  return [CSV_HEADERS, ...records].map((fields) => `${fields.join(',')}\r\n`).join('');
}

function jsonFlight({ entry, departure, arrival, aircraftName, airlineIcao, distanceNm }: LogbookExportRow) {
  return {
    date: isoDate(entry.actualDepartureAt),
    flightNumber: entry.callsign,
    airline: airlineIcao,
    aircraftType: entry.aircraftCode,
    aircraftName,
    registration: entry.registration,
    from: departure,
    to: arrival,
    alternateIcao: entry.alternateIcao,
    divertedToIcao: entry.divertedToIcao,
    offBlockUtc: isoDateTime(entry.actualDepartureAt),
    onBlockUtc: isoDateTime(entry.actualArrivalAt),
    scheduledDepartureUtc: isoDateTime(entry.scheduledDepartureAt),
    scheduledArrivalUtc: isoDateTime(entry.scheduledArrivalAt),
    blockMinutes: entry.blockMinutes,
    blockTime: formatBlockMinutes(entry.blockMinutes),
    distanceNm,
    landingRateFpm: entry.landingRateFpm,
    landingGForce: entry.landingGForce,
    fuelBurnedKg: entry.fuelBurnedKg,
    score: entry.scoreTotal,
    payout: entry.payout,
    notes: entry.notes,
  };
}

/**
 * The caller passes the time in, so the same moment can also date the file name.
 */
export function toLogbookJson(rows: readonly LogbookExportRow[], exportedAt: number): string {
  const logbook = {
    source: 'Velantra',
    exportedAt: isoDateTime(exportedAt),
    flightCount: rows.length,
    flights: rows.map(jsonFlight),
  };
  return JSON.stringify(logbook, null, 2);
}

export function logbookExportFilename(format: LogbookExportFormat, at: number): string {
  return `velantra-logbook-${isoDate(at)}.${format}`;
}
