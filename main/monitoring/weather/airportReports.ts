import { type JsonRecord, numericOrNull, stringOrNull, textOrNull } from '#shared/looseJson.ts';
import { FLIGHT_CATEGORIES, type MetarReport, type TafReport } from '#shared/weather/weatherSnapshot.ts';
import { fetchReportRows, secondsToMs } from './weatherService.ts';

export async function fetchMetarBatch(icaos: string[]): Promise<Map<string, MetarReport> | null> {
  return byAirport(await fetchReportRows('METAR', icaos), decodeMetar);
}

export async function fetchTafBatch(icaos: string[]): Promise<Map<string, TafReport> | null> {
  return byAirport(await fetchReportRows('TAF', icaos), decodeTaf);
}

/** Null when the request failed, which is not the same as an answer without reports. */
function byAirport<Report>(
  rows: JsonRecord[] | null,
  decode: (icao: string, row: JsonRecord) => Report,
): Map<string, Report> | null {
  if (!rows) return null;
  const reports = new Map<string, Report>();
  for (const row of rows) {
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

function decodeTaf(icao: string, row: JsonRecord): TafReport {
  return {
    icao,
    raw: stringOrNull(row.rawTAF) ?? '',
    issuedAt: Date.parse(stringOrNull(row.issueTime) ?? '') || 0,
    validFrom: secondsToMs(row.validTimeFrom),
    validTo: secondsToMs(row.validTimeTo),
  };
}
