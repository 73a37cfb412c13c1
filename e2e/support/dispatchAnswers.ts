/*
 * Scripts what SimBrief and the aviation weather service reply during a journey, by handing canned
 * JSON to the app's fake internet. Each answer is tied to the start of an address, so the query
 * behind it plays no part, and a later call for the same address replaces the earlier one. Times
 * follow the clock at the moment of the call, while the raw report texts and route are fixed.
 */
import type { App } from './test.ts';

const PLAN_FETCHER = 'https://www.simbrief.com/api/xml.fetcher.php';
const WEATHER_REPORTS = 'https://aviationweather.gov/api/data';

export const PLAN_DOCUMENT = 'https://www.simbrief.com/ofp/flightplans/plan.pdf';

/**
 * Unix time in seconds, rounded down. Negative minutes lie in the past: -20 gives 1200 seconds
 * ago.
 */
const secondsFromNow = (minutes: number) => Math.floor(Date.now() / 1000) + minutes * 60;

/**
 * The refusal shows both in the status code 400 and in the text of `fetch.status`.
 */
export function answerNoPlan(app: App): void {
  app.internet.answer(PLAN_FETCHER, { fetch: { status: 'Error: No flight plan on file' } }, 400);
}

/** SimBrief's latest plan becomes an airliner's 95 minutes between these airports, with EBBR as the alternate. */
export function answerPlan(app: App, origin: string, destination: string): void {
  // Read once, so that arrival is exactly 5700 seconds after departure.
  const out = secondsFromNow(20);
  // The weights add up, so change them together: 42600 + 14060 = 56660 without fuel, + 6800 - 230
  // = 63230 at take-off, - 3400 = 59830 at landing. Positions and route stay the same whichever
  // airports are passed.
  app.internet.answer(PLAN_FETCHER, {
    fetch: { status: 'Success' },
    params: { units: 'kgs', airac: '2613', time_generated: secondsFromNow(0) },
    general: {
      route: 'VOLLA1S VOLLA UL620 REFSO DCT LAM LAM3A',
      initial_altitude: '35000',
      costindex: '24',
      sid_ident: 'VOLLA1S',
      star_ident: 'LAM3A',
      avg_wind_dir: '45',
      avg_wind_spd: '32',
      avg_temp_dev: '5',
      avg_tropopause: '36089',
      is_etops: '0',
    },
    times: { sched_out: out, sched_in: out + 95 * 60 },
    origin: { icao_code: origin, plan_rwy: '24', pos_lat: '52.31', pos_long: '4.76' },
    destination: { icao_code: destination, plan_rwy: '27L', pos_lat: '51.47', pos_long: '-0.46' },
    alternate: { icao_code: 'EBBR' },
    navlog: {
      fix: [
        { ident: 'VOLLA', type: 'wpt', via_airway: 'VOLLA1S', pos_lat: '52.11', pos_long: '4.16' },
        { ident: 'REFSO', type: 'wpt', via_airway: 'UL620', pos_lat: '51.81', pos_long: '2.67' },
        { ident: 'LAM', type: 'vor', via_airway: 'DCT', pos_lat: '51.65', pos_long: '0.15' },
      ],
    },
    fuel: { plan_ramp: '6800', taxi: '230', enroute_burn: '3400', alternate_burn: '1500' },
    weights: {
      oew: '42600',
      pax_count: '148',
      cargo: '2960',
      freight_added: '0',
      payload: '14060',
      est_zfw: '56660',
      max_zfw: '62700',
      est_tow: '63230',
      max_tow: '79000',
      est_ldw: '59830',
      max_ldw: '66300',
    },
    files: { pdf: { link: PLAN_DOCUMENT } },
  });
}

/** These airports report a fine day with a wind of 240/12, and forecast showers. */
export function answerWeather(app: App, icaos: string[]): void {
  // The raw report below repeats these values, so both need the same change.
  const metar = { fltCat: 'VFR', wdir: 240, wspd: 12, visib: '6+', temp: 14, dewp: 9, altim: 1018 };
  app.internet.answer(
    `${WEATHER_REPORTS}/metar`,
    icaos.map((icaoId) => ({
      ...metar,
      icaoId,
      obsTime: secondsFromNow(-20),
      rawOb: `METAR ${icaoId} 261125Z 24012KT 9999 FEW032 14/09 Q1018 NOSIG`,
    })),
  );
  // The 30 hours match the span 2612/2718 in the raw text, whose days do not move with the clock.
  app.internet.answer(
    `${WEATHER_REPORTS}/taf`,
    icaos.map((icaoId) => ({
      icaoId,
      validTimeFrom: secondsFromNow(0),
      validTimeTo: secondsFromNow(30 * 60),
      rawTAF: `TAF ${icaoId} 261100Z 2612/2718 24012KT 9999 SCT030 TEMPO 2615/2620 26018G28KT 6000 SHRA BKN014`,
    })),
  );
}
