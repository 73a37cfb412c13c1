/*
 * Lists the fields of the airport, runway, frequency, aircraft type and airline tables, one
 * Columns object for each table. The fields are camel-case forms of the snake-case columns in the
 * world tables, as `elevationFt` is of `elevation_ft`. Runway ends differ, since their columns are
 * abbreviated, so that list also passes a map from field to column.
 */
import { Columns } from '#main/store/sqlite/Columns.ts';

// The columns that the seed run writes and the world repositories read back, beside each table's own id.

export const AIRPORT = new Columns([
  'icao',
  'iata',
  'name',
  'city',
  'country',
  'region',
  'latitude',
  'longitude',
  'elevationFt',
  'type',
  'scheduled',
]);

const RUNWAY_END_COLUMNS = {
  leId: 'le_id',
  leLatitude: 'le_lat',
  leLongitude: 'le_lon',
  leElevationFt: 'le_elev_ft',
  leHeadingDeg: 'le_hdg_deg',
  heId: 'he_id',
  heLatitude: 'he_lat',
  heLongitude: 'he_lon',
  heElevationFt: 'he_elev_ft',
  heHeadingDeg: 'he_hdg_deg',
};
/**
 * Taken from the map's keys, so an end field added there also joins the `RUNWAY` list. The cast
 * restores the literal names, because `Object.keys` is typed as plain strings.
 */
const RUNWAY_END_FIELDS = Object.keys(RUNWAY_END_COLUMNS) as (keyof typeof RUNWAY_END_COLUMNS)[];

export const RUNWAY = new Columns(
  ['airportIcao', 'lengthFt', 'widthFt', 'surface', 'closed', ...RUNWAY_END_FIELDS],
  RUNWAY_END_COLUMNS,
);

export const FREQUENCY = new Columns(['airportIcao', 'type', 'description', 'mhz']);

export const AIRCRAFT_TYPE = new Columns([
  'code',
  'name',
  'manufacturer',
  'category',
  'paxTypical',
  'paxMax',
  'rangeNm',
  'cruiseSpeedKts',
  'cruiseAltitudeFt',
  'engineType',
  'engineCount',
  'simbriefType',
  'minPilotLevel',
  'typeRatingCost',
  'purchasePrice',
  'mtowKg',
  'icaoWake',
  'minRunwayM',
]);

export const AIRLINE = new Columns([
  'icao',
  'iata',
  'name',
  'callsign',
  'country',
  'airlineType',
  'size',
  'foundingYear',
  'alliance',
  'brandColor',
  'minPilotLevel',
]);
