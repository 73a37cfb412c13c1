/*
 * Sends the SimBrief requests through the test shell and checks what comes out: the converted
 * plan, the error message or the opened link. `open` prepares a career with a stored pilot ID and
 * sets the reply that the shell gives to HTTP requests. Plans are compared with toMatchObject, so
 * a case names just the fields it is about. The dispatch test compares whole addresses instead.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { openTestCareer } from '#main/store/testing/testCareer.ts';
import { registerSimBriefIpc } from './simBriefIpc.ts';

/**
 * Mixes the forms that the readers must cope with: numbers as text, IDs as numbers, padded text,
 * an empty object and an empty text. There is no `sched_out`, so the departure falls back to
 * `est_out`, and with neither arrival time the arrival becomes 0.
 */
const PLAN = {
  fetch: { status: 'Success' },
  params: { request_id: 991, time_generated: '1700000000', airac: 2503, units: 'LBS' },
  general: {
    route: 'REDFA L620 CLN',
    initial_altitude: '24950',
    costindex: 35.5,
    sid_ident: ' VOLA1V ',
    star_ident: {},
    avg_wind_comp: '',
    avg_wind_dir: '265',
    is_etops: '0',
  },
  origin: { icao_code: 'EHAM', pos_lat: '52.3', pos_long: '4.76', plan_rwy: '24' },
  destination: { icao_code: 'EGLL', pos_lat: '51.47', pos_long: '-0.46' },
  alternate: { icao_code: 'EGKK' },
  times: { est_out: '1700003600' },
  fuel: { plan_ramp: '10000' },
  weights: { oew: '1002.4', pax_count: '150', cargo: '0', freight_added: '0' },
  navlog: {
    fix: [
      { ident: 'REDFA', pos_lat: '52.1', pos_long: '2.5', via_airway: 'DCT' },
      { ident: 'REDFA', pos_lat: '52.1', pos_long: '2.5' },
      { ident: 'LOST', pos_lat: '' },
      { ident: 'EGLL', pos_lat: '51.47', pos_long: '-0.46', type: 'APT', via_airway: 'L620' },
    ],
  },
  files: { directory: 'https://plans.example/ofp/', pdf: { link: 'EHAMEGLL.pdf' } },
};

/**
 * The reply is a function, so the default builds a fresh Response for a request; a body can be
 * read only once.
 */
function open(pilotId: string, answer: () => Response | Promise<Response> = () => Response.json(PLAN)) {
  const { shell, repos } = openTestCareer({ world: 'small' });
  registerSimBriefIpc(repos);
  repos.settings.set('simbrief.pilot_id', pilotId);
  shell.respond = answer;
  return { shell, fetchPlan: () => shell.request('simbrief:fetch-latest-ofp') };
}

// One test below switches to fake timers, which would otherwise stay on for the tests after it.
afterEach(() => vi.useRealTimers());

