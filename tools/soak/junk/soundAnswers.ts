/*
 * Builds well-formed answers for the web services that the program asks, chosen by how the
 * address's path ends. Times are set relative to the present on each call, so that the answers do
 * not go stale during a long run. A caller can use them as they are or damage them, as they start
 * out plausible throughout.
 */
import { SECOND_MS } from '#shared/math/durations.ts';

/**
 * Numbers are mostly given as text here, so a reader has to convert them. `now` is in seconds:
 * departure is 1200 s or 20 minutes ahead and arrival 100 minutes, which leaves 80 minutes between
 * them.
 */
const plan = (now: number) => ({
  fetch: { status: 'Success' },
  params: { units: 'lbs', airac: '2603', time_generated: String(now), request_id: 991 },
  general: {
    route: 'REDFA L620 CLN',
    initial_altitude: '25000',
    costindex: '35',
    sid_ident: 'VOLA1V',
    avg_wind_dir: '265',
    avg_wind_spd: '30',
    avg_wind_comp: '-12',
    avg_temp_dev: '4',
    avg_tropopause: '36089',
    is_etops: '0',
  },
  origin: { icao_code: 'EHAM', pos_lat: '52.3', pos_long: '4.76', plan_rwy: '24' },
  destination: { icao_code: 'EGLL', pos_lat: '51.47', pos_long: '-0.46' },
  alternate: { icao_code: 'EGKK' },
  times: { sched_out: String(now + 1200), sched_in: String(now + 6000) },
  fuel: { plan_ramp: '10000', taxi: '400', enroute_burn: '5000', alternate_burn: '2000' },
  weights: { oew: '94000', pax_count: '150', cargo: '6000', payload: '31000', est_tow: '135000' },
  navlog: { fix: [{ ident: 'REDFA', type: 'wpt', pos_lat: '52.1', pos_long: '2.5', via_airway: 'DCT' }] },
  files: { directory: 'https://www.simbrief.com/ofp/flightplans/', pdf: { link: 'EHAMEGLL.pdf' } },
});

/**
 * A box from 30 to 60 degrees north and 80 west to 20 east, which holds both airports of `plan`.
 * The first corner is not repeated at the end.
 */
const corners = [
  { lat: 30, lon: -80 },
  { lat: 60, lon: -80 },
  { lat: 60, lon: 20 },
  { lat: 30, lon: 20 },
];

const LIBRARY = {
  careers: [{ id: 'heron', file: 'heron.vlcareer', sha256: 'f', generatedAt: 1, schemaVersion: 1, title: 'Heron' }],
};

/** What the service at an address would answer on a good day. */
export function soundAnswer({ pathname, searchParams }: URL): object {
  // Seconds, not milliseconds. The validity below began 10 minutes ago and lasts two more hours,
  // so it covers the present.
  const now = Math.floor(Date.now() / SECOND_MS);
  const validity = { validTimeFrom: now - 600, validTimeTo: now + 7200 };
  // One report is returned for each id asked for: `EHAM,EGLL` gives two.
  const stations = (searchParams.get('ids') ?? '').split(',');
  if (pathname.endsWith('fetcher.php')) return plan(now);
  if (pathname.endsWith('metar')) {
    // These fields agree with the raw text below: 24045G60KT is wind from 240 degrees at 45 knots,
    // and 0400 metres is about a quarter of a mile.
    const report = { obsTime: now, fltCat: 'LIFR', wdir: 240, wspd: 45, visib: '1/4', temp: -3, dewp: -4, altim: 980 };
    return stations.map((icaoId) => ({ ...report, icaoId, rawOb: `${icaoId} 24045G60KT 0400 +TSSN OVC002` }));
  }
  if (pathname.endsWith('taf')) return stations.map((icaoId) => ({ ...validity, icaoId, rawTAF: `TAF ${icaoId} TS` }));
  if (pathname.endsWith('sigmet')) {
    return [{ ...validity, firName: 'LONDON', airSigmetType: 'SIGMET', hazard: 'TS', coords: corners }];
  }
  // An address that matches none of the endings gets the version notice, so no request is left
  // without an answer.
  return pathname.endsWith('index.json') ? LIBRARY : { minimumVersion: '1.0.0', reason: 'A fix' };
}
