/*
 * Checks airport weather and SIGMETs against a made-up service in a memory shell, down to the
 * requests that are sent. Airport weather is asked for through the 'weather:fetch' channel, so the
 * code check, the client's cache and the decoding all take part, while SIGMETs are fetched
 * directly. The clock is faked, as the caches compare times, and each test moves it just short of
 * or up to a limit.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { installMemoryShell } from '#main/platform/memory/MemoryShell.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { sigmetHazardText } from '#shared/weather/sigmet.ts';
import { fetchActiveSigmets } from './sigmets.ts';
import { WeatherClient } from './WeatherClient.ts';
import { registerWeatherIpc } from './weatherIpc.ts';

/**
 * Awkward on purpose: the code is in lower case, the wind direction is a word and the visibility a
 * number. The time is in seconds, so 1,700 comes back as 1,700,000 ms.
 */
const METAR = { icaoId: 'eham', rawOb: 'EHAM VRB03KT', obsTime: 1_700, fltCat: 'IFR', wdir: 'VRB', wspd: 3, visib: 10 };
const TAF = { icaoId: 'EGLL', rawTAF: 'TAF EGLL', issueTime: 'soon', validTimeTo: 1_800 };

/** A service that answers the given rows by endpoint, and 503 for the others. */
function open(rows: Record<string, unknown>) {
  const shell = installMemoryShell();
  registerWeatherIpc(new WeatherClient());
  shell.respond = ({ pathname }) => {
    // The last part of the path picks the rows. An empty list still counts as an answer with
    // status 200, but null or a missing key gives 503.
    const answer = rows[pathname.replace('/api/data/', '')];
    return Response.json(answer ?? 'down', { status: answer ? 200 : 503 });
  };
  return { shell, ask: (...codes: string[]) => shell.request('weather:fetch', codes) };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

describe('airport weather', () => {
  it('answers each code in order from whichever reports came', async () => {
    // The null is filtered out as no record, and the empty object is passed over for want of a
    // code.
    const { ask } = open({ metar: [null, {}, METAR], taf: [TAF] });
    const metar = { observedAt: 1_700_000, fltCat: 'IFR', windDirDeg: null, windSpeedKt: 3, visibility: '10' };
    expect(await ask('egll', 'EHAM', 'EHAM', 'ZZZZ')).toMatchObject([
      { icao: 'EGLL', metar: null, taf: { issuedAt: 0, validTo: 1_800_000 }, stale: false },
      { icao: 'EHAM', metar, taf: null, stale: false },
      { icao: 'EHAM' },
      { icao: 'ZZZZ', metar: null, taf: null, stale: true },
    ]);
  });

  it('is the newest report where a station has several, in whatever order they come', async () => {
    // The first two share a time, so the later row wins; the third comes last but is older, and
    // sorting puts it first.
    const { ask } = open({
      metar: [METAR, { ...METAR, rawOb: 'correction' }, { ...METAR, rawOb: 'older', obsTime: 1_600 }],
      taf: ['2026-03-14T11:00:00Z', '2026-03-14T05:00:00Z'].map((issueTime) => ({ ...TAF, icaoId: 'EHAM', issueTime })),
    });
    const [weather] = await ask('EHAM');
    expect([weather?.metar?.raw, weather?.taf?.issuedAt]).toEqual(['correction', Date.UTC(2026, 2, 14, 11)]);
  });

  it('takes a time too large to reckon with as absent', async () => {
    // Multiplied by 1,000 this overflows to Infinity, and the fallback of 0 is taken.
    const { ask } = open({ taf: [{ ...TAF, validTimeTo: Number.MAX_VALUE }] });
    expect(await ask('EGLL')).toMatchObject([{ taf: { validTo: 0 } }]);
  });

  it('asks only for what is neither fresh nor on its way', async () => {
    const { shell, ask } = open({ metar: [METAR], taf: [TAF] });
    // The second call finds EHAM on its way and asks for EGLL alone, and the call without codes
    // sends nothing.
    await Promise.all([ask('EHAM', 'ZZZZ', 'EHAM'), ask('EHAM', 'EGLL'), ask()]);
    // Nine minutes are within the ten for an airport without reports, so ZZZZ causes no request.
    // At fourteen its wait is over, while EHAM and EGLL are still within their fifteen, which
    // leaves ZZZZ alone in the third query.
    vi.advanceTimersByTime(9 * MINUTE_MS);
    expect(await ask('ZZZZ')).toMatchObject([{ metar: null, stale: true }]);
    vi.advanceTimersByTime(5 * MINUTE_MS);
    await ask('EHAM', 'EGLL', 'ZZZZ');
    const metarQueries = shell.httpRequests
      .filter(({ url }) => url.pathname.endsWith('metar'))
      .map(({ url }) => url.search);
    expect(metarQueries).toEqual(['?ids=EHAM%2CZZZZ&format=json', '?ids=EGLL&format=json', '?ids=ZZZZ&format=json']);
    expect(new Headers(shell.httpRequests[0]?.init.headers).get('User-Agent')).toBe(`Velantra/${shell.appVersion}`);
  });

  it.each<[string, () => Response | Promise<Response>]>([
    ['is unreachable', () => Promise.reject(new TypeError('fetch failed'))],
    ['hangs', () => new Promise(() => {})],
    ['refuses', () => Response.json([METAR], { status: 429 })],
    ['sends no JSON', () => new Response('<html>')],
    ['sends no list', () => Response.json({ error: true })],
  ])('is the last report, marked stale, while the service %s', async (_name, failing) => {
    const { shell, ask } = open({ metar: [METAR] });
    const [good] = await ask('EHAM');
    const working = shell.respond;
    shell.respond = failing;
    vi.advanceTimersByTime(15 * MINUTE_MS);
    const pending = ask('EHAM');
    // Long enough for the request that hangs to be given up; the other failures settle sooner.
    await vi.advanceTimersByTimeAsync(15_000);
    expect(await pending).toEqual([{ ...good, stale: true }]);
    shell.respond = working;
    // The service works again, but the minute's wait after the failure is not over, so the stale
    // report is served without asking.
    expect(await ask('EHAM')).toMatchObject([{ stale: true }]);
    vi.advanceTimersByTime(MINUTE_MS);
    expect(await ask('EHAM')).toMatchObject([{ stale: false }]);
  });
});

describe('SIGMETs', () => {
  // The last point has no longitude. It counts towards the three that an outline needs and is
  // dropped afterwards, which leaves two.
  const coords = [{ lat: 1, lon: 2 }, { lat: 3, lon: 4 }, { lat: 5 }];

  it('are the areas of both lists, kept for half an hour and through an outage', async () => {
    const rows: Record<string, unknown> = {
      isigmet: [
        { firName: 'LONDON', hazard: 'TURB', qualifier: 'SEV', validTimeTo: 9, coords },
        { coords: coords.slice(1) },
        { firName: 'SPLIT', geom: 'AREAS', coords: [coords, coords.slice(1), coords.toReversed()] },
      ],
      airsigmet: ['AIRMET', 'SIGMET'].map((airSigmetType) => ({
        airSigmetType,
        icaoId: 'KKCI',
        qualifier: 'MOD',
        coords,
      })),
    };
    const { shell } = open(rows);
    const areas = await fetchActiveSigmets();
    // Missing here are the row and the outline with just two points, and the AIRMET. The qualifier
    // 'MOD' is gone too, as rows of the United States list are given none.
    expect(areas).toMatchObject([
      { firName: 'LONDON', qualifier: 'SEV', validTimeTo: 9_000, coords: coords.slice(0, 2) },
      { firName: 'SPLIT', coords: coords.slice(0, 2) },
      { firName: 'SPLIT', coords: coords.slice(0, 2).toReversed() },
      { firName: 'KKCI', hazard: '', qualifier: null, validTimeTo: 0 },
    ]);
    await fetchActiveSigmets();
    expect(shell.httpRequests).toHaveLength(2);

    vi.advanceTimersByTime(30 * MINUTE_MS);
    Object.assign(rows, { isigmet: null, airsigmet: null });
    expect(await fetchActiveSigmets()).toEqual(areas);
    // One list now answers, but the failed try a moment ago still holds back the next. A minute
    // later its empty answer counts, although the other list is still down, and the old areas go.
    rows.airsigmet = [];
    expect(await fetchActiveSigmets()).toEqual(areas);
    vi.advanceTimersByTime(MINUTE_MS);
    expect(await fetchActiveSigmets()).toEqual([]);
  });

  it.each([
    ['TURB', null, 'severe turbulence'],
    ['ICE', 'MOD', 'moderate icing'],
    ['ts', 'SEV', 'thunderstorms'],
    ['RDOACT', 'SEV', 'severe weather'],
    ['RDOACT', 'sev', 'significant weather'],
  ])('word %s with %s as %s', (hazard, qualifier, text) => {
    expect(sigmetHazardText(hazard, qualifier)).toBe(text);
  });
});