describe('fetching the latest plan', () => {
  it('converts it to our units', async () => {
    const { shell, fetchPlan } = open(' ada marsh ');
    // 24950 ft is 249.5 hundreds and rounds to 250. The array must match in length too, so the
    // repeated REDFA and the fix without a position have to be gone, and the origin has to be put
    // in front.
    expect(await fetchPlan()).toMatchObject({
      pilotId: 'ada marsh',
      ofpId: '991',
      airac: '2503',
      alternateIcao: 'EGKK',
      scheduledDepartureAt: 1_700_003_600_000,
      scheduledArrivalAt: 0,
      cruiseAltitudeFl: 250,
      cruiseCostIndex: 36,
      fuelBlockKg: 4536,
      fuelTaxiKg: 0,
      weights: { oewKg: 454, paxCount: 150, baggageKg: null, cargoKg: 0 },
      sidIdent: 'VOLA1V',
      starIdent: null,
      avgWindComp: 0,
      avgWindDir: 265,
      avgWindSpd: null,
      isEtops: false,
      pdfUrl: 'https://plans.example/ofp/EHAMEGLL.pdf',
      routeWaypoints: [
        { ident: 'EHAM', type: 'apt', lat: 52.3, lon: 4.76 },
        { ident: 'REDFA', type: 'wpt', airway: null },
        { ident: 'EGLL', type: 'apt', airway: 'L620' },
      ],
    });
    // The padding around the name is trimmed, while the space inside it is encoded.
    expect(shell.httpRequests[0]?.url.href).toBe(
      'https://www.simbrief.com/api/xml.fetcher.php?username=ada%20marsh&json=1',
    );
  });

  // Pairs a sparse or odd answer with the fields it must still yield. Even a null body gives a
  // plan, because a missing fetch status is not taken as a failure.
  it.each([
    [null, { origin: '', weights: null, routeWaypoints: [], isEtops: null }],
    [
      { general: { costindex: 'auto' }, weights: { oew: 0 } },
      { cruiseCostIndex: null, weights: null },
    ],
    [{ weights: { cargo: '5300', freight_added: '5000' } }, { weights: { baggageKg: 300, cargoKg: 5000 } }],
    [{ weights: { cargo: '300' } }, { weights: { baggageKg: 300, cargoKg: null } }],
    [{ files: { pdf: { link: 'http://plans.example/a.pdf' } } }, { pdfUrl: null }],
    [{ navlog: { fix: { ident: 'CLN', pos_lat: 51, pos_long: 1 } } }, { routeWaypoints: [{ ident: 'CLN' }] }],
  ])('makes what it can of %j', async (answer, plan) => {
    const { shell, fetchPlan } = open('12345', () => Response.json(answer));
    expect(await fetchPlan()).toMatchObject(plan);
    expect(shell.httpRequests[0]?.url.search).toBe('?userid=12345&json=1');
  });

  // The two blank IDs fail at different places: the empty one in the request handler, the spaces
  // in the client after trimming. The 503 body of 200 characters must come back cut to 160.
  it.each([
    ['', Response.json(PLAN), 'Pilot ID is not set'],
    ['  ', Response.json(PLAN), 'Pilot ID is required'],
    [
      '1',
      Response.json({ fetch: { status: 'Error: No plan' } }, { status: 400 }),
      /\[simbrief:no-ofp] No.* first\. \(Error: No plan\)$/,
    ],
    [
      '1',
      Response.json({ fetch: { status: 'Error: Unknown UserID' } }, { status: 400 }),
      '[simbrief:fetch-failed] SimBrief knows no pilot with this ID. Check it in Settings.',
    ],
    ['1', new Response('x'.repeat(200), { status: 503, statusText: 'Busy' }), /request-failed] .*: 503 Busy, x{160}$/],
    ['1', Response.json({ fetch: { status: 'Error' } }), '[simbrief:fetch-failed] SimBrief: Error'],
    ['1', new Response('<html>'), 'The answer from SimBrief could not be read.'],
  ])('tells pilot "%s" why it failed (%#)', async (pilotId, answer, message) => {
    await expect(open(pilotId, () => answer).fetchPlan()).rejects.toThrow(message);
  });

  it('says that SimBrief is out of reach', async () => {
    const offline = () => Promise.reject(new TypeError('fetch failed'));
    await expect(open('1', offline).fetchPlan()).rejects.toThrow('SimBrief could not be reached.');
  });

  it('gives up on a body that never ends', async () => {
    // Must come before the request, so that its time limit is set on the fake clock.
    vi.useFakeTimers();
    // The expectation is attached before the clock moves, so that the rejection finds a handler.
    // Awaiting it here would hang, because nothing would advance the time.
    const failure = expect(open('1', () => new Response(new ReadableStream())).fetchPlan()).rejects.toThrow(
      'timed out',
    );
    await vi.advanceTimersByTimeAsync(15_000);
    await failure;
  });
});

it('opens the dispatch page with what is known of the leg', async () => {
  const { shell } = open('');
  const leg = {
    departureIcao: 'EHAM',
    arrivalIcao: 'EGLL',
    flightNumber: '7',
    callsign: 'A B&C',
    registration: 'PH-A',
  };
  // A pax of 0 must reach the page, whereas null, like an empty type or a null airline, leaves its
  // parameter out.
  await shell.request('simbrief:open-dispatch', { ...leg, airlineIcao: 'KLM', simbriefType: 'B738', pax: 0 });
  await shell.request('simbrief:open-dispatch', { ...leg, airlineIcao: null, simbriefType: '', pax: null });
  const page =
    'https://www.simbrief.com/system/dispatch.php?orig=EHAM&dest=EGLL&fltnum=7&callsign=A+B%26C&reg=PH-A&units=KGS&acdata=%7B%22paxwgt%22%3A165%2C%22bagwgt%22%3A44%7D&cargo=0';
  expect(shell.openedLinks).toEqual([`${page}&type=B738&airline=KLM&pax=0`, page]);
});
