/*
 * Turns the loose rows of the weather service into one typed METAR or TAF for each airport. The
 * rows are sorted by time, oldest first, and written to a map in that order, so the newest report
 * overwrites the others. Fields of the wrong type become null, an empty text or a default time, so
 * one odd value does not cost the whole report.
 */
import { type JsonRecord, numericOrNull, stringOrNull, textOrNull } from '#shared/looseJson.ts';
import { FLIGHT_CATEGORIES, type MetarReport, type TafReport } from '#shared/weather/weatherSnapshot.ts';
import { fetchReportRows, secondsToMs } from './weatherService.ts';

export async function fetchMetarBatch(icaos: string[]): Promise<Map<string, MetarReport> | null> {
  return newestByAirport(await fetchReportRows('METAR', icaos), (row) => secondsToMs(row.obsTime), decodeMetar);
}

export async function fetchTafBatch(icaos: string[]): Promise<Map<string, TafReport> | null> {
  return newestByAirport(await fetchReportRows('TAF', icaos), issueTimeOf, decodeTaf);
}

/** Null when the request failed, which is not the same as an answer without reports. */
function newestByAirport<Report>(
  rows: JsonRecord[] | null,
  timeOf: (row: JsonRecord) => number,
  decode: (icao: string, row: JsonRecord) => Report,
): Map<string, Report> | null {
  if (!rows) return null;
  const reports = new Map<string, Report>();
  // Of two made at the same time the later row counts, which may correct the other.
  for (const row of rows.toSorted((a, b) => timeOf(a) - timeOf(b))) {
    // Keys are in upper case to match the codes that `WeatherClient` looks up; a row without a
    // code is passed over.
    const icao = stringOrNull(row.icaoId)?.toUpperCase();
    if (icao) reports.set(icao, decode(icao, row));
  }
  return reports;
}

function decodeMetar(icao: string, row: JsonRecord): MetarReport {
  return {
    icao,
    raw: stringOrNull(row.rawOb) ?? '',
    observedAt: secondsToMs(row.obsTime, Date.now()),
    fltCat: FLIGHT_CATEGORIES.find((category) => category === row.fltCat) ?? null,
    tempC: numericOrNull(row.temp),
    dewpC: numericOrNull(row.dewp),
    windDirDeg: numericOrNull(row.wdir),
    windSpeedKt: numericOrNull(row.wspd),
    visibility: textOrNull(row.visib),
    altimHpa: numericOrNull(row.altim),
  };
}

function issueTimeOf(row: JsonRecord): number {
  // An unreadable time parses to NaN, which would upset the sorting; as 0 it counts as the oldest.
  return Date.parse(stringOrNull(row.issueTime) ?? '') || 0;
}

function decodeTaf(icao: string, row: JsonRecord): TafReport {
  return {
    icao,
    raw: stringOrNull(row.rawTAF) ?? '',
    issuedAt: issueTimeOf(row),
    validFrom: secondsToMs(row.validTimeFrom),
    validTo: secondsToMs(row.validTimeTo),
  };
}
