/*
 * Talks to SimBrief in two ways: it opens the dispatch page in the browser, and it fetches a
 * pilot's latest plan. A fetch asks for the answer, turns an HTTP refusal into an error, then
 * parses the body, checks the status inside it and hands it to readOfp. Failures to connect, to
 * parse or to find a plan become coded errors with advice for the player, while time-outs and
 * oversized answers keep their own errors.
 */
import {
  assertHttps,
  fetchBounded,
  type HttpAnswer,
  HttpTimeoutError,
  HttpTooLargeError,
} from '#main/platform/http.ts';
import { desktop } from '#main/platform/shell.ts';
import { SIMBRIEF_ORIGIN } from '#shared/flights/planDocument.ts';
import { buildSimBriefError, type SimBriefDispatchInput, type SimBriefOfp } from '#shared/flights/simBrief.ts';
import { recordOrEmpty, stringOrNull } from '#shared/looseJson.ts';
import { KG_TO_LB } from '#shared/math/mass.ts';
import { round } from '#shared/math/rounding.ts';
import { readOfp } from './readOfp.ts';

const DISPATCH_BASE = `${SIMBRIEF_ORIGIN}/system/dispatch.php`;
const FETCHER_BASE = `${SIMBRIEF_ORIGIN}/api/xml.fetcher.php`;
/**
 * On the dispatch page 75 kg becomes 165 lb, and the 20 kg bag becomes 44 lb.
 */
const PAX_WEIGHT_KG = 75;
const BAG_WEIGHT_KG = 20;
const CARGO_KG = 0;

/** The fetcher's answer for a pilot without a plan, and for a pilot that it does not know. */
const NO_PLAN_STATUS = 400;
const UNKNOWN_PILOT = /unknown user/i;
const MAX_DETAIL_LENGTH = 160;

/** Opens the dispatch page in the system browser, with the leg filled in. */
export function openDispatch(input: SimBriefDispatchInput): Promise<void> {
  const query = new URLSearchParams({
    orig: input.departureIcao,
    dest: input.arrivalIcao,
    fltnum: input.flightNumber,
    callsign: input.callsign,
    reg: input.registration,
    units: 'KGS',
    // These two are in pounds whatever the units.
    acdata: JSON.stringify({ paxwgt: round(PAX_WEIGHT_KG * KG_TO_LB), bagwgt: round(BAG_WEIGHT_KG * KG_TO_LB) }),
    cargo: String(CARGO_KG),
  });
  if (input.simbriefType) query.append('type', input.simbriefType);
  if (input.airlineIcao) query.append('airline', input.airlineIcao);
  // Compared with null rather than tested for truth, so that a flight with 0 passengers is sent as
  // such.
  if (input.pax !== null && input.pax >= 0) query.append('pax', String(round(input.pax)));
  return desktop().openExternal(`${DISPATCH_BASE}?${query}`);
}

/** `pilotId` is the numeric pilot id or the user name. */
export async function fetchLatestOfp(pilotId: string): Promise<SimBriefOfp> {
  const id = pilotId.trim();
  if (!id) throw new Error('SimBrief Pilot ID is required, set it in Settings.');
  // Digits alone go out as `userid`; a single other character makes it a `username`.
  const key = /^\d+$/.test(id) ? 'userid' : 'username';
  const address = assertHttps(`${FETCHER_BASE}?${key}=${encodeURIComponent(id)}&json=1`, 'SimBrief fetch');
  const answer = await ask(address);
  if (!answer.ok) throw refusalOf(answer);

  const plan = planOf(answer);
  const status = fetchStatusOf(plan);
  // A successful HTTP answer can still carry a failure in its body. An empty status passes, and
  // readOfp then makes what it can of the answer.
  if (status && status.toLowerCase() !== 'success') throw buildSimBriefError('fetch-failed', `SimBrief: ${status}`);
  // The trimmed ID fills in for a plan that names no user.
  return readOfp(recordOrEmpty(plan), id);
}

async function ask(address: string): Promise<HttpAnswer> {
  try {
    return await fetchBounded(address, { headers: { Accept: 'application/json' } });
  } catch (error) {
    // A time-out and too large an answer say so themselves.
    if (error instanceof HttpTimeoutError || error instanceof HttpTooLargeError) throw error;
    throw buildSimBriefError('request-failed', 'SimBrief could not be reached. Check the connection and try again.');
  }
}

function planOf(answer: HttpAnswer): unknown {
  try {
    return answer.json();
  } catch {
    throw buildSimBriefError('request-failed', 'The answer from SimBrief could not be read. Try again in a moment.');
  }
}

function refusalOf(answer: HttpAnswer): Error {
  const detail = detailOf(answer);
  // Tested before the HTTP status, because an unknown pilot is also answered with 400 and would
  // otherwise be told to generate a plan.
  if (UNKNOWN_PILOT.test(detail)) {
    return buildSimBriefError('fetch-failed', 'SimBrief knows no pilot with this ID. Check it in Settings.');
  }
  if (answer.status === NO_PLAN_STATUS) {
    const advice = 'No flight plan found for this Pilot ID. Open SimBrief and generate an OFP first.';
    return buildSimBriefError('no-ofp', detail ? `${advice} (${detail})` : advice);
  }
  const failure = `SimBrief request failed: ${answer.status} ${answer.statusText}`;
  return buildSimBriefError('request-failed', detail ? `${failure}, ${detail}` : failure);
}

/**
 * JSON without a status gives an empty text, and refusalOf then leaves the detail out of its
 * message.
 */
function detailOf(answer: HttpAnswer): string {
  try {
    return fetchStatusOf(answer.json());
  } catch {
    // An error page is not JSON; its opening words are the detail.
    return answer.text().slice(0, MAX_DETAIL_LENGTH);
  }
}

function fetchStatusOf(body: unknown): string {
  return stringOrNull(recordOrEmpty(recordOrEmpty(body).fetch).status) ?? '';
}
